/*
 * Keeps the clear time from the account, and works out the open stages from the event info and the
 * current time on each call. Two calls may therefore differ when an event begins or ends between
 * them.
 */
namespace Quillmoor;

/// <summary>Picks the stages of the collaboration that runs.</summary>
public sealed class EventDungeonDataManager
{
    public UTCDateTime EventDungeonClearedTime { get; private set; }

    public void Init(AccountInfo info) => EventDungeonClearedTime = info.EventDungeonClearedTime;

    public List<EventDungeonStageSpec> GetStageSpecs() => Game.EventDungeonStageSpec.StagesAt(Game.EventInfo, TimeManager.Now);

    public bool IsCurrentEventDungeonSpec(EventDungeonStageSpec spec) => GetStageSpecs().Contains(spec);
}
