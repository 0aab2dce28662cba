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
}

public class TakeDailyReceiptProductRequestInfo { public int ProductIndex; }
