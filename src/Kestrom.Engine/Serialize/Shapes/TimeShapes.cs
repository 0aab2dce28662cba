/*
 * Reads and writes UTCDateTime and DateTime as quoted text in UTCDateTime.WireFormat, and TimeSpan
 * as a whole number of ticks. DateTimeShape reads by way of the UTCDateTime shape and writes
 * through TimeShape.Write, so both types keep one text form. Reading tries the form with an offset
 * first and falls back to UTCDateTime.TryParse, then to ticks.
 */
using System.Globalization;
using System.Text;
using System.Text.Json;
using Kestrom.Engine.Time;

namespace Kestrom.Engine.Serialize.Shapes;

internal sealed class TimeShape() : JsonShape(typeof(UTCDateTime))
{
    protected override object ReadValue(ref Utf8JsonReader reader)
    {
        if (reader.TokenType is not (JsonTokenType.String or JsonTokenType.Number)) throw Unreadable.As(Type, ref reader);
        if (TryReadUsual(ref reader, out DateTimeOffset usual)) return new UTCDateTime(usual.UtcDateTime);
        string text = reader.TokenType == JsonTokenType.String ? reader.GetString()! : Encoding.UTF8.GetString(reader.ValueSpan);
        // What is no date counts as ticks of the local wall clock; if it is no long either,
        // long.Parse throws.
        return UTCDateTime.TryParse(text, out UTCDateTime time) ? time : new UTCDateTime(long.Parse(text, CultureInfo.InvariantCulture));
    }

    protected override void WriteValue(JsonText text, object value)
    {
        DateTimeOffset time = ((UTCDateTime)value).ToDateTimeOffset();
        // For any zone the same instant goes out with offset +00:00: 21:00+09:00 becomes
        // 12:00+00:00.
        Write(text, text.IsForAnyZone ? time.ToUniversalTime() : time);
    }

    public static void Write<T>(JsonText text, T time) where T : IUtf8SpanFormattable
    {
        // The quotes are set by hand because the formatted time goes straight into the text; its
        // digits and signs need no escaping.
        text.Mark('"');
        text.Formatted(time, UTCDateTime.WireFormat);
        text.Mark('"');
    }

    /// <summary>Takes a date-time with its offset, and makes no text of it.</summary>
    private static bool TryReadUsual(ref Utf8JsonReader reader, out DateTimeOffset time)
    {
        time = default;
        // The sixth byte from the end must be a sign, as in +09:00; text ending in Z or without an
        // offset goes the slower way. Years 1 and 9999 with an offset other than zero do too,
        // because TryParse turns them into MinValue and MaxValue.
        return reader.TokenType == JsonTokenType.String
            && reader.ValueSpan is [.., (byte)'+' or (byte)'-', _, _, (byte)':', _, _]
            && reader.TryGetDateTimeOffset(out time)
            && (time.Offset == TimeSpan.Zero || UTCDateTime.HasZone(time.DateTime));
    }
}

internal sealed class DateTimeShape() : JsonShape(typeof(DateTime))
{
    protected override object ReadValue(ref Utf8JsonReader reader) => ((UTCDateTime)Of(typeof(UTCDateTime)).Read(ref reader)!).ToDateTime();

    protected override void WriteValue(JsonText text, object value)
    {
        DateTime time = (DateTime)value;
        // An unspecified kind would be written without an offset and read back as UTC: at +09:00,
        // 12:00 would return as 21:00.
        TimeShape.Write(text, time.Kind == DateTimeKind.Unspecified ? DateTime.SpecifyKind(time, DateTimeKind.Local) : time);
    }
}

internal sealed class TimeSpanShape() : JsonShape(typeof(TimeSpan))
{
    protected override object ReadValue(ref Utf8JsonReader reader) =>
        reader.TryGetInt64(out long ticks) ? new TimeSpan(ticks) : throw Unreadable.As(Type, ref reader);

    protected override void WriteValue(JsonText text, object value) => text.Formatted(((TimeSpan)value).Ticks);
}
