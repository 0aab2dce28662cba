using System.Diagnostics;
using System.Globalization;

namespace Hearth;

/// <summary>Time and memory that the main thread has used between two notes of a script.</summary>
internal sealed class FrameCosts
{
    private long begunAt = Stopwatch.GetTimestamp(), lastFrameAt = Stopwatch.GetTimestamp(), allocatedBefore;
    private TimeSpan longest;
    private int frames;

    public void CountFrame()
    {
        long now = Stopwatch.GetTimestamp();
        TimeSpan length = Stopwatch.GetElapsedTime(lastFrameAt, now);
        if (length > longest) longest = length;
        lastFrameAt = now;
        frames++;
    }

    /// <summary>Writes one line and begins to count anew.</summary>
    public void Report(string text, TextWriter notes)
    {
        long allocated = GC.GetAllocatedBytesForCurrentThread() - allocatedBefore;
        notes.WriteLine(string.Create(
            CultureInfo.InvariantCulture,
            $"{text}: seconds={Stopwatch.GetElapsedTime(begunAt).TotalSeconds:0.000} frames={frames} longest-ms={longest.TotalMilliseconds:0.0} "
            + $"allocated-bytes={allocated} memory-mb={Environment.WorkingSet >> 20}"));
        (frames, longest) = (0, default);
        begunAt = lastFrameAt = Stopwatch.GetTimestamp();
        allocatedBefore = GC.GetAllocatedBytesForCurrentThread();
    }
}
