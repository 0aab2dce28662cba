/*
 * Selects the reward rows of a limited event and draws the hero or equipment behind a reward. The
 * reward rows are filtered on each call, while the two gacha tables are grouped by TableIndex
 * once, at construction. A draw takes the group of its index and builds a new gacha table over it
 * with the caller's Random.
 */
namespace Orvane.Base.Common.Spec;

/// <summary>What limited events pay, and the draws behind their heroes and equipment.</summary>
public sealed class EventRewardSpecManager(ITableSource tables) : SpecTable<EventRewardSpec>(tables, SharedConstants.SpecName_EventRewardSpec)
{
    private readonly Dictionary<int, List<EventRewardGachaHeroSpec>> heroGachaDic =
        ByTable<EventRewardGachaHeroSpec>(tables, SharedConstants.SpecName_EventRewardGachaHeroSpec, row => row.TableIndex);

    private readonly Dictionary<int, List<EventRewardGachaEquipSpec>> equipGachaDic =
        ByTable<EventRewardGachaEquipSpec>(tables, SharedConstants.SpecName_EventRewardGachaEquipSpec, row => row.TableIndex);

    public List<EventRewardSpec> GetEventRewardList(LimitedEventType type) => SpecList.FindAll(row => row.EventType == type);

    /// <summary>
    /// Keeps table order, which GetCurrentReward relies on: it takes the last row whose
    /// ConditionCount is reached, so these must rise down the table. With rows at 10, 20 and 30, a
    /// count of 25 gives the row of 20.
    /// </summary>
    public List<EventRewardSpec> GetEventRewardListWithConditionType(LimitedEventType eventType, EventRewardConditionType conditionType) =>
        SpecList.FindAll(row => row.EventType == eventType && row.ConditionType == conditionType);

    /// <summary>The last reward that this count has reached.</summary>
    public EventRewardSpec? GetCurrentReward(LimitedEventType eventType, EventRewardConditionType conditionType, int count) =>
        GetEventRewardListWithConditionType(eventType, conditionType).FindLast(row => row.ConditionCount <= count);

    public EventRewardSpec? GetRewardSpec(int uniqueIndex) => SpecList.Find(row => row.UniqueIndex == uniqueIndex);

    /// <summary>
    /// Throws KeyNotFoundException for a table index without hero rows.
    /// </summary>
    public EventRewardGachaHeroSpec SelectRandomEventRewardGachaHeroSpec(int tableIndex, Random random) =>
        heroGachaDic[tableIndex].ToGachaTable(row => row.Frequency, random).SelectRandomItem();

    public EventRewardGachaEquipSpec SelectRandomEventRewardGachaEquipSpec(int tableIndex, Random random) =>
        equipGachaDic[tableIndex].ToGachaTable(row => row.Frequency, random).SelectRandomItem();

    /// <summary>
    /// An index without rows gets no key, rather than an empty list.
    /// </summary>
    private static Dictionary<int, List<T>> ByTable<T>(ITableSource tables, string name, Func<T, int> indexOf) where T : class, new() =>
        new SpecLoader<T>(tables, name).GetAllSpecList().GroupBy(indexOf).ToDictionary(rows => rows.Key, rows => rows.ToList());
}
