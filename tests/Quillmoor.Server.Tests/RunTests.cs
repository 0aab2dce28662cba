/*
 * Follows a dungeon run from Enter to its end. Its heroes are busy until Return hands the run back
 * or a new entry takes its place; deaths are reported through the client, as the game does it, and
 * Rebirth or Retry let a fallen party go on. Enter and GiveUp are the steps that the tests share.
 */
namespace Quillmoor.Server.Tests;

public sealed class RunTests : RealmTest
{
    private const PartyType Mode = PartyType.ScenarioDungeon;

    [Fact]
    public async Task A_run_outlives_a_restart_holds_its_heroes_and_pays_once()
    {
        Run run = Enter();
        await Restart();

        Assert.True((await client.Call<AccountInfo>("/account/retrieve")).HasUnfinishedDungeonRecord);
        AssertRefused(ServerFailureType.BusyHero, player => Realm.Roster.Idle(player, run.Members[0]));
        // The wrong mode gets nothing and must not use up the run, since the next line still gets
        // it.
        Assert.Null(Read(player => Realm.Runs.Return(player, PartyType.WeeklyDungeon, run.Id)));
        Assert.False(Read(player => Realm.Runs.Return(player, Mode, run.Id))!.IsDefeated());
        // The run is over after the first return, so there is nothing to be paid for again.
        Assert.Null(Read(player => Realm.Runs.Return(player, Mode, run.Id)));
        Assert.Empty(Read(Realm.Roster.Busy));
    }

    [Fact]
    public async Task A_fallen_party_is_reborn_at_our_price_and_once_until_it_begins_anew()
    {
        Run run = Enter();
        int price = Realm.Tables.Constants.AllRebirthGemCost;
        // One hero is reported twice, and the player's number belongs to no hero. Only one death
        // counts, so the party hasn't fallen and can't be reborn yet.
        foreach (long hero in (long[])[run.Members[0], run.Members[0], userId])
            await client.Call<object>("/dungeonherodeath/singlehero", new DungeonHeroDeathInfo { PartyType = Mode, PartyID = run.Id, HeroID = hero });
        AssertRefused(ServerFailureType.InvalidOperation, player => Realm.Runs.Rebirth(player, Mode, run.Id, price));

        await GiveUp(run);
        // The price sent along has to match the server's own, so 1 gem isn't enough.
        AssertRefused(ServerFailureType.InvalidMoneyAmount, player => Realm.Runs.Rebirth(player, Mode, run.Id, 1));
        Do(player => Realm.Runs.Rebirth(player, Mode, run.Id, price));
        await GiveUp(run);
        AssertRefused(ServerFailureType.InvalidOperation, player => Realm.Runs.Rebirth(player, Mode, run.Id, price));
        // Only one rebirth has been paid for by now; the refused ones cost nothing. Giving up
        // twice has added no deaths to the one reported.
        Assert.Equal((300 - price, 1), Read(player => (player.Account.gem, player.Account.MissionStates["DeadHeroCount"])));
        Assert.False(Read(Realm.Runs.Retry).IsDefeated());
        await GiveUp(run);
        // Retry has begun the run anew, so the same price buys a rebirth once more.
        Do(player => Realm.Runs.Rebirth(player, Mode, run.Id, price));
    }

    [Fact]
    public void A_new_entry_ends_the_old_run_unless_it_is_refused()
    {
        Run old = Enter();
        // These heroes are still out in the old run, yet the failure is about stamina: a run that
        // is about to be replaced doesn't make them busy.
        AssertRefused(ServerFailureType.NotEnoughStamina, player => Realm.Runs.Enter(player, Mode, "", old.Members, stamina: 1000, helpItem: 0));
        // Wood is an item, but none that can be taken along as help.
        AssertRefused(ServerFailureType.InvalidItemId, player => Realm.Runs.Enter(player, Mode, "", old.Members, stamina: 0, helpItem: 500001));
        Enter();
        Assert.Null(Read(player => Realm.Runs.Return(player, Mode, old.Id)));
    }

    private Run Enter()
    {
        // Leaves the other heroes at home, and is the same pair each time.
        List<long> party = Heroes[..2];
        return Read(player => Realm.Runs.Enter(player, Mode, "Cave_Easy_01", party, stamina: 3, helpItem: 0));
    }

    private Task<object> GiveUp(Run run) =>
        client.Call<object>("/dungeonherodeath/allhero", new DungeonHeroDeathAllInfo { PartyType = Mode, PartyID = run.Id });
}
