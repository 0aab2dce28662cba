/*
 * Maps an asset's name and kind to its bundle's name through BundleNames.Of. Loading and unloading
 * must use the same method, since uses are counted by bundle name.
 */
namespace Quillmoor;

// The bundle in which an asset of that name lies.
public sealed partial class ResourceManager
{
    public static string GetPrefabAssetName(string name) => BundleNames.Of(BundleNames.Prefab, name);

    /// <summary>
    /// Effects share the prefab kind, so this gives the same result as GetPrefabAssetName.
    /// </summary>
    public static string GetEffectPrefabAssetName(string name) => BundleNames.Of(BundleNames.Prefab, name);

    public static string GetAudioClipAssetName(string name) => BundleNames.Of(BundleNames.AudioClip, name);

    public static string GetMaterialAssetName(string name) => BundleNames.Of(BundleNames.Material, name);

    /// <summary>
    /// The name is the actor's: one bundle holds all the clips of that actor.
    /// </summary>
    public static string GetAnimationAssetName(string name) => BundleNames.Of(BundleNames.Animation, name);

    public static string GetTextureAssetName(string name) => BundleNames.Of(BundleNames.Texture, name);

    /// <summary>
    /// Icons, flags and logos have kinds of their own, so GetTextureAssetName does not stand in for
    /// these methods.
    /// </summary>
    public static string GetFaceIconTextureAssetName(string name) => BundleNames.Of(BundleNames.FaceIcon, name);

    public static string GetSkillIconTextureAssetName(string name) => BundleNames.Of(BundleNames.SkillIcon, name);

    public static string GetItemIconTextureAssetName(string name) => BundleNames.Of(BundleNames.ItemIcon, name);

    public static string GetCountryFlagTextureAssetName(string name) => BundleNames.Of(BundleNames.CountryFlag, name);

    public static string GetGuildLogoTextureAssetName(string name) => BundleNames.Of(BundleNames.GuildLogo, name);

    public static string GetTextAssetName(string name) => BundleNames.Of(BundleNames.Text, name);
}
