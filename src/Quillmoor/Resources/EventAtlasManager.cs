/*
 * Walks the atlas table and has AtlasLoader, which holds the atlases, load or unload each event's
 * one. Loads are awaited one after another, and the callback comes after the last row.
 */
namespace Quillmoor;

/// <summary>Keeps the atlases of events in memory as long as their events run.</summary>
public sealed class EventAtlasManager(AtlasLoader loader)
{
    public static bool NeedToLoad(AtlasAssetSpec spec) => CommonCalculator.IsEventActivated(Game.EventInfo, spec.AffiliatedEvent, TimeManager.Now);

    public FrameTask ReloadEventAtlas(Action? callback) => Game.ResourceManager.Run(ReloadEventAtlasCoroutine(callback));

    private IEnumerator<Wait> ReloadEventAtlasCoroutine(Action? callback)
    {
        foreach (AtlasAssetSpec row in Game.AtlasSpec.GetAllList())
        {
            // Atlases loaded by default must outlive events, so they are never unloaded here.
            if (row.IsSynopOnly || row.LoadByDefault) continue;
            // Repeating this is harmless: a held atlas is not loaded again, and unloading one that
            // is not held does nothing.
            if (NeedToLoad(row)) yield return Wait.For(loader.LoadAtlasPrefab(row.UniqueName!));
            else loader.UnloadAtlas(row.UniqueName!);
        }

        callback?.Invoke();
    }
}
