namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class UiWinPopUpEventStageSelection : UiWindow
{
    public static void Create() => NotYet.Say();
}
