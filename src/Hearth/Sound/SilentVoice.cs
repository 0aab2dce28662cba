/*
 * Follows a sound by the real clock alone: the position is now less a remembered start, so nothing
 * has to step it and the scale of game time doesn't touch it.
 */
namespace Hearth;

/// <summary>A sound that nobody hears takes its time all the same.</summary>
public sealed class SilentVoice(SoundClip clip, bool loops, float volume, float pan, float pitch) : IVoice
{
    private double begun = GameTime.RealNow;
    private bool stopped;

    public SoundClip Clip => clip;

    public float Volume { get; private set; } = volume;

    /// <summary>-1 left, 1 right.</summary>
    public float Pan { get; private set; } = pan;

    public float Pitch { get; private set; } = pitch;

    /// <summary>
    /// Pitch is only stored; it doesn't shorten the clip.
    /// </summary>
    public bool IsPlaying => !stopped && (loops || GameTime.RealNow - begun < clip.SilentLength);

    public float Time
    {
        // Five seconds into a loop of 2 give 1; without a loop the count runs on past the end.
        get => (float)(GameTime.RealNow - begun) is var passed && loops && clip.SilentLength > 0 ? passed % clip.SilentLength : passed;
        set => begun = GameTime.RealNow - value;
    }

    public float Left => !IsPlaying ? 0 : loops ? float.PositiveInfinity : clip.SilentLength - Time;

    public void Set(float volume, float pan, float pitch)
    {
        Volume = volume;
        Pan = pan;
        Pitch = pitch;
    }

    public void Stop() => stopped = true;
}
