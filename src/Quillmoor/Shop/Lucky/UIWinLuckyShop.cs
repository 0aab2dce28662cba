/*
 * Holds the two pages of the shop, fetches their list and closes itself in time. Create opens the
 * window only while the shop is open; a tab click or ReadAgain goes through RequestList, which
 * stores the reply in AccountData, restarts the clock and then fills the page. The clock has two
 * events, one that ticks each second and one for the closing time, and both must be taken off when
 * they are renewed or the window is destroyed.
 */
namespace Quillmoor;

/// <summary>Sells equipment and treats for gems, on some days of the week.</summary>
public sealed class UIWinLuckyShop : UiWindow, IOwnedThingsView
{
    private const int PageY = -50;

    public Label Title;
    public LayerTabController TabController;
    public UIWinLuckyShopEquipShopPage EquipTab;
    public UIWinLuckyShopPackageShopPage PackageTab;

    /// <summary>
    /// Both are set together, so DeregisterEvents tests only the first; 0 means that nothing has
    /// been registered yet.
    /// </summary>
    private long timeEventIndex, shopCloseEventIndex;

    /// <summary>For whoever comes on another day.</summary>
    public static string WhenItOpens => string.Format(
        ConstString.UI_LuckyShopClosed, DurationUIProcedure.GetMomentLabel(CommonCalculator.NextLuckyShopOpening(TimeManager.Now).ToLocalTime()));

    private UIWinLuckyShopPage SelectedPage => TabController.SelectedTabIndex == 0 ? EquipTab : PackageTab;

    public static UIWinLuckyShop? Create()
    {
        if (!CommonCalculator.IsLuckyShopOpened(TimeManager.Now))
        {
            UiWinSimpleNotification.CreateA1(WhenItOpens);
            return null;
        }

        UIWinLuckyShop window = Push();
        // Set after Push, so setting up the tabs there asks the server nothing; the line below
        // sends the first request. SelectedPage is read when the request is made, so the reply
        // fills the page chosen at that moment.
        window.TabController.SetTabButtonClickHandler(_ => window.RequestList(window.SelectedPage.Init));
        window.RequestList(window.SelectedPage.Init);
        return window;
    }

    public void ReadAgain() => RequestList(SelectedPage.ShowProducts);

    public void OnMoreInfoButtonClicked() => UiWinMoreInfo.Create(ConstString.UI_LuckyShop_InfoLayerTitle, "LuckyShop_Information");

    protected override void Destroyed()
    {
        base.Destroyed();
        DeregisterEvents();
    }

    private static UIWinLuckyShop Push()
    {
        UIWinLuckyShop window = Push<UIWinLuckyShop>();
        window.Title.Text = ConstString.UI_LuckyShop_InfoLayerTitle;
        window.TabController.Initialize(tabCount: 2, selectedIndex: 0);
        window.TabController.SetTabNameLabel(0, ConstString.UI_LuckyShop_Equip);
        window.TabController.SetTabNameLabel(1, ConstString.UI_LuckyShop_Package);
        window.Show();
        return window;
    }

    private void RequestList(Action show) => Game.Network.LuckyShop.GetShopList(info =>
    {
        Game.PlayerData.AccountData.LuckyShopInfo = info;
        // The list is kept even when the window has gone meanwhile, but no events are registered
        // then.
        if (!this.Exists()) return;
        RegisterRemainTimeDisplayEvent(info.NextRefreshTime);
        show();
    });

    private void RegisterRemainTimeDisplayEvent(UTCDateTime closeTime)
    {
        // Each reply brings a closing time, so the old pair of events goes first, or the clocks
        // would add up.
        DeregisterEvents();
        ShowRemainTime(closeTime);
        timeEventIndex = Game.RealTimeEventManager.RegisterPermanentEvent(TimeManager.Now, TimeSpan.FromSeconds(1), () => ShowRemainTime(closeTime));
        shopCloseEventIndex = Game.RealTimeEventManager.RegisterInstantEvent(closeTime, CloseShop);
    }

    private void ShowRemainTime(UTCDateTime closeTime)
    {
        // A closing time already past shows as zero.
        TimeSpan left = closeTime > TimeManager.Now ? closeTime - TimeManager.Now : TimeSpan.Zero;
        EquipTab.RemainTimeLabel.Text = PackageTab.RemainTimeLabel.Text =
            string.Format(ConstString.UI_LuckyShop_RemainTimeFormat, DurationUIProcedure.GetDurationLabel(left));
    }

    /// <summary>A question that is still open goes with the shop.</summary>
    private void CloseShop()
    {
        UiWindowStack stack = MainUiConnector.Instance.WindowStack;
        // The windows above go first, while this one is still there to mark where they begin.
        stack.RemoveUpperWindowsFromStack(this);
        stack.RemoveWindowFromStack(this);
        UiWinSimpleNotification.CreateA1(WhenItOpens);
    }

    private void DeregisterEvents()
    {
        if (timeEventIndex == 0) return;
        Game?.RealTimeEventManager.DeregisterEvent(timeEventIndex, removeAlreadyFired: true);
        Game?.RealTimeEventManager.DeregisterEvent(shopCloseEventIndex, removeAlreadyFired: true);
    }

    [Layout("UI2/Window/LuckyShop/WinLuckyShop")]
    private static SceneObject Layout()
    {
        UIWinLuckyShop win = new();
        // Gear before treats must match tab indexes 0 and 1, which SelectedPage and the tab labels
        // go by.
        SceneObject gear = UIWinLuckyShopPage.Build("Equipment", out win.EquipTab).At(0, PageY);
        SceneObject treats = UIWinLuckyShopPage.Build("Packages", out win.PackageTab).At(0, PageY);
        return Kit.Window(win, Kit.WindowWidth, Kit.TallHeight, win.OnButtonClicked_Base_Close,
            Kit.Tabs("Tabs", UiWinCashShopPage.Width, LayerTabType.Inn, gear, treats).At(0, Kit.TallTabsY).Into(out win.TabController), gear, treats,
            Kit.HelpButton("Help", Kit.TallHeight, win.OnMoreInfoButtonClicked)).Into(out win.Title);
    }

    [Sample]
    private static void Sample() => ShowSample(tab: 0);

    [Sample(Variant = "Packages")]
    private static void SampleOfPackages() => ShowSample(tab: 1);

    /// <summary>
    /// Leaves out RequestList: the time left is written once, up to midnight, and no events are
    /// registered.
    /// </summary>
    private static void ShowSample(int tab)
    {
        UIWinLuckyShop window = Push();
        window.TabController.SetSelected(tab);
        window.ShowRemainTime(TimeManager.GetMidnightOfToday());
        window.SelectedPage.Init();
    }
}
