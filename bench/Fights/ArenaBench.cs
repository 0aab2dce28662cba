using Quillmoor.Tests.Balance;

namespace Quillmoor.Bench;

/// <summary>
/// The ready-made accounts fight whom the arenas offer them, with automatic skills, and should win a little more often than not.
/// In the honor arena they take the weakest of five, and may win more.
/// </summary>
internal static class ArenaBench
{
    private const int Seeds = 8, FightsInRow = 20;
    private const double LeastWon = .55, MostWon = .7, MostWonByChoice = .95;

    public static void Run()
    {
        foreach (AccountPreset preset in (AccountPreset[])[AccountPreset.Mid, AccountPreset.Late])
        {
            Fight("arena", preset, isHonor: false, MostWon);
            Fight("honor arena", preset, isHonor: true, MostWonByChoice);
        }
    }

    private static void Fight(string name, AccountPreset preset, bool isHonor, double mostWon)
    {
        List<(bool IsWon, double Seconds, double OpponentShare)> fights =
            [.. Enumerable.Range(1, Seeds).SelectMany(seed => ArenaSparring.FightInRow(preset, seed, FightsInRow, isHonor))];
        double won = (double)fights.Count(fight => fight.IsWon) / fights.Count, seconds = fights.Average(fight => fight.Seconds);
        Console.WriteLine(FormattableString.Invariant($"  {name}, {preset}: {won:0%} of {fights.Count} fights won in {seconds:0} s each ")
            + FormattableString.Invariant($"against {fights.Average(fight => fight.OpponentShare):0%} of their power, ")
            + FormattableString.Invariant($"of {LeastWon:0%} to {mostWon:0%}, {Measure.Verdict(won >= LeastWon && won <= mostWon)}"));
    }
}
