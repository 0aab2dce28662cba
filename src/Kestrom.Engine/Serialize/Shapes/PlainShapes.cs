/*
 * Holds the shapes that need little of their own: yes or no, single chars, nullable values,
 * enumerations, values of unknown type and JSON trees. Several only pass the value on to another
 * shape found with Of. Null doesn't reach their ReadValue where the type allows it, nor their
 * WriteValue, since the base class answers it first.
 */
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Kestrom.Engine.Serialize.Shapes;

internal sealed class BoolShape() : JsonShape(typeof(bool))
{
    protected override object ReadValue(ref Utf8JsonReader reader) =>
        reader.TokenType is JsonTokenType.True or JsonTokenType.False ? reader.GetBoolean() : throw Unreadable.As(Type, ref reader);

    protected override void WriteValue(JsonText text, object value) => text.Raw((bool)value ? "true"u8 : "false"u8);
}

internal sealed class CharShape() : JsonShape(typeof(char))
{
    /// <summary>
    /// The text must be exactly one UTF-16 unit: "ab", an empty text and an emoji made of two units
    /// are all refused.
    /// </summary>
    protected override object ReadValue(ref Utf8JsonReader reader) =>
        reader.TokenType == JsonTokenType.String && TextShape.Unescaped(ref reader) is [char only] ? only : throw Unreadable.As(Type, ref reader);

    protected override void WriteValue(JsonText text, object value) => text.Quoted([(char)value]);
}

internal sealed class OptionalShape(Type type) : JsonShape(type)
{
    /// <summary>
    /// Sees only values that are there, so int? looks just like int in the text.
    /// </summary>
    private readonly JsonShape plain = Of(Nullable.GetUnderlyingType(type)!);

    protected override object ReadValue(ref Utf8JsonReader reader) => plain.Read(ref reader)!;

    protected override void WriteValue(JsonText text, object value) => plain.Write(text, value);

    protected override bool PruneValue(JsonNode value, ICollection<string> losses) => plain.Prune(value, losses);
}

/// <summary>The value's name, or its number if it has none.</summary>
internal sealed class EnumShape(Type type) : JsonShape(type)
{
    protected override object ReadValue(ref Utf8JsonReader reader)
    {
        // Goes through the underlying type, so a number outside its range is refused instead of
        // cut.
        if (reader.TokenType == JsonTokenType.Number) return Enum.ToObject(Type, Of(Enum.GetUnderlyingType(Type)).Read(ref reader)!);
        bool isText = reader.TokenType is JsonTokenType.String or JsonTokenType.PropertyName;
        // Case counts. Numbers in quotes and lists such as "A, B" are read too, which is what
        // WriteValue makes of values without a single name.
        return isText && Enum.TryParse(Type, TextShape.Unescaped(ref reader), out object? value) ? value : throw Unreadable.As(Type, ref reader);
    }

    protected override void WriteValue(JsonText text, object value) => text.Quoted(value.ToString());
}

/// <summary>Takes the shape of the value it meets; reads a tree.</summary>
internal sealed class AnyShape() : JsonShape(typeof(object))
{
    /// <summary>
    /// The first type isn't restored: a 5 written from an int comes back as a JsonNode.
    /// </summary>
    protected override object ReadValue(ref Utf8JsonReader reader) => JsonNode.Parse(ref reader)!;

    protected override void WriteValue(JsonText text, object value)
    {
        // A bare object would lead Of back to this very shape and never end.
        if (value.GetType() == typeof(object)) text.Raw("{}"u8);
        else Of(value.GetType()).Write(text, value);
    }
}

internal sealed class TreeShape(Type type) : JsonShape(type)
{
    /// <summary>
    /// A text may be good JSON and still be the wrong kind, such as a list where a JsonObject is
    /// wanted.
    /// </summary>
    protected override object ReadValue(ref Utf8JsonReader reader) =>
        JsonNode.Parse(ref reader) is { } node && Type.IsInstanceOfType(node) ? node : throw Unreadable.As(Type, ref reader);

    protected override void WriteValue(JsonText text, object value)
    {
        switch (value)
        {
            // Objects and lists take the way of ordinary maps and lists, so their nesting counts
            // towards the limit and their texts get the same escapes.
            case JsonObject members: Of(typeof(Dictionary<string, JsonNode?>)).Write(text, new Dictionary<string, JsonNode?>(members)); break;
            case JsonArray items: Of(typeof(List<JsonNode?>)).Write(text, items.ToList()); break;
            case JsonValue node when node.GetValueKind() == JsonValueKind.String: text.Quoted(node.GetValue<string>()); break;
            // What is left, such as numbers, true and false, brings its own JSON text.
            default: text.Raw(Encoding.ASCII.GetBytes(((JsonNode)value).ToJsonString())); break;
        }
    }
}
