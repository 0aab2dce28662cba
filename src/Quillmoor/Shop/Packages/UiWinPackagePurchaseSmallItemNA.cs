/*
 * Offers monthly or weekly packages as a scrolling list of UISmallNAItem rows. Create checks
 * whether the offer may open, picks the template by package type, stores the hero class and calls
 * Open, which calls ShowProducts to fill the list. OfferWeeklyPackage is the way in for the
 * unasked weekly offer: it tests the player and the time, asks the server for the class and passes
 * the answer to Create. The two templates differ only in their icons.
 */
using static Quillmoor.SettingDataLocalStorage;

namespace Quillmoor;

/// <summary>A list of monthly or weekly packages.</summary>
public sealed class UiWinPackagePurchaseSmallItemNA : UiWinPackageOffer
{
    private const string MonthlyTemplate = "UI2/Window/CashShop/NA/WinPackagePurchaseMonthlyNA";
    private const string WeeklyTemplate = "UI2/Window/CashShop/NA/WinPackagePurchaseWeeklyNA";
    private const int LoginsBeforeWeeklyOffer = 10, RowsInView = 2;

    public Label NoticeMessageLabel;
    public AdvenceListContent ListContents;

    private ClassType classType;

    /// <param name="classType">Whose stones and weapon a weekly package holds.</param>
    public static UiWinPackagePurchaseSmallItemNA? Create(List<CashShopSpec> specList, bool fromHotkey, ClassType classType)
    {
        // Besides the shared rules, at least one product needs a SortNumber above 0. The products
        // at 0 or below are still listed once the window opens.
        if (!MayOpen(specList, fromHotkey) || !specList.Exists(product => product.SortNumber > 0)) return null;
        bool isWeekly = GetSettingType(specList[0].PackageID) == SettingTypes.NextWeeklyPackageTime;
        if (isWeekly && !CommonCalculator.IsWeeklyPackagePurchasable(TimeManager.Now, specList[0])) return null;

        // The template decides the row icons, so it must fit the package type by which each row
        // later picks its amounts.
        UiWinPackagePurchaseSmallItemNA window = Push<UiWinPackagePurchaseSmallItemNA>(isWeekly ? WeeklyTemplate : MonthlyTemplate);
        // Must come before Open, which calls ShowProducts at once and copies the class into each
        // row's Data.
        window.classType = classType;
        window.Open(specList);
        return window;
    }

    /// <summary>Asks for the class of the week and offers its package over the map, to a player who has come often enough.</summary>
    public static void OfferWeeklyPackage()
    {
        if (ModuleDungeonControllerProcedure.HasFightOnScreen) return;
        // Nine logins are too few and the tenth is enough. A skipped offer ends here, before a
        // request is sent.
        if (Game.PlayerData.AccountData.LoginCount < LoginsBeforeWeeklyOffer || IsSkippedToday(SettingTypes.NextWeeklyPackageTime)) return;
        List<CashShopSpec> products = Game.CashShopSpecManager.GetPackageProductList(CashShopPackageType.WeeklyPackage_NA);
        // Create tests the time, the tutorial and the skip again when the answer arrives, since
        // they may have changed while waiting.
        if (products.Count > 0 && CommonCalculator.IsWeeklyPackagePurchasable(TimeManager.Now, products[0]))
            Game.Network.CashShop.GetWeeklyHeroClass(heroClass => Create(products, fromHotkey: false, heroClass));
    }

    protected override void ShowProducts()
    {
        NoticeMessageLabel.Text = string.Format(ConstString.UI_PackageProductAvailablePurchaseCountMsgFormat, Products[0].MaxPurchaseCount);
        // Makes new Data for each row on every call. The scroll position is kept, so a refresh
        // after a purchase does not throw the player back to the top.
        ListContents.SetData([.. Products.Select(product => new UISmallNAItem.Data(product, classType))], resetScroll: false);
    }

    /// <summary>
    /// The icon order here and in WeeklyLayout must match the Monthly and Weekly arrays in
    /// UISmallNAItem, or amounts would stand beside the wrong pictures.
    /// </summary>
    [Layout(MonthlyTemplate)]
    private static SceneObject MonthlyLayout() => Form(ClientConstants.UI_SpriteName_CoinIcon, ClientConstants.UI_SpriteName_GemIcon, "hero");

    [Layout(WeeklyTemplate)]
    private static SceneObject WeeklyLayout() => Form("evolutionstone", ClientConstants.UI_SpriteName_CoinIcon, "sword");

    /// <summary>
    /// Builds the same window for both templates; the list is as high as two cells, and further
    /// rows are reached by scrolling.
    /// </summary>
    private static SceneObject Form(params string[] icons)
    {
        const int height = CashShopTile.Cell * RowsInView;
        UiWinPackagePurchaseSmallItemNA win = new();
        SceneObject list = CashShopTile.List("Products", height, UISmallNAItem.Build(icons), out win.ListContents);
        return Kit.WidePopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Message("Notice", 25, Hue.Plum).Into(out win.NoticeMessageLabel),
            Kit.Box("Offers", CashShopTile.Width, height, list.At(0, 0)),
            SkipCheck(win)).Into(out win.TitleLabel);
    }

    [Sample]
    private static void Sample() => ShowSample(CashShopPackageType.MonthlyPackage_NA, ClassType.Invalid);

    [Sample(Variant = "Weekly")]
    private static void SampleOfWeekly() => ShowSample(CashShopPackageType.WeeklyPackage_NA, ClassType.Archer);

    private static void ShowSample(CashShopPackageType type, ClassType heroClass)
    {
        Game.GlobalObjects.Purchaser.OpenStoreForSamples();
        Create(Game.CashShopSpecManager.GetPackageProductList(type), fromHotkey: true, heroClass);
    }
}
