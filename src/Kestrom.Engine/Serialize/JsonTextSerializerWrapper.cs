/*
 * Hands reading and writing on to JsonSerializer, but writes the word null itself, where
 * JsonSerializer would leave the text empty.
 */
namespace Kestrom.Engine.Serialize;

/// <summary><see cref="JsonSerializer"/>, but null is written as the word.</summary>
public class JsonTextSerializerWrapper : ISerializerWrapper
{
    public T? Deserialize<T>(Stream stream) => JsonSerializer.Deserialize<T>(stream);

    public object? Deserialize(Stream stream, Type type) => JsonSerializer.Deserialize(stream, type);

    public T? Deserialize<T>(string text) => JsonSerializer.Deserialize<T>(text);

    public object? Deserialize(string text, Type type) => JsonSerializer.Deserialize(text, type);

    public void Serialize(object? value, Stream stream)
    {
        if (value is not null)
        {
            JsonSerializer.Serialize(value, stream);
            return;
        }
        // The stream is closed here as well, so callers find it closed after either branch.
        using (stream) stream.Write("null"u8);
    }

    public string Serialize(object? value) => value is null ? "null" : JsonSerializer.Serialize(value);
}
