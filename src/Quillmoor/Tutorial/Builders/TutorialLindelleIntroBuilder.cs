namespace Quillmoor;

/// <summary>The scene before the first fight of Lindelle's visit.</summary>
public static class TutorialLindelleIntroBuilder
{
    public static TutorialData CreateIntroTutorial_Inn() => new();
}
