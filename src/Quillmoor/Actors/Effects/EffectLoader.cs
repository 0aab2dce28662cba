namespace Quillmoor;

/// <summary>Keeps the effect templates of one owner, so that showing an effect never has to load it.</summary>
public sealed class EffectLoader
{
    private readonly Dictionary<string, Func<SceneObject>> effectResourceList = new(StringComparer.Ordinal);

    private static PrefabResourceManager Prefabs => Game.PrefabResourceManager;

    public static string GetPrefabName(string pathName) => pathName[(pathName.LastIndexOf('/') + 1)..];

    public IEnumerator<Wait> LoadEffect(string? pathName)
    {
        if (pathName is null || !IsMissing(pathName)) yield break;
        string name = GetPrefabName(pathName);
        AssetResource loaded = new();
        yield return Wait.For(Prefabs.GetPrefab<Func<SceneObject>>(name, name, loaded));
        if (loaded.Asset is Func<SceneObject> template && !effectResourceList.TryAdd(pathName, template)) Prefabs.UnloadPrefab(name);
    }

    /// <summary>All at once: each is a few bytes, and one after the other they would hold their owner up by a frame apiece.</summary>
    /// <param name="runner">The loads end with it.</param>
    public IEnumerator<Wait> LoadEffects(SceneComponent runner, IEnumerable<string?> pathNames)
    {
        List<FrameTask>? loads = null;
        foreach (string? pathName in pathNames)
            if (pathName is not null && IsMissing(pathName) && !TakeLoaded(pathName)) (loads ??= []).Add(runner.RunPausing(LoadEffect(pathName)));
        foreach (FrameTask load in loads ?? []) yield return Wait.ForOutcome(load);
    }

    /// <summary>A new instance without a parent; null for an effect that was not loaded.</summary>
    public SceneObject? GetEffect(string pathName)
    {
        if (effectResourceList.TryGetValue(pathName, out Func<SceneObject>? template)) return Scene.Build(template);
        LoggerQM.Log("Failed to find EffectLoader.GetEffect:" + pathName);
        return null;
    }

    /// <summary>The same, but one that was parked in the <see cref="EffectCache"/> is used again.</summary>
    public SceneObject? GetCachedEffect(string pathName) =>
        GetEffectBaseSource(pathName) is { } template ? Game.EffectCache.GetNewInstance(pathName, template) : null;

    /// <summary>The template itself, for <see cref="Scene.Build"/>.</summary>
    public Func<SceneObject>? GetEffectBaseSource(string pathName)
    {
        if (effectResourceList.TryGetValue(pathName, out Func<SceneObject>? template)) return template;
        LoggerQM.Log("Failed to find EffectLoader.GetEffectBaseSource:" + pathName);
        return null;
    }

    public void UnloadEffects()
    {
        if (GameInstance.Exists)
            foreach (string pathName in effectResourceList.Keys) Prefabs.UnloadPrefab(GetPrefabName(pathName));
        effectResourceList.Clear();
    }

    private bool IsMissing(string pathName) => !CommonCalculator.IsEmptyOrNoneString(pathName) && !effectResourceList.ContainsKey(pathName);

    private bool TakeLoaded(string pathName)
    {
        string name = GetPrefabName(pathName);
        if (Prefabs.TakeLoaded<Func<SceneObject>>(name, name) is not { } template) return false;
        effectResourceList.Add(pathName, template);
        return true;
    }
}
