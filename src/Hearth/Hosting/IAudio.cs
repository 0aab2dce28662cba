namespace Hearth;

/// <summary>One running sound. The host plays it; nothing happens without a sound card.</summary>
public interface IVoice
{
    bool IsPlaying { get; }

    float Time { get; set; }

    /// <summary>Seconds until its end, 0 after it.</summary>
    float Left { get; }

    void Set(float volume, float pan, float pitch);

    void Stop();
}

public interface IAudio
{
    /// <summary>Somebody listens, so it pays to have samples made before they are wanted.</summary>
    bool IsHeard { get; }

    IVoice Play(SoundClip clip, bool loops, float volume, float pan, float pitch);
}
