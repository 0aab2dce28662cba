namespace Quillmoor.Testing;

/// <summary>Tells what code allocates each time it runs.</summary>
internal static class Allocations
{
    private const int MostRounds = 5;

    /// <summary>
    /// The bytes of the round that allocates least on this thread. What the runtime does only once, such as binding a native function or
    /// preparing a class, can fall into any round, but not into all of them.
    /// </summary>
    public static long Least(Action round)
    {
        long least = long.MaxValue;
        for (int i = 0; i < MostRounds && least > 0; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            round();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        return least;
    }
}
