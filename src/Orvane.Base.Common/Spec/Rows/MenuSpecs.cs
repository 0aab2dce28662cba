/*
 * Describes the bottom menu as two kinds of rows, categories and the items inside them, joined by
 * the CategoryType that both carry. Nothing here sorts or filters; Order is only data for the code
 * that builds the menu.
 */
namespace Orvane.Base.Common.Spec;

/// <summary>A button of the bottom menu.</summary>
public sealed class MenuCategorySpec
{
    public string UniqueName;
    public string UiNameId;
    public int Order;
    public string ButtonIconName;
    public MenuCategoryType CategoryType;
}

/// <summary>A button inside a category. It exists once the inn has a floor of its level type.</summary>
public sealed class MenuItemSpec
{
    public string UniqueName;
    public MenuItemType MenuItemType;
    public string UiNameId;
    public LevelType InnMenuLevelType;
    public MenuCategoryType CategoryType;
    public MenuItemActionType ActionType;
    public int Order;
    public string ButtonIconName;
}

/// <summary>
/// The values are numbered from 0 by position, so one inserted in the middle renumbers those after
/// it.
/// </summary>
public enum MenuCategoryType { CashShop, Guild, Quest, Inn, Management }

public enum MenuItemType
{
    HeroInventory,
    Blacksmith,
    Restaurant,
    TrainingRoom,
    Portal,
    GameRoom,
    AlchemyRoom,
    Bedroom,
    Pub,
    Library,
    Lobby,
    Guild,
    Quest,
    CashShop,
    HonorShop,
    LuckyShop,
}

/// <summary>
/// Has the same names in the same order as MenuItemType, but a row sets the two columns separately,
/// so an item's action need not bear the item's name.
/// </summary>
public enum MenuItemActionType
{
    HeroInventory,
    Blacksmith,
    Restaurant,
    TrainingRoom,
    Portal,
    GameRoom,
    AlchemyRoom,
    Bedroom,
    Pub,
    Library,
    Lobby,
    Guild,
    Quest,
    CashShop,
    HonorShop,
    LuckyShop,
}
