/*
 * Passes each mark on to the object that draws it: the inn's menu, the dungeon menu, a map or the
 * broker. The methods keep no state, so hiding a mark takes the same arguments as showing it. The
 * menu marks go through MarkMenu, where a category, an item and a floor together name the place.
 */
namespace Quillmoor;

/// <summary>Shows or hides the guide mark in one place each.</summary>
public static class MainQuestNotifyIconControlShowMethods
{
    /// <summary>
    /// Null while the main view does not exist; the map marks are then skipped without an error.
    /// </summary>
    private static MainViewTargetGroupController? Views => MainViewTargetGroupController.Instance;

    public static void SetLevelNoti(MenuItemType menuType, LevelType levelType, bool show) =>
        MarkMenu(MenuCategoryType.Inn, menuType, levelType, show);

    /// <summary>
    /// Items outside the inn's floors pass LevelType.None, when showing and when hiding alike.
    /// </summary>
    public static void SetCashshopNoti(MenuItemType menuType, bool show) => MarkMenu(MenuCategoryType.CashShop, menuType, LevelType.None, show);

    public static void SetHeroInventoryNoti(bool show) => MarkMenu(MenuCategoryType.Management, MenuItemType.HeroInventory, LevelType.None, show);

    public static void SetWeeklyNoti(bool show)
    {
        if (show) Game.GlobalObjects.DungeonBottomMenu.ShowWeeklyMainQuestNoti();
        else Game.GlobalObjects.DungeonBottomMenu.HideWeeklyMainQuestNoti();
    }

    public static void SetPvpNoti(bool show)
    {
        if (show) Game.GlobalObjects.DungeonBottomMenu.ShowPvpMainQuestNoti();
        else Game.GlobalObjects.DungeonBottomMenu.HidePvpMainQuestNoti();
    }

    public static void SetScenarioDungeonNoti(string stageName, bool show)
    {
        // Stages count from 1 and dungeons from 0, hence the subtraction before the division. If a
        // dungeon held five stages, stages 1 to 5 would give dungeon 0 and stage 6 dungeon 1.
        int dungeon = (Game.ScenarioDungeonStageSpec.FindByName(stageName).StageIndex - 1) / ClientConstants.StageCountInDungeon;
        if (show) Views?.ScenarioDungeonView.WorldMap?.ShowMainQuestNotiIcon(dungeon);
        else Views?.ScenarioDungeonView.WorldMap?.HideMainQuestNotiIcon(dungeon);
    }

    public static void SetExplorationDungeonNoti(string stageIndexString, bool show)
    {
        // The mission's target is the spot's number written as text, read the same way under every
        // system language.
        int spot = int.Parse(stageIndexString, CultureInfo.InvariantCulture);
        if (show) Views?.ExplorationView.Map?.ShowMainQuestNotiIcon(spot);
        else Views?.ExplorationView.Map?.HideMainQuestNotiIcon();
    }

    public static void SetReturnQuestNoti(bool show)
    {
        if (show) Game.MercenaryBrokerManager.NpcControl.ShowMainQuestNotiIcon();
        else Game.MercenaryBrokerManager.NpcControl.HideMainQuestNotiIcon();
    }

    private static void MarkMenu(MenuCategoryType category, MenuItemType item, LevelType floor, bool show)
    {
        if (show) Game.GlobalObjects.InnBottomMenu.SetNewMainQuest(category, item, floor);
        else Game.GlobalObjects.InnBottomMenu.ClearNewMainQuest(category, item, floor);
    }
}
