using System.Diagnostics;

namespace Quillmoor.Bench;

public static class Measure
{
    /// <summary>Times both in turns, so that a busy machine slows them alike, and prints the ratio of their medians.</summary>
    public static void Compare(string what, Action ours, Action baseline, double atMost, int rounds = 200)
    {
        (double time, double baselineTime, _) = InTurns(ours, baseline, rounds);
        double ratio = time / baselineTime;
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture,
            $"  {ratio,5:0.00} of at most {atMost:0.0}{(ratio > atMost ? " MISSED" : "")}  {what}: {time:0.00} ms, baseline {baselineTime:0.00}"));
    }

    /// <summary>Like <see cref="Compare"/>, for a budget in milliseconds. The processor's time is that of all threads together.</summary>
    public static void Budget(string what, Action ours, Action baseline, double atMost, int rounds = 200)
    {
        (double time, double baselineTime, double processor) = InTurns(ours, baseline, rounds);
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture,
            $"  {time / baselineTime,5:0.00} of its baseline  {what}: {time:0.00} ms of at most {atMost}, {Verdict(time <= atMost)}; "
            + $"baseline {baselineTime:0.000}, processor {processor:0.00}"));
    }

    /// <summary>Prints what a call allocates, which should be nothing.</summary>
    public static void Allocations(string what, Action ours, int rounds = 200)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < rounds; i++) ours();
        long bytes = (GC.GetAllocatedBytesForCurrentThread() - before + rounds - 1) / rounds;
        Console.WriteLine($"  {bytes,5} bytes of at most 0, {Verdict(bytes == 0)}  {what}");
    }

    /// <summary>Prints a figure measured elsewhere beside its budget and its baseline.</summary>
    public static void Figure(string what, double ours, string unit, double atMost, double baseline) => Console.WriteLine(string.Create(
        CultureInfo.InvariantCulture,
        $"  {ours / baseline,5:0.00} of its baseline  {what}: {ours:0.##} {unit} of at most {atMost}, {Verdict(ours <= atMost)}; "
        + $"baseline {baseline:0.##}"));

    /// <summary>The same for what has no baseline.</summary>
    public static void Figure(string what, double ours, string unit, double atMost) => Console.WriteLine(string.Create(
        CultureInfo.InvariantCulture, $"  {ours,5:0.00} {unit} of at most {atMost:0.0}{(ours > atMost ? " MISSED" : "")}  {what}"));

    /// <summary>Prints the median beside a time that it has to keep.</summary>
    public static void Limit(string what, Action ours, double atMost, int rounds = 200)
    {
        for (int i = 0; i < rounds / 2; i++) ours();
        Figure(what, Median([.. Enumerable.Range(0, rounds).Select(_ => Time(ours))]), "ms", atMost);
    }

    /// <summary>The same for something that happens only once.</summary>
    public static void Once(string what, Action ours, double atMost) => Figure(what, Time(ours), "ms", atMost);

    public static string Verdict(bool isMet) => isMet ? "met" : "MISSED";

    private static (double Ours, double Baseline, double Processor) InTurns(Action ours, Action baseline, int rounds)
    {
        double[] times = new double[rounds], baselineTimes = new double[rounds], processorTimes = new double[rounds];
        for (int i = -rounds / 2; i < rounds; i++)
        {
            TimeSpan before = Environment.CpuUsage.TotalTime;
            double time = Time(ours), processor = (Environment.CpuUsage.TotalTime - before).TotalMilliseconds, baselineTime = Time(baseline);
            if (i >= 0)
            {
                times[i] = time;
                baselineTimes[i] = baselineTime;
                processorTimes[i] = processor;
            }
        }

        return (Median(times), Median(baselineTimes), Median(processorTimes));
    }

    private static double Time(Action action)
    {
        long start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static double Median(double[] values) => values.Order().ElementAt(values.Length / 2);
}
