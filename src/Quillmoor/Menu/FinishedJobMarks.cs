namespace Quillmoor;

/// <summary>The jobs behind the marks of the menu. Jobs, heroes and levels have their ids from one counter, so a key names one job.</summary>
public sealed class FinishedJobMarks
{
    private static readonly MenuItemType[] Facilities =
    [
        MenuItemType.Library, MenuItemType.AlchemyRoom, MenuItemType.Restaurant, MenuItemType.Bedroom, MenuItemType.TrainingRoom,
        MenuItemType.Blacksmith, MenuItemType.GameRoom,
    ];

    private readonly Dictionary<long, (MenuItemType Item, long EventIndex)> pending = [];
    private readonly Dictionary<long, MenuItemType> completed = [];

    private static MenuControl Menu => Game.GlobalObjects.InnBottomMenu;

    private static RealTimeEventManager Timers => Game.RealTimeEventManager;

    /// <summary>A job that is known already is left as it is.</summary>
    public void Watch(MenuItemType item, long key, UTCDateTime finishTime)
    {
        if (pending.ContainsKey(key) || completed.ContainsKey(key)) return;

        Schedule(item, key, finishTime);
        // Until then the jobs of the last visit are being taken up again.
        if (GameInitializer.IsInitialized) UiSoundManager.Instance?.PlayJobStart();
    }

    /// <summary>A job that is over by its new time is announced like any other, a moment later, when its owner knows that time as well.</summary>
    public void Reschedule(long key, UTCDateTime finishTime)
    {
        if (Withdraw(key) is { } item) AwaitEnd(item, key, finishTime);
    }

    public void Forget(long key)
    {
        Withdraw(key);
        completed.Remove(key);
    }

    /// <summary>Takes the mark from every facility that has nothing left to collect.</summary>
    public void ClearSettled()
    {
        foreach (MenuItemType item in Facilities)
            if (Menu.HasMenuItem(item) && !completed.ContainsValue(item)) Menu.ClearNewEvent(item);
    }

    private void Schedule(MenuItemType item, long key, UTCDateTime finishTime)
    {
        if (finishTime <= TimeManager.Now) Complete(item, key);
        else AwaitEnd(item, key, finishTime);
    }

    private void AwaitEnd(MenuItemType item, long key, UTCDateTime finishTime) =>
        pending[key] = (item, Timers.RegisterInstantEvent(finishTime, () => Announce(item, key)));

    private void Announce(MenuItemType item, long key)
    {
        Complete(item, key);
        UiSoundManager.Instance?.PlayJobDone();
    }

    private MenuItemType? Withdraw(long key)
    {
        if (!pending.Remove(key, out (MenuItemType Item, long EventIndex) job)) return null;

        Timers.DeregisterEvent(job.EventIndex, removeAlreadyFired: true);
        return job.Item;
    }

    private void Complete(MenuItemType item, long key)
    {
        pending.Remove(key);
        completed[key] = item;
        Menu.SetNewEvent(item);
    }
}
