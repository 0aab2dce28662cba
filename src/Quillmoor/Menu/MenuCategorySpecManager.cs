/*
 * Finds a menu category's row by its type, and throws if none matches.
 */
namespace Quillmoor;

public sealed class MenuCategorySpecManager() : ClientTable<MenuCategorySpec>(SharedConstants.SpecName_MenuSpec_Category)
{
    public MenuCategorySpec FindByType(MenuCategoryType type) => SpecList.First(row => row.CategoryType == type);
}
