/*
 * Loads a material from the bundle derived from its own name. Each successful load counts one use,
 * which UnloadMaterial gives back under the same name.
 */
namespace Quillmoor;

public sealed class MaterialResourceManager
{
    public IEnumerator<Wait> GetMaterial(AssetResource container, string matName) =>
        Game.AssetResourceLoader.LoadAsset<Material>(container, matName, ResourceManager.GetMaterialAssetName(matName));

    public void UnloadMaterial(string matName) => Game.AssetResourceLoader.UnloadAsset(ResourceManager.GetMaterialAssetName(matName));
}
