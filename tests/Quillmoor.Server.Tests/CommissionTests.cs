/*
 * Drives the /pubrequest routes through the test client and checks which failure or which board
 * they answer with. Tests write the board straight into the account with Do, as a dictionary from
 * instance id to commission id, so that the offer is known beforehand. A commission then goes
 * through accept, a reported deed or a reported win, and complete, while the refresh tests move
 * the clock or pay gems and compare successive boards. The order of calls matters, since they work
 * on the account as the previous call left it.
 */
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class CommissionTests : RealmTest
{
    private const string Accept = "/pubrequest/start", Complete = "/pubrequest/complete", Refresh = "/pubrequest/refresh",
        Win = "/pubrequest/updatecount";
    /// <summary>
    /// Commission ids, which are the values of the board's dictionary. Several tests use the same
    /// number as the key too, so there the instance id and the commission id coincide.
    /// </summary>
    private const int Collecting = 1, ThreeNaps = 17, Slimes = 19;

    /// <summary>
    /// Takes the price from the tables, because the amount sent must match it: a refresh with
    /// UseGem = 1 is answered InvalidMoneyAmount.
    /// </summary>
    private RefreshPubRequestInfo Paid => new() { UseGem = Realm.Tables.Constants.PubRequestRefreshGemCost };

    [Fact]
    public async Task A_commission_is_paid_once_and_only_when_it_was_accepted_and_done()
    {
        Do(player => player.Account.PubRequestInfo.CurrentCommissionList = new() { [Collecting] = Collecting, [ThreeNaps] = ThreeNaps });
        Assert.Equal(PubRequestNotStarted, await client.Fail(Complete, HandIn(ThreeNaps)));
        // The board holds the keys 1 and 17, so instance 2 isn't there to be accepted.
        Assert.Equal(PubRequest_WrongCommissionSpec, await client.Fail(Accept, new StartPubRequestInfo { InstanceID = 2, RequestSpecIndex = 2 }));
        foreach (int id in (int[])[Collecting, ThreeNaps])
        {
            // The request claims the type Playing for both commissions, yet the fail and win
            // routes still answer WrongPubRequestType: the type that the client sends doesn't
            // decide.
            await client.Call<object>(Accept, new StartPubRequestInfo { InstanceID = id, RequestType = PubRequestType.Playing });
            Assert.Equal(PubRequestNotCleared, await client.Fail(Complete, HandIn(id)));
            Assert.Equal(WrongPubRequestType, await client.Fail("/pubrequest/fail", (long)id));
            Assert.Equal(WrongPubRequestType, await client.Fail(Win, (long)id));
        }

        // Three Bedroom deeds reported after the accept finish ThreeNaps. They do nothing for
        // Collecting, which stays accepted and is cancelled below.
        for (int nap = 0; nap < 3; nap++) Do(player => Realm.Progress.Report(player, new Deed(PubRareRequestMissionType.Bedroom)));
        await client.Call<object>(Complete, HandIn(ThreeNaps));
        Assert.Equal(AlreadyCleared, await client.Fail(Complete, HandIn(ThreeNaps)));
        Assert.Equal(AlreadyCleared, await client.Fail(Accept, new StartPubRequestInfo { InstanceID = ThreeNaps }));

        // Cancelling takes the acceptance back: the same hand-in that was answered
        // PubRequestNotCleared in the loop is now PubRequestNotStarted.
        await client.Call<object>("/pubrequest/cancel", HandIn(Collecting));
        Assert.Equal(PubRequestNotStarted, await client.Fail(Complete, HandIn(Collecting)));
    }

    [Fact]
    public async Task A_game_in_the_inn_is_paid_once_it_is_won()
    {
        Do(player => player.Account.PubRequestInfo.CurrentCommissionList = new() { [Slimes] = Slimes });
        Assert.Equal(PubRequestNotStarted, await client.Fail(Win, (long)Slimes));
        await client.Call<object>(Accept, new StartPubRequestInfo { InstanceID = Slimes });
        Assert.Equal(PubRequestNotCleared, await client.Fail(Complete, HandIn(Slimes)));
        // A win counts only after the accept; the same call was refused above as not started.
        await client.Call<object>(Win, (long)Slimes);
        // The win must survive a retrieval of the account that comes between it and the hand-in.
        await client.Call<AccountInfo>("/account/retrieve");
        await client.Call<object>(Complete, HandIn(Slimes));
    }

    [Fact]
    public async Task The_board_is_renewed_for_free_when_the_day_turns_and_once_for_gems()
    {
        // An older game waits a day from its last visit.
        Do(player => player.Account.PubRequestInfo.NextFreeCommissionTime = Realm.Clock.Now.AddHours(23));
        // Once the account has been retrieved, the stored time 23 hours ahead has become the next
        // midnight.
        AccountInfo account = await client.Call<AccountInfo>("/account/retrieve");
        Assert.Equal(Realm.Clock.NextMidnight, account.PubRequestInfo.NextFreeCommissionTime);
        Assert.Equal(PubRequest_AlreadyRefreshed, await client.Fail(Refresh, new RefreshPubRequestInfo()));

        // The client's clock is a moment ahead.
        clock.Now = new DateTimeOffset(clock.Now.UtcDateTime.Date, TimeSpan.Zero).AddDays(1).AddSeconds(-2);
        RefreshPubRequestResultInfo first = await client.Call<RefreshPubRequestResultInfo>(Refresh, new RefreshPubRequestInfo());
        // The new time is a day after the coming midnight. Were it that midnight itself, a refresh
        // taken two seconds early would leave another one due almost at once.
        Assert.Equal(Realm.Clock.NextMidnight.AddDays(1), first.NextFreeCommissionTime);
        Assert.Equal(PubRequest_AlreadyRefreshed, await client.Fail(Refresh, new RefreshPubRequestInfo()));
        Assert.Equal(InvalidMoneyAmount, await client.Fail(Refresh, new RefreshPubRequestInfo { UseGem = 1 }));

        RefreshPubRequestResultInfo bought = await client.Call<RefreshPubRequestResultInfo>(Refresh, Paid);
        // A paid refresh replaces the commissions but doesn't move the time of the next free one.
        Assert.Equal(first.NextFreeCommissionTime, bought.NextFreeCommissionTime);
        Assert.Empty(bought.CommissionList.Values.Intersect(first.CommissionList.Values));
        // The price is right this time, so the refusal comes from the paid refresh that was
        // already used.
        Assert.Equal(PubRequest_AlreadyRefreshed, await client.Fail(Refresh, Paid));

        // Who was there before the gems hasn't been away either.
        Do(player => player.Account.ClearedScenarioDungeonStageNames.AddRange(["Cave_Easy_02", "Cave_Easy_03", "Cave_Easy_04"]));
        // From 23:59:58 this leads to 23:59:58 a day later, again two seconds before the free
        // time, so the early refresh is tried a second time.
        clock.Advance(TimeSpan.SecondsPerDay);
        RefreshPubRequestResultInfo next = await client.Call<RefreshPubRequestResultInfo>(Refresh, new RefreshPubRequestInfo());
        Assert.Empty(next.CommissionList.Values.Intersect([.. first.CommissionList.Values, .. bought.CommissionList.Values]));
    }

    [Fact]
    public async Task Nobody_comes_again_before_all_others_were_on_the_board()
    {
        string[] cleared = ["Cave_Easy_02", "Cave_Easy_03", "Cave_Easy_04", "Cave_Easy_05", "Cave_Easy_08"];
        Do(player => player.Account.ClearedScenarioDungeonStageNames.AddRange(cleared));
        // The size of the pool for these cleared stages. The list isn't changed later in the test,
        // so the number holds for the whole loop.
        int all = Realm.Tables.PubRequests.FindAppearing([.. cleared], []).Count;
        List<int[]> boards = [];
        for (int day = 0; day < 2 * all; day++)
        {
            int[] board = [.. (await client.Call<RefreshPubRequestResultInfo>(Refresh, new RefreshPubRequestInfo())).CommissionList.Values];
            // Until the pool is used up, a board may share nothing with any earlier one; after
            // that it is compared with the day before only. With a pool of 20 and boards of 3, 20
            // / 3 = 6, so days 0 to 5 look back at all earlier boards and day 6 onwards at one. On
            // day 0 there is nothing to compare.
            int daysWithoutReturn = day < all / board.Length ? day : 1;
            Assert.Empty(board.Intersect(boards.TakeLast(daysWithoutReturn).SelectMany(earlier => earlier)));
            boards.Add(board);
            clock.Advance(TimeSpan.SecondsPerDay);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task What_is_on_the_board_comes_last_also_when_it_is_done(bool isPaid)
    {
        int[] all = [.. Realm.Tables.PubRequests.FindAppearing([], []).Select(row => row.Id)];
        RefreshPubRequestInfo request = isPaid ? Paid : new();
        List(all);
        // With every candidate listed already, a paid refresh is refused; the same request
        // succeeds below, once one of them is missing from the board.
        if (isPaid) Assert.Equal(PubRequest_AlreadyRefreshed, await client.Fail(Refresh, request));

        // Leaves out the first commission alone. It must therefore come next, and the other two
        // places have to be filled from those that were just listed.
        List(all[1..]);
        int[] next = [.. (await client.Call<RefreshPubRequestResultInfo>(Refresh, request)).CommissionList.Values];
        Assert.Equal(3, next.Distinct().Count());
        Assert.Contains(all[0], next);

        // Replaces the board and marks all of its entries as completed, with the commission id
        // serving as the instance id.
        void List(int[] done) => Do(player =>
        {
            PubRequestInfo pub = player.Account.PubRequestInfo;
            pub.CurrentCommissionList = done.ToDictionary(id => (long)id);
            pub.CompletedCommissionList = [.. pub.CurrentCommissionList.Keys];
        });
    }

    [Fact]
    public async Task What_was_accepted_stays_beside_the_new_ones_until_it_is_handed_in_or_given_up()
    {
        // Keys far from the commission ids, so that a mix-up of instance and commission shows.
        const long naps = 1000, collecting = 1001;
        Do(player => player.Account.PubRequestInfo.CurrentCommissionList = new() { [collecting] = Collecting, [naps] = ThreeNaps });
        await client.Call<object>(Accept, new StartPubRequestInfo { InstanceID = naps });
        for (int nap = 0; nap < 3; nap++) Do(player => Realm.Progress.Report(player, new Deed(PubRareRequestMissionType.Bedroom)));

        RefreshPubRequestResultInfo next = await client.Call<RefreshPubRequestResultInfo>(Refresh, new RefreshPubRequestInfo());
        // The accepted commission, done but not handed in, keeps its key beside three new ones,
        // which makes four.
        Assert.Equal((1 + 3, ThreeNaps), (next.CommissionList.Count, next.CommissionList[naps]));
        long[] others = [.. next.CommissionList.Keys.Where(id => id != naps)];
        // This one was never accepted, so the refresh removed it.
        Assert.DoesNotContain(collecting, others);
        foreach (long id in others) await client.Call<object>(Accept, new StartPubRequestInfo { InstanceID = id });

        await client.Call<object>(Complete, HandIn(naps));
        await client.Call<object>("/pubrequest/cancel", HandIn(others[0]));
        next = await client.Call<RefreshPubRequestResultInfo>(Refresh, Paid);
        // Intersect keeps the order of the new board, so the two commissions still accepted must
        // stand in their former order. Including naps and others[0] also proves that the keys of
        // the finished and the cancelled one are gone and not given out again.
        Assert.Equal(others[1..], next.CommissionList.Keys.Intersect([naps, .. others]));
    }

    private static CompletePubRequestInfo HandIn(long id) => new() { InstanceID = id };
}
