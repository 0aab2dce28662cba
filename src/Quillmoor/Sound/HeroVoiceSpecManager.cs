namespace Quillmoor;

[Awaits("Heroes")]
public sealed class HeroVoiceSpecManager() : SpecTable<HeroVoiceSpec>("HeroVoiceSpec_Data");
