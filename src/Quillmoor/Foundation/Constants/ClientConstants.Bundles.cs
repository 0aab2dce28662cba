/*
 * Pieces for building asset names; both directories end in a slash, so names follow directly.
 */
namespace Quillmoor;

public static partial class ClientConstants
{
    public const string AssetSuffix = BundleNames.Suffix;
    public const string SoundPrefabDirectoryName = "Sound/";
    public const string PropModelLoadPath = "Prop/";
    public const string TextSuffix = ".txt";
}
