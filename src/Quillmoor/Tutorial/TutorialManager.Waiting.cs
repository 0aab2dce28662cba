namespace Quillmoor;

// Ways to end a step later.
public sealed partial class TutorialManager
{
    public void CurrentSequenceActionCompleteWhenFalse(Func<bool> predicate) { }

    /// <summary>Of game time, which stands still during most scenes.</summary>
    public void CurrentSequenceActionCompleteAfterSeconds(float seconds) { }

    /// <summary>Until a window of this type is on top, open and fully visible.</summary>
    public void WaitForWindowShowing<T>() where T : UiWindow { }

    /// <summary>The player swipes to the view on the right.</summary>
    public void WaitLeftSwipe() { }

    public void WaitRightSwipe() { }

    public static void ShowLevelUpMsgAndWaitUntilMsgHidden(int level) { }

    /// <summary>Leads through all windows that lie over the result of a run, and out of that.</summary>
    public void DoSomethingComplexUntilUiWinPopUpScenarioDungeonResultIsClosed() { }

    /// <summary>
    /// For a step that can never end: what it waits for won't come, or its request was refused. The player gets the game back, and the tutorial
    /// does not count as played.
    /// </summary>
    public void GiveUp(string reason) { }
}
