/*
 * Gives the pages of the cash shop a common frame: ListPage builds a page around one list of
 * UICashShopItem tiles, and Fill turns products into the data that those tiles draw. ListPage is
 * what sets ProductList, so a page has to be built through it before Refresh.
 */
namespace Quillmoor;

/// <summary>A page of the cash shop with its list of products.</summary>
public abstract class UiWinCashShopPage : SceneComponent
{
    public const int Width = Kit.SheetWidth;
    protected const int ListHeight = 940;

    private const int PageY = -52;

    public AdvenceListContent ProductList;

    protected static SceneObject Page(string name, UiWinCashShopPage page, params ReadOnlySpan<SceneObject> contents) =>
        Kit.Page(name, contents).At(0, PageY).With(page);

    protected static SceneObject ListPage(string name, UiWinCashShopPage page) =>
        Page(name, page, CashShopTile.List("Products", ListHeight, UICashShopItem.Build(Tone.Honey), out page.ProductList));

    /// <summary>
    /// The sort is stable, so products with equal sort numbers keep the caller's order.
    /// </summary>
    public static void Fill(AdvenceListContent list, IEnumerable<CashShopSpec> products, bool resetScroll) =>
        list.SetData([.. products.OrderBy(product => product.SortNumber).Select(product => new UICashShopItem.Data(product))], resetScroll);
}
