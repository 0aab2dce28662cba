using System.Buffers;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Kestrom.Engine.Serialize.Shapes;

namespace Kestrom.Engine.Serialize;

/// <summary>Every JSON text of the game: packets, local files and template tables. Safe to call from any thread.</summary>
public static class JsonSerializer
{
    /// <summary>The ways in which reading says that a text makes no sense.</summary>
    public static bool IsUnreadable(Exception error) =>
        error is JsonException or FormatException or OverflowException or ArgumentException or InvalidOperationException;

    /// <summary>The JSON text, or an empty text for null.</summary>
    public static string Serialize(object? value)
    {
        if (value is null) return "";
        using JsonText text = new();
        JsonShape.Of(value.GetType()).Write(text, value);
        return text.ToString();
    }

    /// <summary>
    /// The JSON text for a save, which may travel; null if it is still the one from before. Most records of a save are, and cost no text then.
    /// </summary>
    public static string? SerializeChange(object value, string? before)
    {
        using JsonText text = new() { IsForAnyZone = true };
        JsonShape.Of(value.GetType()).Write(text, value);
        return before is not null && Ascii.Equals(text.Written, before) ? null : text.ToString();
    }

    /// <summary>Writes the text as UTF-8 and closes the stream.</summary>
    public static void Serialize(object? value, Stream stream)
    {
        using (stream)
        {
            if (value is null) return;
            using JsonText text = new();
            JsonShape.Of(value.GetType()).Write(text, value);
            stream.Write(text.Written);
        }
    }

    public static T? Deserialize<T>(string text) => (T?)Deserialize(text, typeof(T));

    public static object? Deserialize(string text, Type type)
    {
        byte[] rented = ArrayPool<byte>.Shared.Rent(Encoding.UTF8.GetByteCount(text));
        try
        {
            Utf8JsonReader reader = new(rented.AsSpan(0, Encoding.UTF8.GetBytes(text, rented)), new() { MaxDepth = JsonText.MaxDepth });
            reader.Read();
            object? value = JsonShape.Of(type).Read(ref reader);
            reader.Read();
            return value;
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(rented);
        }
    }

    public static T? Deserialize<T>(Stream stream) => (T?)Deserialize(stream, typeof(T));

    public static object? Deserialize(Stream stream, Type type) => Deserialize(new StreamReader(stream).ReadToEnd(), type);

    /// <summary>The text as a tree, for values whose type shows only later.</summary>
    public static JsonNode? Deserialize(string text) => Deserialize<JsonNode>(text);

    public static T? ParseJsonData<T>(JsonNode? tree) => (T?)ParseJsonData(tree, typeof(T));

    /// <summary>The value of a part of a tree.</summary>
    public static object? ParseJsonData(JsonNode? tree, Type type) =>
        type == typeof(string) && tree is JsonValue value
            ? value.ToString()
            : Deserialize(tree is null ? "null" : Serialize(tree), type);
}
