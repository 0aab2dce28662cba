using Hearth.Desktop.Tests;

namespace Quillmoor.Bench;

/// <summary>What somebody who has played for long feels of the real program. Every part plays the account "late".</summary>
internal static class LateBench
{
    public const string Usage = "late [--start | --windows | --arena | --hour]";

    private static readonly Dictionary<string, Action> Parts = new()
    {
        ["--start"] = Start,
        ["--windows"] = Windows,
        ["--arena"] = Arena,
        ["--hour"] = HourBench.Run,
    };

    public static void Run()
    {
        foreach (Action part in Parts.Values) part();
    }

    /// <summary>One part alone. False for options that it does not know.</summary>
    public static bool RunPart(string[] options)
    {
        if (options is not [string name] || !Parts.TryGetValue(name, out Action? part)) return false;
        using Display display = new();
        part();
        return true;
    }

    /// <summary>The second start, as on any later day: without a sound card, and with one.</summary>
    private static void Start()
    {
        const double MostProcessorTime = 7;
        double atMost = Environment.ProcessorCount > 2 ? 2.8 : 3.2;
        foreach ((string ears, string[] first) in new (string, string[])[] { ("in silence", []), ("with all sounds", ["listen"]) })
        {
            Dictionary<string, Note> notes = RealProgram.Play(
                ["account late", "wait 1"],
                [
                    .. first, "wait Touch 60", "wait 1", "note prompt",
                    "tap Start", "wait LoadingScreen/Contents 60", "gone LoadingScreen/Contents", "note inn",
                ]);
            Measure.Figure($"from the touch to the inn, {ears}", notes["inn"]["seconds"], "s", atMost);
            Measure.Figure($"the processor's time for that, {ears}", notes["inn"]["processor-s"], "s", MostProcessorTime);
        }
    }

    /// <summary>The longest frame of an opening, with its picture. The best of three repetitions counts, as a machine has other work too.</summary>
    private static void Windows()
    {
        const double Budget = 30;
        const int Slowest = 5;
        string[] names = [.. WindowSamples.All.Keys];
        IEnumerable<string> OpenAll(string note) => names.SelectMany(name => (string[])
            ["close windows", "note closed", $"open {name}", "wait .15", $"note {name} {note}"]);
        // At one step a picture, nothing waits for the clock.
        Dictionary<string, Note> notes =
            RealProgram.Play(["account late", "hurry 1", .. Enumerable.Range(1, 4).SelectMany(opening => OpenAll($"{opening}"))]);
        (string Name, double Time)[] windows = [.. names.Select(name => (name, Again(name))).OrderByDescending(window => window.Item2)];
        foreach ((int i, (string name, double time)) in windows.Index())
            if (i < Slowest || time > Budget) Measure.Figure($"opening {name} again", time, "ms", Budget);
        Console.WriteLine($"  {windows.Count(window => window.Time <= Budget)} of {windows.Length} windows keep to that");
        double Again(string name) => Enumerable.Range(2, 3).Min(opening => notes[$"{name} {opening}"]["longest-ms"]);
    }

    /// <summary>Ten heroes at their highest, each with the lasting effects of its gear and skills.</summary>
    private static void Arena()
    {
        Dictionary<string, Note> notes = RealProgram.Play(
        [
            "account late", "drag BaseUIPanel -500 0", "tap Arenas/Group", "wait 1", "tap Arenas/Arena",
            "tap FightButton", "wait 1", "tap EnterButton", "wait Teams 60", "note entering",
            "wait 15", "note fight",
        ]);
        Measure.Figure("the median frame of an arena fight", notes["fight"]["median-ms"], "ms", 12);
        Measure.Figure("99 of 100 frames of it", notes["fight"]["p99-ms"], "ms", 25);
    }
}
