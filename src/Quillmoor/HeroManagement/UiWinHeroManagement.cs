namespace Quillmoor;

[Awaits("Heroes")]
public sealed class UiWinHeroManagement : UiWindow
{
    public static void Create() => NotYet.Say();
}
