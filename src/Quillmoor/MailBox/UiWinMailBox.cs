namespace Quillmoor;

[Awaits("Mail")]
public sealed class UiWinMailBox : UiWindow
{
    public static void Create() => NotYet.Say();
}
