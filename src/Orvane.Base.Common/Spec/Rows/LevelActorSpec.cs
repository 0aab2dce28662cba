namespace Orvane.Base.Common.Spec;

/// <summary>A kind of level: an inn room, a hunting floor, a dungeon module or the arena.</summary>
public sealed class LevelActorSpec
{
    public string UniqueName;
    public LevelType Type;
    public bool NeedMirroring;
    public LevelActorGroupType LevelCategory;
    public string AssetName;
    public string NpcActorName;
    public string UiId;
    public string MoreInfoUiId;
    public int Width;
    public int MaxPeopleCount;
    public string SoundMain;
    public string AssetNameForSummerEvent;
    public string SoundMainForSummerEvent;
    public string EnvironmentEffectName;

    // Not columns: filled once the tables of sounds, features and clips have been read.
    public string[] SoundNames = [];
    public int SoundCount;
    public List<LevelFeatureType> FeatureTypes = [];
    public Dictionary<string, LevelClipSpec> ClipData = [];
}

/// <summary>What a kind of level offers its guests.</summary>
public sealed class LevelActorFeatureSpec
{
    public string LevelActorName;
    public bool FeatureDoor;
    public bool FeatureSit;
    public bool FeatureSleepL;
    public bool FeatureSleepR;
    public bool GenuineFusion;
    public bool Fusion;
    public bool FusionL;
    public bool FusionR;
    public bool Portal;
}

/// <summary>An animation clip of a kind of level.</summary>
public sealed class LevelAnimSpec
{
    public string LevelActorName;
    public string ClipName;
    public bool IsLoopping;
}

public sealed class LevelClipSpec
{
    public bool IsLooping;
}
