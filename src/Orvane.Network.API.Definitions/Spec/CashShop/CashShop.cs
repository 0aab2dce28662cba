/*
 * Defines what the cash shop sells and how its draws are weighted. A CashShopSpec row describes
 * one product with its price, supply and purchase limits, and PackageID leads from it to the
 * contents in PackageProductSpec. The gacha rows give the frequencies for heroes and equipment,
 * with a separate column for each kind of draw and edition.
 */
namespace Orvane.Network.API.Definitions.Spec.CashShop;

/// <summary>A row of CashshopSpec_CashShop.</summary>
public class CashShopSpec
{
    public int UniqueIndex;
    public BuildType BuildType;
    public string UiNameID;
    public string IconName;
    public string UiNameSubTextID;
    public CashShopType ShopType;
    public CashShopBonusType BonusType;
    public int SortNumber;
    public CostType PriceType;
    public int Price;
    public float PriceUSD;
    /// <summary>
    /// A whole number, as yen are priced without fractions, while PriceUSD is a float for the
    /// cents.
    /// </summary>
    public int PriceJPY;
    public float DiscountPercentage;
    public CashShopProductType ProductType;
    public int NumberOfSupply;
    public int AmountPerSupply;
    public int BonusPerSupply;
    public int PackageID;
    public int FreePurchaseIntervalHour;
    public CashShopPackageIntervalType PurchaseDuration;
    public DayOfWeek ResetDayOfWeek;
    public int MaxPurchaseCount;
    public string PurchaseProductID;
    public bool OnlyGoogleProduct;
    public string AdjustEventID;

    /// <summary>
    /// The amount of one supply with its bonus; NumberOfSupply is not multiplied in. With 100 per
    /// supply, a bonus of 20 and 30 supplies it gives 120, not 3600. Worked out at each read, so it
    /// follows the two fields.
    /// </summary>
    public int TotalSupplyAmount => AmountPerSupply + BonusPerSupply;
}

/// <summary>A row of CashshopSpec_Package.</summary>
public class PackageProductSpec
{
    public int PackageID;
    public CashShopPackageType PackageType;
    /// <summary>
    /// Up to three products lie flat in a row, each as type, rarity and amount with the same
    /// closing number.
    /// </summary>
    public CashShopPackageProductType ProductType1;
    public Rarity ProductRarity1;
    public int ProductAmount1;
    public CashShopPackageProductType ProductType2;
    public Rarity ProductRarity2;
    public int ProductAmount2;
    public CashShopPackageProductType ProductType3;
    public Rarity ProductRarity3;
    public int ProductAmount3;
    public int StaminaUnit;
    public string Line2UiNameID;
    public string Line3UiNameID;

    // Not columns: filled once the table has been read.
    public Dictionary<CashShopPackageProductType, int> ProductAmounts;
    /// <summary>
    /// Null until filled, and keyed by product type like ProductAmounts. A dictionary holds one
    /// entry to a key, so two slots of the same type in one row can't both have their own.
    /// </summary>
    public Dictionary<CashShopPackageProductType, Rarity> ProductRarities;
}

/// <summary>A row of CashshopSpec_GachaHero: how often a hero turns up in each draw, by edition.</summary>
public class GachaHeroSpec
{
    public int HeroGachaID;
    public int NormalGachaFrequency;
    public int EventGachaFrequency;
    public int NewHeroGachaFrequency;
    public int BonusGachaFrequency;
    public int NormalGachaFrequency_JPN;
    public int EventGachaFrequency_JPN;
    public int NewHeroGachaFrequency_JPN;
    public int BonusGachaFrequency_JPN;
    /// <summary>
    /// Only the columns ending in _JPN have collaboration draws; the _NA ones and those without an
    /// ending share the same four kinds.
    /// </summary>
    public int CollaborationGachaFrequency_JPN;
    public int CollaborationBonusGachaFrequency_JPN;
    public int CollaborationPaidGachaFrequency_JPN;
    public int CollaborationPaidBonusGachaFrequency_JPN;
    public int NormalGachaFrequency_NA;
    public int EventGachaFrequency_NA;
    public int NewHeroGachaFrequency_NA;
    public int BonusGachaFrequency_NA;
}

/// <summary>A row of CashshopSpec_GachaEquip: how often an item turns up in each draw, by edition.</summary>
public class GachaEquipSpec
{
    public int EquipGachaID;
    /// <summary>
    /// Stands before the normal frequency here but after it in GachaHeroSpec, so match the columns
    /// by name and not by position.
    /// </summary>
    public int EventGachaFrequency;
    public int NormalGachaFrequency;
    public int BonusGachaFrequency;
    /// <summary>
    /// The _JPN columns here cover collaborations alone, and _NA has no event column, so a choice
    /// by edition written for GachaHeroSpec doesn't carry over.
    /// </summary>
    public int CollaborationGachaFrequency_JPN;
    public int CollaborationBonusGachaFrequency_JPN;
    public int CollaborationPaidGachaFrequency_JPN;
    public int CollaborationPaidBonusGachaFrequency_JPN;
    public int NormalGachaFrequency_NA;
    public int BonusGachaFrequency_NA;
}
