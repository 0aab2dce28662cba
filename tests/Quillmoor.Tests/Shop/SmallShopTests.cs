/*
 * Buys from the lucky, honor, mimic and guild shops with in-game currencies and checks that the
 * goods are still there after a restart. The constructor starts the client, so a test only has to
 * enter with an account. The private Buy and Tile serve the lucky shop alone and work on whichever
 * of its tabs is selected; the other shops are driven by text commands.
 */
using Kestrom.Engine.Tests;
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.ShopTests;

public sealed class SmallShopTests : IDisposable
{
    private const string Shops = "tap MenuCategory_CashShop", Lucky = "tap MenuItem_LuckyShop", PayGems = "tap UiWinSimpleConfirmUseGem/OK";

    /// <summary>Far from the server, whose days the shops keep.</summary>
    private readonly DeviceSettings device = new("Asia/Seoul");

    /// <summary>
    /// Field initialisers run in textual order, so the game is made when the device's time zone is
    /// already set. Dispose takes the two down in reverse.
    /// </summary>
    private readonly PlayedGame game = new(patches: true);

    public SmallShopTests() => game.StartOn("device");

    private static PlayerData Player => Game.PlayerData;

    public void Dispose()
    {
        game.Dispose();
        device.Dispose();
    }

    [Fact]
    public void TheLuckyShopSellsEachKindOnItsDayAndClosesAtMidnight()
    {
        EnterAs("mid");
        Play(Shops, Lucky);
        Dismiss(UIWinLuckyShop.WhenItOpens);

        // The shop was still shut on entering; 22 hours later it is open, and it is created
        // directly instead of through the menu.
        Play("skip 22h");
        UIWinLuckyShop.Create();
        Buy(0);
        Play(PayGems, "tap UIWinPopUpLuckyShopGoodsGained/OK");
        Until(() => Tile(0).Fader.Active);
        // A sold tile can still be tapped, but the tap brings a message instead of the question
        // about gems.
        Buy(0);
        Dismiss(ConstString.UI_LuckyShop_AlreadyBought);

        // From here on the same indices mean other goods, because Tile looks in the selected tab.
        Play("tap Packages tab/Picture");
        long gold = Player.AccountData.GoldCount;
        Buy(0);
        Play(PayGems, "tap WinAmountOfGoodsGained/OK", "expect Packages/Left/Count 2 left");
        Assert.InRange(Player.AccountData.GoldCount - gold, 5000, 200_000);
        Buy(1);
        Play(PayGems, "tap UIWinPopUpLuckyShopGoodsGained/OK");
        Buy(3);
        Dismiss(ConstString.UI_UnavailableRefillArenaTicket);
        // Marks the name as changed just now, so that item 5 is refused with the number of days
        // for which names are blocked.
        Player.AccountData.UserName_Timestamp = TimeManager.Now;
        Play("tap Equipment tab/Picture", "tap Packages tab/Picture", "drag Packages/View 0 600");
        Buy(5);
        Dismiss(string.Format(ConstString.UI_UserNameBlockDescriptionLabel, SharedConstants.ChangeNameBlockTimeDay));

        game.StartOn("device");
        EnterAgain();
        Play(Shops, Lucky, "wait Equipment/Product");
        Assert.Equal((true, ConstString.UI_LuckyShop_AlreadyBought), (Tile(0).Fader.Active, Tile(0).FaderLabel.Text));
        Buy(1);
        // The question is left open on purpose: 22 + 16 = 38 skipped hours after the start the
        // shop closes, and both the question and the shop window must go.
        Play("wait UiWinSimpleConfirmUseGem", "skip 16h", "gone UiWinSimpleConfirmUseGem");
        Dismiss(UIWinLuckyShop.WhenItOpens);
        Assert.Null(Stack.FindWindow<UIWinLuckyShop>());
    }

    [Fact]
    public void HonorGuildAndMimicShopsDeliverWhatLastsOverARestart()
    {
        // Extending the miscellaneous bag by minus its own size leaves it with no room: n - n = 0.
        game.EnterAs(AccountPreset.Late, (realm, player) =>
            realm.Inventory.Extend(player, InventoryType.Miscellaneous, -realm.Inventory.SizeOf(player, InventoryType.Miscellaneous)));
        int heroes = Player.HeroManager.AllHiredHeroes.Count, pieces = Player.InventoryData.EquipItemList.Count;
        Play(Shops, "tap MenuItem_HonorShop", "tap UIWinHonorShop/Buy", "tap UiWinSimpleConfirmUseMileage/OK");
        // "Again" buys a second time from the result window, which makes the two heroes counted at
        // the end. The mimic shop below is used once, for one piece of equipment.
        Play("wait Again 30", "tap Again", "tap UiWinSimpleConfirmUseMileage/OK", "wait Again 30", "tap UiWinPopUpCashShopHeroGachaResult/OK");
        Play("tap UIWinHonorShop/Close", "open UiWinInfiniteShop", "tap UiWinInfiniteShop/Buy", "tap UiWinSimpleConfirmUseMimicCoin/OK");
        Play("wait Again 30", "tap UiWinPopUpInfiniteShopGachaResult/OK", "tap UiWinInfiniteShop/Close");

        Play("tap MenuCategory_Guild", "tap Guild shop", "wait UiWinGuildShop");
        Play("tap UiWinGuildShop/Buy", "tap UiWinSimpleConfirmUseGuildPoint/OK", "wait UiWinSimpleNotification/OK", "wait 0.2");
        AssertGuildPoints();
        Play("tap UiWinSimpleNotification/OK", "tap UiWinGuildShop/Buy", "wait UiWinSimpleConfirmUseGuildPoint");
        // Refused only once the question is up, so the second purchase is confirmed while guild
        // data cannot be fetched. A minute after the rule is lifted the panel must agree with the
        // server again.
        game.Proxy.Refuse("/guild/getinfo", ServerFailureType.CouchbaseLockFailed);
        Play("tap UiWinSimpleConfirmUseGuildPoint/OK", "wait 1");
        game.Proxy.ClearRules();
        Play("skip 1m", "wait 1");
        AssertGuildPoints();

        game.StartOn("device");
        EnterAgain();
        Assert.Equal((heroes + 2, pieces + 1), (Player.HeroManager.AllHiredHeroes.Count, Player.InventoryData.EquipItemList.Count));
    }

    /// <summary>
    /// Compares the server's own figure with the one the top panel holds, so a client that merely
    /// subtracts the wrong price is caught.
    /// </summary>
    private void AssertGuildPoints() =>
        game.OnServer((realm, player) => Assert.Equal(realm.Guilds.Of(player)!.Points, MainTopPanel.Instance.RealGuildPoint));

    /// <summary>
    /// Waits for the window, then picks the page by the selected tab: 0 is equipment, anything else
    /// packages.
    /// </summary>
    private static UILuckyShopItem Tile(int index)
    {
        UIWinLuckyShop shop = Await<UIWinLuckyShop>();
        UIWinLuckyShopPage page = shop.TabController.SelectedTabIndex == 0 ? shop.EquipTab : shop.PackageTab;
        return page.ProductList.FindRow<UILuckyShopItem>(row => row.ItemIndex == index)!;
    }

    private static void Buy(int index)
    {
        Play("wait UIWinLuckyShop/Product", "wait 1");
        Tap(Tile(index).PurchaseButton);
    }
}
