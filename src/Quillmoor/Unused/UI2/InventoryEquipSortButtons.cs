/*
 * Labels the bar's buttons once at the start, each tagged one with the name of its own equipment
 * sorting method.
 */
namespace Quillmoor;

public sealed class InventoryEquipSortButtons : InventorySortButtonsBase
{
    protected override void Started() => NameButtons<InventoryEquipSortButton>(button => SortingTypeExtentions.ToString(button.SortingMethod));
}

public sealed class InventoryEquipSortButton : SceneComponent
{
    public EquipSortingType SortingMethod;
}
