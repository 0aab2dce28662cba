using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Kestrom.Engine.Serialize;

namespace Quillmoor.Server.Storage;

/// <summary>
/// Records by id in rising order. An entry can only have changed after it was handed out, so <see cref="Write"/> compares just those
/// with their saved text: a change is never declared and never forgotten.
/// </summary>
internal sealed class SavedMap<T> : SavedPart, IEnumerable<T> where T : class
{
    private readonly Database database;
    private readonly long owner;
    private readonly string part;
    private readonly SortedDictionary<long, Entry> entries = [];
    private readonly HashSet<long> handedOut = [];
    private readonly HashSet<long> removed = [];

    public SavedMap(Database database, long owner, string part)
    {
        (this.database, this.owner, this.part) = (database, owner, part);
        foreach ((long id, string text) in database.Read("SELECT id, data FROM saves WHERE owner = $1 AND part = $2",
                     row => (row.GetInt64(0), row.GetString(1)), owner, part))
        {
            // A record always was an object. What no longer begins as one holds nothing to go on with.
            if (text.StartsWith('{'))
            {
                entries.Add(id, new Entry { Saved = text });
                continue;
            }

            database.Unread.Keep(owner, part, id, text, losses: []);
            removed.Add(id);
        }
    }

    public int Count => entries.Count;
    public IReadOnlyCollection<long> Ids => entries.Keys;

    public T this[long id] => TryGetValue(id, out T? value) ? value : throw new KeyNotFoundException($"{part} {id}");

    public bool Contains(long id) => entries.ContainsKey(id);

    public bool TryGetValue(long id, [MaybeNullWhen(false)] out T value)
    {
        value = entries.TryGetValue(id, out Entry? entry) ? HandOut(id, entry) : null;
        return value is not null;
    }

    /// <summary>The first record that fits. The others are only looked at, so a search among hundreds costs the request's end nothing.</summary>
    public T? Find(Predicate<T> fits)
    {
        foreach ((long id, Entry entry) in entries)
        {
            if (fits(ValueOf(id, entry))) return HandOut(id, entry);
        }
        return null;
    }

    public void Add(long id, T value)
    {
        entries.Add(id, new Entry { Value = value });
        handedOut.Add(id);
    }

    public bool Remove(long id)
    {
        if (!entries.Remove(id, out Entry? entry)) return false;
        handedOut.Remove(id);
        if (entry.Saved is not null) removed.Add(id);
        return true;
    }

    public IEnumerator<T> GetEnumerator()
    {
        foreach ((long id, Entry entry) in entries) yield return HandOut(id, entry);
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public override void Write()
    {
        foreach (long id in removed) database.Run("DELETE FROM saves WHERE owner = $1 AND part = $2 AND id = $3", owner, part, id);
        removed.Clear();
        foreach (long id in handedOut)
        {
            Entry entry = entries[id];
            if (JsonSerializer.SerializeChange(entry.Value!, entry.Saved) is not { } text) continue;
            database.Run("INSERT OR REPLACE INTO saves (owner, part, id, data) VALUES ($1, $2, $3, $4)", owner, part, id, text);
            entry.Saved = text;
        }
        handedOut.Clear();
    }

    private T HandOut(long id, Entry entry)
    {
        handedOut.Add(id);
        return ValueOf(id, entry);
    }

    private T ValueOf(long id, Entry entry) => entry.Value ??= Read(id, entry.Saved!) ?? Salvage(id, entry.Saved!);

    private static T? Read(long id, string text)
    {
        try { return JsonSerializer.Deserialize<T>(text) is { } value && Essentials.AreIn(id, value) ? value : null; }
        catch (Exception error) when (JsonSerializer.IsUnreadable(error)) { return null; }
    }

    /// <summary>What is left is saved with the present request, and read whole from then on.</summary>
    private T Salvage(long id, string text)
    {
        List<string> losses = [];
        T value = JsonSalvage.Read<T>(text, losses) ?? Activator.CreateInstance<T>();
        Essentials.Restore(id, value);
        database.Unread.Keep(owner, part, id, text, losses);
        handedOut.Add(id);
        return value;
    }

    private sealed class Entry
    {
        public string? Saved;
        public T? Value;
    }
}
