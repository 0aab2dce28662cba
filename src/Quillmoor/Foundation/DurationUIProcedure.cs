namespace Quillmoor;

/// <summary>
/// Times as players read them. What runs down or is about to is a clock with whole hours, a length within a sentence names its units, and a moment
/// has a date and a time of day.
/// </summary>
public static class DurationUIProcedure
{
    /// <summary>For countdowns, which begin with the whole time and end when they show nothing.</summary>
    public static string GetDurationLabel(TimeSpan left) => GetLengthLabel(Shown(left));

    /// <summary>For the time that something will take, as its countdown begins.</summary>
    public static string GetLengthLabel(TimeSpan length) => TimeManager.GenTimeStringFromTimeSpan(length);

    public static string GetLengthLabel(int seconds) => GetLengthLabel(TimeSpan.FromSeconds(seconds));

    /// <summary>To the end of an event or a season, which may be days away.</summary>
    public static string GetEventLabel(int seconds)
    {
        TimeSpan left = TimeSpan.FromSeconds(seconds);
        return left.Days < 1
            ? GetLengthLabel(left)
            : string.Format(ConstString.UI_EventDungeon_RemainTimeFormat, left.Days, left.Hours, left.Minutes, left.Seconds);
    }

    /// <summary>For what never takes an hour: "4:59".</summary>
    public static string GetMinutesLabel(int seconds) => $"{seconds / 60}:{seconds % 60:00}";

    /// <summary>The time that a countdown shows: a begun second counts as a whole one.</summary>
    public static TimeSpan Shown(TimeSpan left) => left + TimeSpan.FromSeconds(1);

    /// <summary>To the next offer of the pub or the broker. A begun minute counts as a whole one.</summary>
    public static string GetRefreshLabel(TimeSpan left)
    {
        left += TimeSpan.FromMinutes(1);
        return string.Format(ConstString.UI_MercenaryRefreshTimeLabel, (int)left.TotalHours, left.Minutes);
    }

    /// <summary>A length of time within a sentence, like "3h 40m" or "2d 3h". Units of which there is none are left out.</summary>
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
        if (duration.Days > 0) finest = (DurationUnit)Math.Min((int)finest, (int)DurationUnit.Hour);
        int last = Math.Max((int)finest, Array.FindIndex(units, unit => unit.Count > 0));
        return string.Join(' ', units.Take(last + 1).Where(unit => unit.Count > 0).Select(unit => string.Format(unit.Format, unit.Count)));
    }

    /// <summary>Of the clock that the caller has chosen: that of this machine, or one that the text names.</summary>
    public static string GetMomentLabel(DateTime moment) =>
        string.Format(ConstString.UI_MomentFormat, moment.Month, moment.Day, moment.Hour, moment.Minute);

    /// <summary>Green when the workers are better than they need to be, orange when a full party is not good enough.</summary>
    public static string GetDurationLabelWithMasteryColor(TimeSpan duration, bool overMasteryPoint, int memberCount, int maxMemberCount)
    {
        string text = GetLengthLabel(duration);
        if (!overMasteryPoint && memberCount < maxMemberCount) return text;
        return $"[{BBCodeProcedure.GetBBCode(overMasteryPoint ? BBCodeType.Green : BBCodeType.Orange)}]{text}[-]";
    }
}
