/*
 * Shows a new hero or rune in the inherited prize pop-up: each Create picks the title for its kind
 * and wraps the prize with GachaPrize.Of before calling Open.
 */
namespace Quillmoor;

public sealed class UIWinPopUpHonorShopResult : UIWinPopUpShopPrize
{
    public static UIWinPopUpHonorShopResult Create(HeroData hero) =>
        Open<UIWinPopUpHonorShopResult>(ConstString.UI_Gacha_NewHero, GachaPrize.Of(hero));

    public static UIWinPopUpHonorShopResult Create(ItemInstance rune) =>
        Open<UIWinPopUpHonorShopResult>(ConstString.UI_Gacha_NewRune, GachaPrize.Of(rune));

    [Layout("UI2/Window/HonorShop/WinPopUpHonorShopResult")]
    private static SceneObject Layout() => Form(new UIWinPopUpHonorShopResult());

    [Sample]
    private static void Sample() => Create(HeroSamples.Veteran());
}
