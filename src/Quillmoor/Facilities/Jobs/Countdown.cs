namespace Quillmoor;

/// <summary>Follows a job from frame to frame, and says when its time has to be written anew.</summary>
public sealed class Countdown
{
    private long shownSecond;

    public TimeSpan Left { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float Progress { get; private set; }

    public bool IsOver => Left <= TimeSpan.Zero;

    /// <summary>The next look counts as a change.</summary>
    public void Reset() => shownSecond = long.MinValue;

    /// <summary>True when another second is left than at the last look, or none any more.</summary>
    public bool Advance(UTCDateTime start, UTCDateTime finish)
    {
        Left = finish - TimeManager.Now;
        Progress = IsOver ? 1 : Math.Max(0, 1 - (float)Left.Ticks / (finish - start).Ticks);

        long second = IsOver ? -1 : (long)Left.TotalSeconds;
        if (second == shownSecond) return false;

        shownSecond = second;
        return true;
    }
}
