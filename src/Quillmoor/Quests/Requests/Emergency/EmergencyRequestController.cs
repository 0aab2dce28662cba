/*
 * Counts taps and time for the running request. Init sets up a run, CountTap and IncreaseProgress
 * lead it to a win, and EachFrame or the exit button leads it to FailQuest. CurrentQuestType is
 * the switch for all of this: while it is Invalid, neither taps nor time count. Both outcomes go
 * through EmergencyRequestProcedure.End, which calls back into Clear and Hide.
 */
namespace Quillmoor;

/// <summary>The bar of a request that is played in the inn: counts its taps against the clock. One runs at a time.</summary>
public sealed partial class EmergencyRequestController : SceneComponent
{
    public Label RemainTimeLabel, ProgressLabel, GuideMsg;
    public ProgressBar TimeProgressBar;
    public Sprite QuestIcon;
    public EmergencyRequestAnimatorControl GuideMsgAnimatorControl, TimeUIAnimatorControl;

    private readonly EmergencyRequestUITweenControl tweenControl = new();
    /// <summary>
    /// Seconds left, and seconds in all. A duration of 0 means no limit, and the gauge then shows
    /// progress instead of time.
    /// </summary>
    private float barTime, durationTime;
    /// <summary>
    /// The last field is the second last written to the label, so its text is only made anew when
    /// it changes.
    /// </summary>
    private int progress, goalcount, shownSeconds;

    public enum QuestType { MainQuest, PubRequest, Event, Invalid }

    public QuestType CurrentQuestType { get; set; } = QuestType.Invalid;

    public bool IsRunning => CurrentQuestType != QuestType.Invalid;

    /// <summary>
    /// Stays set after Clear, because KillAllMonsters reads the monster's name from it once the run
    /// has already been stopped.
    /// </summary>
    public PubRequestSpec? CurrentPlayingSpec { get; private set; }

    /// <summary>Tells a request from the next, for tasks that outlive theirs.</summary>
    public int RunNumber { get; private set; }

    private static PlayerData Player => Game.PlayerData;

    private bool HasTimeLimit => durationTime > 0;

    public void Init(PubRequestSpec spec, QuestType type)
    {
        // Stops a former run, so that it can't count while the values are replaced.
        Clear();
        EmergencyRequestProcedure.SetForEmergencyRequest();
        // A spawning routine of an earlier request sees the new number and stops, even though a
        // request is running again.
        RunNumber++;
        CurrentQuestType = type;
        CurrentPlayingSpec = spec;
        progress = shownSeconds = 0;
        goalcount = spec.PlayingSpec.ClearConditionNum;
        barTime = durationTime = spec.RunningTime;

        QuestIcon.SpriteName = spec.PlayingSpec.QuestBarIcon;
        GuideMsg.Text = Game.PubRequestDescLang.FindByName(spec.PlayingSpec.MissionGuideMsg);
        RemainTimeLabel.Text = "";
        TimeProgressBar.Value = 1;
        // Needs the goal and the duration set above. Without a time limit it replaces the full
        // gauge with 0 of the goal.
        ShowProgress();
        if (NeedsTaps(PubEmergencyRequestMissionType.FixRoom)
            && spec.PlayingSpec.TypeTarget.Contains(nameof(LevelType.Blacksmith), StringComparison.Ordinal))
            EmergencyRequestProcedure.Forge?.ShowBellowsTouchIndicator();
    }

    /// <summary>Whether a request with this mission runs, of whichever kind of quest.</summary>
    public bool NeedsTaps(PubEmergencyRequestMissionType mission) => IsRunning && CurrentPlayingSpec?.PlayingSpec.MissionType == mission;

    /// <summary>Something has been tapped that counts for this mission.</summary>
    public void CountTap(PubEmergencyRequestMissionType mission)
    {
        if (NeedsTaps(mission)) IncreaseProgress();
    }

    public void IncreaseProgress()
    {
        tweenControl.Pulse(ProgressLabel.Owner);
        // The label pulses even when nothing runs, but only a running request counts the tap.
        if (!IsRunning) return;
        progress++;
        ShowProgress();
        // Must come before End, which sets the quest type to Invalid; TellWin and the branches
        // below choose their receiver by that type.
        if (progress >= goalcount) TellWin();
        if (CurrentQuestType == QuestType.MainQuest) Player.MainQuestDataManager.SetCurrentProgress(progress);
        else if (CurrentQuestType == QuestType.PubRequest) Player.PubRequestDataManager.SetCurrentProgress(progress);
        else Player.EventQuestDataManager.SetCurrentProgress(progress);
        // With a goal of 3, the first two taps stop here and the third goes on to end the request.
        if (progress < goalcount) return;

        UiWinSimpleNotification.CreateA1(ConstString.UI_EmergencySuccess);
        EmergencyRequestProcedure.End();
        Player.PubRequestDataManager.SetNewIcon();
        QuestInfo.Refresh();
    }

    /// <summary>It can begin again, even if the server won't hear of its end.</summary>
    public void FailQuest()
    {
        // Clear wipes the type, but the choice of request and the later OfferAgain still need it.
        QuestType type = CurrentQuestType;
        // Done before the server answers; otherwise EachFrame would find the time up again and
        // fail the quest once more on the next frame.
        Clear();
        FailoverDelegate insist = Game.NetworkEnvironment.FailOverInsistingThen(Failed);
        if (type == QuestType.MainQuest)
            Game.Network.MainQuest.FailMainQuest(new() { InstanceID = Player.MainQuestDataManager.CurrentInstanceID }, Failed, insist);
        else if (type == QuestType.PubRequest)
            Game.Network.PubRequest.FailPubRequest(Player.PubRequestDataManager.CurrentEmergencyRequestInstanceID, Failed, insist);
        else if (type == QuestType.Event)
            Game.Network.EventQuest.FailEventQuest(new() { InstanceID = Player.EventQuestDataManager.CurrentInstanceID }, Failed, insist);

        // Handed over both as the answer's callback and to the failover, and works from the type
        // kept above, not from the cleared property.
        void Failed()
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_EmergencyFailed);
            EmergencyRequestProcedure.End();
            OfferAgain(type);
            QuestInfo.Refresh();
        }
    }

    public void ExitButtonClicked()
    {
        // With a limit, the next frame finds the time up, empties the gauge and fails the quest.
        // Without one EachFrame returns early, so the quest has to be failed here.
        if (HasTimeLimit) barTime = 0;
        else FailQuest();
    }

    public void Show()
    {
        Owner.Active = true;
        GuideMsgAnimatorControl.Enter();
        TimeUIAnimatorControl.Enter();
    }

    public void Hide()
    {
        // Both parts leave on their own and call TryToDisable; the later one switches the bar off.
        if (!Owner.Active) return;
        GuideMsgAnimatorControl.Exit(TryToDisable);
        TimeUIAnimatorControl.Exit(TryToDisable);
    }

    /// <summary>Taps and time count no more.</summary>
    public void Clear() => CurrentQuestType = QuestType.Invalid;

    /// <summary>Nothing runs, and so no time passes, while the window is minimised.</summary>
    protected override void EachFrame()
    {
        if (!IsRunning || !HasTimeLimit) return;
        barTime -= GameTime.RealStep;
        TimeProgressBar.Value = barTime / durationTime;
        // Rounded up, so 0.4 seconds left still shows as 1 and the label empties only when the
        // time is up.
        int seconds = (int)MathF.Ceiling(barTime);
        if (seconds != shownSeconds)
        {
            shownSeconds = seconds;
            RemainTimeLabel.Text = seconds > 0 ? DurationUIProcedure.GetMinutesLabel(seconds) : "";
        }

        if (barTime <= 0) FailQuest();
    }

    /// <summary>
    /// Forgets the failed attempt. Main and event quests also lose their instance id and are looked
    /// for anew, while a pub request only loses its progress.
    /// </summary>
    private static void OfferAgain(QuestType type)
    {
        switch (type)
        {
            case QuestType.MainQuest:
                Player.MainQuestDataManager.SetCurrentInstanceID(0);
                Player.MainQuestDataManager.SetCurrentProgress(0);
                Player.MainQuestDataManager.CheckNewMainQuest();
                break;
            case QuestType.PubRequest:
                Player.PubRequestDataManager.ClearCurrentProgress();
                break;
            case QuestType.Event:
                Player.EventQuestDataManager.SetCurrentInstanceID(0);
                Player.EventQuestDataManager.SetCurrentProgress(0);
                Player.EventQuestDataManager.CheckNewEventQuest();
                break;
        }
    }

    /// <summary>What the server has heard of stays won over a restart, until it is handed in.</summary>
    private void TellWin()
    {
        if (CurrentQuestType == QuestType.MainQuest)
        {
            TellWin(Game.Network.MainQuest.UpdateMainQuestProgress, () => Player.MainQuestDataManager.CurrentInstanceID);
        }
        else if (CurrentQuestType == QuestType.PubRequest)
        {
            PubRequest commission = Player.PubRequestDataManager.CurrentEmergencyPubRequest!;
            // The captured request is asked each time, not whichever is current by then. Once it
            // is no longer purchased the id turns 0, which ends the repeats.
            TellWin(Game.Network.PubRequest.UpdatePubRequestProgress, () => commission.IsPurchased ? commission.InstanceID : 0);
        }
        else
        {
            TellWin(Game.Network.EventQuest.UpdateEventQuestProgress, () => Player.EventQuestDataManager.CurrentInstanceID);
        }
    }

    /// <param name="current">The id of the quest, for as long as it waits to be handed in.</param>
    private static void TellWin(Action<long, CallbackDelegate?, FailoverDelegate?> tell, Func<long> current)
    {
        // Fixed once, so that each repeat can compare it with the present id and give up when the
        // quest has been handed in or replaced.
        long won = current();
        Tell();

        void Tell()
        {
            if (current() == won) tell(won, null, Game.NetworkEnvironment.FailOverInsistingThenRepeat(Tell));
        }
    }

    private void ShowProgress()
    {
        ProgressLabel.Text = $"{progress}/{goalcount}";
        // The cast keeps the fraction: 2 of 5 gives 0.4, where whole numbers would give 0 until
        // the goal.
        if (!HasTimeLimit) TimeProgressBar.Value = (float)progress / goalcount;
    }

    /// <summary>
    /// The first part to leave finds the other still there and keeps the bar active.
    /// </summary>
    private void TryToDisable() => Owner.Active = !GuideMsgAnimatorControl.HasLeft || !TimeUIAnimatorControl.HasLeft;
}
