namespace Quillmoor;

public sealed class MenuCategorySpecManager() : SpecTable<MenuCategorySpec>("MenuSpec_Category");

public sealed class MenuItemSpecManager() : SpecTable<MenuItemSpec>("MenuSpec_Item");
