namespace Quillmoor;

[Awaits("Dungeons")]
public sealed class UiWinPopUpScenarioDungeonResult : UiWindow
{
    public static void Create(ScenarioDungeonReturnPermitInfo info, StageData targetStage, bool isFakeResultForTutorial) { }
}
