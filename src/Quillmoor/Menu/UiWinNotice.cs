namespace Quillmoor;

public sealed class UiWinNotice : UiWindow
{
    public static void Create() { }
}
