/*
 * Gives access to the tables of dungeon stages, formations and waves. Each manager is built from
 * Source when its property is first read and then stays in the property's backing field, so later
 * reads get the same object.
 */
using Orvane.Network.API.Definitions.Spec.Battle.Stage;

namespace Quillmoor.Server.Tables;

internal sealed partial class GameTables
{
    public AdventDungeonStageSpecManager AdventStages => field ??= new(Source);

    public EventDungeonStageSpecManager EventStages => field ??= new(Source);

    public FormationSpecManager Formations => field ??= new(Source);

    public GuerrillaDungeonStageSpecManager GuerrillaStages => field ??= new(Source);

    public InfiniteDungeonStageSpecManager InfiniteStages => field ??= new(Source);

    public ScenarioDungeonStageSpecManager ScenarioStages => field ??= new(Source);

    /// <summary>
    /// This manager takes a loader bound to one table's name, not the source.
    /// </summary>
    public WaveSpecManager Waves => field ??= new(new SpecLoader<WaveSpec>(Source, SharedConstants.SpecName_WaveSpec));

    public WeeklyDungeonStageSpecManager WeeklyStages => field ??= new(Source);
}
