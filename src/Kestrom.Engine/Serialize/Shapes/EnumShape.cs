/*
 * Reads and writes the values of an enumeration by name, with static tables that are filled once
 * for each T. Reading tries the table of names first and leaves what it doesn't hold to
 * Enum.TryParse; writing looks the name up by the bits of the value.
 */
using System.Runtime.CompilerServices;
using System.Text;
using System.Text.Json;

namespace Kestrom.Engine.Serialize.Shapes;

/// <summary>Its tables don't name the type: the runtime would have to compile them anew for each of a hundred enumerations.</summary>
internal sealed class EnumShape<T> : JsonShape<T> where T : struct, Enum
{
    private static readonly Type Number = Enum.GetUnderlyingType(typeof(T));
    private static readonly T[] Values = (T[])Enum.GetValues(typeof(T));
    /// <summary>
    /// A name's place is also the place of its value in Values, because the runtime sorts names and
    /// values alike.
    /// </summary>
    private static readonly Dictionary<string, int> Places = Index(Enum.GetNames(typeof(T)));
    private static readonly Dictionary<long, string> Names = NameValues();

    public override T Read(ref Utf8JsonReader reader)
    {
        // The number is read in the underlying type, so 300 fails for an enumeration of bytes
        // instead of being cut to 44.
        if (reader.TokenType == JsonTokenType.Number) return (T)Enum.ToObject(typeof(T), Of(Number).ReadBoxed(ref reader)!);
        if (reader.TokenType is not (JsonTokenType.String or JsonTokenType.PropertyName)) throw Unreadable.As<T>(ref reader);
        Span<char> name = stackalloc char[64];
        if (!reader.ValueIsEscaped && Encoding.UTF8.TryGetChars(reader.ValueSpan, name, out int length)
            && Places.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(name[..length], out int place)) return Values[place];
        // Escaped names, names over 64 chars, numbers in quotes and lists such as "A, B" end up
        // here.
        return Enum.TryParse(TextShape.Unescaped(ref reader), out T value) ? value : throw Unreadable.As<T>(ref reader);
    }

    public override void Write(JsonText text, T value) => text.Quoted(Names.TryGetValue(Bits(value), out string? name) ? name : value.ToString());

    private static Dictionary<string, int> Index(string[] names)
    {
        Dictionary<string, int> places = new(names.Length);
        for (int i = 0; i < names.Length; i++) places.Add(names[i], i);
        return places;
    }

    private static Dictionary<long, string> NameValues()
    {
        Dictionary<long, string> names = new(Values.Length);
        // Two names for one value would collide, so only the first is kept.
        foreach (T value in Values) names.TryAdd(Bits(value), value.ToString());
        return names;
    }

    /// <summary>
    /// Widens without the sign, so -1 in one byte becomes 255. That does no harm as long as filling
    /// and searching the table both go through here.
    /// </summary>
    private static long Bits(T value) => Unsafe.SizeOf<T>() switch
    {
        1 => Unsafe.As<T, byte>(ref value),
        2 => Unsafe.As<T, ushort>(ref value),
        4 => Unsafe.As<T, uint>(ref value),
        _ => Unsafe.As<T, long>(ref value),
    };
}
