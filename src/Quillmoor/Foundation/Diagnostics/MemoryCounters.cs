/*
 * Reads the figures of the process and of the garbage collector into one value. Samples can be
 * subtracted field by field, which gives a change in the same form.
 */
using System.Diagnostics;

namespace Quillmoor;

/// <summary>What the process and its heap take, in megabytes.</summary>
internal readonly record struct MemoryCounters(float Allocated, float Reserved, float Heap, float UsedHeap, float Temporary)
{
    private const float Kilo = 1024;

    /// <summary>
    /// Comes to the committed heap less its used part, and holds for differences too.
    /// </summary>
    public float Unused => Reserved - Allocated;

    public static MemoryCounters operator -(MemoryCounters now, MemoryCounters before) => new(now.Allocated - before.Allocated,
        now.Reserved - before.Reserved, now.Heap - before.Heap, now.UsedHeap - before.UsedHeap, now.Temporary - before.Temporary);

    public static float ToMegabytes(long bytes) => bytes / Kilo / Kilo;

    public static MemoryCounters Read()
    {
        using Process process = Process.GetCurrentProcess();
        // These figures date from the last collection, while GetTotalMemory below tells the
        // present use.
        GCMemoryInfo heap = GC.GetGCMemoryInfo();
        // With 300 MB private, 100 committed and 60 used, 200 lie outside the heap, so 260 count
        // as allocated and 40 as unused.
        long outside = process.PrivateMemorySize64 - heap.TotalCommittedBytes, used = GC.GetTotalMemory(forceFullCollection: false);
        return new(
            ToMegabytes(outside + used), ToMegabytes(process.PrivateMemorySize64),
            ToMegabytes(heap.TotalCommittedBytes), ToMegabytes(used), ToMegabytes(heap.GenerationInfo[0].SizeAfterBytes));
    }
}
