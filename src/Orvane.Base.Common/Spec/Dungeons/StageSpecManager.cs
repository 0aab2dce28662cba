namespace Orvane.Base.Common.Spec;

/// <summary>The stages of one kind of dungeon.</summary>
public abstract class StageSpecManager
{
    protected StageSpecManager(StageType type, IEnumerable<StageSpec> rows)
    {
        AllSpecs = [.. rows];
        foreach (StageSpec row in AllSpecs)
        {
            row.Type = type;
            SpecNameMap[row.UniqueName] = row;
            IndexMap[row.StageIndex] = row;
        }
    }

    public List<StageSpec> AllSpecs { get; }

    public Dictionary<string, StageSpec> SpecNameMap { get; } = [];

    public Dictionary<int, StageSpec> IndexMap { get; } = [];

    /// <summary>Each kind of monster of a stage once, bosses first.</summary>
    public static List<HeroSpec> GetEnemies(StageSpec stage, WaveSpecManager waves, HeroSpecManager heroes) =>
    [
        .. waves.GetWaveData(stage.WaveGroupName)
            .SelectMany(wave => wave.SpawnMonsterNames)
            .Where(name => !CommonCalculator.IsEmptyOrNoneString(name))
            .Distinct()
            .Select(heroes.FindByName)
            .OrderByDescending(monster => monster.IsBoss),
    ];

    public int GetStageCount() => AllSpecs.Count;

    public bool Contains(string uniqueName) => SpecNameMap.ContainsKey(uniqueName);

    /// <summary>Takes the stages off a saved list that have left the table.</summary>
    /// <returns>False when all are still there.</returns>
    public bool DropLost(List<string> uniqueNames) => uniqueNames.RemoveAll(name => !Contains(name)) > 0;

    public StageSpec FindByName(string uniqueName) =>
        SpecNameMap.GetValueOrDefault(uniqueName) ?? throw new KeyNotFoundException($"Failed to find T by Name : '{uniqueName}'");

    public StageSpec FindByIndex(int stageIndex) =>
        IndexMap.GetValueOrDefault(stageIndex) ?? throw new KeyNotFoundException($"Failed to find T by index : '{stageIndex}'");
}
