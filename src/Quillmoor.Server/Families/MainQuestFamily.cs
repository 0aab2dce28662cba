/*
 * Leads a player through the main quests in order. The state is in the account's MainQuestInfo:
 * the index of the quest whose turn it is, an instance id that is 0 until the quest is started,
 * and its progress. Start sets the id, Count and WinGame move the progress, and Complete checks
 * it, takes the wanted items and lets PayAndGoOn pay and raise the index. OpenContent runs at both
 * start and completion but acts only at the moment the quest names. Fail and EndLostGame reset a
 * quest without moving the index.
 */
using System.Globalization;
using Orvane.Network.API.Definitions.Spec.Battle.Stage;
using static Orvane.Network.API.Definitions.Types.ServerFailureType;

namespace Quillmoor.Server.Families;

/// <summary>The story: one quest at a time, counted here, paid once, and the only thing that opens stages, regions and floors.</summary>
internal sealed class MainQuestFamily(Realm realm) : Family(realm)
{
    private const int DialogsAQuest = MainQuestSpec.DialogSlots;

    public override void Prepare(Player player)
    {
        AccountInfo account = player.Account;
        account.MainQuestInfo ??= new() { CurrentQuestIndex = 1, ClearedQuests = [] };
        // A missing array, or one of another length, is replaced by one in which no dialog has
        // been shown, so the rest of the code can count on DialogsAQuest entries.
        if (account.MainQuestInfo.DialogShown?.Length != DialogsAQuest) account.MainQuestInfo.DialogShown = new bool[DialogsAQuest];
    }

    public override void AtLogin(Player player) => EndLostGame(player);

    public override void Count(Player player, Deed deed)
    {
        MainQuestInfo state = player.Account.MainQuestInfo;
        state.CurrentProgress = RequestRules.Advance(Progress.StartedMainQuest(player), state.CurrentProgress, deed, HoldingsOf(player));
    }

    [Operation("/mainquest/start")]
    public StartMainQuestResultInfo Start(Player player, StartMainQuestInfo request)
    {
        AccountInfo account = player.Account;
        MainQuestInfo state = account.MainQuestInfo;
        // A game left unfinished still holds its instance id. Without this the next check would
        // refuse to start the same quest again.
        EndLostGame(player);
        Require.That(request.QuestIndex == state.CurrentQuestIndex && state.CurrentInstanceID == 0, WrongMainQuestDataReceived);
        MainQuestSpec quest = Require.Present(Tables.MainQuests.FindQuestByIndex(state.CurrentQuestIndex), WrongMainQuestDataReceived);
        Require.That(MainQuestSpecManager.HasAppeared(quest, account.ClearedScenarioDungeonStageNames.Contains), ScenarioDungeonStageNotCleared);

        // An id other than 0 marks the quest as started. Later requests must send the same id
        // back, which Started checks.
        state.CurrentInstanceID = Realm.NewId();
        // Holds what the client may still have to show: only the quest at its start, the rewards
        // as well after Complete. UpdateDialogStatus clears it when the scene is over.
        state.Untold = new() { QuestId = quest.Id };
        state.CurrentProgress = RequestRules.FirstProgress(quest, HoldingsOf(player));
        // This quest gives the player gems to the amount of the first draw's price, unless the
        // shop tutorial is already cleared.
        if (quest.Id == SharedConstants.TutorialQuestShop && !account.IsShopTutoCleared)
            Wallet.Earn(player, CostType.Gem, Tables.CashShop.FirstDrawPrice);
        return new() { InstanceID = state.CurrentInstanceID, NewFloorInfo = OpenContent(player, quest, MainQuestOpenCondition.QuestStart) };
    }

    /// <summary>The taps of a game in the inn are seen by the client alone, which tells when it is won.</summary>
    [Operation("/mainquest/updatecount")]
    public void WinGame(Player player, long instanceId)
    {
        MainQuestSpec quest = Started(player, instanceId);
        Require.That(quest.RequestType == PubRequestType.Playing, WrongMainQuestDataReceived);
        // Progress jumps to the number the quest asks for. Nothing is paid yet; the client still
        // has to call Complete.
        player.Account.MainQuestInfo.CurrentProgress = quest.PlayingSpec.ClearConditionNum;
    }

    [Operation("/mainquest/complete")]
    public ClearMainQuestResultInfo Complete(Player player, ClearMainQuestInfo request)
    {
        MainQuestInfo state = player.Account.MainQuestInfo;
        MainQuestSpec quest = Started(player, request.InstanceID);
        Require.That(RequestRules.IsCompleted(quest, state.CurrentProgress, HoldingsOf(player)), MainQuestNotCleared);

        // The wanted items are taken before PayAndGoOn, which may remove the player's quest items
        // and leave nothing to take.
        foreach ((int item, int count) in RequestRules.ItemsWanted(quest)) Inventory.Take(player, item, count);
        (Goods goods, Granted granted) = PayAndGoOn(player, quest);
        ClearMainQuestResultInfo paid = new()
        {
            RewardMoneys = goods.Money,
            RewardAccountExp = goods.Experience,
            RewardItems = granted.Items,
            RewardHero = granted.Heroes.FirstOrDefault()!,
            NewFloorInfo = OpenContent(player, quest, MainQuestOpenCondition.QuestComplete),
        };
        // Has to follow PayAndGoOn, whose Reset clears Untold.
        state.Untold = new() { QuestId = quest.Id, Paid = paid };
        return paid;
    }

    [Operation("/mainquest/fail")]
    public void Fail(Player player, ClearMainQuestInfo request)
    {
        // Only a quest that is a game can be failed. The index stays, so the same quest can be
        // started again.
        Require.That(Started(player, request.InstanceID).RequestType == PubRequestType.Playing, WrongMainQuestDataReceived);
        Reset(player.Account.MainQuestInfo);
    }

    [Operation("/mainquest/getdialogstatus")]
    public MainQuestDialogStatusInfo GetDialogStatus(Player player) => new() { DialogStatus = player.Account.MainQuestInfo.DialogShown };

    /// <summary>Comes when a scene is over, and with it all that the player had to be told before.</summary>
    [Operation("/mainquest/updatedialogstatus")]
    public MainQuestDialogStatusInfo UpdateDialogStatus(Player player, MainQuestDialogStatusInfo status)
    {
        Require.That(status.DialogStatus?.Length == DialogsAQuest);
        player.Account.MainQuestInfo.DialogShown = status.DialogStatus;
        player.Account.MainQuestInfo.Untold = null!;
        return status;
    }

    [Operation("/mainquest/cleardialogstatus")]
    public MainQuestDialogStatusInfo ClearDialogStatus(Player player)
    {
        Array.Clear(player.Account.MainQuestInfo.DialogShown);
        return GetDialogStatus(player);
    }

    /// <summary>All quests before this one count as done: they have paid, and what they ask for and open is cleared and open.</summary>
    [DeveloperCommand(HotkeyForTestInfo.CommandType.MainQuestForceComplete)]
    public void GoTo(Player player, int questId)
    {
        MainQuestSpec quest = Require.Present(Tables.MainQuests.FindQuestByIndex(questId), WrongMainQuestDataReceived);
        MainQuestInfo state = player.Account.MainQuestInfo;
        Reset(state);
        // PayAndGoOn raises the index by one, which ends the loop. Going from quest 2 to 5 pays
        // for 2, 3 and 4 and leaves 5 not started. If the target is the current quest or an
        // earlier one, the index stays and only the current quest is reset.
        while (state.CurrentQuestIndex < quest.Id)
        {
            MainQuestSpec skipped = Tables.MainQuests.FindQuestByIndex(state.CurrentQuestIndex)!;
            PayAndGoOn(player, skipped);
            if (skipped.ActingSpec is { MissionType: PubRareRequestMissionType.Dungeon } task) ClearUpTo(player.Account, task.MissionTarget);
            // The quest's own condition is passed as the moment, so the check in OpenContent lets
            // it through whether it opens at start or at completion.
            OpenContent(player, skipped, skipped.TypeOpenCondition);
        }
    }

    private (Goods Goods, Granted Granted) PayAndGoOn(Player player, MainQuestSpec done)
    {
        MainQuestInfo state = player.Account.MainQuestInfo;
        // Quest items are cleared away with the finished quest unless the tables say that they are
        // to be kept after it.
        if (!Tables.MainQuests.KeepsQuestItemsAfter(done.Id, Tables.Items)) Inventory.RemoveQuestItems(player);
        Reset(state);
        Array.Clear(state.DialogShown);
        // The finished index is noted before it is raised: at 7, ClearedQuests gets 7 and the
        // current index becomes 8.
        state.ClearedQuests.Add(state.CurrentQuestIndex++);
        Progress.ReportValue(player, QuestSpec.MissionTypes.ClearedMainQuestIndex, done.Id);
        Goods goods = Rewards.For(done);
        return (goods, Rewards.Grant(player, goods));
    }

    private void ClearUpTo(AccountInfo account, string stageName)
    {
        // The stage named by the quest is included: all stages with an index up to and including
        // its own are cleared.
        int last = Tables.ScenarioStages[stageName].StageIndex;
        Tables.ScenarioStages.ClearAll(account, stage => stage.StageIndex <= last);
    }

    /// <summary>
    /// Leaves the quest index alone, so the quest of that index counts as not started.
    /// </summary>
    private static void Reset(MainQuestInfo state)
    {
        state.CurrentInstanceID = 0;
        state.CurrentProgress = 0;
        state.Untold = null!;
    }

    /// <summary>Nobody may have told us of its end.</summary>
    private void EndLostGame(Player player)
    {
        MainQuestInfo state = player.Account.MainQuestInfo;
        if (RequestRules.IsUnfinishedGame(Progress.StartedMainQuest(player), state.CurrentProgress)) Reset(state);
    }

    /// <summary>
    /// Without a started quest the failure is MainQuestNotStarted. An id from an earlier start no
    /// longer matches and is refused, so a late request cannot touch the present quest.
    /// </summary>
    private MainQuestSpec Started(Player player, long instanceId)
    {
        MainQuestSpec quest = Require.Present(Progress.StartedMainQuest(player), MainQuestNotStarted);
        Require.That(instanceId == player.Account.MainQuestInfo.CurrentInstanceID, WrongMainQuestDataReceived);
        return quest;
    }

    /// <returns>Id and number of the floor, if it is a floor that opens.</returns>
    private KeyValuePair<long, int> OpenContent(Player player, MainQuestSpec quest, MainQuestOpenCondition moment)
    {
        // The default pair, 0 and 0, tells the client that no floor was opened.
        if (quest.TypeOpenCondition != moment) return default;
        string value = quest.OpenContentValue;
        if (quest.OpenContentType == MainQuestOpenContentType.Scenario) MoveStageLimit(player.Account, value);
        if (quest.OpenContentType == MainQuestOpenContentType.Exploration) OpenRegions(player.Account, value);
        return quest.OpenContentType == MainQuestOpenContentType.Floor ? BuildFloor(player, MainQuestSpecManager.FloorNamed(value)) : default;
    }

    /// <summary>
    /// Raises the limit up to which stages may be opened. If the player has already cleared the
    /// stage at the old limit, the one beyond it is opened here. If not, only the limit moves. The
    /// old limit is needed for that lookup, so it is overwritten last.
    /// </summary>
    private void MoveStageLimit(AccountInfo account, string newLimit)
    {
        string limit = account.UnlockedMaxScenarioDungeonStageName;
        List<string> open = account.UnlockedScenarioDungeonStageNames;
        StageSpec? next = account.ClearedScenarioDungeonStageNames.Contains(limit) ? Tables.ScenarioStages.OpenedBeyond(limit) : null;
        if (next is not null && !open.Contains(next.UniqueName)) open.Add(next.UniqueName);
        account.UnlockedMaxScenarioDungeonStageName = newLimit;
    }

    /// <summary>
    /// The value is the number of the last region: 3 opens regions 1 to 3. Union adds no duplicates
    /// and keeps regions that are already open, even those beyond the number.
    /// </summary>
    private static void OpenRegions(AccountInfo account, string lastSpot) => account.UnlockedExplorationRegions =
        [.. account.UnlockedExplorationRegions.Union(Enumerable.Range(1, int.Parse(lastSpot, CultureInfo.InvariantCulture)))];

    /// <summary>
    /// A floor that the player already has is kept at its level instead of being added twice. Its
    /// level is reported in either case, so quests that count floor levels learn of it.
    /// </summary>
    private KeyValuePair<long, int> BuildFloor(Player player, LevelType type)
    {
        LevelInfo floor = Floors.Find(player, type) ?? Floors.Add(Realm, player, type);
        Progress.ReportFloorLevel(player, type, floor.Level);
        return new(floor.InstanceID, floor.floor);
    }
}
