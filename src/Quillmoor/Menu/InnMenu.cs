namespace Quillmoor;

public sealed class InnMenu : SceneComponent
{
    public void HideAllMenu() { }
}
