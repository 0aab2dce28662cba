namespace Quillmoor;

/// <summary>The board of the main quest, and below it the commissions of the day.</summary>
public sealed partial class UiWinPub : UiWindow, IOwnedThingsView
{
    public Label MainTitleLabel, PubSubTitleLabel, RemainTimeLabel, RefreshButtonLabel;
    public UiWinPubMainQuestController MainQuestController;
    public AdvenceListContent PubRequestList;
    public Sprite RefreshGemIcon;

    private List<PubRequest> listed = [];
    private long timerEventIndex;

    private static PubRequestDataManager Pub => Game.PlayerData.PubRequestDataManager;

    public static UiWinPub Create()
    {
        UiWinPub window = Push<UiWinPub>();
        window.Init();
        MainQuestDialogProcedure.ShowDialog(
            window.MainQuestController.QuestSpec, MainQuestDescType.QuestVisitPub, needToStop: false, callbackAfterClosed: null);
        window.Show();
        return window;
    }

    /// <summary>Leaves whatever is open, goes to the inn and opens the pub.</summary>
    public static void Visit()
    {
        MainViewTargetGroupController views = MainViewTargetGroupController.Instance!;
        MainUiConnector.Instance.WindowStack.CloseAllWindowStack();
        views.AddViewChangedVolatileCallback(screen =>
        {
            // The end of a quest that is still to be told comes first: the board would offer that quest anew.
            if (screen == ScreenType.Inn && !Game.PlayerData.MainQuestDataManager.IsHandingIn) Create();
        });
        views.ChangeViewTo(ScreenType.Inn);
        Game.GlobalObjects.DungeonBottomMenu.HideBottomMenu();
    }

    public void OnRefreshButtonClicked()
    {
        string? obstacle = Pub switch
        {
            { PubRequestRefreshed: true } => ConstString.UI_PubRequstRefreshLimitReached,
            { HasOthersToCome: false } => ConstString.UI_PubHasNoOtherRequests,
            _ => null,
        };
        if (obstacle is not null)
        {
            UiWinSimpleNotification.CreateA1(obstacle);
            return;
        }

        int cost = Game.QuillmoorConstantSpecManager.Constants.PubRequestRefreshGemCost;
        string question = string.Format(ConstString.UI_ConfirmGetNewCommissionWithUseGem, cost);
        UiWinSimpleConfirmUseGem.Create(cost, question, () => GetNewCommissionList(cost), cancelHandler: null);
    }

    public void OnMoreInfoButtonClicked() => UiWinMoreInfo.Create(Game.PlayerData.LevelManager.FindLevel(LevelType.Pub)!);

    public void OnClickedCloseButton() => WindowStack.CloseTopWindow();

    public void OnMainQuestClickedForTutorial() => MainQuestController.FakeStartForTutorial();

    public void GetNewCommissionList(int useGem) => Pub.RefreshCommissionList(useGem, _ => RefreshItems());

    public void RefreshPubRequestForFree() => GetNewCommissionList(useGem: 0);

    public void RefreshItems()
    {
        if (IsInStack) UpdatePubList(Pub.CurrentCommissionList);
    }

    /// <summary>A reward may have brought what a commission asks for.</summary>
    void IOwnedThingsView.ReadAgain()
    {
        RefreshItems();
        MainQuestController.Init(MainQuestController.QuestSpec);
    }

    /// <summary>Whatever is listed keeps its place, or the next tap would meet another row. New ones take the places that have become free.</summary>
    public void UpdatePubList(List<PubRequest> commissions)
    {
        Queue<PubRequest> added = new(Sort(commissions.Except(listed)));
        List<PubRequest> kept = [];
        foreach (PubRequest row in listed)
        {
            if (commissions.Contains(row)) kept.Add(row);
            else if (added.TryDequeue(out PubRequest? successor)) kept.Add(successor);
        }

        listed = [.. kept, .. added];
        PubRequestList.SetData([.. listed.Select(commission => new PubListItem.Data(commission, RefreshItems))], resetScroll: false);
    }

    protected override void OnClosedEvent() => Game.RealTimeEventManager.DeregisterEvent(timerEventIndex, removeAlreadyFired: true);

    /// <summary>First what is ready to be handed in, then what is offered, what is accepted, and what is done.</summary>
    private static IEnumerable<PubRequest> Sort(IEnumerable<PubRequest> commissions) => commissions.OrderBy(commission => commission switch
    {
        { IsCompleted: true } => 3,
        { IsGoalReached: true } => 0,
        { IsPurchased: false } => 1,
        _ => 2,
    }).ThenBy(commission => commission.Spec.Id);

    private void Init()
    {
        MainTitleLabel.Text = FloorTexts.GetWindowTitle(LevelType.Pub);
        PubSubTitleLabel.Text = ConstString.UI_PubRequest;
        RefreshButtonLabel.Text = ConstString.UI_PubCommissionRefreshButtonLabel;
        RefreshItems();
        MainQuestController.Init(Game.PlayerData.MainQuestDataManager.CurrentQuestSpec);
        RefreshTimer();
    }

    private void RefreshTimer()
    {
        if (!IsInStack) return;
        TimeSpan remaining = Pub.NextFreeCommissionTime - TimeManager.Now;
        if (remaining > TimeSpan.Zero) RemainTimeLabel.Text = DurationUIProcedure.GetRefreshLabel(remaining);
        else RefreshPubRequestForFree();
        timerEventIndex = Game.RealTimeEventManager.RegisterInstantEvent(TimeManager.Now.AddSeconds(1), RefreshTimer);
    }

    [Sample]
    private static void Sample() => Create();
}
