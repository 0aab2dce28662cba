namespace Quillmoor;

// Changes that go through the server. "callback" runs after the local change; after a refusal only "refused" runs.
public sealed partial class FormationDataManager
{
    public void AddParty(Party party, Action? callback, Action? refused = null) =>
        Game.Network.Party.Add(party.SpecID, party.HeroInstanceIDs,
            saved => TakeOver(partyList, saved, callback), Game.NetworkEnvironment.FailOverThen(refused));

    public void UpdateParty(Party party, Action? callback, Action? refused = null) =>
        Game.Network.Party.Update(party.InstanceID, party.SpecID, party.HeroInstanceIDs,
            saved => TakeOver(partyList, saved, callback), Game.NetworkEnvironment.FailOverThen(refused));

    public void RemoveParty(long instanceID, Action? callback, Action? refused = null) =>
        Game.Network.Party.Remove(instanceID, _ => Forget(partyList, instanceID, callback), Game.NetworkEnvironment.FailOverThen(refused));

    public void AddInfiniteParty(Party party, Action? callback, Action? refused = null) =>
        Game.Network.InfiniteParty.Add(party.SpecID, party.HeroInstanceIDs,
            saved => TakeOver(infinitePartyList, saved, callback), Game.NetworkEnvironment.FailOverThen(refused));

    public void UpdateInfiniteParty(Party party, Action? callback, Action? refused = null) =>
        Game.Network.InfiniteParty.Update(party.InstanceID, party.SpecID, party.HeroInstanceIDs,
            saved => TakeOver(infinitePartyList, saved, callback), Game.NetworkEnvironment.FailOverThen(refused));

    public void RemoveInfiniteParty(long instanceID, Action? callback, Action? refused = null) =>
        Game.Network.InfiniteParty.Remove(instanceID,
            _ => Forget(infinitePartyList, instanceID, callback), Game.NetworkEnvironment.FailOverThen(refused));

    public void LevelupFormation(int specID, Action? callback) => Game.Network.Formation.LevelupFormation(specID, gold =>
    {
        AccountProcedure.Pay(CostType.Gold, gold);
        availableFormationIDList.Remove(specID);
        availableFormationIDList.Add(specID + 1);
        foreach (Party party in Parties.Concat(InfiniteParties).Where(party => party.SpecID == specID)) party.SetSpecID(specID + 1);
        callback?.Invoke();
    });

    /// <summary>Doesn't wait for the server.</summary>
    public void ClearPartyForTutorial()
    {
        foreach (Party party in Parties.Where(party => party.InstanceID != 0)) Game.Network.Party.Remove(party.InstanceID, callback: null);
        partyList.Parties.Clear();
    }

    private static void TakeOver(SavedPartyList list, PartyInfo saved, Action? callback)
    {
        list.Put(saved.InstanceID, saved.FormationSpecIndex, saved.HeroList);
        callback?.Invoke();
    }

    private static void Forget(SavedPartyList list, long instanceID, Action? callback)
    {
        list.Remove(instanceID);
        callback?.Invoke();
    }
}
