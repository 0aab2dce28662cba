/*
 * Runs one chain of quests per player, kept in the account's EventQuestInfo. CurrentQuestIndex is
 * the place in the chain, and CurrentInstanceID is 0 while no quest runs. Start opens a quest,
 * Count or WinGame raises its progress, and Complete or Fail ends it. HandIn is the one step that
 * moves the chain on, for Complete as well as for a visit that ends. CatchUp compares the
 * calendar's visit with the player's record, settles what is left over and lays out a new chain.
 */
namespace Quillmoor.Server.Families;

/// <summary>The summer visitor's chain of quests. It starts anew at each visit.</summary>
internal sealed class EventQuestFamily(Realm realm) : Family(realm)
{
    /// <summary>Null while she is away.</summary>
    private EventTimeInfo? Visit =>
        Tables.Calendar.Next(LimitedEventType.CollaborationDungeon, Clock.Now) is { EventValue: (int)CollaborationType.Summer } next
        && next.IsEventActivated(Clock.Now)
            ? next
            : null;

    /// <summary>
    /// Fills only a missing state, so the other methods can read EventQuestInfo without a null
    /// check.
    /// </summary>
    public override void Prepare(Player player) => player.Account.EventQuestInfo ??= EventQuestSpecManager.ChainAt(0);

    public override void CatchUp(Player player)
    {
        EventTimeInfo? visit = Visit;
        // The record is asked only while a visit runs; an absence alone doesn't touch it.
        bool isNew = visit is not null && player.Record<EventVisit>("eventquest").Turns(visit);
        // The old quest must be settled before the next line replaces the state, or a finished
        // quest would lose its pay. While she is away this runs at each catch-up, but returns at
        // once when no quest runs.
        if (isNew || visit is null) EndVisit(player);
        if (isNew) player.Account.EventQuestInfo = Tables.EventQuests.NewChain();
    }

    public override void AtLogin(Player player) => EndLostGame(player.Account.EventQuestInfo);

    public override void Count(Player player, Deed deed)
    {
        EventQuestInfo state = player.Account.EventQuestInfo;
        if (state.CurrentInstanceID == 0) return;
        EventQuestSpec? quest = Tables.EventQuests.FindQuestByIndex(state.CurrentQuestIndex);
        // The quest may be null if the table has no such row, so AcceptsParty has to turn that
        // down before Advance reads it.
        if (EventQuestSpecManager.AcceptsParty(quest, deed))
            state.CurrentProgress = RequestRules.Advance(quest, state.CurrentProgress, deed, HoldingsOf(player));
    }

    [Operation("/eventquest/start")]
    public StartEventQuestResultInfo Start(Player player, StartEventQuestInfo request)
    {
        EventQuestInfo state = player.Account.EventQuestInfo;
        EventQuestSpec quest = Require.Present(Tables.EventQuests.FindQuestByIndex(request.QuestIndex), ServerFailureType.NoSpec);
        Require.That(Visit is not null, ServerFailureType.AlreadyTerminatedEvent);
        // IsOffered refuses while an instance is running, so a game that was broken off has to be
        // stopped first. The visit is checked earlier, so a request outside a visit changes
        // nothing.
        EndLostGame(state);
        Require.That(IsOffered(player, quest), ServerFailureType.EventQuestNotOpened);

        state.CurrentQuestIndex = quest.Id;
        state.CurrentInstanceID = Realm.NewId();
        // The first progress comes from the quest and what the player holds now, not from a plain
        // 0.
        state.CurrentProgress = RequestRules.FirstProgress(quest, HoldingsOf(player));
        state.Untold = new() { QuestId = quest.Id };
        return new() { InstanceID = state.CurrentInstanceID };
    }

    /// <summary>Only the client sees the taps of a timed quest. A new visit may have ended it already.</summary>
    [Operation("/eventquest/updatecount")]
    public void WinGame(Player player, long instanceId)
    {
        EventQuestInfo state = player.Account.EventQuestInfo;
        // With no quest running the report is dropped quietly, but a wrong id while one runs is
        // refused by Started.
        if (state.CurrentInstanceID == 0) return;
        EventQuestSpec quest = Started(state, instanceId);
        // Quests of other types advance through Count, and a client can't declare them won here.
        Require.That(quest.RequestType == PubRequestType.Playing);
        // Sets the full count in one step; Complete still has to be called for the reward.
        state.CurrentProgress = quest.PlayingSpec.ClearConditionNum;
    }

    [Operation("/eventquest/complete")]
    public ClearEventQuestResultInfo Complete(Player player, ClearEventQuestInfo request)
    {
        EventQuestInfo state = player.Account.EventQuestInfo;
        EventQuestSpec quest = Started(state, request.InstanceID);

        // A branch quest is only a choice, so it passes whatever its progress is. Any other quest
        // must be completed by progress and holdings.
        Require.That(
            quest.RequestType == PubRequestType.Branch || EventQuestSpecManager.IsCompleted(quest, state.CurrentProgress, HoldingsOf(player)),
            ServerFailureType.EventQuestNotCleared);
        // Takes the wanted items and closes the quest before anything is granted, so the same
        // instance id can't be completed again.
        Goods goods = HandIn(player, quest);
        Granted granted = Rewards.Grant(player, goods);
        ClearEventQuestResultInfo paid = new()
        {
            RewardMoneys = goods.Money,
            RewardAccountExp = goods.Experience,
            RewardItems = granted.Items,
            RewardHero = granted.Heroes.FirstOrDefault()!,
        };
        // Must come after HandIn, whose Stop clears Untold. It keeps the quest and its pay until
        // the client reports its dialogs or the state is stopped.
        if (EventQuestSpecManager.HasResultWindow(quest)) state.Untold = new() { QuestId = quest.Id, Paid = paid };
        return paid;
    }

    /// <summary>A new visit may have ended the quest already.</summary>
    [Operation("/eventquest/fail")]
    public void Fail(Player player, ClearEventQuestInfo request)
    {
        EventQuestInfo state = player.Account.EventQuestInfo;
        if (state.CurrentInstanceID == 0) return;
        Require.That(Started(state, request.InstanceID).RequestType == PubRequestType.Playing);
        // The chain's index stays, so IsOffered lets the same quest be started again.
        Stop(state);
    }

    [Operation("/eventquest/getdialogstatus")]
    public EventQuestDialogStatusInfo GetDialogStatus(Player player) => new() { DialogStatus = player.Account.EventQuestInfo.DialogShown };

    [Operation("/eventquest/updatedialogstatus")]
    public EventQuestDialogStatusInfo UpdateDialogStatus(Player player, EventQuestDialogStatusInfo status)
    {
        // A null array fails this comparison too, so DialogShown keeps its fixed number of slots.
        Require.That(status.DialogStatus?.Length == MainQuestSpec.DialogSlots);
        player.Account.EventQuestInfo.DialogShown = status.DialogStatus;
        // A client that reports its dialogs has caught up, so nothing is left to tell it.
        player.Account.EventQuestInfo.Untold = null!;
        return status;
    }

    [Operation("/eventquest/cleardialogstatus")]
    public EventQuestDialogStatusInfo ClearDialogStatus(Player player)
    {
        Array.Clear(player.Account.EventQuestInfo.DialogShown);
        return GetDialogStatus(player);
    }

    /// <summary>What was done in time is paid by mail; all else is over.</summary>
    private void EndVisit(Player player)
    {
        EventQuestInfo state = player.Account.EventQuestInfo;
        if (state.CurrentInstanceID == 0) return;
        EventQuestSpec? quest = Tables.EventQuests.FindQuestByIndex(state.CurrentQuestIndex);
        // A missing quest must count as not completed here, because HandIn is given it as not
        // null.
        if (EventQuestSpecManager.IsCompleted(quest, state.CurrentProgress, HoldingsOf(player)))
            Rewards.MailFinishedQuest(player, HandIn(player, quest!));
        else
            Stop(state);
    }

    /// <summary>Takes what the quest asks for, and moves the chain on.</summary>
    /// <returns>What it pays.</returns>
    private Goods HandIn(Player player, EventQuestSpec quest)
    {
        EventQuestInfo state = player.Account.EventQuestInfo;
        foreach ((int item, int count) in RequestRules.ItemsWanted(quest)) Inventory.Take(player, item, count);

        // A choice comes again after a restart, until the chosen quest has been started.
        bool isFirstTime = !state.ClearedQuests.Contains(quest.Id);
        // The first-time answer is taken before the id is added; read afterwards, it would always
        // be false and the full reward would never be paid.
        if (isFirstTime) state.ClearedQuests.Add(quest.Id);
        Progress.ReportValue(player, QuestSpec.MissionTypes.ClearedEventQuestIndex, quest.Id);
        Stop(state);
        // Stop leaves the index alone, so this line alone moves the chain.
        state.CurrentQuestIndex = EventQuestSpecManager.IndexAfter(quest);
        Array.Clear(state.DialogShown);
        // A repeated quest pays only what MoneyPaid gives for an empty spec, with no items or
        // experience.
        return isFirstTime ? RewardOf(quest) : new() { Money = RequestRules.MoneyPaid(new()) };
    }

    private static void Stop(EventQuestInfo state)
    {
        // Ends the instance but keeps the index and the cleared quests, which belong to the chain
        // and not to one try.
        state.CurrentInstanceID = 0;
        state.CurrentProgress = 0;
        state.Untold = null!;
    }

    /// <summary>Nobody may have told us of its end.</summary>
    private void EndLostGame(EventQuestInfo state)
    {
        if (state.CurrentInstanceID == 0) return;
        // Progress is passed along because WinGame raises it: a game that is won but not yet
        // handed in must be told from one that was broken off.
        if (RequestRules.IsUnfinishedGame(Tables.EventQuests.FindQuestByIndex(state.CurrentQuestIndex), state.CurrentProgress)) Stop(state);
    }

    private EventQuestSpec Started(EventQuestInfo state, long instanceId)
    {
        // The idle state holds id 0 as well, so without the first test a request with 0 would
        // match while nothing runs.
        Require.That(instanceId != 0 && instanceId == state.CurrentInstanceID, ServerFailureType.EventQuestNotStarted);
        return Require.Present(Tables.EventQuests.FindQuestByIndex(state.CurrentQuestIndex), ServerFailureType.NoSpec);
    }

    private bool IsOffered(Player player, EventQuestSpec quest)
    {
        EventQuestInfo state = player.Account.EventQuestInfo;
        if (state.CurrentInstanceID != 0 || !MainQuestSpecManager.HasAppeared(quest, player.Account.ClearedScenarioDungeonStageNames.Contains))
            return false;
        // The quest at the index is open whether or not it was cleared before, which lets a failed
        // one be tried again.
        if (quest.Id == state.CurrentQuestIndex) return true;
        // Otherwise the index must stand on a cleared quest that branches to the one asked for. If
        // quest 7 is cleared and branches to 8 and 9, then 8 and 9 pass and 10 is refused.
        return state.ClearedQuests.Contains(state.CurrentQuestIndex)
            && Tables.EventQuests.FindQuestByIndex(state.CurrentQuestIndex)?.QuestBranchSpec?.BranchQuestIDs.Contains(quest.Id) == true;
    }

    /// <summary>Without a result window the client adds nothing but money.</summary>
    private Goods RewardOf(EventQuestSpec quest) => EventQuestSpecManager.HasResultWindow(quest)
        ? Rewards.For(quest)
        : new() { Money = RequestRules.MoneyPaid(quest) };
}
