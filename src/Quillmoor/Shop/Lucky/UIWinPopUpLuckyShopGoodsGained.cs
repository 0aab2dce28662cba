namespace Quillmoor;

public sealed class UIWinPopUpLuckyShopGoodsGained : UIWinPopUpShopPrize
{
    private const string Template = UiWindowStack.WinPrefabPath_PopUpLuckyShopGoodsGained;

    public static UIWinPopUpLuckyShopGoodsGained Create(ItemInstance item) => Open<UIWinPopUpLuckyShopGoodsGained>(
        Template, ItemTexts.NameWithCount(item), GachaPrize.Of(item));

    public static UIWinPopUpLuckyShopGoodsGained Create(HeroData hero)
    {
        GachaPrize prize = GachaPrize.Of(hero);
        return Open<UIWinPopUpLuckyShopGoodsGained>(Template, string.Format(ConstString.UI_LuckyShop_HeroAcquiredTitle, prize.Name), prize);
    }

    [Layout(Template)]
    private static SceneObject Layout() => Form(new UIWinPopUpLuckyShopGoodsGained());

    [Sample]
    private static void Sample() => Create(ItemSamples.Gear(ItemSubCategory.Weapon));
}
