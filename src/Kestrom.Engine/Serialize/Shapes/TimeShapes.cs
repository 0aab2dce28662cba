using System.Globalization;
using System.Text;
using System.Text.Json;
using Kestrom.Engine.Time;

namespace Kestrom.Engine.Serialize.Shapes;

internal sealed class TimeShape : JsonShape<UTCDateTime>
{
    public override UTCDateTime Read(ref Utf8JsonReader reader)
    {
        if (reader.TokenType == JsonTokenType.String && reader.TryGetDateTime(out DateTime value)) return new(value);
        if (reader.TokenType is not (JsonTokenType.String or JsonTokenType.Number)) throw Unreadable.As<UTCDateTime>(ref reader);
        string text = Encoding.UTF8.GetString(reader.ValueSpan);
        return UTCDateTime.TryParse(text, out UTCDateTime time) ? time : new(long.Parse(text, CultureInfo.InvariantCulture));
    }

    public override void Write(JsonText text, UTCDateTime value) => Write(text, value.ToDateTime());

    public static void Write(JsonText text, DateTime value)
    {
        text.Mark('"');
        text.Formatted(value, UTCDateTime.WireFormat);
        text.Mark('"');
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
