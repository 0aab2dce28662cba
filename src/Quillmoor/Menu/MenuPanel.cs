namespace Quillmoor;

public sealed class MenuPanel : SceneComponent
{
    public static MenuPanel? Instance { get; private set; }

    public InnMenu InnMenuController;
}
