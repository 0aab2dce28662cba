using System.Collections;
using System.Collections.Concurrent;
using System.Text.Json.Nodes;
using Kestrom.Engine.Serialize.Shapes;

namespace Kestrom.Engine.Serialize;

/// <summary>
/// Finds null where nobody expects it: in a member that a new record has filled, or among the entries of a list or a map. Reading takes no offence
/// at that; who works with the record will.
/// </summary>
public static class Holes
{
    private static readonly ConcurrentDictionary<Type, (RecordMember Member, bool IsFilled)[]> Known = new();

    /// <summary>Also in records within the record.</summary>
    public static bool AreIn(object record) => Array.Exists(Known.GetOrAdd(record.GetType(), MembersOf),
        one => one.Member.Get(record) is { } value ? AreWithin(value, one.Member.HasPlaces) : one.IsFilled);

    private static (RecordMember Member, bool IsFilled)[] MembersOf(Type type)
    {
        object fresh = Activator.CreateInstance(type)!;
        return
        [
            .. RecordMember.AllOf(type).Where(member => member.CanBeSet && !member.Type.IsValueType)
                .Select(member => (member, member.Get(fresh) is not null)),
        ];
    }

    private static bool AreWithin(object value, bool hasPlaces) => value switch
    {
        string or ValueType or JsonNode => false,
        IDictionary map => AreAmong(map.Values, hasPlaces: false),
        IEnumerable list => AreAmong(list, hasPlaces),
        _ => AreIn(value),
    };

    private static bool AreAmong(IEnumerable entries, bool hasPlaces)
    {
        foreach (object? entry in entries)
            if (entry is null ? !hasPlaces : AreWithin(entry, hasPlaces: false)) return true;
        return false;
    }
}
