/*
 * Maps item sub-categories to equipment slots and lists the sub-categories. The list is built once
 * and shared, so a caller that alters it alters it for everyone.
 */
namespace Orvane.Network.API.Definitions.ItemGen;

public static class ItemGenEnumExtentions
{
    /// <summary>Every sub-category, by ascending number.</summary>
    public static List<ItemSubCategory> SubCategoryList { get; } = [.. Enum.GetValues<ItemSubCategory>()];

    /// <summary>
    /// Sub-categories without an arm here, new ones included, quietly become NoEquip instead of
    /// throwing.
    /// </summary>
    public static ItemSlotType ToSlotType(this ItemSubCategory subCategory) => subCategory switch
    {
        ItemSubCategory.Weapon => ItemSlotType.Weapon,
        ItemSubCategory.Armor => ItemSlotType.Armor,
        ItemSubCategory.Accessory => ItemSlotType.Accessory,
        ItemSubCategory.AtkRune => ItemSlotType.AtkRune,
        ItemSubCategory.DefRune => ItemSlotType.DefRune,
        ItemSubCategory.HpRune => ItemSlotType.HpRune,
        ItemSubCategory.AtkRelic => ItemSlotType.AtkRelic,
        ItemSubCategory.DefRelic => ItemSlotType.DefRelic,
        ItemSubCategory.HPRelic => ItemSlotType.HpRelic,
        _ => ItemSlotType.NoEquip,
    };
}
