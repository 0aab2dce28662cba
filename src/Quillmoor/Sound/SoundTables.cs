namespace Quillmoor;

public sealed class BGMSpecManager() : SpecTable<BGMSpec>("SoundSpec_BGM", builtIn: true);

public sealed class SoundSourceSettingSpecManager() : SpecTable<SoundSourceSettingSpec>("SoundSpec_Settings", builtIn: true);

[Awaits("Heroes")]
public sealed class LevelPickingSoundSpecManager() : SpecTable<LevelPickingSoundSpec>("SoundSpec_LevelPickingSound");

[Awaits("Heroes")]
public sealed class HeroVoiceSpecManager() : SpecTable<HeroVoiceSpec>("HeroVoiceSpec_Data");
