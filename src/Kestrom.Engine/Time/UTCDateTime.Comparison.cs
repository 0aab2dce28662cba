/*
 * Orders and equates times by their instant, leaving the wall clock aside. Two times that show the
 * same hour before and after a clock change are therefore unequal. A DateTime is first turned into
 * an instant by InstantOf, and its operators go through CompareTo and Equals to get there.
 */
namespace Kestrom.Engine.Time;

public readonly partial struct UTCDateTime
{
    public static int Compare(UTCDateTime t1, UTCDateTime t2) => t1.instant.CompareTo(t2.instant);

    /// <summary>Sorts later times first and takes times less than half a second apart as equal: only for stable sorts.</summary>
    public static int CompareBySeconds(UTCDateTime a, UTCDateTime b)
    {
        double seconds = (a - b).TotalSeconds;
        // A time 0.6 seconds later rounds to 1 and gives -1; one 0.4 seconds later gives 0, as
        // does exactly 0.5, which rounds to the even number. Equality doesn't carry over: of times
        // at 0, 0.4 and 0.8 seconds, neighbours are equal but the ends are not.
        return Math.Round(seconds) == 0 ? 0 : seconds > 0 ? -1 : 1;
    }

    public int CompareTo(UTCDateTime value) => Compare(this, value);

    public int CompareTo(DateTime value) => instant.CompareTo(InstantOf(value));

    public int CompareTo(object? value) => value switch
    {
        null => 1,
        DateTime other => CompareTo(other),
        _ => throw new ArgumentException("The value must be a date-time.", nameof(value)),
    };

    public static bool Equals(UTCDateTime t1, UTCDateTime t2) => t1.instant == t2.instant;

    public bool Equals(UTCDateTime value) => instant == value.instant;

    /// <summary>
    /// InstantOf leaves years 1 and 9999 unshifted, so MinValue equals DateTime.MinValue in every
    /// time zone.
    /// </summary>
    public bool Equals(DateTime value) => instant == InstantOf(value);

    public override bool Equals(object? value) => value switch
    {
        UTCDateTime other => Equals(other),
        DateTime other => Equals(other),
        _ => false,
    };

    /// <summary>
    /// Must rest on the same field as Equals, or equal times could land in different buckets of a
    /// dictionary.
    /// </summary>
    public override int GetHashCode() => instant.GetHashCode();

    public static bool operator ==(UTCDateTime d1, UTCDateTime d2) => d1.Equals(d2);
    public static bool operator !=(UTCDateTime d1, UTCDateTime d2) => !d1.Equals(d2);
    public static bool operator <(UTCDateTime t1, UTCDateTime t2) => t1.instant < t2.instant;
    public static bool operator <=(UTCDateTime t1, UTCDateTime t2) => t1.instant <= t2.instant;
    public static bool operator >(UTCDateTime t1, UTCDateTime t2) => t1.instant > t2.instant;
    public static bool operator >=(UTCDateTime t1, UTCDateTime t2) => t1.instant >= t2.instant;

    public static bool operator ==(UTCDateTime d1, DateTime d2) => d1.Equals(d2);
    public static bool operator !=(UTCDateTime d1, DateTime d2) => !d1.Equals(d2);
    public static bool operator <(UTCDateTime t1, DateTime t2) => t1.CompareTo(t2) < 0;
    public static bool operator <=(UTCDateTime t1, DateTime t2) => t1.CompareTo(t2) <= 0;
    public static bool operator >(UTCDateTime t1, DateTime t2) => t1.CompareTo(t2) > 0;
    public static bool operator >=(UTCDateTime t1, DateTime t2) => t1.CompareTo(t2) >= 0;
}
