/*
 * Writes four looping pieces as data: a jig, a march, a procession and a tiptoe tune. Each method
 * sets down its melodies with their chords as strains, its accompaniment as parts with short
 * repeating figures, and then lines both up as verses. Nothing sounds yet: MusicBook finds the
 * method by the name of the clip, Piece.Strokes plays each part against the strain of its verse,
 * and Band lays the strokes into a ring. A part holds no chords of its own, so one figure serves
 * several strains, as long as its bars have as many beats as theirs.
 */
using static Quillmoor.Art.Sound.Instrument;
using static Quillmoor.Art.Sound.Part;

namespace Quillmoor.Art.Sound;

public static partial class MusicBook
{
    /// <summary>Exploring: a jig in A with the low seventh of country tunes. A beat is an eighth here.</summary>
    private static Piece OverTheStile()
    {
        // Six beats a bar, one chord for each bar. A length holds for the notes after it until
        // another is written, so the first bar is 2+1+1+1+1 = 6.
        Strain call = new(6, "A | G | D | A | A | G | D | E", """
            e5:2 a4:1 c#5 d5 e5   | d5:2 g4:1 b4 d5 g5  | f#5:2 d5:1 a5:2 f#5:1 | e5:3 c#5:2 r:1 |
            a4:1 c#5 e5 a5:2 e5:1 | g5:2 d5:1 b4:2 d5:1 | f#5:1 e5 d5 a4:2 d5:1 | b4:5 r:1
            """);
        Strain answer = new(6, "D | A | Bm | E | F#m | D | G | A", """
            d5:1 f#5 a5 f#5:2 d5:1  | c#5:2 e5:1 a5:3        | b4:1 d5 f#5 b5:2 a5:1 | g#5:2 f#5:1 e5:2 r:1 |
            f#5:1 e5 c#5 a5:2 f#5:1 | a5:1 f#5 e5 d5:2 f#5:1 | g5:2 d5:1 b4 a4 g4    | a4:5 r:1
            """);
        // No G chord here, so the seventh is the high g#5 over E; the other three strains have g5
        // over G.
        Strain glen = new(6, "F#m | D | A | E | F#m | D | E | A", """
            c#5:3 a4 | d5:3 f#5:2 r:1 | e5:3 c#5 | b4:4 r:2 | c#5:3 f#5 | a5:3 f#5:2 r:1 | e5:3 g#5 | a5:3 r
            """);
        Strain view = new(6, "D | A | Bm | F#m | D | A | G | E", """
            a5:3 f#5:2 a5:1       | e5:3 c#5:2 e5:1      | f#5:2 b5:1 f#5 e5 d5 | c#5:5 r:1 |
            d5:1 e5 f#5 a5:2 b5:1 | a5:2 e5:1 c#5:2 e5:1 | d5:1 g5 a5 b5:2 g5:1 | e5:3 b4:2 r:1
            """);
        // Numbers count up from the floor, not from the root, which keeps the hand in place when
        // the chord changes: from g3, 1+2+3 is a3 c#4 e4 for A, but a3 d4 f#4 for D.
        Part strum = Chords(Lute, .28f, "g3", "1+2+3:2 2:1 1+3:2 2:1"), ripple = Chords(Harp, .42f, "e3", "1 2 3 4 3 2");
        // Bass is written with its class because both Instrument, as a field, and Part, as a
        // method, have that name.
        Part strings = Chords(Strings, .17f, "g3", "1+2+3:6"), bass = Part.Bass("bass:2 r:1 fifth:2 r:1"), longBass = Part.Bass("bass:6");
        // With eighths as beats, Strokes gives the first of a bar a stress of 1 and the other
        // whole beats .9, the fourth too. The lilt of three and three has to come from the
        // figures.
        Part drum = Beat(HandDrum, .3f, "x:3 x:2 x:1 | x:3 x"), hooves = Beat(WoodBlock, .07f, "r:2 x:1 x:2 x:1");
        Part shaker = Beat(Shaker, .05f, "r:2 x:1 r:2 x:1");
        // Ten verses of 48 beats last 480 * 60 / 276, about 104 s. The fourth and the ninth have
        // no Lead, so Strokes makes their parts 1.45 times as strong: the strings go from .17 to
        // about .25.
        return new(Tempo: 276, Hall: 1.3f, Swing: 0,
            new(call, Lead(Flute), strum, bass, hooves),
            new(answer, Lead(Flute), strum, bass, drum, hooves),
            new(view, Lead(Horn, octave: -1), Double(MusicBox, .35f), ripple, strings, longBass),
            new(glen, ripple, strings, longBass),
            new(glen, Lead(MusicBox), ripple, strings, longBass, hooves),
            new(call, Lead(Squeezebox), strum, bass, drum, shaker),
            new(answer, Lead(Squeezebox), Second(Flute), strum, bass, drum, shaker),
            new(view, Lead(Flute), Second(Reed), ripple, strings, longBass, drum),
            new(view, strum, strings, longBass, hooves),
            new(glen, Lead(Flute), ripple, longBass));
    }

    /// <summary>The dungeons: a small, brave march in D minor that finds a light in its middle.</summary>
    private static Piece DownTheCellarStairs()
    {
        Strain call = new(4, "Dm | Dm | C | Dm | Bb | F | Gm | A", """
            d4:.75 e4:.25 f4:.5 a4 d5:1.5 c5:.5   | a4:1 f4:.5 g4 a4:2  | g4:.75 a4:.25 g4:.5 e4 c5:1.5 g4:.5 | a4:3 r:1 |
            bb4:.75 c5:.25 d5:.5 bb4 f5:1.5 d5:.5 | c5:1 a4:.5 bb4 c5:2 | bb4:1 d5:.5 bb4 g4:1 bb4            | a4:3 r:1
            """);
        // Two chords in one bar share it: in the seventh, a4 and d5 lie over Dm, and c#5 comes
        // with the A in the second half.
        Strain answer = new(4, "Bb | F | Gm | A | Bb | Gm | Dm A | Dm", """
            f5:.75 g5:.25 f5:.5 d5 bb4:1.5 d5:.5  | f5:1 c5:.5 d5 c5:2     | bb4:.75 a4:.25 g4:.5 bb4 d5:1.5 e5:.5 | e5:1 c#5 a4 r |
            bb4:.75 c5:.25 d5:.5 bb4 f5:1.5 d5:.5 | g5:1 f5:.5 e5 d5:1 bb4 | a4:1 d5 c#5:.5 d5 e5:1                | d5:3 r:1
            """);
        // Starts on F instead of Dm. Sharps and flats stand on each note, as no key is given: b4
        // is plain over G here, while the answer has bb4 over Gm.
        Strain torch = new(4, "F | C | Dm | Am | Bb | F | G | A", """
            a5:2 f5:1 c5          | e5:1.5 f5:.5 g5:2  | f5:2 d5:1 a4         | c5:1.5 d5:.5 e5:2 |
            d5:1 f5 bb5:1.5 a5:.5 | a5:1 g5:.5 f5 c5:2 | b4:1 d5 g5:1.5 f5:.5 | e5:2 c#5:1 r
            """);
        Part steps = Chords(Lute, .42f, "d3", "1:.5 3 2 3 1 3 2 3"), ripple = Chords(Harp, .45f, "f3", "1:.5 2 3 4 5 4 3 2");
        Part strings = Chords(Strings, .18f, "e3", "1+2+3:4"), bass = Part.Bass("bass:1 r:.5 bass bass:1 fifth");
        Part drum = Beat(HandDrum, .38f, "x:1.5 x:.5 x:2");
        Part march = Beat(Instrument.Brush, .09f, "r:1 x:.75 x:.25 r:1 x | r:1 x:.75 x:.25 x:.5 x x:1");
        // The 8 is the distance to the next stroke, not how long it rings: one stroke for two
        // bars, four in a strain.
        Part slowBass = Part.Bass("bass:2 bass"), kettle = Beat(KettleDrum, .3f, "x:8");
        // Double at octave 1 adds 12 to each key, so the flute plays the horn's last answer an
        // octave higher. Double does not count as a Lead; a verse with it alone would be played up
        // as one without a tune.
        return new(Tempo: 112, Hall: 1.8f, Swing: 0,
            new(call, Lead(Reed), steps, bass, drum),
            new(answer, Lead(Horn), steps, strings, bass, drum, march),
            new(torch, Lead(Flute), ripple, strings, slowBass, kettle),
            new(call, steps, strings, slowBass, drum),
            new(torch, Lead(Reed), ripple, slowBass, kettle),
            new(answer, Lead(Horn), Double(Flute, .35f, octave: 1), steps, strings, bass, drum, march));
    }

    /// <summary>The dungeons of honour: a slow procession in C minor, for horns, strings and kettle drum.</summary>
    private static Piece OldBanners()
    {
        // The first four bars of both call and answer. A raw string drops its last line break, so
        // the empty line leaves one in the text and keeps the bar line apart from the c5 that is
        // joined on.
        const string opening = """
            g4:1 c5:1.5 d5:.5 eb5:1 | eb5:1.5 c5:.5 ab4:2 | g4:1 bb4:1.5 c5:.5 eb5:1 | d5:3 r:1 |

            """;
        Strain call = new(4, "Cm | Ab | Eb | Bb | Fm | Cm | Ab | G", opening + """
            c5:1 f5:1.5 eb5:.5 c5:1 | eb5:1.5 d5:.5 c5:1 g4 | ab4:1 c5 eb5:1.5 c5:.5 | d5:2 b4:1 r
            """);
        Strain answer = new(4, "Cm | Ab | Eb | Bb | Fm | Cm | Ab G | Cm", opening + """
            c5:1 f5:1.5 g5:.5 ab5:1 | g5:1.5 eb5:.5 c5:1 eb5 | eb5:1 c5 d5 b4 | c5:3 r:1
            """);
        Strain glory = new(4, "Eb | Bb | Cm | Gm | Ab | Eb | Fm | G", """
            g5:1.5 f5:.5 eb5:1 bb4 | d5:1 f5 bb5:2  | g5:1.5 f5:.5 eb5:1 c5  | bb4:1 d5 g5:2 |
            ab5:1.5 g5:.5 eb5:1 c5 | bb4:1 eb5 g5:2 | f5:1 ab5:.5 g5 f5:1 c5 | d5:3 r:1
            """);
        // Numbers above three go on into the next octave: for Cm from c3, 4 is c4 and 5 is eb4.
        Part strings = Chords(Strings, .22f, "f3", "1+2+3:4"), pillars = Chords(Harp, .32f, "c3", "1+2+3:1 4 3+5 4");
        Part ripple = Chords(Harp, .42f, "eb3", "1:.25 2 3 4 5:.5 4 3 4 5 4"), bass = Part.Bass("bass:2 bass:1.5 bass:.5");
        Part kettle = Beat(KettleDrum, .42f, "x:4 | x:3 x:.5 x"), roll = Beat(Instrument.Brush, .07f, "r:1 x:.5 x:.25 x x:1 x");
        // Call and glory end on G and stay open; only the answer comes home to Cm, and it is kept
        // for the end, from where the ring leads back to the Cm of the call.
        return new(Tempo: 84, Hall: 2.4f, Swing: 0,
            new(call, Lead(Horn), pillars, strings, bass, kettle),
            new(glory, Lead(Flute), Double(MusicBox, .3f), ripple, strings, Part.Bass("bass:4")),
            new(call, pillars, strings, bass),
            new(glory, Lead(Reed), ripple, Part.Bass("bass:4"), kettle),
            new(answer, Lead(Horn), Second(Horn, .5f), pillars, strings, bass, kettle, roll));
    }

    /// <summary>The endless dungeon: on tiptoe in E minor, past chests that may have teeth.</summary>
    private static Piece MindTheLid()
    {
        // Sevenths such as C7 and B7 lose their fifth in the figures: from g3, 1+2+3 is a3 b3 d#4
        // for B7. The tune may still use the f#5.
        Strain call = new(4, "Em | Em | Am | Em | C7 | B7 | Em C | B7", """
            e4:.5 r g4 r b4 a#4 b4:1 | e5:.5 r b4 r g4:1 r      | a4:.5 r c5 r e5 d#5 e5:1    | g5:.5 f#5 e5 r b4:1 r |
            c5:.5 e5 g5 e5 bb4:1 r   | b4:.5 d#5 f#5 d#5 a4:1 r | g4:.5 b4 e5:1 g4:.5 c5 e5:1 | d#5:.5 c5 b4:1 r:2
            """);
        Strain answer = new(4, "C | G | F | B7 | Am | F | Em B7 | Em", """
            c5:.5 c5 e5 r g4:1 r  | b4:.5 b4 d5 r g4:1 r  | a4:.5 c5 f5 r a5:1 r          | f#5:.5 d#5 b4 r a4:1 r |
            c5:.5 e5 a5 e5 c5:1 r | c5:.5 f5 a5 f5 c5:1 r | b4:.5 g5 e5:1 d#5:.5 b4 f#5:1 | e5:.5 r b4 r e4:1 r
            """);
        Strain glitter = new(4, "G | D | Em | B7 | C | G | F#7 | B7", """
            d5:1.5 c#5:.5 d5:1 g5   | f#5:1 d5 a4:2        | b4:1.5 a#4:.5 b4:1 e5            | d#5:1 b4 f#4:2 |
            g4:.5 c5 e5 f#5 g5:1 e5 | d5:.5 c#5 d5 g5 b4:2 | a#4:.5 c#5 f#5:1 e5:.5 c#5 a#4:1 | b4:.5 r f#5 r b4:1 r
            """);
        Strain heldBreath = new(4, "Em | Am | C | B7 | Em | Am | F | B7", """
            e5:3 r:1 | c5:2 a4:1 r | g4:1 c5 e5:2 | d#5:3 r:1 | g5:3 r:1 | e5:2 c5:1 r | a4:1 c5 f5:2 | f#5:1 d#5 b4 r
            """);
        // Short chords on the second and fourth beat, just where the bass figure below rests, so
        // the two take turns.
        Part tiptoe = Chords(Lute, .34f, "g3", "r:1 1+2+3:.5 r:1.5 1+2+3:.5 r");
        Part bellows = Chords(Squeezebox, .15f, "g3", "r:1 1+2+3:.5 r:1.5 1+2+3:.5 r");
        Part strings = Chords(Strings, .15f, "g3", "1+2+3:4"), bass = Part.Bass("bass:1 r fifth r"), walk = Part.Bass("bass:1 fifth bass fifth");
        Part clock = Beat(WoodBlock, .1f, "r:1 x r x | r x r:.5 x x:1"), drum = Beat(HandDrum, .3f, "x:2 x");
        Part shaker = Beat(Shaker, .05f, "x:1 x:.5 x x:1 x:.5 x");
        // Swing delays what falls on a half beat: .5 sounds at .64 of a beat, .3 s instead of .23.
        // Whole beats stay, so eight verses of 32 beats last exactly 120 s.
        return new(Tempo: 128, Hall: 1.5f, Swing: .14f,
            new(call, Lead(Marimba), Double(Reed, .4f, octave: -1), tiptoe, bass, clock),
            new(answer, Lead(Reed), tiptoe, bass, drum, clock),
            new(glitter, Lead(MusicBox), Double(Reed, .4f, octave: -1), bellows, walk, shaker),
            new(call, tiptoe, bass, clock),
            new(heldBreath, Lead(MusicBox), strings, bass),
            new(call, Lead(Marimba), tiptoe, bass, drum),
            new(glitter, Lead(Flute), bellows, bass, clock),
            new(answer, Lead(Reed), Second(Marimba, .55f), tiptoe, walk, drum, clock, shaker));
    }
}
