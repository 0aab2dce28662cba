namespace Orvane.Base.Common.Spec;

/// <summary>The presents of the first days, in their order.</summary>
public sealed class D5RetentionSpecManager(ITableSource tables) : SpecTable<D5RetentionSpec>(tables, SharedConstants.SpecName_D5RetentionSpec)
{
    public D5RetentionSpec? GetSpecByDay(int day) => SpecList.Find(row => row.Day == day);
}
