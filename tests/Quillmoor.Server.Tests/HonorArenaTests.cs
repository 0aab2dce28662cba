/*
 * Plays a weekly arena over HTTP calls and checks matching, fights, tickets, refreshes, season
 * winners and their prizes. A season lasts one calendar week and admits one hero grade, so the
 * tests steer it by moving the shared clock. Fight is the basic step: it takes the first rival
 * offered, begins and reports a victory. WinSeason builds on it by first giving the heroes the
 * season's grade, then setting a score in the ladder and stepping into the next week. Where the
 * server's own state matters, tests reach into Realm directly or restart the server.
 */
namespace Quillmoor.Server.Tests;

public sealed class HonorArenaTests : RealmTest
{
    /// <summary>Of the first grade, whose heroes are all that a new account has.</summary>
    private const int FirstSeason = 11;

    /// <summary>
    /// A whole number of weeks after the epoch plus one day, so a test starts inside the season and
    /// not on its boundary.
    /// </summary>
    public HonorArenaTests() => clock.Now = new(GameCalendar.Epoch.AddDays(HonorArenaRules.NumberOf(FirstSeason) * GameCalendar.WeekDays + 1));

    /// <summary>
    /// Computed from the clock at each read, so the value changes as soon as a test moves the time.
    /// </summary>
    private int Season => HonorArenaRules.IndexOf(GameCalendar.SeasonAt(new(clock.Now.UtcDateTime), GameCalendar.WeekDays));

    [Fact]
    public async Task A_fight_is_against_a_rival_who_was_offered_and_outlives_a_restart()
    {
        ArenaPlayerInfo[] rivals = await Rivals();
        Assert.Equal(HonorArenaRules.Candidates, rivals.Select(rival => rival.UserID).Distinct().Count());
        Assert.All(rivals.SelectMany(rival => rival.Party), hero => Assert.Equal(HeroGrade.Grade1, Realm.Roster.SpecOf(hero).Grade));
        // Asking again without a refresh has to give the same rivals in the same order.
        Assert.Equal(rivals.Select(rival => rival.UserID), (await Rivals()).Select(rival => rival.UserID));

        // A neighbour known to the realm but absent from the offered list, so the refusal is about
        // the offer and not about an unknown id.
        ArenaPlayerInfo stranger = new() { UserID = Read(_ => Realm.Neighbours.Ids.Except(rivals.Select(rival => rival.UserID)).First()) };
        Assert.Equal(ServerFailureType.HonorArenaNoSuchTargetEnemyInfo, await client.Fail("/honorarena/beginbattle", Against(stranger)));
        // Only the id is true here. The reply must carry the score and party size from the offer,
        // which shows that the server looks the rival up and ignores the 100,000 points and the
        // empty party.
        ArenaPlayerInfo forged = new() { UserID = rivals[0].UserID, Score = 100_000, Party = [] };
        ArenaPlayerInfo met = await client.Call<ArenaPlayerInfo>("/honorarena/beginbattle", Against(forged));
        Assert.Equal((rivals[0].Score, rivals[0].Party.Length), (met.Score, met.Party.Length));

        // The fight is begun but not ended, so the retry call can name the same rival only if the
        // battle was saved.
        await Restart();
        RetryDungeonInfo resumed = await client.Call<RetryDungeonInfo>("/retrydungeon/retry");
        Assert.Equal((RetryDungeonType.HonorArena, met.UserID), (resumed.Type, resumed.ArenaBattlePlayer.UserID));
        await client.Call<object>("/honorarena/endbattle", true);
        ArenaStatusInfo status = await Status();
        // The account had 0 points before, so the expected score is the victory reward for 0
        // against the rival's score. One fight leaves 4 tickets.
        Assert.Equal((CommonCalculator.HonorArenaVictoryRewardPoint(0, met.Score), 1, 4), (status.Score, status.WinningStreak, status.Ticket));
        // Once the fight is over, the beaten rival no longer counts as offered.
        Assert.Equal(ServerFailureType.HonorArenaNoSuchTargetEnemyInfo, await client.Fail("/honorarena/beginbattle", Against(forged)));
    }

    [Fact]
    public async Task Heroes_of_another_grade_stay_out()
    {
        // One week on, the season asks for another grade while the account still has its
        // first-grade heroes.
        clock.Now += TimeSpan.FromDays(GameCalendar.WeekDays);
        await client.Login();
        Assert.Equal(ServerFailureType.HonorArenaNotMatchedGrade, await client.Fail("/honorarena/beginbattle", Against((await Rivals())[0])));
        // A refused fight must not use up a ticket.
        Assert.Equal(Realm.Tables.Constants.MaxHonorArenaTicket, (await Status()).Ticket);
    }

    [Fact]
    public async Task Five_refreshes_are_free_and_come_back_by_the_hour()
    {
        long gems = Read(player => player.Account.gem);
        // Counts down to 0 free refreshes left, with the gem balance unchanged at each step.
        for (int left = HonorArenaRules.MaxFreeRefreshes - 1; left >= 0; left--) Assert.Equal((left, gems), await Refresh());
        long[] last = [.. (await Rivals()).Select(rival => rival.UserID)];
        // With no free refresh left the count stays at 0 and the price is taken in gems.
        Assert.Equal((0, gems - Realm.Tables.Constants.HonorArenaMatchingListRefreshCostGem), await Refresh());
        // The paid list may not share a single rival with the one before it.
        Assert.Empty((await Rivals()).Select(rival => rival.UserID).Intersect(last));
        // Empties the purse, so that the next refresh has neither a free turn nor gems to pay
        // with.
        Do(player => Realm.Wallet.Pay(player, CostType.Gem, (int)player.Account.gem));
        Assert.Equal(ServerFailureType.NotEnoughGem, await client.Fail("/honorarena/refreshmatching"));

        HonorArenaFreeRefreshMatchingCountCheckInfo check = await Check();
        Assert.True(check.Count == 0 && check.NextRefreshTime > new UTCDateTime(clock.Now.UtcDateTime));
        // Jumps to exactly the announced moment, at which one refresh must already be back, not
        // only after it.
        clock.Now = new(check.NextRefreshTime.ToUniversalTime());
        Assert.Equal(1, (await Check()).Count);

        async Task<(int, long)> Refresh()
        {
            HonorArenaRefreshMatchingResultInfo result = await client.Call<HonorArenaRefreshMatchingResultInfo>("/honorarena/refreshmatching");
            return (result.ResultFreeRefreshCount, result.ResultGem);
        }

        Task<HonorArenaFreeRefreshMatchingCountCheckInfo> Check() =>
            client.Call<HonorArenaFreeRefreshMatchingCountCheckInfo>("/honorarena/checkfreerefreshcount");
    }

    [Fact]
    public async Task Who_wins_in_every_grade_claims_a_champion_and_a_rune_once_each()
    {
        // The name is set before any win because the mascot and the rune are later checked for
        // carrying it.
        await client.Call<object>("/account/changeusername", "Kay");
        Assert.Equal(ServerFailureType.HonorArenaNotSuperGrandSlammer, await client.Fail("/honorarena/setsupergrandslamrune", Rune()));
        // User id 0 is the answer while nobody has won in all grades.
        Assert.Equal(0, (await client.Call<ArenaRankerShortProfile>("/honorarena/getsupergrandslammer")).UserID);
        // One win in each season from 11 to 15, whose grades differ, so the last win completes the
        // set.
        for (int i = 0; i < HonorArenaRules.Grades; i++) await WinSeason();

        ArenaRankerShortProfile[] winners = await client.Call<ArenaRankerShortProfile[]>("/honorarena/rankersof5weeks");
        // The newest season comes first, and only that entry, the one that completed the set, is
        // marked as the super grand slam.
        Assert.Equal([15, 14, 13, 12, 11], winners.Select(winner => winner.AchievedSeasonIndex));
        Assert.All(winners, winner => Assert.Equal((userId, winner == winners[0]), (winner.UserID, winner.IsSuperGrandSlam)));
        Assert.Equal(userId, (await client.Call<ArenaRankerShortProfile>("/honorarena/getsupergrandslammer")).UserID);
        Assert.Equal(5, (await client.Call<HonorArenaSuperGrandSlamRankerParyInfo>("/honorarena/getsupergrandslamparty")).PartyRecords.Count);

        HeroInfo[] party = (await client.Call<HonorArenaRankerPartyInfo>("/honorarena/rankerpartyoftheseason", 15)).Party;
        (TestClient other, _) = await Meet("Other");
        using (other)
        {
            Assert.Equal(ServerFailureType.HonorArenaNotWinner, await other.Fail("/honorarena/setwinnermascot", party[0].UniqueName));
            Assert.Equal(ServerFailureType.InvalidHero, await client.Fail("/honorarena/setwinnermascot", "Scorchel_01"));
            // Both calls are accepted, but the first choice stays: the other player sees party[1],
            // not party[0].
            await client.Call<object>("/honorarena/setwinnermascot", party[1].UniqueName);
            await client.Call<object>("/honorarena/setwinnermascot", party[0].UniqueName);
            HonorArenaWinnerMascotInfo seated = await other.Call<HonorArenaWinnerMascotInfo>("/honorarena/getwinnermascot");
            Assert.Equal((party[1].UniqueName, "Kay", 15), (seated.CharacterUniqueName, seated.UserName, seated.SeasonIndex));
        }

        // An item that is not user created is refused, and the refusal does not spend the claim,
        // since the proper rune is still granted afterwards.
        int ordinaryItem = Realm.Tables.Items.GetAllIItemSpecs().First(item => !item.UserCreated).UniqueIndex;
        Assert.Equal(ServerFailureType.InvalidItemId, await client.Fail("/honorarena/setsupergrandslamrune", ordinaryItem));
        await client.Call<object>("/honorarena/setsupergrandslamrune", Rune());
        // A second claim gets the same failure as a player who never won all grades, and the
        // mailbox holds one rune mail.
        Assert.Equal(ServerFailureType.HonorArenaNotSuperGrandSlammer, await client.Fail("/honorarena/setsupergrandslamrune", Rune()));
        Assert.Single(await MailOf(client, SharedConstants.MailType_SuperGrandSlamRune));
        List<ItemInfo> mailed = Read(player => player.Letters.SelectMany(letter => letter.Goods.Items).ToList());
        Assert.Equal("Kay", Assert.Single(mailed, item => item.BaseItemIndex == Rune()).SuperGrandSlammerName);

        // Takes the first user-created item from the tables, so the test does not depend on a
        // fixed index.
        int Rune() => Realm.Tables.Items.GetAllIItemSpecs().First(item => item.UserCreated).UniqueIndex;
    }

    /// <summary>
    /// WinSeason ends in season 12, so 5 weeks later it is season 17 and seasons 12 to 16 have
    /// winners. After 52 weeks it is season 64, and only 54 to 63 are filled, since at most the
    /// last ten get winners. The largest case shows that a huge gap ends the same way.
    /// </summary>
    [Theory]
    [InlineData(5, 5)]
    [InlineData(52, 10)]
    [InlineData(360_000, 10)]
    public async Task After_a_long_absence_the_season_has_paid_once_and_the_latest_have_winners(int weeks, int winners)
    {
        await WinSeason();
        clock.Now += TimeSpan.FromDays(weeks * GameCalendar.WeekDays);
        await client.Login();
        // Before the calculation the season counts as open, with rank -1; afterwards the winner
        // has rank 0, so ranks start at zero.
        Assert.True(await Status() is { IsCalculated: false, Rank: -1 });
        Assert.True(await client.Call<HonorArenaSeasonRewardInfo>("/honorarena/calculate") is { Rank: 0, HonorPointReward: > 0 });
        // Calculating again must not send a second reward, hence the single mail below.
        await client.Call<HonorArenaSeasonRewardInfo>("/honorarena/calculate");
        Assert.Single(await MailOf(client, SharedConstants.MailType_HonorArenaRankReward));

        List<ArenaRankerShortProfile> all = [];
        for (HeroGrade grade = 0; grade <= HeroGrade.Grade5; grade++)
            all.AddRange((await client.Call<HonorArenaRankerListInfo>("/honorarena/rankersofthegrade", grade)).RankerList);
        // Seasons 1 to 11 all have a winner, followed by the latest ones before the running
        // season. Sorting is needed because the list was gathered grade by grade.
        Assert.Equal(Enumerable.Range(1, FirstSeason).Concat(Enumerable.Range(Season - winners, winners)),
            all.Select(winner => winner.AchievedSeasonIndex).Order());
        Assert.Equal(userId, Assert.Single(all, winner => winner.AchievedSeasonIndex == FirstSeason).UserID);
    }

    [Fact]
    public async Task A_winner_whose_account_is_gone_has_no_party_to_show()
    {
        (TestClient other, long otherId) = await Meet("Other");
        await WinSeason(other, otherId);
        await client.Login();
        await Status();
        // Deletes the winner behind the server's back after the season has closed. The name in the
        // ranking outlives the account, whereas the party can no longer be read.
        Realm.Transact(() => Realm.Players.Remove(Realm.Players[otherId]));
        other.Dispose();
        Assert.Equal("Other", (await client.Call<ArenaRankerShortProfile[]>("/honorarena/rankersof5weeks"))[0].UserName);
        Assert.Equal(ServerFailureType.CouchbaseReadFailed, await client.Fail("/honorarena/rankerpartyoftheseason", FirstSeason));
    }

    [Fact]
    public async Task Two_people_meet_each_others_parties()
    {
        (TestClient other, long otherId) = await Meet("Other");
        using (other)
        {
            // The other player has to fight first, so that a party of theirs is there to be
            // offered.
            await Fight(other, otherId);
            ArenaPlayerInfo? met = null;
            for (int i = 0; i < 60 && met is null; i++)
            {
                await client.Call<HonorArenaRefreshMatchingResultInfo>("/honorarena/refreshmatching");
                // Refills the free refreshes each time, so that up to 60 attempts do not run out
                // of gems before the other player turns up in the list.
                Do(player => player.Account.HonorArenaFreeMatchingListRefreshCount = HonorArenaRules.MaxFreeRefreshes);
                met = (await Rivals()).FirstOrDefault(rival => rival.UserID == otherId);
            }

            // A real player is told apart from the made-up rivals by IsDummy being false.
            Assert.Equal(("Other", false), (met!.UserName, met.IsDummy));
            Assert.Equal(met.UserID, (await client.Call<ArenaPlayerInfo>("/honorarena/beginbattle", Against(met))).UserID);
        }
    }

    /// <summary>The second damage is how earlier versions have saved the party after the first.</summary>
    [Theory]
    [InlineData("replace(data, '\"20', '\"2O')")]
    [InlineData("json_set(data, '$.Party.Heroes[0].HeroSkill', json('{\"SkillLevel\":1}'))")]
    public async Task A_party_of_which_something_cannot_be_read_keeps_its_skills(string damage)
    {
        await Fight(client, userId);
        int power = await Power();
        // The damage is an SQL expression run on the stored row, and the restart follows it so
        // that the server has to load the damaged text. The first case turns texts starting with
        // 20 into ones starting with 2 and a letter O; the second leaves the first hero a skill
        // object with nothing but a level.
        Realm.Database.Run($"UPDATE saves SET data = {damage} WHERE part = '{nameof(RetryDungeonType.HonorArena)}' AND owner = {userId}");
        await Restart();
        await client.Call<HonorArenaRefreshMatchingResultInfo>("/honorarena/refreshmatching");
        Assert.Equal(power, await Power());

        // Summing the battle power gives one number to compare before and after, which would shift
        // if a hero came back weaker.
        async Task<int> Power() =>
            (await client.Call<ArenaPlayerInfo>("/honorarena/getpartyinfo", userId)).Party.Sum(hero => Realm.Tables.StatsOf(hero).BattlePower());
    }

    private HonorArenaBeginRequestInfo Against(ArenaPlayerInfo rival, long? owner = null)
    {
        // The party comes from the same helper as for the other arena; only the rival is added.
        // Without an owner the heroes are those of the default client, so a fight by someone else
        // has to pass their id.
        ArenaBeginRequestInfo entry = Entry(owner ?? userId);
        return new() { PartyInfo = entry.PartyInfo, DungeonPartyInfo = entry.DungeonPartyInfo, MatchingTargetUser = rival };
    }

    private Task<ArenaPlayerInfo[]> Rivals() => RivalsOf(client);

    private static async Task<ArenaPlayerInfo[]> RivalsOf(TestClient who) =>
        (await who.Call<HonorArenaMatchingCandidatesInfo>("/honorarena/getmatching")).Candidates;

    private Task<ArenaStatusInfo> Status() => client.Call<ArenaStatusInfo>("/honorarena/status");

    private async Task Fight(TestClient who, long whoId)
    {
        // The rival has to be read from the list of the player who fights, because a rival not
        // offered to them is refused.
        await who.Call<ArenaPlayerInfo>("/honorarena/beginbattle", Against((await RivalsOf(who))[0], whoId));
        await who.Call<object>("/honorarena/endbattle", true);
    }

    private Task WinSeason() => WinSeason(client, userId);

    /// <summary>With heroes of the season's grade and a score that nobody reaches, and waits for the next season.</summary>
    private async Task WinSeason(TestClient who, long whoId)
    {
        // Read before the clock moves, since a week later Season would give another grade.
        HeroGrade grade = HonorArenaRules.GradeOf(Season);
        Realm.Transact(() =>
        {
            foreach (HeroInfo hero in Realm.Players[whoId].Heroes)
            {
                var role = Realm.Roster.SpecOf(hero).HeroClassType;
                // Turns each hero into one of the same class but of the season's grade, as heroes
                // of another grade may not enter.
                hero.UniqueName = Realm.Tables.Heroes.CollectableHeroSpecs.First(row => row.HeroClassType == role && row.Grade == grade).UniqueName;
            }
        });
        await Fight(who, whoId);
        // Set after the fight, so that the points earned there cannot replace it, and before the
        // week passes, so that it counts for this season.
        Realm.Transact(() => new Ladder(Realm, nameof(RetryDungeonType.HonorArena), GameCalendar.WeekDays).SetScore(whoId, 10_000));
        clock.Now += TimeSpan.FromDays(GameCalendar.WeekDays);
        await who.Login();
    }
}
