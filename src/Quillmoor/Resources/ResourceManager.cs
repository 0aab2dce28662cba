namespace Quillmoor;

/// <summary>Patches the game and names its bundles. Loads run on it, so that they outlive the window that asked for them.</summary>
public sealed partial class ResourceManager : SceneComponent
{
    /// <summary>Tables, pictures, levels and sounds come from downloaded bundles; otherwise from the program itself.</summary>
    public static bool LoadThroughAssetBundle { get; set; }

    /// <summary>Everything that the game needs has been downloaded.</summary>
    public static bool LoadPatchDone { get; set; } = true;

    public AtlasLoader AtlasLoader { get; } = new();
}
