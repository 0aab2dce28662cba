/*
 * Runs handlers once or repeatedly after waits in game time. Register notes an event under a
 * number and gives it a child object with a TaskRunner, on which the Count coroutine waits and
 * calls. Counting begins with ProcessEvents, or at once for events registered after it.
 * Deregistering removes the entry and destroys the runner's object, which ends the wait.
 */
namespace Quillmoor;

/// <summary>Calls back after stretches of game time, which slow down and stop with it.</summary>
public sealed class InGameTimeEventManager : SceneComponent
{
    private readonly Dictionary<int, InGameTimeEvent> events = [];
    private int nextIndex = 1;
    private bool isWorking;

    private sealed record InGameTimeEvent(int Index, float StartTime, float? Period, Action Handler, TaskRunner Runner);

    public void Init()
    {
        events.Clear();
        nextIndex = 1;
    }

    public int RegisterInstantEvent(float startTime, Action eventHandler) => Register(startTime, null, eventHandler);

    /// <summary>Calls after the start time and then after each period.</summary>
    public int RegisterPermanentEvent(float startTime, float timePeriod, Action eventHandler)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(timePeriod);
        return Register(startTime, timePeriod, eventHandler);
    }

    public void DeregisterEvent(int eventIndex)
    {
        if (events.Remove(eventIndex, out InGameTimeEvent? found)) found.Runner.Owner.DestroyNow();
    }

    public bool IsRegistered(int eventIndex) => events.ContainsKey(eventIndex);

    /// <summary>Begins to count; until then events are only noted.</summary>
    public void ProcessEvents()
    {
        if (isWorking) return;
        isWorking = true;
        // Goes over a copy, so that events may be added or removed during the loop.
        foreach (InGameTimeEvent known in events.Values.ToArray()) known.Runner.Run(Count(known));
    }

    private int Register(float startTime, float? period, Action handler)
    {
        int index = nextIndex++;
        TaskRunner runner = CommonProcedure.CreateObjectUnder<TaskRunner>(Owner, $"InGameTimeEvent_{index}");
        InGameTimeEvent made = new(index, startTime, period, handler, runner);
        events.Add(index, made);
        if (isWorking) runner.Run(Count(made));
        return index;
    }

    private IEnumerator<Wait> Count(InGameTimeEvent counted)
    {
        // A negative start time skips the first wait. With start 2 and period 5 the calls come 2,
        // 7, 12 and so on seconds after counting begins.
        if (counted.StartTime >= 0) yield return Wait.Seconds(counted.StartTime);
        Call(counted);
        // The handler may have removed its own event, so this looks again before each wait.
        while (counted.Period is { } period && IsRegistered(counted.Index))
        {
            yield return Wait.Seconds(period);
            Call(counted);
        }

        // After a single call this drops the entry and the runner; for an event already removed it
        // does nothing.
        DeregisterEvent(counted.Index);
    }

    private static void Call(InGameTimeEvent fired)
    {
        try { fired.Handler(); }
        catch (Exception error) { DebugPellix.LogException(error); }
    }
}
