/*
 * Reads infinite dungeon status, rankings and other players' parties, and resets rounds, each as
 * one request. InfiniteParty adds no methods: it hands four paths to SavedParties, whose order
 * must stay add, update, remove, recent, since all are plain strings and a swap would still
 * compile.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Records and rankings of the infinite dungeon.</summary>
public class Infinite(RawClientRequestHelper client)
{
    public void Status(CallbackDelegate<InfiniteStatusInfo>? callback) =>
        client.RequestWithLoading("/infinite/status", callback);

    public void SelectLeaderboard(long start, long end, CallbackDelegate<InfiniteRankerShortProfile[]>? callback) =>
        client.RequestWithLoading("/infinite/selectleaderboard", new InfiniteLeaderboardSelectRequestInfo { Start = start, End = end }, callback);

    /// <summary>
    /// Returns the same InfiniteStatusInfo as Status, so the caller can replace its copy directly.
    /// </summary>
    public void ResetRound(int round, CallbackDelegate<InfiniteStatusInfo>? callback) =>
        client.RequestWithLoading("/infinite/resetround", round, callback);

    public void GetPartyInfo(long userID, CallbackDelegate<InfinitePlayerInfo>? callback) =>
        client.RequestWithLoading("/infinite/getpartyinfo", userID, callback);
}

/// <summary>The parties kept for the infinite dungeon.</summary>
public class InfiniteParty(RawClientRequestHelper client)
    : SavedParties(client, "/infiniteparty/add", "/infiniteparty/update", "/infiniteparty/remove", "/infiniteparty/updaterecent");
