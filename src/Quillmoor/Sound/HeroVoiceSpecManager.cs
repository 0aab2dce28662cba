namespace Quillmoor;

[Awaits("Heroes")]
public sealed class HeroVoiceSpecManager() : ClientTable<HeroVoiceSpec>("HeroVoiceSpec_Data");
