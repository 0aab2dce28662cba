namespace Quillmoor;

/// <summary>The training room: three ways to make one hero grow at once, and the dummies.</summary>
public sealed partial class UiWinTrainingRoom : UiWindow
{
    public Label MainTitleLabel;
    public LayerTabController TabController;
    public UiWinTrainingRoomReinforceTab ReinforceTab;
    public UiWinTrainingRoomEvolutionTab EvolutionTab;
    public UiWinTrainingRoomSkillEnhanceTab SkillEnhanceTab;
    public UiWinTrainingRoomTrainingTab TrainingTab;
    public SceneObject EvolutionLock, SkillLock, TrainingLock;

    private TabList currentTab;

    public enum TabList { Reinforce, Evolution, SkillEnhance, Training }

    private static MenuControl Menu => GameInstance.Instance.GlobalObjects.InnBottomMenu;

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
        if (IsLocked(selectedTab, notify: true)) TabController.SetSelected((int)currentTab);
        else BuildTab(selectedTab);
    }

    public override void Refresh()
    {
        if (currentTab == TabList.Training) TrainingTab.Refresh();
        else GrowthTabs[(int)currentTab].Refresh();
    }

    public void OnMoreInfoButtonClicked()
    {
        if (TrainingRoomProcedure.Room is { } room) UiWinMoreInfo.Create(room);
    }

    protected override void OnClosingEvent()
    {
        Menu.Clear_OnNewEventSet();
        Menu.Clear_OnNewEventCleared();
        Menu.Clear_OnMainQuestCleared();
    }

    private static UiWinTrainingRoom? Create(TabList selectedTab, Action<UiWinTrainingRoom>? preselect = null) =>
        IsLocked(TabList.Reinforce, notify: true) || IsLocked(selectedTab, notify: true) ? null : Open(selectedTab, preselect);

    private static UiWinTrainingRoom Open(TabList selectedTab, Action<UiWinTrainingRoom>? preselect = null)
    {
        UiWinTrainingRoom window = MainUiConnector.Instance.WindowStack.PushWindow<UiWinTrainingRoom>(UiWindowStack.WinPrefabPath_TrainingRoom);
        window.Init(selectedTab);
        preselect?.Invoke(window);
        window.Show();
        return window;
    }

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
        TabController.Initialize(captions.Length, (int)selectedTab);
        foreach ((int tab, string caption) in captions.Index()) TabController.SetTabNameLabel(tab, caption);
        TabController.SetTabButtonClickHandler(tab => OnTabSelected((TabList)tab.TabIndex));
        SetNotiIcon();
        EvolutionLock.Active = SkillLock.Active = IsLocked(TabList.Evolution, notify: false);
        TrainingLock.Active = IsLocked(TabList.Training, notify: false);
        BuildTab(selectedTab);
    }

    private void BuildTab(TabList selectedTab)
    {
        currentTab = selectedTab;
        foreach (GrowthTab tab in GrowthTabs) tab.CloseTab();
        if (selectedTab == TabList.Training) TrainingTab.Initialize();
        else GrowthTabs[(int)selectedTab].Initialize();
    }

    private void SetNotiIcon()
    {
        Menu.Set_OnNewEventSet(ShowFinishedMark);
        Menu.Set_OnNewEventCleared(ShowFinishedMark);
        Menu.Set_OnMainQuestCleared(OnMainQuestCleared);
        ShowFinishedMark(MenuItemType.TrainingRoom);
        MarkIfWanted(TabList.Evolution, WorkNames.Evolution);
        MarkIfWanted(TabList.Reinforce, WorkNames.Reinforce);
        MarkIfWanted(TabList.Training, WorkNames.Training);
    }

    private void MarkIfWanted(TabList tab, string work)
    {
        if (MainQuestNotifyIconChecker.NeedMainQuestNotification(PubRareRequestPlayType.InnSuccess, PubRareRequestMissionType.Training, work))
            TabController.TabList[(int)tab].SetMainQuestNoti();
    }

    private void ShowFinishedMark(MenuItemType item)
    {
        if (item != MenuItemType.TrainingRoom || !IsInStack) return;

        LayerTab tab = TabController.TabList[(int)TabList.Training];
        if (Menu.HasNewEvent(item)) tab.SetCompleteNoti();
        else tab.ClearCompleteNoti();
    }

    private void OnMainQuestCleared()
    {
        if (IsInStack) TabController.TabList.ForEach(tab => tab.ClearMainQuestNoti());
    }
}
