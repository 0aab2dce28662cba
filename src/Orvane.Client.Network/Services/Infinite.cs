namespace Orvane.Client.Network.Services;

/// <summary>Records and rankings of the infinite dungeon.</summary>
public class Infinite(RawClientRequestHelper client)
{
    public void Status(CallbackDelegate<InfiniteStatusInfo>? callback) =>
        client.RequestWithLoading("/infinite/status", callback);

    public void SelectLeaderboard(long start, long end, CallbackDelegate<InfiniteRankerShortProfile[]>? callback) =>
        client.RequestWithLoading("/infinite/selectleaderboard", new InfiniteLeaderboardSelectRequestInfo { Start = start, End = end }, callback);

    public void ResetRound(int round, CallbackDelegate<InfiniteStatusInfo>? callback) =>
        client.RequestWithLoading("/infinite/resetround", round, callback);

    public void GetPartyInfo(long userID, CallbackDelegate<InfinitePlayerInfo>? callback) =>
        client.RequestWithLoading("/infinite/getpartyinfo", userID, callback);
}

/// <summary>The parties kept for the infinite dungeon.</summary>
public class InfiniteParty(RawClientRequestHelper client)
{
    public void Add(int specID, Dictionary<int, long> heroList, CallbackDelegate<InfinitePartyInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/infiniteparty/add",
            new InfinitePartyHeroInfo { FormationSpecIndex = specID, HeroList = heroList }, callback, failover);

    public void Update(long instanceID, int specID, Dictionary<int, long> heroList, CallbackDelegate<InfinitePartyInfo>? callback,
        FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/infiniteparty/update",
            new InfinitePartyInfo { InstanceID = instanceID, FormationSpecIndex = specID, HeroList = heroList }, callback, failover);

    public void Remove(long instanceID, CallbackDelegate<long>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/infiniteparty/remove", new InfinitePartyInfo { InstanceID = instanceID, HeroList = null! }, callback, failover);

    public void UpdateRecentFormation(long instanceID, CallbackDelegate? callback) =>
        client.RequestWithLoading("/infiniteparty/updaterecent", instanceID, callback);
}
