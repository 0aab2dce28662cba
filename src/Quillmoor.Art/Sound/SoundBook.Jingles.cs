namespace Quillmoor.Art.Sound;

public static partial class SoundBook
{
    private static Dictionary<string, Recipe> Jingles => new()
    {
        ["Inn_levelup_01"] = new(s => s.Play(0, 120, "d4:.25 f#4 a4 d5 f#5 a5 d6:2", Harp, .7f).Play(.75f, 120, "d4+a4+f#5:2.5", Timbres.Horn, .25f)
            .Play(.75f, 120, "a5:.5 f#5 a5:.25 b5 d6:2", Timbres.Flute, .4f).Drum(.75f, 75, .6f, .7f).Hall(.25f, 1.6f)),
        ["revival_01"] = new(s => s.Noise(0, 1.2f, 500, 3500, .3f, 2, .3f, 0).Play(.3f, 120, "e4:.3 b4 e5 g#5 b5 e6:2", Chime, .5f)
            .Say(.7f, 2, 329, 331, Vowel.U, Vowel.A, .9f, .25f).Play(.7f, 120, "e4+b4+g#5:3", Timbres.Fiddle, .3f).Hall(.35f, 2)),
        ["BGM_WinResult"] = new(s => s.Play(0, 132, "g4:.5 g4:.25 g4 c5:.5 e5 g5:.75 e5:.25 g5:1 c6:3", Timbres.Horn, .45f)
            .Play(0, 132, "r:1 c4+g4:1 e4+c5 g4+e5 f4+a4+c5 c4+g4+e5:3", Harp, .5f).Play(0, 132, "r:4 e5:.5 f5 g5:3", Timbres.Flute, .3f)
            .Drum(0, 80, .4f, .7f).Drum(.45f, 80, .4f, .6f).Drum(1.36f, 80, .4f, .6f).Drum(1.82f, 70, .7f, .8f).Hall(.25f, 1.6f)),
        ["BGM_LoseResult"] = new(s => s.Play(0, 80, "e5:1 d5 c5 b4:1.5 g#4:.5 a4:3", Timbres.Flute, .5f)
            .Play(0, 80, "a3+c4:1 g3+b3 f3+a3 e3+g#3:2 a2+e3+c4:3", Harp, .6f).Drum(0, 62, .8f, .4f).Drum(3.75f, 58, 1, .5f).Hall(.3f, 2)),
        ["BGM_Build"] = new(s =>
        {
            foreach (float at in (ReadOnlySpan<float>)[0, .25f, .5f, 1, 1.25f, 1.5f]) s.Knock(at, at % .5f == 0 ? 410 : 520, .8f).Drum(at, 110, .15f, .3f);
            s.Noise(.75f, .22f, 1400, 2100, .4f, 1.5f, .04f, 0).Noise(1.75f, .22f, 2100, 1400, .4f, 1.5f, .04f, 0);
            s.Play(0, 120, "g4:.5 b4 d5 b4 c5 e5 g5:1.5", Harp, .55f).Hall(.15f);
        }),
        ["UI_DungeonEnter"] = new(s => s.Drum(0, 55, 1.2f, 1).Drum(.5f, 55, 1.2f, .8f).Play(0, 100, "d3+a3:1 d3+a3+d4:3", Timbres.Horn, .5f)
            .Noise(.2f, 1.6f, 160, 420, .5f, 1, .4f, 0).Play(.8f, 100, "a4:.5 bb4 a4:2", Timbres.Flute, .25f).Hall(.4f, 2.2f)),
        ["CombatReady"] = new(s => s.Drum(0, 85, .4f, .9f).Drum(.2f, 85, .4f, .6f).Drum(.4f, 85, .4f, .9f).Drum(.8f, 65, .9f, 1)
            .Play(.4f, 150, "a3:.5 d4 a4:2", Timbres.Horn, .5f).Play(.8f, 150, "d3+a3:2", Timbres.Fiddle, .4f).Hall(.25f, 1.4f)),
        ["Warning"] = new(s =>
        {
            for (int i = 0; i < 3; i++) s.Play(i * .8f, 120, "e3+b3:.7 f3+c4:.8", Timbres.Horn, .45f).Drum(i * .8f, 60, .6f, .9f).Drum(i * .8f + .35f, 70, .4f, .6f);
            s.Hall(.25f, 1.4f);
        }),
        ["ResultPopup"] = new(s => s.Noise(0, .3f, 600, 2400, .3f, 1.3f, .1f, 0).Play(.1f, 120, "g4:.2 b4 d5 g5:1", Harp, .7f).Bell(.4f, 1568, 1, .25f).Hall(.2f)),
        ["AdventureResultPopup"] = new(s => s.Noise(0, .25f, 2800, 1900, .35f, 1, .02f, 2).Noise(.16f, .2f, 2200, 3200, .3f, 1, .02f, 2)
            .Play(.15f, 120, "c5:.25 e5 g5 b5 c6:1.2", Timbres.Flute, .45f).Play(.4f, 120, "c4+g4+e5:1.5", Harp, .5f).Hall(.2f)),
        ["RecruitingStart"] = new(s => s.Noise(0, 1.6f, 250, 2200, .45f, 2, .4f, 0).Play(0, 120, "d4:.4 a4 e5 b5 f#5 d6:2", Chime, .45f)
            .Play(.6f, 120, "d3+a3+f#4:3", Timbres.Fiddle, .35f).Hall(.35f, 2)),
        ["RecruitingEnd"] = new(s => s.Noise(0, 1.2f, 2200, 250, .45f, 2, .2f, 0).Play(0, 120, "d6:.3 b5 f#5 e5 a4 d4:1.5", Chime, .45f).Drum(.95f, 60, .9f, .6f).Hall(.3f, 1.8f)),
        ["BGM_WeaponEnhance_01"] = new(s =>
        {
            for (int i = 0; i < 3; i++) Anvil(s, i * .42f, 820 + i * 60, .7f + i * .1f);
            s.Noise(1.2f, .9f, 4200, 6800, .15f, 2, .1f, 0).Play(1.25f, 120, "a4:.25 d5 f#5 a5:1.5", Harp, .6f).Hall(.25f, 1.4f);
        }),
        ["BGM_PCEnhance_01"] = new(s => s.Tone(0, .8f, 180, 560, .4f, .3f, 0).Noise(0, .8f, 400, 2800, .4f, 1.5f, .3f, 0).Drum(.75f, 70, .7f, .9f)
            .Play(.75f, 120, "c4+g4+e5:2", Timbres.Horn, .35f).Play(.75f, 120, "c5:.2 e5 g5 c6:1.5", Harp, .6f).Hall(.25f, 1.5f)),
        ["BGM_PCSkillUp_01"] = new(s => s.Noise(0, .15f, 2500, 1600, .35f, 1, .02f, 2).Noise(.15f, .15f, 2700, 1700, .35f, 1, .02f, 2)
            .Play(.25f, 120, "a4:.2 c#5 e5 a5 c#6 e6:1.5", Chime, .5f).Play(.75f, 120, "a3+e4+c#5:2", Timbres.Fiddle, .35f).Hall(.25f, 1.6f)),
        ["BGM_PCTranscend_01"] = new(s => s.Noise(0, 1.8f, 200, 3600, .4f, 1.5f, .5f, 0).Play(0, 100, "f3+c4:2 f3+c4+a4:4", Timbres.Fiddle, .4f)
            .Play(.6f, 120, "f4:.25 a4 c5 f5 a5 c6 f6 a6:2.5", Harp, .6f).Drum(1.5f, 55, 1.2f, 1).Play(1.6f, 120, "f4+c5+a5:3", Timbres.Horn, .3f)
            .Say(1.5f, 2.6f, 349, 350, Vowel.O, Vowel.A, .9f, .2f).Hall(.35f, 2.4f)),
    };

    private static void Anvil(Sketch sketch, float at, float pitch, float gain) =>
        sketch.Bell(at, pitch, .8f, gain * .7f, 1).Bell(at, pitch * 1.52f, .5f, gain * .35f, .8f).Noise(at, .03f, 2600, 1800, gain * .7f, 1, .001f).Drum(at, 150, .12f, gain * .5f);
}
