/*
 * Recipes for the endless background of rooms and landscapes. Each lays a bed of air, fire or
 * voices and scatters a few quiet events over it at set or rolled seconds. Every entry sets Loop,
 * by which Recipe picks CalmRate and tells both the Sketch and the SoundClip how long a round is:
 * 12 seconds are 264600 samples. Event times count from the start of the round, so whoever
 * shortens a Loop must look at them again.
 */
namespace Quillmoor.Art.Sound;

public static partial class SoundBook
{
    /// <summary>
    /// What a room sounds like when nothing happens in it. It is heard for hours, so what one would know again comes softly, and not soon.
    /// </summary>
    private static Dictionary<string, Recipe> Places => new()
    {
        ["AmbLobby_01"] = new(sound => sound
            .Air(pitch: 260, gain: .25f)
            .Fireplace(gain: .8f)
            .Bell(5.2f, 1760, ring: 1, gain: .03f), Loop: 23),
        ["AmbPub_01"] = new(sound => sound
            .Air(pitch: 300, gain: .2f)
            .Murmur(speakers: 50, gain: .35f)
            .Clinks(count: 6, gain: .035f), Loop: 26),
        ["AmbBedroom_01"] = new(sound => sound.Air(pitch: 320, gain: .35f).Ticks(each: 1, gain: .035f), Loop: 12),
        ["AmbDungeonGate_01"] = new(sound => sound
            .Air(pitch: 170, gain: .8f)
            .Drips(count: 4, gain: .25f)
            .Hall(.3f, seconds: 2), Loop: 12),
        ["AmbBlacksmith_01"] = new(sound =>
        {
            sound.Air(pitch: 210, gain: .6f).Fireplace(gain: 1);
            // Three strokes, a long rest, then two. The rests are 9.6 seconds within the round and
            // 12.6 across its seam, so the seam isn't heard as a gap of its own.
            foreach (float at in (ReadOnlySpan<float>)[2.1f, 2.7f, 3.3f, 12.9f, 13.5f])
                sound.Bell(at, 880, ring: .5f, gain: .05f, glass: 1);
        }, Loop: 24),
        ["AmbInnOwnerRoom_01"] = new(sound =>
        {
            // One tick a second goes into the 24 of the loop without a remainder; a loop of 24.5
            // would make the clock stumble at the seam.
            sound.Air(pitch: 280, gain: .3f).Ticks(each: 1, gain: .03f);
            // A quill scratches twelve times from second 3 on. The roll makes the hand uneven, yet
            // at least .13 seconds lie between two starts, more than the .12 that a scratch lasts.
            for (int i = 0; i < 12; i++)
                sound.Noise(3 + i * .21f + sound.Roll(0, .08f), .12f, 2400, 3100, gain: .035f, narrow: 1.5f, attack: .03f, fall: 0);
        }, Loop: 24),
        ["AmbShop_01"] = new(sound =>
        {
            sound.Air(pitch: 330, gain: .25f);
            for (int i = 0; i < 46; i++)
            {
                // About two blips a second, at rolled times. The latest starts before 23 and is
                // over by 23.08, inside the loop of 24. The ranges don't meet (up to 400, from
                // 450), so each one rises.
                sound.Tone(sound.Roll(0, 23), .08f, sound.Roll(240, 400), sound.Roll(450, 760),
                    gain: sound.Roll(.03f, .09f), attack: .01f, fall: 3, second: 0);
            }
            foreach (float at in (ReadOnlySpan<float>)[1.7f, 9.4f, 9.7f, 18.8f])
                sound.Bell(at, sound.Roll(1200, 2100), ring: 1.4f, gain: .025f);
        }, Loop: 24),
        ["AmbRestaurant_01"] = new(sound => sound
            .Air(pitch: 300, gain: .2f)
            .Air(pitch: 3600, gain: .12f)
            .Murmur(speakers: 26, gain: .25f)
            .Clinks(count: 10, gain: .035f), Loop: 25),
        ["AmbTrainingRoom_01"] = new(sound =>
        {
            sound.Air(pitch: 300, gain: .4f);
            // Each blow is a dull drum with a short slap of noise at the same moment.
            foreach (float at in (ReadOnlySpan<float>)[1, 1.6f, 7.2f, 7.8f, 8.3f, 16.1f])
                sound.Drum(at, 95, ring: .2f, gain: .1f).Noise(at, .08f, 600, 400, gain: .07f);
        }, Loop: 23),
        ["AmbGameRoom_01"] = new(sound =>
        {
            sound.Air(pitch: 300, gain: .25f).Murmur(speakers: 20, gain: .2f);
            // Dice or a wheel: twelve knocks, .07 seconds apart, from 6 to 6.77.
            for (int i = 0; i < 12; i++) sound.Knock(6 + i * .07f, 760, gain: .03f, ring: .03f);
            // The little tunes start 13 seconds apart, and 12 across the seam of the loop.
            sound.Play(2, 120, "d6:.25 f#6 a6", Chime, gain: .025f).Play(15, 120, "a5:.25 d6", Chime, gain: .025f);
        }, Loop: 25),
        ["AmbCave_01"] = new(sound => sound
            .Air(pitch: 150, gain: .7f)
            .Drips(count: 7, gain: .2f)
            .Hall(.45f, seconds: 2.6f), Loop: 13),
        ["AmbWoods_01"] = new(sound =>
        {
            sound.Air(pitch: 900, gain: .35f);
            (float, float)[] chirps = [(1.2f, 2300), (1.5f, 2600), (4.1f, 1900), (4.35f, 1900), (4.6f, 2200), (8.3f, 2500), (8.5f, 2350)];
            // Each chirp slides up by 16 percent, 2300 to 2668 for the first. The closest two
            // start .2 seconds apart, so none runs into the next.
            foreach ((float at, float pitch) in chirps)
                sound.Tone(at, .13f, pitch, pitch * 1.16f, gain: .06f, attack: .03f, fall: 0, second: 0);
            // Gusts start every 2.4 seconds and last 2.6, so each fades in while the last one
            // fades out. The fifth runs to 12.2, just past the loop.
            for (int i = 0; i < 5; i++) sound.Noise(i * 2.4f, 2.6f, 1700, 2400, gain: .03f, narrow: 1, attack: .5f, fall: 0);
        }, Loop: 12),
        ["AmbCrypt_01"] = new(sound => sound
            .Air(pitch: 120, gain: .8f)
            .Say(2, 2.2f, 98, 92, Vowel.U, Vowel.O, size: 1.2f, gain: .12f)
            .Say(7.5f, 2.4f, 87, 98, Vowel.O, Vowel.U, size: 1.2f, gain: .1f)
            .Hall(.5f, seconds: 3), Loop: 13),
        ["AmbEmber_01"] = new(sound => sound
            .Air(pitch: 170, gain: .9f)
            .Fireplace(gain: 1.3f)
            .Tone(3, .25f, 120, 210, gain: .15f, attack: .05f, fall: 0)
            .Tone(7.6f, .3f, 110, 190, gain: .15f, attack: .05f, fall: 0), Loop: 12),
        ["AmbArena_01"] = new(sound => sound
            .Air(pitch: 420, gain: .5f)
            .Murmur(speakers: 46, gain: .3f)
            .Hall(.35f, seconds: 1.8f), Loop: 13),
    };
}
