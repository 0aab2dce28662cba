namespace Quillmoor.Server.Tests;

/// <summary>The days of the endless dungeon: ranking, rounds and rewards.</summary>
public sealed class InfiniteSeasonTests : RealmTest
{
    [Fact]
    public async Task A_day_pays_once_after_months_and_leaves_the_best_wave()
    {
        Finish(round: 1, score: 5000, wave: 12);
        Finish(round: 2, score: 700, wave: 3);
        InfiniteStatusInfo day = await Status();
        Assert.Equal((2, 5700, 12), (day.Records.Count, day.Records.Values.Sum(round => round.Score), day.MaxWave));
        int coins = Realm.Tables.InfiniteRewards.TryGetRewardFromRank(day.Rank, day.TotalRank)!.PointReward;

        clock.Now += TimeSpan.FromDays(100);
        await client.Login();
        for (int i = 0; i < 2; i++)
        {
            InfiniteStatusInfo next = await Status();
            Assert.True(next is { Records.Count: 0, Rank: -1, MaxWave: 12 } && next.SeasonEndTime > next.TimeStamp);
            Assert.Equal(next.CurrentSeasonID, next.SeasonID);
        }

        MailInfoViewOnly mail = Assert.Single(await MailOf(client, SharedConstants.MailType_InfiniteRankReward));
        Assert.Equal($"{coins}", mail.Parameters[SharedConstants.MailType_IssueMoneyParam_Count]);
    }

    [Fact]
    public async Task A_day_is_forgotten_when_everybody_has_been_paid_and_has_played_another()
    {
        (TestClient other, long otherId) = await Meet("Other");
        Finish(round: 1, score: 5000, wave: 12);
        Do(_ => FinishFor(otherId, round: 1, score: 700, wave: 3));
        int day = Realm.InfiniteField.Ladder.Season.Number;
        clock.Now += TimeSpan.FromDays(1);

        await client.Login();
        await Status();
        Assert.Equal(Neighbours.Count + 2, Read(_ => Realm.InfiniteField.Ladder.Count(day)));
        await other.Call<InfiniteStatusInfo>("/infinite/status");
        Assert.Single(await MailOf(other, SharedConstants.MailType_InfiniteRankReward));

        Finish(round: 1, score: 10, wave: 1);
        Do(_ => FinishFor(otherId, round: 1, score: 10, wave: 1));
        clock.Now += TimeSpan.FromDays(1);
        await client.Login();
        await Status();
        Assert.Equal(0, Read(_ => Realm.InfiniteField.Ladder.Count(day)));
        other.Dispose();
    }

    [Fact]
    public async Task A_wave_pays_the_first_time_only()
    {
        int deepest = Realm.Tables.InfiniteRewards.GetAllScoreReward().Max(step => step.Point);
        Finish(round: 1, score: 10, wave: deepest);
        Finish(round: 2, score: 10, wave: deepest);
        int steps = Realm.Tables.InfiniteRewards.GetAllScoreReward().Length, sent = 0;
        foreach (string type in (string[])[SharedConstants.MailType_InfiniteWaveReward_Gold, SharedConstants.MailType_InfiniteWaveReward_Item])
            sent += (await MailOf(client, type)).Count;
        Assert.Equal((steps, steps), (sent, (await MailOf(client, SharedConstants.MailType_InfiniteWaveReward_Gem)).Count));
    }

    [Fact]
    public async Task A_played_round_is_freed_for_gems()
    {
        int price = Realm.Tables.Constants.InfiniteResetRoundGemCost;
        Finish(round: 1, score: 400, wave: 4);
        Do(player => Realm.Wallet.Pay(player, CostType.Gem, (int)Realm.Wallet.Balance(player, CostType.Gem)));
        Assert.Equal(ServerFailureType.NotEnoughGem, await client.Fail("/infinite/resetround", 1));
        Do(player => Realm.Wallet.Earn(player, CostType.Gem, price * 2));
        Assert.Equal(ServerFailureType.InfiniteDungeon_AlreadyRefreshed, await client.Fail("/infinite/resetround", 2));

        Assert.Empty((await client.Call<InfiniteStatusInfo>("/infinite/resetround", 1)).Records);
        Assert.Equal(ServerFailureType.InfiniteDungeon_AlreadyRefreshed, await client.Fail("/infinite/resetround", 1));
        Assert.Equal(price, Read(player => Realm.Wallet.Balance(player, CostType.Gem)));
    }

    [Fact]
    public async Task People_stand_among_their_neighbours_and_can_be_looked_at()
    {
        (TestClient other, long otherId) = await Meet("Other");
        other.Dispose();
        Do(_ => FinishFor(otherId, round: 1, score: 1_000_000, wave: 60));
        Do(_ => SaveParty(Realm.Players[otherId]));
        Finish(round: 1, score: 900_000, wave: 50);

        InfiniteRankerShortProfile[] leaders = await client.Call<InfiniteRankerShortProfile[]>(
            "/infinite/selectleaderboard", new InfiniteLeaderboardSelectRequestInfo { Start = 0, End = 29 });
        Assert.Equal([("Other", 60), ("", 50)], leaders.Take(2).Select(leader => (leader.UserName, leader.Wave)));
        Assert.All(leaders[2..], leader => Assert.InRange(leader.Wave, 1, 60));
        Assert.Equal(Neighbours.Count + 2, (await Status()).TotalRank);
        Assert.True(await Look(otherId) is { UserName: "Other", Rank: 0, IsDummy: false, Party.Length: > 0 });
        Assert.True(await Look(leaders[5].UserID) is { Rank: 5, IsDummy: true, Party.Length: > 0 });
    }

    private Task<InfiniteStatusInfo> Status() => client.Call<InfiniteStatusInfo>("/infinite/status");

    private Task<InfinitePlayerInfo> Look(long player) => client.Call<InfinitePlayerInfo>("/infinite/getpartyinfo", player);

    private void Finish(int round, int score, int wave) => Do(_ => FinishFor(userId, round, score, wave));

    private void FinishFor(long player, int round, int score, int wave) =>
        Realm.InfiniteField.Store(Realm.Players[player], round, new() { Score = score, Wave = wave });

    private static void SaveParty(Player player)
    {
        player.Account.InfinitePartyInfo[1] = new(player.Account.FormationInventory[0], new() { [10] = player.Heroes.Ids.First() });
        player.Account.RecentlyUsedFormationIDOnInfinite = 1;
    }
}
