/*
 * Holds the rewards of the arena, the honor arena and the infinite mode. Each has two tables, one
 * that pays for points reached and one that pays for a place in the ranking. The classes carry
 * thresholds and amounts only, and finding the row for a player is left to the reader.
 */
namespace Orvane.Network.API.Definitions.Spec;

public enum InfinitePointRewardType { None, Equipment, Gold, Rune }

/// <summary>A row of ArenaRankRewardSpec_PointRewardData.</summary>
public class PointRewardData
{
    public int Point;
    public int GemReward;
    public int EventGemReward;
    /// <summary>
    /// The class has no method that chooses between this and GemReward, unlike
    /// QuestSpec.RewardAmount, so the caller decides by region.
    /// </summary>
    public int GemRewardJPN;
}

/// <summary>A row of ArenaRankRewardSpec_RankingRewardData.</summary>
public class RankingRewardData
{
    /// <summary>
    /// Says how Ranking is to be read, so the two must be looked at together.
    /// </summary>
    public RankingRewardDataRankType RankType;
    public long Ranking;
    public int GemReward;
    public int EventGemReward;
    public int GemRewardJPN;
}

/// <summary>A row of HonorArenaRankRewardSpec_PointRewardData.</summary>
public class HonorArenaPointRewardSpec
{
    public int Point;
    public int HonorPointReward;
}

/// <summary>A row of HonorArenaRankRewardSpec_RankingRewardData.</summary>
public class HonorArenaRankingRewardSpec
{
    public RankingRewardDataRankType RankType;
    public long Ranking;
    public int HonorPointReward;
}

/// <summary>A row of InfiniteRankRewardSpec_PointRewardData.</summary>
public class InfinitePointRewardSpec
{
    public int Point;
    public int GemReward;
    public InfinitePointRewardType RewardType;
    public int RewardAmount;
    public ItemSubCategory RewardItemSubCategory;
    public Rarity RewardItemRarity;
    public string RewardTextureName;
}

/// <summary>A row of InfiniteRankRewardSpec_RankingRewardData.</summary>
public class InfiniteRankingRewardSpec
{
    public RankingRewardDataRankType RankType;
    public long Ranking;
    public int PointReward;
}
