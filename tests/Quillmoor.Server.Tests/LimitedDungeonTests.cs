namespace Quillmoor.Server.Tests;

/// <summary>The daily, guerrilla and event dungeons. The clock begins on a Monday, the first of the guerrilla event's three days.</summary>
public sealed class LimitedDungeonTests : RealmTest
{
    private const string Daily = "/weeklydungeon", Guerrilla = "/guerrilladungeon", Event = "/eventdungeon";
    private const string Monday = "DailyMonday_Easy", Goblins = "GoblinGold_Easy", Frost = "Gorvath_Easy";
    private const int DaysToHotTime = 2, DaysToVisitor = 3;

    [Theory]
    [InlineData(Daily, Monday, 0, PartyType.WeeklyDungeon, RetryDungeonType.WeeklyDungeon, 1120)]
    [InlineData(Guerrilla, Goblins, 0, PartyType.GuerrillaDungeon, RetryDungeonType.GuerrillaDungeon, 4000)]
    [InlineData(Event, Frost, DaysToVisitor, PartyType.EventDungeon, RetryDungeonType.EventDungeon, 900)]
    public async Task A_run_outlives_a_restart_and_pays_once_and_only_for_a_clear(
        string mode, string stage, int days, PartyType party, RetryDungeonType kind, int gold)
    {
        Find(1);
        await Pass(days);
        long lost = await Enter(mode, stage);
        await client.Call<object>("/dungeonherodeath/allhero", new DungeonHeroDeathAllInfo { PartyType = party, PartyID = lost });
        Assert.Equal(0, await Return(mode, lost));

        long id = await Enter(mode, stage);
        await Restart();
        RetryDungeonInfo resumed = await client.Call<RetryDungeonInfo>("/retrydungeon/retry");
        Assert.Equal((id, kind, stage), (resumed.PartyID, resumed.Type, resumed.TargetStageSpec));
        Assert.Equal(Heroes, resumed.PartyMembers);
        Assert.Equal([0, gold, 0], [await Return(mode, id + 1), await Return(mode, id), await Return(mode, id)]);
        Assert.Equal(ServerFailureType.Dungeon_NoRecordToRetry, await client.Fail("/retrydungeon/retry"));
    }

    [Theory]
    [InlineData(Daily, "DailyTuesday_Easy", 0, ServerFailureType.WeeklyDungeon_InvalidDay)]
    [InlineData(Guerrilla, "GoblinGold_Hard", 0, ServerFailureType.GuerrillaDungeon_NotOpenedDungeon)]
    [InlineData(Guerrilla, Goblins, DaysToVisitor, ServerFailureType.GuerrillaDungeon_NotOpenedEvent)]
    [InlineData(Event, Frost, 0, ServerFailureType.EventDungeon_InvalidStage)]
    [InlineData(Event, "Summer_Easy", DaysToVisitor, ServerFailureType.EventDungeon_InvalidStage)]
    public async Task A_stage_that_is_not_on_offer_is_refused(string mode, string stage, int days, ServerFailureType failure)
    {
        Find(1);
        await Pass(days);
        Assert.Equal(failure, await client.Fail(mode + "/enter", Entry(stage)));
    }

    [Fact]
    public async Task Daily_clears_are_refilled_once_for_gems_and_again_by_midnight()
    {
        Assert.Equal(ServerFailureType.WeeklyDungeon_InvalidDay, await client.Fail(Daily + "/reset"));
        await UseUp(Daily, Monday, ServerFailureType.WeeklyDungeon_ReachedMaxEntranceCount);
        long gems = Read(player => player.Account.gem);
        await client.Call<object>(Daily + "/reset");
        Assert.Equal(gems - Realm.Tables.Constants.DailyDungeonResetGemCost, Read(player => player.Account.gem));
        await UseUp(Daily, Monday, ServerFailureType.WeeklyDungeon_ReachedMaxEntranceCount);
        Assert.Equal(ServerFailureType.WeeklyDungeon_AlreadyRefreshed, await client.Fail(Daily + "/reset"));

        await Pass(days: 7);
        await UseUp(Daily, Monday, ServerFailureType.WeeklyDungeon_ReachedMaxEntranceCount);
        await client.Call<object>(Daily + "/reset");
    }

    [Fact]
    public async Task Guerrilla_clears_are_limited_but_in_the_hot_time_which_doubles_the_gold()
    {
        const int hotClears = 4;
        Find(Realm.Tables.Constants.MaxGuerrillaDungeonClearCount * DaysToHotTime + hotClears);
        for (int day = 0; day < DaysToHotTime; day++)
        {
            await UseUp(Guerrilla, Goblins, ServerFailureType.GuerrillaDungeon_ClearCountLimited);
            await Pass(days: 1);
        }

        for (int clear = 0; clear < hotClears; clear++) Assert.Equal(8000, await Return(Guerrilla, await Enter(Guerrilla, Goblins)));
        Assert.Equal(ServerFailureType.GuerrillaDungeon_NotOpenedDungeon, await client.Fail(Guerrilla + "/enter", Entry(Goblins)));
    }

    [Theory]
    [InlineData(DaysToHotTime, 4000)]
    [InlineData(DaysToHotTime + 1, 8000)]
    public async Task A_party_is_paid_by_the_day_on_which_it_set_out(int midnight, int gold)
    {
        Find(1);
        clock.Now = new DateTimeOffset(clock.Now.UtcDateTime.Date, TimeSpan.Zero).AddDays(midnight).AddMinutes(-1);
        await client.Login();
        long party = await Enter(Guerrilla, Goblins);
        clock.Now += TimeSpan.FromMinutes(2);
        await Restart();
        Assert.Equal(gold, await Return(Guerrilla, party));
    }

    [Fact]
    public async Task The_honor_world_is_not_entered_before_the_first_one_is_cleared() =>
        Assert.Equal(ServerFailureType.ScenarioDungeon_NotOpenedDungeon, await client.Fail("/honorscenario/enterworldfirst"));

    private void Find(int count) => Do(player => Realm.GuerrillaFinds.Add(player, Goblins, count));

    private async Task Pass(int days)
    {
        clock.Now += TimeSpan.FromDays(days);
        await client.Login();
    }

    private async Task UseUp(string mode, string stage, ServerFailureType then)
    {
        const int clearsADay = 3;
        for (int clear = 0; clear < clearsADay; clear++) await Return(mode, await Enter(mode, stage));
        Assert.Equal(then, await client.Fail(mode + "/enter", Entry(stage)));
    }

    // The three modes' requests have the same members.
    private WeeklyDungeonEnterInfo Entry(string stage) => new() { TargetStageSpec = stage, PartyMembers = Heroes };

    private async Task<long> Enter(string mode, string stage)
    {
        Do(player => Realm.Wallet.RefillStamina(player));
        return (await client.Call<WeeklyDungeonEnterPermitInfo>(mode + "/enter", Entry(stage))).PartyID;
    }

    /// <returns>The gold of the reply, which the account must have gained.</returns>
    private async Task<int> Return(string mode, long partyId)
    {
        long before = Read(player => player.Account.gold);
        int gold = (await client.Call<WeeklyDungeonReturnPermitInfo>(mode + "/return", new WeeklyDungeonReturnInfo { PartyID = partyId })).TotalGold;
        Assert.Equal(before + gold, Read(player => player.Account.gold));
        return gold;
    }
}
