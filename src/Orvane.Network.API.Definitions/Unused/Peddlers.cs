/*
 * Models a peddler with its goods and times, and the shorter entry it has in a queue. PeddlerInfo
 * moves through a status, while a queue entry has neither status nor goods.
 */
namespace Orvane.Network.API.Definitions.Peddlers;

public enum PeddlerStatus { Ready, Searching, Selling }

/// <summary>A peddler that one player sends to another's inn.</summary>
public class PeddlerInfo
{
    public PeddlerStatus Status { get; set; }
    public long SenderID { get; set; }
    public string SenderName { get; set; }
    public long StoreID { get; set; }
    public UTCDateTime StartTime { get; set; }
    public UTCDateTime EndTime { get; set; }
    public UTCDateTime ArriveTime { get; set; }
    public PeddlerItemInfo[] ItemList { get; set; }
    public bool IsDummy { get; set; }

    /// <summary>
    /// Gives an empty ItemList, where a plain new leaves it null. Status stays Ready, number 0, and
    /// the three times keep their defaults, so callers set those themselves.
    /// </summary>
    public static PeddlerInfo CreateAndInitialize(long userID, string userName, long storeID) =>
        new() { SenderID = userID, SenderName = userName, StoreID = storeID, ItemList = [] };
}

public class PeddlerItemInfo
{
    public ItemInfo Item { get; set; }
    public float PriceRatio { get; set; }
    /// <summary>
    /// Stays 0 until a buyer's id is assigned.
    /// </summary>
    public long PurchasedUserID { get; set; }
}

/// <summary>A peddler waiting outside an inn.</summary>
public class PeddlerQueueInfo
{
    public long SenderID { get; set; }
    public string SenderUserName { get; set; }
    public long StoreID { get; set; }
    public UTCDateTime StartTime { get; set; }
    public UTCDateTime EndTime { get; set; }
    public UTCDateTime ArriveTime { get; set; }
    public bool IsDummy { get; set; }
}
