/*
 * Maps an object's members to a JSON object by name, using the list that RecordMember.AllOf makes
 * once for the type. Reading makes a fresh instance and sets what the text names; writing puts
 * down every member, nulls included. Pruning mends the tree beforehand, with a fresh instance as
 * the measure of what a member holds by default.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Kestrom.Engine.Serialize.Shapes;

/// <summary>An object with the public properties and fields of a type.</summary>
internal sealed class RecordShape(Type type) : JsonShape(type)
{
    private readonly RecordMember[] members = RecordMember.AllOf(type);

    protected override object ReadValue(ref Utf8JsonReader reader)
    {
        if (reader.TokenType != JsonTokenType.StartObject) throw Unreadable.As(Type, ref reader);
        // Needs a constructor without parameters for classes. Members the text doesn't name keep
        // what it gave them.
        object record = Activator.CreateInstance(Type)!;
        int next = 0;
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            RecordMember? member = Find(ref reader, ref next);
            reader.Read();
            // The value of an unknown or read-only member has to be passed over whole, or the
            // names inside it would be taken for members of this record.
            if (member is { CanBeSet: true }) member.Set(record, member.Shape.Read(ref reader));
            else reader.Skip();
        }
        return record;
    }

    protected override void WriteValue(JsonText text, object value)
    {
        text.Enter('{', Type);
        for (int i = 0; i < members.Length; i++)
        {
            if (i > 0) text.Mark(',');
            text.Quoted(members[i].Name);
            text.Mark(':');
            members[i].Shape.Write(text, members[i].Get(value));
        }
        text.Leave('}');
    }

    protected override bool PruneValue(JsonNode value, ICollection<string> losses)
    {
        if (value is not JsonObject parts) return false;
        object fresh = Activator.CreateInstance(Type)!;
        foreach (RecordMember member in members.Where(member => member.CanBeSet))
        {
            object? start = member.Get(fresh);
            if (parts.TryGetPropertyValue(member.Name, out JsonNode? part))
            {
                // Null may stay only where a fresh record has null and the shape knows no empty
                // form, as with int?.
                bool mayBeNull = start is null && member.Shape.Empty is null;
                if (member.Shape.Prune(part, losses) && (part is not null || mayBeNull)) continue;
                losses.Add($"{parts.GetPath()}.{member.Name}");
                // Without its entry the member keeps its default: a text that starts as "x" and is
                // null in the tree will be "x" again.
                parts.Remove(member.Name);
            }

            // Runs for missing members too, so a list that would start as null becomes [].
            if (start is null && member.Shape.Empty is { } empty) parts[member.Name] = JsonNode.Parse(empty);
        }

        return true;
    }

    // Texts mostly name the members in our own order, so the search goes on behind the last one.
    private RecordMember? Find(ref Utf8JsonReader reader, ref int next)
    {
        // With members A, B, C and a text naming A and C, the second search starts at B and finds
        // C at the second try. An unknown name costs one full round and leaves next where it was.
        for (int i = 0; i < members.Length; i++)
        {
            if (next == members.Length) next = 0;
            RecordMember member = members[next++];
            if (reader.ValueTextEquals(member.Utf8Name)) return member;
        }
        return null;
    }
}
