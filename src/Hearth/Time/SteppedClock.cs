namespace Hearth;

/// <summary>A wall clock for scripts and tests that goes with the frames and can be wound on. Any thread may read it.</summary>
public sealed class SteppedClock(DateTimeOffset start) : TimeProvider
{
    private const int FramesASecond = 60;

    private long ticks = start.UtcTicks, frames;

    public DateTimeOffset Now
    {
        get => new(Interlocked.Read(ref ticks), TimeSpan.Zero);
        set => Interlocked.Exchange(ref ticks, value.UtcTicks);
    }

    /// <summary>Frames leave the date as it is; stretches of time are still measured.</summary>
    public bool IsStopped { get; set; }

    public override long TimestampFrequency => FramesASecond;

    /// <summary>Belongs on <see cref="Loop.FrameBegins"/>.</summary>
    public void Step()
    {
        long frame = Interlocked.Increment(ref frames);
        if (!IsStopped) Interlocked.Add(ref ticks, TicksOf(frame) - TicksOf(frame - 1));
    }

    public void Skip(TimeSpan time) => Interlocked.Add(ref ticks, time.Ticks);

    public override DateTimeOffset GetUtcNow() => Now;

    public override long GetTimestamp() => Interlocked.Read(ref frames);

    private static long TicksOf(long frames) => frames * TimeSpan.TicksPerSecond / FramesASecond;
}
