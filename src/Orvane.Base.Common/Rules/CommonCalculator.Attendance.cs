namespace Orvane.Base.Common.Rules;

public static partial class CommonCalculator
{
    /// <summary>The day of the daily calendar on which so many gifts end; 0 before the first.</summary>
    public static int AttendDayInCycle(int gifts) => gifts <= 0 ? 0 : (gifts - 1) % SharedConstants.AttendCheckRewardTablePeriodDays + 1;

    /// <summary>An attendance event has a gift for each whole day, as far as its calendar reaches.</summary>
    public static int AttendEventDays(EventTimeInfo? running) => running is null
        ? 0
        : Math.Clamp((running.EventEndTime - running.EventBeginTime).Days, 0, SharedConstants.EventAttendCheckRewardTablePeriodDays);

    /// <summary>The gifts of the event that a player can still come to, those already given included.</summary>
    /// <param name="isTodayDue">Today's gift has yet to be given.</param>
    public static int AttendEventDaysInReach(EventTimeInfo? running, int received, bool isTodayDue, UTCDateTime now)
    {
        if (running is null) return 0;
        double daysAfterToday = Math.Ceiling((running.EventEndTime - NextDailyMissionStartTime(now)).TotalDays);
        return Math.Min(AttendEventDays(running), received + (isTodayDue ? 1 : 0) + Math.Max(0, (int)daysAfterToday));
    }

    public static UTCDateTime D1RetentionRewardTime(UTCDateTime begin) => begin + TimeSpan.FromHours(SharedConstants.D1RetentionRewardConditionHours);
}
