namespace Quillmoor;

/// <summary>Where the player stands in the summer visitor's chain: one quest at a time, taken and handed in with her.</summary>
public sealed class EventQuestDataManager
{
    private readonly QuestDialogFlags dialogShown = new(
        update: (status, reply) => Service.UpdateDialogStatus(new() { DialogStatus = status.DialogStatus }, Forward(reply)),
        clear: reply => Service.ClearDialogStatus(Forward(reply)),
        fetch: reply => Service.GetDialogStatus(Forward(reply)));

    private UTCDateTime visitEnd;
    private UntoldQuest<ClearEventQuestResultInfo>? untold;

    /// <summary>Whether the visit lasts to which the chain belongs. What the server has done in time still counts.</summary>
    public static bool IsEventRunning => Game.NetworkEnvironment.DoneAt < Game.PlayerData.EventQuestDataManager.visitEnd;

    /// <summary>The id of the offered or started quest; 0 when the chain is finished or the event does not run.</summary>
    public int CurrQuestIndex { get; private set; }

    /// <summary>0 while the current quest has not been started.</summary>
    public long CurrentInstanceID { get; private set; }

    public int CurrentProgress { get; private set; }

    /// <summary>A start or a completion waits for its answer; further ones are ignored meanwhile.</summary>
    public bool IsBusy { get; private set; }

    public EventQuestSpec? CurrentQuestSpec => Game.EventQuestSpecManager.FindQuestByIndex(CurrQuestIndex);

    /// <summary>The current quest, if it has been started and the visit lasts.</summary>
    public EventQuestSpec? StartedQuest => CurrentInstanceID == 0 || !IsEventRunning ? null : CurrentQuestSpec;

    public bool IsGoalReached => CheckQuestCompleted(StartedQuest, CurrentProgress);

    private static bool IsVisitorHere => CommonCalculator.IsEventActivated(Game.EventInfo, LimitedEventType.Summer, TimeManager.Now);

    private static Orvane.Client.Network.Services.EventQuest Service => Game.Network.EventQuest;

    public void LoadFromServer(AccountInfo info)
    {
        if (info.EventQuestInfo is { } state && IsVisitorHere) Load(state);
    }

    /// <summary>A visit that has begun since the game was started begins the chain anew, here as on the server.</summary>
    /// <returns>False when there is no such visit.</returns>
    public bool TryBeginNewVisit()
    {
        if (IsEventRunning || !IsVisitorHere) return false;
        Load(Game.EventQuestSpecManager.NewChain());
        return true;
    }

    /// <summary>After the visit: what was done in time comes by mail, as the server has seen to, and all else is over.</summary>
    /// <returns>False when it was over before, or still lasts.</returns>
    public bool TryEndVisit()
    {
        if (IsEventRunning || CurrQuestIndex == 0) return false;
        EventQuestSpec? quest = CurrentInstanceID == 0 ? null : CurrentQuestSpec;
        bool isPaid = CheckQuestCompleted(quest, CurrentProgress);
        SetCurrentQuestIndex(0);
        SetCurrentProgress(0);
        if (!isPaid) return true;

        foreach ((int item, int count) in RequestRules.ItemsWanted(quest!)) Game.PlayerData.InventoryData.RemoveMiscItem(item, count);
        if (EventQuestSpecManager.HasResultWindow(quest!)) Game.PlayerData.AccountData.AddPlayerExp(quest!.PlayerExp);
        Game.PlayerData.MailBox.UpdateNow();
        UiSysMsgRequestClear.CreateAndPushMessage(ConstString.UI_EventQuest_PaidByMail);
        return true;
    }

    public void SetCurrentProgress(int value)
    {
        CurrentProgress = value;
        Game.EventQuestManager.RefreshState();
    }

    public void IncreaseCurrentProgress() => SetCurrentProgress(CurrentProgress + 1);

    public void SetCurrentInstanceID(long id) => CurrentInstanceID = id;

    public void SetCurrentQuestIndex(int index)
    {
        CurrQuestIndex = index;
        CurrentInstanceID = 0;
    }

    /// <summary>Whether the quest can be taken when its turn has come.</summary>
    public bool IsActivated(EventQuestSpec spec) => Game.PlayerData.MainQuestDataManager.IsActivated(spec);

    public bool CheckQuestCompleted(PubRequestSpec? spec, int progress) => EventQuestSpecManager.IsCompleted(spec, progress, PlayerHoldings.Current);

    /// <summary>If the started quest has reached its goal, plays its scene for that and answers true.</summary>
    public bool AnnounceIfCompleted()
    {
        if (!IsGoalReached) return false;
        EventQuestDialogProcedure.ShowDialog(StartedQuest, MainQuestDescType.QuestConditionComplete, needToStop: false, callbackAfterClosed: null);
        return true;
    }

    /// <summary>For the first moment in the inn: whatever the program's end has cut off, or else the opening scene of an offered quest.</summary>
    public void TakeUpStory()
    {
        if (!IsEventRunning) return;
        if (untold is { Paid: { } paid } ended) EventQuestCompleteProcedure.Tell(Game.EventQuestSpecManager.FindQuestByIndex(ended.QuestId)!, paid);
        else if (untold is not null) EventQuestDialogProcedure.ShowDialog(StartedQuest, MainQuestDescType.QuestStart, needToStop: false, null);
        else CheckNewEventQuest();
        untold = null;
    }

    /// <summary>Announces the offered quest with its opening scene, after any scene that is playing.</summary>
    public void CheckNewEventQuest()
    {
        Game.EventQuestManager.RefreshState();
        if (CurrentInstanceID != 0 || CurrentQuestSpec is not { } quest || !Game.PlayerData.MainQuestDataManager.CanBeOffered(quest)) return;
        if (MainUiConnector.Instance.WindowStack.Peek() is UiWinStoryPlayer running) running.SetOuterCallBack(PlayOpening);
        else PlayOpening();
    }

    /// <param name="callback">For a quest that is played in the inn, called only after its scene.</param>
    /// <param name="refused">Called instead when the server refuses.</param>
    public void StartQuest(EventQuestSpec spec, Action? callback, Action? refused = null)
    {
        if (IsBusy) return;
        IsBusy = true;
        StartEventQuestInfo request = new() { QuestIndex = spec.Id, QuestType = spec.RequestType, QuestRunningTime = spec.RunningTime };
        Service.StartEventQuest(request, reply =>
        {
            IsBusy = false;
            CurrQuestIndex = spec.Id;
            CurrentInstanceID = reply.InstanceID;
            CurrentProgress = RequestRules.FirstProgress(spec, PlayerHoldings.Current);
            Game.EventQuestManager.RefreshState();
            EventQuestStartProcedure.AfterStartQuest(spec, callback);
        }, FailOver(refused));
    }

    /// <summary>The chain moves on with the answer, as it does on the server.</summary>
    /// <param name="refused">Called instead of the callback when the server refuses.</param>
    public void CompleteQuest(EventQuestSpec spec, Action? callback, Action? refused = null)
    {
        if (IsBusy) return;
        IsBusy = true;
        Service.CompleteEventQuest(new() { InstanceID = CurrentInstanceID }, reply =>
        {
            IsBusy = false;
            CurrentProgress = 0;
            SetCurrentQuestIndex(EventQuestSpecManager.IndexAfter(spec));
            foreach ((int item, int count) in RequestRules.ItemsWanted(spec)) Game.PlayerData.InventoryData.RemoveMiscItem(item, count);
            EventQuestCompleteProcedure.AfterCompleteQuest(spec, reply, callback);
        }, FailOver(refused));
    }

    /// <summary>The scene that is due at this moment, which then counts as shown; empty for none.</summary>
    public string FindStoryScriptName(EventQuestSpec spec, MainQuestDescType descType) => dialogShown.Take(spec, descType);

    /// <param name="slot">From 1.</param>
    public bool CheckDialogShown(int slot) => dialogShown.IsShown(slot);

    public void UpdateDialogShown(int slot) => dialogShown.SetShown(slot);

    /// <summary>Tells the server that the player has seen all that there was to see.</summary>
    public void ReportDialogs() => dialogShown.Report();

    public void DialogShownLogClear() => dialogShown.Clear();

    public void GetDialogShownLog() => dialogShown.Fetch();

    private static CallbackDelegate<EventQuestDialogStatusInfo> Forward(CallbackDelegate<MainQuestDialogStatusInfo> reply) =>
        status => reply(new() { DialogStatus = status.DialogStatus });

    private FailoverDelegate FailOver(Action? refused) => Game.NetworkEnvironment.FailOverThen(() =>
    {
        IsBusy = false;
        refused?.Invoke();
    });

    private void Load(EventQuestInfo state)
    {
        visitEnd = Game.EventInfo!.CollaborationDungeonEventInfo!.EventEndTime;
        CurrQuestIndex = state.CurrentQuestIndex;
        CurrentInstanceID = state.CurrentInstanceID;
        CurrentProgress = state.CurrentProgress;
        dialogShown.Load(state.DialogShown);
        untold = state.Untold;
    }

    private void PlayOpening() =>
        EventQuestDialogProcedure.ShowDialog(CurrentQuestSpec, MainQuestDescType.QuestOpen, needToStop: false, callbackAfterClosed: null);
}
