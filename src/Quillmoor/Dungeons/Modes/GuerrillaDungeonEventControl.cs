namespace Quillmoor;

/// <summary>Asks the server for its events again when the guerrilla event or its hot time is over.</summary>
public sealed class GuerrillaDungeonEventControl
{
    private static readonly TimeSpan Margin = TimeSpan.FromSeconds(1);

    private readonly HashSet<UTCDateTime> scheduledEnds = [];

    private static GameInstance Game => GameInstance.Instance;

    public void ScheduleReloads()
    {
        if (!GuerrillaDungeonDataManager.IsEventRunning) return;
        ReloadAfter(LimitedEventType.GuerrillaDungeon, "Guerr Button will be destroyed at : ");
        if (GuerrillaDungeonDataManager.IsHotTime)
            ReloadAfter(LimitedEventType.GuerrillaGoldBoost, "Guerr Button Hot Time Event will be destroyed at : ");
    }

    private void ReloadAfter(LimitedEventType type, string note)
    {
        UTCDateTime end = CommonCalculator.EventEndTime(Game.EventInfo, type);
        DebugPellix.Log(note + end);
        if (scheduledEnds.Add(end)) Game.RealTimeEventManager.RegisterInstantEvent(end + Margin, Game.PlayerData.AccountData.ReloadEventInfo);
    }
}
