/*
 * Runs an event quest from its start, by row, to its clearing, by the InstanceID that the start
 * returned.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class EventQuestInfo
{
    public int CurrentQuestIndex;
    public long CurrentInstanceID;
    public int CurrentProgress;
    public List<int> ClearedQuests;
    public bool[] DialogShown;
    /// <summary>
    /// Its Paid holds the same result as the clearing did, so the rewards can still be shown later.
    /// </summary>
    public UntoldQuest<ClearEventQuestResultInfo> Untold;
}

public class StartEventQuestInfo
{
    public int QuestIndex;
    public PubRequestType QuestType;
    public int QuestRunningTime;
}

public class StartEventQuestResultInfo { public long InstanceID; }
public class ClearEventQuestInfo { public long InstanceID; }

public class ClearEventQuestResultInfo
{
    public Dictionary<CostType, int> RewardMoneys;
    public int RewardAccountExp;
    public List<ItemInfo> RewardItems;
    public HeroInfo RewardHero;
}

public class EventQuestDialogStatusInfo { public bool[] DialogStatus; }
