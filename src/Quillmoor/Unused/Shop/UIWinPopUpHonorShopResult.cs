namespace Quillmoor;

public sealed class UIWinPopUpHonorShopResult : UIWinPopUpShopPrize
{
    private const string Template = UiWindowStack.WinPrefabPath_WinPopUpHonorShopResult;

    public static UIWinPopUpHonorShopResult Create(HeroData hero) =>
        Open<UIWinPopUpHonorShopResult>(Template, ConstString.UI_Gacha_NewHero, GachaPrize.Of(hero));

    public static UIWinPopUpHonorShopResult Create(ItemInstance rune) =>
        Open<UIWinPopUpHonorShopResult>(Template, ConstString.UI_Gacha_NewRune, GachaPrize.Of(rune));

    [Layout(Template)]
    private static SceneObject Layout() => Form(new UIWinPopUpHonorShopResult());

    [Sample]
    private static void Sample() => Create(HeroSamples.Veteran());
}
