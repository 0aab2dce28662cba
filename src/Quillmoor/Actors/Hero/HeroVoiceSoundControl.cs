/*
 * Keeps silent: PlaySound does nothing, whatever hero or type it gets.
 */
namespace Quillmoor;

[Awaits("Actors")]
public sealed class HeroVoiceSoundControl
{
    public void PlaySound(HeroActor hero, HeroVoiceType type) { }
}
