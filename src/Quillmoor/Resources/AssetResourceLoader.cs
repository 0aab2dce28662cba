namespace Quillmoor;

public sealed class AssetResourceLoader
{
    public void RemoveAllCache() { }
}
