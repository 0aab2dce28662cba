/*
 * Runs the mission window. Create pushes it, Init wires the tabs and selects the current one, and
 * SelectTab asks the server for that tab's missions. RefreshPages redraws from what is known
 * already, so the window has content before the answer comes and is drawn again after it.
 */
namespace Quillmoor;

/// <summary>Daily and weekly missions and achievements, on three tabs.</summary>
public sealed class UiWinQuest : UiWindow, IOwnedThingsView
{
    private const string InfoId = "Quest_Achievement";

    public Label TitleLabel;
    public LayerTabController TabController;
    public UiWinDailyMissionController DailyMissionController;
    public UiWinWeeklyMissionController WeeklyMissionController;
    public UiWinAchievementController AchievementController;

    public enum TabList { DailyMission, WeeklyMission, Achievement }

    public TabList CurrentTab { get; private set; }

    /// <summary>
    /// The order must match TabList, because tab numbers index this array and RefreshPages pairs it
    /// with the tab buttons.
    /// </summary>
    private MissionListController[] Pages => [DailyMissionController, WeeklyMissionController, AchievementController];

    public static UiWinQuest Create()
    {
        UiWinQuest window = Push<UiWinQuest>();
        window.Init();
        window.Show();
        return window;
    }

    /// <summary>
    /// Does nothing when the window is not in the stack.
    /// </summary>
    public static void RefreshIfOpen() => MainUiConnector.Instance.WindowStack.FindWindow<UiWinQuest>()?.RefreshPages();

    public override void Show()
    {
        RefreshPages();
        base.Show();
    }

    /// <summary>
    /// Selecting the current tab again is what sends a new request to the server.
    /// </summary>
    public void ReadAgain()
    {
        RefreshPages();
        SelectTab(CurrentTab);
    }

    public void ShowAchievementTabForTutorial()
    {
        TabController.SetSelected((int)TabList.Achievement);
        // Called directly so that CurrentTab changes and the achievements are requested.
        SelectTab(TabList.Achievement);
    }

    public void OnMoreInfoButtonClicked() => UiWinMoreInfo.Create(TitleLabel.Text, InfoId);

    private void Init()
    {
        TitleLabel.Text = ConstString.UI_Quest_QuestWinTitleText;
        TabController.SetTabButtonClickHandler(tab => SelectTab((TabList)tab.TabIndex));
        TabController.SetCloseButtonClickHandler(OnButtonClicked_Base_Close);
        TabController.Initialize(Pages.Length, (int)CurrentTab);
        TabController.SetTabNameLabel((int)TabList.DailyMission, ConstString.UI_Quest_DailyMissionTabText);
        TabController.SetTabNameLabel((int)TabList.WeeklyMission, ConstString.UI_Quest_WeeklyMissionTabText);
        TabController.SetTabNameLabel((int)TabList.Achievement, ConstString.UI_Quest_AchievementTabText);
        SelectTab(CurrentTab);
    }

    private void SelectTab(TabList tab)
    {
        CurrentTab = tab;
        PlayerData player = Game.PlayerData;
        // Taken before the request, so a late answer still deals with the type that was asked for,
        // even if another tab has been chosen since.
        QuestSpec.Types type = Pages[(int)tab].Type;
        player.MissionManager.GetMissionStatesFromServer(type, () =>
        {
            // The window may have closed in the meantime. Its pages are then left alone, but the
            // ids below are still removed.
            if (IsInStack) RefreshPages();
            // Comes after the refresh, so the pages are drawn while these ids are still stored as
            // new.
            foreach (QuestSpec row in player.MissionManager.GetListedSpecs(type)) player.LocalStorage.NewQuestStorage.Remove(row.Id);
        });
    }

    private void RefreshPages()
    {
        // Refreshes the pages of unselected tabs too, since their buttons also carry a mark.
        foreach ((MissionListController page, LayerTab tab) in Pages.Zip(TabController.TabList))
        {
            page.Refresh();
            if (page.HasNew) tab.SetCompleteNoti();
            else tab.ClearCompleteNoti();
        }
    }

    [Sample]
    private static void Sample() => Create();

    [Layout("UI2/Window/Quest/WinQuest")]
    private static SceneObject Layout()
    {
        UiWinQuest win = new() { DailyMissionController = new(), WeeklyMissionController = new(), AchievementController = new() };
        // The same objects go to the tabs, which switch them, and to the group that holds them.
        SceneObject[] pages =
        [
            win.DailyMissionController.Build("Daily", UiWinMissionItem.Build()),
            win.WeeklyMissionController.Build("Weekly", UiWinMissionItem.Build()),
            win.AchievementController.Build("Achievements", UiWinAchievementItem.Build()),
        ];
        return Kit.Window(win, Kit.WindowWidth, Kit.TallHeight, win.OnButtonClicked_Base_Close,
            Kit.Tabs("Tabs", TabPage.Width, LayerTabType.New, pages).At(0, Kit.TallTabsY).Into(out win.TabController),
            Kit.Group("Pages", pages).At(0, Kit.TallTabsY - Kit.TallPageHeight / 2),
            Kit.HelpButton("More", Kit.TallHeight, win.OnMoreInfoButtonClicked)).Into(out win.TitleLabel);
    }
}
