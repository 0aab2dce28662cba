namespace Quillmoor;

public static partial class ClientConstants
{
    public const string AssetSuffix = BundleNames.Suffix;
    public const string AssetBundlePrefabPrefix = BundleNames.Prefab;
    public const string AssetBundleAudioClipPrefix = BundleNames.AudioClip;
    public const string AssetBundleMaterialPrefix = BundleNames.Material;
    public const string AssetBundleAnimationPrefix = BundleNames.Animation;
    public const string AssetBundleTexturePrefix = BundleNames.Texture;
    public const string AssetBundleFaceIconTexturePrefix = BundleNames.FaceIcon;
    public const string AssetBundleSkillIconTexturePrefix = BundleNames.SkillIcon;
    public const string AssetBundleItemIconTexturePrefix = BundleNames.ItemIcon;
    public const string AssetBundleTextPrefix = BundleNames.Text;
    public const string AssetBundleCountryFlagTexturePrefix = BundleNames.CountryFlag;
    public const string AssetBundleGuildLogoTexturePrefix = BundleNames.GuildLogo;
    public const string AssetMaterialSuffix = ".mat";
    public const string AssetAnimSuffix = ".anim";
    public const string CharacterActorPrefabLocation = "Assets/13.DynamicResources/Prefabs/Character/";
    public const string LevelActorPrefabLocation = "Assets/13.DynamicResources/Prefabs/Level/";
    public const string CharacterModelFBXLocation = "Assets/05.Models/Character/";
    public const string LevelModelFBXLocation = "Assets/05.Models/Level/";
    public const string MaterialLocation = "/Materials/";
    public const string AtlasPrefabLocationForEditor = "Assets/03.Prefabs/Atlas/";
    public const string EffectLocationForEditor = "Assets/09.Effect/Prefabs/";
    public const string AudioBGMTitleLocation = "BGMs/";
    public const string SoundPrefabDirectoryName = "Sound/";
    public const string PropModelLoadPath = "Prop/";
    public const string CharacterPrefabSetName = "Set";
    public const string LevelPrefabSetSuffix = "_Set";
    public const string PropModelSetSuffix = "Set";
    public const string EffectAnimatorSetSuffix = "Set";
    public const string PrefabSuffix = ".prefab";
    public const string MaterialSuffix = ".mat";
    public const string AudioClipSuffix = ".mp3";
    public const string TextureSuffix = ".png";
    public const string TextSuffix = ".txt";
}
