/*
 * Shows the stages of the running collaboration with the time that is left. Create picks the stage
 * entered last or else the first on offer, and stores the event's end before the window is shown.
 * EachFrame then counts down to that end and closes the window once it is reached, but only while
 * it lies on top of the stack. List, details and the way to the party come from the base class.
 */
namespace Quillmoor;

/// <summary>The stages of the collaboration that runs. The window closes when that ends.</summary>
public sealed class UiWinPopUpEventStageSelection : StageSelectionWindow<EventDungeonStageSpec>
{
    public Label RemainTimeLabel;
    /// <summary>
    /// No time above zero equals -1, so the first countdown always writes the label.
    /// </summary>
    private int shownSeconds = -1;
    private UTCDateTime end;

    /// <summary>Null, after a notice, when the event has ended meanwhile.</summary>
    public static UiWinPopUpEventStageSelection? Create()
    {
        // Only when there is neither a recent stage nor one on offer does the notice appear; it
        // gets ReloadEventInfo as its callback.
        if ((Recent.GetRecentlyEnteredEventDungeon() ?? Game.EventDungeonDataManager.GetStageSpecs().FirstOrDefault()) is not { } first)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_Warning_ExpiredEventDungeon, Game.PlayerData.AccountData.ReloadEventInfo);
            return null;
        }

        UiWinPopUpEventStageSelection window = Push<UiWinPopUpEventStageSelection>();
        // Gorvath gives "dungeon_gorvath". The invariant form keeps the name independent of the
        // device's language.
        string picture = "dungeon_" + first.CollaborationType.ToString().ToLowerInvariant();
        // Set before Show, since EachFrame measures against it.
        window.end = CommonCalculator.EventEndTime(Game.EventInfo, LimitedEventType.CollaborationDungeon);
        window.Init(first, Game.DungeonTitleNameEventLangSpec.FindByName(first.UiTitleNameId), picture);
        window.Show();
        return window;
    }

    protected override IEnumerable<StageListItem.Data> Rows() => RowsOf(Game.EventDungeonDataManager.GetStageSpecs());

    protected override void ShowRewards(EventDungeonStageSpec stage) =>
        ShowItemsOrGold(stage.DropSetId, EventDungeonStageSpecManager.GetRewards(stage, Game.ItemDropSetManager), stage.RewardGold);

    /// <summary>Not a task, which would end when the party's window covers this one.</summary>
    protected override void EachFrame()
    {
        int seconds = TimeManager.SecondsUntil(end);
        if (seconds == 0)
        {
            // While another window covers this one, nothing is closed; the test repeats in each
            // frame until this one is on top again.
            if (WindowStack.Peek() == this) OnButtonClicked_Base_Close();
        }
        else if (seconds != shownSeconds)
        {
            // The text is made anew only when the second changes, not in each frame.
            shownSeconds = seconds;
            RemainTimeLabel.Text = DurationUIProcedure.GetEventLabel(seconds);
        }
    }

    [Layout("UI2/Window/DungeonSelection/EventDungeon/WinEventDungeon")]
    private static SceneObject Layout()
    {
        UiWinPopUpEventStageSelection win = new();
        return Form(win, BannerHeight,
            StageList(new UiWinPopUpEventStageListController(), StageListItem.Build(new UiWinPopUpEventStageListItem()), rowsInView: 3),
            Plate("Time left", 230, "hourglass", out win.RemainTimeLabel).Against(Pivot.Right, Inside, ToolsHeight),
            hasGuide: false);
    }

    [Sample]
    private static void Sample()
    {
        // Keeps event data that exists and replaces only the collaboration, which began a day ago
        // and ends in two, so the countdown has time left.
        EventInfo events = Game.PlayerData.AccountData.EventInfo ??= new();
        events.CollaborationDungeonEventInfo = new()
        {
            EventBeginTime = TimeManager.Now.AddDays(-1),
            EventEndTime = TimeManager.Now.AddDays(2),
            EventValue = (int)CollaborationType.Gorvath,
        };
        Create();
    }
}
