namespace Orvane.Base.Common.Heroes;

/// <summary>What a hero may wear, and where.</summary>
public static class EquipRules
{
    public static bool Fits(ItemGenBaseSpec item, int slot, ClassType heroClass) => FitsSlot(item, slot) && FitsClass(item, heroClass);

    /// <summary>What belongs to a quest is never worn.</summary>
    public static bool FitsSlot(ItemGenBaseSpec item, int slot) =>
        !item.IsQuestItem && item.ItemSubCategory == ItemSlotTypeHelper.ToSubCategory((ItemSlotType)slot);

    public static bool FitsClass(ItemGenBaseSpec item, ClassType heroClass) =>
        EquippableClassProcedure.GetEquippableClassTypes(item).Contains(heroClass);
}
