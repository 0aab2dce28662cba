/*
 * Recipes for sounds that are struck once and die away: fanfares, pop-ups, cards, forging. Each
 * entry pairs a name with an action that lays tones, noises and drums on a Sketch, each at its own
 * second, so that layers may overlap or answer one another. Nothing sounds while the dictionary is
 * built: Recipes merges it with the other chapters, and Clip later finds a recipe by name and has
 * it recorded. No entry here sets Loop, so they are made at FullRate and at full Loudness.
 */
namespace Quillmoor.Art.Sound;

public static partial class SoundBook
{
    /// <summary>
    /// Built anew at each reading, which happens once, when Recipes is filled. A name given twice
    /// in here would quietly replace the first entry, but a name that another chapter has too makes
    /// ToDictionary throw, and then SoundBook can't be used at all. Names are compared by ordinal,
    /// so "warning" wouldn't find "Warning".
    /// </summary>
    private static Dictionary<string, Recipe> Jingles => new()
    {
        ["Inn_levelup_01"] = new(sound => sound
            .Play(0, 120, "d4:.25 f#4 a4 d5 f#5 a5 d6:2", Harp, gain: .7f)
            .Play(.75f, 120, "d4+a4+f#5:2.5", Timbres.Horn, gain: .25f)
            .Play(.75f, 120, "a5:.5 f#5 a5:.25 b5 d6:2", Timbres.Flute, gain: .4f)
            .Drum(.75f, 75, ring: .6f, gain: .7f)
            .Hall(.25f, seconds: 1.6f)),
        ["revival_01"] = new(sound => sound
            .Noise(0, 1.2f, 500, 3500, gain: .3f, narrow: 2, attack: .3f, fall: 0)
            .Play(.3f, 120, "e4:.3 b4 e5 g#5 b5 e6:2", Chime, gain: .5f)
            .Say(.7f, 2, 329, 331, Vowel.U, Vowel.A, size: .9f, gain: .25f)
            .Play(.7f, 120, "e4+b4+g#5:3", Timbres.Fiddle, gain: .3f)
            .Hall(.35f, seconds: 2)),
        ["BGM_WinResult"] = new(sound => sound
            .Play(0, 132, "g4:.5 g4:.25 g4 c5:.5 e5 g5:.75 e5:.25 g5:1 c6:3", Timbres.Horn, gain: .45f)
            .Play(0, 132, "r:1 c4+g4:1 e4+c5 g4+e5 f4+a4+c5 c4+g4+e5:3", Harp, gain: .5f)
            .Play(0, 132, "r:4 e5:.5 f5 g5:3", Timbres.Flute, gain: .3f)
            .Drum(0, 80, ring: .4f, gain: .7f)
            .Drum(.45f, 80, ring: .4f, gain: .6f)
            .Drum(1.36f, 80, ring: .4f, gain: .6f)
            .Drum(1.82f, 70, ring: .7f, gain: .8f)
            .Hall(.25f, seconds: 1.6f)),
        ["BGM_LoseResult"] = new(sound => sound
            .Play(0, 80, "e5:1 d5 c5 b4:1.5 g#4:.5 a4:3", Timbres.Flute, gain: .5f)
            .Play(0, 80, "a3+c4:1 g3+b3 f3+a3 e3+g#3:2 a2+e3+c4:3", Harp, gain: .6f)
            .Drum(0, 62, ring: .8f, gain: .4f)
            .Drum(3.75f, 58, ring: 1, gain: .5f)
            .Hall(.3f, seconds: 2)),
        ["BGM_Build"] = new(sound =>
        {
            // Strokes on a half second are low (0, .5, 1, 1.5 give 410), those between are high
            // (.25 and 1.25 give 520). The test for 0 is exact only because quarters have no
            // rounding error as floats; a time such as .3 would need another test.
            foreach (float at in (ReadOnlySpan<float>)[0, .25f, .5f, 1, 1.25f, 1.5f])
                sound.Knock(at, at % .5f == 0 ? 410 : 520, gain: .8f).Drum(at, 110, ring: .15f, gain: .3f);
            // The two strokes of a saw fill the pauses between the knocks: .75 to .97 rises, 1.75
            // to 1.97 falls through the same tones. The first must be over before the knock at 1.
            sound.Noise(.75f, .22f, 1400, 2100, gain: .4f, narrow: 1.5f, attack: .04f, fall: 0)
                .Noise(1.75f, .22f, 2100, 1400, gain: .4f, narrow: 1.5f, attack: .04f, fall: 0);
            // Six notes of half a beat take 6 * .5 * 60 / 120 = 1.5 seconds, so the long g5 lands
            // on the last knock. Whoever changes the tempo has to move the knocks too.
            sound.Play(0, 120, "g4:.5 b4 d5 b4 c5 e5 g5:1.5", Harp, gain: .55f).Hall(.15f);
        }),
        ["UI_DungeonEnter"] = new(sound => sound
            .Drum(0, 62, ring: 1, gain: .8f)
            .Knock(0, 330, gain: .5f, ring: .2f)
            .Bell(0, 147, ring: 2.2f, gain: .8f, glass: .7f)
            .Bell(0, 294, ring: 1.6f, gain: .3f, glass: .4f)
            .Noise(0, .5f, 420, 200, gain: .3f, narrow: .8f, attack: .004f)
            .Hall(.35f, seconds: 2.2f)),
        ["CombatReady"] = new(sound => sound
            .Drum(0, 85, ring: .4f, gain: .6f)
            .Drum(.2f, 85, ring: .4f, gain: .6f)
            .Drum(.4f, 85, ring: .4f, gain: .9f)
            .Drum(.8f, 65, ring: .9f, gain: 1)
            .Play(.4f, 150, "a3:.5 d4 a4:2", Timbres.Horn, gain: .5f)
            .Play(.8f, 150, "d3+a3:2", Timbres.Fiddle, gain: .4f)
            .Hall(.25f, seconds: 1.4f)),
        ["Warning"] = new(sound =>
        {
            // Three rounds, begun at 0, .8 and 1.6 seconds.
            for (int i = 0; i < 3; i++)
            {
                // At tempo 120 the chords last .35 and .4 seconds, .75 together, which leaves .05
                // of the round before the next begins. The second drum waits .35 seconds to fall
                // on the second chord: in the last round that is 1.6 and 1.95.
                sound.Play(i * .8f, 120, "e3+b3:.7 f3+c4:.8", Timbres.Horn, gain: .45f)
                    .Drum(i * .8f, 60, ring: .6f, gain: .9f)
                    .Drum(i * .8f + .35f, 70, ring: .4f, gain: .6f);
            }
            // Stands after the loop, so that the hall is asked for once and not in every round.
            sound.Hall(.25f, seconds: 1.4f);
        }),
        ["ResultPopup"] = new(sound => sound
            .Noise(0, .3f, 600, 2400, gain: .3f, narrow: 1.3f, attack: .1f, fall: 0)
            .Play(.1f, 120, "g4:.2 b4 d5 g5:1", Harp, gain: .7f)
            .Bell(.4f, 1568, ring: 1, gain: .25f)
            .Hall(.2f)),
        ["AdventureResultPopup"] = new(sound => sound
            .Noise(0, .25f, 2800, 1900, gain: .35f, narrow: 1, attack: .02f, fall: 2)
            .Noise(.16f, .2f, 2200, 3200, gain: .3f, narrow: 1, attack: .02f, fall: 2)
            .Play(.15f, 120, "c5:.25 e5 g5 b5 c6:1.2", Timbres.Flute, gain: .45f)
            .Play(.4f, 120, "c4+g4+e5:1.5", Harp, gain: .5f)
            .Hall(.2f)),
        ["Gacha_OpenBook"] = new(sound =>
        {
            // The swell lasts .95 seconds and climbs from 220 to 1800, right up to the drum below;
            // the two times belong together.
            sound.Noise(0, .95f, 220, 1800, gain: .35f, narrow: 2, attack: .4f, fall: 0).Play(0, 120, "d3+a3:2", Timbres.Fiddle, gain: .3f);
            // Five knocks, from .5 to .86 seconds, climb from 260 to 340 and grow from .25 to .49
            // in gain, so they press on towards the drum at .95.
            for (int i = 0; i < 5; i++) sound.Knock(.5f + i * .09f, 260 + i * 20, gain: .25f + i * .06f);
            // Pages: each lasts .12 seconds, just the step between them, so one begins where the
            // last one ends, from 1.25 to 1.85.
            for (int i = 0; i < 5; i++) sound.Noise(1.25f + i * .12f, .12f, 2400, 1500, gain: .25f, narrow: 1, attack: .02f, fall: 2);
            // Drum and fiddle enter as the swell ends. The harp starts during the pages, and its
            // seven short notes take .875 seconds, so d6 comes at about 2.33 and still sounds when
            // the bell joins it at 2.6.
            sound.Drum(.95f, 62, ring: .8f, gain: .9f)
                .Play(.95f, 120, "d4+a4+f#5:3", Timbres.Fiddle, gain: .3f)
                .Play(1.45f, 120, "d4:.25 f#4 a4 d5 e5 f#5 a5 d6:1.5", Harp, gain: .6f)
                .Bell(2.6f, 1175, ring: 1, gain: .3f)
                .Hall(.3f, seconds: 1.6f);
        }),
        ["Gacha_Card"] = new(sound => sound
            .Noise(0, .1f, 2400, 1400, gain: .4f, narrow: 1, attack: .015f, fall: 2)
            .Pluck(.02f, 587, seconds: .35f, gain: .5f)),
        ["Gacha_RareCard"] = new(sound => sound
            .Drum(0, 70, ring: .7f, gain: .8f)
            .Play(0, 140, "d4+a4:.5 f#4+d5 a4+f#5:3", Timbres.Horn, gain: .4f)
            .Play(0, 140, "d5:.25 f#5 a5 d6 a5 d6 f#6:2", Chime, gain: .4f)
            .Say(.4f, 1.6f, 293, 294, Vowel.O, Vowel.A, size: .9f, gain: .2f)
            .Hall(.3f, seconds: 1.8f)),
        ["RecruitingStart"] = new(sound => sound
            .Noise(0, 1.6f, 250, 2200, gain: .45f, narrow: 2, attack: .4f, fall: 0)
            .Play(0, 120, "d4:.4 a4 e5 b5 f#5 d6:2", Chime, gain: .45f)
            .Play(.6f, 120, "d3+a3+f#4:3", Timbres.Fiddle, gain: .35f)
            .Hall(.35f, seconds: 2)),
        ["RecruitingEnd"] = new(sound => sound
            .Noise(0, 1.2f, 2200, 250, gain: .45f, narrow: 2, attack: .2f, fall: 0)
            .Play(0, 120, "d6:.3 b5 f#5 e5 a4 d4:1.5", Chime, gain: .45f)
            .Drum(.95f, 60, ring: .9f, gain: .6f)
            .Hall(.3f, seconds: 1.8f)),
        ["BGM_WeaponEnhance_01"] = new(sound =>
        {
            // Strikes at 0, .42 and .84 seconds, each higher (820, 880, 940) and louder (.7, .8,
            // .9) than the one before.
            for (int i = 0; i < 3; i++) sound.Anvil(i * .42f, pitch: 820 + i * 60, gain: .7f + i * .1f);
            // A fourth strike would fall at 1.26; the harp takes its place at 1.25, so the beat of
            // the hammer leads into the tune. The shimmer starts a little earlier.
            sound.Noise(1.2f, .9f, 4200, 6800, gain: .15f, narrow: 2, attack: .1f, fall: 0)
                .Play(1.25f, 120, "a4:.25 d5 f#5 a5:1.5", Harp, gain: .6f)
                .Hall(.25f, seconds: 1.4f);
        }),
        ["BGM_PCEnhance_01"] = new(sound => sound
            .Tone(0, .8f, 180, 560, gain: .4f, attack: .3f, fall: 0)
            .Noise(0, .8f, 400, 2800, gain: .4f, narrow: 1.5f, attack: .3f, fall: 0)
            .Drum(.75f, 70, ring: .7f, gain: .9f)
            .Play(.75f, 120, "c4+g4+e5:2", Timbres.Horn, gain: .35f)
            .Play(.75f, 120, "c5:.2 e5 g5 c6:1.5", Harp, gain: .6f)
            .Hall(.25f, seconds: 1.5f)),
        ["BGM_PCSkillUp_01"] = new(sound => sound
            .Noise(0, .15f, 2500, 1600, gain: .35f, narrow: 1, attack: .02f, fall: 2)
            .Noise(.15f, .15f, 2700, 1700, gain: .35f, narrow: 1, attack: .02f, fall: 2)
            .Play(.25f, 120, "a4:.2 c#5 e5 a5 c#6 e6:1.5", Chime, gain: .5f)
            .Play(.75f, 120, "a3+e4+c#5:2", Timbres.Fiddle, gain: .35f)
            .Hall(.25f, seconds: 1.6f)),
        ["BGM_PCTranscend_01"] = new(sound => sound
            .Noise(0, 1.8f, 200, 3600, gain: .4f, narrow: 1.5f, attack: .5f, fall: 0)
            .Play(0, 100, "f3+c4:2 f3+c4+a4:4", Timbres.Fiddle, gain: .4f)
            .Play(.6f, 120, "f4:.25 a4 c5 f5 a5 c6 f6 a6:2.5", Harp, gain: .6f)
            .Drum(1.5f, 55, ring: 1.2f, gain: 1)
            .Play(1.6f, 120, "f4+c5+a5:3", Timbres.Horn, gain: .3f)
            .Say(1.5f, 2.6f, 349, 350, Vowel.O, Vowel.A, size: .9f, gain: .2f)
            .Hall(.35f, seconds: 2.4f)),
    };
}
