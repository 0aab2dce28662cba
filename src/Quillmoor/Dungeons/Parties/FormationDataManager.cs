namespace Quillmoor;

/// <summary>The player's saved parties and formations, as the server keeps them. The infinite dungeon has parties of its own.</summary>
public sealed partial class FormationDataManager
{
    /// <summary>Formations from this id on are never given to a new party unasked.</summary>
    private const int FirstSpecialFormationID = 200;

    private readonly List<int> availableFormationIDList = [];

    /// <summary>For stages and arenas.</summary>
    public SavedPartyList PartyList { get; } = new(hasReserves: false);

    public SavedPartyList InfinitePartyList { get; } = new(hasReserves: true);

    public IReadOnlyList<Party> Parties => PartyList.Parties;

    public IReadOnlyList<Party> InfiniteParties => InfinitePartyList.Parties;

    public int CurrentPartyCount => Parties.Count;

    public int CurrentInfinitePartyCount => InfiniteParties.Count;

    public long RecentPartyID { get; private set; }

    public long RecentPartyIDOnBasicArena { get; private set; }

    public long RecentPartyIDOnHonorArena { get; private set; }

    public long RecentPartyIDOnInfinite { get; private set; }

    /// <summary>The hero has a place in a saved party of either list.</summary>
    public static bool IsHeroInParty(HeroData hero) =>
        Game.PlayerData.FormationDataManager is var saved && (saved.PartyList.Holds(hero) || saved.InfinitePartyList.Holds(hero));

    /// <summary>After the heroes have been loaded.</summary>
    public void LoadFromServer(AccountInfo info)
    {
        foreach (PartyInfo party in info.PartyInfo.Values) PartyList.Put(party.InstanceID, party.FormationSpecIndex, party.HeroList);
        foreach (InfinitePartyInfo party in info.InfinitePartyInfo.Values)
            InfinitePartyList.Put(party.InstanceID, party.FormationSpecIndex, party.HeroList);
        availableFormationIDList.AddRange(info.FormationInventory);
        RecentPartyID = info.RecentlyUsedFormationID;
        RecentPartyIDOnBasicArena = info.RecentlyUsedFormationIDOnBasicArena;
        RecentPartyIDOnHonorArena = info.RecentlyUsedFormationIDOnHonorArena;
        RecentPartyIDOnInfinite = info.RecentlyUsedFormationIDOnInfinite;
    }

    /// <summary>0 finds the party that is being composed.</summary>
    public Party? FindPartyByInstanceID(long id) => PartyList.Find(id);

    public Party? FindInfinitePartyByInstanceID(long id) => InfinitePartyList.Find(id);

    public Party FindPartyByIndex(int index) => Parties[index];

    public Party FindInfinitePartyByIndex(int index) => InfiniteParties[index];

    /// <summary>One row id for each owned formation, at its level.</summary>
    public List<int> GetAllAvailableFormation() => availableFormationIDList;

    /// <summary>The row at which a formation is owned now, since it may have been levelled up; the same id when it is not owned.</summary>
    public int CurrentLevelOf(int specID) => availableFormationIDList.Where(id => id >= specID).DefaultIfEmpty(specID).Min();

    /// <summary>Empty, unsaved and in no list.</summary>
    public Party CreateEmptyParty() => new(0, [], availableFormationIDList.Find(id => id < FirstSpecialFormationID));

    public void SetRecentPartyID(long id) => RecentPartyID = id;

    public void SetRecentPartyIDOnBasicArena(long id) => RecentPartyIDOnBasicArena = id;

    public void SetRecentPartyIDOnHonorArena(long id) => RecentPartyIDOnHonorArena = id;

    public void SetRecentPartyIDOnInfinite(long id) => RecentPartyIDOnInfinite = id;

    public void RemoveHeroInParty(HeroData hero) => RemoveHeroesInParty([hero]);

    /// <summary>For heroes who have left the inn. Nothing is sent: the server has done the same.</summary>
    public void RemoveHeroesInParty(IReadOnlyList<HeroData> heroes)
    {
        PartyList.RemoveHeroes(heroes);
        InfinitePartyList.RemoveHeroes(heroes);
    }

    public void RemoveEmptyParties()
    {
        PartyList.RemoveEmpty();
        InfinitePartyList.RemoveEmpty();
    }

    /// <summary>An evolved hero is a new record with the old id.</summary>
    public void UpdatePartyFromHeroEvolution(HeroData hero)
    {
        PartyList.ReplaceHero(hero);
        InfinitePartyList.ReplaceHero(hero);
    }

    /// <summary>Takes out the party that the tutorial has composed, if it is the only one.</summary>
    public Party? GetBackPartyForTutorial()
    {
        if (Parties is not [Party party]) return null;
        PartyList.Parties.Clear();
        return party;
    }
}
