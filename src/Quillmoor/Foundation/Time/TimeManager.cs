namespace Quillmoor;

/// <summary>
/// The one clock of the game: the time that the server has told last, counted on by a clock that nobody can turn. Whole days follow the server's
/// calendar. That clock stands still while this machine sleeps, so the date tells how long it was, until the server does;
/// see <see cref="HasTurned"/>.
/// </summary>
public static class TimeManager
{
    private static readonly Lock gate = new();

    /// <summary>The server's time, and this machine's date then.</summary>
    private static (UTCDateTime Time, UTCDateTime Date, long Stamp)? told;
    private static TimeSpan? serverOffset;

    /// <summary>This machine's own clock. Until the server has told the time, its date counts.</summary>
    public static TimeProvider Device
    {
        get;
        set
        {
            lock (gate) (field, told) = (value, null);
            seen = (DeviceNow, value.GetTimestamp());
        }
    } = TimeProvider.System;

    /// <summary>This machine's date when somebody last asked whether it had turned.</summary>
    private static (UTCDateTime Date, long Stamp) seen = (DeviceNow, Device.GetTimestamp());

    public static UTCDateTime Now
    {
        get
        {
            // The log asks from any thread.
            lock (gate)
            {
                (UTCDateTime date, long stamp) = (DeviceNow, Device.GetTimestamp());
                told ??= (date, date, stamp);
                TimeSpan passed = Device.GetElapsedTime(told.Value.Stamp, stamp);
                UTCDateTime now = told.Value.Time + passed;
                if (!ClockRules.HasTurned(passed, date - told.Value.Date)) return now;

                // What the server will say at least: it is never behind its machine's date, but may be ahead of it.
                TimeSpan lead = told.Value.Time - told.Value.Date;
                UTCDateTime shown = lead < TimeSpan.Zero ? date + lead : date;
                if (shown > now) now = shown;
                told = (now, date, stamp);
                return now;
            }
        }
    }

    /// <summary>Its fields are those of the server's calendar; it is no moment to compare with.</summary>
    public static UTCDateTime ServerNow => GetServerTime(Now);

    public static UTCDateTime DeviceNow => new(Device.GetUtcNow().UtcDateTime);

    /// <summary>Follows the server from now on.</summary>
    /// <param name="serverTimeString">Its time with its offset, as replies carry it.</param>
    public static void SetServerTimeDifference(string serverTimeString)
    {
        DateTimeOffset server = DateTimeOffset.Parse(serverTimeString, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal);
        lock (gate) told = (new(server.UtcDateTime), DeviceNow, Device.GetTimestamp());
        serverOffset = server.Offset;
    }

    /// <summary>Whether this machine has slept, or its date has been set, since this was last asked.</summary>
    public static bool HasTurned()
    {
        (UTCDateTime Date, long Stamp) now = (DeviceNow, Device.GetTimestamp());
        if (!ClockRules.HasTurned(Device.GetElapsedTime(seen.Stamp, now.Stamp), now.Date - seen.Date)) return false;
        seen = now;
        return true;
    }

    public static UTCDateTime GetServerTime(UTCDateTime clientTime) =>
        serverOffset is { } offset ? new(Math.Max(0, clientTime.ToUniversalTime().Ticks + offset.Ticks)) : clientTime;

    public static UTCDateTime GetClientTime(UTCDateTime serverTime) =>
        serverOffset is { } offset ? new(new DateTime(Math.Max(0, serverTime.Ticks - offset.Ticks), DateTimeKind.Utc)) : serverTime;

    public static bool IsTheSameDay(UTCDateTime time, DayOfWeek dayOfWeek) => GetServerTime(time).DayOfWeek == dayOfWeek;

    public static bool IsTheSameDate(UTCDateTime one, UTCDateTime other) => DateOf(one) == DateOf(other);

    public static DayOfWeek Today() => DateOf(Now).DayOfWeek;

    public static DayOfWeek Yesterday() => DateOf(Now).AddDays(-1).DayOfWeek;

    /// <summary>The next midnight of the server.</summary>
    public static UTCDateTime GetMidnightOfToday() => StartOf(DateOf(Now).AddDays(1));

    /// <summary>The midnight with which the day of that moment began for the server.</summary>
    public static UTCDateTime GetMidnightOfDate(UTCDateTime date) => StartOf(DateOf(date));

    public static string ToString(UTCDateTime time) => time.ToWireString();

    /// <summary>For countdowns, which begin with the whole time and end at 0, however often the clock is read on the way.</summary>
    public static int SecondsUntil(UTCDateTime end) => int.CreateSaturating(Math.Max(0, Math.Ceiling((end - Now).TotalSeconds)));

    public static string NowString() => ToString(Now);

    /// <summary>Hours, minutes and seconds; a day more is 24 hours more.</summary>
    public static string GenTimeStringFromTimeSpan(TimeSpan span) =>
        string.Create(CultureInfo.InvariantCulture, $"{(long)span.TotalHours:00}:{span.Minutes:00}:{span.Seconds:00}");

    private static DateOnly DateOf(UTCDateTime time) => DateOnly.FromDateTime(GetServerTime(time).ToDateTime());

    private static UTCDateTime StartOf(DateOnly day) => GetClientTime(new(day.ToDateTime(TimeOnly.MinValue).Ticks));
}
