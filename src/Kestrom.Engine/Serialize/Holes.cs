using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json.Nodes;

namespace Kestrom.Engine.Serialize;

/// <summary>
/// Finds null where nobody expects it: in a member that a new record has filled, or among the entries of a list or a map. Reading takes no offence
/// at that; who works with the record will.
/// </summary>
public static class Holes
{
    private static readonly ConcurrentDictionary<Type, Member[]> Known = new();

    /// <summary>Also in records within the record.</summary>
    public static bool AreIn(object record) => Array.Exists(Known.GetOrAdd(record.GetType(), MembersOf), member => member.HasHoles(record));

    private static Member[] MembersOf(Type type)
    {
        object fresh = Activator.CreateInstance(type)!;
        IEnumerable<Member> properties = type.GetProperties().Where(property => property.CanWrite && property.GetIndexParameters() is [])
            .Select(property => new Member(property, property.PropertyType, property.GetValue, fresh));
        IEnumerable<Member> fields = type.GetFields(BindingFlags.Public | BindingFlags.Instance)
            .Select(field => new Member(field, field.FieldType, field.GetValue, fresh));
        return [.. properties.Concat(fields).Where(member => member.CanHaveHoles)];
    }

    private sealed class Member(MemberInfo member, Type type, Func<object, object?> read, object fresh)
    {
        private readonly bool isFilled = read(fresh) is not null, hasPlaces = member.IsDefined(typeof(HasPlacesAttribute));

        public bool CanHaveHoles => !type.IsValueType && (isFilled || type != typeof(string));

        public bool HasHoles(object record) => read(record) is { } value ? AreWithin(value, hasPlaces) : isFilled;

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
}
