namespace Quillmoor;

/// <summary>What follows the end of an event quest: its rewards, its closing scene, and the offer of the next one.</summary>
public static class EventQuestCompleteProcedure
{
    private static EventQuestDataManager Quests => Game.PlayerData.EventQuestDataManager;

    public static void AfterCompleteQuest(EventQuestSpec spec, ClearEventQuestResultInfo response, Action? callback)
    {
        UnpackReward(spec, response);
        Quests.DialogShownLogClear();
        Game.EventQuestManager.RefreshState();
        callback?.Invoke();
    }

    /// <summary>The experience is given by the window that shows it.</summary>
    public static void UnpackReward(EventQuestSpec spec, ClearEventQuestResultInfo response)
    {
        QuestRewardProcedure.AddMoney(response.RewardMoneys);
        ShowReward(spec, response, QuestRewardProcedure.AddItems(response.RewardItems), QuestRewardProcedure.Hire(response.RewardHero));
    }

    /// <summary>For a quest that has ended before a restart: all of it is paid, and has not been seen.</summary>
    public static void Tell(EventQuestSpec spec, ClearEventQuestResultInfo response)
    {
        response.RewardAccountExp = 0;
        ShowReward(spec, response, QuestRewardProcedure.Unpack(response.RewardItems), QuestRewardProcedure.FindHired(response.RewardHero));
    }

    private static void ShowReward(EventQuestSpec spec, ClearEventQuestResultInfo response, List<ItemInstance> items, List<HeroData> heroes)
    {
        if (spec.DropSetType == MainQuestDropsetType.Hero) UiWinPopupEventQuestResult.Create(response, resultItems: null, heroes, MoveOn);
        else if (spec.DropSetType == MainQuestDropsetType.Item) UiWinPopupEventQuestResult.Create(response, items, resultHeroes: null, MoveOn);

        void MoveOn()
        {
            EventQuestDialogProcedure.ShowDialog(spec, MainQuestDescType.QuestComplete, needToStop: false, callbackAfterClosed: null);
            Quests.CheckNewEventQuest();
        }
    }
}
