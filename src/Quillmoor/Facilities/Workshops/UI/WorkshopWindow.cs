namespace Quillmoor;

/// <summary>The window of the restaurant or the alchemy room: a tab with its recipes, and one with its jobs.</summary>
public abstract class WorkshopWindow(Workshop shop) : FloorWindow(shop.Room)
{
    protected const int RecipeTab = 0, WorkingTab = 1;

    public Label MainTitleLabel;
    public LayerTabController LayTabController;
    public RecipePage AvailableList;
    public ProductionPage WorkingList;

    /// <summary>The one that is open, also under popups.</summary>
    public static WorkshopWindow? Current => MainUiConnector.Instance.WindowStack.FindWindow<WorkshopWindow>();

    protected override IEnumerable<LayerTab> WorkTabs => [LayTabController.TabList[WorkingTab]];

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

    /// <param name="visit">The moment of the main quest that opening the window is.</param>
    protected static T Open<T>(MainQuestDescType visit) where T : WorkshopWindow
    {
        T window = Push<T>();
        window.Init();
        MainQuestSpec? quest = Game.PlayerData.MainQuestDataManager.CurrentQuestSpec;
        MainQuestDialogProcedure.ShowDialog(quest, visit, needToStop: false, callbackAfterClosed: null);
        window.Show();
        return window;
    }

    protected SceneObject Build(SceneObject recipes, SceneObject jobs)
    {
        SceneObject[] pages = [recipes.Into(out AvailableList), jobs.Into(out WorkingList)];
        return Form(TabBar(pages).Into(out LayTabController), pages).Into(out MainTitleLabel);
    }

    private void Init()
    {
        MainTitleLabel.Text = FloorTexts.GetWindowTitle(shop.Room);
        LayTabController.Initialize([shop.Texts.RecipeTab, shop.Texts.WorkingTab], RecipeTab);
        LayTabController.SetTabButtonClickHandler(_ => RefreshTab());
        AvailableList.OnInProgressItemClicked += MoveToWorkingList;
        RefreshTab();
    }
}
