namespace Kestrom.Engine.Time;

public readonly partial struct UTCDateTime
{
    public UTCDateTime Add(TimeSpan value)
    {
        DateTime start = tryInitialize();
        long instant = InstantOf(start) + value.Ticks;
        return instant >= 0 && instant <= DateTime.MaxValue.Ticks ? new(new DateTime(instant, DateTimeKind.Utc)) : new(start.Add(value));
    }

    public UTCDateTime AddHours(double value) => Add(TimeSpan.FromHours(value));

    public UTCDateTime AddMinutes(double value) => Add(TimeSpan.FromMinutes(value));

    public UTCDateTime AddSeconds(double value) => Add(TimeSpan.FromSeconds(value));

    public UTCDateTime AddMilliseconds(double value) => Add(TimeSpan.FromMilliseconds(value));

    public UTCDateTime AddTicks(long value) => Add(new TimeSpan(value));

    /// <summary>The same time of day, that many days later.</summary>
    public UTCDateTime AddDays(double value) => new(tryInitialize().AddDays(value));

    public UTCDateTime AddMonths(int months) => new(tryInitialize().AddMonths(months));

    public UTCDateTime AddYears(int value) => new(tryInitialize().AddYears(value));

    public UTCDateTime Subtract(TimeSpan value) => Add(-value);

    public TimeSpan Subtract(UTCDateTime value) => this - value;

    public TimeSpan Subtract(DateTime value) => this - value;

    public static UTCDateTime operator +(UTCDateTime d, TimeSpan t) => d.Add(t);

    public static UTCDateTime operator -(UTCDateTime d, TimeSpan t) => d.Add(-t);

    public static TimeSpan operator -(UTCDateTime d1, UTCDateTime d2) => new(d1.Instant - d2.Instant);

    public static TimeSpan operator -(UTCDateTime d1, DateTime d2) => new(d1.Instant - InstantOf(d2));

    public static TimeSpan operator -(DateTime d1, UTCDateTime d2) => new(InstantOf(d1) - d2.Instant);

    private long Instant => InstantOf(tryInitialize());

    // Below zero for local times in the first hours of year 1, which is why this is no date-time.
    private static long InstantOf(DateTime value) =>
        value.Kind == DateTimeKind.Utc ? value.Ticks : value.Ticks - TimeZoneInfo.Local.GetUtcOffset(value).Ticks;
}
