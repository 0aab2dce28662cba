/*
 * Shows the heroes from a draw, bought in the cash shop or the honor shop, as cards. Create sets
 * the offer to draw again, if there is one, and then has the base class reveal the heroes as
 * prizes.
 */
namespace Quillmoor;

public sealed class UiWinPopUpCashShopHeroGachaResult : UiWinPopUpGachaResult
{
    /// <param name="newHeroData">Of several, the last is the bonus.</param>
    /// <param name="productSpec">With it or <paramref name="honorSpec"/>, the same can be bought again.</param>
    public static UiWinPopUpCashShopHeroGachaResult Create(HeroData[] newHeroData, CashShopSpec? productSpec, HonorShopSpec? honorSpec)
    {
        UiWinPopUpCashShopHeroGachaResult window = Push<UiWinPopUpCashShopHeroGachaResult>();
        // The cash shop product goes first if both are given. An honor draw is paid with mileage
        // and asks for confirmation again through its own procedure.
        if (productSpec is not null) window.OfferAgain(productSpec);
        else if (honorSpec is not null)
            window.OfferAgain(CostType.Mileage, honorSpec.Price, () => HonorShopConfirmBuyingProcedure.ConfirmBuying(honorSpec, isTutorial: false));
        window.Reveal(ConstString.UI_Gacha_NewHeroes, newHeroData.Select(GachaPrize.Of), lastIsBonus: true, FacebookShareType.GachaHero);
        return window;
    }

    public bool TutorialEventDone() => IsRevealed;

    [Layout("UI2/Window/CashShop/WinPopUpCashShopHeroGachaResult")]
    private static SceneObject Layout() => Form(new UiWinPopUpCashShopHeroGachaResult());

    /// <summary>
    /// A single hero gets the large card, which has room for a portrait.
    /// </summary>
    [Sample]
    private static void Sample() => ShowSample("Vessa_01");

    /// <summary>
    /// Eleven heroes: ten for the grid, and Vessa_01, the last, as the bonus.
    /// </summary>
    [Sample(Variant = "Set")]
    private static void SampleOfSet() => ShowSample(
        "Bodo_01", "Odger_01", "Thorben_01", "Brann_01", "Tansy_01", "Korva_01", "HonorSquireDob_01", "Fenn_01", "Sissel_01", "Grub_01", "Vessa_01");

    private static void ShowSample(params string[] names)
    {
        HeroData[] heroes = [.. names.Select(name => HeroDataManager.CreateDummyHeroData(Game.HeroSpec.FindByName(name), 1))];
        // Any product will do to show the offer, so the first is taken; the table must not be
        // empty.
        Create(heroes, Game.CashShopSpecManager.SpecList[0], honorSpec: null);
    }
}
