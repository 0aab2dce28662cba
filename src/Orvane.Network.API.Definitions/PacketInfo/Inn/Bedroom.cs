/*
 * Follows a hero's stay in a bed, from the request to the buff with its own finish time.
 * Cancelling and completing name just the BedIndex, so a bed can have one stay at a time.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class UseBedRequestInfo
{
    public int BedIndex;
    public long UsingHeroId;
}

public class UsingBedInfo
{
    public int BedLevel;
    public int BedIndex;
    public long UsingHeroId;
    public int UsedGold;
    public UTCDateTime StartTime;
    public UTCDateTime FinishTime;
}

public class CancelUsingBedRequestInfo { public int BedIndex; }

public class CompleteUsingBedRequestInfo
{
    public int BedIndex;
    public int GemCost;
}

public class BedroomBuffInfo
{
    public int BedLevel;
    public long UsingHeroId;
    public UTCDateTime BuffFinishTime;
}
