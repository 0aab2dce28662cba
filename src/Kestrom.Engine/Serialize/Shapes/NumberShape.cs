/*
 * Reads and writes every number type by parsing and formatting UTF-8 bytes directly, always in the
 * invariant culture.
 */
using System.Globalization;
using System.Numerics;
using System.Text.Json;

namespace Kestrom.Engine.Serialize.Shapes;

internal sealed class NumberShape<T>() : JsonShape(typeof(T)) where T : struct, INumberBase<T>, IUtf8SpanFormattable
{
    /// <summary>
    /// Whole numbers take only digits and a sign, so 1.0 and 1e3 are unreadable as int.
    /// </summary>
    private static readonly NumberStyles Styles =
        typeof(T) == typeof(double) || typeof(T) == typeof(float) || typeof(T) == typeof(decimal)
            ? NumberStyles.Float
            : NumberStyles.AllowLeadingSign;

    protected override object ReadValue(ref Utf8JsonReader reader)
    {
        bool readable = reader.TokenType is JsonTokenType.Number or JsonTokenType.String or JsonTokenType.PropertyName;
        // Numbers in quotes are read too, which map keys need. TryParse refuses what is out of
        // range, such as 300 for a byte, while 1e999 becomes infinity as a double and is refused
        // by IsFinite.
        return readable && T.TryParse(reader.ValueSpan, Styles, NumberFormatInfo.InvariantInfo, out T value) && T.IsFinite(value)
            ? value
            : throw Unreadable.As(Type, ref reader);
    }

    protected override void WriteValue(JsonText text, object value)
    {
        if (!T.IsFinite((T)value)) throw new JsonException($"{value} is no JSON number");
        text.Formatted((T)value);
    }
}
