namespace Quillmoor;

/// <summary>Bundles in memory, each as long as somebody uses it.</summary>
public sealed class AssetResourceCache
{
    private readonly Dictionary<string, Entry> entries = new(StringComparer.Ordinal);

    private sealed class Entry(Bundle bundle)
    {
        public readonly Bundle Bundle = bundle;
        public int Counter;
    }

    public void Add(string bundleName, Bundle bundle) => entries.TryAdd(bundleName, new(bundle));

    /// <summary>Counts no use.</summary>
    public Bundle? Find(string bundleName) => entries.GetValueOrDefault(bundleName)?.Bundle;

    /// <summary>Counts one use.</summary>
    public Bundle? Get(string bundleName)
    {
        if (!entries.TryGetValue(bundleName, out Entry? entry)) return null;
        entry.Counter++;
        return entry.Bundle;
    }

    /// <summary>Gives uses back. With the last one the bundle's assets go.</summary>
    public void Remove(string bundleName, int count)
    {
        if (!entries.TryGetValue(bundleName, out Entry? entry) || (entry.Counter -= count) > 0) return;
        entries.Remove(bundleName);
        entry.Bundle.Release();
    }

    /// <summary>Logs each bundle with its uses, to find who forgot to give one back.</summary>
    public void DumpAllResourcesName()
    {
        foreach ((string name, Entry entry) in entries.OrderBy(pair => pair.Key, StringComparer.Ordinal)) Log.Info($"{name}: {entry.Counter}");
    }

    public void RemoveAll()
    {
        foreach (Entry entry in entries.Values) entry.Bundle.Release();
        entries.Clear();
    }
}
