namespace Quillmoor.Bench;

/// <summary>
/// An hour of play in some minutes: every window, fights in every theme, and the inn between them. The second half repeats the first, so nothing
/// new may stay.
/// </summary>
internal static class HourBench
{
    private const int Rounds = 12, Half = Rounds / 2, StepsAPicture = 10, FramesAMinute = 3600;
    private const double MostMegabytes = 700, MostGrowth = 1.05, MostMillisecondsARequest = 3;

    /// <summary>What the runtime's pools of arrays hold, or have just let go: they go by the clock.</summary>
    private const double KilobytesInPools = 6000;

    private static readonly string[] Stages =
        ["Cave_Easy_05", "Woods_Easy_05", "Abbey_Easy_05", "Peak_Easy_05", "Woods_Normal_20", "Peak_Normal_20"];

    public static void Run()
    {
        string[][] windows = [.. WindowSamples.All.Keys.Chunk((WindowSamples.All.Count + Half - 1) / Half)];
        Dictionary<string, Note> notes = RealProgram.Play(
            ["account late", $"hurry {StepsAPicture}", .. Enumerable.Range(0, Rounds).SelectMany(round => PlayRound(round, windows[round % Half]))]);
        Note[] moments = [.. notes.Where(note => note.Key.StartsWith("after ")).Select(note => note.Value)];
        Console.WriteLine(FormattableString.Invariant($"  {moments.Sum(note => note["frames"]) / FramesAMinute:0} minutes played"));
        Measure.Figure("the most memory in them", moments.Max(note => note["memory-mb"]), "MB", MostMegabytes);
        foreach ((string what, string figure) in new[] { ("objects", "objects"), ("managed memory", "heap-kb"), ("all memory", "memory-mb") })
        {
            double before = notes[$"weight {Half - 1}"][figure], atMost = before * MostGrowth;
            if (figure == "heap-kb") atMost = Math.Max(atMost, before + KilobytesInPools);
            Measure.Figure($"{what} at the end", notes[$"weight {Rounds - 1}"][figure], figure, Math.Floor(atMost), before);
        }

        Note server = notes["server"];
        Measure.Figure($"the median of {server["requests"]} requests on the server", server["median-ms"], "ms", MostMillisecondsARequest);
    }

    private static IEnumerable<string> PlayRound(int round, string[] windows) =>
    [
        .. InnBench.Glide, "wait 120",
        .. windows.SelectMany(name => (string[])["open " + name, "wait 1", "close windows"]), $"note after windows {round}",
        .. FightFramesBench.Fight(Stages[round % Half]), $"note after fight {round}",
        "drag BaseUIPanel 500 0", "wait 75", $"note after round {round}", $"weigh weight {round}",
    ];
}
