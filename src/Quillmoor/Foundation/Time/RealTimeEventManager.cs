namespace Quillmoor;

/// <summary>Calls back at moments of <see cref="TimeManager"/>'s clock, whatever game time does.</summary>
public sealed class RealTimeEventManager : SceneComponent
{
    private const float SecondsBetweenLooks = .1f;

    private readonly Dictionary<long, RealTimeEvent> events = [];
    private readonly Queue<RealTimeEvent> ready = new();
    private readonly List<RealTimeEvent> due = [];
    private long nextIndex = 1;
    private bool isWorking;

    /// <summary>Calls a handler that is due. No player has asked for it just then.</summary>
    public Action<Action> Call { get; set; } = handler => handler();

    private sealed class RealTimeEvent(long index, UTCDateTime startTime, TimeSpan? period, Action handler)
    {
        public readonly long Index = index;
        public readonly UTCDateTime StartTime = startTime;
        public readonly TimeSpan? Period = period;
        public readonly Action Handler = handler;
        public UTCDateTime Next = startTime;
        public bool HasFired;
    }

    public void Init()
    {
        events.Clear();
        nextIndex = 1;
    }

    /// <summary>Calls once. A time that has passed is due at once.</summary>
    public long RegisterInstantEvent(UTCDateTime startTime, Action eventHandler) => Register(startTime, null, eventHandler);

    /// <summary>Calls at the start time and then after each period; periods that were missed are left out.</summary>
    public long RegisterPermanentEvent(UTCDateTime startTime, TimeSpan timePeriod, Action eventHandler)
    {
        ArgumentOutOfRangeException.ThrowIfLessThanOrEqual(timePeriod, TimeSpan.Zero);
        return Register(startTime, timePeriod, eventHandler);
    }

    /// <summary>Calls at every moment that a calendar names, however long the game runs; moments that were missed are one.</summary>
    /// <param name="nextAfter">The first moment after another; null after the last.</param>
    /// <param name="from">What has come since then is due at once.</param>
    public void FollowCalendar(Func<UTCDateTime, UTCDateTime?> nextAfter, UTCDateTime from, Action eventHandler)
    {
        if (nextAfter(from) is not { } next) return;
        RegisterInstantEvent(next, () =>
        {
            FollowCalendar(nextAfter, TimeManager.Now, eventHandler);
            eventHandler();
        });
    }

    /// <param name="removeAlreadyFired">Also drops calls that are due and have not been made yet.</param>
    public void DeregisterEvent(long eventIndex, bool removeAlreadyFired)
    {
        CollectDue();
        events.Remove(eventIndex);
        if (!removeAlreadyFired) return;
        for (int i = ready.Count; i > 0; i--)
            if (ready.Dequeue() is var waiting && waiting.Index != eventIndex) ready.Enqueue(waiting);
    }

    public TimeSpan GetRemainTime(long eventIndex) =>
        events.TryGetValue(eventIndex, out RealTimeEvent? found) ? found.StartTime + (found.Period ?? default) - TimeManager.Now : default;

    /// <summary>Begins to call; until then events are only noted.</summary>
    public void ProcessEvents()
    {
        if (isWorking) return;
        isWorking = true;
        foreach (RealTimeEvent known in events.Values) Arm(known);
        Run(Work());
    }

    private long Register(UTCDateTime startTime, TimeSpan? period, Action handler)
    {
        RealTimeEvent made = new(nextIndex++, startTime, period, handler);
        events.Add(made.Index, made);
        Arm(made);
        return made.Index;
    }

    /// <summary>What begins in the past counts its periods from now.</summary>
    private static void Arm(RealTimeEvent armed)
    {
        UTCDateTime now = TimeManager.Now;
        if (armed.Next < now) armed.Next = now;
    }

    private IEnumerator<Wait> Work()
    {
        while (true)
        {
            yield return Wait.RealSeconds(SecondsBetweenLooks);
            CollectDue();
            while (ready.TryDequeue(out RealTimeEvent? fired))
            {
                try { Call(fired.Handler); }
                catch (Exception error) { DebugPellix.LogException(error); }
            }
        }
    }

    private void CollectDue()
    {
        if (!isWorking) return;
        UTCDateTime now = TimeManager.Now;
        foreach (RealTimeEvent known in events.Values)
        {
            // The server has told an earlier time.
            if (known is { HasFired: true, Period: { } period } && known.Next - now > period) known.Next = now + period;
            if (known.Next <= now) due.Add(known);
        }

        if (due.Count == 0) return;
        due.Sort((one, other) => one.Next == other.Next ? one.Index.CompareTo(other.Index) : one.Next.CompareTo(other.Next));
        foreach (RealTimeEvent fired in due)
        {
            ready.Enqueue(fired);
            fired.HasFired = true;
            if (fired.Period is not { } period) events.Remove(fired.Index);
            else if ((fired.Next += period) <= now) fired.Next = now + period;
        }

        due.Clear();
    }
}
