/*
 * Keeps running statistics of the samples under one key, updating them together under a lock so
 * that concurrent samples don't get lost.
 */
namespace Kestrom.Engine.Profiling;

/// <summary>What was measured under one key, in milliseconds.</summary>
public class AccumulateTable(string key)
{
    private readonly Lock own = new();

    public string Key { get; } = key;
    public float Average { get; private set; }
    /// <summary>
    /// Starts far below, as Min starts far above, so that the first ordinary sample replaces both.
    /// </summary>
    public float Max { get; private set; } = int.MinValue;
    /// <summary>
    /// The cast comes before the minus, because the negated value doesn't fit an int.
    /// </summary>
    public float Min { get; private set; } = -(float)int.MinValue;
    public float Total { get; private set; }
    public int Count { get; private set; }

    public void Accumulate(float totalMilisecond)
    {
        lock (own)
        {
            Total += totalMilisecond;
            Count++;
            // Count was raised just before, so it is at least 1 here.
            Average = Total / Count;
            Max = Math.Max(Max, totalMilisecond);
            Min = Math.Min(Min, totalMilisecond);
        }
    }
}
