/*
 * Keeps the finds by stage name and tells listeners after one is added or used up. Init has to
 * come first: it takes over the account's dictionary, creates the clear count, which is null
 * before, and schedules the reloads of the event info. The event properties store nothing; they
 * compare the event info with the current time on each read.
 */
namespace Quillmoor;

/// <summary>The guerrilla stages that the player has found. Each find is good for one clear.</summary>
public sealed class GuerrillaDungeonDataManager
{
    private Dictionary<string, GuerrillaDungeonOpenInfo> guerrillaDungeonOpenInfo = [];

    private event Action? OnDungeonListChanged;

    public GuerrillaDungeonClearCountControl ClearCountInfo { get; private set; } = null!;

    public static bool IsEventRunning => IsRunning(LimitedEventType.GuerrillaDungeon);

    /// <summary>While it lasts, gold is multiplied and clears are not counted.</summary>
    public static bool IsHotTime => IsRunning(LimitedEventType.GuerrillaGoldBoost);

    /// <summary>The stage that a clear of a campaign stage may find now.</summary>
    public static GuerrillaDungeonStageSpec? HiddenIn(ScenarioDungeonStageSpec stage) => IsEventRunning && stage.GuerrillaDungeonProb > 0
        ? Game.GuerrillaDungeonStageSpec.IndexMap.GetValueOrDefault(stage.GuerrillaDungeonID) as GuerrillaDungeonStageSpec
        : null;

    public void Init(AccountInfo info)
    {
        guerrillaDungeonOpenInfo = info.GuerrillaDungeonOpenInfo ?? [];
        ClearCountInfo = new(info);
        GuerrillaDungeonEventControl eventControl = new();
        // Subscribed for later loads of the event info, which may bring other end times; the
        // direct call below covers the info that is already there.
        Game.PlayerData.AccountData.AddOnEventInfoLoadedEvent(eventControl.ScheduleReloads);
        eventControl.ScheduleReloads();
    }

    public void AddDungeon(string? stageName, int count)
    {
        // A null or empty name is no find: nothing changes and no listener is called.
        if (string.IsNullOrEmpty(stageName)) return;
        guerrillaDungeonOpenInfo.AddFinds(stageName, count);
        OnDungeonListChanged?.Invoke();
    }

    /// <summary>Uses up one find.</summary>
    public void RemoveDungeon(string? stageName)
    {
        if (string.IsNullOrEmpty(stageName)) return;
        guerrillaDungeonOpenInfo.UseFind(stageName);
        OnDungeonListChanged?.Invoke();
    }

    public bool HasDungeon(string stageName) => guerrillaDungeonOpenInfo.ContainsKey(stageName);

    /// <summary>
    /// Counts entries, one for each stage name, so several finds of the same stage count once.
    /// </summary>
    public int OpenedStageCount() => guerrillaDungeonOpenInfo.Count;

    /// <summary>
    /// Builds a new list on each call, so a caller may reorder it freely. The order is the spec
    /// table's StageIndex, which needs each stored name to be present in that table.
    /// </summary>
    public List<GuerrillaDungeonOpenInfo> GetSortedOpenedStageList() =>
        [.. guerrillaDungeonOpenInfo.Values.OrderBy(open => Game.GuerrillaDungeonStageSpec.FindByName(open.StageSpecName).StageIndex)];

    public void AddDungeonListChangedEvent(Action action) => OnDungeonListChanged += action;

    public void RemoveDungeonListChangedEvent(Action action) => OnDungeonListChanged -= action;

    private static bool IsRunning(LimitedEventType type) => CommonCalculator.IsEventActivated(Game.EventInfo, type, TimeManager.Now);
}
