/*
 * Checks that the event tables agree with each other: rewards, collect exchanges, calendar and
 * notices. CheckEvents runs the reward check first, because the exchanges are looked up among its
 * rows, then the calendar check, and finally compares both results with the notices. The
 * comparison goes both ways, so an event without a notice is found as well as a notice without an
 * event behind it. Findings go to the shared problems list and the checks carry on after a bad
 * row.
 */
namespace Orvane.Base.Common.Tests.Content;

public sealed partial class ContentCheck
{
    /// <summary>
    /// CheckCalendar takes these types out before it reports event types without a calendar row. A
    /// type that is neither listed here nor held by the calendar becomes a problem, so a new enum
    /// member needs one or the other.
    /// </summary>
    private static readonly LimitedEventType[] withoutCalendar =
    [
        LimitedEventType.Invalid,

        // The calendar holds them as visits of the collaboration dungeon.
        LimitedEventType.Summer, LimitedEventType.Halloween,

        // They follow from what a player does: buy a package, begin, stay away, come back.
        LimitedEventType.GrowthPackage, LimitedEventType.FirstInstall, LimitedEventType.ShortComeback,
        LimitedEventType.D1RetentionReward, LimitedEventType.D5RetentionReward,

        // Nothing opens the shop for bought gems.
        LimitedEventType.PaidGemShopOpen,

        // Nobody asks for them.
        LimitedEventType.StepUpGacha, LimitedEventType.MaintenanceReward, LimitedEventType.Reclassify,
    ];

    private void CheckEvents()
    {
        CheckedTable<EventRewardSpec> rewards = CheckEventRewards();
        // Keeps the collaborations that have an exchange row, since an ItemCollect notice further
        // down is valid only for one of them.
        HashSet<CollaborationType> exchanges = Read<CollectEventSpec>("CollectEvent_Data", row => row.UniqueID)
            .Unique(row => row.UniqueID)
            .Names(rewards.Set(row => row.UniqueIndex), row => row.RewardID)
            .Names(ItemIds, row => [row.CollectItemID_01, row.CollectItemID_02, row.CollectItemID_03])
            .Set(row => row.CollaborationType);
        CheckedTable<CalendarSpec> events = CheckCalendar();

        CheckedTable<NoticeSpec> notices = Again<NoticeSpec>("NoticeSpec_Data");
        HashSet<LimitedEventType> announced = notices.Set(row => row.EventType), paying = rewards.Set(row => row.EventType);
        HashSet<CollaborationType> visitors = notices.Set(row => row.CollaborationType);
        // A collaboration visit is matched by its collaboration, which the calendar row carries as
        // a number in EventValue; the event type alone would let one visitor's notice cover
        // another's.
        events.Must(row => row.EventType == LimitedEventType.CollaborationDungeon
            ? visitors.Contains((CollaborationType)row.EventValue)
            : announced.Contains(row.EventType));
        // Only notices of type Event need something to give: an exchange for ItemCollect, a reward
        // row for the rest.
        notices.Must(row => row.Type != NoticeType.Event
            || (row.EventType == LimitedEventType.ItemCollect ? exchanges.Contains(row.CollaborationType) : paying.Contains(row.EventType)));
        // The reverse direction: a reward whose event type has no Event notice is reported.
        rewards.Must(row => notices.Any(notice => notice.Type == NoticeType.Event && notice.EventType == row.EventType));
    }

    private CheckedTable<EventRewardSpec> CheckEventRewards()
    {
        // Frequency must be above zero in each row here. The set of table indexes is what a reward
        // row may point to.
        HashSet<int> heroGachas = Read<EventRewardGachaHeroSpec>("EventRewardSpec_GachaHero", row => row.TableIndex)
            .Must(row => row.Frequency > 0)
            .Set(row => row.TableIndex);
        HashSet<int> equipGachas = Read<EventRewardGachaEquipSpec>("EventRewardSpec_GachaEquip", row => row.TableIndex)
            .Must(row => row.Frequency > 0)
            .Set(row => row.TableIndex);
        return Read<EventRewardSpec>("EventRewardSpec_Data", row => row.UniqueIndex)
            .Unique(row => row.UniqueIndex)
            .Must(row => row.RewardAmount > 0)
            // They all come by mail.
            .Must(row => row.RewardType is CostType.Hero or CostType.Equipment or CostType.Rune || row.RewardType.ToMoneyType() != MoneyTypes.Invalid)
            .Names(heroGachas, row => row.RewardHeroGachaTableIndex)
            .Names(equipGachas, row => row.RewardEquipGachaTableIndex)
            .Names(Heroes.Set(row => row.UniqueName), row => row.RewardHeroUniqueName)
            .Names(ItemIds, row => row.RewardEquipUniqueIndex);
    }

    private CheckedTable<CalendarSpec> CheckCalendar()
    {
        // With EveryDays 14, FirstDay 12 and Days 2 just fit, as 12 + 2 = 14; Days 3 would run
        // past the period, and RunsOn would miss the third day. EveryDays is tested before the
        // modulo, so zero is reported and doesn't throw.
        CheckedTable<CalendarSpec> events = Read<CalendarSpec>("CalendarSpec_Data", row => row.UniqueName)
            .Must(row => row.EveryDays > 0 && TestClock.CycleDays % row.EveryDays == 0)
            .Must(row => row.FirstDay >= 0 && row.Days > 0 && row.FirstDay + row.Days <= row.EveryDays)
            .Must(row => row.English != null && row.Spanish != null && row.Portuguese != null);
        foreach (LimitedEventType type in Enum.GetValues<LimitedEventType>().Except(withoutCalendar).Except(events.Select(row => row.EventType)))
            problems.Add($"CalendarSpec_Data: {type} is never held");
        // A period of zero gets this far, because the rule above only reports it, and the modulo
        // in RunsOn would then divide by zero.
        if (events.Count == 0 || events.Any(row => row.EveryDays <= 0)) return events;

        // Even at the epoch, whatever day a row starts on, the calendar must return an info for
        // its event type.
        EventInfo announced = new GameCalendar(tables).EventsAt(new(GameCalendar.Epoch));
        return events.Must(row => announced.TargetEventInfo(row.EventType) != null)
            .Must(row => !events.Any(other => other != row && other.EventType == row.EventType && Overlap(row, other)));

        // One whole cycle of days is enough, because each valid period divides CycleDays and the
        // pattern then repeats.
        static bool Overlap(CalendarSpec one, CalendarSpec other) =>
            Range(1, TestClock.CycleDays).Any(day => RunsOn(one, day) && RunsOn(other, day));

        // With EveryDays 14, FirstDay 3 and Days 2, day 17 has remainder 3 and is in; day 19 has
        // remainder 5 and is out.
        static bool RunsOn(CalendarSpec row, int day) => day % row.EveryDays >= row.FirstDay && day % row.EveryDays < row.FirstDay + row.Days;
    }
}
