/*
 * Ties RestaurantReinforceSpec rows to their named table; SpecTable does the work.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class RestaurantReinforceSpecManager() : SpecTable<RestaurantReinforceSpec>("RestaurantSpec_Reinforce");
