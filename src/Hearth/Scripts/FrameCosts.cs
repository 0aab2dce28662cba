using System.Diagnostics;
using System.Globalization;

namespace Hearth;

/// <summary>What the frames between two notes of a script have cost. The processor's time is that of all threads.</summary>
internal sealed class FrameCosts
{
    /// <summary>Two minutes of them fit without growing, which would count as the game's allocation.</summary>
    private const int ExpectedFrames = 7200;

    private readonly List<double> steps = new(ExpectedFrames), pictures = new(ExpectedFrames);
    private long begunAt = Stopwatch.GetTimestamp(), lastFrameAt = Stopwatch.GetTimestamp(), allocatedBefore, allocated;
    private TimeSpan longest, longestNew, processorBefore = Environment.CpuUsage.TotalTime;
    private long novelties = Novelties.Count;
    private int frames;

    public void CountFrame()
    {
        long now = Stopwatch.GetTimestamp();
        TimeSpan length = Stopwatch.GetElapsedTime(lastFrameAt, now);
        if (length > longest) longest = length;
        if (Novelties.Count != novelties && length > longestNew) longestNew = length;
        novelties = Novelties.Count;
        lastFrameAt = now;
        frames++;
    }

    /// <summary>What the script allocates, as for finding things by name, is not the game's.</summary>
    public void BeginScript() => allocated += GC.GetAllocatedBytesForCurrentThread() - allocatedBefore;

    public void EndScript() => allocatedBefore = GC.GetAllocatedBytesForCurrentThread();

    public void CountPicture(TimeSpan step, TimeSpan whole)
    {
        steps.Add(step.TotalMilliseconds);
        pictures.Add(whole.TotalMilliseconds);
    }

    /// <summary>Writes one line and begins to count anew.</summary>
    public void Report(string text, TextWriter notes)
    {
        TimeSpan processor = Environment.CpuUsage.TotalTime;
        notes.WriteLine(string.Create(
            CultureInfo.InvariantCulture,
            $"{text}: seconds={Stopwatch.GetElapsedTime(begunAt).TotalSeconds:0.000} "
            + $"processor-s={(processor - processorBefore).TotalSeconds:0.00} frames={frames} longest-ms={longest.TotalMilliseconds:0.0} "
            + $"longest-new-ms={longestNew.TotalMilliseconds:0.0} median-ms={Percentile(pictures, 50):0.0} "
            + $"p99-ms={Percentile(pictures, 99):0.0} step-ms={Percentile(steps, 50):0.000} "
            + $"allocated-bytes={allocated} memory-mb={Environment.WorkingSet >> 20}"));
        processorBefore = processor;
        frames = 0;
        longest = longestNew = default;
        steps.Clear();
        pictures.Clear();
        begunAt = lastFrameAt = Stopwatch.GetTimestamp();
        allocated = 0;
    }

    private static double Percentile(List<double> times, int percent) => times.Order().ElementAtOrDefault(times.Count * percent / 100);
}
