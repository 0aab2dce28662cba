/*
 * Ties RestaurantSpec rows to their named table; SpecTable does the work.
 */
namespace Quillmoor;

[Awaits("Facilities")]
public sealed class RestaurantSpecManager() : SpecTable<RestaurantSpec>("RestaurantSpec_Data");
