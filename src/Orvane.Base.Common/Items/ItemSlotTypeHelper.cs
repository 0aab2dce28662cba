/*
 * Maps each equipment slot of a hero to the one item sub-category it takes, with a plain switch
 * that keeps no state.
 */
namespace Orvane.Base.Common.Items;

/// <summary>
/// A slot type without a case gives Invalid rather than an exception, so callers must be ready for
/// it.
/// </summary>
public static class ItemSlotTypeHelper
{
    /// <summary>What a hero's equipment slot takes.</summary>
    public static ItemSubCategory ToSubCategory(ItemSlotType slotType) => slotType switch
    {
        ItemSlotType.Weapon => ItemSubCategory.Weapon,
        ItemSlotType.Armor => ItemSubCategory.Armor,
        ItemSlotType.Accessory => ItemSubCategory.Accessory,
        ItemSlotType.AtkRune => ItemSubCategory.AtkRune,
        ItemSlotType.DefRune => ItemSubCategory.DefRune,
        ItemSlotType.HpRune => ItemSubCategory.HpRune,
        ItemSlotType.AtkRelic => ItemSubCategory.AtkRelic,
        ItemSlotType.DefRelic => ItemSubCategory.DefRelic,
        ItemSlotType.HpRelic => ItemSubCategory.HPRelic,
        _ => ItemSubCategory.Invalid,
    };
}
