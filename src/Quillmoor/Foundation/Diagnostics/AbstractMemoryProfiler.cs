/*
 * Logs memory figures through a repeating frame task, and releases textures or managed memory on
 * request. The task in printMemoryUsage is the only state: it is null while nothing is printing.
 */
namespace Quillmoor;

/// <summary>For developers: writes what memory the game takes, once a second, and gives back what it can.</summary>
public sealed class AbstractMemoryProfiler
{
    private const float PrintPeriod = 1;

    private FrameTask? printMemoryUsage;

    public void PrintMemoryUsage()
    {
        // Stops a running task first, so that a second call doesn't leave two printing at once.
        StopPrintMemoryUsage();
        printMemoryUsage = Game.Run(PrintRepeatedly());
    }

    public void StopPrintMemoryUsage()
    {
        printMemoryUsage?.Stop();
        printMemoryUsage = null;
    }

    public void TryReleaseAssets()
    {
        Log.Info("Unload Unused Assets!");
        Game.TextureResourceCacheRemoveReservationPool.ReleaseAll();
    }

    public void TryReleaseMemory()
    {
        Log.Info("GC Collect!");
        GC.Collect();
    }

    private static IEnumerator<Wait> PrintRepeatedly()
    {
        // Never ends by itself; only stopping the task ends it.
        while (true)
        {
            // Arguments are evaluated left to right, so the counters are read before the forced
            // collection. That collection runs on every print and costs time itself.
            Print(MemoryCounters.Read(), MemoryCounters.ToMegabytes(GC.GetTotalMemory(forceFullCollection: true)));
            yield return Wait.Seconds(PrintPeriod);
        }
    }

    private static void Print(MemoryCounters now, float afterCollection)
    {
        (string Label, float Megabytes)[] figures =
        [
            ("mA", now.Allocated), ("mR", now.Reserved), ("heap", now.Heap), ("heapUsed", now.UsedHeap),
            ("GCT", afterCollection), ("usedHeap", now.UsedHeap), ("temp", now.Temporary),
        ];
        // The invariant culture keeps the decimal point on every device: 12.5 is written as 12.50.
        Log.Info(string.Join(", ", figures.Select(figure => figure.Label + " : " + figure.Megabytes.ToString("0.00", CultureInfo.InvariantCulture))));
    }
}
