/*
 * Registers a timed reload of the event info for the end of each of three kinds of event, if that
 * kind is running now. ScheduleReloads may be called after every load, as scheduledEnds remembers
 * what is registered.
 */
namespace Quillmoor;

/// <summary>Asks the server for its events again when the guerrilla event, its hot time or a visit is over.</summary>
public sealed class GuerrillaDungeonEventControl
{
    /// <summary>
    /// Puts the reload past the end: an event that ends at 12:00:00 is asked about at 12:00:01.
    /// </summary>
    private static readonly TimeSpan Margin = TimeSpan.FromSeconds(1);

    private readonly HashSet<UTCDateTime> scheduledEnds = [];

    public void ScheduleReloads()
    {
        ReloadAfter(LimitedEventType.GuerrillaDungeon, "Guerr Button will be destroyed at : ");
        ReloadAfter(LimitedEventType.GuerrillaGoldBoost, "Guerr Button Hot Time Event will be destroyed at : ");
        ReloadAfter(LimitedEventType.CollaborationDungeon, "The visitor's button will be destroyed at : ");
    }

    private void ReloadAfter(LimitedEventType type, string note)
    {
        if (!CommonCalculator.IsEventActivated(Game.EventInfo, type, TimeManager.Now)) return;
        UTCDateTime end = CommonCalculator.EventEndTime(Game.EventInfo, type);
        DebugPellix.Log(note + end);
        // Add gives false for a known end, so events that end together share one reload.
        if (scheduledEnds.Add(end)) Game.RealTimeEventManager.RegisterInstantEvent(end + Margin, Game.PlayerData.AccountData.ReloadEventInfo);
    }
}
