namespace Orvane.Base.Common.Spec;

/// <summary>Advent rewards: within a group, rising thresholds numbered from 1.</summary>
public sealed class AdventRewardServerSpecManager(ISpecLoader<AdventRewardSpec> manager)
{
    public List<AdventRewardSpec> AllSpecs => manager.GetAllSpecList();

    /// <summary>The first reward not yet reached; the group's first one again when all are.</summary>
    public AdventRewardSpec? NextRewardSpec(long adventPoint, int adventGroupID)
    {
        List<AdventRewardSpec> group = AllSpecs.FindAll(row => row.RewardGroupID == adventGroupID);
        return group.Find(row => row.AchievePoint > adventPoint) ?? group.Find(row => row.RewardID == 1);
    }

    /// <summary>The reward reached last; a row with RewardID 0 when none is, or when all are.</summary>
    public AdventRewardSpec? CurrRewardSpec(long adventPoint, int adventGroupID)
    {
        AdventRewardSpec? next = NextRewardSpec(adventPoint, adventGroupID);
        return next?.RewardID > 1
            ? AllSpecs.Find(row => row.RewardGroupID == adventGroupID && row.RewardID == next.RewardID - 1)
            : new AdventRewardSpec { RewardGroupID = adventGroupID };
    }
}
