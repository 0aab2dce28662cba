namespace Quillmoor;

public sealed class MenuControl : SceneComponent
{
    public void ShowBottomMenu() { }

    public void HideBottomMenu() { }

    public void SetNewEvent(MenuItemType type) { }

    public void ClearNewEvent(MenuItemType type) { }

    public bool HasNewEvent(MenuItemType type) => false;
}
