namespace Quillmoor;

[Awaits("Settings")]
public sealed class SupportButtonControl : SceneComponent
{
    public static void ShowSupportWindow(bool fromTitle) => NotYet.Say();
}
