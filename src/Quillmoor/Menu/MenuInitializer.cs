namespace Quillmoor;

public static class MenuInitializer
{
    /// <summary>Builds the inn's bottom menu from its tables, without the items of floors that are not built yet.</summary>
    public static void InitializeUIMenu()
    {
        GameInstance game = GameInstance.Instance;
        MenuControl menu = game.GlobalObjects.InnBottomMenu;
        foreach (MenuCategorySpec category in game.MenuCategorySpec.SpecList) menu.AddCategory(category);
        foreach (MenuItemSpec item in game.MenuItemSpec.SpecList)
            if (game.PlayerData.LevelManager.FindLevel(item.InnMenuLevelType) is not null) menu.AddMenuItem(item);
        NewMarkStorageProcedure.InitializeAllNewItemEvents();
    }
}
