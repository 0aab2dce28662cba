namespace Quillmoor;

/// <summary>Runs battle events in the order in which they came, outside the death handlers and marches that raise them.</summary>
public sealed class BattleEventManager : SceneComponent
{
    private Queue<BattleEventBase> EventQueue = [], EventQueueProcessing = [];

    public void Add(BattleEventBase evt) => EventQueue.Enqueue(evt);

    /// <summary>What an event adds runs in the same call, after the rest of its batch. One that throws takes that rest with it.</summary>
    public void Process(GameInstance gInstance)
    {
        while (EventQueue.Count > 0)
        {
            (EventQueue, EventQueueProcessing) = (EventQueueProcessing, EventQueue);
            EventQueue.Clear();
            while (EventQueueProcessing.TryDequeue(out BattleEventBase? next)) next.Process(gInstance);
        }
    }
}
