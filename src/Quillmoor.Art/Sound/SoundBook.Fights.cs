namespace Quillmoor.Art.Sound;

public static partial class SoundBook
{
    private static Dictionary<string, Recipe> Fights => new()
    {
        ["Gem_01"] = new(s => s.Play(0, 120, "e6:.12 b6 e7:.5", Chime, .5f).Noise(0, .3f, 5000, 7000, .1f, 2, .05f, 0)),
        ["Chest_01"] = new(s => Creak(s.Knock(0, 620, .5f, .05f).Bell(0, 1500, .2f, .3f, 1), .08f, 120, 190, .35f).Play(.45f, 120, "c5:.15 g5 c6 e6:.8", Chime, .45f)),
        ["Gate_01"] = new(s => Creak(s.Noise(0, 1.2f, 140, 190, .8f, 1, .2f, 0), 0, 58, 74, 1, .5f).Drum(1.1f, 52, .8f, 1).Hall(.3f, 1.8f)),
        ["SkillMelee_01"] = new(s => Swing(s, 0, 1).Tone(.02f, .3f, 240, 420, .35f, .08f, 0).Drum(.26f, 80, .3f, .7f)),
        ["SkillHoly_01"] = new(s => s.Play(0, 120, "g4+d5:1.6", Timbres.Fiddle, .35f).Play(.05f, 120, "g5:.2 b5 d6 g6:1", Chime, .5f).Say(0, 1.1f, 392, 393, Vowel.U, Vowel.A, .9f, .25f).Hall(.35f, 1.6f)),
        ["SkillFire_01"] = new(s => Crackle(s.Noise(0, .9f, 260, 1100, 1, .8f, .12f, 0).Noise(.15f, .7f, 120, 260, .8f, 1, .1f, 0), .1f, .8f, 12)),
        ["SkillBow_01"] = new(s => Creak(s, 0, 240, 330, .2f, .25f).Pluck(.24f, 147, .4f, .9f, .2f).Noise(.25f, .3f, 2600, 900, .6f, 1.5f, .01f, 4)),
        ["SkillIce_01"] = new(s =>
        {
            s.Noise(0, .8f, 2400, 5200, .25f, 2, .2f, 0);
            for (int i = 0; i < 9; i++) s.Bell(i * .07f, 1175 * MathF.Pow(1.1225f, i % 5 * 2), .5f, .35f, .9f);
            s.Hall(.25f, 1.2f);
        }),
        ["SkillStorm_01"] = new(s => s.Noise(0, .9f, 500, 1700, .5f, 1, .25f, 0).Noise(.3f, .12f, 3800, 1600, .8f, .8f, .002f, 4).Drum(.32f, 60, 1, 1).Noise(.35f, 1, 220, 110, .9f, .8f, .02f, 4)),
        ["SkillShadow_01"] = new(s => s.Say(0, 1, 98, 82, Vowel.O, Vowel.U, 1.3f, .6f).Noise(0, 1, 1400, 300, .35f, 2.5f, .3f, 0).Play(.1f, 120, "d3+ab3:1.2", Timbres.Fiddle, .35f).Hall(.35f, 1.6f)),
        ["HitSword_01"] = new(s => Swing(s, 0, .5f).Bell(.09f, 1480, .35f, .4f, 1).Bell(.09f, 2230, .2f, .25f, 1).Noise(.09f, .05f, 2300, 1300, .8f, 1, .001f).Drum(.09f, 120, .14f, .8f)),
        ["HitBlunt_01"] = new(s => s.Drum(0, 92, .22f, 1).Knock(0, 260, .6f).Noise(0, .08f, 700, 350, .8f, .8f, .001f)),
        ["HitArrow_01"] = new(s => s.Noise(0, .09f, 1800, 3000, .35f, 2, .03f, 0).Knock(.08f, 350, .9f).Tone(.09f, .22f, 190, 170, .4f, .002f, 5, .4f)),
        ["HitMagic_01"] = new(s => s.Tone(0, .3f, 900, 260, .5f, .002f, 4, .3f).Bell(0, 1175, .5f, .4f, .6f).Bell(.05f, 1568, .5f, .3f).Drum(0, 100, .2f, .6f).Noise(0, .2f, 1900, 700, .35f, 1.5f)),
        ["HitHoly_01"] = new(s => s.Bell(0, 784, .9f, .5f).Bell(.03f, 1175, .8f, .4f).Bell(.06f, 1568, .7f, .3f).Drum(0, 110, .2f, .5f).Noise(0, .25f, 3000, 4800, .15f, 1.5f)),
        ["Heal_01"] = new(s => s.Play(0, 120, "c5:.18 e5 g5 c6:1", Harp, .6f).Play(.05f, 120, "g5:.4 c6:1", Timbres.Flute, .3f).Noise(0, .8f, 2500, 4200, .12f, 2, .2f, 0).Hall(.25f)),
        ["Buff_01"] = new(s => s.Tone(0, .35f, 330, 660, .4f, .1f, 0).Play(.15f, 120, "a4:.2 e5 a5:.8", Harp, .6f).Drum(.15f, 95, .25f, .5f).Hall(.15f)),
        ["HitFire_01"] = new(s => Crackle(s.Drum(0, 85, .3f, .9f).Noise(0, .4f, 900, 320, 1, .8f, .005f, 4), .03f, .35f, 8)),
        ["HitIce_01"] = new(s =>
        {
            s.Noise(0, .06f, 4200, 2600, .6f, 1, .001f).Drum(0, 130, .12f, .5f);
            for (int i = 0; i < 7; i++) s.Bell(i * .025f, s.Roll(1500, 3200), .3f, s.Roll(.2f, .45f), 1);
        }),
        ["HitStorm_01"] = new(s =>
        {
            for (int i = 0; i < 6; i++) s.Noise(i * .025f + s.Roll(0, .012f), .03f, s.Roll(2200, 3800), 1500, 1 - i * .12f, 1.2f, .001f);
            s.Drum(0, 72, .45f, 1);
        }),
        ["HitBite_01"] = new(s => s.Knock(0, 520, .7f, .05f).Knock(.05f, 390, .9f, .06f).Noise(.05f, .09f, 1400, 700, .7f, 1.2f, .002f).Drum(.05f, 120, .12f, .6f)),
        ["HitSlime_01"] = new(s => s.Tone(0, .16f, 210, 480, .8f, .01f, 2).Tone(.1f, .18f, 420, 170, .7f, .01f, 3).Noise(0, .22f, 650, 330, .6f, 2, .01f, 4)),
        ["HitCritical_01"] = new(s => s.Noise(0, .06f, 3000, 1500, .9f, 1, .001f).Drum(0, 68, .5f, 1).Drum(.05f, 110, .2f, .6f).Bell(.02f, 988, .6f, .45f, .9f).Bell(.02f, 1480, .5f, .35f, .7f).Hall(.2f, .8f)),
    };

    private static Sketch Swing(Sketch sketch, float at, float gain) => sketch.Noise(at, .28f, 600, 2300, gain * .8f, 2, .08f, 0);

    private static Sketch Crackle(Sketch sketch, float at, float seconds, int count, float gain = .6f)
    {
        for (int i = 0; i < count; i++) sketch.Noise(at + sketch.Roll(0, seconds), .02f, sketch.Roll(900, 2800), 800, gain * sketch.Roll(.3f, 1), 1.5f, .001f);
        return sketch;
    }
}
