using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Quests")]
public sealed class PubRequestSpecManager(ITableSource tables) : SpecTable<PubRequestSpec>(tables, "PubRequestSpec_Data");
