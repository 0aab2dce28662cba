namespace Hearth;

/// <summary>A clock for scripts and tests that goes with the frames and can be wound on. Any thread may read it.</summary>
public sealed class SteppedClock(DateTimeOffset start) : TimeProvider
{
    /// <summary>The last thousand years of all dates are left for what is counted on from the present.</summary>
    public static readonly DateTimeOffset End = new(9000, 1, 1, 0, 0, 0, TimeSpan.Zero);

    private const int FramesASecond = 60;

    private long ticks = start.UtcTicks, error, frames;

    public DateTimeOffset Now
    {
        get => new(Interlocked.Read(ref ticks), TimeSpan.Zero);
        set => Interlocked.Exchange(ref ticks, value.UtcTicks);
    }

    /// <summary>By how much the machine's date is ahead of that, as when somebody has set it.</summary>
    public TimeSpan Error
    {
        get => new(Interlocked.Read(ref error));
        set => Interlocked.Exchange(ref error, value.Ticks);
    }

    /// <summary>Frames leave the time as it is.</summary>
    public bool IsStopped { get; set; }

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    /// <summary>Belongs on <see cref="Loop.FrameBegins"/>.</summary>
    public void Step()
    {
        if (IsStopped) return;
        frames++;
        Interlocked.Add(ref ticks, TicksOf(frames) - TicksOf(frames - 1));
    }

    public void Skip(TimeSpan time) => Interlocked.Add(ref ticks, time.Ticks);

    public override DateTimeOffset GetUtcNow() => Now + Error;

    public override long GetTimestamp() => Now.UtcTicks;

    private static long TicksOf(long frames) => frames * TimeSpan.TicksPerSecond / FramesASecond;
}
