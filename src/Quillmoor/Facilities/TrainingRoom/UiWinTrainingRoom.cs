/*
 * Opens the training room and switches between its four tabs. The Create methods test the quest
 * locks and give null if one is shut; otherwise Open pushes the window, runs Init and an optional
 * preselection, and shows it. Init sets captions and padlocks and builds the first page, and later
 * clicks reach BuildTab through OnTabSelected. The field currentTab holds the page built last,
 * which ReadAgain refreshes and to which a click on a locked tab returns.
 */
namespace Quillmoor;

/// <summary>The training room: three ways to make one hero grow at once, and the dummies.</summary>
public sealed partial class UiWinTrainingRoom() : FloorWindow(LevelType.TrainingRoom), IOwnedThingsView
{
    public Label MainTitleLabel;
    public LayerTabController TabController;
    public UiWinTrainingRoomReinforceTab ReinforceTab;
    public UiWinTrainingRoomEvolutionTab EvolutionTab;
    public UiWinTrainingRoomSkillEnhanceTab SkillEnhanceTab;
    public UiWinTrainingRoomTrainingTab TrainingTab;
    public SceneObject EvolutionLock, SkillLock, TrainingLock;

    private TabList currentTab;

    /// <summary>
    /// The values serve as indexes into the captions, the tabs of TabController and, for the first
    /// three, GrowthTabs. A change of order here has to be made in those places too.
    /// </summary>
    public enum TabList { Reinforce, Evolution, SkillEnhance, Training }

    protected override IEnumerable<LayerTab> WorkTabs => [Tab(TabList.Training)];

    protected override IEnumerable<(LayerTab, bool)> QuestTabs =>
    [
        (Tab(TabList.Evolution), IsWanted(WorkNames.Evolution)),
        (Tab(TabList.Reinforce), IsWanted(WorkNames.Reinforce)),
        (Tab(TabList.Training), IsWanted(WorkNames.Training)),
    ];

    /// <summary>
    /// In the order of TabList. The training tab is not a GrowthTab, so index 3 does not exist here
    /// and callers handle Training apart.
    /// </summary>
    private GrowthTab[] GrowthTabs => [ReinforceTab, EvolutionTab, SkillEnhanceTab];

    /// <summary>Null while the main quests keep the room shut; a popup has said so.</summary>
    public static UiWinTrainingRoom? Create() => Create(TabList.Reinforce);

    /// <param name="callback">Called when the hero has been reinforced, while the scene plays.</param>
    public static UiWinTrainingRoom? CreateWithReinforceHero(HeroData targetHero, Action? callback) =>
        Create(TabList.Reinforce, window => window.ReinforceTab.SelectHero(targetHero, callback));

    /// <param name="callback">Called when the hero has evolved, while the scene plays.</param>
    public static UiWinTrainingRoom? CreateWithEvolutionHero(HeroData targetHero, Action? callback) =>
        Create(TabList.Evolution, window => window.EvolutionTab.SelectHero(targetHero, callback));

    public void OnTabSelected(TabList selectedTab)
    {
        // The controller is set back to the page that is still built: with Evolution locked, a
        // click on it from Reinforce selects 0 again.
        if (IsLocked(selectedTab, notify: true)) TabController.SetSelected((int)currentTab);
        else BuildTab(selectedTab);
    }

    public void ReadAgain()
    {
        if (currentTab == TabList.Training) TrainingTab.Refresh();
        else GrowthTabs[(int)currentTab].Refresh();
    }

    /// <summary>
    /// The lock of Reinforce counts for the whole room and is tested first. The || stops at the
    /// first closed lock, so the player is not notified twice.
    /// </summary>
    private static UiWinTrainingRoom? Create(TabList selectedTab, Action<UiWinTrainingRoom>? preselect = null) =>
        IsLocked(TabList.Reinforce, notify: true) || IsLocked(selectedTab, notify: true) ? null : Open(selectedTab, preselect);

    private static UiWinTrainingRoom Open(TabList selectedTab, Action<UiWinTrainingRoom>? preselect = null)
    {
        UiWinTrainingRoom window = Push<UiWinTrainingRoom>();
        window.Init(selectedTab);
        // Comes after Init, so that the hero is chosen in a tab that is already initialized, and
        // before the window is shown.
        preselect?.Invoke(window);
        window.Show();
        return window;
    }

    private static bool IsWanted(string work) => IsWantedByMainQuest(PubRareRequestMissionType.Training, work);

    /// <summary>
    /// Evolution and SkillEnhance share one lock through the last arm, which is why Init asks once
    /// and sets both padlocks. With notify false the question only serves the display.
    /// </summary>
    private static bool IsLocked(TabList tab, bool notify) => ContentUnlockConditionChecker.IsContentLocked(tab switch
    {
        TabList.Reinforce => MainQuestLockContentType.TrainingRoom_Reinforce,
        TabList.Training => MainQuestLockContentType.TrainingRoom_Trn,
        _ => MainQuestLockContentType.TrainingRoom_Evo_Skl,
    }, notify);

    private void Init(TabList selectedTab)
    {
        string[] captions =
        [
            ConstString.UI_TrainingRoom_ReinforceTabTitle, ConstString.UI_TrainingRoom_EvolutionTabTitle,
            ConstString.UI_TrainingRoom_SkillEnhanceTabTitle, ConstString.UI_TrainingRoom_TrainingHeroesTitle,
        ];
        MainTitleLabel.Text = FloorTexts.GetWindowTitle(LevelType.TrainingRoom);
        TabController.Initialize(captions, (int)selectedTab);
        TabController.SetTabButtonClickHandler(tab => OnTabSelected((TabList)tab.TabIndex));
        EvolutionLock.Active = SkillLock.Active = IsLocked(TabList.Evolution, notify: false);
        TrainingLock.Active = IsLocked(TabList.Training, notify: false);
        BuildTab(selectedTab);
    }

    private void BuildTab(TabList selectedTab)
    {
        currentTab = selectedTab;
        // Closes the three growth tabs whichever was open, so CloseTab must also cope with a tab
        // that has not been initialized.
        foreach (GrowthTab tab in GrowthTabs) tab.CloseTab();
        if (selectedTab == TabList.Training) TrainingTab.Initialize();
        else GrowthTabs[(int)selectedTab].Initialize();
    }

    private LayerTab Tab(TabList tab) => TabController.TabList[(int)tab];
}
