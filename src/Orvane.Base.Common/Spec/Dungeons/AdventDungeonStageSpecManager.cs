using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Orvane.Base.Common.Spec;

public sealed class AdventDungeonStageSpecManager(ITableSource tables)
    : StageSpecManager(StageType.Advent, new SpecLoader<AdventDungeonStageSpec>(tables, "AdventSpec_DungeonStage").GetAllSpecList());
