using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Quests")]
public sealed class EventQuestSpecManager(ITableSource tables) : SpecTable<EventQuestSpec>(tables, "PubRequestSpec_Event");
