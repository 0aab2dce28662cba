/*
 * Plays the arena through its routes, where a begun fight takes a ticket, holds the party's heroes
 * and stays open until it is ended, given up or replaced by another. Begin, End and Win wrap these
 * steps, and Status shows score, streak, tickets and rank. Moving the clock past a week ends a
 * season, whose reward is claimed by calculate or arrives by mail. Two tests skip the routes and
 * draw from an ArenaField directly, to examine many opponents at once.
 */
using Quillmoor.Server.Presets;

namespace Quillmoor.Server.Tests;

/// <summary>The clock begins on a Monday, with a season.</summary>
public sealed class ArenaTests : RealmTest
{
    [Fact]
    public async Task A_fight_outlives_a_restart_and_counts_once()
    {
        ArenaPlayerInfo opponent = await Begin();
        // The restart falls in the middle of the fight, so opponent and party can be resumed only
        // if they were saved.
        await Restart();
        RetryDungeonInfo resumed = await client.Call<RetryDungeonInfo>("/retrydungeon/retry");
        Assert.Equal((RetryDungeonType.Arena, opponent.UserID), (resumed.Type, resumed.ArenaBattlePlayer.UserID));
        Assert.Equal(Heroes.Order(), resumed.MyPartyInfo.HeroList.Values.Order());

        await End(isVictory: true);
        // The second report of the same victory is accepted but changes nothing: the streak stays
        // at 1.
        await End(isVictory: true);
        ArenaStatusInfo status = await Status();
        // The expected score comes from the shared calculator, starting from 0 against this
        // opponent's score. Four tickets are left because one fight takes one.
        Assert.Equal((CommonCalculator.HonorArenaVictoryRewardPoint(0, opponent.Score), 1, 4), (status.Score, status.WinningStreak, status.Ticket));
        Assert.Null(status.CurrentInBattlePlayer);
        Assert.Empty(Read(Realm.Roster.Busy));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_fight_that_was_left_is_lost(bool isGivenUp)
    {
        // A win comes first, because from a score and a streak of zero no loss could be seen.
        await Win();
        int score = (await Status()).Score;
        await Begin();
        // There are two ways to leave a fight: removing it from the retry offer, after which a
        // reported victory no longer counts, or simply beginning another one.
        if (isGivenUp)
        {
            await client.Call<object>("/retrydungeon/remove");
            await End(isVictory: true);
        }
        else
        {
            await Begin();
        }

        ArenaStatusInfo status = await Status();
        Assert.True(status is { WinningStreak: 0 } && status.Score < score);
    }

    [Fact]
    public async Task Tickets_run_out_and_a_score_pays_once()
    {
        // A refill is refused as long as tickets are left.
        Assert.Equal(ServerFailureType.InvalidOperation, await client.Fail("/arena/refillticket"));
        for (int i = 0; i < Realm.Tables.Constants.MaxArenaTicket; i++) await Win();
        Assert.Equal(ServerFailureType.NotEnoughArenaTicket, await client.Fail("/arena/beginbattle", Entry(userId)));
        int best = (await Status()).Score;
        // The player is given the price of a refill, so the test does not depend on the gems a new
        // account has.
        Do(player => Realm.Wallet.Earn(player, CostType.Gem, Realm.Tables.Constants.ArenaTicketGemCost));
        await client.Call<ArenaStatusInfo>("/arena/refillticket");
        // The defeats lower the score, so that the wins after them can pass marks that were
        // already paid.
        for (int i = 0; i < 3; i++)
        {
            await Begin();
            await End(isVictory: false);
        }

        await Win();
        await Win();
        // The peak may lie before the defeats or after the last wins, so the higher of the two
        // decides which tiers were reached.
        best = Math.Max(best, (await Status()).Score);
        int reached = Realm.Tables.ArenaRewards.GetAllScoreReward().Count(tier => tier.Point <= best);
        // With fewer than two tiers reached the count of letters would prove little.
        Assert.InRange(reached, 2, int.MaxValue);
        Assert.Equal(reached, (await MailOf(client, SharedConstants.MailType_ArenaScoreReward)).Count);
    }

    [Fact]
    public async Task A_party_that_is_not_the_players_is_refused()
    {
        (TestClient other, long otherId) = await Meet("Other");
        other.Dispose();
        // The party consists of the other player's heroes, which the caller does not have.
        Assert.Equal(ServerFailureType.NoHero, await client.Fail("/arena/beginbattle", Entry(otherId)));
        ArenaBeginRequestInfo fewer = Entry(userId);
        // Leaving out the first hero makes the party incomplete, which is a different failure from
        // having a foreign hero.
        fewer.DungeonPartyInfo = fewer.DungeonPartyInfo[1..];
        Assert.Equal(ServerFailureType.PartyInfoInvalid, await client.Fail("/arena/beginbattle", fewer));
        // Neither refusal may cost a ticket.
        Assert.Equal(Realm.Tables.Constants.MaxArenaTicket, (await Status()).Ticket);
    }

    [Fact]
    public async Task A_season_pays_once_after_months_by_its_last_days_ranking_and_frees_a_fight_it_left()
    {
        for (int i = 0; i < 4; i++) await Win();
        // Ranks count from zero, so the player leads on the first day.
        Assert.Equal(0, (await Status()).Rank);
        await Begin();
        // A hundred days cover several weekly seasons, and the fight begun above is still open
        // when its own season ends.
        clock.Now += TimeSpan.FromDays(100);
        await client.Login();

        Assert.Equal(ServerFailureType.SeasonEnded, await client.Fail("/arena/endbattle", true));
        Assert.True(await Status() is { IsCalculated: false, Rank: -1, CurrentInBattlePlayer: null });
        // The heroes of the open fight must be free again, or they would stay busy with a fight
        // that can no longer be ended.
        Assert.Empty(Read(Realm.Roster.Busy));
        ArenaSeasonRewardInfo reward = await client.Call<ArenaSeasonRewardInfo>("/arena/calculate");
        // Four wins led on the first day, but the season's last day decides, and by then the
        // player has fallen into the lower half.
        Assert.InRange(reward.Rank, Neighbours.Count / 2, Neighbours.Count);
        Assert.True((await Status()).IsCalculated);
        // Neither claiming again nor winning in the new season may bring a second letter.
        await client.Call<ArenaSeasonRewardInfo>("/arena/calculate");
        await Win();
        MailInfoViewOnly mail = Assert.Single(await MailOf(client, SharedConstants.MailType_ArenaRankReward));
        Assert.Equal($"{reward.GemReward}", mail.Parameters[SharedConstants.MailType_IssueMoneyParam_Count]);
    }

    /// <summary>Every fourth season pays the event's gems, also when the event is over.</summary>
    [Fact]
    public async Task Who_comes_back_after_the_season_has_its_reward_and_rank_in_the_mail()
    {
        while (!(await Status()).ArenaRewardEventActivated) clock.Now += TimeSpan.FromDays(GameCalendar.WeekDays);
        await client.Login();
        Assert.True((await client.Call<AccountInfo>("/account/retrieve")).ArenaRewardEventActivated);
        for (int i = 0; i < 4; i++) await Win();
        // One week later the event season is over, and its reward has not been claimed yet.
        clock.Now += TimeSpan.FromDays(GameCalendar.WeekDays);
        await client.Login();
        // Loading the account repeatedly must not send the letter again.
        for (int i = 0; i < 2; i++) await client.Call<AccountInfo>("/account/retrieve");
        MailInfoViewOnly mail = Assert.Single(await MailOf(client, SharedConstants.MailType_ArenaRankReward));
        ArenaSeasonRewardInfo reward = await client.Call<ArenaSeasonRewardInfo>("/arena/calculate");
        // The letter shows the rank for people, counted from one, while the reward holds it from
        // zero: rank 0 is written as "1".
        Assert.Equal($"{reward.Rank + 1}", mail.Parameters[SharedConstants.MailParameter_Rank]);
        Assert.False((await Status()).ArenaRewardEventActivated);
        // The event's gems are paid for the past season although the event is no longer active
        // when they are claimed.
        Assert.Equal(Realm.Tables.ArenaRewards.TryGetRewardFromRank(reward.Rank, reward.Total)!.EventGemReward, reward.GemReward);
        Assert.Single(await MailOf(client, SharedConstants.MailType_ArenaRankReward));
    }

    [Fact]
    public async Task Two_people_meet_each_others_parties()
    {
        (TestClient other, long otherId) = await Meet("Other");
        using (other)
        {
            // The player enters a party first, so that there is one for the other to meet.
            await Begin();
            await MeetPerson(other, otherId, userId);
            await MeetPerson(client, userId, otherId);
        }

        async Task MeetPerson(TestClient seeker, long seekerId, long personId)
        {
            ArenaPlayerInfo? met = null;
            // Who comes is not known beforehand, so up to sixty draws are made until the wanted
            // person appears. If that never happens, the assertion after the loop fails.
            for (int i = 0; i < 60 && met?.UserID != personId; i++)
            {
                // Each draw uses up a ticket, so the missing ones are set back to none before
                // every attempt.
                Read(_ => Realm.ArenaTickets.Of(Realm.Players[seekerId], isHonor: false).Missing = 0);
                met = await seeker.Call<ArenaPlayerInfo>("/arena/beginbattle", Entry(seekerId));
                Assert.NotEqual(seekerId, met.UserID);
            }

            Assert.Equal((personId, false), (met!.UserID, met.IsDummy));
            // The heroes are compared by instance and sorted, so it must be the person's real
            // party, in whatever order.
            Assert.Equal(Entry(personId).DungeonPartyInfo.Order(), met.Party.Select(hero => hero.InstanceID).Order());
        }
    }

    [Fact]
    public void Nobody_comes_again_within_five_fights_and_few_send_the_same_heroes() => Do(_ =>
    {
        Player player = PresetAccount.Make(Realm, "preset", AccountPreset.Late);
        ArenaField field = new(Realm, nameof(RetryDungeonType.Arena), new(Realm, nameof(RetryDungeonType.Arena), GameCalendar.WeekDays));
        ArenaRecord record = field.RecordOf(player);
        List<ArenaPlayerInfo> met = [];
        for (int fight = 0; fight < 12; fight++)
        {
            // Meet writes the opponent into the record, which is what the next draw has to avoid.
            ArenaField.Meet(record, field.DrawOpponent(new(player.UserId, 0, 0), record.Party!.Power));
            // The opponent is added to the list only after this check, so the last five are those
            // of earlier fights.
            Assert.DoesNotContain(record.Opponent!.UserID, met.TakeLast(5).Select(opponent => opponent.UserID));
            met.Add(record.Opponent);
        }

        // Someone may come again after five fights, so each opponent is counted once before the
        // parties are compared.
        List<string> parties = [.. met.DistinctBy(opponent => opponent.UserID).Select(KindsOf)];
        // At most one party may repeat another: twelve opponents need at least eleven different
        // parties.
        Assert.InRange(parties.Distinct().Count(), parties.Count - 1, parties.Count);
        Assert.DoesNotContain(KindsOf(new() { Party = record.Party!.Heroes }), parties);

        // Sorting the kinds makes two parties equal when they have the same heroes in different
        // places.
        static string KindsOf(ArenaPlayerInfo of) => string.Join(' ', of.Party.Select(hero => PartyRules.KindOf(hero.UniqueName)).Order());
    });

    [Theory]
    [InlineData(AccountPreset.Mid)]
    [InlineData(AccountPreset.Late)]
    public void Opponents_are_about_as_strong_and_follow_the_players_results(AccountPreset preset) => Do(_ =>
    {
        Player player = PresetAccount.Make(Realm, "preset", preset);
        ArenaField field = new(Realm, nameof(RetryDungeonType.Arena), new(Realm, nameof(RetryDungeonType.Arena), GameCalendar.WeekDays));
        ArenaRecord record = field.RecordOf(player);
        int power = record.Party!.Power;
        // Each of the ten opponents must lie within a fifth of the player's power, so 1000 allows
        // 800 to 1200.
        Assert.All(Meet(), theirs => Assert.InRange(theirs, power * .8, power * 1.2));
        // The order matters, as both work on the same field and record: the five defeats come on
        // top of the five wins and must still bring the average below the player's own power.
        double afterWins = After(isWon: true), afterDefeats = After(isWon: false);
        Assert.True(afterDefeats < power && power < afterWins, $"{afterDefeats}, {power}, {afterWins}");

        // The same power is passed on each call, so a shift in the average can only come from the
        // fights that were counted.
        List<int> Meet() => Enumerable.Range(0, 10).Select(_ =>
            field.DrawOpponent(new(player.UserId, 0, 0), power).Party.Sum(hero => Realm.Tables.StatsOf(hero).BattlePower())).ToList();

        double After(bool isWon)
        {
            for (int i = 0; i < 5; i++) field.CountFight(record, isWon);
            return Meet().Average();
        }
    });

    private Task<ArenaPlayerInfo> Begin() => client.Call<ArenaPlayerInfo>("/arena/beginbattle", Entry(userId));

    private Task<object> End(bool isVictory) => client.Call<object>("/arena/endbattle", isVictory);

    private Task<ArenaStatusInfo> Status() => client.Call<ArenaStatusInfo>("/arena/status");

    private async Task Win()
    {
        await Begin();
        await End(isVictory: true);
    }
}
