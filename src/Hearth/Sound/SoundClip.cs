namespace Hearth;

/// <summary>Sixteen-bit samples, channels interleaved.</summary>
public sealed class SoundClip
{
    private readonly Lazy<short[]> samples;
    private bool isOrdered;

    public SoundClip(string name, short[] samples, int rate = 44100, int channels = 1) =>
        (Name, this.samples, Frames, Rate, Channels) = (name, new(samples), samples.Length / channels, rate, channels);

    /// <summary>A long clip that costs nothing until somebody wants to hear it. One that can't be made is logged and silent.</summary>
    /// <param name="write">Fills in the samples; runs once, on any thread.</param>
    public SoundClip(string name, int frames, int rate, int channels, Action<short[]> write) =>
        (Name, samples, Frames, Rate, Channels) = (name, new(() => Make(write)), frames, rate, channels);

    public string Name { get; }

    public int Rate { get; }

    public int Channels { get; }

    /// <summary>Samples of one channel.</summary>
    public int Frames { get; }

    public float Length => (float)Frames / Rate;

    public bool IsMade => samples.IsValueCreated;

    /// <summary>Waits for them unless <see cref="IsMade"/>.</summary>
    public short[] Samples => samples.Value;

    /// <summary>From samples between -1 and 1.</summary>
    public static SoundClip Of(string name, ReadOnlySpan<float> samples, int rate = 44100, int channels = 1)
    {
        short[] made = new short[samples.Length];
        for (int i = 0; i < made.Length; i++) made[i] = Sample(samples[i]);
        return new(name, made, rate, channels);
    }

    /// <summary>From a value between -1 and 1.</summary>
    public static short Sample(float value) => (short)MathF.Round(Math.Clamp(value, -1, 1) * short.MaxValue);

    /// <summary>Has the samples made beside the frames.</summary>
    public void MakeSoon()
    {
        if (IsMade || isOrdered) return;
        isOrdered = true;
        Task.Factory.StartNew(() => samples.Value, TaskCreationOptions.LongRunning);
    }

    private short[] Make(Action<short[]> write)
    {
        short[] made = new short[Frames * Channels];
        try { write(made); }
        catch (Exception error) { Log.Once($"The sound '{Name}' can't be made: {error.Message}"); }
        return made;
    }
}
