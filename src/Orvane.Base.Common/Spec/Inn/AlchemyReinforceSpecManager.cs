namespace Orvane.Base.Common.Spec;

public sealed class AlchemyReinforceSpecManager(ITableSource tables)
    : SpecTable<AlchemyReinforceSpec>(tables, SharedConstants.SpecName_AlchemyReinforceSpec)
{
    /// <summary>By its place in the table, whatever its level column says.</summary>
    public AlchemyReinforceSpec? Find(int level) => SpecList.ElementAtOrDefault(level - 1);
}
