/*
 * Holds the tables of the lucky shop: its offers, the equipment and gold gachas and the contents
 * of packages. They are plain rows without methods or links to each other, so a reader has to
 * match the ids itself.
 */
namespace Orvane.Network.API.Definitions.Spec.LuckyShop;

/// <summary>A row of LuckyShopSpec_Data.</summary>
public class LuckyShopSpec
{
    public int UniqueIndex;
    public string UiNameID;
    public string UiDescID;
    public string UiTextureName;
    public LuckyShopShopType ShopType;
    public LuckyShopPackageType PackageType;
    public int PurchaseLimit;
    public int PurchaseDurationDay;
    public int PackageID;
    public int GemCost;
}

/// <summary>A row of LuckyShopSpec_EquipGacha.</summary>
public class LuckShopEquipGachaSpec
{
    public int SlotID;
    public int EquipGachaID;
    public int Frequency;
}

/// <summary>A row of LuckyShopSpec_GoldGacha.</summary>
public class LuckyShopGoldGachaSpec
{
    /// <summary>
    /// The range and its frequency form one entry. The class does not check that MinValue is below
    /// MaxValue.
    /// </summary>
    public int MinValue;
    public int MaxValue;
    public int Frequency;
}

/// <summary>A row of LuckyShopSpec_Package.</summary>
public class LuckyShopPackageSpec
{
    public int UniqueIndex;
    public int ItemIndex;
    public int ItemCount;
}
