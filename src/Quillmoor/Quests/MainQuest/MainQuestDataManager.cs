namespace Quillmoor;

/// <summary>Where the player stands in the story: one quest at a time, taken and handed in at the pub.</summary>
public sealed class MainQuestDataManager
{
    private readonly QuestDialogFlags dialogShown = new(
        update: (status, reply) => Game.Network.MainQuest.UpdateDialogStatus(status, reply),
        clear: reply => Game.Network.MainQuest.ClearDialogStatus(reply),
        fetch: reply => Game.Network.MainQuest.GetDialogStatus(reply));

    private List<int> clearedQuestID = [];
    private UntoldQuest<ClearMainQuestResultInfo>? untold;

    public MainQuestNotifyIconControl NotiIconController { get; } = new();

    /// <summary>The id of the current quest; beyond the last one when all are cleared.</summary>
    public int CurrQuestIndex { get; private set; }

    /// <summary>0 while the current quest has not been started.</summary>
    public long CurrentInstanceID { get; private set; }

    public int CurrentProgress { get; private set; }

    /// <summary>The server has paid for the current quest, and the player has not yet closed its result.</summary>
    public bool IsHandingIn { get; private set; }

    public IReadOnlyList<int> ClearedQuestIDs => clearedQuestID;

    public MainQuestSpec? CurrentQuestSpec => Game.MainQuestSpecManager.FindQuestByIndex(CurrQuestIndex);

    /// <summary>The current quest, if it has been started.</summary>
    public MainQuestSpec? StartedQuest => CurrentInstanceID == 0 ? null : CurrentQuestSpec;

    /// <summary>What the current quest opens at its start is open from then on, also while it is being handed in.</summary>
    public bool HasBegun => CurrentInstanceID != 0 || IsHandingIn;

    /// <summary>The started quest, as long as its goal has not been reached.</summary>
    public MainQuestSpec? UnfinishedQuest => IsGoalReached ? null : StartedQuest;

    /// <summary>The started quest can be handed in.</summary>
    public bool IsGoalReached => CheckQuestCompleted(StartedQuest, CurrentProgress);

    private bool CanTakeQuest => CurrentInstanceID == 0 && CurrentQuestSpec is { } quest && CanBeOffered(quest);

    public void LoadFromServer(AccountInfo info)
    {
        MainQuestInfo state = info.MainQuestInfo;
        CurrQuestIndex = state.CurrentQuestIndex;
        CurrentInstanceID = state.CurrentInstanceID;
        CurrentProgress = state.CurrentProgress;
        clearedQuestID = state.ClearedQuests;
        dialogShown.Load(state.DialogShown);
        // Its game in the inn has ended with the program, and nothing but a new start brings that back.
        if (UnfinishedQuest is { RequestType: PubRequestType.Playing }) ResetInstance();

        untold = state.Untold;
        if (untold?.Paid is null) return;
        IsHandingIn = true;
        CurrQuestIndex = untold.QuestId;
        clearedQuestID.Remove(CurrQuestIndex);
    }

    /// <summary>For the first moment in the inn: whatever the program's end has cut off, or else a quest that can be taken.</summary>
    public void TakeUpStory()
    {
        CheckNewMainQuest();
        if (untold is null || CurrentQuestSpec is not { } quest) return;
        if (untold.Paid is { } paid) MainQuestCompleteProcedure.Tell(quest, paid);
        else if (CurrentInstanceID != 0) MainQuestStartProcedure.Tell(quest);
        untold = null;
    }

    public int GetCurrentMainQuestIndexForTutorial() => CurrQuestIndex;

    public void SetCurrentProgress(int value) => CurrentProgress = value;

    public void IncreaseCurrentProgress() => CurrentProgress++;

    public void SetCurrentInstanceID(long id) => CurrentInstanceID = id;

    public void SetValidMainQuestInstanceIdForTutorial(long id) => CurrentInstanceID = id;

    public void SetCurrentQuestIndex(int index)
    {
        CurrQuestIndex = index;
        CurrentInstanceID = 0;
    }

    /// <summary>Whether the quest can be taken when its turn has come.</summary>
    public bool IsActivated(MainQuestSpec spec) => MainQuestSpecManager.HasAppeared(
        spec, stage => Game.StageClearInfoManager.IsCleared(Game.ScenarioDungeonStageSpec.FindByName(stage)));

    /// <summary>Whether a quest of the story or of an event can be announced now. A row that appears in an unknown way only logs an error.</summary>
    public bool CanBeOffered(MainQuestSpec spec)
    {
        if (spec.AppearType is PubRequestAppearType.MainScenario or PubRequestAppearType.StageClear) return IsActivated(spec);
        LoggerQM.Error("Cannot Reach Here! MainQuestType Only can be PubRequestAppearType.MainScenario, PubRequestAppearType.StageClear");
        return false;
    }

    public bool CheckQuestCompleted(PubRequestSpec? spec, int progress) => RequestRules.IsCompleted(spec, progress, PlayerHoldings.Current);

    /// <summary>
    /// Moves the star to what is to be done next: the goal of a quest that runs, or the pub when one can be taken or handed in there.
    /// To be called whenever any of this may have changed.
    /// </summary>
    public void PointTheWay()
    {
        NotiIconController.ClearAll();
        Game.GlobalObjects.InnBottomMenu.ShowLocks();
        MarkPub(IsGoalReached || (CanTakeQuest && !IsHandingIn));
        if (RequestRules.MissionOf(UnfinishedQuest) is { } mission) NotiIconController.TryShowMainQuestNotification(mission);
    }

    /// <summary>Points the way, and announces a quest that can be taken. May be called at any time.</summary>
    public void CheckNewMainQuest()
    {
        PointTheWay();
        // The reward's experience may raise a level, which would announce the finished quest once more. Tutorials tell the story themselves.
        if (!CanTakeQuest || IsHandingIn || Game.TutorialManager.IsPlayingTutorial) return;
        if (MainUiConnector.Instance.WindowStack.Peek() is UiWinStoryPlayer running) running.SetOuterCallBack(PlayOpening);
        else PlayOpening();
    }

    /// <param name="callback">For a quest that is played in the inn, called only after its scene.</param>
    public void StartQuest(MainQuestSpec spec, Action? callback)
    {
        StartMainQuestInfo request = new() { QuestIndex = spec.Id, QuestType = spec.RequestType, QuestRunningTime = spec.RunningTime };
        Game.Network.MainQuest.StartMainQuest(request, reply =>
        {
            CurrentInstanceID = reply.InstanceID;
            // The player has gone on before it could be told.
            untold = null;
            UiSoundManager.Instance?.PlayJobStart();
            FakeStartQuestForTutorial(spec);
            PointTheWay();
            MainQuestStartProcedure.AfterStartQuest(spec, reply.NewFloorInfo, callback);
            // The items may be in the bag already, or the floor high enough.
            if (CheckQuestCompleted(spec, CurrentProgress)) Game.PlayerData.PubRequestDataManager.SetNewIcon();
        });
    }

    /// <summary>Makes the quest the current one, with its first progress, and tells the server nothing.</summary>
    public void FakeStartQuestForTutorial(MainQuestSpec spec)
    {
        CurrQuestIndex = spec.Id;
        CurrentProgress = RequestRules.FirstProgress(spec, PlayerHoldings.Current);
    }

    /// <param name="callback">Called while the first popup opens. The next quest becomes current when the result is closed.</param>
    public void CompleteQuest(MainQuestSpec spec, Action? callback) =>
        Game.Network.MainQuest.CompleteMainQuest(new() { InstanceID = CurrentInstanceID }, reply =>
        {
            IsHandingIn = true;
            ResetInstance();
            foreach ((int item, int count) in RequestRules.ItemsWanted(spec)) Game.PlayerData.InventoryData.RemoveMiscItem(item, count);
            FirebaseEventLogger.MainquestCompleted(CurrQuestIndex);
            Game.PlayerData.MissionManager.SetMissionValue(QuestSpec.MissionTypes.ClearedMainQuestIndex, spec.Id);
            MainQuestCompleteProcedure.AfterCompleteQuest(spec, reply, callback);
        });

    /// <summary>The scene that is due at this moment, which then counts as shown; empty for none.</summary>
    public string FindStoryScriptName(MainQuestSpec spec, MainQuestDescType descType) => dialogShown.Take(spec, descType);

    /// <param name="slot">From 1.</param>
    public bool CheckDialogShown(int slot) => dialogShown.IsShown(slot);

    public void UpdateDialogShown(int slot) => dialogShown.SetShown(slot);

    /// <summary>Tells the server that the player has seen all that there was to see.</summary>
    public void ReportDialogs() => dialogShown.Report();

    public void DialogShownLogClear() => dialogShown.Clear();

    public void GetDialogShownLog() => dialogShown.Fetch();

    /// <summary>Ends the handing in.</summary>
    internal void GoToNextQuest()
    {
        IsHandingIn = false;
        clearedQuestID.Add(CurrQuestIndex);
        SetCurrentQuestIndex(CurrQuestIndex + 1);
        // As on the server: from here on the shop gives its free draws, with or without its tutorial.
        if (CurrQuestIndex > SharedConstants.TutorialQuestShop) Game.PlayerData.AccountData.IsShopTutoCleared = true;
        CheckNewMainQuest();
        QuestInfo.Refresh();
    }

    private static void MarkPub(bool isNew) => MainQuestNotifyIconControlShowMethods.SetLevelNoti(MenuItemType.Pub, LevelType.Pub, isNew);

    private void PlayOpening() =>
        MainQuestDialogProcedure.ShowDialog(CurrentQuestSpec, MainQuestDescType.QuestOpen, needToStop: false, callbackAfterClosed: null);

    private void ResetInstance()
    {
        CurrentInstanceID = 0;
        CurrentProgress = 0;
    }
}
