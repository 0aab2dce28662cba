/*
 * Tells RankRewardSpecManager which columns of the arena's rows hold the kind of rank, the ranking
 * and the points; the searches themselves all run in that base class.
 */
namespace Orvane.Base.Common.Spec;

/// <summary>The arena's season rewards.</summary>
public sealed class ArenaRankRewardSpecManager(ISpecLoader<RankingRewardData> rankingLoader, ISpecLoader<PointRewardData> scoreLoader)
    : RankRewardSpecManager<RankingRewardData, PointRewardData>(rankingLoader, scoreLoader)
{
    protected override RankingRewardDataRankType RankType(RankingRewardData row) => row.RankType;

    protected override long Ranking(RankingRewardData row) => row.Ranking;

    protected override int Point(PointRewardData row) => row.Point;
}
