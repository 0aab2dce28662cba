namespace Quillmoor;

public static class LevelTypeProcedure
{
    /// <summary>The rooms that can be reinforced. The dungeon gate and the game room are inn levels by their category alone.</summary>
    public static bool IsInnLevelType(LevelType type) => CommonCalculator.ReinforcedFloors.Contains(type);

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

    /// <summary>The floor whose sign belongs to a menu item; <see cref="LevelType.None"/> for shops and the like.</summary>
    public static LevelType GetLevelType(MenuItemType type) => type switch
    {
        MenuItemType.Blacksmith => LevelType.Blacksmith,
        MenuItemType.Restaurant => LevelType.Restaurant,
        MenuItemType.TrainingRoom => LevelType.TrainingRoom,
        MenuItemType.GameRoom => LevelType.GameRoom,
        MenuItemType.AlchemyRoom => LevelType.Shop,
        MenuItemType.Bedroom => LevelType.Bedroom,
        MenuItemType.Pub => LevelType.Pub,
        MenuItemType.Library => LevelType.InnOwnerRoom,
        MenuItemType.Lobby => LevelType.Lobby,
        _ => LevelType.None,
    };

    /// <summary>The picture on the floor's menu item, without the button around it.</summary>
    public static string GetIconName(LevelType type) =>
        Game.MenuItemSpec.FindByType(GetMenuItemType(type))?.ButtonIconName.Replace("menu_", "") ?? "";
}
