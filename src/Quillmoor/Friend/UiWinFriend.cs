namespace Quillmoor;

[Awaits("Friends")]
public sealed class UiWinFriend : UiWindow
{
    public static void Create() => NotYet.Say();
}
