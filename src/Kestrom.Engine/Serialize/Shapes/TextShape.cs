/*
 * Reads and writes strings, and decodes escapes for other shapes too. Texts without a backslash
 * are decoded in one go; the others pass through Unescape and a rented array of chars.
 */
using System.Buffers;
using System.Globalization;
using System.Text;
using System.Text.Json;

namespace Kestrom.Engine.Serialize.Shapes;

internal sealed class TextShape() : JsonShape(typeof(string))
{
    public override string Empty => "\"\"";

    protected override object ReadValue(ref Utf8JsonReader reader) =>
        reader.TokenType is JsonTokenType.String or JsonTokenType.PropertyName ? Unescaped(ref reader) : throw Unreadable.As(Type, ref reader);

    protected override void WriteValue(JsonText text, object value) => text.Quoted((string)value);

    /// <summary>The text as it was, even where a name was cut through the middle of a character, which the reader itself refuses.</summary>
    public static string Unescaped(ref Utf8JsonReader reader)
    {
        if (!reader.ValueIsEscaped) return Encoding.UTF8.GetString(reader.ValueSpan);
        char[] rented = ArrayPool<char>.Shared.Rent(reader.ValueSpan.Length);
        int length = Unescape(reader.ValueSpan, rented);
        string text = new(rented, 0, length);
        ArrayPool<char>.Shared.Return(rented);
        return text;
    }

    private static int Unescape(ReadOnlySpan<byte> escaped, Span<char> text)
    {
        int length = 0;
        while (true)
        {
            // Copies the run up to the next backslash, then one escape, until no backslash is
            // left. The reader has already checked the escapes, so the bytes behind a backslash
            // are there.
            int plain = escaped.IndexOf((byte)'\\');
            length += Encoding.UTF8.GetChars(plain < 0 ? escaped : escaped[..plain], text[length..]);
            if (plain < 0) return length;
            byte letter = escaped[plain + 1];
            escaped = escaped[(plain + 2)..];
            if (letter == 'u')
            {
                text[length++] = (char)ushort.Parse(escaped[..4], NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);
                escaped = escaped[4..];
            }
            else
            {
                // Both lists must keep the same order. Quote, backslash and slash aren't in them
                // and stand for themselves.
                int known = "nrtfb"u8.IndexOf(letter);
                text[length++] = known < 0 ? (char)letter : "\n\r\t\f\b"[known];
            }
        }
    }
}
