namespace Quillmoor;

/// <summary>All levels of the player, by id, by kind and by floor. The inn and the hunting floors below it are one column.</summary>
public sealed partial class LevelDataManager : SceneComponent
{
    public List<long> InnLevelData { get; } = [];

    public List<long> ScenarioDgnLevelData { get; } = [];

    public List<long> BattleDgnLevelData { get; } = [];

    public List<long> HuntingDgnLevelData { get; } = [];

    public Dictionary<int, long> InnLevelFloorMap { get; } = [];

    public Dictionary<int, long> ScenarioDgnLevelFloorMap { get; } = [];

    public Dictionary<int, long> BattleDgnLevelFloorMap { get; } = [];

    public Dictionary<int, long> PVPLevelFloorMap { get; } = [];

    public List<long> AllLevelData { get; } = [];

    /// <summary>In the order in which they were added.</summary>
    public OrderedDictionary<long, LevelData> LevelIdMap { get; } = [];

    public LevelData? BlackSmith { get; private set; }

    public LevelData? LobbyLevel { get; private set; }

    public LevelData? DungeonGateLevel { get; private set; }

    public List<LevelData> Bedrooms { get; } = [];

    public int AllLevelCount => AllLevelData.Count;

    /// <summary>The floors of the inn; what stands under the house is no floor.</summary>
    public int InnLevelCount => InnLevelData.Count - 1;

    /// <summary>The hunting floors under the inn.</summary>
    public int EventLevelCount => HuntingDgnLevelData.Count;

    /// <summary>Levels above it are pushed up by a new one, the others down.</summary>
    public int GetBaseFloor(LevelData level) => 0;

    public int GetBaseFloorForInnLevel() => 0;

    public int LevelCount(LevelData level) => GroupOf(level)?.Count ?? 0;

    public void ForEachLevelData(Action<LevelData> functor)
    {
        foreach (LevelData level in LevelIdMap.Values) functor(level);
    }

    public LevelData? FindLevel(LevelType type) => type switch
    {
        LevelType.DungeonGate => DungeonGateLevel,
        LevelType.Lobby => LobbyLevel,
        _ => FirstOf(type),
    };

    public List<LevelData> FindLevels(LevelType type) => [.. LevelIdMap.Values.Where(level => level.Spec.Type == type)];

    public List<LevelData> FindLevels(LevelActorGroupType group) => [.. LevelIdMap.Values.Where(level => level.Spec.LevelCategory == group)];

    public LevelData FindById(long id) =>
        LevelIdMap.TryGetValue(id, out LevelData? level) ? level : throw new KeyNotFoundException("Failed to find Level InstanceID : " + id);

    public bool IsVaildLevelId(long id) => LevelIdMap.ContainsKey(id);

    public bool IsBedroom(LevelData level) => Bedrooms.Contains(level);

    /// <summary>The floors in which a guest may turn up.</summary>
    public List<LevelData> GetLevelsThatCanBeEnteredFromInventory() =>
        [.. InnLevelData.Select(FindById).Where(level => level is { IsDecoLevel: false, IsRestrictedRandomAccess: false, HasRoom: true })];

    /// <summary>The attic is dark up to its roof when its curtain falls.</summary>
    public bool NeedFaderForCeil(LevelData level) => level.Spec.Type == LevelType.InnOwnerRoom;

    protected override void EachFrame()
    {
        for (int i = 0; i < LevelIdMap.Count; i++) LevelIdMap.GetAt(i).Value.Update();
    }

    private LevelData? FirstOf(LevelType type)
    {
        foreach (LevelData level in LevelIdMap.Values)
            if (level.Spec.Type == type) return level;
        return null;
    }

    private List<long>? GroupOf(LevelData level)
    {
        if (level.IsInnLevel) return InnLevelData;
        if (level.IsHuntingDungeonLevel) return HuntingDgnLevelData;
        if (level.IsScenarioDungeonLevel) return ScenarioDgnLevelData;
        if (level.IsBattleDungeonLevel) return BattleDgnLevelData;
        LoggerQM.Error("[LevelDataManager] No Such Level Data :" + level.Spec.LevelCategory);
        return null;
    }

    private Dictionary<int, long>? FloorsOf(LevelData level)
    {
        if (level.IsInnLevel || level.IsHuntingDungeonLevel) return InnLevelFloorMap;
        if (level.IsScenarioDungeonLevel) return ScenarioDgnLevelFloorMap;
        if (level.IsBattleDungeonLevel) return BattleDgnLevelFloorMap;
        if (level.IsPvpLevel) return PVPLevelFloorMap;
        LoggerQM.Error("[LevelDataManager] No Such Level Floor Map:" + level.Spec.LevelCategory);
        return null;
    }
}
