/*
 * Keeps the player's commissions in step with the server. Starting, completing, cancelling and
 * refreshing each send a request and change the list only in the reply; then they update the mark
 * on the menu, refresh QuestInfo and run the caller's callback. LoadFromServer has to come first,
 * as SetNewIcon does nothing before it. Progress is written only to the commission being played,
 * which is looked up anew at each access, and whether a goal is reached is worked out from
 * progress and holdings rather than stored.
 */
namespace Quillmoor;

/// <summary>The player's commissions. Nothing changes here before the server has agreed.</summary>
public sealed class PubRequestDataManager
{
    /// <summary>
    /// UiWinPub checks the time every second and asks for the free refresh once it has come. After
    /// a failure this delay keeps it from asking again each second.
    /// </summary>
    private static readonly TimeSpan RetryDelay = TimeSpan.FromMinutes(1);

    /// <summary>
    /// isRefreshing is set from the request to its reply or failure, so that two refreshes cannot
    /// overlap.
    /// </summary>
    private bool isLoaded, isRefreshing;

    /// <summary>Those that were handed in or cancelled stay until the next refresh.</summary>
    public List<PubRequest> CurrentCommissionList { get; private set; } = [];

    /// <summary>A refresh has been paid for since the last free one.</summary>
    public bool PubRequestRefreshed { get; private set; }

    /// <summary>
    /// Comes from the server, except after a failed free refresh, which moves it a minute ahead.
    /// </summary>
    public UTCDateTime NextFreeCommissionTime { get; private set; }

    /// <summary>Somebody can come whose commission is not on the board, done or not.</summary>
    public bool HasOthersToCome => Game.PubRequestSpecManager.FindAppearing(
        [.. Game.StageClearInfoManager.ClearedStageListMap[StageType.Scenario].Select(stage => stage.UniqueName)],
        CurrentCommissionList.Select(commission => commission.Spec.Id)).Count > 0;

    /// <summary>
    /// Includes those ready to be handed in. Handing in and cancelling clear IsPurchased and so
    /// take a commission out.
    /// </summary>
    public List<PubRequest> AcceptedCommissions => CurrentCommissionList.FindAll(commission => commission.IsPurchased);

    /// <summary>The one whose game runs in the inn; not one that has been won and waits to be handed in.</summary>
    public PubRequest? CurrentEmergencyPubRequest =>
        CurrentCommissionList.Find(commission => commission is { IsPurchased: true, Spec.RequestType: PubRequestType.Playing, IsGoalReached: false });

    public long CurrentEmergencyRequestInstanceID => Emergency.InstanceID;

    /// <summary>
    /// Throws once the goal is reached, too, because the commission no longer counts as being
    /// played. Check CurrentEmergencyPubRequest before setting or raising the progress.
    /// </summary>
    private PubRequest Emergency => CurrentEmergencyPubRequest ?? throw new InvalidOperationException("No commission is being played.");

    /// <summary>
    /// The holdings are passed along because progress alone does not settle a goal that asks for
    /// materials.
    /// </summary>
    public static bool CheckRequestCompleted(PubRequestSpec? spec, int progress) => RequestRules.IsCompleted(spec, progress, PlayerHoldings.Current);

    /// <summary>
    /// Finds the stages whose drop set lists the item among its base items. A stage without a known
    /// drop set is left out.
    /// </summary>
    public static List<ScenarioDungeonStageSpec> GetAllScenarioDungeonSpecs(int targetItemIndex) =>
        [.. Game.ScenarioDungeonStageSpec.GetAllSpecs.Where(stage => Drops(Game.ItemDropSetManager.FindById(stage.DropSetId), targetItemIndex))];

    public static List<ExplorationSpec> GetAllExplorationSpecs(int targetItemIndex) =>
        Game.ExplorationSpec.SpecList.FindAll(spot => Drops(ExplorationManager.FindsAt(spot), targetItemIndex));

    public void LoadFromServer(AccountInfo info)
    {
        PubRequestInfo pub = info.PubRequestInfo;
        PubRequestRefreshed = info.PubRequestRefreshed;
        // Builds the list first; the loop below then writes the server's state into its entries.
        Replace(pub.CurrentCommissionList, pub.NextFreeCommissionTime);
        foreach (PubRequest commission in CurrentCommissionList)
        {
            commission.IsCompleted = pub.CompletedCommissionList.Contains(commission.InstanceID);
            commission.IsCanceled = pub.CanceledCommissionList.Contains(commission.InstanceID);
            // One that the server does not list as accepted gets no progress or end time from
            // here.
            if (!pub.PurchasedCommissionList.TryGetValue(commission.InstanceID, out PurchasedPubRequestInfo? accepted)) continue;
            commission.IsPurchased = true;
            commission.RequestEndTime = accepted.RequestEndTime;
            commission.CurrentProgress = accepted.CurrentProgress;
        }

        // Its game in the inn has ended with the program, and nothing but a new start brings that back.
        while (CurrentEmergencyPubRequest is not null) ClearCurrentProgress();
        // Has to be set before the next call, which returns at once without it.
        isLoaded = true;
        SetNewIcon();
    }

    /// <summary>Marks the pub in the menu while something can be handed in there, and plays the scene of a quest whose goal is reached.</summary>
    public void SetNewIcon()
    {
        if (!isLoaded) return;
        MainQuestDataManager story = Game.PlayerData.MainQuestDataManager;
        story.PointTheWay();
        bool isCommissionDone = AcceptedCommissions.Exists(commission => commission.IsGoalReached);
        Game.GlobalObjects.InnBottomMenu.FollowNewEvent(MenuItemType.Pub, isCommissionDone || story.IsGoalReached);
        // While a commission waits to be handed in, neither the event quest's announcement nor the
        // story scene is started.
        if (isCommissionDone) return;

        // The visitor's quests are handed in with her.
        if (!story.IsGoalReached) Game.PlayerData.EventQuestDataManager.AnnounceIfCompleted();
        else MainQuestDialogProcedure.ShowDialog(
            story.StartedQuest, MainQuestDescType.QuestConditionComplete, needToStop: true, callbackAfterClosed: null);
    }

    /// <summary>
    /// The commission stays as it is until the reply arrives. The callback runs last, so a list
    /// that it redraws sees the new state.
    /// </summary>
    public void StartCommission(PubRequest commission, Action? callback)
    {
        PubRequestSpec spec = commission.Spec;
        StartPubRequestInfo request = new()
        {
            InstanceID = commission.InstanceID,
            RequestSpecIndex = spec.Id,
            RequestType = spec.RequestType,
            RequestRunningTime = spec.RunningTime,
        };
        Game.Network.PubRequest.StartPubRequest(request, _ =>
        {
            commission.IsPurchased = true;
            commission.IsCanceled = false;
            // Counted from the network's DoneAt, with the running time in seconds: 600 would end
            // ten minutes after it.
            commission.RequestEndTime = Game.NetworkEnvironment.DoneAt.AddSeconds(spec.RunningTime);
            // Cancelling leaves the old progress in place, so a commission accepted again has to
            // start from 0 here.
            commission.CurrentProgress = 0;
            // What it asks for may be in the bag already.
            SetNewIcon();
            UiSoundManager.Instance?.PlayJobStart();
            QuestInfo.Refresh();
            // Comes after the flags are set, since CurrentEmergencyPubRequest finds only an
            // accepted commission.
            if (spec.RequestType == PubRequestType.Playing) EmergencyRequestProcedure.Begin(spec, EmergencyRequestController.QuestType.PubRequest);
            callback?.Invoke();
        });
    }

    public void CompleteCommission(PubRequest commission, Action? callback) =>
        Game.Network.PubRequest.CompletePubRequest(new() { InstanceID = commission.InstanceID }, reply =>
        {
            commission.IsCompleted = true;
            commission.IsPurchased = false;
            // Takes the materials out before SetNewIcon runs, so that other commissions wanting
            // the same ones are judged by what is left.
            foreach ((int item, int count) in RequestRules.ItemsWanted(commission.Spec)) Game.PlayerData.InventoryData.RemoveMiscItem(item, count);
            Receive(commission.Spec, reply);
            // A follow-up takes the place of the finished commission: from A and B, handing in A
            // with successor C leaves B and C. With 0 there is none, and A stays on the list as
            // done.
            if (reply.NextRequestInstanceID != 0)
            {
                CurrentCommissionList.Remove(commission);
                CurrentCommissionList.Add(new(reply.NextRequestInstanceID, reply.NextRequestSpecIndex));
            }

            SetNewIcon();
            QuestInfo.Refresh();
            callback?.Invoke();
        });

    /// <summary>
    /// The commission keeps its place on the list and, with IsPurchased cleared, can be accepted
    /// again.
    /// </summary>
    public void CancelCommission(PubRequest commission, Action? callback) =>
        Game.Network.PubRequest.CancelPubRequest(new() { InstanceID = commission.InstanceID }, _ =>
        {
            commission.IsCanceled = true;
            commission.IsPurchased = false;
            SetNewIcon();
            QuestInfo.Refresh();
            callback?.Invoke();
        });

    /// <summary>Replaces all commissions but those that stay on the board. Does nothing while another refresh is on its way.</summary>
    /// <param name="useGem">0 for the free refresh.</param>
    public void RefreshCommissionList(int useGem, Action<List<PubRequest>>? callback)
    {
        // The callback of a call that is turned away here does not run.
        if (isRefreshing) return;
        isRefreshing = true;
        Game.Network.PubRequest.RefreshPubRequest(new() { UseGem = useGem }, reply =>
        {
            isRefreshing = false;
            // A paid refresh sets the flag, and the next free one clears it, which lets the player
            // pay again.
            PubRequestRefreshed = useGem != 0;
            if (PubRequestRefreshed) AccountProcedure.Pay(CostType.Gem, useGem);
            Replace(reply.CommissionList, reply.NextFreeCommissionTime);
            SetNewIcon();
            QuestInfo.Refresh();
            callback?.Invoke(CurrentCommissionList);
        }, Game.NetworkEnvironment.FailOverThen(() =>
        {
            // Cleared on failure as well, or no later refresh would get through. Only a failed
            // free refresh moves the time; a paid one leaves it alone.
            isRefreshing = false;
            if (useGem == 0) NextFreeCommissionTime = TimeManager.Now + RetryDelay;
        }));
    }

    public void SetCurrentProgress(int value) => Emergency.CurrentProgress = value;

    public void IncreaseCurrentProgress() => Emergency.CurrentProgress++;

    /// <summary>The commission that is being played is offered again.</summary>
    public void ClearCurrentProgress()
    {
        // Held in a local because the lookup no longer finds the commission once IsPurchased is
        // false. That is also what ends the loop in LoadFromServer.
        PubRequest lost = Emergency;
        lost.CurrentProgress = 0;
        lost.IsPurchased = lost.IsCompleted = false;
    }

    /// <summary>
    /// Null counts as not dropping the item.
    /// </summary>
    private static bool Drops(ItemDropSetSpec? finds, int itemIndex) => finds?.baseItemIdList.Contains(itemIndex) == true;

    /// <summary>
    /// Books items and gold, then opens the popup. It runs before SetNewIcon, so items just
    /// received already count towards other goals.
    /// </summary>
    private static void Receive(PubRequestSpec commission, CompletePubRequestResultInfo reward)
    {
        foreach (ItemInfo item in reward.RewardItems) Game.PlayerData.InventoryData.AddItem(item.Unpack(Game.ItemGenSpec), isNew: true);
        AccountProcedure.IncreaseGold(reward.RewardGold + reward.RewardBonusGold, needSoundExplicitly: true);
        UiWinPopUpPubSubQuestResult.Create(reward, reward.RewardItems.ConvertAll(item => item.Unpack(Game.ItemGenSpec)), resultHeroes: null,
            callback: null);
        Game.PlayerData.MissionManager.AddMissionCount(QuestSpec.MissionTypes.CompletedPubRequestCount, 1);
        string title = Game.PubRequestTitleLang.FindByName(commission.UiNameID);
        UiSysMsgRequestClear.CreateAndPushMessage(FactText.Of(title, ConstString.UI_CompletedCommission));
    }

    /// <summary>
    /// Entries are matched by InstanceID and the known objects are kept, with their flags and
    /// progress. If 1 and 2 were listed and 2 and 3 are offered, 2 stays the same object and 3 is
    /// new. UiWinPub relies on this, as it compares commissions by reference to keep their rows in
    /// place.
    /// </summary>
    private void Replace(Dictionary<long, int> offered, UTCDateTime nextFreeTime)
    {
        List<PubRequest> before = CurrentCommissionList;
        CurrentCommissionList =
            [.. offered.Select(entry => before.Find(commission => commission.InstanceID == entry.Key) ?? new PubRequest(entry.Key, entry.Value))];
        NextFreeCommissionTime = nextFreeTime;
    }
}
