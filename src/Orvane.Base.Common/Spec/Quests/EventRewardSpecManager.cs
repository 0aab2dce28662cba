using Kestrom.Engine;

namespace Orvane.Base.Common.Spec;

[Awaits("Quests")]
public sealed class EventRewardSpecManager(ITableSource tables) : SpecTable<EventRewardSpec>(tables, "EventRewardSpec_Data")
{
    public List<EventRewardSpec> GetEventRewardList(LimitedEventType type) => SpecList.FindAll(row => row.EventType == type);
}
