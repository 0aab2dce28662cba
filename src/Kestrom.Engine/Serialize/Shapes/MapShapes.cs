using System.Text.Json;
using System.Text.Json.Nodes;

namespace Kestrom.Engine.Serialize.Shapes;

internal sealed class DictionaryShape<TKey, TValue> : JsonShape<Dictionary<TKey, TValue>> where TKey : notnull
{
    private static readonly bool QuotesItself = typeof(TKey) == typeof(string) || typeof(TKey).IsEnum;

    private readonly JsonShape<TKey> name = JsonShape<TKey>.Default;
    private readonly JsonShape<TValue> item = JsonShape<TValue>.Default;

    public override Dictionary<TKey, TValue>? Read(ref Utf8JsonReader reader)
    {
        if (reader.TokenType == JsonTokenType.Null) return null;
        if (reader.TokenType != JsonTokenType.StartObject) throw Unreadable.As<Dictionary<TKey, TValue>>(ref reader);
        Dictionary<TKey, TValue> map = [];
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            TKey key = name.Read(ref reader)!;
            reader.Read();
            map[key] = item.Read(ref reader)!;
        }
        return map;
    }

    public override void Write(JsonText text, Dictionary<TKey, TValue> value)
    {
        if (value is null)
        {
            text.Null();
            return;
        }
        text.Enter('{', typeof(Dictionary<TKey, TValue>));
        bool first = true;
        foreach ((TKey key, TValue entry) in value)
        {
            if (!first) text.Mark(',');
            first = false;
            if (!QuotesItself) text.Mark('"');
            name.Write(text, key);
            if (!QuotesItself) text.Mark('"');
            text.Mark(':');
            item.Write(text, entry);
        }
        text.Leave('}');
    }

    public override string Empty => "{}";

    public override bool Prune(JsonNode? value, ICollection<string> losses)
    {
        if (value is null) return true;
        if (value is not JsonObject entries) return false;
        foreach ((string key, JsonNode? entry) in entries.ToList())
        {
            if (entry is not null && name.Prune(key, losses) && item.Prune(entry, losses)) continue;
            losses.Add($"{entries.GetPath()}.{key}");
            entries.Remove(key);
        }

        return true;
    }
}

internal sealed class PairShape<TKey, TValue> : JsonShape<KeyValuePair<TKey, TValue>>
{
    private sealed class Parts
    {
        public TKey? Key;
        public TValue? Value;
    }

    public override KeyValuePair<TKey, TValue> Read(ref Utf8JsonReader reader)
    {
        if (reader.TokenType != JsonTokenType.StartObject) throw Unreadable.As<KeyValuePair<TKey, TValue>>(ref reader);
        Parts parts = JsonShape<Parts>.Default.Read(ref reader)!;
        return new(parts.Key!, parts.Value!);
    }

    public override void Write(JsonText text, KeyValuePair<TKey, TValue> value) =>
        JsonShape<Parts>.Default.Write(text, new Parts { Key = value.Key, Value = value.Value });

    public override bool Prune(JsonNode? value, ICollection<string> losses) => value is not null && JsonShape<Parts>.Default.Prune(value, losses);
}
