/*
 * Opens the prize pop-up for an item or a hero from the lucky shop: each Create wraps the thing in
 * a GachaPrize and hands it, with a title, to the inherited Open, which uses the layout registered
 * here.
 */
namespace Quillmoor;

public sealed class UIWinPopUpLuckyShopGoodsGained : UIWinPopUpShopPrize
{
    public static UIWinPopUpLuckyShopGoodsGained Create(ItemInstance item) =>
        Open<UIWinPopUpLuckyShopGoodsGained>(ItemTexts.NameWithCount(item), GachaPrize.Of(item));

    public static UIWinPopUpLuckyShopGoodsGained Create(HeroData hero)
    {
        GachaPrize prize = GachaPrize.Of(hero);
        return Open<UIWinPopUpLuckyShopGoodsGained>(string.Format(ConstString.UI_LuckyShop_HeroAcquiredTitle, prize.Name), prize);
    }

    [Layout("UI2/Window/LuckyShop/WinPopUpLuckyShopGoodsGained")]
    private static SceneObject Layout() => Form(new UIWinPopUpLuckyShopGoodsGained());

    [Sample]
    private static void Sample() => Create(ItemSamples.Gear(ItemSubCategory.Weapon));
}
