namespace Quillmoor;

/// <summary>The client's copy of one list of saved parties. A party that is being composed may stand in it, with the id 0.</summary>
/// <param name="hasReserves">Its heroes may also stand beyond the grid.</param>
public sealed partial class SavedPartyList(bool hasReserves)
{
    public List<Party> Parties { get; } = [];

    public Party? Find(long instanceID) => Parties.Find(party => party.InstanceID == instanceID);

    public bool Holds(HeroData hero)
    {
        foreach (Party party in Parties)
        {
            if (party.Heroes.ContainsValue(hero)) return true;
        }

        return false;
    }

    /// <summary>Takes over what the server has saved. The oldest party stands first, also one that comes back after its last hero has left.</summary>
    public void Put(long instanceID, int specID, Dictionary<int, long> heroIDs)
    {
        Party? party = Find(instanceID);
        if (party is null)
        {
            party = new(instanceID, [], specID);
            Parties.Insert(Parties.FindLastIndex(other => other.InstanceID < instanceID) + 1, party);
        }

        party.SetSpecID(specID);
        party.SetHeroes(HeroesOf(heroIDs));
    }

    public void Remove(long instanceID) => Parties.RemoveAll(party => party.InstanceID == instanceID);

    public void AddTemporary(Party party)
    {
        if (party.InstanceID != 0) throw new InvalidOperationException("Only Temporary Formation can be added");
        Parties.Add(party);
    }

    public void RemoveTemporary()
    {
        if (Find(0) is null) throw new InvalidOperationException("There is no Temporary Formation");
        Remove(0);
    }

    /// <summary>A saved party that is left empty goes too.</summary>
    public void RemoveHeroes(IEnumerable<HeroData> heroes)
    {
        foreach (HeroData hero in heroes)
        {
            foreach (Party party in Parties.Where(party => party.Heroes.ContainsValue(hero))) party.Heroes.Remove(party.PositionOf(hero.InstanceID));
        }

        RemoveEmpty();
    }

    /// <summary>Leaves the party that is being composed.</summary>
    public void RemoveEmpty() => Parties.RemoveAll(party => party.Heroes.Count == 0 && party.InstanceID != 0);

    /// <summary>Puts a hero where another record of the same id has stood.</summary>
    public void ReplaceHero(HeroData hero)
    {
        foreach (Party party in Parties)
        {
            if (party.PositionOf(hero.InstanceID) is > 0 and int position) party.Heroes[position] = hero;
        }
    }

    private Dictionary<int, HeroData> HeroesOf(Dictionary<int, long> heroIDs)
    {
        HeroDataManager known = Game.PlayerData.HeroManager;
        return heroIDs
            .Where(member => (hasReserves || PartyRules.IsOnGrid(member.Key)) && known.ContainsId(member.Value))
            .OrderBy(member => member.Key)
            .ToDictionary(member => member.Key, member => known.FindById(member.Value));
    }
}
