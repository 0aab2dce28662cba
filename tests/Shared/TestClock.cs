namespace Quillmoor.Testing;

/// <summary>Stands still until a test turns it. Any thread may read it.</summary>
internal sealed class TestClock : TimeProvider
{
    private long ticks = new DateTime(2026, 3, 2, 20, 0, 0, DateTimeKind.Utc).Ticks;

    public DateTimeOffset Now
    {
        get => new(Interlocked.Read(ref ticks), TimeSpan.Zero);
        set => Interlocked.Exchange(ref ticks, value.UtcTicks);
    }

    public void Advance(double seconds) => Now += TimeSpan.FromSeconds(seconds);

    public override DateTimeOffset GetUtcNow() => Now;
}
