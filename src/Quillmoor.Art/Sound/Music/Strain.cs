namespace Quillmoor.Art.Sound;

/// <summary>Some bars of a tune with their chords. The chords of one bar share it evenly.</summary>
internal sealed class Strain
{
    private readonly List<(float At, float End, Chord Chord)> harmony = [];

    /// <param name="chords">Like "D | G D | Bm".</param>
    /// <param name="tune">As <see cref="Notes"/> reads it.</param>
    public Strain(int beatsInBar, string chords, string tune)
    {
        Tune = Notes.Read(tune, beatsInBar, out float beats);
        (BeatsInBar, Beats) = (beatsInBar, beats);
        string[] bars = chords.Split('|');
        if (bars.Length * beatsInBar != beats) throw new FormatException($"The chords '{chords}' are not as long as their tune.");
        for (int bar = 0; bar < bars.Length; bar++)
        {
            string[] names = bars[bar].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            float start = bar * beatsInBar, share = (float)beatsInBar / names.Length;
            harmony.AddRange(names.Select((name, i) => (start + i * share, start + (i + 1) * share, new Chord(name))));
        }
    }

    public int BeatsInBar { get; }

    public float Beats { get; }

    public IReadOnlyList<Note> Tune { get; }

    public Chord ChordAt(float beat) => harmony.FindLast(span => span.At <= beat).Chord;

    /// <summary>A figure of one or more bars, repeated to the end.</summary>
    public IEnumerable<(float At, float Length, string Name)> Repeat(string figure)
    {
        List<(float At, float Length, string Name)> words = Notes.Words(figure, BeatsInBar, out float length);
        for (float start = 0; start < Beats; start += length)
            foreach ((float at, float held, string name) in words) yield return (start + at, held, name);
    }

    /// <summary>The figure on each chord. A note ends with its chord, and is struck anew if a beat or more of it is left.</summary>
    public IEnumerable<Note> Accompany(string figure, int floor) =>
        from word in Repeat(figure)
        from span in harmony
        let at = MathF.Max(word.At, span.At)
        let length = MathF.Min(word.At + word.Length, span.End) - at
        where at == word.At ? length > 0 : length >= 1
        select new Note(at, length, span.Chord.Key(word.Name, floor));
}
