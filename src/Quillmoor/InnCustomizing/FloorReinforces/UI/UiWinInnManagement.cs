/*
 * Runs the window of the innkeeper's room with its three pages: the profile, what the floors do
 * now, and their upgrades. Create fills the title, the tabs and the first page before it shows the
 * window; after that a page is filled each time its tab is selected. ReadAgain brings an open
 * window up to date without loading the floor lists anew.
 */
namespace Quillmoor;

/// <summary>The innkeeper's study: the profile, what each floor does, and the work on the floors.</summary>
public sealed class UiWinInnManagement() : FloorWindow(LevelType.InnOwnerRoom), IOwnedThingsView
{
    public Label TitleLabel;
    public LayerTabController TabController;
    public UiWinInnManagementUserInfoTab UserInfoTab;
    public UiWinInnManagementFloorTab FloorFunctionTab, ReinforceTab;

    /// <summary>
    /// The values serve as tab indexes, so their order must match the captions in Init and the
    /// pages in Layout.
    /// </summary>
    public enum TabList { UserInfo, InnInfo, Reinforce }

    protected override IEnumerable<LayerTab> WorkTabs => [UpgradesTab];

    /// <summary>
    /// The upgrades tab is flagged as soon as the main quest wants any one of the reinforced
    /// floors.
    /// </summary>
    protected override IEnumerable<(LayerTab, bool)> QuestTabs =>
        [(UpgradesTab, CommonCalculator.ReinforcedFloors.Any(FloorReinforce.IsWantedByMainQuest))];

    private LayerTab UpgradesTab => TabController.TabList[(int)TabList.Reinforce];

    public static UiWinInnManagement Create()
    {
        UiWinInnManagement window = Push<UiWinInnManagement>();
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

    /// <summary>A finished work may also have raised this very floor, whose level stands in the title.</summary>
    public void ReadAgain()
    {
        TitleLabel.Text = FloorTexts.GetWindowTitle(LevelType.InnOwnerRoom);
        // The profile is read again only while it is in view, since selecting its tab fills it
        // anyway. The floor pages get Refresh and not Init, which would throw their lists back to
        // the top.
        if (TabController.SelectedTabIndex == (int)TabList.UserInfo) UserInfoTab.Init();
        FloorFunctionTab.Refresh();
        ReinforceTab.Refresh();
    }

    private void Init()
    {
        string[] captions = [ConstString.UI_InnInfoTabProfile, ConstString.UI_InnInfoTabTitle, ConstString.UI_FloorReinforceTabTitle];
        TitleLabel.Text = FloorTexts.GetWindowTitle(LevelType.InnOwnerRoom);
        TabController.Initialize(captions, selectedIndex: 0);
        TabController.SetTabButtonClickHandler(tab => OnTabSelected((TabList)tab.TabIndex));
        // No click has chosen the first tab, so its page is filled by a direct call.
        OnTabSelected(TabList.UserInfo);
    }

    [Sample]
    private static void Sample() => Create();

    [Sample(Variant = "Floors")]
    private static void FloorsSample() => CreateAt(TabList.InnInfo);

    [Sample(Variant = "Upgrades")]
    private static void UpgradesSample() => CreateAt(TabList.Reinforce);

    private static void CreateAt(TabList tab)
    {
        // Goes through the tab's own click handler, so that the tab is selected as well;
        // OnTabSelected alone would only fill the page.
        LayerTabController tabs = Create().TabController;
        tabs.OnButtonClicked_Tab(tabs.TabList[(int)tab].Owner);
    }

    [Layout("UI2/Window/InnManagement/WinInnManagement")]
    private static SceneObject Layout()
    {
        UiWinInnManagement win = new();
        SceneObject[] pages =
        [
            UiWinInnManagementUserInfoTab.Build().Into(out win.UserInfoTab),
            UiWinInnManagementFloorTab.BuildFunctions().Into(out win.FloorFunctionTab),
            UiWinInnManagementFloorTab.BuildReinforcements().Into(out win.ReinforceTab),
        ];
        return win.Form(TabBar(pages).Into(out win.TabController), pages).Into(out win.TitleLabel);
    }
}
