/*
 * Clears missions, pays their rewards and refreshes their progress.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class QuestClearRequestInfo { public int QuestId; }

public class QuestRewardInfo
{
    public CostType RewardType;
    public int RewardAmount;
    public ItemInfo RewardItem;
    public HeroInfo RewardHero;
}

public class QuestStateRefreshInfo
{
    /// <summary>
    /// Keyed by mission type and not by quest, so quests of one type share a single counter.
    /// </summary>
    public Dictionary<QuestSpec.MissionTypes, int> States;
    public List<int> ClearList;
}

public class NewWeeklyMissionStateInfo { public List<int> WeeklyMissionList; }
