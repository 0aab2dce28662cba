namespace Quillmoor;

/// <summary>One side of an arena fight, between its record and the heroes that fight.</summary>
public static class ArenaPlayerInfoExtension
{
    private static AccountData Account => Game.PlayerData.AccountData;

    private static HeroDataManager Heroes => Game.PlayerData.HeroManager;

    public static ArenaPlayerInfo OwnSide(IEnumerable<HeroData> heroes, PartyInfo party, long rank, int score) => new()
    {
        Mascot = Account.AccountMascot!,
        Party = [.. heroes.Select(hero => hero.ToHeroInfo())],
        PartyInfo = party,
        Rank = rank,
        Score = score,
        UserID = Account.UserID,
        UserName = Account.UserName,
    };

    /// <summary>In the party's order. The player's own are the known records; anybody else's are made anew.</summary>
    public static List<HeroData> GetHeroes(this ArenaPlayerInfo playerInfo) =>
    [
        .. playerInfo.Party.OfType<HeroInfo>().Select(hero =>
            (playerInfo.UserID == Account.UserID ? Heroes.TryFindById(hero.InstanceID) : null)
            ?? Heroes.CreateHeroDataFromHeroInfo(hero, isMine: false)),
    ];

    /// <summary>Somebody else's heroes, each in their place. A tap on one shows their details.</summary>
    /// <returns>The party's power, as it is written.</returns>
    public static string ShowArenaParty(this StandardIconDefaultHolders icons, HeroInfo?[] party)
    {
        icons.Clear();
        List<HeroData> shown = [];
        foreach ((StandardIconHandler icon, HeroInfo? info) in icons.Icons.Zip(party))
        {
            if (info is null) continue;
            HeroData hero = Heroes.CreateHeroDataFromHeroInfo(info, isMine: false);
            icon.UpdateFrom(hero, forDisplay: true);
            icon.SetClickHandler((_, _) => UIWinPopUpHeroDetail.CreateForArena(hero));
            shown.Add(hero);
        }

        return ArenaTexts.Power(shown);
    }

    public static Party GetFormation(this ArenaPlayerInfo playerInfo)
    {
        Dictionary<long, HeroData> heroes = playerInfo.GetHeroes().ToDictionary(hero => hero.InstanceID);
        PartyInfo party = playerInfo.PartyInfo;
        Dictionary<int, HeroData> members = party.HeroList.ToDictionary(slot => slot.Key, slot => heroes[slot.Value]);
        return new(party.InstanceID, members, party.FormationSpecIndex);
    }

    /// <summary>So that an opponent's ids can't be taken for the player's.</summary>
    public static void GiveTemporaryIds(this ArenaPlayerInfo playerInfo)
    {
        Dictionary<long, long> renamed = playerInfo.Party.ToDictionary(hero => hero.InstanceID, _ => ClientConstants.GenerateTempID());
        foreach (HeroInfo hero in playerInfo.Party) hero.InstanceID = renamed[hero.InstanceID];
        playerInfo.PartyInfo.InstanceID = ClientConstants.GenerateTempID();
        playerInfo.PartyInfo.HeroList = playerInfo.PartyInfo.HeroList.ToDictionary(slot => slot.Key, slot => renamed[slot.Value]);
    }
}
