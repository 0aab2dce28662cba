using System.Numerics;

namespace Hearth;

/// <summary>Sixteen-bit samples, channels interleaved.</summary>
public sealed record SoundClip(string Name, short[] Samples, int Rate = 44100, int Channels = 1)
{
    public float Length => (float)Samples.Length / Channels / Rate;

    /// <summary>What the host keeps for it.</summary>
    public object? Handle { get; set; }

    /// <summary>From samples between -1 and 1.</summary>
    public static SoundClip Of(string name, ReadOnlySpan<float> samples, int rate = 44100, int channels = 1)
    {
        short[] made = new short[samples.Length];
        for (int i = 0; i < made.Length; i++) made[i] = (short)MathF.Round(Math.Clamp(samples[i], -1, 1) * short.MaxValue);
        return new(name, made, rate, channels);
    }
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
