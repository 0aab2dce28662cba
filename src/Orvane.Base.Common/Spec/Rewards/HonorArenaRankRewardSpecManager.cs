/*
 * Lets RankRewardSpecManager search the honor arena's own row types by naming the columns for the
 * kind of rank, the ranking and the points; it adds no rules of its own.
 */
namespace Orvane.Base.Common.Spec;

/// <summary>The honor arena's season rewards.</summary>
public sealed class HonorArenaRankRewardSpecManager(
    ISpecLoader<HonorArenaRankingRewardSpec> rankingLoader, ISpecLoader<HonorArenaPointRewardSpec> scoreLoader)
    : RankRewardSpecManager<HonorArenaRankingRewardSpec, HonorArenaPointRewardSpec>(rankingLoader, scoreLoader)
{
    protected override RankingRewardDataRankType RankType(HonorArenaRankingRewardSpec row) => row.RankType;

    protected override long Ranking(HonorArenaRankingRewardSpec row) => row.Ranking;

    protected override int Point(HonorArenaPointRewardSpec row) => row.Point;
}
