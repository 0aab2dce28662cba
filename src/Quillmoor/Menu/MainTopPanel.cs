namespace Quillmoor;

public sealed class MainTopPanel : SceneComponent
{
    public static MainTopPanel Instance { get; private set; } = null!;

    public ChatBottomBar? ChatBar;

    public void Show() { }
}
