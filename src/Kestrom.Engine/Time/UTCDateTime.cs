using System.Globalization;

namespace Kestrom.Engine.Time;

/// <summary>
/// The time value of records, timers, logs and files: an instant, beside what the device's wall clock shows then. Fields, <see cref="Ticks"/>
/// and whole days follow the wall. Whatever is compared, counted, saved or sent is the instant, so that it holds in every time zone, and while
/// the clocks change.
/// </summary>
public readonly partial struct UTCDateTime : IComparable, IComparable<UTCDateTime>, IEquatable<UTCDateTime>, IFormattable
{
    /// <summary>In ticks of UTC.</summary>
    private readonly long instant;

    /// <summary>Always local, except in a field that was never assigned.</summary>
    private readonly DateTime datetime;

    public static readonly UTCDateTime MaxValue = new(DateTime.MaxValue);
    public static readonly UTCDateTime MinValue = new(0);

    /// <summary>Converts to local time; a date-time of unspecified kind is taken as UTC.</summary>
    public UTCDateTime(DateTime value)
    {
        bool isLocal = value.Kind == DateTimeKind.Local;
        instant = isLocal ? InstantOf(value) : value.Ticks;
        datetime = isLocal || !HasZone(value)
            ? DateTime.SpecifyKind(value, DateTimeKind.Local)
            : DateTime.SpecifyKind(value, DateTimeKind.Utc).ToLocalTime();
    }

    /// <summary>Takes ticks of the local wall clock.</summary>
    public UTCDateTime(long ticks) : this(new DateTime(ticks, DateTimeKind.Local))
    {
    }

    public UTCDateTime(int year, int month, int day) : this(year, month, day, 0, 0, 0)
    {
    }

    public UTCDateTime(int year, int month, int day, int hour, int minute, int second)
        : this(new DateTime(year, month, day, hour, minute, second, DateTimeKind.Local))
    {
    }

    public UTCDateTime(int year, int month, int day, int hour, int minute, int second, int millisecond)
        : this(new DateTime(year, month, day, hour, minute, second, millisecond, DateTimeKind.Local))
    {
    }

    public UTCDateTime(int year, int month, int day, Calendar calendar) : this(year, month, day, 0, 0, 0, calendar)
    {
    }

    public UTCDateTime(int year, int month, int day, int hour, int minute, int second, Calendar calendar)
        : this(year, month, day, hour, minute, second, 0, calendar)
    {
    }

    public UTCDateTime(int year, int month, int day, int hour, int minute, int second, int millisecond, Calendar calendar)
        : this(new DateTime(year, month, day, hour, minute, second, millisecond, calendar, DateTimeKind.Local))
    {
    }

    /// <summary>The device clock; what the game compares with server times is the server-corrected clock.</summary>
    public static UTCDateTime Now => new(DateTime.UtcNow);

    public static UTCDateTime Today => new(DateTime.Today);

    public UTCDateTime Date => new(tryInitialize().Date);
    public int Day => tryInitialize().Day;
    public DayOfWeek DayOfWeek => tryInitialize().DayOfWeek;
    public int DayOfYear => tryInitialize().DayOfYear;
    public int Hour => tryInitialize().Hour;
    public int Millisecond => tryInitialize().Millisecond;
    public int Minute => tryInitialize().Minute;
    public int Month => tryInitialize().Month;
    public int Second => tryInitialize().Second;
    public long Ticks => tryInitialize().Ticks;
    public TimeSpan TimeOfDay => tryInitialize().TimeOfDay;
    public int Year => tryInitialize().Year;

    public static int DaysInMonth(int year, int month) => DateTime.DaysInMonth(year, month);

    public static bool IsLeapYear(int year) => DateTime.IsLeapYear(year);

    // A field that was never assigned reads as the first moment of year 1.
    private DateTime tryInitialize() => datetime.Kind == DateTimeKind.Local ? datetime : new DateTime(0, DateTimeKind.Local);

    /// <summary>The first year and the last mean "unset" and "never", which is the same everywhere.</summary>
    internal static bool HasZone(DateTime value) => value.Year > DateTime.MinValue.Year && value.Year < DateTime.MaxValue.Year;

    private static long InstantOf(DateTime value) => HasZone(value) ? value.ToUniversalTime().Ticks : value.Ticks;
}
