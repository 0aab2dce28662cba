/*
 * Carries an exploration from its start, through the running ExplorationInfo, to the points, items
 * and gems it earned.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class StartExplorationRequestInfo
{
    /// <summary>A row; in the other requests the id of a running exploration.</summary>
    public int ExplorationId;
    public List<long> PartyMembers;
    public int HelpItemIndex;
}

public class ExplorationInfo
{
    public long InstanceID;
    /// <summary>
    /// The row that the start request calls ExplorationId. Finishing and cancelling need the
    /// InstanceID instead, in a field that is also named ExplorationId.
    /// </summary>
    public int ExplorationIndex;
    public List<long> PartyMembers;
    public UTCDateTime StartedTime;
    public UTCDateTime EndTime;
    public int HelpItemIndex;
    public int UsedGold;
}

public class FinishExplorationRequestInfo
{
    public long ExplorationId;
    public int GemCost;
}

public class CancelExplorationRequestInfo { public long ExplorationId; }

public class ExplorationResultInfo
{
    public int EarnedExplorationPoint;
    public List<ItemInfo> RewardItems;
    public int RewardGem;
}
