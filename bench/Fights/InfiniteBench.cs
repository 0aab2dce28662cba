/*
 * Sends two accounts into the endless dungeon, watching and answering, and prints a line for each
 * run and then the average waves of both hands. Wave prints and judges the minutes of a run, and
 * returns the wave it reached for that average.
 */
using Quillmoor.Tests.Balance;

namespace Quillmoor.Bench;

/// <summary>How far the ready-made accounts come in the endless dungeon, how long that takes, and what breaking great blows is worth there.</summary>
internal static class InfiniteBench
{
    private const int Seeds = 3;

    public static void Run()
    {
        Print(AccountPreset.Mid, leastMinutes: 2, mostMinutes: 6);
        Print(AccountPreset.Late, leastMinutes: 4, mostMinutes: 10);
    }

    private static void Print(AccountPreset preset, int leastMinutes, int mostMinutes)
    {
        // Both hands get the same seeds, so their averages differ by the answers and not by the
        // draw of seeds. The six lines of the runs are printed here, before the summary.
        double watching = Average(answers: false), answering = Average(answers: true);
        Console.WriteLine(FormattableString.Invariant($"  endless dungeon, {preset}: {watching:0.0} waves watching, {answering:0.0} answering"));

        double Average(bool answers) => Enumerable.Range(1, Seeds).Average(seed => Wave(preset, seed, answers, leastMinutes, mostMinutes));
    }

    private static int Wave(AccountPreset preset, int seed, bool answers, int leastMinutes, int mostMinutes)
    {
        InfiniteSparring.Result run = InfiniteSparring.Fight(preset, seed, answers);
        // A run of 150 s makes 2.5 minutes, which is within the 2 to 6 of the Mid account.
        double minutes = run.Seconds / 60;
        Console.WriteLine(FormattableString.Invariant($"  endless dungeon, {preset}, {(answers ? "answering" : "watching")}, power {run.Power}: ")
            + FormattableString.Invariant($"wave {run.Wave}, {run.Score} points in {minutes:0.0} minutes of {leastMinutes} to {mostMinutes}, ")
            + Measure.Verdict(minutes >= leastMinutes && minutes <= mostMinutes)
            + FormattableString.Invariant($"; longest wait {run.LongestWait:0.0} s, {run.ShareWithFoe:0%} with a foe"));
        return run.Wave;
    }
}
