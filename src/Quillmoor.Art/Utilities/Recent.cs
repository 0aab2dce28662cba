namespace Quillmoor.Art;

/// <summary>Keeps what was made, up to a number; then the one that was not asked for the longest goes. Safe on any thread.</summary>
internal sealed class Recent<TKey, TValue>(int most, Func<TKey, TValue> make) where TKey : notnull
{
    private readonly OrderedDictionary<TKey, Lazy<TValue>> kept = [];

    public TValue this[TKey key]
    {
        get
        {
            Lazy<TValue>? value;
            lock (kept)
            {
                if (!kept.Remove(key, out value)) value = new(() => make(key));
                if (kept.Count == most) kept.RemoveAt(0);
                kept.Add(key, value);
            }

            return value.Value;
        }
    }

    /// <summary>The same for whoever keeps it himself from now on.</summary>
    public TValue Take(TKey key)
    {
        Lazy<TValue>? value;
        lock (kept) kept.Remove(key, out value);
        return value is null ? make(key) : value.Value;
    }
}
