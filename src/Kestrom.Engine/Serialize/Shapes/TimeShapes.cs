using System.Globalization;
using System.Text;
using System.Text.Json;
using Kestrom.Engine.Time;

namespace Kestrom.Engine.Serialize.Shapes;

internal sealed class TimeShape : JsonShape<UTCDateTime>
{
    public override UTCDateTime Read(ref Utf8JsonReader reader)
    {
        if (reader.TokenType is not (JsonTokenType.String or JsonTokenType.Number)) throw Unreadable.As<UTCDateTime>(ref reader);
        if (TryReadUsual(ref reader, out DateTimeOffset usual)) return new(usual.UtcDateTime);
        string text = reader.TokenType == JsonTokenType.String ? reader.GetString()! : Encoding.UTF8.GetString(reader.ValueSpan);
        return UTCDateTime.TryParse(text, out UTCDateTime time) ? time : new(long.Parse(text, CultureInfo.InvariantCulture));
    }

    public override void Write(JsonText text, UTCDateTime value)
    {
        DateTimeOffset time = value.ToDateTimeOffset();
        Write(text, text.IsForAnyZone ? time.ToUniversalTime() : time);
    }

    public static void Write<T>(JsonText text, T time) where T : IUtf8SpanFormattable
    {
        text.Mark('"');
        text.Formatted(time, UTCDateTime.WireFormat);
        text.Mark('"');
    }

    /// <summary>Takes a date-time with its offset, and makes no text of it.</summary>
    private static bool TryReadUsual(ref Utf8JsonReader reader, out DateTimeOffset time)
    {
        time = default;
        return reader.TokenType == JsonTokenType.String
            && reader.ValueSpan is [.., (byte)'+' or (byte)'-', _, _, (byte)':', _, _]
            && reader.TryGetDateTimeOffset(out time)
            && (time.Offset == TimeSpan.Zero || UTCDateTime.HasZone(time.DateTime));
    }
}

internal sealed class DateTimeShape : JsonShape<DateTime>
{
    public override DateTime Read(ref Utf8JsonReader reader) => JsonShape<UTCDateTime>.Default.Read(ref reader).ToDateTime();

    public override void Write(JsonText text, DateTime value) =>
        TimeShape.Write(text, value.Kind == DateTimeKind.Unspecified ? DateTime.SpecifyKind(value, DateTimeKind.Local) : value);
}

internal sealed class TimeSpanShape : JsonShape<TimeSpan>
{
    public override TimeSpan Read(ref Utf8JsonReader reader) =>
        reader.TryGetInt64(out long ticks) ? new(ticks) : throw Unreadable.As<TimeSpan>(ref reader);

    public override void Write(JsonText text, TimeSpan value) => text.Formatted(value.Ticks);
}
