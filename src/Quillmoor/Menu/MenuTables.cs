/*
 * Looks up the menu's category and item rows by type; a category without a row throws, while an
 * item without one gives null.
 */
namespace Quillmoor;

public sealed class MenuCategorySpecManager() : SpecTable<MenuCategorySpec>("MenuSpec_Category")
{
    public MenuCategorySpec FindByType(MenuCategoryType type) => SpecList.First(row => row.CategoryType == type);
}

public sealed class MenuItemSpecManager() : SpecTable<MenuItemSpec>("MenuSpec_Item")
{
    public MenuItemSpec? FindByType(MenuItemType type) => SpecList.Find(row => row.MenuItemType == type);
}
