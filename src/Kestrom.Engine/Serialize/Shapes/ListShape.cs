/*
 * Reads, writes and prunes lists and arrays through IList, with one shape for the items, which
 * travel as objects. Pruning works on the JSON tree before it is read: it takes out or replaces
 * items in place and notes their paths.
 */
using System.Collections;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Kestrom.Engine.Serialize.Shapes;

/// <summary>Lists and arrays.</summary>
internal sealed class ListShape(Type type) : JsonShape(type)
{
    private readonly JsonShape item = Of(type.GetElementType() ?? type.GetGenericArguments()[0]);

    /// <summary>See <see cref="HasPlacesAttribute"/>.</summary>
    public bool HasPlaces { get; init; }

    public override string Empty => "[]";

    protected override object ReadValue(ref Utf8JsonReader reader)
    {
        if (reader.TokenType != JsonTokenType.StartArray) throw Unreadable.As(Type, ref reader);
        // An array needs its length beforehand, so its items gather in an ArrayList and are copied
        // into an array of the item type at the end.
        IList list = Type.IsArray ? new ArrayList() : (IList)Activator.CreateInstance(Type)!;
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray) list.Add(item.Read(ref reader));
        return list is ArrayList items ? items.ToArray(item.Type) : list;
    }

    protected override void WriteValue(JsonText text, object value)
    {
        IList list = (IList)value;
        text.Enter('[', Type);
        for (int i = 0; i < list.Count; i++)
        {
            if (i > 0) text.Mark(',');
            item.Write(text, list[i]);
        }
        text.Leave(']');
    }

    /// <summary>A number or a yes may belong to its place, which it keeps; records and texts are there for themselves.</summary>
    protected override bool PruneValue(JsonNode value, ICollection<string> losses)
    {
        if (value is not JsonArray items) return false;
        // Goes backwards, so that removing an item doesn't move those still to be looked at.
        for (int i = items.Count - 1; i >= 0; i--)
        {
            // A null is lost without being asked about, unless places count; then the item's shape
            // decides whether it may stay.
            if ((HasPlaces || items[i] is not null) && item.Prune(items[i], losses)) continue;
            losses.Add($"{items.GetPath()}[{i}]");
            // For numbers [1,"x",3] becomes [1,0,3]. For texts or nullable numbers there is no
            // default but null, so the item goes and the list gets shorter.
            object? nothing = item.Type.IsValueType ? Activator.CreateInstance(item.Type) : null;
            if (nothing is null) items.RemoveAt(i);
            else items[i] = JsonNode.Parse(JsonSerializer.Serialize(nothing));
        }

        return true;
    }
}
