namespace Orvane.Base.Common.Spec;

/// <summary>
/// Season rewards by final ranking and by score. Ranking tiers are listed from the best down; ranks count from 0 for the first place.
/// </summary>
public abstract class RankRewardSpecManager<TRanking, TScore>(ISpecLoader<TRanking> rankingLoader, ISpecLoader<TScore> scoreLoader)
    where TRanking : class
    where TScore : class
{
    public TRanking[] GetAllRankingReward() => [.. rankingLoader.GetAllSpecList()];

    public TScore[] GetAllScoreReward() => [.. scoreLoader.GetAllSpecList()];

    public TRanking? TryGetRewardFromRank(long rank, long total)
    {
        if (rank < 0 || total == 0) return null;
        float ratio = (float)rank / total * 10000f;
        return rankingLoader.GetAllSpecList().Find(row => RankType(row) == RankingRewardDataRankType.Rank
            ? rank < Ranking(row)
            : Ranking(row) >= ratio);
    }

    /// <summary>The next better tier; without a tier, the one just below the last ranked player.</summary>
    public TRanking? TryGetNextRankingData(TRanking? data, long total) =>
        data == null ? TryGetRewardFromRank(total, total + 1) : Neighbour(rankingLoader.GetAllSpecList(), data, -1);

    /// <summary>The next worse tier.</summary>
    public TRanking? TryGetPrevRankingData(TRanking? data) => Neighbour(rankingLoader.GetAllSpecList(), data, 1);

    public TScore? TryGetRewardFromScore(int score) => HighestFirst().Find(row => Point(row) <= score);

    /// <summary>The tier above; without a tier, the lowest. The highest tier is its own next.</summary>
    public TScore? TryGetNextScoreData(TScore? data)
    {
        List<TScore> rows = HighestFirst();
        if (data == null) return rows.LastOrDefault();
        for (int i = 1; i < rows.Count; i++)
        {
            if (Point(rows[i]) <= Point(data)) return rows[i - 1];
        }
        return null;
    }

    /// <summary>The row listed before this one.</summary>
    public TScore? TryGetPrevScoreData(TScore? data) => Neighbour(scoreLoader.GetAllSpecList(), data, -1);

    protected abstract RankingRewardDataRankType RankType(TRanking row);

    protected abstract long Ranking(TRanking row);

    protected abstract int Point(TScore row);

    private List<TScore> HighestFirst() => [.. scoreLoader.GetAllSpecList().OrderByDescending(Point)];

    private static T? Neighbour<T>(List<T> rows, T? row, int step) where T : class
    {
        int index = row == null ? -1 : rows.IndexOf(row);
        return index < 0 ? null : rows.ElementAtOrDefault(index + step);
    }
}
