using System.Collections;
using System.Collections.Concurrent;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Kestrom.Engine.Time;

namespace Kestrom.Engine.Serialize.Shapes;

/// <summary>How the values of one type look in JSON. Built once for each type, when first needed.</summary>
internal abstract class JsonShape(Type type)
{
    private static readonly ConcurrentDictionary<Type, JsonShape> Known = new()
    {
        [typeof(string)] = new TextShape(),
        [typeof(bool)] = new BoolShape(),
        [typeof(char)] = new CharShape(),
        [typeof(object)] = new AnyShape(),
        [typeof(UTCDateTime)] = new TimeShape(),
        [typeof(DateTime)] = new DateTimeShape(),
        [typeof(TimeSpan)] = new TimeSpanShape(),
    };

    private readonly bool canBeNull = !type.IsValueType || Nullable.GetUnderlyingType(type) is not null;

    public Type Type => type;

    /// <summary>What a member has that holds nothing yet: an empty text, list or map. Other records may well do without theirs.</summary>
    public virtual string? Empty => null;

    public static JsonShape Of(Type type) => Known.GetOrAdd(type, Create);

    /// <summary>Reads the value whose first token the reader stands on, and leaves it on the last one.</summary>
    public object? Read(ref Utf8JsonReader reader) => reader.TokenType == JsonTokenType.Null && canBeNull ? null : ReadValue(ref reader);

    public void Write(JsonText text, object? value)
    {
        if (value is null) text.Null();
        else WriteValue(text, value);
    }

    /// <summary>Takes out of a value what can't be read, and notes where that was. False if nothing of it is left.</summary>
    public bool Prune(JsonNode? value, ICollection<string> losses) => value is null ? canBeNull : PruneValue(value, losses);

    protected abstract object ReadValue(ref Utf8JsonReader reader);

    protected abstract void WriteValue(JsonText text, object value);

    protected virtual bool PruneValue(JsonNode value, ICollection<string> losses)
    {
        try
        {
            Utf8JsonReader reader = new(Encoding.UTF8.GetBytes(JsonSerializer.Serialize(value)));
            reader.Read();
            ReadValue(ref reader);
            return true;
        }
        catch (Exception error) when (JsonSerializer.IsUnreadable(error))
        {
            return false;
        }
    }

    private static JsonShape Create(Type type)
    {
        if (type.IsEnum) return new EnumShape(type);
        if (type.IsPrimitive || type == typeof(decimal)) return Make(typeof(NumberShape<>), type);
        if (type.IsSZArray) return new ListShape(type);
        if (typeof(JsonNode).IsAssignableFrom(type)) return new TreeShape(type);
        Type? generic = type.IsGenericType ? type.GetGenericTypeDefinition() : null;
        if (generic == typeof(List<>)) return new ListShape(type);
        if (generic == typeof(Dictionary<,>)) return new MapShape(type);
        if (generic == typeof(KeyValuePair<,>)) return Make(typeof(PairShape<,>), type.GetGenericArguments());
        if (generic == typeof(Nullable<>)) return new OptionalShape(type);
        if (typeof(IEnumerable).IsAssignableFrom(type) || type.IsInterface) throw new NotSupportedException($"{type} has no JSON form.");
        return new RecordShape(type);
    }

    private static JsonShape Make(Type shape, params Type[] arguments) =>
        (JsonShape)Activator.CreateInstance(shape.MakeGenericType(arguments))!;
}
