namespace Quillmoor.Testing;

/// <summary>Stands still until a test turns it. Any thread may read it.</summary>
internal sealed class TestClock : TimeProvider
{
    /// <summary>After so many days all events come again as they were.</summary>
    public const int CycleDays = 56;

    private long ticks = new DateTime(2026, 3, 2, 20, 0, 0, DateTimeKind.Utc).Ticks, error, slept;

    /// <summary>How late it really is.</summary>
    public DateTimeOffset Now
    {
        get => new(Interlocked.Read(ref ticks), TimeSpan.Zero);
        set => Interlocked.Exchange(ref ticks, value.UtcTicks);
    }

    /// <summary>By how much the machine's date is ahead of that.</summary>
    public TimeSpan Error
    {
        get => new(Interlocked.Read(ref error));
        set => Interlocked.Exchange(ref error, value.Ticks);
    }

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public void Advance(double seconds) => Now += TimeSpan.FromSeconds(seconds);

    /// <summary>Only the date goes on, as on most machines that sleep.</summary>
    public void Sleep(TimeSpan time)
    {
        Interlocked.Add(ref slept, time.Ticks);
        Now += time;
    }

    public override DateTimeOffset GetUtcNow() => Now + Error;

    public override long GetTimestamp() => Now.UtcTicks - Interlocked.Read(ref slept);
}
