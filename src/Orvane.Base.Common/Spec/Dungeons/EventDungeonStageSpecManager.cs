/*
 * Holds the stages of event dungeons, looks up their drops and picks those that belong to the
 * current collaboration.
 */
namespace Orvane.Base.Common.Spec;

public sealed class EventDungeonStageSpecManager(ITableSource tables)
    : StageSpecManager(StageType.Event, new SpecLoader<EventDungeonStageSpec>(tables, SharedConstants.SpecName_StageSpec_Event).GetAllSpecList())
{
    public static List<ItemGenBaseSpec> GetRewards(EventDungeonStageSpec stage, ItemDropSetSpecManager dropSets) =>
        dropSets.ItemsOf(stage.DropSetId);

    /// <summary>The stages of the collaboration that runs at that time.</summary>
    public List<EventDungeonStageSpec> StagesAt(EventInfo? events, UTCDateTime now)
    {
        CollaborationType visitor = CommonCalculator.GetCollaborationStatus(events, now);
        int eventIndex = CommonCalculator.GetEventValue(events, LimitedEventType.CollaborationDungeon);
        // Both have to match, so a stage with the right collaboration but another event index is
        // left out. The index is looked up without the time.
        return [.. AllSpecs.Cast<EventDungeonStageSpec>().Where(row => row.CollaborationType == visitor && row.EventIndex == eventIndex)];
    }
}
