namespace Quillmoor;

/// <summary>Brings the interface's atlases into memory, and those of running events.</summary>
public sealed class AtlasLoader
{
    private readonly Dictionary<string, Atlas> atlasAssetsMap = new(StringComparer.Ordinal);

    public static event Action? OnUIAssetLoadDone;

    /// <summary>The atlases are there; before that only the title's windows can be shown.</summary>
    public static bool IsUiReady => GameInstance.Exists && GameInstance.Instance.GlobalObjects?.ResourceManager is { AtlasLoader.UIAssetLoadDone: true };

    public bool UIAssetLoadDone { get; private set; }

    private static GameInstance Game => GameInstance.Instance;

    public Atlas? GetAtlas(string name) => atlasAssetsMap.GetValueOrDefault(name);

    public IEnumerator<Wait> LoadAtlasAssetsCoroutine()
    {
        UIAssetLoadDone = false;
        foreach (AtlasAssetSpec row in Game.AtlasSpec.SpecList)
        {
            if (row.IsSynopOnly || !row.LoadByDefault && !NeedToLoad(row)) continue;
            yield return Wait.For(LoadAtlasPrefab(row.UniqueName!));
            MainUiConnector.Instance.LoadingScreen.AddCurrentLoadingValue(2);
        }

        UIAssetLoadDone = true;
        OnUIAssetLoadDone?.Invoke();
    }

    /// <summary>Loads the atlases of events that run now and gives back the others.</summary>
    public FrameTask ReloadEventAtlas(Action? callback) => Game.ResourceManager.Run(ReloadEventAtlasCoroutine(callback));

    private static bool NeedToLoad(AtlasAssetSpec row) =>
        Game.EventInfo is { } events && CommonCalculator.IsEventActivated(events, row.AffiliatedEvent, TimeManager.Now);

    private IEnumerator<Wait> ReloadEventAtlasCoroutine(Action? callback)
    {
        foreach (AtlasAssetSpec row in Game.AtlasSpec.SpecList)
        {
            if (row.IsSynopOnly || row.LoadByDefault) continue;
            if (NeedToLoad(row)) yield return Wait.For(LoadAtlasPrefab(row.UniqueName!));
            else UnloadAtlas(row.UniqueName!);
        }

        callback?.Invoke();
    }

    private IEnumerator<Wait> LoadAtlasPrefab(string name)
    {
        if (atlasAssetsMap.ContainsKey(name)) yield break;
        string variant = Game.AtlasSpec.GetAtlasName(name);
        AssetResource loaded = new();
        yield return Wait.For(Game.PrefabResourceManager.GetPrefab<Atlas>(variant, variant, loaded));
        if (loaded.Asset is not Atlas atlas) yield break;
        atlasAssetsMap[name] = atlas;
        Atlases.Add(atlas);
    }

    /// <summary>An event that returns finds its atlas loaded anew.</summary>
    private void UnloadAtlas(string name)
    {
        if (atlasAssetsMap.Remove(name)) Game.PrefabResourceManager.UnloadPrefab(Game.AtlasSpec.GetAtlasName(name));
    }
}
