namespace Quillmoor;

public static partial class TutorialIntroBuilder
{
    public static TutorialData CreatePortalTutorial() => new();
}
