/*
 * Reads, writes and prunes List<T> and T[] through the typed shape of their items, which spares
 * boxing them. Arrays lean on the list: they are read as a list and then copied, are written by
 * the same static method over a span, and are pruned by the list's shape, as both look the same in
 * JSON.
 */
using System.Runtime.InteropServices;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Kestrom.Engine.Serialize.Shapes;

internal sealed class ListShape<T> : JsonShape<List<T>>
{
    private readonly JsonShape<T> item = JsonShape<T>.Default;

    public override string Empty => "[]";

    /// <summary>
    /// Null is dealt with here and in Write, as no base method takes it away beforehand.
    /// </summary>
    public override List<T>? Read(ref Utf8JsonReader reader)
    {
        if (reader.TokenType == JsonTokenType.Null) return null;
        if (reader.TokenType != JsonTokenType.StartArray) throw Unreadable.As<List<T>>(ref reader);
        List<T> list = [];
        while (reader.Read() && reader.TokenType != JsonTokenType.EndArray) list.Add(item.Read(ref reader)!);
        return list;
    }

    public override void Write(JsonText text, List<T> value)
    {
        // The span looks straight into the list's own array, so nothing may be added to or removed
        // from the list while it is written.
        if (value is null) text.Null();
        else Write(text, CollectionsMarshal.AsSpan(value), item, typeof(List<T>));
    }

    public override bool Prune(JsonNode? value, ICollection<string> losses) => Prune(value, losses, hasPlaces: false);

    /// <summary>
    /// Differs from Prune in one thing: null items are put to the item's shape instead of being
    /// lost at once.
    /// </summary>
    public override bool PrunePlaces(JsonNode? value, ICollection<string> losses) => Prune(value, losses, hasPlaces: true);

    /// <summary>A number or a yes may belong to its place, which it keeps; records and texts are there for themselves.</summary>
    private bool Prune(JsonNode? value, ICollection<string> losses, bool hasPlaces)
    {
        if (value is null) return true;
        if (value is not JsonArray items) return false;
        // Goes backwards, so that a removal leaves the places still to come as they are.
        for (int i = items.Count - 1; i >= 0; i--)
        {
            if ((hasPlaces || items[i] is not null) && item.Prune(items[i], losses)) continue;
            losses.Add($"{items.GetPath()}[{i}]");
            // The pattern holds for value types that can't be null: [5,"x",7] becomes [5,0,7] for
            // int. For string or int? the default is null, and the item is removed.
            if (default(T) is { } nothing) items[i] = JsonNode.Parse(JsonSerializer.Serialize(nothing));
            else items.RemoveAt(i);
        }

        return true;
    }

    /// <summary>
    /// The type serves only to name the culprit when Enter finds the nesting too deep.
    /// </summary>
    public static void Write(JsonText text, ReadOnlySpan<T> items, JsonShape<T> shape, Type type)
    {
        text.Enter('[', type);
        for (int i = 0; i < items.Length; i++)
        {
            if (i > 0) text.Mark(',');
            shape.Write(text, items[i]);
        }
        text.Leave(']');
    }
}

internal sealed class ArrayShape<T> : JsonShape<T[]>
{
    private readonly JsonShape<T> item = JsonShape<T>.Default;

    public override string Empty => "[]";

    /// <summary>
    /// Null is answered before the list is read, as ToArray would fail on it. The last arm reports
    /// the array type rather than the list.
    /// </summary>
    public override T[]? Read(ref Utf8JsonReader reader) => reader.TokenType switch
    {
        JsonTokenType.Null => null,
        JsonTokenType.StartArray => JsonShape<List<T>>.Default.Read(ref reader)!.ToArray(),
        _ => throw Unreadable.As<T[]>(ref reader),
    };

    public override void Write(JsonText text, T[] value)
    {
        if (value is null) text.Null();
        else ListShape<T>.Write(text, value, item, typeof(T[]));
    }

    public override bool Prune(JsonNode? value, ICollection<string> losses) => JsonShape<List<T>>.Default.Prune(value, losses);
}
