namespace Quillmoor;

/// <summary>The parties that are in a run. Each holds a track among those of its type.</summary>
public sealed class PartyDataManager
{
    public const int UltimateMaxPartyCount = 16;

    public Dictionary<long, PartyData> PartyMap { get; } = [];

    /// <summary>True for a track that is taken.</summary>
    public Dictionary<PartyType, bool[]> PartyAssignTable { get; } =
        Enum.GetValues<PartyType>().Where(type => type != PartyType.Invalid).ToDictionary(type => type, _ => new bool[UltimateMaxPartyCount]);

    public static PartyDataManager Create() => new();

    /// <summary>Gives each hero what the formation, the other members and the help item add.</summary>
    /// <param name="instanceID">0 for a run that the server has yet to permit.</param>
    /// <param name="dungeonTrackIndex">Below 0 asks for any free track; without one there is no party.</param>
    public PartyData? CreateParty(long instanceID, PartyType partyType, IReadOnlyList<HeroData?> heroes, StageSpec stageSpec,
        int dungeonTrackIndex, long formationInstanceID, ItemGenBaseSpec? itemBaseSpec, bool isInfiniteParty)
    {
        bool[] tracks = PartyAssignTable[partyType];
        int track = dungeonTrackIndex < 0 ? Array.IndexOf(tracks, false) : dungeonTrackIndex;
        if (track < 0)
        {
            LoggerQM.Exception("[Party] Failed to create new party : no empty dungeon track");
            return null;
        }

        tracks[track] = true;
        FormationDataManager saved = Game.PlayerData.FormationDataManager;
        PartyData party = new(instanceID, itemBaseSpec)
        {
            TargetDungeonType = partyType,
            DungeonTrackIndex = track,
            TargetStageSpec = stageSpec,
            Form = isInfiniteParty ? saved.FindInfinitePartyByInstanceID(formationInstanceID) : saved.FindPartyByInstanceID(formationInstanceID),
        };
        if (instanceID != 0) RegisterParty(instanceID, party);
        foreach (HeroData hero in heroes.OfType<HeroData>())
        {
            party.AddToParty(hero);
            if (party.Form?.Spec is { } formation) hero.Parameters.SetFormationBuff(formation);
            hero.Parameters.SetPartyBuffPassiveSkillValue(heroes);
            hero.Parameters.SetItemBuff(itemBaseSpec);
        }

        return party;
    }

    public void RegisterParty(long instanceID, PartyData party) => PartyMap[instanceID] = party;

    /// <summary>Take every member out first.</summary>
    public void RemoveParty(long instanceID)
    {
        if (FindByID(instanceID) is not { } party)
        {
            LoggerQM.Exception("[PartyManager] Failed to remove party : non-existent party");
        }
        else if (party.HeroCount > 0)
        {
            LoggerQM.Exception("[PartyManager] Failed to remove party : not-empty");
        }
        else
        {
            PartyMap.Remove(instanceID);
            FreeTrack(party);
        }
    }

    /// <summary>Undoes <see cref="CreateParty"/> for a party that the server has not let in.</summary>
    public void DiscardParty(PartyData party)
    {
        foreach (HeroData hero in party.HeroInstanceIdList.Select(Game.PlayerData.HeroManager.TryFindById).OfType<HeroData>())
            hero.Parameters.InitBuffs();
        party.HeroInstanceIdList.Clear();
        FreeTrack(party);
    }

    public PartyData? FindByID(long instanceID) => PartyMap.GetValueOrDefault(instanceID);

    public PartyData? FindPartyData(PartyType type) => PartyMap.Values.FirstOrDefault(party => party.TargetDungeonType == type);

    private void FreeTrack(PartyData party) => PartyAssignTable[party.TargetDungeonType][party.DungeonTrackIndex] = false;
}
