using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Facilities")]
public sealed class RestaurantSpecManager(ITableSource tables) : SpecTable<RestaurantSpec>(tables, "RestaurantSpec_Data");
