namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class UiWinPopUpGuerrillaDungeonResult : UiWindow
{
    public static void Create(GuerrillaDungeonReturnPermitInfo info, StageData targetStage) { }
}
