namespace Quillmoor.Art.Sound;

/// <summary>What one player does during a strain.</summary>
/// <param name="Gain">1 for whoever has the tune.</param>
internal sealed record Part(Instrument Instrument, float Gain, Func<Strain, IEnumerable<Note>> Play)
{
    private const int BassFloor = 40;

    /// <summary>Carries the tune.</summary>
    public bool Leads { get; private init; }

    public static Part Lead(Instrument instrument, int octave = 0) => Double(instrument, 1, octave) with { Leads = true };

    /// <summary>Plays the tune along with the one who leads.</summary>
    public static Part Double(Instrument instrument, float gain, int octave = 0) =>
        new(instrument, gain, strain => strain.Tune.Select(note => note with { Key = note.Key + octave * 12 }));

    /// <summary>A second voice below those notes of the tune that belong to their chord.</summary>
    public static Part Second(Instrument instrument, float gain = .42f) => new(instrument, gain, strain =>
        from note in strain.Tune
        let chord = strain.ChordAt(note.At)
        where chord.Has(note.Key)
        select note with { Key = chord.Below(note.Key) });

    /// <summary>A figure like "1 2+3 2+3", whose numbers count the notes of each chord from the floor up.</summary>
    public static Part Chords(Instrument instrument, float gain, string floor, string figure) =>
        new(instrument, gain, strain => strain.Accompany(figure, Notes.Key(floor)));

    /// <summary>A figure like "bass:2 fifth".</summary>
    public static Part Bass(string figure, float gain = .8f) => new(Instrument.Bass, gain, strain => strain.Accompany(figure, BassFloor));

    /// <summary>A figure like "x r x:.5 x" on something that has one tone only.</summary>
    public static Part Beat(Instrument drum, float gain, string figure) =>
        new(drum, gain, strain => strain.Repeat(figure).Select(word => new Note(word.At, 1, 0)));
}
