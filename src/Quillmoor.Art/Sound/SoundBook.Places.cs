namespace Quillmoor.Art.Sound;

public static partial class SoundBook
{
    /// <summary>What a room sounds like when nothing happens in it.</summary>
    private static Dictionary<string, Recipe> Places => new()
    {
        ["AmbLobby_01"] = new(sound => sound
            .Air(pitch: 260, gain: .25f)
            .Fireplace(gain: .8f)
            .Bell(5.2f, 1568, ring: 1, gain: .05f), Loop: 11),
        ["AmbPub_01"] = new(sound => sound
            .Air(pitch: 300, gain: .2f)
            .Murmur(speakers: 26, gain: .35f)
            .Clinks(count: 5, gain: .1f), Loop: 13),
        ["AmbBedroom_01"] = new(sound => sound.Air(pitch: 320, gain: .35f).Ticks(each: 1, gain: .18f), Loop: 12),
        ["AmbDungeonGate_01"] = new(sound => sound
            .Air(pitch: 170, gain: .8f)
            .Drips(count: 4, gain: .25f)
            .Hall(.3f, seconds: 2), Loop: 12),
        ["AmbBlacksmith_01"] = new(sound =>
        {
            sound.Air(pitch: 210, gain: .6f).Fireplace(gain: 1);
            foreach (float at in (ReadOnlySpan<float>)[2.1f, 2.7f, 3.3f, 7.9f, 8.5f])
                sound.Bell(at, 880, ring: .5f, gain: .09f, glass: 1);
        }, Loop: 12),
        ["AmbInnOwnerRoom_01"] = new(sound =>
        {
            sound.Air(pitch: 280, gain: .3f).Ticks(each: 1, gain: .14f);
            for (int i = 0; i < 12; i++)
                sound.Noise(3 + i * .21f + sound.Roll(0, .08f), .12f, 2400, 3100, gain: .07f, narrow: 1.5f, attack: .03f, fall: 0);
        }, Loop: 12),
        ["AmbShop_01"] = new(sound =>
        {
            sound.Air(pitch: 330, gain: .25f);
            for (int i = 0; i < 26; i++)
            {
                sound.Tone(sound.Roll(0, 11), .08f, sound.Roll(240, 400), sound.Roll(450, 760),
                    gain: sound.Roll(.05f, .16f), attack: .01f, fall: 3, second: 0);
            }
            foreach (float at in (ReadOnlySpan<float>)[1.7f, 4.4f, 4.7f, 8.8f])
                sound.Bell(at, sound.Roll(1200, 2100), ring: 1.4f, gain: .05f);
        }, Loop: 12),
        ["AmbRestaurant_01"] = new(sound => sound
            .Air(pitch: 300, gain: .2f)
            .Air(pitch: 3600, gain: .12f)
            .Murmur(speakers: 12, gain: .25f)
            .Clinks(count: 9, gain: .1f), Loop: 12),
        ["AmbTrainingRoom_01"] = new(sound =>
        {
            sound.Air(pitch: 300, gain: .4f);
            foreach (float at in (ReadOnlySpan<float>)[1, 1.6f, 4.2f, 4.8f, 5.3f, 9.1f])
                sound.Drum(at, 95, ring: .2f, gain: .3f).Noise(at, .08f, 600, 400, gain: .2f);
        }, Loop: 11),
        ["AmbGameRoom_01"] = new(sound =>
        {
            sound.Air(pitch: 300, gain: .25f).Murmur(speakers: 10, gain: .2f);
            for (int i = 0; i < 12; i++) sound.Knock(6 + i * .07f, 760, gain: .06f, ring: .03f);
            sound.Play(2, 120, "c6:.25 e6 g6", Chime, gain: .07f).Play(9, 120, "g5:.25 c6", Chime, gain: .07f);
        }, Loop: 12),
        ["AmbCave_01"] = new(sound => sound
            .Air(pitch: 150, gain: .7f)
            .Drips(count: 9, gain: .4f)
            .Hall(.45f, seconds: 2.6f), Loop: 13),
        ["AmbWoods_01"] = new(sound =>
        {
            sound.Air(pitch: 900, gain: .35f);
            (float, float)[] chirps = [(1.2f, 2300), (1.5f, 2600), (4.1f, 1900), (4.35f, 1900), (4.6f, 2200), (8.3f, 2500), (8.5f, 2350)];
            foreach ((float at, float pitch) in chirps)
                sound.Tone(at, .13f, pitch, pitch * 1.16f, gain: .13f, attack: .03f, fall: 0, second: 0);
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
            .Tone(3, .25f, 120, 210, gain: .3f, attack: .05f, fall: 0)
            .Tone(7.6f, .3f, 110, 190, gain: .3f, attack: .05f, fall: 0), Loop: 12),
        ["AmbArena_01"] = new(sound => sound
            .Air(pitch: 420, gain: .5f)
            .Murmur(speakers: 46, gain: .3f)
            .Hall(.35f, seconds: 1.8f), Loop: 13),
    };
}
