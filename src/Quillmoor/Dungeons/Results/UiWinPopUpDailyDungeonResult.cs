namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class UiWinPopUpDailyDungeonResult : UiWindow
{
    public static void Create(WeeklyDungeonReturnPermitInfo info, StageData targetStage) { }
}
