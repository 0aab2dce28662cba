/*
 * Makes the recipes for wordless voices by crossing every throat with every mood, 32 in all, under
 * names such as "VoiceLow_Cheer". A mood is written once, as multiples of the throat's pitch, and
 * Say draws its syllables from vowel to vowel.
 */
namespace Quillmoor.Art.Sound;

public static partial class SoundBook
{
    /// <summary>Voices are played at full volume wherever they come from.</summary>
    private const float VoiceLoudness = .5f;

    /// <summary>Nobody speaks a language that exists; four throats share eight moods.</summary>
    private static Dictionary<string, Recipe> Voices
    {
        get
        {
            Dictionary<string, Recipe> all = [];
            foreach ((string name, float pitch, float size) in (ReadOnlySpan<(string, float, float)>)
                [("Low", 112, 1.15f), ("Mid", 190, 1), ("High", 310, .82f), ("Warm", 150, 1.05f)])
            {
                // Stretches most times by a quarter for one throat. Starts and lengths must be
                // scaled alike, or syllables would collide.
                float slow = name == "Warm" ? 1.25f : 1;
                Add("Cheer", sound => sound
                    .Say(0, .16f * slow, pitch * 1.1f, pitch * 1.3f, Vowel.E, Vowel.A, size)
                    .Say(.18f * slow, .42f * slow, pitch * 1.4f, pitch * 1.75f, Vowel.A, Vowel.E, size));
                Add("Giggle", sound =>
                {
                    // Five short bursts sink from 1.6 to 1.24 times the pitch and fade from 1 to
                    // .52, with .02 seconds of silence between them.
                    for (int i = 0; i < 5; i++)
                    {
                        sound.Say(i * .12f * slow, .1f * slow, pitch * (1.6f - i * .09f), pitch * (1.4f - i * .09f), Vowel.I, Vowel.E, size,
                            gain: 1 - i * .12f);
                    }
                });
                Add("Hello", sound => sound
                    .Say(0, .15f * slow, pitch, pitch * 1.15f, Vowel.A, Vowel.E, size)
                    .Say(.17f * slow, .38f * slow, pitch * 1.35f, pitch * .95f, Vowel.O, Vowel.U, size));
                Add("Hey", sound => sound
                    .Noise(0, .05f, 1500, 1900, gain: .15f, narrow: 1, attack: .02f, fall: 0)
                    .Say(.03f, .3f * slow, pitch * 1.15f, pitch * 1.4f, Vowel.E, Vowel.I, size));
                Add("Hm", sound => sound.Say(0, .45f * slow, pitch * .95f, pitch * 1.2f, Vowel.M, Vowel.M, size));
                Add("Huff", sound => sound
                    .Say(0, .2f * slow, pitch * 1.1f, pitch * .8f, Vowel.U, Vowel.O, size)
                    .Noise(.08f, .25f, 1300, 800, gain: .35f, narrow: 1, attack: .04f, fall: 0));
                Add("Ow", sound => sound.Say(0, .34f * slow, pitch * 1.5f, pitch * .9f, Vowel.A, Vowel.U, size));
                // The second syllable starts .02 seconds before the first ends, so both melt into
                // one cry.
                Add("Shout", sound => sound
                    .Say(0, .12f, pitch * 1.2f, pitch * 1.45f, Vowel.A, Vowel.A, size)
                    .Say(.1f, .36f * slow, pitch * 1.55f, pitch * 1.3f, Vowel.A, Vowel.O, size, gain: 1.1f));

                // The actions run long after this loop, but each keeps the pitch, size and slow of
                // its own round. A mood added twice would replace the first.
                void Add(string mood, Action<Sketch> draw) => all[$"Voice{name}_{mood}"] = new(draw, Loudness: VoiceLoudness);
            }

            return all;
        }
    }
}
