/*
 * Shows what a won stage of the daily dungeon has brought and leads back to the list of daily
 * stages. Create pushes the window, fills it through Init and only then shows it; the base class
 * runs the presentation and dissolves the run on leaving.
 */
namespace Quillmoor;

/// <summary>The result of a stage of today's dungeon.</summary>
public sealed class UiWinPopUpDailyDungeonResult : DungeonResultWindow
{
    public static UiWinPopUpDailyDungeonResult Create(WeeklyDungeonReturnPermitInfo info, StageData targetStage)
    {
        UiWinPopUpDailyDungeonResult window = Push<UiWinPopUpDailyDungeonResult>();
        // The reply names only the party, so its heroes are looked up by id; the list is empty if
        // the party is not found.
        window.Init(targetStage, MembersOf(info.PartyID), info.RewardItems, info.TotalGold, info.TotalAccountExp, info.TotalHeroExp);
        window.Show();
        return window;
    }

    protected override void OpenStageSelection() => UiWinPopUpDailyStageSelection.Create();

    [Layout("UI2/Window/DungeonSelection/DailyDungeon/DailyDungeonClearResult")]
    private static SceneObject Layout() => PlainForm(new UiWinPopUpDailyDungeonResult());

    [Sample]
    private static void Sample() =>
        Create(new() { TotalGold = SampleGold, RewardItems = PartySamples.Loot() }, SampleStage(StageType.Weekly))
            .PartyExp!.Init(PartySamples.Heroes());
}
