using Orvane.Network.API.Definitions.Spec.Battle.Stage;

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

    public int GetStageCount() => AllSpecs.Count;

    public StageSpec FindByName(string uniqueName) =>
        SpecNameMap.GetValueOrDefault(uniqueName) ?? throw new KeyNotFoundException($"Failed to find T by Name : '{uniqueName}'");

    public StageSpec FindByIndex(int stageIndex) =>
        IndexMap.GetValueOrDefault(stageIndex) ?? throw new KeyNotFoundException($"Failed to find T by index : '{stageIndex}'");
}
