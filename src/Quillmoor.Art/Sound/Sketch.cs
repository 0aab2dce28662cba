using System.Runtime.CompilerServices;

namespace Quillmoor.Art.Sound;

/// <summary>
/// A sound on the work bench: every call lays something over what is there, at a time in seconds. One that loops wraps round, so that
/// what rings past its end is heard at its beginning.
/// </summary>
internal sealed class Sketch(string name, int rate = 44100, float loop = 0)
{
    private float[] samples = new float[(int)((loop > 0 ? loop : 1) * rate)];
    private int used;
    private Dice dice = new(name);

    /// <summary>Seconds of one that loops.</summary>
    public float Loop => loop;

    public float Roll(float low, float high) => dice.Roll(low, high);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Sketch Lay(float at, float[] what, float gain = 1)
    {
        int start = Math.Max(0, (int)(at * rate)), end = start + what.Length;
        if (loop > 0)
        {
            for (int i = 0, to = start % samples.Length; i < what.Length; i++, to = to + 1 == samples.Length ? 0 : to + 1)
                samples[to] += what[i] * gain;
            return this;
        }

        if (end > samples.Length) Array.Resize(ref samples, Math.Max(end, samples.Length * 2));
        for (int i = 0; i < what.Length; i++) samples[start + i] += what[i] * gain;
        used = Math.Max(used, end);
        return this;
    }

    /// <summary>Hiss around a pitch that slides <paramref name="from"/> one <paramref name="to"/> another, in hertz.</summary>
    /// <param name="narrow">The higher, the more it whistles.</param>
    /// <param name="attack">Seconds until it is there.</param>
    /// <param name="fall">How fast it fades; 0 for a swell.</param>
    public Sketch Noise(float at, float seconds, float from, float to, float gain = 1, float narrow = 1, float attack = .003f, float fall = 5) =>
        Lay(at, Timbres.Noise(rate, seconds, from, to, narrow, attack, fall, dice.Next()), gain);

    /// <summary>A soft tone that may slide.</summary>
    /// <param name="fall">0 for a swell.</param>
    /// <param name="second">Strength of the octave above.</param>
    public Sketch Tone(float at, float seconds, float from, float to, float gain = 1, float attack = .004f, float fall = 5, float second = .15f)
    {
        float[] made = new float[(int)(seconds * rate)];
        double phase = 0;
        for (int i = 0; i < made.Length; i++)
        {
            float part = (float)i / made.Length;
            phase += from * MathF.Pow(to / from, part) / rate;
            float angle = (float)(phase % 1) * MathF.Tau;
            made[i] = (MathF.Sin(angle) + second * MathF.Sin(angle * 2)) * (fall > 0 ? MathF.Exp(-fall * part) : MathF.Sin(part * MathF.PI));
        }

        return Lay(at, Timbres.Ends(made, rate, attack, .01f), gain);
    }

    public Sketch Pluck(float at, float pitch, float seconds = .8f, float gain = 1, float softness = .5f) =>
        Lay(at, Timbres.Pluck(rate, pitch, seconds, seconds * 1.6f, softness), gain);

    /// <param name="ring">Seconds until it has died away.</param>
    public Sketch Bell(float at, float pitch, float ring = 1, float gain = 1, float glass = .4f) =>
        Lay(at, Timbres.Bell(rate, pitch, ring, glass), gain);

    public Sketch Drum(float at, float pitch = 80, float ring = .4f, float gain = 1) => Lay(at, Timbres.Drum(rate, pitch, ring), gain);

    /// <summary>Wood on wood.</summary>
    public Sketch Knock(float at, float pitch, float gain = 1, float ring = .12f) =>
        Tone(at, ring, pitch, pitch * .92f, gain, .001f, 7).Tone(at, ring * .6f, pitch * 2.31f, pitch * 2.2f, gain * .4f, .001f, 8)
            .Noise(at, .02f, pitch * 4, pitch * 3, gain * .35f, 1, .001f);

    /// <summary>Something spoken without words: a voice that slides between two tones and two vowels.</summary>
    public Sketch Say(float at, float seconds, float from, float to, Vowel first, Vowel then, float size = 1, float gain = 1) =>
        Lay(at, Timbres.Voice(rate, seconds, from, to, first, then, size), gain);

    /// <summary>Notes as <see cref="Notes"/> writes them, on an instrument.</summary>
    public Sketch Play(float at, float tempo, string notes, Func<int, float, float, float[]> instrument, float gain = 1)
    {
        foreach (Note note in Notes.Read(notes))
            Lay(at + note.At * 60 / tempo, instrument(rate, note.Pitch, note.Length * 60 / tempo), gain);
        return this;
    }

    /// <summary>Walls around it.</summary>
    public Sketch Hall(float amount, float seconds = 1)
    {
        if (loop <= 0)
        {
            used = Math.Max(used, 1) + (int)(seconds * .8f * rate);
            if (used > samples.Length) Array.Resize(ref samples, used);
        }

        Echo.Wet(samples.AsSpan(0, loop > 0 ? samples.Length : used), rate, amount, seconds, loop > 0);
        return this;
    }

    public short[] Finish(float loudness = 1)
    {
        Span<float> all = samples.AsSpan(0, loop > 0 ? samples.Length : used);
        Level.Set(all, rate, loop > 0, loudness);
        return SoundClip.ToSamples(loop > 0 ? all : Level.WithoutSilence(all, rate));
    }
}
