using Orvane.Network.API.Definitions.Spec.Battle.Stage;
using Quillmoor.Tests.Balance;

namespace Quillmoor.Bench;

/// <summary>The fights of one stage, or of all stages that share a target.</summary>
internal sealed class StageRecord(string name, StageTarget target)
{
    public const string Heading =
        "  stage                       power  fights   won (least)  seconds: least median most (target)  longest wait  with foe  foes"
        + "  health  at half power";

    private readonly List<FightResult> fights = [], atHalfPower = [];
    private double powers;

    public StageTarget Target => target;

    public bool IsMet => Misses().Count == 0;

    private List<double> Lengths => [.. fights.Where(fight => fight.IsWon).Select(fight => fight.Seconds).Order().DefaultIfEmpty()];

    public static string GroupOf(StageSpec stage) => stage is ScenarioDungeonStageSpec
        ? $"{stage.UniqueName[..stage.UniqueName.LastIndexOf('_')]} {StageTarget.For(stage).Kind}"
        : $"{stage.Type} {StageTarget.For(stage).Kind}";

    public void Add(FightResult fight, int power)
    {
        fights.Add(fight);
        powers += power;
    }

    public void AddAtHalfPower(FightResult fight) => atHalfPower.Add(fight);

    public override string ToString()
    {
        List<double> lengths = Lengths;
        string half = atHalfPower.Count == 0 ? "" : $"  {atHalfPower.Count(fight => fight.IsWon)} of {atHalfPower.Count} won";
        return FormattableString.Invariant($"  {name,-26}{powers / fights.Count,7:0}{fights.Count,8}{Won(fights),6:0%} ({target.LeastWon,4:0%})")
            + FormattableString.Invariant($"{lengths[0],17:0}{lengths[lengths.Count / 2],7:0}{lengths[^1],5:0} ")
            + $"({target.LeastSeconds}-{target.MostSeconds})".PadRight(8)
            + FormattableString.Invariant($"{fights.Max(fight => fight.LongestWait),14:0.0}{fights.Min(fight => fight.ShareWithFoe),10:0%}")
            + FormattableString.Invariant($"{fights.Max(fight => fight.MostFoes),6}{fights.Average(fight => fight.LowestHealth),8:0%}")
            + half + (IsMet ? "" : "  MISSED: " + string.Join(", ", Misses()));
    }

    private static double Won(List<FightResult> results) => (double)results.Count(fight => fight.IsWon) / results.Count;

    private List<string> Misses()
    {
        List<string> misses = [];
        List<double> lengths = Lengths;
        if (Won(fights) < target.LeastWon) misses.Add("wins");
        if (!target.Allows(lengths[lengths.Count / 2])) misses.Add("length");
        if (!fights.TrueForAll(target.IsLively)) misses.Add("waiting");
        if (atHalfPower.Count > 0 && Won(atHalfPower) > StageTarget.MostWonAtHalfPower) misses.Add("half power");
        return misses;
    }
}
