using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Kestrom.Engine.Serialize.Shapes;

namespace Kestrom.Engine.Serialize;

/// <summary>
/// Reads what it can of a text that was saved and makes no sense as a whole. A value that can't be read is left out, so that its member is as in a
/// new record; a text that breaks off counts as far as it goes.
/// </summary>
public static class JsonSalvage
{
    /// <param name="losses">Gets the places of what is left out.</param>
    /// <returns>Null if nothing can be read.</returns>
    public static T? Read<T>(string text, ICollection<string> losses) where T : class
    {
        try
        {
            string whole = Complete(text, losses);
            return JsonNode.Parse(whole) is { } tree && JsonShape.Of(typeof(T)).Prune(tree, losses) ? JsonSerializer.ParseJsonData<T>(tree) : null;
        }
        catch (Exception error) when (JsonSerializer.IsUnreadable(error))
        {
            return null;
        }
    }

    /// <summary>The text as far as it makes sense, with all its brackets closed.</summary>
    private static string Complete(string text, ICollection<string> losses)
    {
        byte[] bytes = Encoding.UTF8.GetBytes(text);
        Utf8JsonReader reader = new(bytes, new() { MaxDepth = JsonText.MaxDepth });
        Stack<char> open = [];
        string whole = "";
        try
        {
            while (reader.Read())
            {
                if (reader.TokenType is JsonTokenType.StartObject) open.Push('}');
                else if (reader.TokenType is JsonTokenType.StartArray) open.Push(']');
                else if (reader.TokenType is JsonTokenType.EndObject or JsonTokenType.EndArray) open.Pop();
                // A name still lacks its value, and a number at the end may lack digits.
                bool isCut = reader.TokenType == JsonTokenType.PropertyName
                    || (reader.TokenType == JsonTokenType.Number && reader.BytesConsumed == bytes.Length && open.Count > 0);
                if (!isCut) whole = Encoding.UTF8.GetString(bytes, 0, (int)reader.BytesConsumed) + string.Concat(open);
            }
        }
        catch (JsonException)
        {
            losses.Add("the end");
        }

        return whole;
    }
}
