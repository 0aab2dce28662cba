/*
 * Runs the fights of one seed in a child process and brings the results back. Start launches this
 * same program with Argument, the pattern and the seed; in the child, Run fights the matching
 * stages and prints each result as a line of JSON, which Start parses. Standard output is thus the
 * channel between the two, and the exit code tells whether the series came to its end.
 */
using System.Diagnostics;
using System.Text.RegularExpressions;
using Quillmoor.Tests.Balance;
using JsonSerializer = System.Text.Json.JsonSerializer;

namespace Quillmoor.Bench;

/// <summary>All fights of one seed. A process holds a single game, so each series has its own, and several can fight side by side.</summary>
internal static class FightSeries
{
    /// <summary>The argument that turns this program into a series. The pattern of stages and the seed follow.</summary>
    public const string Argument = "--fight-series";

    public static List<FightEntry> Start(string stages, int seed)
    {
        ProcessStartInfo start = new(Environment.ProcessPath!, [Argument, stages, seed.ToString(CultureInfo.InvariantCulture)])
        {
            RedirectStandardOutput = true,
        };
        using Process series = Process.Start(start)!;
        List<FightEntry> entries = [];
        while (series.StandardOutput.ReadLine() is { } line) entries.Add(JsonSerializer.Deserialize<FightEntry>(line)!);
        // The output is read to its end before this wait, since a child that filled the pipe would
        // block and never exit.
        series.WaitForExit();
        return series.ExitCode == 0 ? entries : throw new InvalidOperationException($"The fights with seed {seed} have failed.");
    }

    /// <summary>Prints an entry a line.</summary>
    public static void Run(string stages, int seed)
    {
        Regex names = new(stages);
        using Sparring sparring = new(seed);
        // A stage is fought by both hands, watching and answering, and a wall once more at half
        // power, which makes two or three entries.
        foreach (StageSpec stage in Sparring.Stages.Where(stage => names.IsMatch(stage.UniqueName)))
        {
            try
            {
                Fight(sparring, stage, answers: false);
                Fight(sparring, stage, answers: true);
                if (StageTarget.IsWall(stage)) Fight(sparring, stage, answers: false, isAtHalfPower: true);
            }
            catch (Exception error)
            {
                // The wrapper adds the stage and the seed, with which the failure can be repeated
                // alone.
                throw new InvalidOperationException($"{stage.UniqueName} has failed with seed {seed}.", error);
            }
        }
    }

    private static void Fight(Sparring sparring, StageSpec stage, bool answers, bool isAtHalfPower = false)
    {
        // Entering comes before the clock and the byte count start, and leaving after they are
        // read, so an entry holds the cost of the fight alone.
        sparring.Enter(stage, isAtHalfPower);
        double before = ThreadTime.Seconds;
        long bytesBefore = GC.GetAllocatedBytesForCurrentThread();
        FightResult result = Sparring.Fight(answers);
        long allocated = GC.GetAllocatedBytesForCurrentThread() - bytesBefore;
        double seconds = ThreadTime.Seconds - before;
        Sparring.Leave();
        FightEntry entry = new(
            stage.UniqueName, GroupOf(stage), StageTarget.For(stage), answers, isAtHalfPower, sparring.Power, result, seconds, allocated);
        // Nothing else may be printed to standard output in a series, for Start takes every line
        // for an entry.
        Console.WriteLine(JsonSerializer.Serialize(entry));
    }

    private static string GroupOf(StageSpec stage)
    {
        // A scenario stage named Cave_Easy_01 gives Cave_Easy. The kind of target is added below,
        // so stages of one place with different kinds fall into different groups.
        string place = stage is ScenarioDungeonStageSpec ? stage.UniqueName[..stage.UniqueName.LastIndexOf('_')]
            : StageTarget.IsEasy(stage) ? $"{stage.Type}_Easy" : $"{stage.Type}";
        return $"{place} {StageTarget.For(stage).Kind}";
    }
}
