namespace Orvane.Network.API.Definitions.Spec;

public enum MainQuestDropsetType { Item, Hero, Branch, None }

public enum MainQuestDescType
{
    None = 0,
    QuestOpen = 1,
    QuestStart = 2,
    QuestComplete = 3,
    QuestWorldMap = 4,
    QuestStageStart = 5,
    QuestStageComplete = 6,
    QuestConditionComplete = 7,
    FindBoss = 8,
    QuestVisitCashShop = 9,
    QuestVisitPub = 10,
    QuestVisitBlacksmith = 11,
    QuestVisitExploration = 12,
    QuestVisitAlchemy = 13,
    QuestVisitRestaurant = 14,
}

public enum MainQuestOpenContentType { None, Scenario, Exploration, Floor, LockContent }
public enum MainQuestOpenCondition { None, QuestStart, QuestComplete }

/// <summary>A row of PubRequestSpec_Main.</summary>
public class MainQuestSpec : PubRequestSpec
{
    public const int DialogSlots = 5;

    public int DefaultRewardGem;
    public int DefaultRewardHonorPoint;
    public int RequestTypeQuestItem;
    public MainQuestDropsetType DropSetType;
    public string DropHero;
    public MainQuestDescType NpcDescType1;
    public string NpcDescTypeValue1;
    public MainQuestDescType NpcDescType2;
    public string NpcDescTypeValue2;
    public MainQuestDescType NpcDescType3;
    public string NpcDescTypeValue3;
    public MainQuestDescType NpcDescType4;
    public string NpcDescTypeValue4;
    public MainQuestDescType NpcDescType5;
    public string NpcDescTypeValue5;
    public MainQuestOpenContentType OpenContentType;
    public MainQuestOpenCondition TypeOpenCondition;
    public string OpenContentValue;
    public string OpenContentIcon;
    public string OpenContentText;

    // Not a column: filled once the table has been read.
    public PubQuestItemRequestSpec QuestItemRequestSpec;

    /// <summary>Whether the quest opens something then. A value without a type only names a feature that has lost its lock.</summary>
    public bool OpensContentAt(MainQuestOpenCondition moment) => OpenContentType != MainQuestOpenContentType.None && TypeOpenCondition == moment;

    public (MainQuestDescType Moment, string Story)[] Dialogs() =>
    [
        (NpcDescType1, NpcDescTypeValue1), (NpcDescType2, NpcDescTypeValue2), (NpcDescType3, NpcDescTypeValue3),
        (NpcDescType4, NpcDescTypeValue4), (NpcDescType5, NpcDescTypeValue5),
    ];
}

/// <summary>A row of PubRequestSpec_Event.</summary>
public class EventQuestSpec : MainQuestSpec
{
    public LimitedEventType EventType;
    public int RequestTypeBranch;
    public int BranchId;
    public int NextQuestId;

    // Not a column: filled once the table has been read.
    public PubQuestBranchSpec QuestBranchSpec;
}
