namespace Quillmoor;

/// <summary>The scenes before and in the first fight of Gorvath's visit.</summary>
public static class TutorialGorvathIntroBuilder
{
    public static TutorialData CreateIntroTutorial_Sablewick_Inn() => new();

    public static TutorialData CreateIntroTutorial_Sablewick_Dungeon() => new();
}
