namespace Quillmoor;

/// <summary>What follows the end of an event quest: its rewards, its closing scene, and the offer of the next one.</summary>
public static class EventQuestCompleteProcedure
{
    private static EventQuestDataManager Quests => GameInstance.Instance.PlayerData.EventQuestDataManager;

    public static void AfterCompleteQuest(EventQuestSpec spec, ClearEventQuestResultInfo response, Action? callback)
    {
        UnpackReward(spec, response);
        Quests.DialogShownLogClear();
        GameInstance.Instance.EventQuestManager.RefreshState();
        callback?.Invoke();
    }

    /// <summary>The experience is given by the window that shows it.</summary>
    public static void UnpackReward(EventQuestSpec spec, ClearEventQuestResultInfo response)
    {
        QuestRewardProcedure.AddMoney(response.RewardMoneys);
        if (spec.DropSetType == MainQuestDropsetType.Hero)
            UiWinPopupEventQuestResult.Create(response, resultItems: null, QuestRewardProcedure.Hire(response.RewardHero), MoveOn);
        else if (spec.DropSetType == MainQuestDropsetType.Item)
            UiWinPopupEventQuestResult.Create(response, QuestRewardProcedure.AddItems(response.RewardItems), resultHeroes: null, MoveOn);

        void MoveOn()
        {
            EventQuestDialogProcedure.ShowDialog(spec, MainQuestDescType.QuestComplete, needToStop: false, callbackAfterClosed: null);
            Quests.CheckNewEventQuest();
        }
    }
}
