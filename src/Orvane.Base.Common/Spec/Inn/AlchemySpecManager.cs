using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Facilities")]
public sealed class AlchemySpecManager(ITableSource tables) : SpecTable<AlchemySpec>(tables, "AlchemySpec_Data");
