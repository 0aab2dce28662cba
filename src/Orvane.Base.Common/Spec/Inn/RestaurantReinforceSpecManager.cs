using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Facilities")]
public sealed class RestaurantReinforceSpecManager(ITableSource tables) : SpecTable<RestaurantReinforceSpec>(tables, "RestaurantSpec_Reinforce");
