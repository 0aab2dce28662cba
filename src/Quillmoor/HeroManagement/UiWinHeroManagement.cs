/*
 * Opens the inventory window, fills its hero tab and reacts to tab changes, returning and closing.
 * Create pushes the window, runs Init and then shows it; Init sets the title and the close action,
 * then prepares tabs, heroes and items in turn. From then on a click on a tab leads to
 * OnTabChanged, which reads CurrentTab and updates the hero list, the hero panel and the item
 * tabs. The callback that Init leaves with the bottom menu is taken back in OnClosingEvent.
 */
namespace Quillmoor;

/// <summary>All that the player owns, on three tabs: heroes, equipment and other items.</summary>
public sealed partial class UiWinHeroManagement : UiWindow
{
    public Label TitleLabel;
    public LayerTabController BottomTabController;
    public InventoryControllerHero HeroListController;
    public HeroInfoPanel HeroInfoPanel;
    public Label HeroReturnButtonTextLabel;
    public QuestNotiIconControl MainQuestNotiIconForReturnButton;

    /// <summary>What the close button does.</summary>
    public Action? OnButtonClicked_CloseEvent { get; set; }

    /// <summary>The tabs stand in the order of the inventories.</summary>
    private InventoryType CurrentTab => (InventoryType)BottomTabController.SelectedTabIndex;

    private LayerTab HeroTab => BottomTabController.TabList[(int)InventoryType.Hero];

    private static HeroAndEquipmentNewMarkControl NewMarks => Game.NewMarkControl;

    private static MenuControl Menu => Game.GlobalObjects.InnBottomMenu;

    private static MainHeroDetailCameraController DetailCamera => MainUiConnector.Instance.HeroDetailCameraController;

    [Sample]
    public static void Create() => Create(null);

    /// <summary>Given a hero, opens only that hero's details and returns nothing.</summary>
    public static UiWinHeroManagement? Create(HeroData? hero)
    {
        if (hero is not null)
        {
            UIWinPopUpHeroDetail.CreateWithIcons(hero);
            return null;
        }

        // Init works on the controls of the pushed window, and comes before Show so that titles
        // and lists are set by then.
        UiWinHeroManagement window = Push<UiWinHeroManagement>();
        window.Init();
        window.Show();
        return window;
    }

    /// <summary>
    /// Goes through the tab's own button, so the click handler runs as it does for the player.
    /// </summary>
    public void OpenTabByIneventoryType(InventoryType type) => BottomTabController.OnButtonClicked_Tab(BottomTabController.TabList[(int)type].Owner);

    /// <summary>
    /// Init assigns the default action. A caller who assigns another after Create replaces it
    /// whole, and must then close the window itself.
    /// </summary>
    public void OnButtonClicked_Close() => OnButtonClicked_CloseEvent?.Invoke();

    public void OnMoreInfoButtonClicked() => UiWinMoreInfo.Create(TitleLabel.Text, "Setup_Hero");

    public void OnHeroReturnButtonClicked() => UiWinMercenaryTrade.Create(Game.MercenaryBrokerSpec.GetAlwaysOnListSpec(), null);

    /// <summary>At once, since the panel takes back the picture of its hero from the details that lay on top.</summary>
    protected override void OnOpenEvent(bool isByRefresh)
    {
        // A first opening needs nothing, as Init has just built the list. On the other tabs the
        // work can wait, because OnTabChanged builds the hero list again on the way back.
        if (!isByRefresh || CurrentTab != InventoryType.Hero) return;
        HeroListController.ReadAgain();
        HeroInfoPanel.Refresh();
    }

    protected override void OnClosingEvent()
    {
        DetailCamera.PopActorRequest();
        // The menu is a global object; with the callback left in place it would go on calling into
        // a closed window.
        Menu.Clear_OnMainQuestCleared();
        NewMarks.RemoveNewMarks();
    }

    private void Init()
    {
        TitleLabel.Text = ConstString.UI_HeroInventory_Title;
        OnButtonClicked_CloseEvent = DefaultOnButtonClicked_Close;
        InitTabs();
        InitHeroes();
        InitItems();
        Menu.Set_OnMainQuestCleared(ShowMainQuestHint);
        // The callback speaks up only when a quest is cleared, so the first state has to be set
        // here.
        ShowMainQuestHint();
    }

    private void InitTabs()
    {
        BottomTabController.Initialize(BottomTabController.TabList.Count, (int)InventoryType.Hero);
        BottomTabController.SetTabNameLabel((int)InventoryType.Hero, ConstString.Hero);
        BottomTabController.SetTabNameLabel((int)InventoryType.Equipment, ConstString.EquipmentShort);
        BottomTabController.SetTabNameLabel((int)InventoryType.Miscellaneous, ConstString.ETC);
        // Set after Initialize, so the first selection can't reach OnTabChanged. That is why
        // InitHeroes builds the first list itself and the next line reports the visit to the
        // heroes.
        BottomTabController.SetTabButtonClickHandler(_ => OnTabChanged());
        NewMarks.EnteredHeroInventory();
    }

    private void InitHeroes()
    {
        HeroReturnButtonTextLabel.Text = ConstString.UI_MercenaryTradeTitle;
        HeroListController.SetAutoStatusLabel();
        // Built before the panel is connected, so a reset during this first build doesn't reach a
        // panel that has no list yet.
        BuildHeroList();
        HeroInfoPanel.HeroListController = HeroListController;
        HeroListController.Clicked += HeroInfoPanel.OnIconClicked;

        // Sorting and extending make new contexts, among which the panel has to find its hero again.
        HeroListController.ListContents.OnDataReset += HeroInfoPanel.Refresh;
    }

    private void ShowMainQuestHint()
    {
        bool isWanted =
            MainQuestNotifyIconChecker.NeedMainQuestNotification(PubRareRequestPlayType.InnSuccess, PubRareRequestMissionType.ReturnHero, "");
        MainQuestNotiIconForReturnButton.SetShown(isWanted);
        if (isWanted) HeroTab.SetMainQuestNoti();
        else HeroTab.ClearMainQuestNoti();
    }

    /// <summary>
    /// Relies on SelectedTabIndex being the new one already. Going from heroes to equipment, for
    /// example, clears the hero panel, makes only EquipTab current and reports the visit to the new
    /// marks.
    /// </summary>
    private void OnTabChanged()
    {
        if (CurrentTab == InventoryType.Hero) BuildHeroList();
        else HeroInfoPanel.Clear();
        SwitchItemTabs();
        if (CurrentTab == InventoryType.Equipment) NewMarks.EnteredEquipmentInventory();
    }

    private void BuildHeroList() => HeroListController.CreateListContents(null, isInventory: true);

    private void DefaultOnButtonClicked_Close()
    {
        // Names no window, so this one has to be on top when it is called.
        WindowStack.CloseTopWindow();
        DetailCamera.SetWinHeroDetailTexture(null);
    }
}
