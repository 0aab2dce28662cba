/*
 * Changes saved formations and parties along with the server: a level-up is applied once the reply
 * names the gold, while the tutorial's clearing empties the list at once.
 */
namespace Quillmoor;

public sealed partial class FormationDataManager
{
    public void LevelupFormation(int specID, Action? callback) => Game.Network.Formation.LevelupFormation(specID, gold =>
    {
        AccountProcedure.Pay(CostType.Gold, gold);
        // The next level is the next row id: 12 becomes 13.
        availableFormationIDList.Remove(specID);
        availableFormationIDList.Add(specID + 1);
        foreach (Party party in Parties.Concat(InfiniteParties).Where(party => party.SpecID == specID)) party.SetSpecID(specID + 1);
        callback?.Invoke();
    });

    /// <summary>Doesn't wait for the server.</summary>
    public void ClearPartyForTutorial()
    {
        foreach (Party party in Parties.Where(party => party.InstanceID != 0)) Game.Network.Party.Remove(party.InstanceID, callback: null);
        PartyList.Parties.Clear();
    }
}
