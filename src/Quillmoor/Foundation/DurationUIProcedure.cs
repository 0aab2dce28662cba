namespace Quillmoor;

/// <summary>How long something takes, as labels say it.</summary>
public static class DurationUIProcedure
{
    /// <summary>For countdowns, which begin with the whole time and end when they show nothing.</summary>
    public static string GetDurationLabel(TimeSpan duration) => TimeManager.GenTimeStringFromTimeSpan(duration + TimeSpan.FromSeconds(1));

    /// <summary>Hours and minutes to the next offer of the pub or the broker. A begun minute counts as a whole one.</summary>
    public static string GetRefreshLabel(TimeSpan duration)
    {
        TimeSpan shown = duration + TimeSpan.FromMinutes(1);
        return string.Format(ConstString.UI_MercenaryRefreshTimeLabel, (int)shown.TotalHours, shown.Minutes);
    }

    /// <summary>As a clock would show it: whole days are left out.</summary>
    public static string GetTimeOfDayLabel(TimeSpan duration) => duration.ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture);

    /// <summary>Green when the workers are better than they need to be, orange when a full party is not good enough.</summary>
    public static string GetDurationLabelWithMasteryColor(TimeSpan duration, bool overMasteryPoint, int memberCount, int maxMemberCount)
    {
        string text = TimeManager.GenTimeStringFromTimeSpan(duration);
        if (!overMasteryPoint && memberCount < maxMemberCount) return text;
        return $"[{BBCodeProcedure.GetBBCode(overMasteryPoint ? BBCodeType.Green : BBCodeType.Orange)}]{text}[-]";
    }
}
