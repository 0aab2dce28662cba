namespace Quillmoor.Art.Sound;

public static partial class SoundBook
{
    /// <summary>Doors, steps, and what answers when it is tapped.</summary>
    private static Dictionary<string, Recipe> House => new()
    {
        ["Inn_wooddooropen_01"] = new(s => Creak(s.Knock(0, 300, .6f, .09f).Noise(0, .03f, 1800, 1200, .4f), .08f, 92, 150, .5f).Noise(.1f, .5f, 250, 420, .25f, 1, .1f, 0)),
        ["Inn_wooddoorclose_01"] = new(s => Creak(s, 0, 150, 98, .28f).Drum(.3f, 95, .22f, .9f).Knock(.3f, 210, .8f).Knock(.36f, 540, .3f, .06f)),
        ["Bell_01"] = new(s => s.Bell(0, 1320, 1.5f, .8f, .6f).Bell(.14f, 1320, 1.4f, .45f, .5f).Knock(0, 900, .2f, .04f).Hall(.12f)),
        ["Purr_01"] = new(s =>
        {
            for (int i = 0; i < 34; i++) s.Noise(i * .042f, .04f, i is > 15 and < 18 ? 130 : 210, 160, MathF.Sin((i % 17 + 1) / 18f * MathF.PI), 1.5f, .01f, 0);
            s.Say(1.45f, .38f, 520, 640, Vowel.M, Vowel.I, .6f, .5f);
        }),
        ["Clink_01"] = new(s => s.Bell(0, 2100, .5f, .6f, .9f).Bell(.012f, 2640, .6f, .5f, .7f).Knock(0, 700, .25f, .05f)),
        ["Barrel_01"] = new(s => s.Drum(0, 130, .3f, .9f).Knock(0, 240, .7f, .16f).Noise(.12f, .5f, 420, 700, .35f, 3, .08f, 0).Tone(.2f, .12f, 380, 620, .2f).Tone(.38f, .1f, 420, 700, .16f)),
        ["Pillow_01"] = new(s => s.Noise(0, .2f, 420, 240, 1, .8f, .012f, 5).Drum(0, 90, .16f, .4f).Noise(.06f, .35f, 1600, 900, .15f, 1, .08f, 0)),
        ["Snore_01"] = new(s =>
        {
            for (int i = 0; i < 20; i++) s.Noise(i * .045f, .05f, 260 + i * 6, 240 + i * 6, MathF.Sin((i + 1) / 21f * MathF.PI) * .8f, 2.5f, .012f, 0);
            s.Noise(1.15f, .9f, 900, 600, .4f, 2, .2f, 0).Tone(1.2f, .7f, 620, 480, .1f, .15f, 0);
        }),
        ["Chain_01"] = new(s =>
        {
            for (int i = 0; i < 11; i++) s.Bell(i * .07f + s.Roll(0, .025f), s.Roll(1300, 2600), .16f, s.Roll(.3f, .8f), 1).Noise(i * .07f, .015f, 3000, 2400, .3f);
        }),
        ["Lantern_01"] = new(s => Creak(s, 0, 620, 760, .16f, .3f).Noise(.14f, .45f, 500, 1500, .5f, 1.2f, .02f, 4).Bell(.16f, 988, .9f, .3f, .5f)),
        ["Anvil_01"] = new(s => Anvil(s, 0, 880, 1)),
        ["Blower_01"] = new(s => Creak(s, 0, 130, 170, .2f, .3f).Noise(.05f, .8f, 350, 950, .9f, 1, .25f, 0).Noise(.3f, .8f, 700, 500, .35f, 1, .2f, 0)),
        ["Paper_01"] = new(s =>
        {
            s.Noise(0, .3f, 1700, 3300, .5f, .8f, .08f, 0).Noise(.28f, .14f, 3200, 2000, .6f, .8f, .01f, 4);
            for (int i = 0; i < 6; i++) s.Noise(.05f + i * .04f, .015f, 3500, 2500, s.Roll(.2f, .5f));
        }),
        ["Clock_01"] = new(s => s.Knock(0, 1150, .5f, .05f).Knock(.42f, 880, .5f, .05f).Bell(.84f, 523, 1.6f, .6f, .5f).Bell(.84f, 784, 1.2f, .25f)),
        ["Bubble_01"] = new(s =>
        {
            for (int i = 0; i < 8; i++) s.Tone(i * .07f + s.Roll(0, .04f), .09f, s.Roll(260, 480), s.Roll(600, 1050), s.Roll(.4f, .9f), .01f, 3, 0);
        }),
        ["Poof_01"] = new(s => s.Noise(0, .45f, 900, 260, 1, .8f, .01f, 5).Drum(0, 110, .2f, .6f).Bell(.1f, 1760, .6f, .18f).Bell(.17f, 2349, .7f, .16f)),
        ["Sizzle_01"] = new(s =>
        {
            s.Noise(0, 1.1f, 5200, 4200, .4f, .8f, .04f, 2.5f);
            for (int i = 0; i < 16; i++) s.Noise(s.Roll(0, .9f), .012f, s.Roll(1800, 4200), 1800, s.Roll(.3f, .9f), 1.5f);
        }),
        ["Thud_01"] = new(s => s.Drum(0, 78, .3f, 1).Noise(0, .12f, 500, 260, .7f, .8f, .003f).Noise(.1f, .2f, 1800, 900, .12f, 1, .05f, 0)),
        ["Squeak_01"] = new(s => s.Tone(0, .16f, 780, 1250, .6f, .03f, 0, .3f).Tone(.18f, .2f, 1200, 720, .6f, .03f, 0, .3f)),
        ["Dice_01"] = new(s =>
        {
            float at = 0;
            for (int i = 0; i < 9; i++, at += .11f - i * .009f) s.Knock(at, s.Roll(1050, 1700), 1 - i * .08f, .045f).Knock(at + .018f, s.Roll(900, 1500), .5f - i * .04f, .04f);
        }),
        ["Reels_01"] = new(s =>
        {
            for (int i = 0; i < 14; i++) s.Knock(i * (.05f + i * .0022f), 760, .5f, .03f);
            s.Bell(1.15f, 1047, .7f, .5f).Bell(1.27f, 1319, .7f, .5f).Bell(1.39f, 1568, 1.1f, .6f);
        }),
        ["Sign_01"] = new(s => Creak(s.Knock(0, 480, .8f), .05f, 310, 430, .15f, .35f).Knock(.22f, 420, .3f)),
        ["Step_01"] = new(s => Step(s, 165, .8f)),
        ["Step_02"] = new(s => Step(s, 185, .7f)),
        ["StepSoft_01"] = new(s => s.Noise(0, .09f, 380, 240, 1, .8f, .008f, 5).Drum(0, 95, .08f, .35f)),
        ["StepSoft_02"] = new(s => s.Noise(0, .1f, 450, 270, 1, .8f, .009f, 5).Drum(0, 105, .08f, .3f)),
        ["Sit_01"] = new(s => Creak(s.Drum(0, 105, .14f, .7f).Noise(0, .16f, 700, 380, .4f, 1, .02f, 4), .06f, 190, 150, .14f, .35f)),
        ["StandUp_01"] = new(s => Creak(s, 0, 150, 205, .12f, .4f).Noise(.03f, .18f, 500, 950, .4f, 1, .05f, 0).Knock(.16f, 230, .35f)),
        ["Down_01"] = new(s => s.Noise(0, .14f, 900, 500, .4f, 1, .03f, 3).Drum(.1f, 72, .35f, 1).Noise(.1f, .12f, 420, 260, .6f).Knock(.19f, 170, .4f)),
    };

    private static void Step(Sketch sketch, float pitch, float heel) => sketch.Knock(0, pitch, heel, .07f).Drum(0, 110, .07f, .5f).Noise(.045f, .05f, 900, 600, .25f, 1, .01f);

    /// <summary>Wood or iron that sticks and slips.</summary>
    private static Sketch Creak(Sketch sketch, float at, float from, float to, float seconds, float gain = .5f)
    {
        for (float time = 0; time < seconds;)
        {
            float part = time / seconds, pitch = from * MathF.Pow(to / from, part), loud = gain * MathF.Sin((part * .9f + .05f) * MathF.PI);
            sketch.Tone(at + time, .03f, pitch * 4.1f, pitch * 3.9f, loud * .6f, .001f, 6).Noise(at + time, .012f, pitch * 9, pitch * 7, loud * .5f, 2, .001f);
            time += 1 / pitch * sketch.Roll(1.6f, 2.6f);
        }

        return sketch;
    }
}
