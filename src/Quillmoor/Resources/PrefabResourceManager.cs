namespace Quillmoor;

/// <summary>Templates of levels, bodies, effects and atlases.</summary>
public sealed class PrefabResourceManager
{
    /// <summary>The asset of a template's bundle; use <see cref="Templates"/> or the asset's own type to make things from it.</summary>
    public IEnumerator<Wait> GetPrefab<T>(string prefabName, string assetName, AssetResource container) where T : class =>
        Game.AssetResourceLoader.LoadAsset<T>(container, assetName, ResourceManager.GetPrefabAssetName(prefabName));

    /// <summary>The same at once, if it is loaded already.</summary>
    public T? TakeLoaded<T>(string prefabName, string assetName) where T : class =>
        Game.AssetResourceLoader.TakeLoaded<T>(assetName, ResourceManager.GetPrefabAssetName(prefabName));

    public void UnloadPrefab(string prefabName) => Game.AssetResourceLoader.UnloadAsset(ResourceManager.GetPrefabAssetName(prefabName));
}
