namespace Orvane.Base.Common.Spec;

/// <summary>The stages of all advents. Each opens with the clear of the one before.</summary>
public sealed class AdventDungeonStageSpecManager(ITableSource tables)
    : StageSpecManager(
        StageType.Advent,
        new SpecLoader<AdventDungeonStageSpec>(tables, SharedConstants.SpecName_AdventDungeonStageSpec).GetAllSpecList())
{
    public List<AdventDungeonStageSpec> StagesOf(int adventID) =>
        [.. AllSpecs.Cast<AdventDungeonStageSpec>().Where(stage => stage.GroupID == adventID)];

    public AdventDungeonStageSpec? FindFirstAdventDungeonStage(int adventID, int dungeonIndex) =>
        StagesOf(adventID).Find(stage => stage.DungeonIndex == dungeonIndex);

    public AdventDungeonStageSpec? NextStage(AdventDungeonStageSpec spec) =>
        StagesOf(spec.GroupID).Find(stage => stage.StageIndex == spec.StageIndex + 1);

    /// <summary>An advent's first stage needs no clear.</summary>
    public bool IsFirst(AdventDungeonStageSpec spec) => StagesOf(spec.GroupID).Min(stage => stage.StageIndex) == spec.StageIndex;
}
