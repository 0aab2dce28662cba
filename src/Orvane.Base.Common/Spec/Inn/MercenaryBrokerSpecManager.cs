using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Exploration")]
public sealed class MercenaryBrokerSpecManager(ITableSource tables) : SpecTable<MercenaryBrokerSpec>(tables, "MercenaryBrokerSpec_Data");
