namespace Quillmoor;

/// <summary>All levels of the player.</summary>
public sealed class LevelDataManager : SceneComponent
{
    public List<long> InnLevelData { get; } = [];

    public List<long> HuntingDgnLevelData { get; } = [];

    public Dictionary<long, LevelData> LevelIdMap { get; } = [];

    /// <summary>The floors of the inn; what stands under the house is no floor.</summary>
    public int InnLevelCount => InnLevelData.Count - 1;

    /// <summary>The hunting floors under the inn.</summary>
    public int EventLevelCount => HuntingDgnLevelData.Count;

    public LevelData? FindLevel(LevelType type)
    {
        foreach (LevelData level in LevelIdMap.Values)
            if (level.Spec.Type == type) return level;
        return null;
    }

    public void ForEachLevelData(Action<LevelData> functor)
    {
        foreach (LevelData level in LevelIdMap.Values) functor(level);
    }

    public void AddLevelDataWithoutActorCreation(LevelData level)
    {
        (level.IsInnLevel ? InnLevelData : HuntingDgnLevelData).Add(level.InstanceID);
        LevelIdMap.Add(level.InstanceID, level);
    }
}
