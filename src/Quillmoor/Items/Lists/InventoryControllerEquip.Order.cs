/*
 * Narrows and orders the equipment grid's list. CreateListContents filters first, then sorts the
 * result in place. When everything is chosen FilterEquipList hands back the same list, so a later
 * sort reorders the caller's list as well.
 */
namespace Quillmoor;

public sealed partial class InventoryControllerEquip
{
    /// <summary>Those of any chosen kind and of any chosen grade; where no kind or no grade is chosen, all count.</summary>
    public static List<ItemInstance> FilterEquipList(List<ItemInstance> equipList, List<EquipFilteringType> chosen)
    {
        if (FilteringTypeExtentions.IsAll(chosen)) return equipList;
        // Grades and other entries that name no kind map to Invalid and drop out here.
        List<ItemSubCategory> kinds = [.. chosen.Select(KindOf).Where(kind => kind != ItemSubCategory.Invalid)];
        List<EquipFilteringType> grades = chosen.FindAll(entry => entry.IsGrade());
        // Kind and grade must both fit, while entries within each group are alternatives: Weapon,
        // Armor and one grade admit weapons and armor of that grade.
        return equipList.FindAll(item => (kinds.Count == 0 || kinds.Contains(item.BaseSpec!.ItemSubCategory))
            && (grades.Count == 0 || grades.Exists(entry => entry.Covers(item.ItemRarity))));
    }

    public static void SortEquipList(List<ItemInstance> allEquips, EquipSortingType sortingMethod, bool isAscending)
    {
        List<EquipSortingType> phases = SortingTypeExtentions.SortingMethodPhases(sortingMethod);
        allEquips.Sort((a, b) =>
        {
            foreach (EquipSortingType phase in phases)
            {
                // Swapped operands put the larger value first; a later phase counts only when the
                // earlier ones tie.
                int order = SortingTypeExtentions.GetValue(phase, b, isAscending).CompareTo(SortingTypeExtentions.GetValue(phase, a, isAscending));
                if (order != 0) return order;
            }

            // The id settles full ties, as List.Sort alone may shuffle equal items between builds.
            return a.InstanceID.CompareTo(b.InstanceID);
        });
    }

    private static ItemSubCategory KindOf(EquipFilteringType entry) => entry switch
    {
        EquipFilteringType.Weapon => ItemSubCategory.Weapon,
        EquipFilteringType.Armor => ItemSubCategory.Armor,
        EquipFilteringType.Accessory => ItemSubCategory.Accessory,
        EquipFilteringType.AtkRelic => ItemSubCategory.AtkRelic,
        EquipFilteringType.DefRelic => ItemSubCategory.DefRelic,
        EquipFilteringType.HpRelic => ItemSubCategory.HPRelic,
        EquipFilteringType.AtkRune => ItemSubCategory.AtkRune,
        EquipFilteringType.DefRune => ItemSubCategory.DefRune,
        EquipFilteringType.HpRune => ItemSubCategory.HpRune,
        _ => ItemSubCategory.Invalid,
    };
}
