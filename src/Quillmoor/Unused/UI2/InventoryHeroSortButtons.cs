/*
 * Labels the bar's buttons once at the start, each tagged one with the name of its own hero
 * sorting method.
 */
namespace Quillmoor;

public sealed class InventoryHeroSortButtons : InventorySortButtonsBase
{
    protected override void Started() => NameButtons<InventoryHeroSortButton>(button => SortingTypeExtentions.ToString(button.SortingMethod));
}

public sealed class InventoryHeroSortButton : SceneComponent
{
    public HeroSortingType SortingMethod;
}
