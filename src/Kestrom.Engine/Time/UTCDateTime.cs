namespace Kestrom.Engine.Time;

/// <summary>An instant, held as the device's local wall-clock time. The default value is earlier than any real time.</summary>
public readonly struct UTCDateTime(DateTime dateTime)
{
    private readonly DateTime datetime = dateTime.Kind == DateTimeKind.Local
        ? dateTime
        : DateTime.SpecifyKind(dateTime, DateTimeKind.Utc).ToLocalTime();

    public long Ticks => datetime.Ticks;

    public static bool operator <(UTCDateTime a, UTCDateTime b) => a.Ticks < b.Ticks;

    public static bool operator >(UTCDateTime a, UTCDateTime b) => a.Ticks > b.Ticks;

    public static bool operator <=(UTCDateTime a, UTCDateTime b) => a.Ticks <= b.Ticks;

    public static bool operator >=(UTCDateTime a, UTCDateTime b) => a.Ticks >= b.Ticks;
}
