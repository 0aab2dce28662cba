/*
 * Buys prizes with medals in the game room's clearing house and checks the price, the result
 * window, the daily count and what is left after a restart. Buy makes one whole purchase and RowOf
 * finds the row to press, both from a product number that counts from 1. The Prizes page must be
 * open before either is used.
 */
using static Quillmoor.Tests.JobSteps;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.GameRoomTests;

public sealed class ClearingHouseTests : GameRoomTest
{
    private const int HeroProduct = 6;

    [Fact]
    public void EachKindOfDrawIsPaidShownAndKeptAndTheLimitsEndAtMidnight()
    {
        int heroes = Game.PlayerData.HeroManager.AllHiredHeroes.Count;
        Open("Prizes");
        Buy<UiWinAmountOfGameRoomClearingHouseRewardGachaPopup>(2);
        Buy<UiWinPopupGameRoomClearingHouseMaterialGachaPopupResult>(4);
        Play("drag Prizes/Rows 0 800", "wait 2");
        Buy<UiWinPopUpCashShopHeroGachaResult>(HeroProduct);
        Buy<UiWinPopUpCashShopEquipGachaResult>(7);

        Kill(game);
        Assert.Equal(heroes + 1, Game.PlayerData.HeroManager.AllHiredHeroes.Count);
        Open("Prizes");
        Play("drag Prizes/Rows 0 800", "wait 2");
        Tap(RowOf(HeroProduct).PurchaseButton);
        Dismiss(ConstString.UI_GameRoom_ShopDailyPurchaseCountOver);

        // These hours carry the clock past midnight, so the hero that was just refused can be
        // bought again.
        Play("skip 14h", "wait 2");
        Assert.Equal("0/1", RowOf(HeroProduct).DailyCntLabel.Text);
        Buy<UiWinPopUpCashShopHeroGachaResult>(HeroProduct);
    }

    /// <summary>
    /// Works only for a product not yet bought that day, as the count must read 1/ afterwards.
    /// Product 6 is SpecList[5] and the row whose ItemIndex is 5.
    /// </summary>
    private static void Buy<TResult>(int product) where TResult : UiWindow
    {
        long medals = Medals;
        Tap(RowOf(product).PurchaseButton);
        Play("tap UiWinSimpleConfirmUseMedal/OK", $"tap {typeof(TResult).Name}/OK", "wait 1");
        Assert.Equal(medals - Game.ArcadeShopDataSpec.SpecList[product - 1].Price, Medals);
        Assert.StartsWith("1/", RowOf(product).DailyCntLabel.Text);
    }

    private static UiGameRoomClearingHouseItem RowOf(int product) =>
        Window<UiWinGameRoom>().Owner.FindAll<UiGameRoomClearingHouseItem>().Single(row => row.ItemIndex == product - 1);
}
