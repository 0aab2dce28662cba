/*
 * Shows the items from a box with the card turning of its base class, with no bonus and no
 * sharing.
 */
namespace Quillmoor;

public sealed class UiWinPopUpInfiniteShopGachaResult : UiWinPopUpGachaResult
{
    /// <param name="productSpec">With it, the same box can be bought again.</param>
    public static UiWinPopUpInfiniteShopGachaResult Create(ItemInstance[] newItems, InfiniteShopSpec? productSpec)
    {
        UiWinPopUpInfiniteShopGachaResult window = Push<UiWinPopUpInfiniteShopGachaResult>();
        // Offered before Reveal, so the action is set by the time ShowButtons looks for it. A null
        // spec leaves the button out.
        if (productSpec is not null)
            window.OfferAgain(CostType.InfiniteCoin, productSpec.Price, () => InfiniteShopConfirmBuyingProcedure.ConfirmBuying(productSpec));
        window.Reveal(ConstString.UI_Gacha_NewItem, newItems.Select(GachaPrize.Of), lastIsBonus: false, shareType: null);
        return window;
    }

    [Layout("UI2/Window/InfiniteShop/WinPopUpInfiniteShopGachaResult")]
    private static SceneObject Layout() => Form(new UiWinPopUpInfiniteShopGachaResult());

    /// <summary>
    /// Passes a spec as well, so the sample ends with the again button.
    /// </summary>
    [Sample]
    private static void Sample()
    {
        const int count = 10;
        ItemInstance[] runes = [.. ItemSamples.Kinds(ItemSubCategory.AtkRune).Take(count).Select(kind => ItemSamples.Gear(kind))];
        Create(runes, Game.InfiniteShopSpec.SpecList[0]);
    }
}
