/*
 * Shows what a won stage of the event has brought and leads back to the event's stages while the
 * event lasts. Create fills the window through Init before showing it, and the base class does the
 * counting and the leaving.
 */
namespace Quillmoor;

/// <summary>The result of a stage of the visitor's event.</summary>
public sealed class UiWinPopUpEventDungeonResult : DungeonResultWindow
{
    public static UiWinPopUpEventDungeonResult Create(EventDungeonReturnPermitInfo info, StageData targetStage)
    {
        UiWinPopUpEventDungeonResult window = Push<UiWinPopUpEventDungeonResult>();
        window.Init(targetStage, MembersOf(info.PartyID), info.RewardItems, info.TotalGold, info.TotalAccountExp, info.TotalHeroExp);
        window.Show();
        return window;
    }

    protected override void OpenStageSelection()
    {
        // The event can end while the result stands open. Leave has already shown the world map by
        // then, so the player simply stays there.
        if (CommonCalculator.IsEventActivated(Game.EventInfo, LimitedEventType.CollaborationDungeon, TimeManager.Now))
            UiWinPopUpEventStageSelection.Create();
    }

    [Layout("UI2/Window/DungeonSelection/EventDungeon/EventDungeonClearResult")]
    private static SceneObject Layout() => PlainForm(new UiWinPopUpEventDungeonResult());

    [Sample]
    private static void Sample() =>
        Create(new() { TotalGold = SampleGold, RewardItems = PartySamples.Loot() }, SampleStage(StageType.Event))
            .PartyExp!.Init(PartySamples.Heroes());
}
