namespace Quillmoor;

/// <summary>The four tutorials of a new innkeeper's first evening, and what their steps share.</summary>
public static partial class TutorialIntroBuilder
{
    private static GameInstance Game => GameInstance.Instance;

    /// <summary>Plays a scene to its end while the game stands still. Completes the step.</summary>
    public static void ShowScriptAndWaitComplete(string scriptName, StoryEntryPoint entryPoint) { }

    /// <summary>Points at a hero in the list of the party window, and chooses it. Completes the step.</summary>
    public static void CreateClickShieldForHeroInPartyModification(int index) { }

    /// <summary>The inn's camera stands so far above a floor at once.</summary>
    public static void SetCameraPosToLevel(LevelType dstLevelType, float offsetY) { }

    public static void RemoveDuvozororiFromInn() { }
}
