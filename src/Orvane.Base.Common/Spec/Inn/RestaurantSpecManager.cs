using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Facilities")]
public sealed class RestaurantSpecManager(ITableSource tables) : SpecTable<RestaurantSpec>(tables, "RestaurantSpec_Data")
{
    /// <summary>The recipes that a room of this level offers, those of events too.</summary>
    public List<RestaurantSpec> AvailableSpec(int level) => SpecList.FindAll(row => row.IsOpen && row.MakeLevel <= level);
}
