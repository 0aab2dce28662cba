/*
 * Puts one lock per instance around each overridden method of Random, so that threads take turns
 * on the generator's state. The lock covers a single call, so numbers drawn in several calls may
 * be interleaved with those of other threads.
 */
namespace Kestrom.Engine.Randoms;

/// <summary>A random source that threads may share.</summary>
public class ThreadSafetyRandom : Random
{
    private readonly Lock own = new();

    public ThreadSafetyRandom()
    {
    }

    /// <summary>
    /// A seed fixes the sequence, but which thread gets which number still depends on the order of
    /// their calls.
    /// </summary>
    public ThreadSafetyRandom(int seed) : base(seed)
    {
    }

    public override int Next()
    {
        lock (own) return base.Next();
    }

    public override int Next(int maxValue)
    {
        lock (own) return base.Next(maxValue);
    }

    public override int Next(int minValue, int maxValue)
    {
        lock (own) return base.Next(minValue, maxValue);
    }

    public override long NextInt64()
    {
        lock (own) return base.NextInt64();
    }

    public override long NextInt64(long maxValue)
    {
        lock (own) return base.NextInt64(maxValue);
    }

    public override long NextInt64(long minValue, long maxValue)
    {
        lock (own) return base.NextInt64(minValue, maxValue);
    }

    public override void NextBytes(byte[] buffer)
    {
        lock (own) base.NextBytes(buffer);
    }

    public override void NextBytes(Span<byte> buffer)
    {
        lock (own) base.NextBytes(buffer);
    }

    public override double NextDouble()
    {
        lock (own) return base.NextDouble();
    }

    public override float NextSingle()
    {
        lock (own) return base.NextSingle();
    }

    /// <summary>
    /// Base methods may call this while their override already holds the lock. That works because a
    /// Lock lets its own thread enter again.
    /// </summary>
    protected override double Sample()
    {
        lock (own) return base.Sample();
    }
}
