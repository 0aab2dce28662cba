namespace Quillmoor;

public static partial class SubTutorialBuilder
{
    public static TutorialData CreateShopTutorial() => new();
}
