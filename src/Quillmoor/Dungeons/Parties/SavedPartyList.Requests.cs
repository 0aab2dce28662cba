/*
 * Sends each change of the saved parties to the server and alters the local list only in the
 * success callback. Save chooses between adding, updating and dissolving by the party's id and its
 * number of heroes. Add and Update share TakeOver, which stores what the server answered.
 */
using Orvane.Client.Network.Services;

namespace Quillmoor;

// Changes that go through the server. "callback" runs after the local change; after a refusal only "refused" runs.
public sealed partial class SavedPartyList
{
    private SavedParties Server => hasReserves ? Game.Network.InfiniteParty : Game.Network.Party;

    /// <summary>A new party is added, and one without heroes dissolved.</summary>
    public void Save(Party edited, Action? callback, Action? refused = null)
    {
        // Id 0 is tested first, so a new party is added even without heroes; callers must keep an
        // empty one back.
        if (edited.InstanceID == 0) Add(edited, callback, refused);
        else if (edited.Heroes.Count > 0) Update(edited, callback, refused);
        else Dissolve(edited.InstanceID, callback, refused);
    }

    public void Update(Party party, Action? callback, Action? refused = null) => Server.Update(
        party.InstanceID, party.SpecID, party.HeroInstanceIDs, TakeOver(callback), Game.NetworkEnvironment.FailOverThen(refused));

    public void Dissolve(long instanceID, Action? callback, Action? refused = null) => Server.Remove(instanceID, _ =>
    {
        Remove(instanceID);
        callback?.Invoke();
    }, Game.NetworkEnvironment.FailOverThen(refused));

    private void Add(Party party, Action? callback, Action? refused) =>
        Server.Add(party.SpecID, party.HeroInstanceIDs, TakeOver(callback), Game.NetworkEnvironment.FailOverThen(refused));

    private CallbackDelegate<PartyInfo> TakeOver(Action? callback) => saved =>
    {
        // The id is read from the answer, because a party that is being added still carries 0.
        Put(saved.InstanceID, saved.FormationSpecIndex, saved.HeroList);
        callback?.Invoke();
    };
}
