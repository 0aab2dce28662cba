/*
 * Turns dictionaries into JSON objects, with keys as member names, and single pairs into objects
 * with a Key and a Value. A map uses two shapes, one for keys and one for values; a pair is copied
 * into a small record and left to that record's shape.
 */
using System.Collections;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Kestrom.Engine.Serialize.Shapes;

internal sealed class MapShape(Type type) : JsonShape(type)
{
    private readonly JsonShape name = Of(type.GetGenericArguments()[0]), item = Of(type.GetGenericArguments()[1]);

    public override string Empty => "{}";

    protected override object ReadValue(ref Utf8JsonReader reader)
    {
        if (reader.TokenType != JsonTokenType.StartObject) throw Unreadable.As(Type, ref reader);
        IDictionary map = (IDictionary)Activator.CreateInstance(Type)!;
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            // The reader stands on a property name here, so a key's shape has to accept that token
            // as well as a string.
            object key = name.Read(ref reader)!;
            reader.Read();
            // A key that comes twice keeps its last value; Add would throw.
            map[key] = item.Read(ref reader);
        }
        return map;
    }

    protected override void WriteValue(JsonText text, object value)
    {
        // Texts and enumerations bring their own quotes. A number doesn't, so the key 5 gets them
        // here and becomes "5", as JSON wants for names.
        bool isFirst = true, quotesItself = name is TextShape or EnumShape;
        text.Enter('{', Type);
        foreach (DictionaryEntry entry in (IDictionary)value)
        {
            if (!isFirst) text.Mark(',');
            isFirst = false;
            if (!quotesItself) text.Mark('"');
            name.Write(text, entry.Key);
            if (!quotesItself) text.Mark('"');
            text.Mark(':');
            item.Write(text, entry.Value);
        }
        text.Leave('}');
    }

    protected override bool PruneValue(JsonNode value, ICollection<string> losses)
    {
        if (value is not JsonObject entries) return false;
        // Walks over a copy, because entries are removed on the way.
        foreach ((string key, JsonNode? entry) in entries.ToList())
        {
            // The key is tested as a JSON text: "x" is lost from a map with int keys, "5" stays. A
            // null value is lost even where the value's type allows null.
            if (entry is not null && name.Prune(key, losses) && item.Prune(entry, losses)) continue;
            losses.Add($"{entries.GetPath()}.{key}");
            entries.Remove(key);
        }

        return true;
    }
}

internal sealed class PairShape<TKey, TValue>() : JsonShape(typeof(KeyValuePair<TKey, TValue>))
{
    private readonly JsonShape parts = Of(typeof(Parts));

    /// <summary>
    /// Its field names are the names in the JSON text, so renaming one changes the format.
    /// </summary>
    private sealed class Parts
    {
        public TKey? Key;
        public TValue? Value;
    }

    protected override object ReadValue(ref Utf8JsonReader reader)
    {
        // Null has to stop here: the shape of Parts would return null for it, and the line after
        // would fail.
        if (reader.TokenType != JsonTokenType.StartObject) throw Unreadable.As(Type, ref reader);
        Parts read = (Parts)parts.Read(ref reader)!;
        return KeyValuePair.Create(read.Key, read.Value);
    }

    protected override void WriteValue(JsonText text, object value)
    {
        (TKey key, TValue item) = (KeyValuePair<TKey, TValue>)value;
        parts.Write(text, new Parts { Key = key, Value = item });
    }

    protected override bool PruneValue(JsonNode value, ICollection<string> losses) => parts.Prune(value, losses);
}
