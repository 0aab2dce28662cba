namespace Quillmoor;

/// <summary>Fills the inn's bottom menu from its tables.</summary>
public static class MenuInitializer
{
    private static MenuControl Menu => Game.GlobalObjects.InnBottomMenu;

    /// <summary>Leaves out the items of floors that are not built yet.</summary>
    public static void InitializeUIMenu()
    {
        foreach (MenuCategorySpec category in Game.MenuCategorySpec.SpecList) Menu.AddCategory(MenuCategoryInfo.Create(category));
        foreach (MenuItemSpec item in Game.MenuItemSpec.SpecList)
            if (Game.PlayerData.LevelManager.FindLevel(item.InnMenuLevelType) is not null) AddItem(item);
        NewMarkStorageProcedure.InitializeAllNewItemEvents();
    }

    /// <summary>Also for a floor built later. The action is chosen at the tap, or an item that comes in an emergency would stay dead.</summary>
    public static void AddItem(MenuItemSpec item)
    {
        Menu.AddMenuItem(item.CategoryType, MenuItemInfo.Create(item));
        Menu.AddMenuItemEvent(item.MenuItemType, () => MenuItemActionProcedure.GetMenuItemAction(item.ActionType)());
    }
}
