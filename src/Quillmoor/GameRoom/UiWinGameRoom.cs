namespace Quillmoor;

[Awaits("Game room")]
public sealed class UiWinGameRoom : UiWindow
{
    public static void Create() => NotYet.Say();
}
