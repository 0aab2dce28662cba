namespace Quillmoor;

public static partial class ClientConstants
{
    public const string AssetSuffix = ".bundle";
    public const string AssetBundlePrefabPrefix = "prefab.";
    public const string AssetBundleAudioClipPrefix = "audioclip.";
    public const string AssetBundleMaterialPrefix = "material.";
    public const string AssetBundleAnimationPrefix = "animation.";
    public const string AssetBundleTexturePrefix = "texture.";
    public const string AssetBundleFaceIconTexturePrefix = "faceicon_texture.";
    public const string AssetBundleSkillIconTexturePrefix = "skillicon_texture.";
    public const string AssetBundleItemIconTexturePrefix = "itemicon_texture.";
    public const string AssetBundleTextPrefix = "text.";
    public const string AssetBundleCountryFlagTexturePrefix = "countryflag_texture.";
    public const string AssetBundleGuildLogoTexturePrefix = "guildlogo_texture.";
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
