namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class UiWinPopUpEventDungeonResult : UiWindow
{
    public static void Create(EventDungeonReturnPermitInfo info, StageData targetStage) { }
}
