namespace Quillmoor;

public sealed class AnimResourceManager
{
    /// <summary>Appends every clip of an actor, in the bundle's order. An actor without clips of its own adds none.</summary>
    public IEnumerator<Wait> GetAnimations(string actorName, List<Clip> clips)
    {
        AssetBundleResource all = new();
        yield return Wait.For(Game.AssetResourceLoader.LoadAllAssets(all, ResourceManager.GetAnimationAssetName(actorName), checkNull: false));
        if (all.Bundle is { } bundle) clips.AddRange(bundle.GetAll<Clip>());
    }

    public void UnloadAnimation(string actorName) => Game.AssetResourceLoader.UnloadAsset(ResourceManager.GetAnimationAssetName(actorName));
}
