using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Inn management")]
public sealed class BedroomSpecManager(ITableSource tables) : SpecTable<BedroomSpec>(tables, "BedroomSpec_Data")
{
    public BedroomSpec GetSpec(int level) =>
        SpecList.Find(row => row.BedroomLevel == level) ?? throw new KeyNotFoundException($"No bedroom row for level {level}");
}
