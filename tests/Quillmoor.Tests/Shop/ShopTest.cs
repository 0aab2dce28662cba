/*
 * Gives shop tests a played game and the steps they share: entering, finding a store tile by its
 * index, buying from it and restarting. Enter has to come first, since Restart goes back in with
 * the account that it left on the device.
 */
using static Quillmoor.Tests.PlayedGame;

namespace Quillmoor.Tests.ShopTests;

/// <summary>The account "mid", with 1,200 gems, before the shop.</summary>
public abstract class ShopTest : IDisposable
{
    /// <summary>Days from the start of a played game.</summary>
    protected const int ToSummoningSale = 10, ToGemWeekend = 17, ToMarketDays = 24;

    protected const long Gems = 1200;

    protected readonly PlayedGame game = new();

    protected static AccountData Account => PlayedGame.Account;

    public void Dispose()
    {
        game.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// Null when no tile on show carries the index, which tests use to prove that a product is
    /// absent.
    /// </summary>
    protected static UICashShopItem? Tile(int index) =>
        Window<UiWinCashShop>().Owner.FindAll<UICashShopItem>().Find(tile => tile.ConnectedData?.Spec.UniqueIndex == index);

    protected static void Buy(int index)
    {
        Await<UiWinCashShop>();
        Tap(Tile(index)!.PurchaseButton);
    }

    protected void Enter(int daysLater = 0)
    {
        // Skipped before the client starts, so that it logs in on the later day.
        game.Clock.Skip(TimeSpan.FromDays(daysLater));
        game.StartOn("device");
        EnterAs("mid");
        EmptyTheInn();
    }

    protected void Restart()
    {
        game.StartOn("device");
        EnterAgain();
    }
}
