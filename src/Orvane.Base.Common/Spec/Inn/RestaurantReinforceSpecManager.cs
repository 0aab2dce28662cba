namespace Orvane.Base.Common.Spec;

public sealed class RestaurantReinforceSpecManager(ITableSource tables)
    : SpecTable<RestaurantReinforceSpec>(tables, SharedConstants.SpecName_RestaurantReinforceSpec)
{
    /// <summary>By its place in the table, whatever its level column says.</summary>
    public RestaurantReinforceSpec? Find(int level) => SpecList.ElementAtOrDefault(level - 1);
}
