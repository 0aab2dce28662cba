/*
 * Carries the requests and results of three shops as plain data: a lucky shop with its refresh
 * time and purchase record, an infinite shop that is asked by gacha type, and an honor shop that
 * yields a hero.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class LuckyShopInfo
{
    public UTCDateTime NextRefreshTime;
    public Dictionary<int, UTCDateTime> ProductPurchasedTime;
    public Dictionary<int, int> ProductPurchasedCount;
}

public class LuckyShopBoughtInfo
{
    public ItemInfo PurchasedItem;
    public CostType CostType;
    public int PurchasedCostAmount;
}

public class InfiniteShopRequestInfo { public InfiniteGachaType GachaType; }

public class InfiniteShopResponseInfo
{
    public List<ItemInfo> ResultItems;
    public int ResultInfinitePoint;
}

public class HonorShopResponseInfo
{
    public HeroInfo Hero;
    public int UsedHonorPoint;
}
