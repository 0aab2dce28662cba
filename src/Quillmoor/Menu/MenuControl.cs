namespace Quillmoor;

public sealed class MenuControl : SceneComponent
{
    public void ShowBottomMenu() { }

    public void HideBottomMenu() { }
}
