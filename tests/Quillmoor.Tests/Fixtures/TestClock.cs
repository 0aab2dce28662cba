namespace Quillmoor.Tests;

/// <summary>Runs like the machine's clock until a test sets or turns it; from then on it stands still.</summary>
public sealed class TestClock : TimeProvider
{
    private long ticks;

    public DateTimeOffset Now
    {
        get => Interlocked.Read(ref ticks) is > 0 and long set ? new(set, TimeSpan.Zero) : DateTimeOffset.UtcNow;
        set => Interlocked.Exchange(ref ticks, value.UtcTicks);
    }

    public void Advance(double seconds) => Now += TimeSpan.FromSeconds(seconds);

    public override DateTimeOffset GetUtcNow() => Now;
}
