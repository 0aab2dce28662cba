namespace Quillmoor;

/// <summary>Keeps the effect templates of one owner, so that showing an effect never has to load it.</summary>
public sealed class EffectLoader
{
    private readonly Dictionary<string, Func<SceneObject>> effectResourceList = new(StringComparer.Ordinal);

    private static PrefabResourceManager Prefabs => GameInstance.Instance.PrefabResourceManager;

    public static string GetPrefabName(string pathName) => pathName[(pathName.LastIndexOf('/') + 1)..];

    public IEnumerator<Wait> LoadEffect(string? pathName)
    {
        if (string.IsNullOrEmpty(pathName) || pathName.Equals("none", StringComparison.OrdinalIgnoreCase)) yield break;
        if (effectResourceList.ContainsKey(pathName)) yield break;
        string name = GetPrefabName(pathName);
        AssetResource loaded = new();
        yield return Wait.For(Prefabs.GetPrefab<Func<SceneObject>>(name, name, loaded));
        if (loaded.Asset is Func<SceneObject> template && !effectResourceList.TryAdd(pathName, template)) Prefabs.UnloadPrefab(name);
    }

    /// <summary>A new instance without a parent; null for an effect that was not loaded.</summary>
    public SceneObject? GetEffect(string pathName)
    {
        if (effectResourceList.TryGetValue(pathName, out Func<SceneObject>? template)) return Scene.Build(template);
        LoggerQM.Log("Failed to find EffectLoader.GetEffect:" + pathName);
        return null;
    }

    public void UnloadEffects()
    {
        foreach (string pathName in effectResourceList.Keys) Prefabs.UnloadPrefab(GetPrefabName(pathName));
        effectResourceList.Clear();
    }
}
