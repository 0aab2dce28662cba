/*
 * Sells products for game currency or through a store receipt. Both ways end in a
 * BoughtCashShopProductInfo, which lists what was paid and what was received, so one routine can
 * book either. The remaining types give prices, product ids and the split of the balance.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class BuyCashShopProductRequestInfo
{
    public int ProductIndex;
    public CostType PurchaseCostType;
    public int CostAmount;
    public string HeroNameToPurchase;
}

public class BoughtCashShopProductInfo
{
    public CostType UsedType;
    public int UsedAmount;
    public FreePurchaseHistoryInfo UsedFreePurchase;
    public List<HeroInfo> NewHeroes;
    public List<ItemInfo> NewEquips;
    public List<ItemInfo> NewMiscItems;
    public Dictionary<int, UTCDateTime> PackageProductPurchaseTime;
    public Dictionary<int, int> PackageProductPurchaseCount;
    public Dictionary<CostType, int> ReceivedMoneys;
    public int FirstReceivedAmount;
    public UTCDateTime ServiceEndTime;
    public UTCDateTime NextReceiveTime;
    public long PaidGemAmount;
    public long PaidGoldAmount;
}

/// <summary>
/// Pairs a currency with an amount under a product's number, so a price is meaningless without its
/// CostType.
/// </summary>
public class ProductCostInfo { public Dictionary<int, KeyValuePair<CostType, int>> ProductCostList; }

public class IAPRequestInfo
{
    public string ProductId;
    public string OrderId;
    public string PurchaseToken;
}

public class IAPResponseInfo
{
    public string ProductId;
    /// <summary>
    /// Check this first, then WasDeliveredBefore; goods are to be added when this is true and that
    /// is false.
    /// </summary>
    public bool IsValidPurchase;
    public CostType CostType;
    public int CostAmount;
    public BoughtCashShopProductInfo BoughtProductInfo;
    public List<int> TodayPurchasedIAPList;
    public bool FirstPurchase;

    /// <summary>The account got these goods when the receipt was first shown; nothing is to be added.</summary>
    public bool WasDeliveredBefore;
}

public class IAPSKUInfo
{
    public int Count;
    public Dictionary<int, string> SKU;
}

/// <summary>
/// Charged and free amounts are separate parts: 30 charged and 70 free gems make 100.
/// </summary>
public class GemGoldDetailInfo
{
    public long ChargedGem;
    public long FreeGem;
    public long ChargedGold;
    public long FreeGold;
}

public class PurchaseLimitByAgeInfo
{
    public int Year;
    public int Month;
}
