namespace Hearth.Desktop;

/// <summary>Stands in for the mixer where there is no sound card.</summary>
internal sealed class SilentAudio : IAudio
{
    public bool IsHeard => false;

    public IVoice Play(SoundClip clip, bool loops, float volume, float pan, float pitch) => new SilentVoice(clip, loops, volume, pan, pitch);
}
