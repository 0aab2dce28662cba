namespace Quillmoor.Art.Sound;

public static partial class SoundBook
{
    private static Dictionary<string, Recipe> Interface => new()
    {
        ["Click"] = new(s => s.Knock(0, 620, 1, .07f).Tone(.012f, .08f, 930, 990, .35f)),
        ["Popup"] = new(s => s.Noise(0, .2f, 500, 1800, .35f, 1.2f, .05f, 3).Knock(.05f, 330, .6f).Pluck(.06f, 392, .5f, .5f).Pluck(.12f, 587, .6f, .55f)),
        ["PopupClose"] = new(s => s.Pluck(0, 587, .4f, .45f).Pluck(.06f, 392, .5f, .5f).Noise(.02f, .18f, 1500, 450, .3f, 1.2f, .03f, 3).Knock(.1f, 250, .5f)),
        ["Coin1"] = new(s => Coin(s, 0, 1)),
        ["Coin10"] = new(s =>
        {
            for (int i = 0; i < 9; i++) Coin(s, i * .055f + s.Roll(0, .03f), 1 - i * .07f);
        }),
        ["Fusion"] = new(s => s.Tone(0, .7f, 220, 440, .35f, .25f, 0).Tone(0, .7f, 880, 440, .25f, .25f, 0).Noise(0, .7f, 500, 2400, .3f, 2, .3f, 0)
            .Drum(.62f, 75, .5f, .7f).Play(.62f, 120, "a4+e5+a5:.3 c#6 e6:1", Chime, .4f).Hall(.3f, 1.5f)),
        ["ui_btn_change"] = new(s => s.Noise(0, .7f, 300, 2600, .5f, 1.5f, .2f, 0).Bell(.25f, 660, 1, .4f).Bell(.4f, 990, 1.2f, .45f).Hall(.2f)),
        ["shop_luckybanner"] = new(s => s.Play(0, 120, "g5:.2 c6 e6 g6 e6 g6 c7:1", Chime, .5f).Play(.4f, 120, "c5+e5+g5:1", Harp, .5f).Noise(.2f, 1, 5000, 7500, .12f, 2, .1f, 0)),
    };

    private static void Coin(Sketch sketch, float at, float gain)
    {
        float pitch = sketch.Roll(1750, 2150);
        sketch.Bell(at, pitch, .3f, gain * .6f, .8f).Bell(at + .035f, pitch * 1.34f, .45f, gain * .5f, .5f).Noise(at, .015f, 4000, 3000, gain * .3f);
    }
}
