/*
 * Maps guild operations one to one onto request paths under /guild, all through RequestWithLoading
 * on the injected helper. Nothing is cached: results arrive only in the callback, so a caller that
 * shows guild data must refresh its own copy after a change. Some changes hand back a new
 * GuildInfo, while others confirm without data and need a later GetGuildInfo. Floor work runs from
 * ReinforceGuild to CompleteReinforceGuild, with AccelerateGuildReinforce as an option between
 * them.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Founding, joining and running a guild, and building its floors.</summary>
public class Guild(RawClientRequestHelper client)
{
    public void GetGuildInfo(CallbackDelegate<GuildInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/getinfo", callback, failover);

    /// <summary>
    /// The answer reaches only the callback, so code that depends on the name check, such as a
    /// following CreateGuild, has to continue from there.
    /// </summary>
    public void IsExistGuildName(string guildName, CallbackDelegate<bool>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/isexistguildname", guildName, callback, failover);

    /// <summary>
    /// Delivers a long rather than a GuildInfo, so the full guild data has to be fetched separately
    /// with GetGuildInfo.
    /// </summary>
    public void CreateGuild(CreateGuildRequestInfo request, CallbackDelegate<long>? callback) =>
        client.RequestWithLoading("/guild/create", request, callback);

    /// <summary>
    /// Shares its request type with CreateGuild; only the path tells the two operations apart.
    /// </summary>
    public void ModifyGuild(CreateGuildRequestInfo request, CallbackDelegate<GuildInfo>? callback) =>
        client.RequestWithLoading("/guild/modify", request, callback);

    /// <summary>
    /// The callback carries no data, so the caller must update the name it holds, whereas
    /// ChangeGuildNotice returns a GuildInfo.
    /// </summary>
    public void ChangeGuildName(string request, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/changename", request, callback, failover);

    public void ChangeGuildNotice(string request, CallbackDelegate<GuildInfo>? callback) =>
        client.RequestWithLoading("/guild/changenotice", request, callback);

    /// <summary>
    /// An empty object stands as the payload because the operation has no arguments; which guild is
    /// meant is not stated in the call. QuitGuild does the same.
    /// </summary>
    public void DeleteGuild(CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/delete", new object(), callback, failover);

    public void QuitGuild(CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/quit", new object(), callback, failover);

    /// <summary>
    /// Identifies the member by user name, while AcceptJoinGuild and RefuseJoinGuild take a numeric
    /// user ID, so the two kinds of key can't be swapped.
    /// </summary>
    public void ForceQuitGuild(string targetUserName, CallbackDelegate? callback) =>
        client.RequestWithLoading("/guild/forcequit", targetUserName, callback);

    public void AttendCheck(CallbackDelegate<bool>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/attendcheck", callback, failover);

    public void AttendReward(CallbackDelegate<int>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/attendreward", callback, failover);

    /// <summary>
    /// Delivers a single GuildShortInfo, not an array as the ranking and recommendation calls do,
    /// so list code can't be reused for it.
    /// </summary>
    public void SearchGuild(string guildName, CallbackDelegate<GuildShortInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/search", guildName, callback, failover);

    public void GetHighRanking(CallbackDelegate<GuildShortInfo[]>? callback) =>
        client.RequestWithLoading("/guild/ranking", callback);

    public void GetRecommendGuild(CallbackDelegate<GuildShortInfo[]>? callback) =>
        client.RequestWithLoading("/guild/recommend", callback);

    public void JoinGuild(string guildName, CallbackDelegate<GuildInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/join", guildName, callback, failover);

    public void AcceptJoinGuild(long userID, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/acceptjoin", userID, callback, failover);

    public void RefuseJoinGuild(long userID, CallbackDelegate? callback) =>
        client.RequestWithLoading("/guild/refusejoin", userID, callback);

    /// <summary>
    /// Takes the guild name, the same key that JoinGuild sends, so no request ID has to be
    /// remembered in between.
    /// </summary>
    public void CancelGuildJoinRequest(string guildName, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/canceljoinrequest", guildName, callback, failover);

    /// <summary>
    /// Lists guilds, whereas GetAllJoinRequestUser lists users: the two calls show join requests
    /// from opposite sides.
    /// </summary>
    public void GetAllJoinRequestGuild(CallbackDelegate<GuildShortInfo[]>? callback) =>
        client.RequestWithLoading("/guild/alljoinrequestedguilds", callback);

    public void GetAllJoinRequestUser(CallbackDelegate<AccountEnquiryResult[]>? callback) =>
        client.RequestWithLoading("/guild/alljoinrequestedusers", callback);

    public void SendMailToAll(TextMailSendRequestInfo request, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/mailtoall", request, callback, failover);

    public void TransferGuild(string request, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/transfer", request, callback, failover);

    /// <summary>
    /// Starting takes a full request object, but completing and accelerating send only a
    /// GuildFloorType, so the floor type alone identifies the work in those calls.
    /// </summary>
    public void ReinforceGuild(GuildReinforceRequestInfo request, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/reinforce", request, callback, failover);

    public void CompleteReinforceGuild(GuildFloorType request, CallbackDelegate<GuildReinforceCompleteInfo>? callback,
        FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/completereinforce", request, callback, failover);

    public void GetDetailReinforceUserInfo(GuildReinforceUserDetailRequestInfo request, CallbackDelegate<GuildReinforceDetailUserInfo>? callback) =>
        client.RequestWithLoading("/guild/getdetailuserinfo", request, callback);

    public void AccelerateGuildReinforce(GuildFloorType request, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/accelreinforce", request, callback, failover);

    /// <summary>
    /// Results are keyed by floor type, with the same value type that CompleteReinforceGuild gives
    /// for one floor. Look floors up with TryGetValue, since the dictionary's indexer throws for a
    /// missing key.
    /// </summary>
    public void GetGuildReinforceCompletedInfo(CallbackDelegate<Dictionary<GuildFloorType, GuildReinforceCompleteInfo>>? callback,
        FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/guild/getcompletereinforceinfo", callback, failover);
}
