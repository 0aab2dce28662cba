namespace Quillmoor.Server.Storage;

/// <summary>
/// What is saved for one owner: a player, or the server itself. Parts are read when they are first asked for and written back by
/// <see cref="Write"/> when they changed, so whoever works with them only changes the objects.
/// </summary>
internal sealed class SaveBook(Database database, long owner)
{
    private readonly Dictionary<string, SavedPart> parts = [];

    /// <summary>The part's one record, made anew when nothing is saved.</summary>
    public T Record<T>(string part) where T : class, new()
    {
        SavedMap<T> map = Map<T>(part);
        if (!map.TryGetValue(0, out T? record)) map.Add(0, record = new T());
        return record;
    }

    /// <summary>The part's records by id, each saved for itself.</summary>
    public SavedMap<T> Map<T>(string part) where T : class
    {
        if (!parts.TryGetValue(part, out SavedPart? found)) parts.Add(part, found = new SavedMap<T>(database, owner, part));
        return (SavedMap<T>)found;
    }

    /// <summary>Writes what changed since the last call; belongs into a transaction.</summary>
    public void Write()
    {
        foreach (SavedPart part in parts.Values) part.Write();
    }
}
