namespace Quillmoor;

public static class LevelTypeProcedure
{
    /// <summary>The rooms that can be reinforced. The dungeon gate and the game room stand in the inn too, but count by their category alone.</summary>
    public static bool IsInnLevelType(LevelType type) => type is LevelType.Lobby or LevelType.Pub or LevelType.Bedroom or LevelType.Blacksmith
        or LevelType.InnOwnerRoom or LevelType.Shop or LevelType.Restaurant or LevelType.TrainingRoom;

    /// <summary>The menu item that leads to what a level is for.</summary>
    public static MenuItemType GetMenuItemType(LevelType type) => type switch
    {
        LevelType.Lobby => MenuItemType.Lobby,
        LevelType.Pub => MenuItemType.Pub,
        LevelType.Bedroom => MenuItemType.Bedroom,
        LevelType.Blacksmith => MenuItemType.Blacksmith,
        LevelType.Shop => MenuItemType.AlchemyRoom,
        LevelType.Restaurant => MenuItemType.Restaurant,
        LevelType.TrainingRoom => MenuItemType.TrainingRoom,
        _ => MenuItemType.Library,
    };

    public static string GetIconName(LevelType type) =>
        GameInstance.Instance.MenuItemSpec.SpecList.Find(item => item.MenuItemType == GetMenuItemType(type))?.ButtonIconName ?? "";
}
