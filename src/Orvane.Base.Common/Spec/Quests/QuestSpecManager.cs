using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Quests")]
public sealed class QuestSpecManager(ITableSource tables) : SpecTable<QuestSpec>(tables, "QuestSpec_Quest");
