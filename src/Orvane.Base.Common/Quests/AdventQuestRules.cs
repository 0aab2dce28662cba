namespace Orvane.Base.Common.Quests;

/// <summary>What moves a quest of an advent, and when it is done. Client and server count by these alike.</summary>
public static class AdventQuestRules
{
    /// <summary>Unlike other quests, these ask for one difficulty of a spot, and for a real fight.</summary>
    public static bool Matches(AdventQuestSpec? quest, Deed deed) =>
        quest is { RequestType: AdventQuestType.Rare, rareSpec: var mission } && mission.MissionType switch
        {
            AdventRareQuestMissionType.Dungeon => deed is { Stage.Type: StageType.Scenario, IsSweep: false } && deed.Target == mission.MissionTarget,
            AdventRareQuestMissionType.Exploration => deed.Spot is not null && deed.Target == mission.MissionTarget,
            var work => mission.PlayType == AdventRareQuestPlayType.InnSuccess && deed.Type == TypeOf(work),
        };

    /// <summary>The counter of a started quest after a deed. It stops at the goal.</summary>
    public static int Advance(AdventQuestSpec? quest, int progress, Deed deed) =>
        Matches(quest, deed) && progress < quest!.rareSpec.ClearConditionNum ? progress + 1 : progress;

    public static bool IsCompleted(AdventQuestSpec quest, int progress, IHoldings holdings) => quest.RequestType == AdventQuestType.Base
        ? RequestRules.HoldsAll(ItemsWanted(quest), holdings)
        : progress >= quest.rareSpec.ClearConditionNum;

    /// <summary>Whether the invasion's beginning pays a started quest. What nobody has handed in stays the player's.</summary>
    public static bool IsPaidAtTheEnd(AdventQuestSpec quest, int progress, IHoldings holdings) =>
        quest.RequestType == AdventQuestType.Rare && IsCompleted(quest, progress, holdings);

    /// <summary>What is handed in; nothing for a quest that counts.</summary>
    public static IEnumerable<(int Item, int Count)> ItemsWanted(AdventQuestSpec? quest) =>
        quest?.RequestType == AdventQuestType.Base ? RequestRules.Filled(quest.baseSpec.ItemID, quest.baseSpec.Num) : [];

    /// <summary>Nothing is drawn here: a quest pays all of its drop set.</summary>
    public static IEnumerable<(int Item, int Count)> ItemsPaid(ItemDropSetSpec? set) => set is null ? [] : RequestRules.Filled(
        [set.Item1, set.Item2, set.Item3, set.Item4, set.Item5], [set.Item1Count, set.Item2Count, set.Item3Count, set.Item4Count, set.Item5Count]);

    private static PubRareRequestMissionType TypeOf(AdventRareQuestMissionType work) => work switch
    {
        AdventRareQuestMissionType.Alchemy => PubRareRequestMissionType.Alchemy,
        AdventRareQuestMissionType.Restaurant => PubRareRequestMissionType.Restaurant,
        AdventRareQuestMissionType.Bedroom => PubRareRequestMissionType.Bedroom,
        _ => PubRareRequestMissionType.Invalid,
    };
}
