namespace Kestrom.Engine.Serialize;

/// <summary>The serializer as it is handed to code that brings none of its own.</summary>
public interface ISerializerWrapper
{
    T? Deserialize<T>(Stream stream);
    object? Deserialize(Stream stream, Type type);
    T? Deserialize<T>(string text);
    object? Deserialize(string text, Type type);
    void Serialize(object? value, Stream stream);
    string Serialize(object? value);
}
