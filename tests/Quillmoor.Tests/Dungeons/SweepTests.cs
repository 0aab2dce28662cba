/*
 * Tests the clearing of a stage by tickets instead of by fighting: the price, the loot, the
 * refusals and the offer of packages. Most tests go through Begin, which sets tickets and stamina
 * on the server's side during login and opens the party screen; they then press its buttons and
 * read the windows, the account and the inventory. The count of requests to the sweep's address
 * shows whether a refusal came before anything was sent.
 */
using static Quillmoor.Tests.DungeonsTests.PartyScreen;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.DungeonsTests;

public sealed class SweepTests : IDisposable
{
    private const string Sweep = "/useticket", Confirm = "UiWinSimpleConfirmUseDungeonTicket/OK", Close = "UiWinPopupDungeonTicketResult/OK";

    private readonly PlayedGame game = new();

    private static int Tickets => Game.PlayerData.InventoryData.GetMiscItemTotalCount(SharedConstants.DungeonTicketBaseIndex);

    public void Dispose() => game.Dispose();

    [Fact]
    public void TenTicketsBringTenClearsAndALevel()
    {
        // Ten clears cost 10 tickets and 30 stamina, so 3 stamina each. Of 12 tickets 2 are left,
        // and 41 stamina is enough.
        Begin(tickets: 12, stamina: 41);
        long gold = PlayedGame.Account.GoldCount;
        Press("TenTickets");
        UiWinSimpleConfirmUseDungeonTicket question = Window<UiWinSimpleConfirmUseDungeonTicket>();
        Assert.Equal((10, 30), (question.Cost.Amount, question.StaminaCost.Amount));
        Press(Confirm);
        UiWinPopupDungeonTicketResult result = Window<UiWinPopupDungeonTicketResult>();
        // Escape comes while the result is still being shown, and must not close the window.
        Play("key Escape");
        Assert.True(result.IsInStack);

        Until(() => !result.IsShowingResult);
        List<List<ItemInfo>> loot = [.. result.RewardContent.GetItemDataDirectly()!.Cast<List<ItemInfo>>()];
        Assert.Equal(10, loot.Count);
        // Each row shows a kind of item once, however often it was found, in the order of the loot
        // that the row's index points to.
        Assert.All(result.RewardContent.GetItemList(), row => Assert.Equal(
            loot[row.ItemIndex].Select(item => item.BaseItemIndex).Distinct(),
            row.Owner.FindAll<StandardIconHandler>().Select(icon => icon.TargetItemData!.BaseItemIndex)));
        Assert.Equal(gold + 10 * Game.ScenarioDungeonStageSpec[FirstStage].RewardGold, PlayedGame.Account.GoldCount);
        Assert.True(PlayedGame.Account.AccountLevel > 1);
        Press(Close);
        Play("expect Tickets/Owned 2");
        // A new start and login read the tickets afresh, so the 2 that are left are not just the
        // running client's own count.
        game.StartOn("device");
        EnterAgain();
        Assert.Equal(2, Tickets);
    }

    /// <summary>
    /// At 3 stamina a clear, 10 stamina allows 3 clears, so 2 of 5 tickets stay. With 41 stamina
    /// the tickets are the limit, and both are used.
    /// </summary>
    [Theory]
    [InlineData(5, 10, 2)]
    [InlineData(2, 41, 0)]
    public void AllTicketsAreAsManyAsTheStaminaAllows(int tickets, int stamina, int left)
    {
        Begin(tickets, stamina);
        Press("AllTickets", Confirm);
        Until(() => !Window<UiWinPopupDungeonTicketResult>().IsShowingResult);
        Assert.Equal(left, Tickets);
    }

    /// <summary>
    /// The last number is the whole need, not the gap: 10 tickets for 9 owned, 30 stamina for 29.
    /// AllTickets names the need of a single clear, which is 1 ticket or 3 stamina.
    /// </summary>
    [Theory]
    [InlineData(9, 41, "TenTickets", false, 10)]
    [InlineData(0, 2, "AllTickets", false, 1)]
    [InlineData(10, 29, "TenTickets", true, 30)]
    [InlineData(5, 2, "AllTickets", true, 3)]
    public void WhatIsLackingIsNamed(int tickets, int stamina, string button, bool lacksStamina, int needed)
    {
        Begin(tickets, stamina);
        // The expected text is taken from a popup made directly with the needed amount. It is
        // closed before the button is pressed, so that the second reading comes from the button's
        // own popup. No sweep may have been requested by then.
        if (lacksStamina) CommonProcedure.CreateNotEnoughStaminaPopUp(needed);
        else CommonProcedure.CreateNotEnoughDungeonTicketPopup(needed);
        Rest();
        string expected = Window<UiPopUp>().MessageLabel.Text;
        Play("key Escape");

        Press(button);
        Assert.Equal((expected, 0), (Window<UiPopUp>().MessageLabel.Text, game.Proxy.Count(Sweep)));
    }

    [Fact]
    public void WhoIsOutOfTicketsIsOfferedThePackagesThatHoldSome()
    {
        game.StartOn("device");
        EnterAs("mid");
        CommonProcedure.CreateNotEnoughDungeonTicketPopup(1);
        Play("tap UiWinSimpleConfirm/OK", "wait UiWinPackagePurchaseLargeItemNA", "wait 1");
        UILargePackageInfoUpdatorNA package = Window<UiWinPackagePurchaseLargeItemNA>().Package1;
        Assert.True(package.Dungeon_TicketLabel.Owner.ActiveInTree);
        Play("key Escape", "gone UiWinPackagePurchaseLargeItemNA");
    }

    private void Begin(int tickets, int stamina)
    {
        game.StartOn("device");
        game.EnterAs(AccountPreset.New, (realm, player) =>
        {
            player.Account.ClearedScenarioDungeonStageNames.Add(FirstStage);
            player.Account.UnlockedScenarioDungeonStageNames.Add("Cave_Easy_02");
            // Stamina is set by paying off the surplus, so the wanted amount must not be above
            // what the new account starts with.
            realm.Wallet.Pay(player, CostType.Stamina, player.Account.stamina - stamina);
            realm.Rewards.Grant(player, new() { Items = realm.Rewards.Make(SharedConstants.DungeonTicketBaseIndex, tickets) });
        });
        EmptyTheInn();
        Open();
    }
}
