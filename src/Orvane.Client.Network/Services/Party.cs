/*
 * Levels formations and maintains saved parties through requests. SavedParties holds the shared
 * add, update, remove and recent logic, while a subclass supplies only the four paths, in that
 * order. Party also adds recent-use calls for the two arenas.
 */
namespace Orvane.Client.Network.Services;

/// <summary>Raises the level of a formation.</summary>
public class Formation(RawClientRequestHelper client)
{
    public void LevelupFormation(int specID, CallbackDelegate<int>? callback) =>
        client.RequestWithLoading("/formation/levelup", specID, callback);
}

/// <summary>Keeps one list of the player's parties, and remembers which was used last.</summary>
public abstract class SavedParties(RawClientRequestHelper client, string addPath, string updatePath, string removePath, string recentPath)
{
    /// <summary>
    /// Lets subclasses send their own requests. Use this property there, because using a subclass's
    /// client parameter in its body would capture a second copy.
    /// </summary>
    protected RawClientRequestHelper Client { get; } = client;

    /// <summary>
    /// No instance ID is sent, as the party is new; keep the one from the returned PartyInfo for
    /// Update and Remove.
    /// </summary>
    public void Add(int specID, Dictionary<int, long> heroList, CallbackDelegate<PartyInfo>? callback, FailoverDelegate? failover = null) =>
        Client.RequestWithLoading(addPath, new PartyHeroInfo { FormationSpecIndex = specID, HeroList = heroList }, callback, failover);

    public void Update(long instanceID, int specID, Dictionary<int, long> heroList, CallbackDelegate<PartyInfo>? callback,
        FailoverDelegate? failover = null) =>
        Client.RequestWithLoading(
            updatePath, new PartyInfo { InstanceID = instanceID, FormationSpecIndex = specID, HeroList = heroList }, callback, failover);

    /// <summary>
    /// Reuses PartyInfo with only the ID filled in. null! merely quiets the nullable check, and
    /// HeroList is still null.
    /// </summary>
    public void Remove(long instanceID, CallbackDelegate<long>? callback, FailoverDelegate? failover = null) =>
        Client.RequestWithLoading(removePath, new PartyInfo { InstanceID = instanceID, HeroList = null! }, callback, failover);

    public void UpdateRecentFormation(long instanceID, CallbackDelegate? callback) =>
        Client.RequestWithLoading(recentPath, instanceID, callback);
}

/// <summary>The parties for stages and arenas.</summary>
public class Party(RawClientRequestHelper client)
    : SavedParties(client, "/party/add", "/party/update", "/party/remove", "/party/updaterecent")
{
    public void UpdateRecentFormationOnBasicArena(long instanceID, CallbackDelegate? callback) =>
        Client.RequestWithLoading("/party/updaterecentbasicarena", instanceID, callback);

    public void UpdateRecentFormationOnHonorArena(long instanceID, CallbackDelegate? callback) =>
        Client.RequestWithLoading("/party/updaterecenthonorarena", instanceID, callback);
}
