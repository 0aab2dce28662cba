namespace Quillmoor;

/// <summary>Times as players read them: a countdown ticks, a sentence names units, and a moment has a date and a time of day.</summary>
public static class DurationUIProcedure
{
    /// <summary>For countdowns, which begin with the whole time and end when they show nothing.</summary>
    public static string GetDurationLabel(TimeSpan duration) => TimeManager.GenTimeStringFromTimeSpan(Shown(duration));

    /// <summary>The same for what may last for days, which are named apart.</summary>
    public static string GetEventDurationLabel(TimeSpan duration)
    {
        TimeSpan shown = Shown(duration);
        return shown.Days < 1
            ? GetDurationLabel(duration)
            : string.Format(ConstString.UI_EventDungeon_RemainTimeFormat, shown.Days, shown.Hours, shown.Minutes, shown.Seconds);
    }

    /// <summary>For what never takes an hour: "4:59".</summary>
    public static string GetMinutesLabel(int seconds) => $"{seconds / 60}:{seconds % 60:00}";

    /// <summary>The time that a countdown shows: a begun second counts as a whole one.</summary>
    public static TimeSpan Shown(TimeSpan left) => left + TimeSpan.FromSeconds(1);

    /// <summary>To the next offer of the pub or the broker. A begun minute counts as a whole one.</summary>
    public static string GetRefreshLabel(TimeSpan duration) =>
        string.Format(ConstString.UI_MercenaryRefreshTimeLabel, InWords(duration + TimeSpan.FromMinutes(1), DurationUnit.Minute));

    /// <summary>A length of time within a sentence, like "2d 3h". Units of which there is none are left out.</summary>
    /// <param name="finest">The smallest unit to name, unless all there is would be less than one of it.</param>
    public static string InWords(TimeSpan duration, DurationUnit finest)
    {
        if (duration.TotalSeconds < 1) duration = TimeSpan.FromSeconds(1);
        (int Count, string Format)[] units =
        [
            (duration.Days, ConstString.UI_DayTextFormat),
            (duration.Hours, ConstString.UI_HourTextFormat),
            (duration.Minutes, ConstString.UI_MinuteTextFormat),
            (duration.Seconds, ConstString.UI_SecondTextFormat),
        ];
        int last = Math.Max((int)finest, Array.FindIndex(units, unit => unit.Count > 0));
        return string.Join(' ', units.Take(last + 1).Where(unit => unit.Count > 0).Select(unit => string.Format(unit.Format, unit.Count)));
    }

    /// <summary>Of the clock that the caller has chosen: that of this machine, or one that the text names.</summary>
    public static string GetMomentLabel(DateTime moment) =>
        string.Format(ConstString.UI_MomentFormat, moment.Month, moment.Day, moment.Hour, moment.Minute);

    /// <summary>Green when the workers are better than they need to be, orange when a full party is not good enough.</summary>
    public static string GetDurationLabelWithMasteryColor(TimeSpan duration, bool overMasteryPoint, int memberCount, int maxMemberCount)
    {
        string text = TimeManager.GenTimeStringFromTimeSpan(duration);
        if (!overMasteryPoint && memberCount < maxMemberCount) return text;
        return $"[{BBCodeProcedure.GetBBCode(overMasteryPoint ? BBCodeType.Green : BBCodeType.Orange)}]{text}[-]";
    }
}
