namespace Orvane.Base.Common.Spec;

/// <summary>How a sound is played.</summary>
public sealed class SoundSourceSettingSpec
{
    public string UniqueName;
    public float Volume;
    public bool Loop;
    public SoundSourceType Type;
}

/// <summary>The music of a place.</summary>
public sealed class BGMSpec
{
    public BGMType BGMType;
    public string ResourceName;
}

/// <summary>The sound of tapping something in a level.</summary>
public sealed class LevelPickingSoundSpec
{
    public string LevelName;
    public PickingObjectType Type;
    public string SoundName;
}

/// <summary>The lines of a voice in one language.</summary>
public sealed class HeroVoiceSpec
{
    public string UniqueName;
    public LanguageType Language;
    public string Skill;
    public string Die;
    public string Revive;
    public string Picking1;
    public string Picking2;
    public string Picking3;
    public string Picking4;
    public string Picking5;
    public string Picking6;
    public string Enhance;
    public string Transcend;
    public string SkillUp;
    public string Train;
}

public enum SoundSourceType { BGM, Effect, Environment }

public enum BGMType { Inn, ScenarioDungeon, InfiniteDungeon, Exploration, Title, InnSummer, ScenarioHonorDungeon }

/// <summary>What a tap in the scene can meet.</summary>
public enum PickingObjectType
{
    HeroActor,
    LevelFlag,
    PropActor,
    PvpInn,
    UIButton1,
    UIButton2,
    Eyecandy1,
    Eyecandy2,
    Eyecandy3,
    Eyecandy4,
    Eyecandy5,
    Eyecandy6,
    Eyecandy7,
    Eyecandy8,
    Eyecandy9,
    Eyecandy10,
    Anvil,
}
