/*
 * Lets RankRewardSpecManager search the infinite dungeon's rows, and offers two of its score
 * searches under names that speak of waves.
 */
namespace Orvane.Base.Common.Spec;

/// <summary>The infinite dungeon's rewards; its score is the wave reached.</summary>
public sealed class InfiniteRankRewardSpecManager(
    ISpecLoader<InfiniteRankingRewardSpec> rankingLoader, ISpecLoader<InfinitePointRewardSpec> scoreLoader)
    : RankRewardSpecManager<InfiniteRankingRewardSpec, InfinitePointRewardSpec>(rankingLoader, scoreLoader)
{
    /// <summary>
    /// With tiers at waves 10 and 20, wave 15 gives the tier of 10, and wave 5 gives null.
    /// </summary>
    public InfinitePointRewardSpec? TryGetRewardFromWave(int wave) => TryGetRewardFromScore(wave);

    public InfinitePointRewardSpec? TryGetNextWaveData(InfinitePointRewardSpec? data) => TryGetNextScoreData(data);

    protected override RankingRewardDataRankType RankType(InfiniteRankingRewardSpec row) => row.RankType;

    protected override long Ranking(InfiniteRankingRewardSpec row) => row.Ranking;

    protected override int Point(InfinitePointRewardSpec row) => row.Point;
}
