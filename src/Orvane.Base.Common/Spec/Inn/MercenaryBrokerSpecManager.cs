using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Exploration")]
public sealed class MercenaryBrokerSpecManager(ITableSource tables) : SpecTable<MercenaryBrokerSpec>(tables, "MercenaryBrokerSpec_Data")
{
    private const int AlwaysOnId = 1;

    /// <summary>The trade that is always on offer.</summary>
    public MercenaryBrokerSpec GetAlwaysOnListSpec() => SpecList.First(spec => spec.UniqueID == AlwaysOnId);
}
