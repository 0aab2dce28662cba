namespace Quillmoor;

/// <summary>Sets the speed of game time: the first of the requests counts, without one it is 1.</summary>
public sealed class TimeScaleController : SceneComponent
{
    private readonly List<Request> requests = [];

    /// <summary>Whoever has asked keeps it, to take back just this one.</summary>
    public sealed class Request(float scale, float duration, bool isExclusive)
    {
        internal readonly float Scale = scale, Duration = duration;
        internal readonly bool IsExclusive = isExclusive;
        internal float Age;
    }

    /// <param name="duration">Real seconds; may be infinite.</param>
    public void Push(float scale, float duration) => requests.Add(new(scale, duration, isExclusive: false));

    /// <summary>Goes before all others, which don't age behind it.</summary>
    public Request InsertExclusiveAtFirst(float scale, float duration)
    {
        requests.Insert(0, new(scale, duration, isExclusive: true));
        return requests[0];
    }

    public void Remove(Request? request)
    {
        if (request is not null && requests.Remove(request) && requests.Count == 0) GameTime.Scale = 1;
    }

    public void Clear()
    {
        requests.Clear();
        GameTime.Scale = 1;
    }

    protected override void EachFrame()
    {
        if (requests.Count == 0) return;
        int aging = requests[0].IsExclusive ? 1 : requests.Count;
        for (int i = aging - 1; i >= 0; i--)
        {
            Request request = requests[i];
            request.Age += GameTime.RealStep;
            if (request.Age >= request.Duration) requests.RemoveAt(i);
        }

        GameTime.Scale = requests.Count == 0 ? 1 : requests[0].Scale;
    }

    /// <summary>The game may start anew while something holds it.</summary>
    protected override void Destroyed() => GameTime.Scale = 1;
}
