/*
 * Carries the arena's season, ticket, ranking and battle requests to the server, all behind the
 * loading indicator. A fight takes two calls, BeginBattle and then EndBattle, and this class keeps
 * nothing between them.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Seasons, tickets and fights against other players' parties.</summary>
public class Arena(RawClientRequestHelper client)
{
    public void Enter(CallbackDelegate? callback) =>
        client.RequestWithLoading("/arena/enter", callback);

    public void BeginBattle(ArenaBeginRequestInfo request, CallbackDelegate<ArenaPlayerInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/arena/beginbattle", request, callback, failover);

    /// <summary>
    /// The body is the bare bool, with nothing in it that names the battle, so the server has to
    /// know which one is meant.
    /// </summary>
    public void EndBattle(bool isVictory, CallbackDelegate? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/arena/endbattle", isVictory, callback, failover);

    public void Calculate(CallbackDelegate<ArenaSeasonRewardInfo>? callback) =>
        client.RequestWithLoading("/arena/calculate", callback);

    public void Status(CallbackDelegate<ArenaStatusInfo>? callback) =>
        client.RequestWithLoading("/arena/status", callback);

    /// <summary>
    /// The bounds go out as given, neither checked nor swapped: (1, 50) is sent as Start 1 and End
    /// 50.
    /// </summary>
    public void SelectLeaderboard(long start, long end, CallbackDelegate<ArenaRankerShortProfile[]>? callback) =>
        client.RequestWithLoading("/arena/selectleaderboard", new ArenaLeaderboardSelectRequestInfo { Start = start, End = end }, callback);

    /// <summary>
    /// Answers with the same ArenaStatusInfo as Status, so one handler can serve both.
    /// </summary>
    public void RefillArenaTicket(CallbackDelegate<ArenaStatusInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/arena/refillticket", callback, failover);

    public void GetPartyInfo(long userID, CallbackDelegate<ArenaPlayerInfo>? callback) =>
        client.RequestWithLoading("/arena/getpartyinfo", userID, callback);
}
