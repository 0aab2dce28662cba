/*
 * Holds the rows of the event tables: item collection, event rewards and their gacha entries,
 * attendance, retention and friend invites. The classes have no methods, so whatever chooses or
 * pays a reward reads the fields directly. The public fields stand for columns, except the two in
 * CollectEventSpec that are filled after the read. Until a row is filled its numbers are zero, its
 * flags false and its strings and collections null.
 */
namespace Orvane.Network.API.Definitions.Spec;

/// <summary>A row of CollectEvent_Data.</summary>
public class CollectEventSpec
{
    public int UniqueID;
    public CollaborationType CollaborationType;
    public int CollectItemID_01;
    public int Count_01;
    public int CollectItemID_02;
    public int Count_02;
    public int CollectItemID_03;
    public int Count_03;
    public int RewardID;

    // Not columns: filled once the table has been read.
    public List<int> CollectItemIndexs;
    /// <summary>
    /// Stays null until the step after the read fills it, so a row must not be queried before that.
    /// A dictionary keeps one value for a key, so a key that turns up in two slots cannot keep two
    /// separate counts here.
    /// </summary>
    public Dictionary<int, int> CollectItemCounts;
}

/// <summary>A row of EventRewardSpec_Data.</summary>
public class EventRewardSpec
{
    public int UniqueIndex;
    public LimitedEventType EventType;
    public int ConditionCount;
    public EventRewardConditionType ConditionType;
    public CostType RewardType;
    public int RewardAmount;
    public int RewardEquipGachaID;
    public int RewardEquipGachaTableIndex;
    public int RewardEquipUniqueIndex;
    public int RewardHeroGachaID;
    public int RewardHeroGachaTableIndex;
    public string RewardHeroUniqueName;
    public string UiConditionID;
    public int MaxRepeatCount;
    public string RewardSpriteName;
    public string RewardTextureName;
    public bool RewardHonorHero;
    public ItemSubCategory RewardItemSubCategory;
}

/// <summary>A row of EventRewardSpec_GachaHero.</summary>
public class EventRewardGachaHeroSpec
{
    public int TableIndex;
    public int HeroGachaID;
    public int Frequency;
}

/// <summary>A row of EventRewardSpec_GachaEquip.</summary>
public class EventRewardGachaEquipSpec
{
    public int TableIndex;
    public int EquipGachaID;
    public int Frequency;
}

/// <summary>A row of AttendSpec_Data, AttendSpec_Event or AttendSpec_Comeback.</summary>
public class AttendSpec
{
    public int Day;
    public string UiName;
    public CostType RewardType;
    public int RewardCount;
    public Rarity RewardItemRarity;
    public ItemSubCategory RewardItemSubCategory;
    public HeroGrade RewardHeroGrade;
    public bool RewardHonorHero;
}

/// <summary>A row of D5RetentionSpec_Data.</summary>
public class D5RetentionSpec
{
    public int Day;
    public CostType RewardType;
    public int RewardCount;
    /// <summary>
    /// Both ends are kept as given. The class neither orders nor checks them.
    /// </summary>
    public HeroGrade MinGrade;
    public HeroGrade MaxGrade;
    public string UIName;
}

/// <summary>
/// The members take the numbers 0 to 3 from their order, so a member inserted before Gem would move
/// Gem and Grade5Hero up by one.
/// </summary>
public enum FacebookInviteRewardType { Meat, Gold, Gem, Grade5Hero }

/// <summary>A row of FacebookInviteRewardSpec_Data.</summary>
public class FacebookInviteRewardSpec
{
    public int InviteCount;
    public FacebookInviteRewardType RewardType;
    public int RewardCount;
    public string RewardTextureName;
}
