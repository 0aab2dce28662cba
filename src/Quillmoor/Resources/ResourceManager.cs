namespace Quillmoor;

public sealed class ResourceManager : SceneComponent
{
    public static bool LoadThroughAssetBundle { get; set; }

    public AtlasLoader AtlasLoader { get; } = new();
}
