/*
 * Holds the honor, infinite and guild shops: for each the goods on sale with their price, and a
 * table of frequencies for the gacha behind them. The goods name a gacha type or id and the reader
 * finds the frequencies with it, as the rows hold no references to each other.
 */
namespace Orvane.Network.API.Definitions.Spec;

/// <summary>A row of HonorshopSpec_Data.</summary>
public class HonorShopSpec
{
    public int UniqueIndex;
    public string IconName;
    public HonorGachaType GachaType;
    public int Price;
}

/// <summary>A row of HonorshopSpec_HonorGacha.</summary>
public class HonorGachaSpec
{
    public int HeroGachaID;
    /// <summary>
    /// The grade is part of the column name, so a reader has to map a grade to its column.
    /// HonorGachaFrequency_All is a column of its own and is not worked out from the five others.
    /// </summary>
    public int HonorGachaFrequency_Grade1;
    public int HonorGachaFrequency_Grade2;
    public int HonorGachaFrequency_Grade3;
    public int HonorGachaFrequency_Grade4;
    public int HonorGachaFrequency_Grade5;
    public int HonorGachaFrequency_All;
}

/// <summary>A row of InfiniteShopSpec_Data.</summary>
public class InfiniteShopSpec
{
    public int UniqueIndex;
    public string UiNameID;
    public string IconName;
    public string UiNameSubTextID;
    public InfiniteGachaType GachaType;
    public int Price;
}

/// <summary>A row of InfiniteShopSpec_GachaType.</summary>
public class InfiniteShopGachaTypeSpec
{
    public int ItemGachaID;
    public int GoldMimicBoxFrequency;
    public int SilverMimicBoxFrequency;
    public int WoodMimicBoxFrequency;
}

/// <summary>
/// Invalid comes first and so is zero, which makes it the value of a GachaType that was never set.
/// </summary>
public enum GuildShopGachaType { Invalid, Hero, Item }

/// <summary>A row of GuildShopSpec_Data.</summary>
public class GuildShopSpec
{
    public int UniqueIndex;
    public string TitleNameID;
    public string UiNameID;
    public string UiNameSubTextID;
    public string IconName;
    public int GachaID;
    public int SortNumber;
    public int Price;
    public GuildShopGachaType GachaType;
    public ItemCategory GachaItemCategory;
    public int MinStar;
    public int MaxStar;
}

/// <summary>A row of GuildShopSpec_GuildShopGacha.</summary>
public class GuildShopGachaSpec
{
    public int GachaID;
    public int GachaGroupID;
    public int GachaFrequency;
}
