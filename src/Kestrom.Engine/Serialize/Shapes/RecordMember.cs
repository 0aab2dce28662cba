/*
 * Gives RecordShape one way to read, set and name a member, be it a property or a field, by
 * reflection.
 */
using System.Reflection;
using System.Text;

namespace Kestrom.Engine.Serialize.Shapes;

/// <summary>One public property or field of a type.</summary>
internal sealed class RecordMember(MemberInfo member, Type type)
{
    public string Name => member.Name;

    public Type Type => type;

    /// <summary>
    /// Encoded once, so that names can be compared with the reader's bytes without making strings.
    /// </summary>
    public byte[] Utf8Name { get; } = Encoding.UTF8.GetBytes(member.Name);

    /// <summary>
    /// Members that can't be set are still written. A private or init setter counts as one that can
    /// be used.
    /// </summary>
    public bool CanBeSet { get; } = member is PropertyInfo { CanWrite: true } or FieldInfo { IsInitOnly: false };

    /// <summary>
    /// Such a member gets a list shape of its own, as the one from Of is shared by all users of the
    /// type.
    /// </summary>
    public bool HasPlaces { get; } = member.IsDefined(typeof(HasPlacesAttribute));

    /// <summary>Made when first used: a record may hold others of its own type.</summary>
    public JsonShape Shape => field ??= HasPlaces ? new ListShape(type) { HasPlaces = true } : JsonShape.Of(type);

    /// <summary>
    /// Properties come before fields, and this order is the order in the written text. Indexers and
    /// properties without a public getter are left out.
    /// </summary>
    public static RecordMember[] AllOf(Type record) =>
    [
        .. record.GetProperties(BindingFlags.Public | BindingFlags.Instance)
            .Where(property => property.GetMethod is { IsPublic: true } && property.GetIndexParameters() is [])
            .Select(property => new RecordMember(property, property.PropertyType)),
        .. record.GetFields(BindingFlags.Public | BindingFlags.Instance).Select(field => new RecordMember(field, field.FieldType)),
    ];

    public object? Get(object record) => member is FieldInfo field ? field.GetValue(record) : ((PropertyInfo)member).GetValue(record);

    public void Set(object record, object? value)
    {
        // A struct arrives boxed, and the change is made inside that box.
        if (member is FieldInfo field) field.SetValue(record, value);
        else ((PropertyInfo)member).SetValue(record, value);
    }
}
