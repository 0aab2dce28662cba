namespace Orvane.Network.API.Definitions.PacketInfo;

public class MainQuestInfo
{
    public int CurrentQuestIndex;
    public long CurrentInstanceID;
    public int CurrentProgress;
    public List<int> ClearedQuests;
    public bool[] DialogShown;
    public UntoldQuest<ClearMainQuestResultInfo> Untold;
}

/// <summary>The last beginning or end of a quest, kept until the player has seen its windows and its scene. Null for none.</summary>
public class UntoldQuest<TPaid>
{
    public int QuestId;
    /// <summary>Null for a beginning.</summary>
    public TPaid Paid;
}

public class StartMainQuestInfo
{
    public int QuestIndex;
    public PubRequestType QuestType;
    public int QuestRunningTime;
}

public class StartMainQuestResultInfo
{
    public long InstanceID;
    public KeyValuePair<long, int> NewFloorInfo;
}

public class ClearMainQuestInfo { public long InstanceID; }

public class ClearMainQuestResultInfo
{
    public Dictionary<CostType, int> RewardMoneys;
    public int RewardAccountExp;
    public List<ItemInfo> RewardItems;
    public HeroInfo RewardHero;
    /// <summary>Id and floor of the level that the quest opened.</summary>
    public KeyValuePair<long, int> NewFloorInfo;
}

public class MainQuestDialogStatusInfo { public bool[] DialogStatus; }
