/*
 * Carries a player's friend data: friendship points and remaining deletions, each with its time
 * stamp, an invitation code, and two histories that share one entry type, which pairs a user with
 * a next possible time.
 */
namespace Orvane.Network.API.Definitions.PacketInfo;

public class FriendSystemData
{
    public long FriendShipPoint { get; set; }
    public UTCDateTime FriendShipPointTimeStamp { get; set; }
    public int FriendDeleteRemainingCount { get; set; }
    public UTCDateTime FriendDeleteTimeStamp { get; set; }
    public List<FriendRequestHistoryInfo> RecentlyFriendRequestHistory { get; set; }
    public List<FriendRequestHistoryInfo> RecentlyFriendShipPointSendHistory { get; set; }
    public string InvitationCode { get; set; }
    public int InvitationCodeEnteredCount { get; set; }
}

public class FriendRequestHistoryInfo
{
    public long UserID { get; set; }
    public UTCDateTime NextRequestableTime { get; set; }
}
