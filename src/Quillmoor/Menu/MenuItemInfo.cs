namespace Quillmoor;

/// <summary>An item's row with its name in the player's language.</summary>
public sealed record MenuItemInfo(
    MenuItemType MenuItemType, string UniqueName, MenuCategoryType Category, string DisplayName, string SpriteName, int Order)
{
    public static MenuItemInfo Create(MenuItemSpec spec) => new(spec.MenuItemType, spec.UniqueName, spec.CategoryType,
        Game.MenuItemLangSpec.FindByName(spec.UiNameId), spec.ButtonIconName, spec.Order);
}
