namespace Quillmoor;

/// <summary>
/// Opens bundles and counts who uses them. A missing or damaged one is logged once and leaves the asker's resource empty,
/// so nobody waits for it in vain.
/// </summary>
public sealed class AssetResourceLoader
{
    private readonly AssetResourceCache cache = new();
    private readonly HashSet<string> loadingBundles = new(StringComparer.Ordinal);

    /// <summary>Makes a bundle that was not downloaded; the program's own art answers here while bundles are switched off.</summary>
    public static Func<string, Bundle?> BuiltIn { get; set; } = _ => null;

    /// <summary>Something that was asked for is missing or damaged. Each start compares all files with their list, and fetches such anew.</summary>
    public bool HasLostData { get; private set; }

    public static string GetAssetPathName(string bundleName) => Path.Combine(Host.Current.DataFolder, bundleName);

    /// <summary>Fills the resource with a bundle and counts one use of it.</summary>
    /// <param name="checkNull">A missing bundle is worth a line in the log.</param>
    public IEnumerator<Wait> LoadAllAssets(AssetBundleResource resource, string bundleName, bool checkNull)
    {
        yield return Wait.Until(() => !loadingBundles.Contains(bundleName));
        Bundle? bundle = cache.Get(bundleName);
        if (bundle is null)
        {
            loadingBundles.Add(bundleName);
            try
            {
                Task<Bundle?> reading = Workers.Run(() => Open(bundleName));
                yield return Wait.Until(() => reading.IsCompleted);
                if (reading is { IsCompletedSuccessfully: true, Result: { } read })
                {
                    cache.Add(bundleName, read);
                    bundle = cache.Get(bundleName);
                }
                else if (reading.Exception?.InnerException is { } problem)
                {
                    HasLostData = true;
                    Log.Once($"Cannot load AssetBundle : {bundleName} ({problem.Message})");
                }
                else if (checkNull)
                {
                    HasLostData = true;
                    Log.Once("No such AssetBundle : " + bundleName);
                }
            }
            finally
            {
                loadingBundles.Remove(bundleName);
            }
        }

        resource.BundleName = bundleName;
        resource.Bundle = bundle;
    }

    /// <summary>
    /// Fills the resource with one asset and counts one use of its bundle; a load that fails or is stopped counts none.
    /// Pictures and templates are made beside the frames, once, however many ask for them.
    /// </summary>
    public IEnumerator<Wait> LoadAsset<T>(AssetResource resource, string assetName, string bundleName) where T : class
    {
        if (TakeLoaded<T>(assetName, bundleName) is { } loaded)
        {
            resource.Asset = loaded;
            yield break;
        }

        AssetBundleResource all = new();
        yield return Wait.For(LoadAllAssets(all, bundleName, checkNull: true));
        if (all.Bundle is not { } bundle) yield break;
        T? asset = null;
        try
        {
            if (typeof(T) == typeof(Texture) || typeof(T) == typeof(Func<SceneObject>))
            {
                Task<T?> making = bundle.GetSoon<T>(assetName);
                yield return Wait.Until(() => making.IsCompleted);
            }

            asset = bundle.Get<T>(assetName);
            if (asset is null) Log.Once($"No such asset! {assetName}");
            else resource.Asset = asset;
        }
        finally
        {
            if (asset is null) UnloadAsset(bundleName);
        }
    }

    /// <summary>An asset that is in use already, with one more use counted. Guests come all day, and most of what they need is there.</summary>
    public T? TakeLoaded<T>(string assetName, string bundleName) where T : class
    {
        T? asset = cache.Find(bundleName)?.FindMade<T>(assetName);
        if (asset is not null) cache.Get(bundleName);
        return asset;
    }

    public void UnloadAsset(string bundleName, int count = 1) => cache.Remove(bundleName, count);

    public void RemoveAllCache() => cache.RemoveAll();

    public void DumpAllResourcesName() => cache.DumpAllResourcesName();

    private static Bundle? Open(string bundleName)
    {
        if (!ResourceManager.LoadThroughAssetBundle) return BuiltIn(bundleName);
        string path = GetAssetPathName(bundleName);
        if (!File.Exists(path)) return null;
        using FileStream file = File.OpenRead(path);
        return Bundle.Read(bundleName, file);
    }
}
