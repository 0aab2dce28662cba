using System.Diagnostics;
using System.Globalization;

namespace Quillmoor.Bench;

public static class Measure
{
    /// <summary>Times both in turns, so that a busy machine slows them alike, and prints the ratio of their medians.</summary>
    public static void Compare(string what, Action ours, Action baseline, double atMost, int rounds = 200)
    {
        double[] times = new double[rounds], baselineTimes = new double[rounds];
        for (int i = -rounds / 2; i < rounds; i++)
        {
            double time = Time(ours), baselineTime = Time(baseline);
            if (i < 0) continue;
            times[i] = time;
            baselineTimes[i] = baselineTime;
        }
        Report(what, Median(times), Median(baselineTimes), "ms", atMost);
    }

    /// <summary>Prints the median beside a time that it has to keep.</summary>
    public static void Limit(string what, Action ours, double atMost, int rounds = 200)
    {
        for (int i = 0; i < rounds / 2; i++) ours();
        double median = Median([.. Enumerable.Range(0, rounds).Select(_ => Time(ours))]);
        Console.WriteLine(string.Create(
            CultureInfo.InvariantCulture, $"  {median,5:0.00} ms of at most {atMost:0.0}{(median > atMost ? " MISSED" : "")}  {what}"));
    }

    /// <summary>Prints a ratio measured elsewhere.</summary>
    public static void Report(string what, double ours, double baseline, string unit, double atMost) => Console.WriteLine(string.Create(
        CultureInfo.InvariantCulture,
        $"  {ours / baseline,5:0.00} of at most {atMost:0.0}{(ours / baseline > atMost ? " MISSED" : "")}  {what}: {ours:0.00} {unit}, baseline {baseline:0.00}"));

    private static double Time(Action action)
    {
        long start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static double Median(double[] values) => values.Order().ElementAt(values.Length / 2);
}
