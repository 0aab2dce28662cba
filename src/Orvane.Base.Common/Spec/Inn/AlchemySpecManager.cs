using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Facilities")]
public sealed class AlchemySpecManager(ITableSource tables) : SpecTable<AlchemySpec>(tables, "AlchemySpec_Data")
{
    /// <summary>The recipes that a room of this level offers.</summary>
    public List<AlchemySpec> AvailableSpec(int level) =>
        [.. SpecList.Where(row => row.IsOpen && row.AlchemyMakeLevel <= level).OrderBy(row => row.UniqueID)];
}
