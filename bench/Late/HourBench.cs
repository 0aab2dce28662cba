namespace Quillmoor.Bench;

/// <summary>An hour of play in some minutes: every window, every theme of the campaign, and the inn between them.</summary>
internal static class HourBench
{
    private const int Rounds = 12, WarmRound = 3, StepsAPicture = 10, FramesAMinute = 3600;
    private const double MostMegabytes = 700, MostGrowth = 1.05, MostMillisecondsARequest = 3;

    private static readonly string[] Stages =
    [
        .. from stage in (string[])["Easy_05", "Easy_12", "Normal_20"]
           from theme in (string[])["Cave", "Woods", "Abbey", "Peak"]
           select $"{theme}_{stage}",
    ];

    public static void Run()
    {
        string[][] windows = [.. WindowSamples.All.Keys.Chunk((WindowSamples.All.Count + Rounds - 1) / Rounds)];
        Dictionary<string, Note> notes = RealProgram.Play(
            ["account late", $"hurry {StepsAPicture}", .. Enumerable.Range(0, Rounds).SelectMany(round => PlayRound(round, windows[round]))]);
        Note[] moments = [.. notes.Where(note => note.Key.StartsWith("after ")).Select(note => note.Value)];
        Console.WriteLine(FormattableString.Invariant($"  {moments.Sum(note => note["frames"]) / FramesAMinute:0} minutes played"));
        Measure.Figure("the most memory in them", moments.Max(note => note["memory-mb"]), "MB", MostMegabytes);
        foreach ((string what, string figure) in new[] { ("objects", "objects"), ("managed memory", "heap-kb"), ("all memory", "memory-mb") })
        {
            double warm = notes[$"weight {WarmRound}"][figure];
            Measure.Figure($"{what} at the end", notes[$"weight {Rounds - 1}"][figure], figure, Math.Floor(warm * MostGrowth), warm);
        }

        Note server = notes["server"];
        Measure.Figure($"the median of {server["requests"]} requests on the server", server["median-ms"], "ms", MostMillisecondsARequest);
    }

    private static IEnumerable<string> PlayRound(int round, string[] windows) =>
    [
        .. InnBench.Glide, "wait 90",
        .. windows.SelectMany(name => (string[])["open " + name, "wait 1", "close windows"]), $"note after windows {round}",
        .. FightFramesBench.Fight(Stages[round]), $"note after fight {round}",
        "drag BaseUIPanel 500 0", "wait 60", $"note after round {round}", $"weigh weight {round}",
    ];
}
