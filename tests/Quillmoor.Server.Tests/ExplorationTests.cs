/*
 * Sends parties of heroes out and home again through the game's own requests, and checks what is
 * refused, charged and paid. RealmTest supplies a fresh server, a signed-in client, the heroes and
 * the clock, while Do and Read reach straight into the account. Fail expects a refusal and Call a
 * success, so the order of the lines matters: each refusal is asked for in the state that the
 * lines before it have left.
 */
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class ExplorationTests : RealmTest
{
    private const string SetOff = "/exploration/start", Finish = "/exploration/finish";

    [Fact]
    public async Task A_trip_needs_an_open_free_spot_and_able_heroes_and_pays_once()
    {
        Assert.Equal(LockedExploration, await client.Fail(SetOff, Trip(1, Heroes)));
        Do(player =>
        {
            // With the tutorial marked as cleared, this is an ordinary trip and not the free one.
            player.Account.UnlockedExplorationRegions = [1, 2];
            player.Account.IsExplorationTutoCleared = true;
        });
        Assert.Equal(InvalidExplorationPartyMemberCount, await client.Fail(SetOff, Trip(201, Heroes)));
        StartExplorationRequestInfo packed = Trip(1, Heroes);
        packed.HelpItemIndex = 740001;
        Assert.Equal(InvalidItemId, await client.Fail(SetOff, packed));

        ExplorationInfo trip = await client.Call<ExplorationInfo>(SetOff, Trip(1, Heroes));
        // The same heroes, now busy, are sent both times. That 101 fails with another reason than
        // 2 shows that the spot is judged before the heroes.
        Assert.Equal(InvalidOperation, await client.Fail(SetOff, Trip(101, Heroes)));
        Assert.Equal(BusyHero, await client.Fail(SetOff, Trip(2, Heroes)));
        FinishExplorationRequestInfo home = new() { ExplorationId = trip.InstanceID };
        // No GemCost is given, so this homecoming can succeed only once the time of the trip is
        // over.
        Assert.Equal(TooLowGemCostToImmediatelyComplete, await client.Fail(Finish, home));

        clock.Now += TimeSpan.FromHours(1);
        // The trip must come back from the saved data, and the session with it, because Restart
        // moves the client over without a new login.
        await Restart();
        ExplorationResultInfo result = await client.Call<ExplorationResultInfo>(Finish, home);
        Assert.Equal(Realm.Tables.Constants.ExplorationDropsetTotalCount, result.RewardItems.Count);
        // Paying out removes the trip, so a repeated request finds nothing to pay.
        Assert.Equal(NoExplorationInfo, await client.Fail(Finish, home));
    }

    [Fact]
    public async Task A_party_finds_what_was_there_when_it_set_off()
    {
        const int pumpkin = 800002, trips = 9;
        await GoTo(CollaborationType.Halloween);
        UTCDateTime start = new(clock.Now.UtcDateTime);
        Do(player =>
        {
            player.Account.IsExplorationTutoCleared = true;
            // Written straight into the account, so nine trips need no heroes and no free spots.
            // They end at the moment they start and can be finished at once.
            player.Account.PartiesInExploration.AddRange(Enumerable.Range(1, trips).Select(
                id => new ExplorationInfo { InstanceID = id, ExplorationIndex = id, PartyMembers = [], StartedTime = start, EndTime = start }));
        });
        clock.Now += TimeSpan.FromDays(TestClock.CycleDays / 4);
        await client.Login();
        List<ItemInfo> finds = [];
        for (int id = 1; id <= trips; id++)
            finds.AddRange((await client.Call<ExplorationResultInfo>(Finish, new FinishExplorationRequestInfo { ExplorationId = id })).RewardItems);
        // Finds are drawn by chance, so one pumpkin among the nine trips is enough.
        Assert.Contains(finds, item => item.BaseItemIndex == pumpkin);
    }

    [Fact]
    public async Task Only_the_trip_of_the_tutorial_is_free()
    {
        Do(player => player.Account.UnlockedExplorationRegions = [1]);
        long gems = Read(player => player.Account.gem);
        ExplorationInfo trip = await client.Call<ExplorationInfo>(SetOff, Trip(1, [Heroes[0]]));
        FinishExplorationRequestInfo home = new() { ExplorationId = trip.InstanceID, GemCost = 100 };
        ExplorationResultInfo result = await client.Call<ExplorationResultInfo>(Finish, home);
        // The offered 100 gems are not taken: a player with 500 gems who finds 5 must end with
        // 505, not 405.
        Assert.Equal((0, gems + result.RewardGem), (trip.UsedGold, Read(player => player.Account.gem)));
        Assert.True((await client.Call<ExplorationInfo>(SetOff, Trip(1, Heroes))).UsedGold > 0);
    }

    private static StartExplorationRequestInfo Trip(int index, List<long> heroes) => new() { ExplorationId = index, PartyMembers = heroes };
}
