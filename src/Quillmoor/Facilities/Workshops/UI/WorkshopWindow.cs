namespace Quillmoor;

/// <summary>The window of the restaurant or the alchemy room: a tab with its recipes, and one with its jobs.</summary>
public abstract class WorkshopWindow(Workshop shop) : UiWindow
{
    protected const int RecipeTab = 0, WorkingTab = 1;

    private const int Height = 1130, Foot = 16, TabCount = 2;

    public Label MainTitleLabel;
    public LayerTabController LayTabController;
    public RecipePage AvailableList;
    public ProductionPage WorkingList;

    /// <summary>The one that is open, also under popups.</summary>
    public static WorkshopWindow? Current => MainUiConnector.Instance.WindowStack.FindWindow<WorkshopWindow>();

    protected static MenuControl Menu => Game.GlobalObjects.InnBottomMenu;

    private static GameInstance Game => GameInstance.Instance;

    public void RefreshTab()
    {
        if (LayTabController.SelectedTabIndex == WorkingTab) WorkingList.Init();
        else AvailableList.Init();
    }

    public void MoveToWorkingList()
    {
        LayTabController.SetSelected(WorkingTab);
        RefreshTab();
    }

    public void OnMoreInfoButtonClicked()
    {
        if (Game.PlayerData.LevelManager.FindLevel(shop.Room) is { } room) UiWinMoreInfo.Create(room);
    }

    /// <param name="visit">The moment of the main quest that opening the window is.</param>
    protected static T Open<T>(string path, MainQuestDescType visit) where T : WorkshopWindow
    {
        T window = MainUiConnector.Instance.WindowStack.PushWindow<T>(path);
        window.Init();
        MainQuestSpec? quest = Game.MainQuestSpecManager.FindQuestByIndex(Game.PlayerData.MainQuestDataManager.CurrQuestIndex);
        MainQuestDialogProcedure.ShowDialog(quest, visit, needToStop: false, callbackAfterClosed: null);
        window.Show();
        return window;
    }

    protected virtual void SetNotiIcon()
    {
        Menu.Set_OnNewEventSet(_ => ShowCompletionDot());
        Menu.Set_OnNewEventCleared(_ => ShowCompletionDot());
        ShowCompletionDot();
    }

    protected override void OnClosingEvent()
    {
        Menu.Clear_OnNewEventSet();
        Menu.Clear_OnNewEventCleared();
    }

    protected SceneObject Build(SceneObject recipes, SceneObject jobs)
    {
        const int pagesTop = Foot + TabPage.Height - Height / 2;
        SceneObject[] pages = [recipes.Into(out AvailableList), jobs.Into(out WorkingList)];
        return Kit.Window(this, Kit.WindowWidth, Height, OnButtonClicked_Base_Close,
            Kit.Tabs("Tabs", 0, pagesTop, TabPage.Width, LayerTabType.New, pages).Into(out LayTabController),
            Kit.Group("Pages", 0, pagesTop - TabPage.Height / 2, pages),
            Kit.RoundButton("More", Tone.Sky, "info", OnMoreInfoButtonClicked, size: 54).Against(Pivot.TopLeft, Kit.WindowWidth, Height, -10))
            .Into(out MainTitleLabel);
    }

    private void Init()
    {
        MainTitleLabel.Text = FloorTexts.GetWindowTitle(shop.Room);
        LayTabController.Initialize(TabCount, RecipeTab);
        LayTabController.SetTabNameLabel(RecipeTab, shop.Texts.RecipeTab);
        LayTabController.SetTabNameLabel(WorkingTab, shop.Texts.WorkingTab);
        LayTabController.SetTabButtonClickHandler(_ => RefreshTab());
        AvailableList.OnInProgressItemClicked += MoveToWorkingList;
        SetNotiIcon();
        RefreshTab();
    }

    private void ShowCompletionDot()
    {
        if (!IsInStack) return;

        LayerTab tab = LayTabController.TabList[WorkingTab];
        if (Menu.HasNewEvent(shop.MenuItem)) tab.SetCompleteNoti();
        else tab.ClearCompleteNoti();
    }
}
