using System.Text.Json;
using System.Text.Json.Nodes;

namespace Kestrom.Engine.Serialize.Shapes;

internal sealed class BoolShape : JsonShape<bool>
{
    public override bool Read(ref Utf8JsonReader reader) => reader.TokenType switch
    {
        JsonTokenType.True => true,
        JsonTokenType.False => false,
        _ => throw Unreadable.As<bool>(ref reader),
    };

    public override void Write(JsonText text, bool value) => text.Raw(value ? "true"u8 : "false"u8);
}

internal sealed class CharShape : JsonShape<char>
{
    public override char Read(ref Utf8JsonReader reader) =>
        reader.TokenType == JsonTokenType.String && TextShape.Unescaped(ref reader) is [char only] ? only : throw Unreadable.As<char>(ref reader);

    public override void Write(JsonText text, char value) => text.Quoted([value]);
}

internal sealed class NullableShape<T> : JsonShape<T?> where T : struct
{
    public override T? Read(ref Utf8JsonReader reader) =>
        reader.TokenType == JsonTokenType.Null ? null : JsonShape<T>.Default.Read(ref reader);

    public override void Write(JsonText text, T? value)
    {
        if (value is null) text.Null();
        else JsonShape<T>.Default.Write(text, value.Value);
    }

    public override bool Prune(JsonNode? value, ICollection<string> losses) => value is null || JsonShape<T>.Default.Prune(value, losses);
}

/// <summary>Takes the shape of the value it meets; reads a tree.</summary>
internal sealed class AnyShape : JsonShape<object>
{
    public override object? Read(ref Utf8JsonReader reader) => JsonShape<JsonNode>.Default.Read(ref reader);

    public override void Write(JsonText text, object value)
    {
        if (value is null)
        {
            text.Null();
        }
        else if (value.GetType() == typeof(object))
        {
            text.Raw("{}"u8);
        }
        else
        {
            Of(value.GetType()).WriteBoxed(text, value);
        }
    }
}
