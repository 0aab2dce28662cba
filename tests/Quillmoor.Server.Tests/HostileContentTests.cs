/*
 * Sends malformed or implausible content to each operation that takes content and collects all
 * faults before failing. Attacks lists the substitutions, Contents applies them to the content
 * type of an operation, and Build makes the JSON by reflection. After each request the test looks
 * at the status, at whether malformed content was accepted, and at a snapshot of the saved game
 * taken just before. An attack that finds nothing to replace in a type is skipped.
 */
using System.Collections;
using System.Text.Json.Nodes;

namespace Quillmoor.Server.Tests;

/// <summary>Walks the table of operations, so a new one is attacked without anybody adding it here.</summary>
public sealed class HostileContentTests : RealmTest
{
    /// <summary>
    /// Stands in for half a surrogate pair, which the JSON writer would not put out as it is. It is
    /// swapped for the raw escape once the text is finished.
    /// </summary>
    private const string LoneSurrogate = "LONE-SURROGATE";

    /// <param name="Replace">What stands in a request instead of a value of a type; null leaves an ordinary one.</param>
    /// <param name="IsMalformed">No operation may take it, not even without effect.</param>
    private sealed record Attack(string Name, Func<Type, JsonNode?> Replace, bool IsMalformed = false);

    [Fact]
    public async Task No_operation_breaks_or_changes_anything_on_hostile_content()
    {
        using TestClient other = await new TestClient(server.Address).Login("local:other");
        // A real hero id that belongs to somebody else, so a check for mere existence would not be
        // enough to refuse it.
        long foreignHero = (await other.Call<AccountInfo>("/account/retrieve")).HeroInventory.Values.First().InstanceID;
        List<string> faults = [], sent = [];
        foreach (Operation operation in OperationTable.Find(Realm).Values.Where(operation => operation.ContentType is not null))
        {
            foreach ((string name, string content, bool isMalformed) in Contents(operation.ContentType!, Attacks(Heroes[0], foreignHero)))
            {
                // Taken anew for each request, so that a change is blamed on the content that
                // caused it.
                string before = Snapshot();
                TestClient.Reply reply = await client.SendJson(operation.Path, content);
                // The first match wins: a server error, then malformed content that was accepted,
                // then a changed snapshot. Well-formed but implausible content may succeed as long
                // as nothing changes.
                string? fault = reply.Status >= 500 ? $"answers {reply.Status}"
                    : reply.Failure is null && isMalformed ? "is taken"
                    : Snapshot() != before ? "changes the saved game"
                    : null;
                if (fault is not null) faults.Add($"{operation.Path} with {name} {fault}");
                sent.Add($"{operation.Path} with {name}");
            }
        }

        Assert.True(faults.Count == 0, string.Join('\n', faults));
        // Guards against a walk that finds no operations and so passes without testing anything.
        Assert.Contains("/mainquest/updatedialogstatus with overlong lists", sent);
    }

    private static Attack[] Attacks(long ownHero, long foreignHero) =>
    [
        new("negative numbers", type => IsNumber(type) ? -1_000_000 : null),
        new("huge numbers", type => IsNumber(type) ? int.MaxValue : null),
        new("foreign ids", type => type == typeof(long) ? foreignHero : null),
        new("repeated ids", type => ElementOf(type) == typeof(long) ? new JsonArray(ownHero, ownHero) : null),
        new("unknown choices", type => type.IsEnum ? 9999 : null, IsMalformed: true),
        new("overlong texts", type => type == typeof(string) ? new string('x', 300_000) : null, IsMalformed: true),
        new("broken texts", type => type == typeof(string) ? LoneSurrogate : null, IsMalformed: true),
        new("overlong lists", type => ElementOf(type) is { } element ? LongList(element) : null, IsMalformed: true),
    ];

    private static IEnumerable<(string Name, string Content, bool IsMalformed)> Contents(Type record, Attack[] attacks)
    {
        // A value type cannot be null, so this case is only made for classes.
        if (!record.IsValueType) yield return ("no content", "null", true);
        JsonObject nulls = [];
        // Sets all reference members to null at once and leaves the value members out.
        foreach ((string name, _) in MembersOf(record).Where(member => !member.Type.IsValueType)) nulls[name] = null;
        if (nulls.Count > 0) yield return ("nulls", nulls.ToJsonString(), false);
        string ordinary = Build(record, _ => null)!.ToJsonString();
        foreach (Attack attack in attacks)
        {
            string content = Build(record, attack.Replace)!.ToJsonString();
            // Equal text means the type has no member this attack applies to, for example no enum
            // for the unknown choices.
            if (content != ordinary) yield return (attack.Name, content.Replace(LoneSurrogate, @"\ud800"), attack.IsMalformed);
        }
    }

    private static JsonNode? Build(Type type, Func<Type, JsonNode?> replace)
    {
        // Asked before anything else and at each level, so a list can be replaced whole or, if
        // not, have its single element replaced.
        if (replace(type) is { } hostile) return hostile;
        if (type == typeof(string)) return "";
        if (type == typeof(bool)) return false;
        // Covers numbers and enums alike; bool has to be handled earlier because JSON keeps false
        // apart from 0.
        if (type.IsValueType) return 0;
        if (ElementOf(type) is { } element) return new JsonArray(Build(element, replace));
        if (type.IsAssignableTo(typeof(IDictionary))) return new JsonObject { ["1"] = Build(type.GenericTypeArguments[1], replace) };
        return new JsonObject(MembersOf(type).Select(member => KeyValuePair.Create(member.Name, Build(member.Type, replace))));
    }

    /// <summary>
    /// A new node is built for each entry, because a JsonNode can have only one parent. Elements of
    /// reference types are null, which keeps the text short.
    /// </summary>
    private static JsonArray LongList(Type element) =>
        [.. Enumerable.Range(0, 60_000).Select(_ => element.IsValueType ? Build(element, _ => null) : null)];

    /// <summary>
    /// Strings and value types count as having no members, so Contents and Build do not look inside
    /// them.
    /// </summary>
    private static IEnumerable<(string Name, Type Type)> MembersOf(Type record) => record == typeof(string) || record.IsValueType
        ? []
        : record.GetFields().Where(field => !field.IsStatic).Select(field => (field.Name, field.FieldType))
            .Concat(record.GetProperties().Where(property => property.CanWrite).Select(property => (property.Name, property.PropertyType)));

    /// <summary>
    /// Arrays name their element type directly, while a list gives it as its generic argument.
    /// Anything else yields null.
    /// </summary>
    private static Type? ElementOf(Type type) => type.IsAssignableTo(typeof(IList)) ? type.GetElementType() ?? type.GenericTypeArguments[0] : null;

    private static bool IsNumber(Type type) => type == typeof(int) || type == typeof(long) || type == typeof(float);
}
