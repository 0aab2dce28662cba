/*
 * Builds the gem page and fills it with daily and gem products, after dropping one side of each
 * pair of discounted and ordinary product. Refresh makes that choice from the events and purchase
 * counts at the time of the call, so the page stays as it was until Refresh runs again.
 */
namespace Quillmoor;

/// <summary>Gems at once and by the day. A discounted product takes the place of the ordinary one as long as it can be bought.</summary>
public sealed class UiWinCashShopGemChargeShopPage : UiWinCashShopPage
{
    public static SceneObject Build() => ListPage("Gems", new UiWinCashShopGemChargeShopPage());

    public void Refresh(bool resetScroll)
    {
        CashShopSpecManager shop = Game.CashShopSpecManager;
        List<CashShopSpec> gems = shop.GetProductList(CashShopType.GemShop);
        List<CashShopSpec> discounts = gems.FindAll(IsDiscount).FindAll(CanBuyDiscount);
        // A discount goes when it can't be bought. An ordinary product goes when its ID occurs
        // inside the ID of a discount that stays.
        gems.RemoveAll(product => IsDiscount(product)
            ? !discounts.Contains(product)
            : discounts.Exists(discount => discount.PurchaseProductID.Contains(product.PurchaseProductID, StringComparison.Ordinal)));
        // A sort number of 0 keeps a product off the page.
        Fill(ProductList, shop.GetProductList(CashShopType.DailyShop).Concat(gems).Where(product => product.SortNumber != 0), resetScroll);
    }

    private static bool IsDiscount(CashShopSpec product) =>
        product.PurchaseProductID.Contains(SharedConstants.EventGemProductPostfix, StringComparison.Ordinal);

    /// <summary>
    /// With a limit of 3, a count of 2 still passes and a count of 3 doesn't.
    /// </summary>
    private static bool CanBuyDiscount(CashShopSpec product) => CashShopDataManager.IsActive(LimitedEventType.CashDiscount)
        && CommonCalculator.GetCashDiscountProductPurchaseCount(Game.PlayerData.AccountData.BoughtDiscounts.Counts, product.UniqueIndex)
        < CommonCalculator.GetCashDiscountProductPurchaseLimit(Game.EventInfo, product);
}
