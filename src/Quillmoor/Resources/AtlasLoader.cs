namespace Quillmoor;

/// <summary>Brings the interface's atlases into memory. An event's that is missing is logged and holds nobody up.</summary>
public sealed class AtlasLoader
{
    private readonly Dictionary<string, (Atlas Atlas, string Variant)> atlasAssetsMap = new(StringComparer.Ordinal);
    private readonly EventAtlasManager eventAtlasManager;

    public AtlasLoader() => eventAtlasManager = new(this);

    public static event Action? OnUIAssetLoadDone;

    /// <summary>The atlases are there; before that only the title's windows can be shown.</summary>
    public static bool IsUiReady => GameInstance.Exists && Game.GlobalObjects?.ResourceManager is { AtlasLoader.UIAssetLoadDone: true };

    public bool UIAssetLoadDone { get; private set; }

    public Atlas? GetAtlas(string name) => atlasAssetsMap.GetValueOrDefault(name).Atlas;

    public IEnumerator<Wait> LoadAtlasAssetsCoroutine()
    {
        UIAssetLoadDone = false;
        foreach (AtlasAssetSpec row in Game.AtlasSpec.GetAllList())
        {
            if (row.IsSynopOnly || !row.LoadByDefault && !EventAtlasManager.NeedToLoad(row)) continue;
            yield return Wait.For(LoadAtlasPrefab(row.UniqueName!));
            if (row.LoadByDefault && GetAtlas(row.UniqueName!) is null)
                throw new InvalidOperationException($"The atlas {row.UniqueName} is missing.");
            MainUiConnector.Instance.LoadingScreen.AddCurrentLoadingValue(2);
        }

        UIAssetLoadDone = true;
        OnUIAssetLoadDone?.Invoke();
    }

    /// <summary>The synopsis may run before the game's tables are loaded, so this reads its table itself.</summary>
    public IEnumerator<Wait> LoadAtlasAssetsForSynopsisCoroutine()
    {
        AtlasAssetSpecManager table = new();
        foreach (AtlasAssetSpec row in table.GetAllList())
            if (row.IsSynopOnly) yield return Wait.For(Load(row.UniqueName!, table));
    }

    /// <summary>Loads the variant of the player's language, unless the atlas is there already.</summary>
    public IEnumerator<Wait> LoadAtlasPrefab(string name) => Load(name, Game.AtlasSpec);

    /// <summary>Its sprites vanish; an event that returns finds it loaded anew.</summary>
    public void UnloadAtlas(string name)
    {
        if (!atlasAssetsMap.Remove(name, out (Atlas Atlas, string Variant) held)) return;
        Atlases.Remove(held.Atlas);
        Game.PrefabResourceManager.UnloadPrefab(held.Variant);
    }

    /// <summary>Loads the atlases of events that run now and gives back the others.</summary>
    public FrameTask ReloadEventAtlas(Action? callback) => eventAtlasManager.ReloadEventAtlas(callback);

    private IEnumerator<Wait> Load(string name, AtlasAssetSpecManager table)
    {
        if (atlasAssetsMap.ContainsKey(name)) yield break;
        string variant = table.GetAtlasName(name);
        PrefabContainer loaded = new();
        yield return Wait.For(Game.PrefabResourceManager.GetPrefab<Atlas>(variant, variant, loaded));
        if (loaded.Prefab is not Atlas atlas) yield break;

        // Another task may have loaded it meanwhile.
        if (atlasAssetsMap.TryAdd(name, (atlas, variant))) Atlases.Add(atlas);
        else Game.PrefabResourceManager.UnloadPrefab(variant);
    }
}
