namespace Quillmoor;

/// <summary>
/// The one clock of the game: the server's time on this machine's wall clock. Whole days follow the server's calendar.
/// When the machine's clock is changed, the next reply tells the time; until then, the client does as the server on the same machine.
/// </summary>
public static class TimeManager
{
    private static readonly Lock gate = new();
    private static TimeSpan diffWithServer;
    private static UTCDateTime? latest;
    private static TimeSpan? serverOffset;

    /// <summary>This machine's own clock.</summary>
    public static TimeProvider Device
    {
        get;
        set
        {
            field = value;
            latest = null;
        }
    } = TimeProvider.System;

    public static UTCDateTime Now
    {
        get
        {
            // The log asks from any thread.
            lock (gate)
            {
                UTCDateTime device = DeviceNow;
                if (latest is { } last) diffWithServer = ClockRules.LeadOver(device, last, diffWithServer);
                UTCDateTime now = device + diffWithServer;
                latest = now;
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
        UTCDateTime now = new(server.UtcDateTime);
        lock (gate)
        {
            diffWithServer = now - DeviceNow;
            latest = now;
        }

        serverOffset = server.Offset;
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
