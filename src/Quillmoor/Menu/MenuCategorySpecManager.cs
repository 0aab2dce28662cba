namespace Quillmoor;

public sealed class MenuCategorySpecManager() : SpecTable<MenuCategorySpec>("MenuSpec_Category")
{
    public MenuCategorySpec FindByType(MenuCategoryType type) => SpecList.First(row => row.CategoryType == type);
}
