namespace Quillmoor;

/// <summary>What the toys and the sign of each level answer to a tap.</summary>
public sealed class LevelPickingSoundSpecManager : ClientTable<LevelPickingSoundSpec>
{
    private readonly Dictionary<string, List<LevelPickingSoundSpec>> effectSoundList;

    public LevelPickingSoundSpecManager() : base(SharedConstants.SpecName_SoundSpec_LevelPickingSound) =>
        effectSoundList = SpecList.GroupBy(row => row.LevelName).ToDictionary(level => level.Key, level => level.ToList());

    public List<LevelPickingSoundSpec>? FindSoundList(string levelName) => effectSoundList.GetValueOrDefault(levelName);

    /// <summary>Of two rows the later one counts.</summary>
    public LevelPickingSoundSpec? FindByLevelAndPickingType(string levelName, PickingObjectType type) =>
        FindSoundList(levelName)?.FindLast(row => row.Type == type);
}
