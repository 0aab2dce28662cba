namespace Quillmoor;

/// <summary>Lets the noises of a full inn take turns, those nearest to the camera first: each second a door opens or somebody gets a mug.</summary>
public sealed class HouseSounds
{
    private const double LeastPause = 3, MostPause = 9;

    /// <summary>Whoever asks seldom would never find a free turn beside the many doors.</summary>
    private const double LongestWait = 30;

    private readonly Dictionary<string, double> lastOfEach = new(StringComparer.Ordinal);
    private double nextTurn;
    private float nearest;
    private int turns;

    /// <summary>To be asked when something is about to be heard; a door that may be heard opening is heard closing too.</summary>
    /// <param name="nearness">The volume of its level, 1 before the camera.</param>
    public bool Admit(string kind, float nearness)
    {
        double now = GameTime.RealNow;
        bool isFree = now >= nextTurn, isOverdue = nearness > 0 && !lastOfEach.TryAdd(kind, now) && now > lastOfEach[kind] + LongestWait;
        if (!isFree && !isOverdue && nearness <= nearest) return false;

        // Steps of the golden section, since an even pause would be heard as a beat.
        nextTurn = now + LeastPause + (MostPause - LeastPause) * (++turns * .6180339887 % 1);
        nearest = isFree ? nearness : MathF.Max(nearest, nearness);
        if (nearness > 0) lastOfEach[kind] = now;
        return true;
    }
}
