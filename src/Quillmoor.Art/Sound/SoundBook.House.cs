/*
 * Holds the recipes for the noises of a house and the things in it, among them a purring and a
 * snoring, games of chance and footsteps. Single events are written as chains of layers, while
 * rattles, ticks and bubbles come from loops that work out start, pitch and gain from the turn's
 * number. Where a loop rolls, the values come from the sketch's own dice, from which Noise and
 * Knock draw too, so the order of calls is part of the result. What follows a loop has a fixed
 * start and does not move when the loop's count or spacing changes.
 */
namespace Quillmoor.Art.Sound;

public static partial class SoundBook
{
    /// <summary>Doors, steps, and what answers when it is tapped.</summary>
    private static Dictionary<string, Recipe> House => new()
    {
        ["Inn_wooddooropen_01"] = new(sound => sound
            .Knock(0, 300, gain: .6f, ring: .09f)
            .Noise(0, .03f, 1800, 1200, gain: .4f)
            .Creak(.08f, 92, 150, seconds: .5f)
            .Noise(.1f, .5f, 250, 420, gain: .25f, narrow: 1, attack: .1f, fall: 0)),
        ["Inn_wooddoorclose_01"] = new(sound => sound
            .Creak(0, 150, 98, seconds: .28f)
            .Drum(.3f, 95, ring: .22f, gain: .9f)
            .Knock(.3f, 210, gain: .8f)
            .Knock(.36f, 540, gain: .3f, ring: .06f)),
        ["Bell_01"] = new(sound => sound
            .Bell(0, 1320, ring: 1.5f, gain: .8f, glass: .6f)
            .Bell(.14f, 1320, ring: 1.4f, gain: .45f, glass: .5f)
            .Knock(0, 900, gain: .2f, ring: .04f)
            .Hall(.12f)),
        ["Purr_01"] = new(sound =>
        {
            for (int i = 0; i < 34; i++)
            {
                // Two breaths of 17 puffs each. Within a breath the sine runs from 1/18 to 17/18
                // of a half turn, so the gain goes from .17 up to 1 at the ninth puff and back to
                // .17, without ever reaching zero. Puffs 16 and 17, the last of one breath and the
                // first of the next, start lower, at 130, which marks the turn. Each lasts 40 ms
                // of its 42, so they stay apart.
                sound.Noise(i * .042f, .04f, i is > 15 and < 18 ? 130 : 210, 160,
                    gain: MathF.Sin((i % 17 + 1) / 18f * MathF.PI), narrow: 1.5f, attack: .01f, fall: 0);
            }
            // The last puff ends at about 1.43, just before this. More puffs would run into it
            // unless it starts later.
            sound.Say(1.45f, .38f, 520, 640, Vowel.M, Vowel.I, size: .6f, gain: .5f);
        }),
        ["Clink_01"] = new(sound => sound
            .Bell(0, 2100, ring: .5f, gain: .6f, glass: .9f)
            .Bell(.012f, 2640, ring: .6f, gain: .5f, glass: .7f)
            .Knock(0, 700, gain: .25f, ring: .05f)),
        ["Tankard_01"] = new(sound => sound
            .Noise(0, .05f, 700, 450, gain: .5f, narrow: 1, attack: .006f)
            .Knock(.01f, 390, gain: .7f, ring: .07f)
            .Tone(.01f, .16f, 880, 860, gain: .12f, attack: .006f, second: .3f)),
        ["Bundle_01"] = new(sound => sound
            .Noise(0, .14f, 950, 480, gain: .5f, narrow: .8f, attack: .02f, fall: 4)
            .Knock(.03f, 230, gain: .35f, ring: .09f)
            .Noise(.09f, .16f, 1500, 800, gain: .12f, narrow: 1, attack: .04f, fall: 0)),
        ["Litter_01"] = new(sound => sound
            .Knock(0, 460, gain: .5f, ring: .05f)
            .Noise(0, .07f, 900, 600, gain: .5f, narrow: 1, attack: .005f)
            .Knock(.11f, 530, gain: .25f, ring: .04f)),
        ["Barrel_01"] = new(sound => sound
            .Drum(0, 130, ring: .3f, gain: .9f)
            .Knock(0, 240, gain: .7f, ring: .16f)
            .Noise(.12f, .5f, 420, 700, gain: .35f, narrow: 3, attack: .08f, fall: 0)
            .Tone(.2f, .12f, 380, 620, gain: .2f)
            .Tone(.38f, .1f, 420, 700, gain: .16f)),
        ["Pillow_01"] = new(sound => sound
            .Noise(0, .2f, 420, 240, gain: 1, narrow: .8f, attack: .012f, fall: 5)
            .Drum(0, 90, ring: .16f, gain: .4f)
            .Noise(.06f, .35f, 1600, 900, gain: .15f, narrow: 1, attack: .08f, fall: 0)),
        ["Snore_01"] = new(sound =>
        {
            for (int i = 0; i < 20; i++)
            {
                // One breath in: the gain rises from .12 to .8 in the middle and falls back, while
                // the pitch climbs from 260 to 374. Each puff outlasts the step to the next by 5
                // ms, so they join into one rattle.
                sound.Noise(i * .045f, .05f, 260 + i * 6, 240 + i * 6,
                    gain: MathF.Sin((i + 1) / 21f * MathF.PI) * .8f, narrow: 2.5f, attack: .012f, fall: 0);
            }
            // The breath out. The puffs end at about .9, which leaves a quarter of a second of
            // quiet, and the tone lies wholly within the hiss.
            sound.Noise(1.15f, .9f, 900, 600, gain: .4f, narrow: 2, attack: .2f, fall: 0)
                .Tone(1.2f, .7f, 620, 480, gain: .1f, attack: .15f, fall: 0);
        }),
        ["Chain_01"] = new(sound =>
        {
            for (int i = 0; i < 11; i++)
            {
                // Only the bell is rolled late, by up to 25 ms; the tick keeps to the even beat
                // and so comes with it or just before it. As 25 ms is less than the step of 70,
                // the links ring in order.
                sound.Bell(i * .07f + sound.Roll(0, .025f), sound.Roll(1300, 2600), ring: .16f, gain: sound.Roll(.3f, .8f), glass: 1)
                    .Noise(i * .07f, .015f, 3000, 2400, gain: .3f);
            }
        }),
        ["Lantern_01"] = new(sound => sound
            .Creak(0, 620, 760, seconds: .16f, gain: .3f)
            .Noise(.14f, .45f, 500, 1500, gain: .5f, narrow: 1.2f, attack: .02f, fall: 4)
            .Bell(.16f, 988, ring: .9f, gain: .3f, glass: .5f)),
        ["Anvil_01"] = new(sound => sound.Anvil(0, pitch: 880, gain: 1)),
        ["Blower_01"] = new(sound => sound
            .Creak(0, 130, 170, seconds: .2f, gain: .3f)
            .Noise(.05f, .8f, 350, 950, gain: .9f, narrow: 1, attack: .25f, fall: 0)
            .Noise(.3f, .8f, 700, 500, gain: .35f, narrow: 1, attack: .2f, fall: 0)),
        ["Paper_01"] = new(sound =>
        {
            sound.Noise(0, .3f, 1700, 3300, gain: .5f, narrow: .8f, attack: .08f, fall: 0)
                .Noise(.28f, .14f, 3200, 2000, gain: .6f, narrow: .8f, attack: .01f, fall: 4);
            // The ticks run from .05 to .25, all within the first hiss, and only their gain is
            // rolled.
            for (int i = 0; i < 6; i++) sound.Noise(.05f + i * .04f, .015f, 3500, 2500, gain: sound.Roll(.2f, .5f));
        }),
        ["Clock_01"] = new(sound => sound
            .Knock(0, 1150, gain: .5f, ring: .05f)
            .Knock(.42f, 880, gain: .5f, ring: .05f)
            .Bell(.84f, 523, ring: 1.6f, gain: .6f, glass: .5f)
            .Bell(.84f, 784, ring: 1.2f, gain: .25f)),
        ["Bubble_01"] = new(sound =>
        {
            for (int i = 0; i < 8; i++)
            {
                // The highest start of a slide, 480, lies below the lowest end, 600, so each
                // bubble slides upwards whatever is rolled. Without the octave above, the tone is
                // a bare sine.
                sound.Tone(i * .07f + sound.Roll(0, .04f), .09f, sound.Roll(260, 480), sound.Roll(600, 1050),
                    gain: sound.Roll(.4f, .9f), attack: .01f, fall: 3, second: 0);
            }
        }),
        ["Poof_01"] = new(sound => sound
            .Noise(0, .45f, 900, 260, gain: 1, narrow: .8f, attack: .01f, fall: 5)
            .Drum(0, 110, ring: .2f, gain: .6f)
            .Bell(.1f, 1760, ring: .6f, gain: .18f)
            .Bell(.17f, 2349, ring: .7f, gain: .16f)),
        ["Sizzle_01"] = new(sound =>
        {
            sound.Noise(0, 1.1f, 5200, 4200, gain: .4f, narrow: .8f, attack: .04f, fall: 2.5f);
            // The starts are rolled over the whole stretch and come in no order, which Lay allows.
            // The latest crackle ends by about .91, under the hiss of 1.1.
            for (int i = 0; i < 16; i++)
                sound.Noise(sound.Roll(0, .9f), .012f, sound.Roll(1800, 4200), 1800, gain: sound.Roll(.3f, .9f), narrow: 1.5f);
        }),
        ["Thud_01"] = new(sound => sound
            .Drum(0, 78, ring: .3f, gain: 1)
            .Noise(0, .12f, 500, 260, gain: .7f, narrow: .8f, attack: .003f)
            .Noise(.1f, .2f, 1800, 900, gain: .12f, narrow: 1, attack: .05f, fall: 0)),
        ["Squeak_01"] = new(sound => sound
            .Tone(0, .16f, 780, 1250, gain: .6f, attack: .03f, fall: 0, second: .3f)
            .Tone(.18f, .2f, 1200, 720, gain: .6f, attack: .03f, fall: 0, second: .3f)),
        ["Dice_01"] = new(sound =>
        {
            float at = 0;
            // The number goes up before the gap is worked out, so the first gap is .101, the next
            // .092 and the last one heard .038: the die settles. With more than 13 turns the gap
            // would become negative and the knocks would run backwards.
            for (int i = 0; i < 9; i++, at += .11f - i * .009f)
            {
                // A pair 18 ms apart, well inside even the shortest gap. The second has half the
                // gain of the first throughout.
                sound.Knock(at, sound.Roll(1050, 1700), gain: 1 - i * .08f, ring: .045f)
                    .Knock(at + .018f, sound.Roll(900, 1500), gain: .5f - i * .04f, ring: .04f);
            }
        }),
        ["Reels_01"] = new(sound =>
        {
            // The start grows with the square of the number, so the ticks slow down: the gaps
            // widen from .052 to .105, and the last tick falls at about 1.02, before the bells.
            for (int i = 0; i < 14; i++) sound.Knock(i * (.05f + i * .0022f), 760, gain: .5f, ring: .03f);
            sound.Bell(1.15f, 1047, ring: .7f, gain: .5f)
                .Bell(1.27f, 1319, ring: .7f, gain: .5f)
                .Bell(1.39f, 1568, ring: 1.1f, gain: .6f);
        }),
        ["Slot_Spin"] = new(sound =>
        {
            sound.Knock(0, 240).Noise(0, .25f, 500, 1600, gain: .3f, narrow: 1.2f, attack: .03f, fall: 3);
            // Slows down like the reels, with gaps from .061 to .156, and ends at about 6 seconds.
            // The pitch alternates between 760 and 850. The gain falls to .126 and would reach
            // zero at turn 75.
            for (int i = 0; i < 55; i++) sound.Knock(.15f + i * (.06f + i * .0009f), 760 + i % 2 * 90, gain: .45f - i * .006f, ring: .03f);
        }),
        ["Slot_Stop"] = new(sound => sound.Knock(0, 300).Bell(.02f, 784, ring: .3f, gain: .3f)),
        ["Slot_Win"] = new(sound =>
        {
            sound.Play(0, 120, "c5:.2 e5 g5 c6 g5 c6 e6:1", Chime, gain: .6f);
            // Coins fall from .3 until at most .96, over the end of the tune, whose last note
            // begins at .6 and lasts half a second.
            for (int i = 0; i < 10; i++) sound.Coin(.3f + i * .07f + sound.Roll(0, .03f), gain: .6f - i * .04f);
        }),
        ["Sign_01"] = new(sound => sound
            .Knock(0, 480, gain: .8f)
            .Creak(.05f, 310, 430, seconds: .15f, gain: .35f)
            .Knock(.22f, 420, gain: .3f)),
        ["Step_01"] = new(sound => sound.Step(pitch: 165, heel: .8f)),
        ["Step_02"] = new(sound => sound.Step(pitch: 185, heel: .7f)),
        ["StepSoft_01"] = new(sound => sound
            .Noise(0, .09f, 380, 240, gain: 1, narrow: .8f, attack: .008f, fall: 5)
            .Drum(0, 95, ring: .08f, gain: .35f)),
        ["StepSoft_02"] = new(sound => sound
            .Noise(0, .1f, 450, 270, gain: 1, narrow: .8f, attack: .009f, fall: 5)
            .Drum(0, 105, ring: .08f, gain: .3f)),
        ["Sit_01"] = new(sound => sound
            .Drum(0, 105, ring: .14f, gain: .7f)
            .Noise(0, .16f, 700, 380, gain: .4f, narrow: 1, attack: .02f, fall: 4)
            .Creak(.06f, 190, 150, seconds: .14f, gain: .35f)),
        ["StandUp_01"] = new(sound => sound
            .Creak(0, 150, 205, seconds: .12f, gain: .4f)
            .Noise(.03f, .18f, 500, 950, gain: .4f, narrow: 1, attack: .05f, fall: 0)
            .Knock(.16f, 230, gain: .35f)),
        ["Down_01"] = new(sound => sound
            .Noise(0, .14f, 900, 500, gain: .4f, narrow: 1, attack: .03f, fall: 3)
            .Drum(.1f, 72, ring: .35f, gain: 1)
            .Noise(.1f, .12f, 420, 260, gain: .6f)
            .Knock(.19f, 170, gain: .4f)),
    };
}
