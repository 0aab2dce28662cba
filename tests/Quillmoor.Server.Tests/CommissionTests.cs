using Orvane.Base.Common.Quests;
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class CommissionTests : RealmTest
{
    private const string Accept = "/pubrequest/start", Complete = "/pubrequest/complete", Refresh = "/pubrequest/refresh",
        Win = "/pubrequest/updatecount";
    private const int Collecting = 1, ThreeNaps = 17, Slimes = 19;

    [Fact]
    public async Task A_commission_is_paid_once_and_only_when_it_was_accepted_and_done()
    {
        Do(player => player.Account.PubRequestInfo.CurrentCommissionList = new() { [Collecting] = Collecting, [ThreeNaps] = ThreeNaps });
        Assert.Equal(PubRequestNotStarted, await client.Fail(Complete, HandIn(ThreeNaps)));
        Assert.Equal(PubRequest_WrongCommissionSpec, await client.Fail(Accept, new StartPubRequestInfo { InstanceID = 2, RequestSpecIndex = 2 }));
        foreach (int id in (int[])[Collecting, ThreeNaps])
        {
            await client.Call<object>(Accept, new StartPubRequestInfo { InstanceID = id, RequestType = PubRequestType.Playing });
            Assert.Equal(PubRequestNotCleared, await client.Fail(Complete, HandIn(id)));
            Assert.Equal(WrongPubRequestType, await client.Fail("/pubrequest/fail", (long)id));
            Assert.Equal(WrongPubRequestType, await client.Fail(Win, (long)id));
        }

        for (int nap = 0; nap < 3; nap++) Do(player => Realm.Progress.Report(player, new Deed(PubRareRequestMissionType.Bedroom)));
        await client.Call<object>(Complete, HandIn(ThreeNaps));
        Assert.Equal(AlreadyCleared, await client.Fail(Complete, HandIn(ThreeNaps)));
        Assert.Equal(AlreadyCleared, await client.Fail(Accept, new StartPubRequestInfo { InstanceID = ThreeNaps }));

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
        await client.Call<object>(Win, (long)Slimes);
        await client.Call<AccountInfo>("/account/retrieve");
        await client.Call<object>(Complete, HandIn(Slimes));
    }

    [Fact]
    public async Task A_new_inn_gets_what_it_can_do_and_one_free_list_a_day()
    {
        RefreshPubRequestResultInfo first = await client.Call<RefreshPubRequestResultInfo>(Refresh, new RefreshPubRequestInfo());
        Assert.Equal([1, 3, 22], first.CommissionList.Values.Order());
        Assert.Equal(PubRequest_AlreadyRefreshed, await client.Fail(Refresh, new RefreshPubRequestInfo()));
        Assert.Equal(InvalidMoneyAmount, await client.Fail(Refresh, new RefreshPubRequestInfo { UseGem = 1 }));

        RefreshPubRequestInfo paid = new() { UseGem = Realm.Tables.Constants.PubRequestRefreshGemCost };
        Assert.Equal(PubRequest_AlreadyRefreshed, await client.Fail(Refresh, paid));
        Do(player => player.Account.PubRequestInfo.CompletedCommissionList.Add(first.CommissionList.First().Key));
        Assert.Equal(first.NextFreeCommissionTime, (await client.Call<RefreshPubRequestResultInfo>(Refresh, paid)).NextFreeCommissionTime);
        Assert.Equal(PubRequest_AlreadyRefreshed, await client.Fail(Refresh, paid));
    }

    [Fact]
    public async Task Gems_bring_first_what_was_not_on_offer()
    {
        const int offeredAgain = 1;
        Do(player =>
        {
            player.Account.ClearedScenarioDungeonStageNames.AddRange(["Cave_Easy_05", "Cave_Easy_13"]);
            player.Account.PubRequestInfo.CurrentCommissionList = new() { [1] = 1, [2] = 3, [3] = 22 };
        });
        RefreshPubRequestInfo paid = new() { UseGem = Realm.Tables.Constants.PubRequestRefreshGemCost };
        int[] next = [.. (await client.Call<RefreshPubRequestResultInfo>(Refresh, paid)).CommissionList.Values];
        Assert.Equal((3, offeredAgain), (next.Length, next.Except([4, 5]).Count()));
    }

    [Fact]
    public async Task What_was_accepted_keeps_its_place_and_progress_until_it_is_handed_in_or_given_up()
    {
        const long naps = 1000, collecting = 1001;
        Do(player => player.Account.PubRequestInfo.CurrentCommissionList = new() { [collecting] = Collecting, [naps] = ThreeNaps });
        await client.Call<object>(Accept, new StartPubRequestInfo { InstanceID = naps });
        for (int nap = 0; nap < 3; nap++) Do(player => Realm.Progress.Report(player, new Deed(PubRareRequestMissionType.Bedroom)));

        RefreshPubRequestResultInfo next = await client.Call<RefreshPubRequestResultInfo>(Refresh, new RefreshPubRequestInfo());
        Assert.Equal((3, ThreeNaps), (next.CommissionList.Count, next.CommissionList[naps]));
        long[] others = [.. next.CommissionList.Keys.Where(id => id != naps)];
        Assert.DoesNotContain(collecting, others);
        foreach (long id in others) await client.Call<object>(Accept, new StartPubRequestInfo { InstanceID = id });

        RefreshPubRequestInfo paid = new() { UseGem = Realm.Tables.Constants.PubRequestRefreshGemCost };
        Assert.Equal(InvalidOperation, await client.Fail(Refresh, paid));
        await client.Call<object>(Complete, HandIn(naps));
        await client.Call<object>("/pubrequest/cancel", HandIn(others[0]));
        next = await client.Call<RefreshPubRequestResultInfo>(Refresh, paid);
        Assert.Equal([others[1]], next.CommissionList.Keys.Intersect([naps, .. others]));
    }

    private static CompletePubRequestInfo HandIn(long id) => new() { InstanceID = id };
}
