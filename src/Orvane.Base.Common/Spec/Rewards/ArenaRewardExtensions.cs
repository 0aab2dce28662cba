namespace Orvane.Base.Common.Spec;

/// <summary>What a tier of the arena pays, with or without the reward event.</summary>
public static class ArenaRewardExtensions
{
    public static int Gems(this RankingRewardData tier, bool isEvent) => isEvent ? tier.EventGemReward : tier.GemReward;

    public static int Gems(this PointRewardData tier, bool isEvent) => isEvent ? tier.EventGemReward : tier.GemReward;
}
