/*
 * Carries what a load finds out of a coroutine, which has no return value of its own: the caller
 * makes a holder, passes it in, waits, then reads it. The typed holders cast on reading, so an
 * asset of another type reads as null, just like a missing one.
 */
namespace Quillmoor;

/// <summary>Takes one loaded asset; stays empty when there is none.</summary>
public class AssetResource
{
    public object? Asset { get; set; }

    public void Set(object? asset) => Asset = asset;
}

public sealed class PrefabContainer : AssetResource
{
    public object? Prefab => Asset;
}

public sealed class MaterialContainer : AssetResource
{
    public Material? Material => Asset as Material;
}

public sealed class TextureContainer : AssetResource
{
    public Texture? Texture => Asset as Texture;
}

public sealed class AudioClipContainer : AssetResource
{
    public SoundClip? AudioClip => Asset as SoundClip;
}

/// <summary>Takes a whole bundle.</summary>
public sealed class AssetBundleResource
{
    /// <summary>
    /// The loader sets this even when Bundle stays null.
    /// </summary>
    public string BundleName { get; set; } = "";

    public Bundle? Bundle { get; set; }
}
