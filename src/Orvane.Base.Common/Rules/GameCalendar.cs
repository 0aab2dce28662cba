namespace Orvane.Base.Common.Rules;

/// <summary>Events and seasons. They follow from the date alone, by turns that repeat in both directions.</summary>
public sealed class GameCalendar(ITableSource tables) : SpecTable<CalendarSpec>(tables, "CalendarSpec_Data")
{
    public const int WeekDays = 7;

    private const int ArenaEventEveryWeeks = 4;

    /// <summary>A Monday.</summary>
    public static readonly DateTime Epoch = new(2026, 1, 5, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>The stretch of so many days, counted from the epoch, in which a moment lies.</summary>
    public static Season SeasonAt(UTCDateTime now, int days)
    {
        int number = (int)Math.Floor((now.ToUniversalTime() - Epoch).TotalDays / days);
        return new(number, new(Epoch.AddDays(number * days)), new(Epoch.AddDays((number + 1) * days)));
    }

    /// <summary>A whole season, so that its rank pays what was promised whenever it is paid.</summary>
    /// <param name="week">The number of the arena's season.</param>
    public static bool HasArenaRewardEvent(int week) => (week + 1) % ArenaEventEveryWeeks == 0;

    /// <summary>Of each kind the event that runs, or else the next one, so that a client sees it begin without asking again.</summary>
    public EventInfo EventsAt(UTCDateTime now) => new()
    {
        GuerrillaEventInfo = Next(LimitedEventType.GuerrillaDungeon, now),
        GuerrillaGoldBoostEventInfo = Next(LimitedEventType.GuerrillaGoldBoost, now),
        CollaborationDungeonEventInfo = Next(LimitedEventType.CollaborationDungeon, now),
        ItemCollectEventInfo = Next(LimitedEventType.ItemCollect, now),
        HeroMaxLevelEventInfo = Next(LimitedEventType.HeroMaxLevel, now),
        InviteEventInfo = Next(LimitedEventType.Invite, now),
        AttendCheckEventInfo = Next(LimitedEventType.AttendCheck, now),
        ExpBoostEventInfo = Next(LimitedEventType.ExpBoost, now),
        GachaDiscountEventInfo = Next(LimitedEventType.GachaDiscount, now),
        GemBonusEventInfo = Next(LimitedEventType.GemBonus, now),
        CashProductDiscountEventInfo = Next(LimitedEventType.CashDiscount, now),
        NewHeroGachaEventInfo = Next(LimitedEventType.NewHeroGacha, now),
        HeroGachaProbEventInfo = Next(LimitedEventType.HeroGachaUP, now),
        EquipGachaProbEventInfo = Next(LimitedEventType.EquipGachaUp, now),
    };

    /// <summary>The event of this kind that runs, or else the next one.</summary>
    public EventTimeInfo? Next(LimitedEventType type, UTCDateTime now)
    {
        (CalendarSpec Row, UTCDateTime Begin)? next = null;
        foreach (CalendarSpec row in SpecList)
        {
            if (row.EventType != type) continue;
            UTCDateTime begin = SeasonAt(now, row.EveryDays).Begin + TimeSpan.FromDays(row.FirstDay);
            if (begin + TimeSpan.FromDays(row.Days) <= now) begin += TimeSpan.FromDays(row.EveryDays);
            if (next is null || begin < next.Value.Begin) next = (row, begin);
        }

        return next is { } found ? Occurrence(found.Row, found.Begin) : null;
    }

    private static EventTimeInfo Occurrence(CalendarSpec row, UTCDateTime begin) => new()
    {
        EventBeginTime = begin,
        EventEndTime = row.NeverEnds ? UTCDateTime.MaxValue : begin + TimeSpan.FromDays(row.Days),
        EventValue = row.EventValue,
        EventValueString = "",
        EventName = Enum.GetValues<LanguageType>().Distinct().ToDictionary(language => language, language => row.In(language) ?? row.English),
    };
}
