/*
 * Finds the table row of a menu item type, or null if there is none.
 */
namespace Quillmoor;

public sealed class MenuItemSpecManager() : ClientTable<MenuItemSpec>(SharedConstants.SpecName_MenuSpec_Item)
{
    public MenuItemSpec? FindByType(MenuItemType type) => SpecList.Find(row => row.MenuItemType == type);
}
