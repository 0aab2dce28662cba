/*
 * Carries free-form JSON trees through the serializer. Reading lets JsonNode.Parse build the tree;
 * writing hands objects and arrays to the dictionary and list shapes and writes strings and other
 * plain values itself.
 */
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Kestrom.Engine.Serialize.Shapes;

internal sealed class TreeShape<T> : JsonShape<T> where T : JsonNode
{
    public override T? Read(ref Utf8JsonReader reader)
    {
        // JsonNode.Parse gives null for a JSON null, which the next line would take for a node of
        // the wrong type.
        if (reader.TokenType == JsonTokenType.Null) return null;
        return JsonNode.Parse(ref reader) as T ?? throw Unreadable.As<T>(ref reader);
    }

    public override void Write(JsonText text, T value) => WriteNode(text, value);

    private static void WriteNode(JsonText text, JsonNode? node)
    {
        switch (node)
        {
            case null:
                text.Null();
                break;
            case JsonObject members:
                JsonShape<Dictionary<string, JsonNode?>>.Default.Write(text, new(members));
                break;
            case JsonArray items:
                JsonShape<List<JsonNode?>>.Default.Write(text, [.. items]);
                break;
            case JsonValue value when value.GetValueKind() == JsonValueKind.String:
                // Goes through Quoted, so that JsonText does the quoting rather than ToJsonString.
                text.Quoted(value.GetValue<string>());
                break;
            default:
                // Numbers, true and false consist of ASCII characters, so this encoding loses
                // nothing.
                text.Raw(Encoding.ASCII.GetBytes(node.ToJsonString()));
                break;
        }
    }
}
