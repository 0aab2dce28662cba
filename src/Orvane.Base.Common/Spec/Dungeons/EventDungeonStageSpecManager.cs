using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Orvane.Base.Common.Spec;

public sealed class EventDungeonStageSpecManager(ITableSource tables)
    : StageSpecManager(StageType.Event, new SpecLoader<EventDungeonStageSpec>(tables, "StageSpec_Event").GetAllSpecList());
