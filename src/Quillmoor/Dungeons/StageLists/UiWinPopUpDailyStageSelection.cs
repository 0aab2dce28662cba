namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class UiWinPopUpDailyStageSelection : UiWindow
{
    public static void Create() => NotYet.Say();
}
