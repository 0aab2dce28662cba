/*
 * Lists the pub's requests by state and carries one through start, completion and reward.
 * Refreshing replaces the offered list, either for gems or once NextFreeCommissionTime has come.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class PubRequestInfo
{
    public UTCDateTime NextFreeCommissionTime;
    /// <summary>
    /// Maps an instance id to the row of the request, the same pair that a completion returns as
    /// NextRequestInstanceID and NextRequestSpecIndex.
    /// </summary>
    public Dictionary<long, int> CurrentCommissionList;
    public Dictionary<long, PurchasedPubRequestInfo> PurchasedCommissionList;
    public List<long> CompletedCommissionList;
    public List<long> CanceledCommissionList;
    public List<int> ClearedUniqueRequests;
}

public class PurchasedPubRequestInfo
{
    public long InstanceID;
    public int RequestSpecIndex;
    public PubRequestType RequestType;
    public int CurrentProgress;
    /// <summary>
    /// A moment, whereas the start request gives a running time, so the end has to be worked out
    /// from the time of the start.
    /// </summary>
    public UTCDateTime RequestEndTime;
}

public class StartPubRequestInfo
{
    public long InstanceID;
    public int RequestSpecIndex;
    public PubRequestType RequestType;
    public int RequestRunningTime;
}

public class StartPubRequestResultInfo { public long InstanceID; }
public class CompletePubRequestInfo { public long InstanceID; }

public class CompletePubRequestResultInfo
{
    public int RewardGold;
    public int RewardBonusGold;
    public int RewardAccountExp;
    public List<ItemInfo> RewardItems;
    /// <summary>
    /// The follow-up comes with the reward, so the list can be filled up without a refresh.
    /// </summary>
    public long NextRequestInstanceID;
    public int NextRequestSpecIndex;
}

public class RefreshPubRequestInfo { public int UseGem; }

public class RefreshPubRequestResultInfo
{
    public Dictionary<long, int> CommissionList;
    public UTCDateTime NextFreeCommissionTime;
}
