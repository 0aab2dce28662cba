/*
 * Shows the gold from a won secret stage and leads back to the list of secret stages, if one is
 * still open. It uses the base class's presentation with fewer rows: without gauges, the steps for
 * experience are skipped.
 */
namespace Quillmoor;

/// <summary>The result of a secret stage, which brings nothing but gold.</summary>
public sealed class UiWinPopUpGuerrillaDungeonResult : DungeonResultWindow
{
    public static UiWinPopUpGuerrillaDungeonResult Create(GuerrillaDungeonReturnPermitInfo info, StageData targetStage)
    {
        UiWinPopUpGuerrillaDungeonResult window = Push<UiWinPopUpGuerrillaDungeonResult>();
        // The reply carries the heroes itself, so no party is looked up. The zeros are never
        // counted up, since Layout builds no gauges.
        window.Init(targetStage, info.PartyMembers, items: null, info.TotalGold, totalAccountExp: 0, totalHeroExp: 0);
        window.Show();
        return window;
    }

    protected override void OpenStageSelection()
    {
        // With no secret stage left open, the list would be empty, so the player stays on the
        // world map.
        if (Game.GuerrillaDungeonDataManager.OpenedStageCount() > 0) UiWinPopUpGuerrillaStageSelection.Create();
    }

    [Layout("UI2/Window/DungeonSelection/GuerrillaDungeon/GuerrillaDungeonClearResult")]
    private static SceneObject Layout()
    {
        UiWinPopUpGuerrillaDungeonResult win = new();
        return Form(win, [RewardBlock(win)], ("ExitButton", Tone.Leaf, win.OnClickedReturn));
    }

    [Sample]
    private static void Sample() => Create(new() { PartyMembers = [], TotalGold = SampleGold }, SampleStage(StageType.Guerrilla));
}
