namespace Quillmoor;

[Awaits("Facilities")]
public sealed class UiWinBlacksmith : UiWindow
{
    public static void Create() => NotYet.Say();
}
