/*
 * Gathers fights under one name and turns them into a row of the report. Add sorts entries by hand
 * and keeps those at half power apart; ToString prints the figures, and Misses compares them with
 * the target. Both need at least one fight of each hand at full power, as the averages have no
 * value without one.
 */
using Quillmoor.Tests.Balance;

namespace Quillmoor.Bench;

/// <summary>The fights of one stage, or of all stages that share a target.</summary>
internal sealed class StageRecord(string name, StageTarget target)
{
    public const string Heading =
        "  in percent                         watching                       answering\n"
        + "  stage                       power  won (target)   health (target)  won (target)   health (target)"
        + "  seconds: least median most (target)  longest wait  with foe  foes  at half power";

    private readonly HandRecord watching = new(target.Watching), answering = new(target.Answering);
    private readonly List<FightResult> fights = [], atHalfPower = [];
    private double powers;

    public bool IsMet => Misses().Count == 0;

    /// <summary>
    /// Only fights won have a length that counts. If none is won, the list holds a single 0, so
    /// that the least, median and most can still be read.
    /// </summary>
    private List<double> Lengths => [.. fights.Where(fight => fight.IsWon).Select(fight => fight.Seconds).Order().DefaultIfEmpty()];

    public void Add(FightEntry entry)
    {
        if (entry.IsAtHalfPower)
        {
            // These stay out of the wins, lengths and average power of the row, and count only for
            // their own check.
            atHalfPower.Add(entry.Result);
            return;
        }

        (entry.Answers ? answering : watching).Add(entry.Result);
        fights.Add(entry.Result);
        powers += entry.Power;
    }

    public override string ToString()
    {
        List<double> lengths = Lengths;
        string half = atHalfPower.Count == 0 ? "" : $"  {atHalfPower.Count(fight => fight.IsWon)} of {atHalfPower.Count} won";
        // The widths follow the columns of Heading, so the two must change together.
        return FormattableString.Invariant($"  {name,-26}{powers / fights.Count,7:0}{watching}{answering}")
            + FormattableString.Invariant($"{lengths[0],15:0}{lengths[lengths.Count / 2],7:0}{lengths[^1],5:0} ")
            + $"({target.LeastSeconds}-{target.MostSeconds})".PadRight(8)
            + FormattableString.Invariant($"{fights.Max(fight => fight.LongestWait),14:0.0}{fights.Min(fight => fight.ShareWithFoe),10:0%}")
            + FormattableString.Invariant($"{fights.Max(fight => fight.MostFoes),6}")
            + half + (IsMet ? "" : "  MISSED: " + string.Join(", ", Misses()));
    }

    private List<string> Misses()
    {
        List<string> misses = [.. watching.Misses().Select(miss => miss + " watching"), .. answering.Misses().Select(miss => miss + " answering")];
        List<double> lengths = Lengths;
        // The median is the upper of the two middle values for an even count: of 4 lengths, the
        // one at index 2.
        if (!target.Allows(lengths[lengths.Count / 2])) misses.Add("length");
        if (!fights.TrueForAll(target.IsLively)) misses.Add("waiting");
        int lostAtHalfPower = atHalfPower.Count(fight => !fight.IsWon);
        // Too few losses mean that half the power wins too often. Without such fights the chance
        // comes out as 1, so nothing is missed.
        if (Luck.CannotExplain(lostAtHalfPower, atHalfPower.Count, 1 - StageTarget.MostWonAtHalfPower)) misses.Add("half power");
        return misses;
    }
}
