namespace Quillmoor.Server.Families;

// The winners of past seasons, the seat of honor in every inn, and the rune for a grand slam.
internal sealed partial class HonorArenaFamily
{
    /// <summary>The client seats the champion that its account names, and asks only when that one has been followed by another.</summary>
    public override void AtLogin(Player player)
    {
        base.AtLogin(player);
        TellChampion(player);
    }

    /// <returns>The last season's winner first.</returns>
    [Operation("/honorarena/rankersof5weeks")]
    public ArenaRankerShortProfile[] RankersOf5Weeks()
    {
        Field.CatchUp();
        return [.. Field.Winners.Ids.Reverse().Take(HonorArenaRules.RecentSeasons).Select(ProfileOf)];
    }

    /// <returns>The first winner first.</returns>
    [Operation("/honorarena/rankersofthegrade")]
    public HonorArenaRankerListInfo RankersOfTheGrade(HeroGrade grade) =>
        new() { RankerList = [.. Field.Winners.Ids.Where(index => HonorArenaRules.GradeOf((int)index) == grade).Select(ProfileOf)] };

    [Operation("/honorarena/rankerpartyoftheseason")]
    public HonorArenaRankerPartyInfo RankerPartyOfTheSeason(int seasonIndex)
    {
        Require.That(Field.Winners.TryGetValue(seasonIndex, out HonorWinner? winner), ServerFailureType.CouchbaseReadFailed);
        AccountInfo account = Require.Present(Players.FindById(winner.UserId), ServerFailureType.CouchbaseReadFailed).Account;
        return new() { Mascot = account.AccountMascot, UserName = account.name, Party = winner.Party };
    }

    /// <returns>Nobody, with the user id 0, before the first grand slam.</returns>
    [Operation("/honorarena/getsupergrandslammer")]
    public ArenaRankerShortProfile GetSuperGrandSlammer()
    {
        Field.CatchUp();
        long index = LatestWinner(winner => winner.IsGrandSlam);
        return index > 0 ? ProfileOf(index) : new() { UserName = "" };
    }

    [Operation("/honorarena/getsupergrandslamparty")]
    public HonorArenaSuperGrandSlamRankerParyInfo GetSuperGrandSlamParty()
    {
        int index = (int)LatestWinner(winner => winner.IsGrandSlam);
        Require.That(index > 0, ServerFailureType.HonorArenaNoSuperGrandSlammer);
        Dictionary<HeroGrade, HonorWinner> wins = Field.WinsUpTo(index, Field.Winners[index].UserId);
        return new() { PartyRecords = wins.ToDictionary(win => win.Key, win => win.Value.Party) };
    }

    [Operation("/honorarena/getwinnermascot")]
    public HonorArenaWinnerMascotInfo GetWinnerMascotCharacter(Player player)
    {
        TellChampion(player);
        return new()
        {
            CharacterUniqueName = player.Account.HonorArenaWinnerMascotCharacterUniqueName,
            UserName = player.Account.HonorArenaWinnerName,
            SeasonIndex = player.Account.HonorArenaSeasonIndoexOfMascotCharacter,
        };
    }

    /// <summary>For a hero of the party that has won the last season. A second choice, or one that comes too late, changes nothing.</summary>
    [Operation("/honorarena/setwinnermascot")]
    public void SetWinnerMascotCharacter(Player player, string uniqueName)
    {
        Field.CatchUp();
        int last = Field.SeasonIndex - 1;
        int won = (int)LatestWinner(winner => winner.UserId == player.UserId);
        Require.That(won >= last - 1 && won > 0, ServerFailureType.HonorArenaNotWinner);
        HonorWinner winner = Field.Winners[won];
        Require.That(winner.Party.Any(hero => hero.UniqueName == uniqueName), ServerFailureType.InvalidHero);
        if (won == last && winner.Champion.Length == 0) winner.Champion = uniqueName;
        TellChampion(player);
    }

    /// <summary>It is made for the player and comes by mail. Nobody sells it on.</summary>
    [Operation("/honorarena/getsupergrandslamrune")]
    public HonorArenaSuperGrandSlamRuneInfo GetSuperGrandSlamRune(Player player) => new()
    {
        NamePrefix = player.Account.HonorArenaSuperGrandSlamRunePrefix ?? "",
        RuneUniqueIndex = player.Account.HonorArenaSuperGrandSlamRuneUniqueIndex,
        AchievedSeasonIndex = player.Account.HonorArenaSuperGrandSlamSeasonIndex,
    };

    /// <summary>One for each grand slam.</summary>
    [Operation("/honorarena/setsupergrandslamrune")]
    public void SetSuperGrandSlamRune(Player player, int runeIndex)
    {
        AccountInfo account = player.Account;
        ArenaRankerShortProfile slam = Require.Present(
            HonorArenaRules.FindGrandSlamToReward(RankersOf5Weeks(), player.UserId, account.HonorArenaSuperGrandSlamSeasonIndex),
            ServerFailureType.HonorArenaNotSuperGrandSlammer);
        Require.That(Tables.Items.FindBaseSpec(runeIndex) is { UserCreated: true }, ServerFailureType.InvalidItemId);
        ItemInfo rune = Rewards.Make(runeIndex, 1)[0];
        rune.InnerGrade = ItemInnerGrade.Grade6;
        rune.SuperGrandSlammerName = account.name;
        Mail.Send(player, SharedConstants.MailType_SuperGrandSlamRune, new() { Items = [rune] }, foundAt: SharedConstants.Location_HonorArena);
        account.HonorArenaSuperGrandSlamSeasonIndex = slam.AchievedSeasonIndex;
        account.HonorArenaSuperGrandSlamRuneUniqueIndex = runeIndex;
        account.HonorArenaSuperGrandSlamRunePrefix = account.name;
    }

    /// <returns>The index of the season; 0 for nobody.</returns>
    private long LatestWinner(Predicate<HonorWinner> fits) => Field.Winners.Ids.Reverse().FirstOrDefault(index => fits(Field.Winners[index]));

    /// <summary>With their present name. Of an account that is gone the record has kept only that it has won.</summary>
    private ArenaRankerShortProfile ProfileOf(long index)
    {
        HonorWinner winner = Field.Winners[index];
        AccountInfo? account = Players.FindById(winner.UserId)?.Account;
        return new()
        {
            UserID = winner.UserId,
            UserName = account?.name ?? winner.UserName,
            Mascot = account?.AccountMascot ?? winner.Mascot!,
            Score = winner.Score,
            AchievedSeasonIndex = (int)index,
            IsSuperGrandSlam = winner.IsGrandSlam,
        };
    }

    /// <summary>A champion keeps the seat until a later winner has chosen.</summary>
    private void TellChampion(Player player)
    {
        AccountInfo account = player.Account;
        long index = LatestWinner(winner => winner.Champion.Length > 0);
        HonorWinner? winner = index > 0 ? Field.Winners[index] : null;
        account.HonorArenaWinnerMascotCharacterUniqueName = winner?.Champion ?? "";
        account.HonorArenaWinnerName = winner is null ? "" : ProfileOf(index).UserName;
        account.HonorArenaSeasonIndoexOfMascotCharacter = (int)index;
    }
}
