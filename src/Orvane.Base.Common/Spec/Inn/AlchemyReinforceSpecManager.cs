using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Facilities")]
public sealed class AlchemyReinforceSpecManager(ITableSource tables) : SpecTable<AlchemyReinforceSpec>(tables, "AlchemySpec_Reinforce");
