using System.Numerics;

namespace Hearth;

/// <summary>Samples from -1 to 1, channels interleaved.</summary>
public sealed record SoundClip(string Name, float[] Samples, int Rate = 44100, int Channels = 1)
{
    public float Length => (float)Samples.Length / Channels / Rate;

    /// <summary>What the host keeps for it.</summary>
    public object? Handle { get; set; }
}

/// <summary>One running sound. The host plays it; nothing happens without a sound card.</summary>
public interface IVoice
{
    bool IsPlaying { get; }

    float Time { get; set; }

    void Set(float volume, float pan, float pitch);

    void Stop();
}

public interface IAudio
{
    IVoice Play(SoundClip clip, bool loops, float volume, float pan, float pitch);
}
