/*
 * Builds the cash shop window and its samples. Layout makes the window object first, because the
 * pages, labels and click handlers are all tied to it, and hands the finished parts to its fields.
 * The samples go through Open, so they show the window as the game fills it.
 */
namespace Quillmoor;

public sealed partial class UiWinCashShop
{
    private const int Height = Kit.TallHeight, InfoSize = 58, LawWidth = 300, LawHeight = 54, LawGap = 12;

    [Layout("UI2/Window/CashShop/WinCashShop")]
    private static SceneObject Layout()
    {
        UiWinCashShop win = new();
        // The tabs take these pages in this order, and the window selects them by
        // (int)ShopPageType, so the order and the enum must agree.
        SceneObject[] pages =
        [
            UiWinCashShopGachaShopPage.Build().Into(out win.GachaTab),
            UiWinCashShopGemChargeShopPage.Build().Into(out win.GemTab),
            UiWinCashShopGoldChargeShopPage.Build().Into(out win.GoldTab),
        ];
        // Each address stands here and again in the button's click handler; a change must reach
        // both.
        SceneObject notices = Kit.Horizontal("Legal notices", LawGap,
            Kit.Button("Seller", LawWidth, Tone.Wood, win.OnCommerceLawButtonClicked, height: LawHeight).Into(out win.CommerceLawButtonLabel)
                .LeadingTo(ClientConstants.CommerceLawWebURL),
            Kit.Button("Payment", LawWidth, Tone.Wood, win.OnBillingLawButtonClicked, height: LawHeight).Into(out win.BillingLawButtonLabel)
                .LeadingTo(ClientConstants.BillingLawWebURL));
        // The notices hang below the window: half of LawHeight plus LawGap puts their centre 27 +
        // 12 = 39 under its lower edge.
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnButtonClicked_Base_Close,
        [
            Kit.Tabs("Tabs", UiWinCashShopPage.Width, LayerTabType.Inn, pages).At(0, Kit.TallTabsY).Into(out win.TabController),
            .. pages,
            Kit.RoundButton("Info", Tone.Sky, "question", win.OnMoreInfoButtonClicked, size: InfoSize)
                .Against(Pivot.TopLeft, Kit.WindowWidth + 12, Height + InfoSize / 2),
            notices.At(0, -(Height + LawHeight) / 2 - LawGap),
        ]).Into(out win.Title);
    }

    [Sample]
    private static void Sample() => Open(ShopPageType.GachaShop);

    [Sample(Variant = "Gems")]
    private static void SampleOfGems()
    {
        // The store comes first, since Open fills the gem page at once.
        Game.GlobalObjects.Purchaser.OpenStoreForSamples();
        Open(ShopPageType.GemChargeShop);
    }

    [Sample(Variant = "Gold")]
    private static void SampleOfGold() => Open(ShopPageType.GoldChargeShop);

    /// <summary>No page of this edition lists them, but the tile knows how to show them.</summary>
    [Sample(Variant = "Packages")]
    private static void SampleOfPackages()
    {
        // Open has filled the gold list by the time it returns, and SetData then replaces those
        // rows. A change of events would refresh the page and bring the gold back.
        Game.GlobalObjects.Purchaser.OpenStoreForSamples();
        List<CashShopSpec> packages = Game.CashShopSpecManager.GetPackageProductList(CashShopPackageType.GrowthPackage);
        Open(ShopPageType.GoldChargeShop).GoldTab.ProductList.SetData([.. packages.Select(row => new UICashShopItem.Data(row))], resetScroll: true);
    }
}
