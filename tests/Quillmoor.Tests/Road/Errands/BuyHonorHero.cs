/*
 * Opens the honor shop and buys the dearest hero whose price the account's Mileage covers.
 */
namespace Quillmoor.Tests.Road;

/// <summary>Buys the best hero that the honor points are enough for.</summary>
internal sealed class BuyHonorHero : IErrand
{
    public bool TryRun(Innkeeper player)
    {
        bool isBought = false;
        player.Step(() =>
        {
            Hand.Open(MenuCategoryType.CashShop, MenuItemType.HonorShop);
            UIHonorShopItem? best = Scene.FindAll<UIHonorShopItem>()
                .Where(tile => tile.Spec!.Price <= PlayedGame.Account.Mileage).MaxBy(tile => tile.Spec!.Price);
            // With nothing affordable the step ends early, and isBought stays false to tell the
            // caller that the errand did nothing.
            if (best is null) return;
            Hand.Press(best, "Buy");
            Hand.Agree();
            isBought = true;
        });
        return isBought;
    }
}
