/*
 * Tracks the advent quests of one group: the cleared ones by id and the current one with its
 * progress. Starting and completing name a QuestID.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class AdventQuestInfo
{
    public int GroupID;
    public List<int> ClearedQuests;
    public CurrentAdventQuestInfo CurrentQuest;
}

public class CurrentAdventQuestInfo
{
    public AdventQuestType QuestType;
    public int CurrentQuestIndex;
    public int CurrentProgress;
}

public class StartAdventQuestInfo { public int QuestID; }
public class CompleteAdventQuestInfo { public int QuestID; }
public class CompleteAdventQuestResultInfo { public List<ItemInfo> Rewards; }
