using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Quests")]
public sealed class AdventQuestSpecManager(ITableSource tables) : SpecTable<AdventQuestSpec>(tables, "AdventSpec_DungeonQuest");
