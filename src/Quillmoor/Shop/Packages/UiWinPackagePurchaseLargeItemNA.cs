/*
 * Offers one or two large package cards in a window. Create checks MayOpen, pushes the window,
 * stores the callback and calls Open, which comes back to ShowProducts to fill the cards.
 * ShowProducts also runs on ReadAgain, so the cards follow a purchase. The callback lets the
 * caller go on whether or not the window opened.
 */
namespace Quillmoor;

/// <summary>Two starter or dungeon-master packages side by side.</summary>
public sealed class UiWinPackagePurchaseLargeItemNA : UiWinPackageOffer
{
    private const int Gap = 12;

    public UILargePackageInfoUpdatorNA Package1, Package2;

    private Action? callback;

    /// <param name="callback">Runs once: when the window has closed, or at once if it does not open.</param>
    public static UiWinPackagePurchaseLargeItemNA? Create(List<CashShopSpec> specList, bool fromHotkey, Action? callback)
    {
        if (!MayOpen(specList, fromHotkey))
        {
            callback?.Invoke();
            return null;
        }

        UiWinPackagePurchaseLargeItemNA window = Push<UiWinPackagePurchaseLargeItemNA>();
        // Stored before Open, so it is in place however soon the window closes.
        window.callback = callback;
        window.Open(specList);
        return window;
    }

    protected override void ShowProducts()
    {
        Package1.Init(Products[0]);
        // With a single product the second card is hidden and not filled; products after the
        // second are not shown.
        Package2.Owner.Active = Products.Count > 1;
        if (Products.Count > 1) Package2.Init(Products[1]);
        // Sets Escape to close this window, each time the cards are drawn; without a controller
        // instance it is skipped.
        ExternalInputController.Instance?.SetEscapeKeyEvent(OnButtonClicked_Base_Close, this);
    }

    protected override void OnClosedEvent() => callback?.Invoke();

    [Layout("UI2/Window/CashShop/NA/WinPackagePurchaseStarterDungeonNA")]
    private static SceneObject Layout()
    {
        UiWinPackagePurchaseLargeItemNA win = new();
        return Kit.WidePopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Horizontal("Packages", Gap,
                UILargePackageInfoUpdatorNA.Build("First").Into(out win.Package1),
                UILargePackageInfoUpdatorNA.Build("Second").Into(out win.Package2)),
            SkipCheck(win)).Into(out win.TitleLabel);
    }

    [Sample]
    private static void Sample() => ShowSample(CashShopPackageType.StarterPackage_NA);

    [Sample(Variant = "DungeonMaster")]
    private static void SampleOfDungeonMaster() => ShowSample(CashShopPackageType.DungeonMasterPackage_NA);

    private static void ShowSample(CashShopPackageType type)
    {
        // Comes before Create, because the cards ask Purchaser for their prices as they are
        // filled.
        Game.GlobalObjects.Purchaser.OpenStoreForSamples();
        Create(Game.CashShopSpecManager.GetPackageProductList(type), fromHotkey: true, callback: null);
    }
}
