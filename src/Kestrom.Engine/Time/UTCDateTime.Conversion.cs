/*
 * Turns times into and out of text, DateTime and the numeric forms of the platform. Parsing first
 * brings the text to UTC by way of Exact, then lets the constructor work out the local wall time.
 * On the way out, display forms start from the wall time, while ToUniversalTime, ToFileTime and
 * the offset in ToWireString draw on the instant. Parse and TryParse without a provider also
 * recognise the unset and never values through UnsetOrNever.
 */
using System.Globalization;

namespace Kestrom.Engine.Time;

public readonly partial struct UTCDateTime
{
    /// <summary>The one text form in JSON, headers and files: local time with its offset.</summary>
    public const string WireFormat = "yyyy'-'MM'-'dd'T'HH':'mm':'ss.FFFFFFFK";

    public static UTCDateTime FromBinary(long dateData) => new(DateTime.FromBinary(dateData));

    /// <summary>
    /// The UTC variant leaves the conversion to the constructor, so the instant survives even in an
    /// hour that the wall shows twice.
    /// </summary>
    public static UTCDateTime FromFileTime(long fileTime) => new(DateTime.FromFileTimeUtc(fileTime));

    public static UTCDateTime FromOADate(double d) => new(DateTime.FromOADate(d));

    /// <summary>Reads data, so the player's culture plays no part. A text without an offset is taken as UTC.</summary>
    public static UTCDateTime Parse(string s) => UnsetOrNever(s) ?? Parse(s, CultureInfo.InvariantCulture);

    /// <summary>
    /// Goes straight to DateTime, without the check for unset and never. Exact drops RoundtripKind,
    /// which DateTime refuses together with AdjustToUniversal; the caller's other styles stay. A
    /// text of 12:00+09:00 becomes 03:00 UTC before the constructor sees it.
    /// </summary>
    public static UTCDateTime Parse(string s, IFormatProvider? provider, DateTimeStyles styles = DateTimeStyles.None) =>
        new(DateTime.Parse(s, provider, Exact(styles)));

    public static UTCDateTime ParseExact(string s, string format, IFormatProvider? provider, DateTimeStyles style = DateTimeStyles.None) =>
        new(DateTime.ParseExact(s, format, provider, Exact(style)));

    public static UTCDateTime ParseExact(string s, string[] formats, IFormatProvider? provider, DateTimeStyles style = DateTimeStyles.None) =>
        new(DateTime.ParseExact(s, formats, provider, Exact(style)));

    public static bool TryParse(string? s, out UTCDateTime result)
    {
        // Must come before the real parsing: 0001-01-01T00:00:00+09:00 would lie before year 1 in
        // UTC, which no DateTime can hold. A null text passes on to the other overload and gives
        // false.
        if (UnsetOrNever(s) is not { } known) return TryParse(s, CultureInfo.InvariantCulture, DateTimeStyles.None, out result);
        result = known;
        return true;
    }

    public static bool TryParse(string? s, IFormatProvider? provider, DateTimeStyles styles, out UTCDateTime result) =>
        Converted(DateTime.TryParse(s, provider, Exact(styles), out DateTime value), value, out result);

    public static bool TryParseExact(string? s, string? format, IFormatProvider? provider, DateTimeStyles style, out UTCDateTime result) =>
        Converted(DateTime.TryParseExact(s, format, provider, Exact(style), out DateTime value), value, out result);

    public static bool TryParseExact(string? s, string?[]? formats, IFormatProvider? provider, DateTimeStyles style, out UTCDateTime result) =>
        Converted(DateTime.TryParseExact(s, formats, provider, Exact(style), out DateTime value), value, out result);

    /// <summary>
    /// Both this and ToLocalTime give the wall time with kind Local, and year 1 for a field that
    /// was never assigned.
    /// </summary>
    public DateTime ToDateTime() => tryInitialize();
    public DateTime ToLocalTime() => tryInitialize();
    /// <summary>
    /// Built from the instant, so no time zone rule is applied again and a repeated hour stays the
    /// right one.
    /// </summary>
    public DateTime ToUniversalTime() => new(instant, DateTimeKind.Utc);
    public long ToBinary() => tryInitialize().ToBinary();
    /// <summary>
    /// File times begin in 1601, so an earlier time, MinValue included, throws.
    /// </summary>
    public long ToFileTime() => ToUniversalTime().ToFileTimeUtc();
    public double ToOADate() => tryInitialize().ToOADate();
    public bool IsDaylightSavingTime() => tryInitialize().IsDaylightSavingTime();
    public TypeCode GetTypeCode() => TypeCode.DateTime;

    public string[] GetDateTimeFormats() => tryInitialize().GetDateTimeFormats();
    public string[] GetDateTimeFormats(IFormatProvider? provider) => tryInitialize().GetDateTimeFormats(provider);
    public string[] GetDateTimeFormats(char format) => tryInitialize().GetDateTimeFormats(format);
    public string[] GetDateTimeFormats(char format, IFormatProvider? provider) => tryInitialize().GetDateTimeFormats(format, provider);

    public string ToLongDateString() => tryInitialize().ToLongDateString();
    public string ToLongTimeString() => tryInitialize().ToLongTimeString();
    public string ToShortDateString() => tryInitialize().ToShortDateString();
    public string ToShortTimeString() => tryInitialize().ToShortTimeString();

    /// <summary>For display, in the player's culture; see <see cref="ToWireString"/> for data.</summary>
    public override string ToString() => tryInitialize().ToString();
    public string ToString(IFormatProvider? provider) => tryInitialize().ToString(provider);
    public string ToString(string? format) => tryInitialize().ToString(format);
    /// <summary>
    /// The format applies to the wall time as a DateTime of kind Local.
    /// </summary>
    public string ToString(string? format, IFormatProvider? provider) => tryInitialize().ToString(format, provider);

    /// <summary>The text in <see cref="WireFormat"/>.</summary>
    public string ToWireString() => ToDateTimeOffset().ToString(WireFormat, CultureInfo.InvariantCulture);

    /// <summary>
    /// The offset is the wall time less the instant: 21:00 on the wall at 12:00 UTC gives +09:00.
    /// For MinValue, MaxValue and unassigned fields both are equal, so the offset is zero, and
    /// UnsetOrNever leaves such texts to the normal parsing.
    /// </summary>
    internal DateTimeOffset ToDateTimeOffset() => new(Ticks, new TimeSpan(Ticks - instant));

    private static bool Converted(bool parsed, DateTime value, out UTCDateTime result)
    {
        // A failed parse gives MinValue, as DateTime's own methods do.
        result = parsed ? new(value) : MinValue;
        return parsed;
    }

    /// <summary>Such times were once written with the offset of the device, which can lead out of the calendar.</summary>
    private static UTCDateTime? UnsetOrNever(string? text) => text switch
    {
        [.., '+', '0', '0', ':', '0', '0'] => null,
        ['0', '0', '0', '1', '-', ..] => MinValue,
        ['9', '9', '9', '9', '-', ..] => MaxValue,
        _ => null,
    };

    /// <summary>By way of UTC: a local date-time doesn't always tell which of two repeated hours is meant.</summary>
    private static DateTimeStyles Exact(DateTimeStyles styles) => styles & ~DateTimeStyles.RoundtripKind | DateTimeStyles.AdjustToUniversal;
}
