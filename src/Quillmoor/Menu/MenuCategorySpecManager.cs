namespace Quillmoor;

public sealed class MenuCategorySpecManager() : ClientTable<MenuCategorySpec>("MenuSpec_Category")
{
    public MenuCategorySpec FindByType(MenuCategoryType type) => SpecList.First(row => row.CategoryType == type);
}
