/*
 * Defines what the arcade shop sells and the tables it draws from. A product row names its kind of
 * gacha and holds an index for each of the four; the gacha rows carry the matching TableIndex and
 * a Frequency for the draw.
 */
namespace Orvane.Network.API.Definitions.Spec.Arcade;

public enum ArcadeShopGachaType { RewardGacha, MaterialGacha, HeroGacha, EquipGacha }
/// <summary>
/// Shares three names with BonusType but not their numbers: Medal is 0 here and 1 there, so convert
/// by name and never by cast.
/// </summary>
public enum RewardType { Medal, Gold, Stamina }

/// <summary>A row of ArcadeShopSpec_Data.</summary>
public class ArcadeShopDataSpec
{
    public int UniqueIndex;
    public string UiNameID;
    public string IconName;
    public string UiNameSubTextID;
    public int SlotIndex;
    /// <summary>
    /// Tells which index below counts: HeroGacha goes with HeroGachaTableIndex, EquipGacha with
    /// EquipGachaTableIndex.
    /// </summary>
    public ArcadeShopGachaType GachaType;
    public int RewardGachaTableIndex;
    public int HeroGachaTableIndex;
    public int EquipGachaTableIndex;
    public int MaterialGachaTableIndex;
    public bool IsDailyItem;
    public int DailyItemFrequency;
    public int MaxPurchaseCount;
    public int Price;
}

/// <summary>A row of ArcadeShopSpec_RewardGacha.</summary>
public class ArcadeShopRewardGachaSpec
{
    public int TableIndex;
    public RewardType RewardType;
    public int RewardAmount;
    public int Frequency;
}

/// <summary>A row of ArcadeShopSpec_HeroGacha.</summary>
public class ArcadeShopHeroGachaSpec
{
    public int TableIndex;
    public int HeroGachaID;
    public int Frequency;
}

/// <summary>A row of ArcadeShopSpec_EquipGacha.</summary>
public class ArcadeShopEquipGachaSpec
{
    public int TableIndex;
    public int EquipGachaID;
    public int Frequency;
}

/// <summary>A row of ArcadeShopSpec_MaterialGacha.</summary>
public class ArcadeShopMaterialGachaSpec
{
    public int TableIndex;
    public int MaterialGachaID;
    /// <summary>
    /// Gives a range with RewardAmountMax, where a reward row has one fixed amount and hero and
    /// equipment rows have none.
    /// </summary>
    public int RewardAmountMin;
    public int RewardAmountMax;
    public int Frequency;
}
