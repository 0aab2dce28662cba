/*
 * Runs a wave dungeon from entry through saved progress to the returned record, and checks that
 * the server trusts its own state over the client's claims. Enter hires a full party through
 * Gather and yields the id of the run, which Progress and Return have to quote. The party field is
 * shared by the request builders, so Gather must have run before any of them is used.
 */
namespace Quillmoor.Server.Tests;

public sealed class InfiniteDungeonTests : RealmTest
{
    private const string Stage = "MimicCellar_01";

    /// <summary>
    /// Empty until Gather fills it, and replaced by new heroes at each further Enter.
    /// </summary>
    private List<long> party = [];

    [Fact]
    public async Task A_run_goes_on_from_its_last_save_after_a_restart_and_its_record_counts_once()
    {
        long run = await Enter(helpers: 2);
        InfiniteDungeonProgressInfo saved = Progress(run, wave: 5, score: 300);
        await client.Call<object>("/infinitedungeon/saveprogress", saved);
        // Neither this save nor the next is refused, but neither counts: one claims too many
        // points for its wave, the other names a different run. The resumed run still stands at
        // wave 5 with 300 points.
        await client.Call<object>("/infinitedungeon/saveprogress", Progress(run, wave: 6, score: 1_000_000));
        await client.Call<object>("/infinitedungeon/saveprogress", Progress(run - 1, wave: 10, score: 500));
        await Restart();
        RetryDungeonInfo resumed = await client.Call<RetryDungeonInfo>("/retrydungeon/retry");
        Assert.Equal((RetryDungeonType.InfiniteDungeon, 5, 300, 1),
            (resumed.Type, resumed.ReachedWaveCount, resumed.EarnedScore, resumed.InfiniteRound));
        Assert.Equal(party, resumed.PartyMembers);
        Assert.Equal(party[^2..], resumed.SkipWaveMembers);
        Assert.Equal(saved.CurrentHPs, resumed.CurHPs);
        Assert.Equal(saved.HeroesInBattle, resumed.HeroesInBattle);

        // Returning twice is allowed, but the second, better result is dropped and the first
        // cleared time stays.
        InfiniteDungeonReturnPermitInfo first = await Return(run, wave: 7, score: 400), second = await Return(run, wave: 9, score: 600);
        Assert.Equal(first.ClearedTime, second.ClearedTime);
        // The record is filed under round 1, in which the run was entered, although the return
        // names round 3.
        Assert.True(second.StatusInfo is { MaxWave: 7, Records: { Count: 1 } records } && records[1] is { Wave: 7, Score: 400 });
        // After the return the heroes are free again, or they could not enter round 2 below.
        Assert.Empty(Read(Realm.Roster.Busy));
        Assert.Equal(ServerFailureType.InfiniteDungeon_AlreadyPlayed, await client.Fail("/infinitedungeon/enter", Entry(round: 1)));
        await client.Call<InfiniteDungeonEnterPermitInfo>("/infinitedungeon/enter", Entry(round: 2));
    }

    /// <summary>
    /// The rows are far too many points for 3 waves, a wave that is too high, negative points and a
    /// negative wave.
    /// </summary>
    [Theory]
    [InlineData(3, 100_000)]
    [InlineData(51, 100)]
    [InlineData(3, -1)]
    [InlineData(-1, 0)]
    public async Task A_record_that_the_waves_cannot_give_is_refused_and_the_run_stays_open(int wave, int score)
    {
        long run = await Enter();
        Assert.Equal(ServerFailureType.InvalidOperation, await client.Fail("/infinitedungeon/return", Record(run, wave, score)));
        Assert.Equal(3, (await Return(run, wave: 3, score: 60)).StatusInfo.MaxWave);
    }

    [Fact]
    public async Task What_the_client_names_is_not_believed()
    {
        Gather();
        InfiniteDungeonEnterInfo strangers = Entry(), round = Entry(round: 4), stage = Entry();
        // An id just below the party's first one, so a helper who is not a member of the party.
        strangers.SkipWaveMembers = [party[0] - 1];
        stage.TargetStageSpec = "Cave_Easy_01";
        foreach (InfiniteDungeonEnterInfo entry in new[] { strangers, round, stage })
            Assert.NotEqual(default, await client.Fail("/infinitedungeon/enter", entry));

        ItemGenSpecManager items = Realm.Tables.Items;
        int potion = items.GetAllIItemSpecs().First(item => item.ItemSubCategory == ItemSubCategory.CombatConsumable).UniqueIndex;
        // Puts a single potion in the inventory, so that the second use within the run has to
        // fail.
        Do(player => Realm.Inventory.Add(player, items.CreateVanillaItem(potion, fromGacha: false)!.Pack()));
        // Outside a run the item is refused and must not be used up, since it still works after
        // entering.
        Assert.Equal(ServerFailureType.Dungeon_WrongParty, await client.Fail("/infinitedungeon/usehelpitem", potion));
        await Enter();
        await client.Call<object>("/infinitedungeon/usehelpitem", potion);
        Assert.NotEqual(default, await client.Fail("/infinitedungeon/usehelpitem", potion));
    }

    private static InfiniteDungeonReturnInfo Record(long run, int wave, int score) =>
        new() { PartyID = run, Round = 3, Record = new() { Wave = wave, Score = score } };

    /// <summary>The inn gets as many heroes as the endless dungeon takes.</summary>
    private void Gather()
    {
        Do(player =>
        {
            foreach (HeroSpec kind in Realm.Tables.Heroes.CollectableHeroSpecs.Where(kind => kind.EvolutionLevel == 0).Take(InfiniteRules.PartySize))
                Realm.Roster.Hire(player, kind);
        });
        // Relies on newly hired heroes standing at the end of the list, so the last ones are those
        // hired just now.
        party = Heroes[^InfiniteRules.PartySize..];
    }

    private async Task<long> Enter(int helpers = 0)
    {
        Gather();
        return (await client.Call<InfiniteDungeonEnterPermitInfo>("/infinitedungeon/enter", Entry(helpers: helpers))).PartyID;
    }

    /// <summary>
    /// With 0 helpers the range party[^0..] is empty; with 2 it holds the last two members.
    /// </summary>
    private InfiniteDungeonEnterInfo Entry(int round = 1, int helpers = 0) =>
        new() { TargetStageSpec = Stage, PartyMembers = party, SkipWaveMembers = party[^helpers..], Round = round };

    /// <summary>
    /// The hit points run 0, 10, 20 and so on, so that a mixed-up order would show after resuming.
    /// </summary>
    private InfiniteDungeonProgressInfo Progress(long run, int wave, int score) => new()
    {
        PartyID = run,
        PartyMembers = party,
        CurrentHPs = [.. party.Select((_, index) => index * 10)],
        HeroesInBattle = party[..5],
        ReachedWaveCount = wave,
        EarnedScore = score,
    };

    private Task<InfiniteDungeonReturnPermitInfo> Return(long run, int wave, int score) =>
        client.Call<InfiniteDungeonReturnPermitInfo>("/infinitedungeon/return", Record(run, wave, score));
}
