using System.Collections.Concurrent;

namespace Hearth;

/// <summary>One recipe or sample of a bundle.</summary>
public sealed record BundleEntry(string Kind, string Name, byte[] Data);

/// <summary>
/// A versioned container of named recipes and samples. An asset is made from its entry by the maker of its kind when it is first
/// asked for, and kept. Any thread may ask.
/// </summary>
public sealed class Bundle
{
    public const int Version = 1;
    private static readonly byte[] Mark = "HRTH"u8.ToArray();
    private static readonly Dictionary<string, Func<BundleEntry, object?>> Makers = new(StringComparer.Ordinal);
    private readonly ConcurrentDictionary<(Type, string), Task> made = [];

    public Bundle(string name, IEnumerable<BundleEntry> entries) => (Name, Entries) = (name, [.. entries]);

    public string Name { get; }

    public IReadOnlyList<BundleEntry> Entries { get; }

    /// <summary>Says how assets of a kind are made.</summary>
    public static void MakeBy(string kind, Func<BundleEntry, object?> maker) => Makers[kind] = maker;

    /// <summary>An asset by its exact name; null if the bundle has none of that type, or if it can't be made (logged once).</summary>
    public T? Get<T>(string name) where T : class => Order<T>(name, task => task.RunSynchronously(TaskScheduler.Default)).Result;

    /// <summary>The same, made by a worker. All who ask for one asset share one task.</summary>
    public Task<T?> GetSoon<T>(string name) where T : class => Order<T>(name, task => task.Start(Workers.Scheduler));

    /// <summary>The asset if somebody has had it made already.</summary>
    public T? FindMade<T>(string name) where T : class =>
        made.TryGetValue((typeof(T), name), out Task? order) && order.IsCompletedSuccessfully ? ((Task<T?>)order).Result : null;

    /// <summary>All assets of a type, in the order of the bundle.</summary>
    public IEnumerable<T> GetAll<T>() where T : class => Entries.Select(entry => Get<T>(entry.Name)).OfType<T>().Distinct();

    /// <summary>Frees the textures that were made from it. Whoever still shows one shows nothing.</summary>
    public void Release()
    {
        foreach (Task<Texture?> texture in made.Values.OfType<Task<Texture?>>())
            if (texture.IsCompletedSuccessfully) texture.Result?.Release();
        made.Clear();
    }

    public void Write(Stream to)
    {
        using BinaryWriter writer = new(to, System.Text.Encoding.UTF8, leaveOpen: true);
        writer.Write(Mark);
        writer.Write(Version);
        writer.Write(Entries.Count);
        foreach (BundleEntry entry in Entries)
        {
            writer.Write(entry.Kind);
            writer.Write(entry.Name);
            writer.Write(entry.Data.Length);
            writer.Write(entry.Data);
        }
    }

    /// <summary>Throws <see cref="InvalidDataException"/> for anything but a whole bundle.</summary>
    public static Bundle Read(string name, Stream from)
    {
        using BinaryReader reader = new(from, System.Text.Encoding.UTF8, leaveOpen: true);
        try
        {
            if (!reader.ReadBytes(Mark.Length).AsSpan().SequenceEqual(Mark)) throw new InvalidDataException($"'{name}' is no bundle.");
            int version = reader.ReadInt32();
            if (version != Version) throw new InvalidDataException($"The bundle '{name}' has version {version}, not {Version}.");
            int count = reader.ReadInt32();
            List<BundleEntry> entries = [];
            for (int i = 0; i < count; i++)
            {
                string kind = reader.ReadString(), entry = reader.ReadString();
                int length = reader.ReadInt32();
                // A damaged length may ask for more memory than there is.
                if (length < 0 || length > from.Length - from.Position) throw new EndOfStreamException();
                byte[] data = reader.ReadBytes(length);
                entries.Add(new(kind, entry, data));
            }

            return new(name, entries);
        }
        catch (Exception error) when (error is EndOfStreamException or FormatException)
        {
            throw new InvalidDataException($"The bundle '{name}' is damaged.", error);
        }
    }

    private Task<T?> Order<T>(string name, Action<Task> start) where T : class
    {
        if (made.TryGetValue((typeof(T), name), out Task? known)) return (Task<T?>)known;
        Task<T?> fresh = new(() => Make<T>(name), Workers.Options), order = (Task<T?>)made.GetOrAdd((typeof(T), name), fresh);
        if (order == fresh) start(order);
        return order;
    }

    private T? Make<T>(string name) where T : class => Entries.Where(entry => entry.Name == name).Select(Make).OfType<T>().FirstOrDefault();

    private static object? Make(BundleEntry entry)
    {
        if (!Makers.TryGetValue(entry.Kind, out Func<BundleEntry, object?>? maker))
        {
            Log.Once($"Nobody makes assets of the kind '{entry.Kind}'.");
            return null;
        }

        try
        {
            return maker(entry);
        }
        catch (Exception error)
        {
            Log.Once($"The asset '{entry.Name}' can't be made: {error.Message}");
            return null;
        }
    }
}
