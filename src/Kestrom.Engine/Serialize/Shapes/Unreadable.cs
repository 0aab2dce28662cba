/*
 * Builds the exception for a JSON value that doesn't fit the wanted type, choosing the message by
 * the token under the reader. It returns the exception instead of throwing it, so callers can use
 * it in a throw expression.
 */
using System.Text;
using System.Text.Json;

namespace Kestrom.Engine.Serialize.Shapes;

internal static class Unreadable
{
    /// <summary>Says why the value that the reader stands on is none of the type.</summary>
    public static JsonException As(Type type, ref Utf8JsonReader reader) => new(reader.TokenType switch
    {
        JsonTokenType.Null => $"Can't assign null to an instance of type {type}",
        JsonTokenType.StartArray => $"Type {type} can't act as an array",
        JsonTokenType.StartObject => Message(type, "{", typeof(object)),
        JsonTokenType.True => Message(type, "True", typeof(bool)),
        JsonTokenType.False => Message(type, "False", typeof(bool)),
        JsonTokenType.Number => Message(type, Encoding.UTF8.GetString(reader.ValueSpan), TypeOfNumber(ref reader)),
        _ => Message(type, TextShape.Unescaped(ref reader), typeof(string)),
    });

    private static string Message(Type type, string value, Type own) => $"Can't assign value '{value}' (type {own}) to type {type}";

    private static Type TypeOfNumber(ref Utf8JsonReader reader) =>
        reader.TryGetInt32(out _) ? typeof(int) : reader.TryGetInt64(out _) ? typeof(long) : typeof(double);
}
