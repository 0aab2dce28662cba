/*
 * Checks music at two levels. The score tests read strains, verses and strokes from
 * MusicBook.Score and judge melody, harmony and rhythm by numbers. The recording tests take the
 * finished samples from the shared Clips, mix them to mono and measure loudness, brightness, the
 * loop's seam and single pitches. Strength links both: it finds which key sounds loudest at the
 * moment where the score has a stroke.
 */
using Quillmoor.Art.Sound;

namespace Quillmoor.Art.Tests.Sound;

/// <summary>Reads the scores as a teacher would, and measures their recordings.</summary>
public sealed class MusicTests
{
    private static readonly Dictionary<string, SoundClip> Clips = MusicBook.Names.ToDictionary(name => name, name => MusicBook.Clip(name)!);

    public static TheoryData<string> Pieces => [.. MusicBook.Names];

    /// <summary>Nobody stays at the title.</summary>
    public static TheoryData<string> LongHeardPieces => [.. MusicBook.Names.Except(["BGM_Title_01"])];

    [Fact]
    public void AskingForAPieceDoesNotPlayIt()
    {
        SoundClip clip = MusicBook.Clip("BGM_Inn_01")!;
        Assert.False(clip.IsMade);
        Assert.InRange(clip.Length, 120, 180);
    }

    /// <summary>
    /// In turn: a second bar of 3 + 2 = 5 beats where four fit, two bars of chords over one bar of
    /// tune, a note called h5, and a chord with a stray letter at its end.
    /// </summary>
    [Theory]
    [InlineData("C | G", "c5:1 d5 e5 | f5:3 g5:2")]
    [InlineData("C | G", "c5:4")]
    [InlineData("C", "c5:2 h5")]
    [InlineData("Cm7m", "c5:4")]
    public void ASlipOfThePenIsRefused(string chords, string tune) => Assert.Throws<FormatException>(() => new Strain(4, chords, tune));

    [Fact]
    public void AFigureFollowsTheChordsWithinABar()
    {
        Strain strain = new(4, "C D/F#", "c5:4");
        // The bar's two chords take two beats each, so one note of four beats is split where the
        // chord changes. The figure 2 picks the second chord note from the floor up: 64 for C,
        // then 66 for D.
        Assert.Equal([new(0, 2, 64), new(2, 2, 66)], strain.Accompany("2:4", floor: 60));
        // A figure without a length takes over the one before it. The fifth thus lasts 1.5 beats
        // from 1.5 to 3 and is split at beat 2 into 43 over C and 45 over D. The last bass is 42,
        // the F# after the slash, not the root.
        Assert.Equal([new(0, 1.5f, 48), new(1.5f, .5f, 43), new(2, 1, 45), new(3, 1, 42)], strain.Accompany("bass:1.5 fifth bass:1", floor: 40));
    }

    [Theory]
    [MemberData(nameof(Pieces))]
    public void TheTuneMovesAndAgreesWithItsChords(string name) => Assert.All(MusicBook.Score(name).Verses.Select(verse => verse.Strain), strain =>
    {
        IReadOnlyList<Note> tune = strain.Tune;
        int[] leaps = [.. tune.Zip(tune.Skip(1), (from, to) => Math.Abs(to.Key - from.Key))];
        Assert.InRange(tune.Max(note => note.Key) - tune.Min(note => note.Key), 8, 19);
        Assert.InRange(tune.DistinctBy(note => note.Key).Count(), 6, 20);
        Assert.InRange(leaps.Average(), 2, 5);
        Assert.InRange(leaps.Max(), 3, 12);
        Assert.InRange(tune.DistinctBy(note => note.Length).Count(), 2, 8);
        // Weighted by beats, not by notes: three beats of chord notes in a bar of four give .75
        // and just pass. A note is judged by the chord at its start.
        Assert.InRange(tune.Where(note => strain.ChordAt(note.At).Has(note.Key)).Sum(note => note.Length) / tune.Sum(note => note.Length), .75, 1);
        Assert.DoesNotContain(tune, note => note.Length >= 2 && !strain.ChordAt(note.At).Has(note.Key));
    });

    /// <summary>Only a fifth may be left out; without its third nobody knows which chord is meant.</summary>
    [Theory]
    [MemberData(nameof(Pieces))]
    public void SomebodyPlaysWhatTellsAChord(string name) => Assert.All(MusicBook.Score(name).Verses, verse =>
    {
        // Keys are reduced to their place in the octave, so any octave will do. Without the filter
        // a key of 0 would count as a C, since 0 % 12 is 0.
        IEnumerable<(Chord Chord, int Key)> played =
            from part in verse.Parts
            from note in part.Play(verse.Strain)
            where note.Key > 0
            select (verse.Strain.ChordAt(note.At), note.Key % 12);
        // Keys 60 to 71 hold each tone of the octave once. For C the chord keeps 60, 64 and 67;
        // the fifth, 67, is dropped, so 0 and 4 must be played. They may come from different parts
        // and from anywhere in the verse where that chord stands.
        Assert.All(played.GroupBy(note => note.Chord, note => note.Key), chord =>
            Assert.Empty(Enumerable.Range(60, 12).Where(chord.Key.Has).Except([chord.Key.Key("fifth", 60)]).Select(key => key % 12).Except(chord)));
    });

    [Theory]
    [MemberData(nameof(LongHeardPieces))]
    public void WhatIsHeardForHoursLetsTheEarRest(string name)
    {
        Piece piece = MusicBook.Score(name);
        Assert.InRange(piece.Seconds, 100, 180);
        Assert.Contains(piece.Verses, verse => !verse.Parts.Any(part => part.Leads));
        Assert.InRange(piece.Strokes().Count() / piece.Seconds, 4, 13);
    }

    [Theory]
    [MemberData(nameof(Pieces))]
    public void ATuneReturnsLateToItsOpeningAndChangesItsStep(string name)
    {
        // Notes are moved to the start of their bar so that equal bars compare as equal: in a
        // strain of four beats, one at beat 9 lands in bar 2 at beat 1. Verses without a leading
        // part are left out.
        Note[][] bars =
        [
            .. MusicBook.Score(name).Verses.Where(verse => verse.Parts.Any(part => part.Leads)).SelectMany(verse => verse.Strain.Tune
                .GroupBy(note => (int)note.At / verse.Strain.BeatsInBar, note => note with { At = note.At % verse.Strain.BeatsInBar })
                .Select(bar => bar.ToArray())),
        ];
        // The opening bar counts itself, so 2 means that it comes back once.
        Assert.InRange(bars.Count(bar => bar.SequenceEqual(bars[0])), 1, 2);
        // Joined into text because arrays would be grouped by reference, not by content. Of 16
        // bars at most 4 may share a rhythm.
        int sameSteps = bars.GroupBy(bar => string.Join(' ', bar.Select(note => (note.At, note.Length)))).Max(rhythm => rhythm.Count());
        Assert.InRange((double)sameSteps / bars.Length, 0, .25);
    }

    [Theory]
    [MemberData(nameof(Pieces))]
    public void TheTuneStandsOutOfTheRecording(string name)
    {
        float[] sound = Mono(Clips[name]);
        Piece.Stroke[] tune = [.. MusicBook.Score(name).Strokes().Where(stroke => stroke.Part.Leads)];
        int heard = tune.Count(stroke =>
        {
            // Skips the first .03 s of the stroke and stops at its end or after .3 s: a stroke of
            // .25 s gives .22 s of sound.
            float[] moment = [.. sound.Skip((int)((stroke.At + .03f) * Band.Rate)).Take((int)(MathF.Min(stroke.Seconds - .03f, .3f) * Band.Rate))];
            return Enumerable.Range(55, 36).MaxBy(key => Strength(moment, Notes.Pitch(key))) == stroke.Key;
        });
        Assert.InRange((double)heard / tune.Length, .85, 1);
    }

    [Fact]
    public void EveryInstrumentIsInTune() => Assert.All(
        MusicBook.Names.SelectMany(name => MusicBook.Score(name).Strokes()).Where(stroke => stroke.Key > 0)
            .Select(stroke => (stroke.Part.Instrument, stroke.Key)).Distinct(),
        played =>
        {
            float pitch = Notes.Pitch(played.Key);
            float[] note = played.Instrument.Sound(Band.Rate, pitch, .4f);
            // Tries 25 pitches from 48 cents below to 48 above in steps of 4; 1200 cents make an
            // octave.
            int off = Enumerable.Range(-12, 25).Select(step => step * 4).MaxBy(cents => Strength(note, pitch * MathF.Pow(2, cents / 1200f)));
            Assert.InRange(off, -8, 8);
        });

    [Theory]
    [MemberData(nameof(Pieces))]
    public void ItIsEvenlyLoudWarmAndNeverClips(string name)
    {
        float[] sound = Mono(Clips[name]);
        // The cast comes first because Math.Abs throws for the short -32768.
        Assert.InRange(Clips[name].Samples.Max(sample => Math.Abs((int)sample)) / 32767f, .3f, .85f);
        Assert.InRange(Loudness(sound), .095f, .12f);
        Assert.All(sound.Chunk(4 * Band.Rate).SkipLast(1), part => Assert.InRange(Loudness(part), .06f, .15f));

        // Both bands are set against the loudness of the whole, so the limits judge colour and not
        // volume.
        Filter treble = new(Band.Rate, 4000, .7f), bass = new(Band.Rate, 200, .7f);
        Assert.InRange(Loudness([.. sound.Select(sample => treble.High(sample))]) / Loudness(sound), .04f, .12f);
        Assert.InRange(Loudness([.. sound.Select(sample => bass.Low(sample))]) / Loudness(sound), .25f, .65f);
    }

    [Theory]
    [MemberData(nameof(Pieces))]
    public void ItsEndRunsIntoItsBeginning(string name)
    {
        float[] sound = Mono(Clips[name]), seam = [.. sound[^40..], .. sound[..8]];
        // Forty samples of the end and eight of the beginning give 47 steps. Step 39 is the one
        // from the last sample to the first, and it may be at most 1.5 times the largest of its
        // neighbours.
        float[] steps = [.. seam.Zip(seam.Skip(1), (from, to) => MathF.Abs(to - from))];
        Assert.InRange(steps[39], 0, steps.Where((_, i) => i != 39).Max() * 1.5f);
        Assert.InRange(Loudness(sound[^(Band.Rate / 10)..]), .003f, .2f);
    }

    /// <summary>
    /// Needs two interleaved channels. Dividing the sum by 65534 averages them and scales to 1 at
    /// once: 32767 + 32767 gives 1.
    /// </summary>
    private static float[] Mono(SoundClip clip) => [.. clip.Samples.Chunk(2).Select(both => (both[0] + both[1]) / 65534f)];

    private static float Loudness(float[] sound) => (float)Math.Sqrt(sound.Average(sample => (double)sample * sample));

    /// <summary>How much of one tone there is in a sound.</summary>
    private static double Strength(float[] sound, float pitch)
    {
        // Goertzel's algorithm: a resonator tuned to the pitch is fed every sample, and its last
        // two states give the power at that pitch. The result grows with length and loudness, so
        // compare only values taken from the same sound.
        double turn = 2 * Math.Cos(Math.Tau * pitch / Band.Rate), last = 0, before = 0;
        foreach (float sample in sound) (last, before) = (sample + turn * last - before, last);
        return last * last + before * before - turn * last * before;
    }
}
