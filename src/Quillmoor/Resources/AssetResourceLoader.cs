namespace Quillmoor;

/// <summary>
/// Opens bundles and counts who uses them. A missing or damaged one is logged once and leaves the asker's resource empty, so nobody waits for it in vain.
/// </summary>
public sealed class AssetResourceLoader
{
    private readonly AssetResourceCache cache = new();
    private readonly HashSet<string> loadingBundles = new(StringComparer.Ordinal);

    /// <summary>Makes a bundle that was not downloaded; the program's own art answers here while bundles are switched off.</summary>
    public static Func<string, Bundle?> BuiltIn { get; set; } = _ => null;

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
                Task<Bundle?> reading = Task.Run(() => Open(bundleName));
                yield return Wait.Until(() => reading.IsCompleted);
                if (reading is { IsCompletedSuccessfully: true, Result: { } read })
                {
                    cache.Add(bundleName, read);
                    bundle = cache.Get(bundleName);
                }
                else if (reading.Exception?.InnerException is { } problem)
                {
                    Log.Once($"Cannot load AssetBundle : {bundleName} ({problem.Message})");
                }
                else if (checkNull)
                {
                    Log.Once("No such AssetBundle : " + bundleName);
                }
            }
            finally
            {
                loadingBundles.Remove(bundleName);
            }
        }

        (resource.BundleName, resource.Bundle) = (bundleName, bundle);
    }

    /// <summary>Fills the resource with one asset and counts one use of its bundle. Pictures and sounds are made beside the frames.</summary>
    public IEnumerator<Wait> LoadAsset<T>(AssetResource resource, string assetName, string bundleName) where T : class
    {
        AssetBundleResource all = new();
        yield return Wait.For(LoadAllAssets(all, bundleName, checkNull: true));
        if (all.Bundle is not { } bundle) yield break;
        if (typeof(T) == typeof(Texture) || typeof(T) == typeof(SoundClip))
        {
            Task<T?> making = Task.Run(() => bundle.Get<T>(assetName));
            yield return Wait.Until(() => making.IsCompleted);
            resource.Asset = making.IsCompletedSuccessfully ? making.Result : null;
        }
        else
        {
            resource.Asset = bundle.Get<T>(assetName);
        }

        if (resource.Asset is not null) yield break;
        Log.Once($"No such asset! {assetName}");
        UnloadAsset(bundleName);
    }

    public void UnloadAsset(string bundleName, int count = 1) => cache.Remove(bundleName, count);

    public void RemoveAllCache() => cache.RemoveAll();

    private static Bundle? Open(string bundleName)
    {
        if (!ResourceManager.LoadThroughAssetBundle) return BuiltIn(bundleName);
        string path = GetAssetPathName(bundleName);
        if (!File.Exists(path)) return null;
        using FileStream file = File.OpenRead(path);
        return Bundle.Read(bundleName, file);
    }
}
