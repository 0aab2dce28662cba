namespace Quillmoor;

public sealed class MaterialResourceManager
{
    public IEnumerator<Wait> GetMaterial(AssetResource container, string matName) =>
        GameInstance.Instance.AssetResourceLoader.LoadAsset<Material>(container, matName, ResourceManager.GetMaterialAssetName(matName));

    public void UnloadMaterial(string matName) =>
        GameInstance.Instance.AssetResourceLoader.UnloadAsset(ResourceManager.GetMaterialAssetName(matName));
}
