namespace Quillmoor.Art.Sound;

public static partial class SoundBook
{
    /// <summary>What a room sounds like when nothing happens in it.</summary>
    private static Dictionary<string, Recipe> Places => new()
    {
        ["AmbLobby_01"] = new(s => Hearth(Air(s, 260, .25f), .8f).Bell(5.2f, 1568, 1, .05f), 11),
        ["AmbPub_01"] = new(s => Clinks(Murmur(Air(s, 300, .2f), 26, .35f), 5, .1f), 13),
        ["AmbBedroom_01"] = new(s => Ticks(Air(s, 320, .35f), 1, .18f), 12),
        ["AmbDungeonGate_01"] = new(s => Drips(Air(s, 170, .8f), 4, .25f).Hall(.3f, 2), 12),
        ["AmbBlacksmith_01"] = new(s =>
        {
            Hearth(Air(s, 210, .6f), 1);
            foreach (float at in (ReadOnlySpan<float>)[2.1f, 2.7f, 3.3f, 7.9f, 8.5f]) s.Bell(at, 880, .5f, .09f, 1);
        }, 12),
        ["AmbInnOwnerRoom_01"] = new(s =>
        {
            Ticks(Air(s, 280, .3f), 1, .14f);
            for (int i = 0; i < 12; i++) s.Noise(3 + i * .21f + s.Roll(0, .08f), .12f, 2400, 3100, .07f, 1.5f, .03f, 0);
        }, 12),
        ["AmbShop_01"] = new(s =>
        {
            Air(s, 330, .25f);
            for (int i = 0; i < 26; i++) s.Tone(s.Roll(0, 11), .08f, s.Roll(240, 400), s.Roll(450, 760), s.Roll(.05f, .16f), .01f, 3, 0);
            foreach (float at in (ReadOnlySpan<float>)[1.7f, 4.4f, 4.7f, 8.8f]) s.Bell(at, s.Roll(1200, 2100), 1.4f, .05f);
        }, 12),
        ["AmbRestaurant_01"] = new(s => Clinks(Murmur(Air(Air(s, 300, .2f), 3600, .12f), 12, .25f), 9, .1f), 12),
        ["AmbTrainingRoom_01"] = new(s =>
        {
            Air(s, 300, .4f);
            foreach (float at in (ReadOnlySpan<float>)[1, 1.6f, 4.2f, 4.8f, 5.3f, 9.1f]) s.Drum(at, 95, .2f, .3f).Noise(at, .08f, 600, 400, .2f);
        }, 11),
        ["AmbGameRoom_01"] = new(s =>
        {
            Murmur(Air(s, 300, .25f), 10, .2f);
            for (int i = 0; i < 12; i++) s.Knock(6 + i * .07f, 760, .06f, .03f);
            s.Play(2, 120, "c6:.25 e6 g6", Chime, .07f).Play(9, 120, "g5:.25 c6", Chime, .07f);
        }, 12),
        ["AmbCave_01"] = new(s => Drips(Air(s, 150, .7f), 9, .4f).Hall(.45f, 2.6f), 13),
        ["AmbWoods_01"] = new(s =>
        {
            Air(s, 900, .35f);
            foreach ((float at, float pitch) in (ReadOnlySpan<(float, float)>)[(1.2f, 2300), (1.5f, 2600), (4.1f, 1900), (4.35f, 1900), (4.6f, 2200), (8.3f, 2500), (8.5f, 2350)])
                s.Tone(at, .13f, pitch, pitch * 1.16f, .13f, .03f, 0, 0);
            for (int i = 0; i < 5; i++) s.Noise(i * 2.4f, 2.6f, 1700, 2400, .03f, 1, .5f, 0);
        }, 12),
        ["AmbCrypt_01"] = new(s => Air(s, 120, .8f).Say(2, 2.2f, 98, 92, Vowel.U, Vowel.O, 1.2f, .12f).Say(7.5f, 2.4f, 87, 98, Vowel.O, Vowel.U, 1.2f, .1f).Hall(.5f, 3), 13),
        ["AmbEmber_01"] = new(s => Hearth(Air(s, 110, 1.2f), 1.3f).Tone(3, .25f, 90, 150, .4f, .05f, 0).Tone(7.6f, .3f, 80, 140, .4f, .05f, 0), 12),
        ["AmbArena_01"] = new(s => Murmur(Air(s, 420, .5f), 46, .3f).Hall(.35f, 1.8f), 13),
    };

    /// <summary>Swells that lie over each other and so have no beginning and no end.</summary>
    private static Sketch Air(Sketch sketch, float pitch, float gain)
    {
        const int swells = 6;
        float step = sketch.Loop / swells;
        for (int i = 0; i < swells; i++) sketch.Noise(i * step, step * 2, pitch * sketch.Roll(.85f, 1.2f), pitch * sketch.Roll(.85f, 1.2f), gain * .08f, .8f, step * .5f, 0);
        return sketch;
    }

    private static Sketch Hearth(Sketch sketch, float gain) =>
        Crackle(Crackle(Air(sketch, 480, gain * .15f), 0, sketch.Loop, (int)(sketch.Loop * 7), gain * .22f), 0, sketch.Loop, (int)sketch.Loop, gain * .6f);

    private static Sketch Ticks(Sketch sketch, float each, float gain)
    {
        for (int i = 0; i < sketch.Loop / each; i++) sketch.Knock(i * each, i % 2 == 0 ? 1150 : 900, gain, .04f);
        return sketch;
    }

    private static Sketch Drips(Sketch sketch, int count, float gain)
    {
        for (int i = 0; i < count; i++) sketch.Tone((i + sketch.Roll(0, .8f)) * sketch.Loop / count, .09f, sketch.Roll(700, 1000), sketch.Roll(1100, 1500), gain, .003f, 4, 0);
        return sketch;
    }

    private static Sketch Clinks(Sketch sketch, int count, float gain)
    {
        for (int i = 0; i < count; i++) sketch.Bell(sketch.Roll(0, sketch.Loop), sketch.Roll(1700, 2600), .3f, gain * sketch.Roll(.4f, 1), .8f);
        return sketch;
    }

    private static Sketch Murmur(Sketch sketch, int speakers, float gain)
    {
        for (int i = 0; i < speakers; i++)
        {
            float at = (i + sketch.Roll(0, 1)) * sketch.Loop / speakers, pitch = sketch.Roll(95, 210);
            for (int word = 0; word < 4; word++, at += sketch.Roll(.17f, .3f))
                sketch.Say(at, .2f, pitch * sketch.Roll(.9f, 1.2f), pitch * sketch.Roll(.85f, 1.1f), (Vowel)(int)sketch.Roll(0, 6), (Vowel)(int)sketch.Roll(0, 6), sketch.Roll(.9f, 1.15f), gain * sketch.Roll(.3f, 1));
        }

        return sketch;
    }
}
