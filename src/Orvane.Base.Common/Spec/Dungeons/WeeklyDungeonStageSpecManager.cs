using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Orvane.Base.Common.Spec;

public sealed class WeeklyDungeonStageSpecManager(ITableSource tables)
    : StageSpecManager(StageType.Weekly, new SpecLoader<WeeklyDungeonStageSpec>(tables, "StageSpec_Weekly").GetAllSpecList());
