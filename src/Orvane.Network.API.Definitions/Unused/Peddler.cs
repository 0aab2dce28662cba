/*
 * Carries the messages for sending, visiting, buying from and recalling peddlers. Some classes use
 * properties and others fields, so a serializer must handle both kinds or data is lost. Arrays and
 * dictionaries are null until assigned.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class PeddlerSenderInfo
{
    public long StoreID { get; set; }
    public RegisterItemInfo[] RegisterItems { get; set; }
}

public class RegisterItemInfo
{
    public long ItemInstanceID { get; set; }
    /// <summary>
    /// Defaults to Normal, number 0.
    /// </summary>
    public PeddlerSellingPriceType PriceType { get; set; }
}

public class PeddlerGetInfo
{
    public long UserID { get; set; }
    public long StoreID { get; set; }
    public bool IsDummy { get; set; }
}

public class PeddlerBuyerInfo
{
    public long StoreID { get; set; }
    public long[] BuyItemList { get; set; }
}

public class VisitedPeddlerInfo
{
    public long SenderUserId { get; set; }
    public string SenderUserName { get; set; }
    public PeddlerItemInfo[] SalesProducts { get; set; }
    public UTCDateTime ReturnTime { get; set; }
    public bool IsDummy { get; set; }
}

public class SentPeddlerInfo { public UTCDateTime ReturnTime; }
public class ReturnedPeddlerInfo { public PeddlerItemInfo[] SalesProducts; }

/// <summary>
/// Holds the peddlers on both sides, visiting and sent; NewVisitPeddlersInfo repeats the visiting
/// half with its refresh time.
/// </summary>
public class CurrentPeddlerStateInfo
{
    public UTCDateTime NextVisitedPeddlerRefreshTime;
    public Dictionary<long, VisitedPeddlerInfo> VisitedPeddlers;
    public Dictionary<long, SentPeddlerInfo> SentPeddlers;
}

public class NewVisitPeddlersInfo
{
    public UTCDateTime NextVisitedPeddlerRefreshTime;
    public Dictionary<long, VisitedPeddlerInfo> VisitedPeddlers;
}

/// <summary>
/// Spelled StoreId here but StoreID in the other classes, which matters to case-sensitive name
/// matching.
/// </summary>
public class LeavePeddlerInfo { public long StoreId; }
public class BoughtVisitedPeddlerStoreProductsInfo { public ItemInfo[] BoughtProducts; }
