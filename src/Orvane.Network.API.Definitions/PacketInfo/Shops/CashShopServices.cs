/*
 * Keeps the timed side of the cash shop: when a free product can be taken again, and how long a
 * bought product pays out daily. A daily product is claimed by its ProductIndex.
 */
namespace Server.Definitions.PacketInfo;

public class FreePurchaseHistoryInfo
{
    public int CashShopSpecIndex;
    public UTCDateTime LastPurchaseTime { get; set; }
    public UTCDateTime NextPurchaseTime { get; set; }
    public int LastIntervalHour { get; set; }
}

public class DailyReceiptProductServiceInfo
{
    public int ProductIndex;
    public UTCDateTime ServiceEndTime { get; set; }
    public UTCDateTime NextReceiveTime { get; set; }

    /// <summary>What the product promised when it was bought.</summary>
    public int GemsADay { get; set; }
}

public class TakeDailyReceiptProductRequestInfo { public int ProductIndex; }
