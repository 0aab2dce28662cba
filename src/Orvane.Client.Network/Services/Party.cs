namespace Orvane.Client.Network.Services;

/// <summary>Raises the level of a formation.</summary>
public class Formation(RawClientRequestHelper client)
{
    public void LevelupFormation(int specID, CallbackDelegate<int>? callback) =>
        client.RequestWithLoading("/formation/levelup", specID, callback);
}

/// <summary>The player's parties, and which was used last.</summary>
public class Party(RawClientRequestHelper client)
{
    public void Add(int specID, Dictionary<int, long> heroList, CallbackDelegate<PartyInfo>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/party/add", new PartyHeroInfo { FormationSpecIndex = specID, HeroList = heroList }, callback, failover);

    public void Update(long instanceID, int specID, Dictionary<int, long> heroList, CallbackDelegate<PartyInfo>? callback,
        FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/party/update",
            new PartyInfo { InstanceID = instanceID, FormationSpecIndex = specID, HeroList = heroList }, callback, failover);

    public void Remove(long instanceID, CallbackDelegate<long>? callback, FailoverDelegate? failover = null) =>
        client.RequestWithLoading("/party/remove", new PartyInfo { InstanceID = instanceID, HeroList = null! }, callback, failover);

    public void UpdateRecentFormation(long instanceID, CallbackDelegate? callback) =>
        client.RequestWithLoading("/party/updaterecent", instanceID, callback);

    public void UpdateRecentFormationOnBasicArena(long instanceID, CallbackDelegate? callback) =>
        client.RequestWithLoading("/party/updaterecentbasicarena", instanceID, callback);

    public void UpdateRecentFormationOnHonorArena(long instanceID, CallbackDelegate? callback) =>
        client.RequestWithLoading("/party/updaterecenthonorarena", instanceID, callback);
}
