/*
 * Builds the gold page and fills it with the gold products whose sort number isn't 0, resetting
 * the scroll at each refresh.
 */
namespace Quillmoor;

public sealed class UiWinCashShopGoldChargeShopPage : UiWinCashShopPage
{
    public static SceneObject Build() => ListPage("Gold", new UiWinCashShopGoldChargeShopPage());

    public void Refresh() => Fill(
        ProductList, Game.CashShopSpecManager.GetProductList(CashShopType.GoldShop).Where(product => product.SortNumber != 0), resetScroll: true);
}
