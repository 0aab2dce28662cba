/*
 * Holds the player's progress through the quests that prepare an advent, and changes it in step
 * with the server. `LoadFromServer` fills the state, `StartQuest` and `CompleteQuest` send a
 * request and change it when the answer arrives, and `AdventQuestProcedure` raises the progress in
 * between. `EndPreparation` settles a quest still open when the phase is over. An index of 0 means
 * that no quest is started, and index and progress are reset together.
 */
namespace Quillmoor;

/// <summary>Where the player stands in the advent's chain of quests.</summary>
public sealed class AdventQuestDataManager
{
    public List<int> ClearedQuestList { get; private set; } = [];

    /// <summary>0 while none is started.</summary>
    public int CurrentQuestIndex { get; private set; }

    public int CurrentProgress { get; set; }

    /// <summary>
    /// Worked out anew at each read from the cleared quests and the current phase, so adding to
    /// `ClearedQuestList` is enough to move the chain on.
    /// </summary>
    public int NextQuestIndex => Quests.NextQuestID(Group, ClearedQuestList);

    /// <summary>The quest that is offered or started; null between two advents.</summary>
    public AdventQuestSpec? CurrentSpec => Quests.FindQuestByIndex(Group, NextQuestIndex);

    /// <summary>
    /// The lookup goes through `Group`, so outside the preparation it searches under `NoGroup` even
    /// while `CurrentQuestIndex` is still set.
    /// </summary>
    public AdventQuestSpec? StartedSpec => CurrentQuestIndex == 0 ? null : Quests.FindQuestByIndex(Group, CurrentQuestIndex);

    private static AdventQuestSpecManager Quests => Game.AdventQuestSpecManager;

    /// <summary>Only while it is being prepared for.</summary>
    private static int Group =>
        Game.AdventSpecManager.AdventDungeonStatus == AdventStatus.Prepare ? Game.AdventSpecManager.AdventGroupID : AdventCalendar.NoGroup;

    private static UiWinPopUpAdventPrepare? Window => MainUiConnector.Instance.WindowStack.FindWindow<UiWinPopUpAdventPrepare>();

    public void LoadFromServer(AccountInfo info)
    {
        // An account without quest data, or without a started quest, ends up in the same state as
        // after `Clear`.
        ClearedQuestList = info.AdventQuestInfo?.ClearedQuests ?? [];
        CurrentQuestIndex = info.AdventQuestInfo?.CurrentQuest?.CurrentQuestIndex ?? 0;
        CurrentProgress = info.AdventQuestInfo?.CurrentQuest?.CurrentProgress ?? 0;
    }

    public void Clear()
    {
        ClearedQuestList = [];
        CurrentQuestIndex = CurrentProgress = 0;
    }

    /// <summary>With the invasion: what was done in time comes by mail, as the server has seen to, and all else is over.</summary>
    public void EndPreparation()
    {
        MainUiConnector.Instance.WindowStack.RemoveWindowOnlyFromStack(Window);
        // Both ways through the rest of the method leave the index at 0, so a repeated call stops
        // here and neither pays nor announces twice.
        if (CurrentQuestIndex == 0) return;
        // `StartedSpec` won't do here: once the phase has left Prepare, `Group` is `NoGroup`. The
        // advent's index is therefore taken from the calendar's run.
        AdventQuestSpec? quest = Quests.FindQuestByIndex(Game.AdventSpecManager.CurrentTimeSpec!.AdventIndex, CurrentQuestIndex);
        if (quest is null || !AdventQuestRules.IsPaidAtTheEnd(quest, CurrentProgress, PlayerHoldings.Current))
        {
            // An unfinished quest is dropped without entering `ClearedQuestList`, and its items
            // stay in the bag.
            CurrentQuestIndex = CurrentProgress = 0;
            return;
        }

        Close(quest);
        Game.PlayerData.MailBox.UpdateNow();
        UiSysMsgRequestClear.CreateAndPushMessage(ConstString.UI_AdventQuestPaidByMail);
    }

    public void StartQuest()
    {
        if (CurrentSpec is not { } quest)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_AdventPrepareNotOpenedMsg);
            return;
        }

        // The index changes in the callback, so a start that the server has not accepted leaves no
        // quest running here.
        Game.Network.AdventQuest.StartAdventQuest(new() { QuestID = quest.QuestID }, () =>
        {
            CurrentQuestIndex = quest.QuestID;
            UiSoundManager.Instance?.PlayJobStart();
            Window?.ShowButtons();
        });
    }

    /// <summary>
    /// The conditions are checked locally first, so that the player gets a message that fits the
    /// quest type without a request being sent.
    /// </summary>
    public void CompleteQuest()
    {
        if (StartedSpec is not { } quest)
        {
            UiWinSimpleNotification.CreateA1(ConstString.UI_AdventPrepareNotOpenedMsg);
        }
        else if (!AdventQuestRules.IsCompleted(quest, CurrentProgress, PlayerHoldings.Current))
        {
            UiWinSimpleNotification.CreateA1(quest.RequestType == AdventQuestType.Base
                ? ConstString.UI_AdventQuestNotEnoughMaterialsMsg
                : ConstString.UI_AdventQuestNotEnoughConditionsMsg);
        }
        else
        {
            // The lambda keeps hold of `quest`, so the answer closes the quest that was sent,
            // whatever `StartedSpec` gives by then.
            Game.Network.AdventQuest.CompleteAdventQuest(new() { QuestID = quest.QuestID }, result => OnCompleted(quest, result));
        }
    }

    /// <summary>The quest is closed first, so that handing its items in does not announce it as fulfilled once more.</summary>
    private void Close(AdventQuestSpec quest)
    {
        ClearedQuestList.Add(quest.QuestID);
        // With the index at 0 `StartedSpec` is null, and `CheckBaseCommission` returns at once if
        // removing the items leads to it.
        CurrentQuestIndex = CurrentProgress = 0;
        foreach ((int item, int count) in AdventQuestRules.ItemsWanted(quest)) Game.PlayerData.InventoryData.RemoveMiscItem(item, count);
    }

    private void OnCompleted(AdventQuestSpec quest, CompleteAdventQuestResultInfo result)
    {
        // Closing comes before `Init`, so the window is set up again with the quest already in the
        // cleared list.
        Close(quest);
        ItemInventoryData bag = Game.PlayerData.InventoryData;
        foreach (ItemInfo reward in result.Rewards) bag.AddItem(reward.Unpack(Game.ItemGenSpec), isNew: true);
        Game.PlayerData.MailBox.UpdateNow();
        Window?.Init();
    }
}
