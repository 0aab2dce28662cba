/*
 * Runs the cash shop window from opening to redrawing. Create either opens it or reuses the open
 * one, and both ways lead through MoveTargetShopPage to ShowPage, which fills the chosen page. A
 * click on a tab reaches ShowPage too. ShowPage notes the page and the events it was drawn with,
 * and EachFrame compares the latter to redraw a page that has grown old.
 */
namespace Quillmoor;

/// <summary>Draws, gems and gold, a page each. It is never open twice. Packages have no page: their own windows offer them.</summary>
public sealed partial class UiWinCashShop : UiWindow, IOwnedThingsView
{
    private const string InfoId = "Shop_Cash";

    public Label Title;
    public LayerTabController TabController;
    public UiWinCashShopGachaShopPage GachaTab;
    public UiWinCashShopGemChargeShopPage GemTab;
    public UiWinCashShopGoldChargeShopPage GoldTab;

    /// <summary>Only in layouts for countries whose law asks for these notices.</summary>
    public Label CommerceLawButtonLabel, BillingLawButtonLabel;

    private ShopPageType selectedTab;
    /// <summary>
    /// CashShopDataManager.EventsNow as it was when a page was last drawn.
    /// </summary>
    private int shownEvents;

    public static UiWinCashShop? OpenedCashshopWindow => Stack.FindWindow<UiWinCashShop>();

    private static UiWindowStack Stack => MainUiConnector.Instance.WindowStack;

    /// <summary>An open shop comes to the top instead, and turns to that page.</summary>
    public static void Create(ShopPageType selectedPage)
    {
        // While the shop is locked, nothing is opened and an open shop doesn't turn its page
        // either.
        if (ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.CashShop, notify: true)) return;
        if (OpenedCashshopWindow is { } open)
        {
            Stack.RemoveUpperWindowsFromStack(open);
            open.MoveTargetShopPage(selectedPage);
        }
        else
        {
            Open(selectedPage);
        }
    }

    public void MoveTargetShopPage(ShopPageType targetPage)
    {
        // The tab is marked and the page filled in two steps; a new way to change pages needs
        // both.
        TabController.SetSelected((int)targetPage);
        ShowPage(targetPage);
    }

    /// <summary>A purchase may have used up a discount.</summary>
    public void ReadAgain()
    {
        // Keeps the scroll position, so that the player stays at the product just bought. On the
        // other pages nothing is read.
        if (selectedTab == ShopPageType.GemChargeShop) GemTab.Refresh(resetScroll: false);
    }

    public void OnMoreInfoButtonClicked() => UiWinMoreInfo.Create(Title.Text, InfoId);

    public void OnCommerceLawButtonClicked() => UiWinSupportWebPageJPN.Create(ClientConstants.CommerceLawWebURL, ConstString.UI_CommerceLaw);

    public void OnBillingLawButtonClicked() => UiWinSupportWebPageJPN.Create(ClientConstants.BillingLawWebURL, ConstString.UI_BillingLaw);

    protected override void EachFrame()
    {
        // Draws the page from the start when the events have changed, which also scrolls the gem
        // page back.
        if (shownEvents != CashShopDataManager.EventsNow) ShowPage(selectedTab);
    }

    private static UiWinCashShop Open(ShopPageType page)
    {
        // Init must come before the page is chosen, because it sets up the tabs. Show comes last,
        // when the page is already filled.
        UiWinCashShop window = Push<UiWinCashShop>();
        window.Init();
        window.MoveTargetShopPage(page);
        window.Show();
        return window;
    }

    private void Init()
    {
        Title.Text = ConstString.UI_CashShop_InfoLayerTitle;
        CommerceLawButtonLabel.Text = ConstString.UI_CommerceLaw;
        BillingLawButtonLabel.Text = ConstString.UI_BillingLaw;
        // The tab list was filled by the layout. The draws are only the first choice here; Open
        // then turns to the page asked for.
        TabController.Initialize(TabController.TabList.Count, (int)ShopPageType.GachaShop);
        TabController.SetTabNameLabel((int)ShopPageType.GachaShop, ConstString.UI_CashShop_GachaShop);
        TabController.SetTabNameLabel((int)ShopPageType.GemChargeShop, ConstString.UI_CashShop_GemChargeShop);
        TabController.SetTabNameLabel((int)ShopPageType.GoldChargeShop, ConstString.UI_CashShop_GoldChargeShop);
        TabController.SetTabButtonClickHandler(tab => ShowPage((ShopPageType)tab.TabIndex));
    }

    private void ShowPage(ShopPageType page)
    {
        selectedTab = page;
        // Noted before the refresh, so that EachFrame doesn't draw the same events again in the
        // next frame.
        shownEvents = CashShopDataManager.EventsNow;
        switch (page)
        {
            case ShopPageType.GachaShop: GachaTab.Refresh(); break;
            case ShopPageType.GemChargeShop: GemTab.Refresh(resetScroll: true); break;
            case ShopPageType.GoldChargeShop: GoldTab.Refresh(); break;
        }
    }
}
