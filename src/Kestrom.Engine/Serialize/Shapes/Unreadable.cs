using System.Text;
using System.Text.Json;

namespace Kestrom.Engine.Serialize.Shapes;

internal static class Unreadable
{
    /// <summary>Says why the value that the reader stands on is none of the type.</summary>
    public static JsonException As<T>(ref Utf8JsonReader reader) => new(reader.TokenType switch
    {
        JsonTokenType.Null => $"Can't assign null to an instance of type {typeof(T)}",
        JsonTokenType.StartArray => $"Type {typeof(T)} can't act as an array",
        JsonTokenType.StartObject => Message<T>("{", typeof(object)),
        JsonTokenType.True => Message<T>("True", typeof(bool)),
        JsonTokenType.False => Message<T>("False", typeof(bool)),
        JsonTokenType.Number => Message<T>(Encoding.UTF8.GetString(reader.ValueSpan), TypeOfNumber(ref reader)),
        _ => Message<T>(TextShape.Unescaped(ref reader), typeof(string)),
    });

    private static string Message<T>(string value, Type type) => $"Can't assign value '{value}' (type {type}) to type {typeof(T)}";

    private static Type TypeOfNumber(ref Utf8JsonReader reader) =>
        reader.TryGetInt32(out _) ? typeof(int) : reader.TryGetInt64(out _) ? typeof(long) : typeof(double);
}
