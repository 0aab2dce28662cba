namespace Quillmoor;

/// <summary>Plays a tutorial as somebody would who does only what the game points at.</summary>
internal static class TutorialFollower
{
    /// <summary>No fight of a tutorial takes longer.</summary>
    private const double MostSecondsAlone = 120;

    private const string Pause = "wait 0.05";

    private static TutorialManager Tutorials => GameInstance.Instance.TutorialManager;

    /// <summary>Until this tutorial is over.</summary>
    public static IEnumerable<string> Follow(string tutorial)
    {
        if (!Tutorials.TutorialMap.ContainsKey(tutorial)) throw new InvalidOperationException("there is no such tutorial.");
        double lastTold = GameTime.RealNow;
        while (Tutorials.CurrentTutorialName == tutorial)
        {
            string next = Next();
            if (next != Pause) lastTold = GameTime.RealNow;
            else if (GameTime.RealNow > lastTold + MostSecondsAlone) throw new InvalidOperationException("the game points at nothing.");
            yield return next;
        }
    }

    private static string Next()
    {
        if (MainUiConnector.Instance.WindowStack.Peek() is UiWinStoryPlayer scene) return scene.CanSkip ? "tap UiWinStoryPlayer/Scene" : Pause;
        if (Tutorials.ClickIndicatorOnUI.Indicator.ActiveInTree) return "tap Tutorial/Indicator/Button";
        if (Tutorials.HeroSkillActivator.ActiveInTree) return "tap Tutorial/Skill";
        if (Tutorials.DragHandler.OnLeftSwipeEventAction is not null) return "drag Tutorial/ClickShield -400 0";
        if (Tutorials.DragHandler.OnRightSwipeEventAction is not null) return "drag Tutorial/ClickShield 400 0";
        return Pause;
    }
}
