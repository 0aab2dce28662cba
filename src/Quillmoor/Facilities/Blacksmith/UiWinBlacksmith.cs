/*
 * Switches between the smith's panels, whose tabs stand in two groups. Create pushes the window,
 * and Init sets up the tabs and opens the first panel through TurnTo. Later clicks arrive in
 * OnTabSelected: a panel's own tab opens it directly, while a paging tab goes through TurnTo to
 * change the group first. OpenPanel closes what was open before it starts the next panel. The base
 * class reads WorkTabs and QuestTabs to put marks on the tabs.
 */
namespace Quillmoor;

/// <summary>The frame around the smith's five panels, which do all work on items themselves.</summary>
public sealed partial class UiWinBlacksmith() : FloorWindow(LevelType.Blacksmith)
{
    public LayerTabController TabController;
    public UiWinItemDisassemble DisassembleWin;
    public UiWinItemReinforce ReinforceWin;
    public UiWinItemCraft CraftWin;
    public UiWinItemModifyOption ModifyWin;
    public UiWinItemReclassify ReclassifyWin;
    public SceneObject TabLock;
    public Label MainTitleLabel;

    /// <summary>
    /// Where the selection returns when a page turn is refused. OpenPanel sets it, and so does a
    /// click on Empty, which leaves the open panel as it is.
    /// </summary>
    private TabList currentTab;

    /// <summary>
    /// The order counts: the values index the captions in Init and the controller's tabs, and those
    /// above TabForward (3) belong to the second group. A new member needs its caption at the same
    /// position.
    /// </summary>
    public enum TabList { Craft, Reinforce, Disassemble, TabForward, Modify, Reclassify, Empty, TabBackward }

    /// <summary>The way to the page too, since that is on the second set of tabs.</summary>
    protected override IEnumerable<LayerTab> WorkTabs => [Tab(TabList.TabForward), Tab(TabList.Modify)];

    /// <summary>
    /// Tabs that are not wanted are listed too, with false, since FloorWindow clears old quest
    /// marks by going through this list.
    /// </summary>
    protected override IEnumerable<(LayerTab, bool)> QuestTabs =>
    [
        (Tab(TabList.Craft), IsWanted(WorkNames.Craft)),
        (Tab(TabList.Reinforce), IsWanted(WorkNames.Reinforce)),
        (Tab(TabList.TabForward), IsWanted(WorkNames.Modify)),
        (Tab(TabList.Modify), IsWanted(WorkNames.Modify)),
    ];

    /// <summary>The caller shows the window.</summary>
    public static UiWinBlacksmith Create(TabList selectedTab)
    {
        UiWinBlacksmith window = Push<UiWinBlacksmith>();
        window.Init(selectedTab);
        MainQuestDialogProcedure.ShowDialog(
            SmithyProcedure.CurrentMainQuest, MainQuestDescType.QuestVisitBlacksmith, needToStop: false, callbackAfterClosed: null);
        return window;
    }

    public static void Create() => Create(TabList.Craft).Show();

    /// <param name="callback">Called after every craft in this window.</param>
    public static void CreateCraftWith(ItemInstance item, Action? callback)
    {
        UiWinBlacksmith window = Create(TabList.Craft);
        // Create has already initialized the craft panel through Init, so the item is set after
        // that and before the window is shown.
        window.CraftWin.SetPreSelectedItem(item, callback);
        window.Show();
    }

    /// <param name="callback">Called after every reinforcement in this window.</param>
    public static void CreateReinforceWinWith(ItemInstance item, Action? callback)
    {
        UiWinBlacksmith window = Create(TabList.Reinforce);
        window.ReinforceWin.SetPreSelectedItem(item, callback);
        window.Show();
    }

    public void OnTabSelected(TabList selectedTab)
    {
        switch (selectedTab)
        {
            case TabList.TabForward when ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.BlackSmith_Evo_Mod, notify: true):
                // The click was on the forward tab, so the selection is put back to the last one;
                // no panel has been closed.
                TabController.SetSelected((int)currentTab);
                break;
            case TabList.TabForward: TurnTo(TabList.Modify); break;
            case TabList.TabBackward: TurnTo(TabList.Craft); break;
            case TabList.Empty: currentTab = selectedTab; break;
            default: OpenPanel(selectedTab); break;
        }
    }

    public void CloseAllTabs()
    {
        DisassembleWin.CloseTab();
        ReinforceWin.CloseTab();
        CraftWin.CloseTab();
        ModifyWin.ClearList();
        ReclassifyWin.CloseTab();
    }

    private static bool IsWanted(string work) => IsWantedByMainQuest(PubRareRequestMissionType.Blacksmith, work);

    private void Init(TabList tab)
    {
        string[] captions =
        [
            ConstString.Ui_ItemCraftTab, ConstString.UI_ItemReinforceMenuText, ConstString.UI_ItemDisassembleMenuText,
            ConstString.UI_LayerTab_TabForward, ConstString.UI_ItemModifyMenuText, ConstString.UI_LayerTab_ItemReclassify, "",
            ConstString.UI_LayerTab_TabBackward,
        ];
        TabController.SetTabButtonClickHandler(clicked => OnTabSelected((TabList)clicked.TabIndex));
        TabController.Initialize(captions, (int)tab);
        MainTitleLabel.Text = FloorTexts.GetWindowTitle(LevelType.Blacksmith);
        // Asked with notify: false, since the player has not tried to turn the page yet; a click
        // on the forward tab asks with true.
        TabLock.Active = ContentUnlockConditionChecker.IsContentLocked(MainQuestLockContentType.BlackSmith_Evo_Mod, notify: false);
        TurnTo(tab);
    }

    /// <summary>
    /// Shows the group that holds the tab, then selects it. Modify (4) is above TabForward (3) and
    /// gives the second group, Craft (0) the first.
    /// </summary>
    private void TurnTo(TabList tab)
    {
        if (tab > TabList.TabForward) TabController.ShowGroup2();
        else TabController.ShowGroup1();
        TabController.SetSelected((int)tab);
        OpenPanel(tab);
    }

    private void OpenPanel(TabList tab)
    {
        // Closes the panel about to open as well, so choosing the current tab again starts it
        // afresh. On the first call, from Init, the panels are closed before this window has
        // initialized them.
        CloseAllTabs();
        currentTab = tab;
        switch (tab)
        {
            case TabList.Craft: CraftWin.Initialize(); break;
            case TabList.Reinforce: ReinforceWin.Initialize(); break;
            case TabList.Disassemble: DisassembleWin.Initialize(); break;
            case TabList.Modify: ModifyWin.Init(); break;
            case TabList.Reclassify: ReclassifyWin.Initialize(); break;
        }
    }

    private LayerTab Tab(TabList tab) => TabController.TabList[(int)tab];
}
