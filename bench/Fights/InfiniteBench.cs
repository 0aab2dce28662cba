using Orvane.Network.API.Definitions.PacketInfo;
using Quillmoor.Tests.Balance;

namespace Quillmoor.Bench;

/// <summary>How far the ready-made accounts come in the endless dungeon, and how long that takes.</summary>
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
        foreach (int seed in Enumerable.Range(1, Seeds))
        {
            InfiniteSparring.Result run = InfiniteSparring.Fight(preset, seed);
            double minutes = run.Seconds / 60;
            Console.WriteLine(FormattableString.Invariant($"  endless dungeon, {preset}, power {run.Power}: wave {run.Wave}, {run.Score} points ")
                + FormattableString.Invariant($"in {minutes:0.0} minutes of {leastMinutes} to {mostMinutes}, ")
                + Measure.Verdict(minutes >= leastMinutes && minutes <= mostMinutes)
                + FormattableString.Invariant($"; longest wait {run.LongestWait:0.0} s, {run.ShareWithFoe:0%} with a foe"));
        }
    }
}
