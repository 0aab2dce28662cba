/*
 * Checks that sweeping a cleared stage with tickets pays gold, items and player experience per
 * ticket, takes the stamina and the tickets, and leaves the account untouched when it is refused.
 */
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Tests;

public sealed class DungeonTicketTests : RealmTest
{
    private const string Sweep = "/scenariodungeon/useticket", Stage = "Cave_Easy_01";
    private const int Ticket = SharedConstants.DungeonTicketBaseIndex, Owned = 30;

    [Fact]
    public async Task Each_ticket_pays_a_clear_except_the_heroes_experience()
    {
        Prepare();
        (long gold, int stamina) = Read(player => (player.Account.gold, player.Account.stamina));
        var stage = Realm.Tables.ScenarioStages[Stage];
        var sweep = await client.Call<ScenarioDungeonUseTicketPermitInfo>(Sweep, Request(Stage, 3));

        Assert.Equal(3, sweep.ItemRewards.Count);
        Assert.Equal(
            (gold + 3 * stage.RewardGold, stamina - 3 * stage.RequireActingpower, 3L * stage.PlayerExpReward, Owned - 3),
            Read(player => (player.Account.gold, player.Account.stamina, player.Account.exp, Realm.Inventory.Count(player, Ticket))));
        // Player experience rose above, but the heroes gain nothing from a sweep.
        Assert.Equal(0, Read(player => player.Heroes.Sum(hero => hero.CurrentExp)));
    }

    [Fact]
    public async Task A_sweep_needs_a_cleared_stage_its_tickets_and_their_stamina()
    {
        Prepare();
        string before = Snapshot();
        Assert.Equal(ScenarioDungeonStageNotCleared, await client.Fail(Sweep, Request("Cave_Easy_02", 1)));
        // All 30 tickets are there, so it is the stamina that falls short.
        Assert.Equal(NotEnoughStamina, await client.Fail(Sweep, Request(Stage, Owned)));
        // One ticket more than owned would lack stamina as well, yet the tickets are named: their
        // count is checked first. Zero, negative and huge counts get the same answer.
        foreach (int count in (int[])[-1, 0, Owned + 1, int.MaxValue])
            Assert.Equal(ScenarioDungeon_NotEnoughTicket, await client.Fail(Sweep, Request(Stage, count)));
        Assert.Equal(before, Snapshot());
    }

    private static ScenarioDungeonUseTicketInfo Request(string stage, int count) => new() { TargetStageSpec = stage, TicketCount = count };

    /// <summary>
    /// Clears the stage directly in the account and grants the tickets, the two conditions that a
    /// sweep needs besides stamina.
    /// </summary>
    private void Prepare() => Do(player =>
    {
        player.Account.ClearedScenarioDungeonStageNames.Add(Stage);
        Realm.Rewards.Grant(player, new() { Items = Realm.Rewards.Make(Ticket, Owned) });
    });
}
