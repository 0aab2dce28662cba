namespace Quillmoor;

/// <summary>The innkeeper's study: the profile, what each floor does, and the work on the floors.</summary>
public sealed class UiWinInnManagement : UiWindow
{
    private const int Height = 1130, Foot = 16;

    public Label TitleLabel;
    public LayerTabController TabController;
    public UiWinInnManagementUserInfoTab UserInfoTab;
    public UiWinInnManagementFloorTab FloorFunctionTab, ReinforceTab;

    public enum TabList { UserInfo, InnInfo, Reinforce }

    private static MenuControl Menu => GameInstance.Instance.GlobalObjects.InnBottomMenu;

    private LayerTab MarkedTab => TabController.TabList[(int)TabList.Reinforce];

    public static UiWinInnManagement Create()
    {
        UiWinInnManagement window = MainUiConnector.Instance.WindowStack.PushWindow<UiWinInnManagement>(UiWindowStack.WinPrefabPath_InnManagement);
        window.Init();
        window.Show();
        return window;
    }

    public void OnTabSelected(TabList tab)
    {
        switch (tab)
        {
            case TabList.UserInfo: UserInfoTab.Init(); break;
            case TabList.InnInfo: FloorFunctionTab.Init(); break;
            case TabList.Reinforce: ReinforceTab.Init(); break;
        }
    }

    public override void Refresh()
    {
        TitleLabel.Text = FloorTexts.GetWindowTitle(LevelType.InnOwnerRoom);
        if (TabController.SelectedTabIndex == (int)TabList.UserInfo) UserInfoTab.Init();
        FloorFunctionTab.Refresh();
        ReinforceTab.Refresh();
    }

    public void OnMoreInfoButtonClicked()
    {
        if (GameInstance.Instance.PlayerData.LevelManager.FindLevel(LevelType.InnOwnerRoom) is { } room) UiWinMoreInfo.Create(room);
    }

    protected override void OnClosingEvent()
    {
        Menu.Clear_OnNewEventSet();
        Menu.Clear_OnNewEventCleared();
        Menu.Clear_OnMainQuestCleared();
    }

    private void Init()
    {
        string[] captions = [ConstString.UI_InnInfoTabProfile, ConstString.UI_InnInfoTabTitle, ConstString.UI_FloorReinforceTabTitle];
        TitleLabel.Text = FloorTexts.GetWindowTitle(LevelType.InnOwnerRoom);
        TabController.Initialize(captions.Length, selectedIndex: 0);
        foreach ((int tab, string caption) in captions.Index()) TabController.SetTabNameLabel(tab, caption);
        TabController.SetTabButtonClickHandler(tab => OnTabSelected((TabList)tab.TabIndex));

        Menu.Set_OnNewEventSet(_ => ShowMark());
        Menu.Set_OnNewEventCleared(_ => ShowMark());
        Menu.Set_OnMainQuestCleared(MarkedTab.ClearMainQuestNoti);
        ShowMark();
        if (FloorReinforceListItem.IsWantedByMainQuest) MarkedTab.SetMainQuestNoti();
        OnTabSelected(TabList.UserInfo);
    }

    private void ShowMark()
    {
        if (!IsInStack) return;

        if (Menu.HasNewEvent(MenuItemType.Library)) MarkedTab.SetCompleteNoti();
        else MarkedTab.ClearCompleteNoti();
    }

    [Sample]
    private static void Sample() => Create();

    [Sample(Variant = "Floors")]
    private static void FloorsSample() => CreateAt(TabList.InnInfo);

    [Sample(Variant = "Upgrades")]
    private static void UpgradesSample() => CreateAt(TabList.Reinforce);

    private static void CreateAt(TabList tab)
    {
        LayerTabController tabs = Create().TabController;
        tabs.OnButtonClicked_Tab(tabs.TabList[(int)tab].Owner);
    }

    [Layout(UiWindowStack.WinPrefabPath_InnManagement)]
    private static SceneObject Layout()
    {
        const int pagesTop = Foot + TabPage.Height - Height / 2;
        UiWinInnManagement win = new();
        SceneObject[] pages =
        [
            UiWinInnManagementUserInfoTab.Build().Into(out win.UserInfoTab),
            UiWinInnManagementFloorTab.BuildFunctions().Into(out win.FloorFunctionTab),
            UiWinInnManagementFloorTab.BuildReinforcements().Into(out win.ReinforceTab),
        ];
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnButtonClicked_Base_Close,
            Kit.Tabs("Tabs", 0, pagesTop, TabPage.Width, LayerTabType.New, pages).Into(out win.TabController),
            Kit.Group("Pages", 0, pagesTop - TabPage.Height / 2, pages),
            Kit.RoundButton("More", Tone.Sky, "info", win.OnMoreInfoButtonClicked, size: 54).Against(Pivot.TopLeft, Kit.WindowWidth, Height, -10))
            .Into(out win.TitleLabel);
    }
}
