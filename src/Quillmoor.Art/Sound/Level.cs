using System.Runtime.CompilerServices;

namespace Quillmoor.Art.Sound;

/// <summary>Makes every sound about as loud as the others; how loud it is in the game is said by its table.</summary>
internal static class Level
{
    public const float Loudness = .135f, Ceiling = .9f;

    /// <summary>What goes on for hours lies well below the music, also where nothing stands out from it.</summary>
    public const float Steady = .055f;

    private const float Window = .06f;

    /// <summary>A sound that needs more to be as loud as others stays softer instead of bursting.</summary>
    private const float HighestCrest = 1.1f;
    private const float Knee = .6f;
    private const float Silence = .0025f;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Set(Span<float> samples, int rate, bool loops, float share = 1)
    {
        TakeOffset(samples, rate, loops);
        float loudest = Heard(samples, rate, (int)(Window * rate)), crest = 0;
        if (loudest <= 0) return;
        foreach (float sample in samples) crest = MathF.Max(crest, MathF.Abs(sample));
        float gain = MathF.Min(Loudness / loudest, HighestCrest / crest) * share;
        if (loops) gain = MathF.Min(gain, Steady / Heard(samples, rate, samples.Length));
        foreach (ref float sample in samples) sample = Soften(sample * gain);
    }

    /// <summary>
    /// The effective value of the loudest moment as an ear takes it: small speakers swallow what is low, and ears are keenest on what is high.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static float Heard(ReadOnlySpan<float> samples, int rate, int window)
    {
        Filter speaker = new(rate, 130, .7f), ear = new(rate, 2000, .7f);
        int half = Math.Max(1, window / 2);
        double loudest = 0, before = 0;
        for (int at = 0; at < samples.Length; at += half)
        {
            double sum = 0;
            foreach (float sample in samples.Slice(at, Math.Min(half, samples.Length - at)))
            {
                float sound = speaker.High(sample), heard = sound + ear.High(sound) * .6f;
                sum += heard * heard;
            }

            loudest = Math.Max(loudest, before + sum);
            before = sum;
        }

        return (float)Math.Sqrt(loudest / (2 * half));
    }

    /// <summary>Without what can't be heard any more at the end.</summary>
    public static Span<float> WithoutSilence(Span<float> samples, int rate)
    {
        int end = samples.Length, soft = rate / 50;
        while (end > soft && MathF.Abs(samples[end - 1]) < Silence) end--;
        for (int i = 0; i < soft && i < end; i++) samples[end - 1 - i] *= (float)i / soft;
        return samples[..end];
    }

    /// <summary>The effective value of the loudest moment.</summary>
    public static float Loudest(ReadOnlySpan<float> samples, int window)
    {
        double loudest = 0;
        for (int at = 0; at < samples.Length; at += window / 2)
        {
            double sum = 0;
            foreach (float sample in samples[at..Math.Min(samples.Length, at + window)]) sum += sample * sample;
            loudest = Math.Max(loudest, sum / window);
        }

        return (float)Math.Sqrt(loudest);
    }

    /// <summary>Peaks bend towards the ceiling and never reach it.</summary>
    public static float Soften(float sample) => MathF.CopySign(SoundClip.Soften(MathF.Abs(sample), Knee, Ceiling), sample);

    // Very low tones can't be heard, but they eat the room of those that can.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void TakeOffset(Span<float> samples, int rate, bool loops)
    {
        Filter floor = new(rate, 35, .7f);
        if (loops)
            foreach (float sample in samples[(samples.Length * 3 / 4)..]) floor.High(sample);
        foreach (ref float sample in samples) sample = floor.High(sample);
    }
}
