namespace Quillmoor.Art.Sound;

/// <summary>Plays a piece into a ring of samples, so that what sounds past its end is heard at its beginning.</summary>
internal sealed class Band
{
    public const int Rate = 22050;
    private const float Loudness = .1f;
    private const float Wetness = .22f;
    private const float Looseness = .005f;
    private const float Onset = .15f;

    // A piece has some thousand notes but few different ones.
    private readonly Dictionary<(Instrument, int Key, int Hundredths), float[]> notes = [];
    private readonly float[] left, right;

    private Band(int frames) => (left, right) = (new float[frames], new float[frames]);

    /// <summary>The samples are made when they are first wanted.</summary>
    public static SoundClip Record(string name, Piece piece)
    {
        int frames = (int)MathF.Round(piece.Seconds * Rate);
        return new(name, frames, Rate, 2, () => new Band(frames).Play(piece, new(name)));
    }

    private short[] Play(Piece piece, Dice dice)
    {
        // Nobody plays exactly on the beat, or twice with the same strength.
        foreach ((Part part, int key, float at, float seconds, float stress) in piece.Strokes())
        {
            float gain = part.Gain * stress * dice.Roll(.92f, 1.08f), turn = (part.Instrument.Pan + 1) * MathF.PI / 4;
            int start = (int)((at + dice.Roll(0, Looseness * 2)) * Rate);
            float[] note = Note(part.Instrument, key, seconds);
            Lay(left, start, note, gain * MathF.Cos(turn));
            Lay(right, start, note, gain * MathF.Sin(turn));
        }

        Echo.Wet(left, right, Rate, Wetness, piece.Hall);
        float level = Loudness * 2 / (Level.Heard(left, Rate, left.Length) + Level.Heard(right, Rate, right.Length));
        short[] samples = new short[left.Length * 2];
        for (int i = 0; i < left.Length; i++)
        {
            samples[2 * i] = SoundClip.Sample(Level.Soften(left[i] * level));
            samples[2 * i + 1] = SoundClip.Sample(Level.Soften(right[i] * level));
        }

        return samples;
    }

    /// <summary>All begin equally loud, so that the gains of a score mean the same on every instrument.</summary>
    private float[] Note(Instrument instrument, int key, float seconds)
    {
        int hundredths = (int)MathF.Round(seconds * 100);
        if (notes.TryGetValue((instrument, key, hundredths), out float[]? known)) return known;
        float[] note = instrument.Sound(Rate, Notes.Pitch(key), hundredths / 100f);
        float loud = Level.Loudest(note, (int)(Onset * Rate));
        foreach (ref float sample in note.AsSpan()) sample /= loud;
        return notes[(instrument, key, hundredths)] = note;
    }

    private static void Lay(Span<float> ring, int start, ReadOnlySpan<float> note, float gain)
    {
        for (start %= ring.Length; !note.IsEmpty; start = 0)
        {
            Span<float> to = ring.Slice(start, Math.Min(note.Length, ring.Length - start));
            for (int i = 0; i < to.Length; i++) to[i] += note[i] * gain;
            note = note[to.Length..];
        }
    }
}
