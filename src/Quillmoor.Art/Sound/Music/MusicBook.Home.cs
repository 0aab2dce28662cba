/*
 * Writes three looping pieces as data: a waltz and two tunes for the inn, one of them for summer.
 * Each method sets down its melodies with their chords, then the figures of the accompaniment, and
 * lines them up as verses. Playing happens later, when Piece.Strokes runs each part against the
 * strain of its verse. The verses carry the form: players join, leave and swap the tune there,
 * while strains and parts are written once and used again.
 */
using static Quillmoor.Art.Sound.Instrument;
using static Quillmoor.Art.Sound.Part;

namespace Quillmoor.Art.Sound;

public static partial class MusicBook
{
    /// <summary>The title: a slow waltz in G. A flute alone with a harp at first, then the others come home.</summary>
    private static Piece LanternOnTheMoor()
    {
        // In D/F# only the word "bass" of a figure takes the f#; the numbers and "fifth" still go
        // by D.
        Strain call = new(3, "G | D/F# | Em | C | G | Am | C | D", """
            d5:1.5 b4:.5 d5:1 | a5:2 f#5:1 | g5:1 f#5:.5 e5 b4:1 | e5:2 c5:1 |
            b4:1.5 d5:.5 g5:1 | e5 c5 a4   | g4 c5 e5            | d5:2.5 r:.5
            """);
        // The last g5 is held over a bar line: 4.5 beats and a rest of 1.5 fill two bars of three,
        // one for each G.
        Strain answer = new(3, "G | D/F# | Em | C | G/D | D7 | G | G", """
            g5:2 b5:1 | a5 f#5:.5 e5 d5:1 | g5:1.5 a5:.5 b5:1 | c6:2 g5:1 |
            b5 g5 d5  | c5 e5:.5 d5 f#5:1 | g5:4.5 r:1.5
            """);
        Strain middle = new(3, "Em | Bm | C | G | Am | Em | A7 | D", """
            b4:1 e5 g5 | f#5:1.5 e5:.5 d5:1 | c5 e5:.5 f#5 g5:1 | d5:2 b4:1 |
            a4 c5 e5   | g5:1.5 f#5:.5 e5:1 | c#5 e5 g5         | f#5:2 r:1
            """);
        // Words before the first length take one beat each, so the waltz fills its bar of three
        // with a rest and two chords.
        Part ripple = Chords(Harp, .5f, "g3", "1:.5 2 3 4 3 2"), waltz = Chords(Lute, .3f, "a3", "r 1+2+3 1+2+3");
        Part strings = Chords(Strings, .17f, "g3", "1+2+3:3"), bass = Part.Bass("bass:3", .7f);
        Part drum = Beat(HandDrum, .3f, "x:3 | x:2 x:1"), shaker = Beat(Shaker, .05f, "r x:.5 x x:1");
        // Every verse has a Lead, so none is played up. It begins with flute, harp and bass alone;
        // five verses of 24 beats last 120 * 60 / 108, about 67 s.
        return new(Tempo: 108, Hall: 1.9f, Swing: 0,
            new(call, Lead(Flute), ripple, bass),
            new(answer, Lead(Flute), ripple, strings, bass),
            new(middle, Lead(Horn, octave: -1), Double(MusicBox, .4f), waltz, strings, bass, drum),
            new(call, Lead(MusicBox), Double(Reed, .45f, octave: -1), waltz, bass, shaker),
            new(answer, Lead(Flute), Second(Reed), ripple, strings, bass, drum, shaker));
    }

    /// <summary>
    /// The inn: an easy stroll in D. It is heard for hours, so the tune goes round the table, then the band plays on without it, and it rests by
    /// the fire before it comes back.
    /// </summary>
    private static Piece ASeatByTheFire()
    {
        Strain call = new(4, "D | G D | Bm | Em A | F#m | G D | Em E7 | A", """
            f#5:.5 a5 f#5 e5 d5:1 a4 | b4:.5 d5 g5:1 f#5:1.5 e5:.5    | d5:.5 f#5 d5 c#5 b4:1 f#4 | g4:.5 b4 e5:1 c#5:1.5 r:.5 |
            a5:1.5 f#5:.5 c#5:2      | b4:.5 d5 g5 b5 a5:1.5 f#5:.5 | g5:1 e5:.5 b4 d5:1 e5     | e5:.5 d5 c#5:2 r:1
            """);
        // Where a bar has two chords the tune turns with them: over G Gm, b4 in the first half
        // becomes bb4 in the second. Changing one chord means looking at the notes of that half.
        Strain answer = new(4, "Bm | F#m | G | A | D D7 | G Gm | D A7 | D", """
            d5:1.5 c#5:.5 b4:1 d5    | c#5:.5 d5 c#5 b4 a4:2          | b4:.5 d5 g5:1 b5:1.5 a5:.5     | a5:1 e5:.5 f#5 e5:1 r |
            f#5:.5 a5 f#5 e5 d5:1 c5 | b4:.5 d5 g5:1 bb4:.5 d5 g5:1 | f#5:.5 d5 a4:1 c#5:.5 d5 e5:1 | d5:3 r:1
            """);
        Strain toast = new(4, "G | D | Em | Bm | G | D | E7 | A", """
            b5:1.5 a5:.5 g5:1 d5   | f#5:.5 g5 a5:2 f#5:1     | g5:1.5 f#5:.5 e5:1 b4    | d5:.5 e5 f#5:2 r:1 |
            b4:.5 d5 g5 a5 b5:1 g5 | a5:1 f#5:.5 e5 d5:1 f#5 | e5:1 g#5 b5:.5 a5 g#5:1 | a5:3 r:1
            """);
        Strain fireside = new(4, "G | D/F# | Em | A | G | D/F# | Em A7 | D", """
            d5:3 b4:1      | a4:2 r                   | g4:1 b4 e5:2       | c#5:2 r |
            b4:1 d5 g5:2 | f#5:1.5 e5:.5 d5:1 r | g4:1 b4 e5 c#5 | d5:3 r:1
            """);
        // Ends on A7, whose pull to D leads from the last verse back into the call.
        Strain embers = new(4, "Bm | G | D | A | Bm | G | Em | A7", """
            f#5:2 d5:1 b4 | d5:3 r:1     | f#5:1.5 e5:.5 d5:1 a4 | c#5:3 r:1 |
            f#5:2 b5:1 a5 | g5:2 d5:1 b4 | e5:1.5 f#5:.5 g5:1 b4 | a4:1 c#5 e5 r
            """);
        // Both figures fill four beats: the strum 1+1+1+.5+.5, the picking eight halves. Swing
        // makes the second half of each beat late in both alike.
        Part strum = Chords(Lute, .3f, "a3", "r 1+2+3 r 1+2+3:.5 2+3"), picking = Chords(Harp, .45f, "f#3", "1:.5 3 2 4 1 3 2 4");
        Part sparks = Chords(Harp, .45f, "f#3", "1:1 2:.5 3 4:1 3"), strings = Chords(Strings, .16f, "f#3", "1+2+3:4");
        Part bass = Part.Bass("bass:1.5 r:.5 bass:1 fifth"), longBass = Part.Bass("bass:4");
        Part drum = Beat(HandDrum, .32f, "x:2 x | x:2 x:1.5 x:.5"), brush = Beat(Instrument.Brush, .09f, "r x r x");
        Part shaker = Beat(Shaker, .045f, "r x r x:.5 x");
        // At .12 the second half of a beat starts at .62, about .36 s after the beat instead of
        // .29. Fireside comes twice, first without a Lead and so 1.45 times as strong, then with
        // the tune on the music box. Eight verses of 32 beats last about 148 s.
        return new(Tempo: 104, Hall: 1.2f, Swing: .12f,
            new(call, Lead(Reed), strum, bass, brush),
            new(answer, Lead(Flute), strum, bass, drum, brush),
            new(toast, Lead(Squeezebox), Second(Flute), picking, bass, drum, shaker),
            new(fireside, picking, strings, longBass),
            new(fireside, Lead(MusicBox), sparks, strings, longBass),
            new(call, Lead(Horn, octave: -1), sparks, bass, brush),
            new(answer, Lead(Flute), Second(Reed), strum, strings, bass, drum, brush),
            new(embers, Lead(MusicBox), sparks, strings, longBass));
    }

    /// <summary>The inn in summer: steel drum and marimba in F, with every bar cut into three, three and two, and a nap at noon.</summary>
    private static Piece ShuttersOpen()
    {
        // Many bars start 1.5 + 1.5 + 1, the three, three and two counted in half beats; the first
        // hides it as .5 1 .5, a rest and four halves.
        Strain call = new(4, "F | Bb | C | F | Dm | Gm | C7 | C", """
            c5:.5 f5:1 a5:.5 r a5 g5 f5 | d5:1.5 f5 d5:1         | c5:.5 e5:1 g5:.5 r g5 f5 e5    | f5:1.5 a5 r:1 |
            a5:1.5 f5 d5:1              | g5:1 bb5:.5 a5 g5:1 d5 | e5:.5 g5:1 e5:.5 c5 d5 e5 f5 | g5:3 r:1
            """);
        Strain answer = new(4, "Dm | Am | Bb | C | F7 | Bb | F C7 | F", """
            a5:.5 f5:1 d5:.5 r d5 e5 f5 | e5:1.5 c5 a4:1                 | bb4:.5 d5:1 f5:.5 r f5 g5 f5      | e5:1.5 g5 r:1 |
            c6:.5 a5:1 f5:.5 eb5:1 c5   | d5:.5 f5:1 bb5:.5 r bb5 a5 g5 | a5:.5 f5:1 c5:.5 e5 g5:1 e5:.5 | f5:3 r:1
            """);
        Strain breeze = new(4, "Bb | F | Gm | Dm | Bb | F | G7 | C", """
            d5:1.5 f5 bb5:1        | a5:1.5 g5:.5 f5:2 | bb4:.5 d5 g5:2 r:1         | f5:1.5 e5:.5 d5:2 |
            d5:.5 f5:1 d5:.5 bb5:2 | c6:1.5 a5 f5:1    | g5:.5 f5:1 d5:.5 b4:1 d5 | c5:.5 e5:1 g5:1.5 r:1
            """);
        Strain nap = new(4, "Bb | F | Gm | C | Bb | F | Gm C7 | F", """
            f5:2.5 d5:1.5       | c5:2 r       | bb4:1.5 d5 g5:1        | e5:2 r |
            d5:1.5 f5 bb5:1 | a5:2 f5:1 r | g5:1.5 f5:.5 e5:1 c5 | f5:3 r:1
            """);
        // The lute leaves out the first beat and strikes at 1.5, together with the bass, and at
        // 3.5, where the bass has no stroke.
        Part offbeat = Chords(Lute, .25f, "a3", "r:1.5 1+2+3 r:.5 1+2+3"), roll = Chords(Marimba, .36f, "f3", "1:.5 3 2 4 r 3 2 4");
        // The marimba's sound has one fixed length, so 1.5 and 1 only say when the next note
        // comes.
        Part sway = Chords(Marimba, .36f, "f3", "1:1.5 3 2:1"), strings = Chords(Strings, .14f, "f3", "1+2+3:4");
        Part bass = Part.Bass("bass:1.5 bass fifth:1"), longBass = Part.Bass("bass:3 fifth:1"), drum = Beat(HandDrum, .3f, "x:1.5 x x:1");
        Part bongo = Beat(Bongo, .14f, "r:1 x:1.5 x | r:1 x:1.5 x:.5 x:1"), shaker = Beat(Shaker, .045f, "r:1 x x x:.5 x");
        Part sticks = Beat(WoodBlock, .08f, "x:1.5 x x:1 | r x x r");
        // Swing has to stay 0 for this rhythm: of the strokes at 0, 1.5 and 3 it would delay only
        // the middle one. The first nap has no Lead and is played up; in the second the flute
        // brings the tune. Second(Flute) at the end sings only under notes that belong to their
        // chord: a5 over Dm gets f5, while g5 gets nothing.
        return new(Tempo: 112, Hall: 1, Swing: 0,
            new(call, Lead(SteelDrum), offbeat, bass, sticks),
            new(answer, Lead(SteelDrum), Second(Marimba, .5f), offbeat, bass, drum, shaker),
            new(breeze, Lead(Flute), roll, bass, bongo),
            new(nap, sway, strings, longBass),
            new(nap, Lead(Flute), sway, strings, longBass, shaker),
            new(call, Lead(Marimba), Double(Reed, .35f), offbeat, bass, sticks),
            new(breeze, Lead(SteelDrum), sway, bass, bongo),
            new(answer, Lead(SteelDrum), Second(Flute), offbeat, bass, drum, bongo));
    }
}
