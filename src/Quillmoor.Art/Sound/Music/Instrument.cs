/*
 * Pairs each player's seat between left and right with a function that makes one note as an array
 * of samples. Band.Note calls that function with the rate, a pitch and a length, keeps the array
 * for later strokes, and divides it by its loudest moment. So how loud a sound comes out here does
 * not set the balance of a piece; the gain of its Part does. Band.Play then splits the note by
 * Pan: 0 gives both sides about .71, -1 only the left.
 */
namespace Quillmoor.Art.Sound;

/// <summary>A member of the inn's band.</summary>
/// <param name="Pan">Where it sits, from -1 (left) to 1.</param>
/// <param name="Sound">One note, from the rate, its pitch and its seconds.</param>
internal sealed record Instrument(float Pan, Func<int, float, float, float[]> Sound)
{
    /// <summary>
    /// Asks for less than the written length: a note of .5 s is made with .47 s before Ebb gets it.
    /// </summary>
    public static readonly Instrument Flute = new(.12f, (rate, pitch, seconds) => Timbres.Ebb(Timbres.Flute(rate, pitch, seconds * .94f), rate));
    public static readonly Instrument Reed = new(-.15f, Timbres.Reed);
    public static readonly Instrument Squeezebox = new(-.2f, Timbres.Squeezebox);
    public static readonly Instrument Horn = new(-.1f, (rate, pitch, seconds) => Timbres.Ebb(Timbres.Horn(rate, pitch, seconds * .9f), rate));
    public static readonly Instrument Strings = new(.35f, Timbres.Fiddle);

    /// <summary>
    /// Asks for .7 s more than written, so a string can still ring while the next notes begin;
    /// Band.Lay adds up what overlaps.
    /// </summary>
    public static readonly Instrument Harp = new(-.4f, (rate, pitch, seconds) =>
        Damped(Timbres.Touch(Timbres.Pluck(rate, pitch, seconds + .7f, 3, .35f), rate, .26f), rate, .5f));
    public static readonly Instrument Lute = new(.4f, (rate, pitch, seconds) =>
        Damped(Timbres.Touch(Timbres.Pluck(rate, pitch, seconds + .12f, 1.6f, .2f), rate, .2f), rate, .14f));
    public static readonly Instrument Bass = new(0, (rate, pitch, seconds) =>
        Damped(Timbres.Struck(rate, pitch, seconds + .05f, .008f,
            [(1, 1, 2.8f), (2, .55f, 1.6f), (3, .25f, .8f), (4, .1f, .4f), (5, .06f, .3f), (7, .04f, .15f)], touch: .2f), rate, .1f));

    public static readonly Instrument MusicBox = new(.25f, (rate, pitch, seconds) =>
        Damped(Timbres.Struck(rate, pitch, seconds + .8f, .003f,
            [(1, 1, 2.4f), (2, .22f, 1.2f), (3, .08f, .5f), (5.4f, .06f, .2f), (8.2f, .05f, .12f)], touch: .42f), rate, .5f));
    /// <summary>
    /// Drops the length: short and long notes are made with the same .9 s. Band still keeps one
    /// array for each length, as the length belongs to its key.
    /// </summary>
    public static readonly Instrument Marimba = new(-.2f, (rate, pitch, _) =>
        Timbres.Struck(rate, pitch, .9f, .002f, [(1, 1, .9f), (2, .08f, .4f), (3.98f, .25f, .16f), (9.7f, .12f, .05f)], touch: .3f));
    public static readonly Instrument SteelDrum = new(.1f, (rate, pitch, seconds) =>
        Damped(Timbres.Struck(rate, pitch, seconds + .4f, .006f,
            [(1, 1, 1.5f), (2, .45f, 1), (2.008f, .2f, 1.2f), (3, .2f, .5f), (4, .1f, .35f), (5.9f, .09f, .25f), (8.1f, .07f, .15f)],
            touch: .42f), rate, .3f));

    /// <summary>
    /// Pitch and length are dropped from here to the Brush, since Part.Beat hands over key 0 and
    /// one beat for every stroke. What differs between two strokes is their stress and gain, and
    /// what Band's dice add.
    /// </summary>
    public static readonly Instrument HandDrum = new(0, (rate, _, _) => Timbres.Drum(rate, 82, .28f));
    public static readonly Instrument KettleDrum = new(-.1f, (rate, _, _) => Timbres.Drum(rate, 65, .9f));
    public static readonly Instrument Bongo = new(.3f, (rate, _, _) => Timbres.Drum(rate, 220, .12f));
    public static readonly Instrument WoodBlock = new(-.45f, (rate, _, _) =>
        Timbres.Struck(rate, 740, .1f, .001f, [(1, 1, .09f), (2.31f, .35f, .05f), (4.9f, .2f, .03f)], touch: .25f));
    public static readonly Instrument Shaker = new(.5f, (rate, _, _) => Timbres.Noise(rate, .09f, 4300, 4300, 1.1f, .014f, 4, seed: 5));
    public static readonly Instrument Brush = new(-.3f, (rate, _, _) => Timbres.Noise(rate, .16f, 2200, 1500, .7f, .004f, 5, seed: 9));

    private static float[] Damped(float[] note, int rate, float seconds) => Timbres.Ends(note, rate, 0, seconds);
}
