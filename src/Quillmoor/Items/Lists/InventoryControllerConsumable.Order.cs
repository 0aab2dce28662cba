/*
 * Narrows and orders the entries of the consumables grid, where null stands for an empty slot.
 * CreateListContents filters first and then sorts the result in place. With no filter in force
 * FilterMiscList returns the very list it was given, so sorting that result reorders the caller's
 * list too.
 */
namespace Quillmoor;

public sealed partial class InventoryControllerConsumable
{
    /// <summary>Those that any chosen entry stands for; all when none is chosen.</summary>
    public static List<ItemInstance?> FilterMiscList(List<ItemInstance?> miscList, List<MiscFilteringType> chosen) =>
        chosen.Count == 0 || FilteringTypeExtentions.IsAll(chosen)
            ? miscList
            : miscList.FindAll(item => item is not null && chosen.Exists(entry => Matches(entry, item.BaseSpec!)));

    public static void SortMiscList(List<ItemInstance?> allMiscs, MiscSortingType sortingMethod, bool isAscending)
    {
        List<MiscSortingType> phases = SortingTypeExtentions.SortingMethodPhases(sortingMethod);
        allMiscs.Sort((a, b) =>
        {
            // Empty slots go last in either direction; two of them count as equal.
            if (a is null || b is null) return (a is null).CompareTo(b is null);
            foreach (MiscSortingType phase in phases)
            {
                // Comparing b with a puts the larger value first: 5 in a and 3 in b give a
                // negative result. The direction reaches the comparison only through GetValue.
                int order = SortingTypeExtentions.GetValue(phase, b, isAscending).CompareTo(SortingTypeExtentions.GetValue(phase, a, isAscending));
                if (order != 0) return order;
            }

            // List.Sort is not stable, so ties need a fixed order: lower index, then larger stack
            // (-99 before -12), then id.
            return (a.BaseItemIndex, -a.StackCount, a.InstanceID).CompareTo((b.BaseItemIndex, -b.StackCount, b.InstanceID));
        });
    }

    /// <summary>
    /// Food fails the first arm and so answers only to its own entry. The range patterns depend on
    /// the numeric order of ItemSubCategory.
    /// </summary>
    private static bool Matches(MiscFilteringType entry, ItemGenBaseSpec spec) => (entry, spec.ItemSubCategory) switch
    {
        (MiscFilteringType.Consumable, not ItemSubCategory.Food) => spec.ItemCategory == ItemCategory.Consumable,
        (MiscFilteringType.Food, ItemSubCategory.Food) => true,
        (MiscFilteringType.EvolutionStone, ItemSubCategory.EvolutionStone) => true,
        (MiscFilteringType.EvolutionStone, >= ItemSubCategory.DealerEvolutionStone and <= ItemSubCategory.SupporterEvolutionStone) => true,
        (MiscFilteringType.ModifyStone, ItemSubCategory.ModifyStone) => true,
        (MiscFilteringType.ReinforcePowder, ItemSubCategory.ReinforcePowder or (>= ItemSubCategory.WeaponOre and <= ItemSubCategory.RuneOre)) => true,
        (MiscFilteringType.Material, ItemSubCategory.Material) => true,
        (MiscFilteringType.Recipe, ItemSubCategory.Recipe) => true,
        (MiscFilteringType.Essence, ItemSubCategory.Essence) => true,
        (MiscFilteringType.RelicFragment, ItemSubCategory.RelicFragment) => true,
        _ => false,
    };
}
