using System.Linq.Expressions;
using System.Reflection;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Kestrom.Engine.Serialize.Shapes;

/// <summary>
/// An object with the public properties and fields of a type. For types that are met often, one compiled method writes them all and one reads any
/// of them.
/// </summary>
internal sealed class RecordShape<T> : JsonShape<T>
{
    private delegate void MemberReader(ref Utf8JsonReader reader, ref T target, int member);

    private static readonly MemberInfo[] Members =
    [
        .. typeof(T).GetProperties(BindingFlags.Public | BindingFlags.Instance)
            .Where(property => property.GetMethod is { IsPublic: true } && property.GetIndexParameters() is []),
        .. typeof(T).GetFields(BindingFlags.Public | BindingFlags.Instance),
    ];

    private static readonly byte[][] Names = [.. Members.Select(m => Encoding.UTF8.GetBytes(m.Name))];
    private static readonly byte[][] WrittenNames =
        [.. Members.Select((member, i) => Encoding.UTF8.GetBytes($"{(i > 0 ? "," : "")}\"{member.Name}\":"))];

    // Most records are only read or only written.
    private static readonly BusyMethod<MemberReader> ReadMember = new(CompileReader);
    private static readonly BusyMethod<Action<JsonText, T>> WriteMembers = new(CompileWriter);

    // Made when first used: a record may hold others of its own type.
    private static readonly Lazy<RecordMember[]> SlowMembers = new(() => [.. Members.Select(RecordMember.Of)]);

    public override T? Read(ref Utf8JsonReader reader)
    {
        if (reader.TokenType == JsonTokenType.Null && default(T) is null) return default;
        if (reader.TokenType != JsonTokenType.StartObject) throw Unreadable.As<T>(ref reader);
        MemberReader? readMember = typeof(T).IsValueType ? ReadMember.Get() : ReadMember.Find();
        T target = Activator.CreateInstance<T>();
        int next = 0;
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            int member = Find(ref reader, next);
            reader.Read();
            if (member < 0)
            {
                reader.Skip();
                continue;
            }
            if (readMember is not null) readMember(ref reader, ref target, member);
            else SlowMembers.Value[member].Read(ref reader, target!);
            next = member + 1;
        }
        return target;
    }

    public override void Write(JsonText text, T value)
    {
        if (value is null)
        {
            text.Null();
            return;
        }
        text.Enter('{', typeof(T));
        if ((typeof(T).IsValueType ? WriteMembers.Get() : WriteMembers.Find()) is { } writeMembers) writeMembers(text, value);
        else WriteSlowly(text, value);
        text.Leave('}');
    }

    public override bool Prune(JsonNode? value, ICollection<string> losses)
    {
        if (value is null) return default(T) is null;
        if (value is not JsonObject members) return false;
        object fresh = Activator.CreateInstance<T>()!;
        foreach (MemberInfo member in Members)
        {
            if (member is PropertyInfo { CanWrite: false } or FieldInfo { IsInitOnly: true }) continue;
            (Type type, object? start) = member is PropertyInfo property
                ? (property.PropertyType, property.GetValue(fresh))
                : (((FieldInfo)member).FieldType, ((FieldInfo)member).GetValue(fresh));
            if (members.TryGetPropertyValue(member.Name, out JsonNode? part))
            {
                bool mayBeNull = start is null && Of(type).Empty is null;
                bool isReadable = member.IsDefined(typeof(HasPlacesAttribute)) ? Of(type).PrunePlaces(part, losses) : Of(type).Prune(part, losses);
                if (isReadable && (part is not null || mayBeNull)) continue;
                losses.Add($"{members.GetPath()}.{member.Name}");
                members.Remove(member.Name);
            }

            if (start is null && Of(type).Empty is { } empty) members[member.Name] = JsonNode.Parse(empty);
        }

        return true;
    }

    private static void WriteSlowly(JsonText text, object value)
    {
        RecordMember[] members = SlowMembers.Value;
        for (int i = 0; i < members.Length; i++)
        {
            text.Name(WrittenNames[i]);
            members[i].Write(text, value);
        }
    }

    // Texts mostly name the members in our own order, so the search starts behind the last one.
    private static int Find(ref Utf8JsonReader reader, int next)
    {
        for (int i = next; i < Names.Length; i++)
        {
            if (reader.ValueTextEquals(Names[i])) return i;
        }
        for (int i = 0; i < next; i++)
        {
            if (reader.ValueTextEquals(Names[i])) return i;
        }
        return -1;
    }

    private static MemberReader CompileReader()
    {
        ParameterExpression reader = Expression.Parameter(typeof(Utf8JsonReader).MakeByRefType());
        ParameterExpression target = Expression.Parameter(typeof(T).MakeByRefType());
        ParameterExpression index = Expression.Parameter(typeof(int));
        List<SwitchCase> cases = [];
        for (int i = 0; i < Members.Length; i++)
        {
            Expression skip = Expression.Call(reader, nameof(Utf8JsonReader.Skip), null);
            MemberExpression member = Expression.MakeMemberAccess(target, Members[i]);
            bool settable = Members[i] is PropertyInfo { CanWrite: true } or FieldInfo { IsInitOnly: false };
            Expression read = settable ? Expression.Assign(member, Expression.Call(ShapeOf(member), nameof(Read), null, reader)) : skip;
            cases.Add(Expression.SwitchCase(Expression.Block(typeof(void), read), Expression.Constant(i)));
        }
        Expression body = cases.Count > 0 ? Expression.Switch(index, [.. cases]) : Expression.Empty();
        return Expression.Lambda<MemberReader>(body, reader, target, index).Compile();
    }

    private static Action<JsonText, T> CompileWriter()
    {
        ParameterExpression text = Expression.Parameter(typeof(JsonText));
        ParameterExpression value = Expression.Parameter(typeof(T));
        List<Expression> steps = [Expression.Empty()];
        for (int i = 0; i < Members.Length; i++)
        {
            MemberExpression member = Expression.MakeMemberAccess(value, Members[i]);
            steps.Add(Expression.Call(text, nameof(JsonText.Name), null, Expression.Constant(WrittenNames[i])));
            steps.Add(Expression.Call(ShapeOf(member), nameof(Write), null, text, member));
        }
        return Expression.Lambda<Action<JsonText, T>>(Expression.Block(steps), text, value).Compile();
    }

    private static ConstantExpression ShapeOf(MemberExpression member) => Expression.Constant(Of(member.Type));
}
