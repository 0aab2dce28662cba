/*
 * Leads from the server's reply to a finished quest on to the next quest. AfterCompleteQuest pays
 * the reward, after the new content if the quest opens some at its end, while Tell only shows what
 * was paid before a restart. Both reach ShowReward, which picks a window or none, and then MoveOn,
 * which ends the handing in.
 */
namespace Quillmoor;

/// <summary>What follows the end of a main quest: what it opens, its rewards, its closing scene, and the next quest.</summary>
public static class MainQuestCompleteProcedure
{
    private static PlayerData Player => Game.PlayerData;

    public static void AfterCompleteQuest(MainQuestSpec spec, ClearMainQuestResultInfo result, Action? callback)
    {
        Player.MainQuestDataManager.DialogShownLogClear();
        Game.LevelActorManager.ExpectLamps(spec);
        Player.InventoryData.RemoveAllQuestItem();
        Action unpack = Game.NetworkEnvironment.KeepMoment(() => UnpackReward(spec, result));
        // Content that opens at the end comes first, and the reward is passed along as the step to
        // follow it; a new floor is thus seen before the result window covers it.
        if (spec.OpensContentAt(MainQuestOpenCondition.QuestComplete))
            UIWinOpenContentConfirm.Create(spec, () => MainQuestContentOpener.Open(spec, result.NewFloorInfo, unpack));
        else unpack();
        Game.EventProcedure.MainQuestComplete?.Invoke();
        Player.PubRequestDataManager.SetNewIcon();
        callback?.Invoke();
    }

    /// <summary>The experience is given by the window that shows it.</summary>
    public static void UnpackReward(MainQuestSpec spec, ClearMainQuestResultInfo result)
    {
        QuestRewardProcedure.AddMoney(result.RewardMoneys);
        // Items and heroes are handed over while the arguments are evaluated, so both are given
        // even though ShowReward displays one kind at most.
        ShowReward(spec, result, QuestRewardProcedure.AddItems(result.RewardItems), QuestRewardProcedure.Hire(result.RewardHero));
    }

    /// <summary>For a quest that has ended before a restart: all of it is paid and open, and has not been seen.</summary>
    public static void Tell(MainQuestSpec spec, ClearMainQuestResultInfo result)
    {
        // The result window gives the experience it shows, so zero keeps it from being given a
        // second time.
        result.RewardAccountExp = 0;
        if (spec.OpensContentAt(MainQuestOpenCondition.QuestComplete)) UIWinOpenContentConfirm.Create(spec, Show);
        else Show();

        void Show() => ShowReward(spec, result, QuestRewardProcedure.Unpack(result.RewardItems), QuestRewardProcedure.FindHired(result.RewardHero));
    }

    private static void ShowReward(MainQuestSpec spec, ClearMainQuestResultInfo result, List<ItemInstance> items, List<HeroData> heroes)
    {
        switch (spec.DropSetType)
        {
            case MainQuestDropsetType.Hero:
                UiWinPopUpPubMainQuestResult.Create(result, items: null, heroes, () => MoveOn(spec));
                break;
            case MainQuestDropsetType.Item:
                UiWinPopUpPubMainQuestResult.Create(result, items, heroes: null, () => MoveOn(spec));
                break;
            default:
                // No window opens here to give the experience, so it is added directly.
                Player.AccountData.AddPlayerExp(result.RewardAccountExp);
                MoveOn(spec);
                break;
        }
    }

    private static void MoveOn(MainQuestSpec finished)
    {
        Game.LevelActorManager.LightLamps(finished);
        MainQuestDialogProcedure.ShowDialog(finished, MainQuestDescType.QuestComplete, needToStop: false, callbackAfterClosed: null);
        // Has to come last: it makes the next quest current and may announce it, and that opening
        // scene waits for a story window that is already on top of the stack.
        Player.MainQuestDataManager.GoToNextQuest();
    }
}
