/*
 * Models the advent event as table rows: the event, its opening times, its quests and its rewards.
 * Some rows hold more than their columns, and those extra fields are filled only after the tables
 * have been read, so use them after that step and not while loading. A quest has a common row,
 * AdventQuestSpec, which leads to a base or a rare row for the particulars. Rewards hang on the
 * event through a shared group number.
 */
namespace Orvane.Network.API.Definitions.Spec;

/// <summary>
/// Invalid is zero and therefore what an unset status reads as.
/// </summary>
public enum AdventStatus { Invalid, Prepare, Dungeon }
public enum AdventQuestType { Base, Rare }
public enum AdventRareQuestPlayType { DungeonClear, InnSuccess }
public enum AdventRareQuestMissionType { Dungeon, Exploration, Alchemy, Restaurant, Bedroom }
public enum AdventRewardType { None, Gold, Gem, Mileage, Hero, Item }

/// <summary>A row of AdventSpec_Data.</summary>
public class AdventSpec
{
    public int UniqueID;
    public string PreparatoryIcon;
    public string PreparatoryIconName;
    public string PreparatoryNpcPrefab;
    public int PreparatoryQuestID;
    public int PreparatoryTime;
    public string AdventIcon;
    public string AdventIconName;
    public string AdventStanceIcon;
    public string AdventStanceIconName;
    public string AdventMapImage;
    public string AdventMapName;
    public int AdventTime;
    /// <summary>
    /// Matches AdventRewardSpec.RewardGroupID. A group can span several rows, which RewardID tells
    /// apart.
    /// </summary>
    public int RewardGroupID;
}

/// <summary>A row of AdventTimeSpec_Data.</summary>
public class AdventTimeSpec
{
    public int AdventIndex;
    /// <summary>
    /// Text as it stands in the table; for comparing times, use the two UTCDateTime fields below
    /// once they are filled.
    /// </summary>
    public string AdventOpenDate;

    // Not columns: filled once the table has been read.
    public UTCDateTime AdventPrepareOpenTime;
    public UTCDateTime AdventDungeonOpenTime;
}

/// <summary>A row of AdventSpec_DungeonQuest.</summary>
public class AdventQuestSpec
{
    public int QuestGroupID;
    public int QuestID;
    public string UiTitleID;
    public string UiNameID;
    public string RequestDescriptionID;
    public AdventQuestType RequestType;
    public int RequestTypeBase;
    public int RequestTypeRare;
    public bool Repeat;
    public int DropSetId;
    public int FirstFinishRewardGem;

    // Not columns: filled once the table has been read.
    public AdventBaseQuestSpec baseSpec;
    /// <summary>
    /// Null until filled, like baseSpec. RequestType tells which of the two the quest is about, so
    /// look at it before following either.
    /// </summary>
    public AdventRareQuestSpec rareSpec;
}

/// <summary>A row of AdventSpec_QuestTypeBase.</summary>
public class AdventBaseQuestSpec
{
    public int UniqueID;
    /// <summary>
    /// Five numbered slots of item, count and short cut lie flat in the row. The lists below gather
    /// them, so code that loops should use those.
    /// </summary>
    public int ItemID_01;
    public int Num_01;
    public int ShortCut_01;
    public int ItemID_02;
    public int Num_02;
    public int ShortCut_02;
    public int ItemID_03;
    public int Num_03;
    public int ShortCut_03;
    public int ItemID_04;
    public int Num_04;
    public int ShortCut_04;
    public int ItemID_05;
    public int Num_05;
    public int ShortCut_05;

    // Not columns: filled once the table has been read.
    public List<int> ItemID;
    /// <summary>
    /// Null, like ItemID and ShortCut, until the step after reading has run.
    /// </summary>
    public List<int> Num;
    public List<int> ShortCut;
}

/// <summary>A row of AdventSpec_QuestTypeRare.</summary>
public class AdventRareQuestSpec
{
    public int UniqueID;
    public AdventRareQuestPlayType PlayType;
    public AdventRareQuestMissionType MissionType;
    public string MissionTarget;
    public int ClearConditionNum;
    public string ClearConditionDesc;
}

/// <summary>A row of AdventSpec_Reward.</summary>
public class AdventRewardSpec
{
    public int RewardGroupID;
    public int RewardID;
    public long AchievePoint;
    /// <summary>
    /// Each of the two rewards in a row is a type, a value and an icon. None is zero, so a second
    /// reward that was never set reads as None.
    /// </summary>
    public AdventRewardType RewardType1;
    /// <summary>
    /// Text whatever the reward type, so an amount has to be parsed before it can be counted.
    /// </summary>
    public string Value1;
    public string Value1Icon;
    public AdventRewardType RewardType2;
    public string Value2;
    public string Value2Icon;
}
