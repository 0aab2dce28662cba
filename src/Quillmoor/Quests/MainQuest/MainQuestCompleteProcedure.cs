namespace Quillmoor;

/// <summary>What follows the end of a main quest: what it opens, its rewards, its closing scene, and the next quest.</summary>
public static class MainQuestCompleteProcedure
{
    private static GameInstance Game => GameInstance.Instance;

    private static PlayerData Player => Game.PlayerData;

    public static void AfterCompleteQuest(MainQuestSpec spec, ClearMainQuestResultInfo result, Action? callback)
    {
        Player.MainQuestDataManager.DialogShownLogClear();
        Player.InventoryData.RemoveAllQuestItem();
        if (spec.TypeOpenCondition == MainQuestOpenCondition.QuestComplete)
            UIWinOpenContentConfirm.Create(spec, () => MainQuestContentOpener.Open(spec, result.NewFloorInfo, () => UnpackReward(spec, result)));
        else UnpackReward(spec, result);
        Game.EventProcedure.MainQuestComplete?.Invoke();
        // A commission that waits to be handed in keeps the mark on the pub.
        Game.GlobalObjects.InnBottomMenu.ClearNewEvent(MenuItemType.Pub);
        Player.PubRequestDataManager.SetNewIcon();
        callback?.Invoke();
    }

    /// <summary>The experience is given by the window that shows it.</summary>
    public static void UnpackReward(MainQuestSpec spec, ClearMainQuestResultInfo result)
    {
        AccountProcedure.IncreaseGold(result.RewardMoneys[CostType.Gold], needSoundExplicitly: true);
        AccountProcedure.IncreaseGem(result.RewardMoneys[CostType.Gem]);
        AccountProcedure.IncreaseMileage(result.RewardMoneys[CostType.Mileage]);
        switch (spec.DropSetType)
        {
            case MainQuestDropsetType.Hero:
                UiWinPopUpPubMainQuestResult.Create(result, items: null, Hire(result.RewardHero), () => MoveOn(spec));
                break;
            case MainQuestDropsetType.Item:
                foreach (ItemInfo item in result.RewardItems) Player.InventoryData.AddItem(item.Unpack(Game.ItemGenSpec), isNew: true);
                // Copies, because the inventory may go on stacking on what it was given.
                List<ItemInstance> shown = result.RewardItems.ConvertAll(item => item.Unpack(Game.ItemGenSpec));
                UiWinPopUpPubMainQuestResult.Create(result, shown, heroes: null, () => MoveOn(spec));
                break;
            default:
                Player.AccountData.AddPlayerExp(result.RewardAccountExp);
                MoveOn(spec);
                break;
        }
    }

    private static List<HeroData> Hire(HeroInfo? info)
    {
        if (info is null) return [];
        HeroData hero = Player.HeroManager.CreateHeroDataFromHeroInfo(info, isMine: true);
        Player.HeroManager.CheckAsNewHero(hero);
        return [hero];
    }

    private static void MoveOn(MainQuestSpec finished)
    {
        MainQuestDialogProcedure.ShowDialog(finished, MainQuestDescType.QuestComplete, needToStop: false, callbackAfterClosed: null);
        Player.MainQuestDataManager.GoToNextQuest();
    }
}
