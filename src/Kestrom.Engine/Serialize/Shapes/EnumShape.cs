using System.Collections.Frozen;
using System.Text;
using System.Text.Json;

namespace Kestrom.Engine.Serialize.Shapes;

internal sealed class EnumShape<T> : JsonShape<T> where T : struct, Enum
{
    private static readonly Type Number = Enum.GetUnderlyingType(typeof(T));
    private static readonly FrozenDictionary<string, T> Members = Enum.GetNames<T>().ToFrozenDictionary(n => n, Enum.Parse<T>);
    private static readonly FrozenDictionary<T, string> Names = Enum.GetValues<T>().Distinct().ToFrozenDictionary(v => v, v => v.ToString());

    public override T Read(ref Utf8JsonReader reader)
    {
        if (reader.TokenType == JsonTokenType.Number) return (T)Enum.ToObject(typeof(T), Of(Number).ReadBoxed(ref reader)!);
        if (reader.TokenType is not (JsonTokenType.String or JsonTokenType.PropertyName)) throw Unreadable.As<T>(ref reader);
        Span<char> name = stackalloc char[64];
        if (!reader.ValueIsEscaped && Encoding.UTF8.TryGetChars(reader.ValueSpan, name, out int length)
            && Members.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(name[..length], out T member)) return member;
        return Enum.TryParse(TextShape.Unescaped(ref reader), out T value) ? value : throw Unreadable.As<T>(ref reader);
    }

    public override void Write(JsonText text, T value) => text.Quoted(Names.TryGetValue(value, out string? name) ? name : value.ToString());
}
