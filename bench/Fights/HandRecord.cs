/*
 * Collects the fights of one hand and judges their wins and lowest healths against a target, where
 * a miss counts only if luck hardly explains it. Add must have been called before ToString or
 * Misses, since an average of no fights throws.
 */
using Quillmoor.Tests.Balance;

namespace Quillmoor.Bench;

/// <summary>The fights of a player who does one thing in all of them, beside what they should be.</summary>
internal sealed class HandRecord(HandTarget target)
{
    private readonly List<FightResult> fights = [];

    private List<double> Healths => fights.ConvertAll(fight => fight.LowestHealth);

    private int Wins => fights.Count(fight => fight.IsWon);

    public void Add(FightResult fight) => fights.Add(fight);

    public override string ToString() =>
        FormattableString.Invariant($"{(double)Wins / fights.Count,6:0%} {Range(target.LeastWon, target.MostWon),-9}")
        + FormattableString.Invariant($"{Healths.Average(),5:0%} {Range(target.LeastHealth, target.MostHealth),-9}");

    public IEnumerable<string> Misses()
    {
        int wins = Wins;
        // With a least share of 90%, 6 wins in 10 have a chance of 1.3% and pass, while 5 have
        // 0.2% and miss.
        if (Luck.CannotExplain(wins, fights.Count, target.LeastWon)) yield return "too few wins";
        // Too many wins are checked as too few losses.
        if (Luck.CannotExplain(fights.Count - wins, fights.Count, 1 - target.MostWon)) yield return "too many wins";
        double health = Healths.Average(), doubt = Luck.Doubt(Healths);
        if (health + doubt < target.LeastHealth) yield return "too much danger";
        if (health - doubt > target.MostHealth) yield return "too little danger";
    }

    private static string Range(double least, double most) => FormattableString.Invariant($"({100 * least:0}-{100 * most:0})");
}
