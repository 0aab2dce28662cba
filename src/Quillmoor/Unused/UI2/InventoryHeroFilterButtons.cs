/*
 * Labels the bar's buttons once at the start, each tagged one with the name of its own hero
 * filtering method.
 */
namespace Quillmoor;

public sealed class InventoryHeroFilterButtons : InventoryFilterButtonsBase
{
    protected override void Started() => NameButtons<InventoryHeroFilterButton>(button => FilteringTypeExtentions.ToString(button.FilteringMethod));
}

public sealed class InventoryHeroFilterButton : SceneComponent
{
    public HeroFilteringType FilteringMethod;
}
