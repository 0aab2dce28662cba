namespace Hearth;

/// <summary>Sixteen-bit samples, channels interleaved.</summary>
public sealed class SoundClip
{
    /// <summary>Seconds that a clip of unknown length takes where nobody hears it: it must not be made for that.</summary>
    private const float UsualLength = 1;

    private readonly Lazy<short[]> samples;
    private readonly int? frames;
    private bool isOrdered;

    public SoundClip(string name, short[] samples, int rate = 44100, int channels = 1) =>
        (Name, this.samples, frames, Rate, Channels) = (name, new(samples), samples.Length / channels, rate, channels);

    /// <summary>A clip that costs nothing until somebody wants to hear it. One that can't be made is logged and silent.</summary>
    /// <param name="make">Gives the samples; runs once, on any thread.</param>
    /// <param name="frames">Null when only the making shows how long it is.</param>
    public SoundClip(string name, int? frames, int rate, int channels, Func<short[]> make) =>
        (Name, samples, this.frames, Rate, Channels) = (name, new(() => Make(make)), frames, rate, channels);

    public string Name { get; }

    public int Rate { get; }

    public int Channels { get; }

    /// <summary>Samples of one channel. Waits for them unless <see cref="HasKnownLength"/>.</summary>
    public int Frames => frames ?? Samples.Length / Channels;

    public float Length => (float)Frames / Rate;

    public bool HasKnownLength => frames is not null;

    /// <summary>Seconds that it takes where nobody hears it; the same whether it is made or not.</summary>
    public float SilentLength => HasKnownLength ? Length : UsualLength;

    public bool IsMade => samples.IsValueCreated;

    /// <summary>Waits for them unless <see cref="IsMade"/>.</summary>
    public short[] Samples => samples.Value;

    /// <summary>From samples between -1 and 1.</summary>
    public static SoundClip Of(string name, ReadOnlySpan<float> samples, int rate = 44100, int channels = 1) =>
        new(name, ToSamples(samples), rate, channels);

    /// <summary>From values between -1 and 1.</summary>
    public static short[] ToSamples(ReadOnlySpan<float> values)
    {
        short[] made = new short[values.Length];
        for (int i = 0; i < made.Length; i++) made[i] = Sample(values[i]);
        return made;
    }

    /// <summary>From a value between -1 and 1.</summary>
    public static short Sample(float value) => (short)MathF.Round(Math.Clamp(value, -1, 1) * short.MaxValue);

    /// <summary>What lies above the knee bends towards the ceiling and never reaches it.</summary>
    public static float Soften(float size, float knee, float ceiling) =>
        size <= knee ? size : knee + (ceiling - knee) * MathF.Tanh((size - knee) / (ceiling - knee));

    /// <summary>Has the samples made beside the frames.</summary>
    public void MakeSoon()
    {
        if (IsMade || isOrdered) return;
        isOrdered = true;
        Task.Factory.StartNew(() => samples.Value, TaskCreationOptions.LongRunning);
    }

    private short[] Make(Func<short[]> make)
    {
        try { return make(); }
        catch (Exception error)
        {
            Log.Once($"The sound '{Name}' can't be made: {error.Message}");
            return new short[(frames ?? 0) * Channels];
        }
    }
}
