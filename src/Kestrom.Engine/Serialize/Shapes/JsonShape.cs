using System.Collections;
using System.Collections.Concurrent;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;
using Kestrom.Engine.Time;

namespace Kestrom.Engine.Serialize.Shapes;

/// <summary>How the values of one type look in JSON. Built once for each type, when first needed.</summary>
internal abstract class JsonShape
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

    public static JsonShape Of(Type type) => Known.GetOrAdd(type, Create);

    public abstract object? ReadBoxed(ref Utf8JsonReader reader);

    public abstract void WriteBoxed(JsonText text, object value);

    /// <summary>What a member has that holds nothing yet: an empty text, list or map. Other records may well do without theirs.</summary>
    public virtual string? Empty => null;

    /// <summary>Takes out of a value what can't be read, and notes where that was. False if nothing of it is left.</summary>
    public virtual bool Prune(JsonNode? value, ICollection<string> losses)
    {
        try
        {
            Utf8JsonReader reader = new(Encoding.UTF8.GetBytes(value is null ? "null" : JsonSerializer.Serialize(value)));
            reader.Read();
            ReadBoxed(ref reader);
            return true;
        }
        catch (Exception error) when (JsonSerializer.IsUnreadable(error))
        {
            return false;
        }
    }

    /// <summary>The same for a list with <see cref="HasPlacesAttribute"/>.</summary>
    public virtual bool PrunePlaces(JsonNode? value, ICollection<string> losses) => Prune(value, losses);

    private static JsonShape Create(Type type)
    {
        if (type.IsEnum) return Make(typeof(EnumShape<>), type);
        if (type.IsPrimitive || type == typeof(decimal)) return Make(typeof(NumberShape<>), type);
        if (type.IsSZArray) return Make(typeof(ArrayShape<>), type.GetElementType()!);
        if (typeof(JsonNode).IsAssignableFrom(type)) return Make(typeof(TreeShape<>), type);
        Type? generic = type.IsGenericType ? type.GetGenericTypeDefinition() : null;
        if (generic == typeof(List<>)) return Make(typeof(ListShape<>), type.GetGenericArguments());
        if (generic == typeof(Dictionary<,>)) return Make(typeof(DictionaryShape<,>), type.GetGenericArguments());
        if (generic == typeof(KeyValuePair<,>)) return Make(typeof(PairShape<,>), type.GetGenericArguments());
        if (generic == typeof(Nullable<>)) return Make(typeof(NullableShape<>), type.GetGenericArguments());
        if (typeof(IEnumerable).IsAssignableFrom(type) || type.IsInterface) throw new NotSupportedException($"{type} has no JSON form.");
        return Make(typeof(RecordShape<>), type);
    }

    private static JsonShape Make(Type shape, params Type[] arguments) =>
        (JsonShape)Activator.CreateInstance(shape.MakeGenericType(arguments))!;
}

internal abstract class JsonShape<T> : JsonShape
{
    public static JsonShape<T> Default { get; } = (JsonShape<T>)Of(typeof(T));

    /// <summary>Reads the value whose first token the reader stands on, and leaves it on the last one.</summary>
    public abstract T? Read(ref Utf8JsonReader reader);

    public abstract void Write(JsonText text, T value);

    public sealed override object? ReadBoxed(ref Utf8JsonReader reader) => Read(ref reader);

    public sealed override void WriteBoxed(JsonText text, object value) => Write(text, (T)value);
}
