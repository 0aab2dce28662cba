/*
 * Builds everyday noises out of the tones, bells, knocks, drums and noise of a Sketch, as
 * extension methods. Those that return the sketch can be chained; the footstep, the coin and the
 * anvil end a chain. Air, Fireplace, Ticks, Drips, Clinks and Murmur spread themselves over
 * sound.Loop, so its length has to be known before they are called.
 */
namespace Quillmoor.Art.Sound;

/// <summary>Noises that several recipes share, put together from the plain ones of a <see cref="Sketch"/>.</summary>
internal static class Foley
{
    public static Sketch Swing(this Sketch sound, float at, float gain) =>
        sound.Noise(at, .28f, 600, 2300, gain: gain * .8f, narrow: 2, attack: .08f, fall: 0);

    public static Sketch Crackle(this Sketch sound, float at, float seconds, int count, float gain = .6f)
    {
        for (int i = 0; i < count; i++)
        {
            // Each crack gets its own moment, pitch and loudness. The moments are rolled
            // independently, so cracks may fall together.
            sound.Noise(at + sound.Roll(0, seconds), .02f, sound.Roll(900, 2800), 800,
                gain: gain * sound.Roll(.3f, 1), narrow: 1.5f, attack: .001f);
        }
        return sound;
    }

    /// <summary>
    /// The noise follows .045 seconds after the knock, as the sole follows the heel.
    /// </summary>
    public static void Step(this Sketch sound, float pitch, float heel) =>
        sound.Knock(0, pitch, gain: heel, ring: .07f)
            .Drum(0, 110, ring: .07f, gain: .5f)
            .Noise(.045f, .05f, 900, 600, gain: .25f, narrow: 1, attack: .01f);

    /// <summary>Wood or iron that sticks and slips.</summary>
    public static Sketch Creak(this Sketch sound, float at, float from, float to, float seconds, float gain = .5f)
    {
        for (float time = 0; time < seconds;)
        {
            // The pitch glides by ratio, so from 100 to 400 it is at 200 halfway; from and to must
            // be above zero. The loudness is an arch that starts and ends at about .16 of its
            // peak, so that the first slip is heard.
            float part = time / seconds, pitch = from * MathF.Pow(to / from, part), loud = gain * MathF.Sin((part * .9f + .05f) * MathF.PI);
            sound.Tone(at + time, .03f, pitch * 4.1f, pitch * 3.9f, gain: loud * .6f, attack: .001f, fall: 6)
                .Noise(at + time, .012f, pitch * 9, pitch * 7, gain: loud * .5f, narrow: 2, attack: .001f);
            // The next slip comes 1.6 to 2.6 periods later, 16 to 26 milliseconds at a pitch of
            // 100. The uneven gaps make it creak rather than hum.
            time += 1 / pitch * sound.Roll(1.6f, 2.6f);
        }

        return sound;
    }

    public static void Coin(this Sketch sound, float at, float gain)
    {
        // Rolled once for both bells, so their interval stays the same from coin to coin.
        float pitch = sound.Roll(1750, 2150);
        sound.Bell(at, pitch, ring: .3f, gain: gain * .6f, glass: .8f)
            .Bell(at + .035f, pitch * 1.34f, ring: .45f, gain: gain * .5f, glass: .5f)
            .Noise(at, .015f, 4000, 3000, gain: gain * .3f);
    }

    public static void Anvil(this Sketch sound, float at, float pitch, float gain) =>
        sound.Bell(at, pitch, ring: .8f, gain: gain * .7f, glass: 1)
            .Bell(at, pitch * 1.52f, ring: .5f, gain: gain * .35f, glass: .8f)
            .Noise(at, .03f, 2600, 1800, gain: gain * .7f, narrow: 1, attack: .001f)
            .Drum(at, 150, ring: .12f, gain: gain * .5f);

    /// <summary>Swells that lie over each other and so have no beginning and no end.</summary>
    public static Sketch Air(this Sketch sound, float pitch, float gain)
    {
        const int swells = 6;
        // Each swell lasts two steps and the next begins after one: in a loop of 12 seconds they
        // start every 2 and last 4. The last one runs a step past the loop's end.
        float step = sound.Loop / swells;
        for (int i = 0; i < swells; i++)
        {
            sound.Noise(i * step, step * 2, pitch * sound.Roll(.85f, 1.2f), pitch * sound.Roll(.85f, 1.2f),
                gain: gain * .08f, narrow: .8f, attack: step * .5f, fall: 0);
        }
        return sound;
    }

    /// <summary>
    /// Many faint cracks lie under a few loud ones. The second count cuts the loop to whole seconds
    /// before halving: 9.8 seconds give 68 faint and 4 loud ones, and less than 2 seconds no loud
    /// one.
    /// </summary>
    public static Sketch Fireplace(this Sketch sound, float gain) =>
        sound.Air(pitch: 480, gain: gain * .15f)
            .Crackle(0, seconds: sound.Loop, count: (int)(sound.Loop * 7), gain: gain * .22f)
            .Crackle(0, seconds: sound.Loop, count: (int)sound.Loop / 2, gain: gain * .35f);

    /// <summary>A clock, all through a loop; <paramref name="each"/> is the seconds from tick to tock.</summary>
    public static Sketch Ticks(this Sketch sound, float each, float gain)
    {
        // Tick and tock keep alternating over the loop's end only if an even number of them fills
        // it, such as 16 for 8 seconds at .5. The step must be above zero, or this would not end.
        for (int i = 0; i < sound.Loop / each; i++) sound.Knock(i * each, i % 2 == 0 ? 1150 : 900, gain, ring: .04f);
        return sound;
    }

    public static Sketch Drips(this Sketch sound, int count, float gain)
    {
        for (int i = 0; i < count; i++)
        {
            // Each drip stays in the first .8 of its own share of the loop, so drips come unevenly
            // but don't bunch. With 5 drips in 10 seconds, the third falls between 4 and 5.6.
            sound.Tone((i + sound.Roll(0, .8f)) * sound.Loop / count, .09f, sound.Roll(700, 1000), sound.Roll(1100, 1500),
                gain, attack: .003f, fall: 4, second: 0);
        }
        return sound;
    }

    public static Sketch Clinks(this Sketch sound, int count, float gain)
    {
        for (int i = 0; i < count; i++)
            sound.Bell(sound.Roll(0, sound.Loop), sound.Roll(1700, 2600), ring: .3f, gain: gain * sound.Roll(.4f, 1), glass: .8f);
        return sound;
    }

    /// <summary>People who talk too far away to be understood, spread over a loop.</summary>
    public static Sketch Murmur(this Sketch sound, int speakers, float gain)
    {
        for (int i = 0; i < speakers; i++)
        {
            // Each speaker starts within their own share of the loop and keeps one base pitch,
            // around which the four words vary.
            float at = (i + sound.Roll(0, 1)) * sound.Loop / speakers, pitch = sound.Roll(95, 210);
            // Words last .2 seconds but start .17 to .3 apart, so some run into each other.
            for (int word = 0; word < 4; word++, at += sound.Roll(.17f, .3f))
            {
                sound.Say(at, .2f, pitch * sound.Roll(.9f, 1.2f), pitch * sound.Roll(.85f, 1.1f), AnyVowel(), AnyVowel(),
                    size: sound.Roll(.9f, 1.15f), gain: gain * sound.Roll(.4f, .8f));
            }
        }

        return sound;

        // Cutting the roll to a whole number draws from the vowels that come before Vowel.M.
        Vowel AnyVowel() => (Vowel)(int)sound.Roll(0, (int)Vowel.M);
    }
}
