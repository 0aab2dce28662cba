namespace Quillmoor;

public sealed partial class ResourceManager : SceneComponent
{
    public static bool LoadThroughAssetBundle { get; set; }

    public AtlasLoader AtlasLoader { get; } = new();
}
