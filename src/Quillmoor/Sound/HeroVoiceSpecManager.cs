namespace Quillmoor;

[Awaits("Actors")]
public sealed class HeroVoiceSpecManager() : ClientTable<HeroVoiceSpec>("HeroVoiceSpec_Data")
{
    public HeroVoiceSpec? GetVoiceSpec(string? name) => null;

    public List<string> GetVoiceSounceSourceNamesList(HeroVoiceSpec row) => [];
}
