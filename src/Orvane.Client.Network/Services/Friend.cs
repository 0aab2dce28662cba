/*
 * Handles friend requests, friendship points, recommendations and invite codes, and separately
 * invitations through a social network. The Friend calls show the loading indicator, while the
 * social invitation runs without it. No friend list is cached, so after a change the caller has to
 * fetch the data again or adjust its own copy.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Friends, invitations and friendship points.</summary>
public class Friend(RawClientRequestHelper client)
{
    public void SendFriendRequest(long targetUserID, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/friend/sendfriendrequest", targetUserID, callback, failover);

    /// <summary>
    /// Takes many friends in one request; for a single one, wrap the ID, as in new[] { 42L }. An
    /// empty array is sent as it is.
    /// </summary>
    public void SendFriendShipPoint(long[] targetUserID, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/friend/sendfriendshippoint", targetUserID, callback, failover);

    public void GetFriendSystemData(CallbackDelegate<FriendSystemData>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/friend/getfriendsystemdata", callback, failover);

    public void EnquiryAllFriend(CallbackDelegate<AccountEnquiryResult[]>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/friend/enquiryallfriend", callback, failover);

    public void GetRecommendFriendList(CallbackDelegate<AccountEnquiryResult[]>? callback) =>
        client.RequestWithLoading("/friend/getrecommendfriendlist", callback);

    /// <summary>
    /// Works on a batch like SendFriendShipPoint, whereas SendFriendRequest takes just one ID.
    /// </summary>
    public void DeleteFriend(long[] deleteTargetIDList, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/friend/deletefriend", deleteTargetIDList, callback, failover);

    public void CheckInviteCode(string code, CallbackDelegate<AccountEnquiryResult>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/friend/checkinvitecode", code, callback, failover);

    /// <summary>
    /// Expects a whole AccountEnquiryResult and not an ID; CheckInviteCode and
    /// GetRecommendFriendList deliver objects of this type that can be passed on directly.
    /// </summary>
    public void RecommendFriend(AccountEnquiryResult info, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/friend/recommendfriend", info, callback, failover);
}

/// <summary>Invitations through the social network.</summary>
public class FacebookFriend(RawClientRequestHelper client)
{
    /// <summary>
    /// These are string IDs, unlike the long user IDs that the Friend class works with.
    /// </summary>
    public void Invite(List<string> friendIds, CallbackDelegate<bool>? callback) =>
        client.Request("/fbfriend/invite", friendIds, callback);
}
