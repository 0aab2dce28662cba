namespace Kestrom.Engine.Time;

public readonly partial struct UTCDateTime
{
    public UTCDateTime Add(TimeSpan value) => new(new DateTime(instant + value.Ticks, DateTimeKind.Utc));

    public UTCDateTime AddHours(double value) => Add(TimeSpan.FromHours(value));

    public UTCDateTime AddMinutes(double value) => Add(TimeSpan.FromMinutes(value));

    public UTCDateTime AddSeconds(double value) => Add(TimeSpan.FromSeconds(value));

    public UTCDateTime AddMilliseconds(double value) => Add(TimeSpan.FromMilliseconds(value));

    public UTCDateTime AddTicks(long value) => Add(new TimeSpan(value));

    /// <summary>The same time of day on the wall, that many days later. The server's days, which are all alike, are added as a time span.</summary>
    public UTCDateTime AddDays(double value) => MovedTo(tryInitialize().AddDays(value));

    public UTCDateTime AddMonths(int months) => MovedTo(tryInitialize().AddMonths(months));

    public UTCDateTime AddYears(int value) => MovedTo(tryInitialize().AddYears(value));

    public UTCDateTime Subtract(TimeSpan value) => Add(-value);

    public TimeSpan Subtract(UTCDateTime value) => this - value;

    public TimeSpan Subtract(DateTime value) => this - value;

    public static UTCDateTime operator +(UTCDateTime d, TimeSpan t) => d.Add(t);

    public static UTCDateTime operator -(UTCDateTime d, TimeSpan t) => d.Add(-t);

    public static TimeSpan operator -(UTCDateTime d1, UTCDateTime d2) => new(d1.instant - d2.instant);

    public static TimeSpan operator -(UTCDateTime d1, DateTime d2) => new(d1.instant - InstantOf(d2));

    public static TimeSpan operator -(DateTime d1, UTCDateTime d2) => new(InstantOf(d1) - d2.instant);

    /// <summary>When the wall shows this. Of an hour that comes twice, it is the one before or after the change, as this time is.</summary>
    private UTCDateTime MovedTo(DateTime wall)
    {
        UTCDateTime moved = Add(wall - tryInitialize());
        return moved.Ticks == wall.Ticks ? moved : new(wall);
    }
}
