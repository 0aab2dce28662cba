/*
 * Times stretches of code with one shared stopwatch, which each Start sets back, so stretches
 * cannot nest or overlap. Stop files the time under the numbered key from Start, and PrintResult
 * logs the list, the total and the longest three until Reset empties it.
 */
using System.Diagnostics;
using System.Text;

namespace Quillmoor;

/// <summary>Measures stretches of code by hand, one after the other.</summary>
public static class TimerTool
{
    private static readonly Stopwatch Watch = new();
    private static readonly List<(string Key, double Seconds)> Results = [];
    private static string key = "";
    private static int count;

    public static void Start()
    {
        key = $"[{++count}]: ";
        Watch.Restart();
    }

    public static void Stop()
    {
        Watch.Stop();
        // A second Stop after the same Start finds its key already filed and throws.
        if (Results.Exists(result => result.Key == key)) throw new InvalidOperationException("The timer was not started.");
        Results.Add((key, Watch.Elapsed.TotalSeconds));
    }

    public static void Reset()
    {
        Results.Clear();
        key = "";
        count = 0;
    }

    public static void PrintResult()
    {
        StringBuilder text = new();
        foreach ((string name, double seconds) in Results) text.Append(CultureInfo.InvariantCulture, $"{name}{seconds:000.00000}\n");
        text.Append(CultureInfo.InvariantCulture, $"\nTotal : {Results.Sum(result => result.Seconds)}\n");
        // The sort is stable, so reversing first puts the later of two equal times ahead.
        List<(string Key, double Seconds)> longest = [.. Enumerable.Reverse(Results).OrderByDescending(result => result.Seconds)];
        // Missing ranks are printed with an empty name and 0.
        for (int i = 0; i < 3; i++)
        {
            (string name, double seconds) = i < longest.Count ? longest[i] : ("", 0);
            text.Append(CultureInfo.InvariantCulture, $"Rank{i + 1}: {name}, {seconds}\n");
        }

        Hearth.Log.Info(text.ToString());
    }
}
