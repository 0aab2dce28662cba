/*
 * Holds the recipes for what a player hears from buttons, windows, coins and finished work. As
 * with the other tables of this class, a name leads to a lambda that lays its layers on a sketch,
 * mostly short knocks, plucks and bells. Opposite events are built as mirrors: Popup plucks 392
 * and then 587 over a rising hiss, PopupClose plucks 587 and then 392 over a falling one.
 */
namespace Quillmoor.Art.Sound;

public static partial class SoundBook
{
    /// <summary>
    /// Starts are in seconds but lengths inside Play are in beats, and at tempo 120 a beat is half
    /// a second. In HeroLevelUp three notes of .16 beats take .08 seconds each, so the flute at .24
    /// comes in with g5. A new tempo or note length there means working out that start again.
    /// </summary>
    private static Dictionary<string, Recipe> Interface => new()
    {
        ["Click"] = new(sound => sound.Knock(0, 620, gain: 1, ring: .07f).Tone(.012f, .08f, 930, 990, gain: .35f)),
        ["Refused"] = new(sound => sound.Knock(0, 210, gain: 1, ring: .05f).Knock(.07f, 170, gain: .8f, ring: .06f)),
        ["Popup"] = new(sound => sound
            .Noise(0, .2f, 500, 1800, gain: .35f, narrow: 1.2f, attack: .05f, fall: 3)
            .Knock(.05f, 330, gain: .6f)
            .Pluck(.06f, 392, seconds: .5f, gain: .5f)
            .Pluck(.12f, 587, seconds: .6f, gain: .55f)),
        ["PopupClose"] = new(sound => sound
            .Pluck(0, 587, seconds: .4f, gain: .45f)
            .Pluck(.06f, 392, seconds: .5f, gain: .5f)
            .Noise(.02f, .18f, 1500, 450, gain: .3f, narrow: 1.2f, attack: .03f, fall: 3)
            .Knock(.1f, 250, gain: .5f)),
        ["Notice"] = new(sound => sound
            .Knock(0, 480, gain: .8f, ring: .1f)
            .Knock(.13f, 360, gain: 1, ring: .14f)
            .Pluck(.13f, 247, seconds: .45f, gain: .4f)),
        ["News"] = new(sound => sound
            .Noise(0, .16f, 700, 1500, gain: .25f, narrow: 1.3f, attack: .05f, fall: 2)
            .Pluck(.12f, 784, seconds: .4f, gain: .5f)
            .Pluck(.2f, 1175, seconds: .5f, gain: .5f)),
        ["Swish"] = new(sound => sound
            .Noise(0, .42f, 350, 1900, gain: .8f, narrow: 1.4f, attack: .14f, fall: 2)
            .Noise(.08f, .3f, 1200, 500, gain: .3f, narrow: 2, attack: .08f, fall: 2)),
        ["Coin1"] = new(sound => sound.Coin(0, gain: 1)),
        ["Coin10"] = new(sound =>
        {
            // Nine coins, 55 ms apart and each up to 30 ms late, so they keep their order. The
            // gain falls from 1 to .44.
            for (int i = 0; i < 9; i++) sound.Coin(i * .055f + sound.Roll(0, .03f), gain: 1 - i * .07f);
        }),
        ["Gems"] = new(sound => sound
            .Play(0, 120, "e6:.1 g#6 b6 e7:.5", Chime, gain: .45f)
            .Bell(.02f, 2350, ring: .3f, gain: .25f, glass: 1)
            .Bell(.12f, 2790, ring: .3f, gain: .25f, glass: 1)),
        ["Tokens"] = new(sound => sound
            .Knock(0, 620, gain: .4f, ring: .05f)
            .Knock(.06f, 760, gain: .4f, ring: .05f)
            .Play(.02f, 120, "b5:.12 e6:.4", Chime, gain: .4f)),
        ["Payment"] = new(sound =>
        {
            for (int i = 0; i < 3; i++)
            {
                sound.Coin(i * .07f, gain: .5f);
                // Each knock comes 10 ms after its coin, at 300, 270 and then 240. Its tone lasts
                // 60 ms, so it ends just as the next coin falls.
                sound.Knock(i * .07f + .01f, 300 - i * 30, gain: .7f, ring: .06f);
            }
        }),
        ["JobStart"] = new(sound => sound
            .Knock(0, 540, gain: .7f, ring: .07f)
            .Knock(.12f, 540, gain: .7f, ring: .07f)
            .Pluck(.24f, 392, seconds: .5f, gain: .5f)
            .Pluck(.32f, 523, seconds: .6f, gain: .55f)),
        ["JobDone"] = new(sound => sound
            .Bell(0, 1319, ring: .9f, gain: .5f)
            .Bell(.16f, 1760, ring: 1.1f, gain: .55f)
            .Knock(0, 900, gain: .2f, ring: .04f)),
        ["Equip"] = new(sound => sound
            .Noise(0, .12f, 900, 500, gain: .6f, narrow: 1.2f, attack: .02f, fall: 3)
            .Knock(.1f, 420, gain: .8f, ring: .06f)
            .Bell(.1f, 1870, ring: .16f, gain: .35f, glass: 1)
            .Bell(.17f, 2320, ring: .2f, gain: .3f, glass: 1)),
        ["HeroLevelUp"] = new(sound => sound
            .Play(0, 120, "g4:.16 b4 d5 g5:.6", Harp, gain: .6f)
            .Play(.24f, 120, "d5+g5:.8", Timbres.Flute, gain: .3f)),
        ["Fusion"] = new(sound => sound
            .Tone(0, .7f, 220, 440, gain: .35f, attack: .25f, fall: 0)
            .Tone(0, .7f, 880, 440, gain: .25f, attack: .25f, fall: 0)
            .Noise(0, .7f, 500, 2400, gain: .3f, narrow: 2, attack: .3f, fall: 0)
            .Drum(.62f, 75, ring: .5f, gain: .7f)
            .Play(.62f, 120, "a4+e5+a5:.3 c#6 e6:1", Chime, gain: .4f)
            .Hall(.3f, seconds: 1.5f)),
        ["ui_btn_change"] = new(sound => sound
            .Noise(0, .7f, 300, 2600, gain: .5f, narrow: 1.5f, attack: .2f, fall: 0)
            .Bell(.25f, 660, ring: 1, gain: .4f)
            .Bell(.4f, 990, ring: 1.2f, gain: .45f)
            .Hall(.2f)),
        ["shop_luckybanner"] = new(sound => sound
            .Play(0, 120, "g5:.2 c6 e6 g6 e6 g6 c7:1", Chime, gain: .5f)
            .Play(.4f, 120, "c5+e5+g5:1", Harp, gain: .5f)
            .Noise(.2f, 1, 5000, 7500, gain: .12f, narrow: 2, attack: .1f, fall: 0)),
    };
}
