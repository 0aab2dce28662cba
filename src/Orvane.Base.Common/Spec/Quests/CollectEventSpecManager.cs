using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Quests")]
public sealed class CollectEventSpecManager(ITableSource tables) : SpecTable<CollectEventSpec>(tables, "CollectEvent_Data");
