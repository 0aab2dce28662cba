using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Exploration")]
public sealed class ExplorationSpecManager(ITableSource tables) : SpecTable<ExplorationSpec>(tables, "ExplorationSpec_Data");
