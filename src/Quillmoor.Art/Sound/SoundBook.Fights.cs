/*
 * Holds the recipes for the sounds of a fight, from skills and hits to healing, along with a gem,
 * a chest and a gate. Each name leads to a Recipe made from a lambda, and nothing is laid until
 * that lambda runs on a Sketch. The calls in it each give a start in seconds, and Lay adds the new
 * layer to what is there, so layers may overlap and need not be written in order of time. Hall is
 * the exception: it works on what has been laid so far, so it closes the recipes that use it.
 */
namespace Quillmoor.Art.Sound;

public static partial class SoundBook
{
    /// <summary>
    /// Reading this property builds the dictionary and its recipes anew each time. The entries are
    /// set through the indexer, so a name written twice raises no error: the later recipe replaces
    /// the earlier one. The starts tie layers together. In HitSword_01 the bells, the hiss and the
    /// drum all begin at .09, after the swing, and must be moved together. In WindUp_01 the drums
    /// come at 0, .42, .68 and .84, so the gaps shrink from .42 to .26 to .16 while the pitch
    /// climbs from 62 to 80.
    /// </summary>
    private static Dictionary<string, Recipe> Fights => new()
    {
        ["Gem_01"] = new(sound => sound
            .Play(0, 120, "e6:.12 b6 e7:.5", Chime, gain: .5f)
            .Noise(0, .3f, 5000, 7000, gain: .1f, narrow: 2, attack: .05f, fall: 0)),
        ["Chest_01"] = new(sound => sound
            .Knock(0, 620, gain: .5f, ring: .05f)
            .Bell(0, 1500, ring: .2f, gain: .3f, glass: 1)
            .Creak(.08f, 120, 190, seconds: .35f)
            .Play(.45f, 120, "c5:.15 g5 c6 e6:.8", Chime, gain: .45f)),
        ["Gate_01"] = new(sound => sound
            .Noise(0, 1.2f, 140, 190, gain: .8f, narrow: 1, attack: .2f, fall: 0)
            .Creak(0, 58, 74, seconds: 1, gain: .5f)
            .Drum(1.1f, 52, ring: .8f, gain: 1)
            .Hall(.3f, seconds: 1.8f)),
        ["SkillMelee_01"] = new(sound => sound
            .Swing(0, gain: 1)
            .Tone(.02f, .3f, 240, 420, gain: .35f, attack: .08f, fall: 0)
            .Drum(.26f, 80, ring: .3f, gain: .7f)),
        ["SkillHoly_01"] = new(sound => sound
            .Play(0, 120, "g4+d5:1.6", Timbres.Fiddle, gain: .35f)
            .Play(.05f, 120, "g5:.2 b5 d6 g6:1", Chime, gain: .5f)
            .Say(0, 1.1f, 392, 393, Vowel.U, Vowel.A, size: .9f, gain: .25f)
            .Hall(.35f, seconds: 1.6f)),
        ["SkillFire_01"] = new(sound => sound
            .Noise(0, .9f, 260, 1100, gain: 1, narrow: .8f, attack: .12f, fall: 0)
            .Noise(.15f, .7f, 120, 260, gain: .8f, narrow: 1, attack: .1f, fall: 0)
            .Crackle(.1f, seconds: .8f, count: 12)),
        ["SkillBow_01"] = new(sound => sound
            .Creak(0, 240, 330, seconds: .2f, gain: .25f)
            .Pluck(.24f, 147, seconds: .4f, gain: .9f, softness: .2f)
            .Noise(.25f, .3f, 2600, 900, gain: .6f, narrow: 1.5f, attack: .01f, fall: 4)),
        ["SkillIce_01"] = new(sound =>
        {
            // A loop cannot stand in a chain of calls, hence the statements. Each call changes the
            // sketch itself, so the returned one can be dropped.
            sound.Noise(0, .8f, 2400, 5200, gain: .25f, narrow: 2, attack: .2f, fall: 0);
            // The power runs 0, 2, 4, 6, 8 and starts over, and each step multiplies the pitch by
            // about 1.26: 1175, 1480, 1865, 2350, 2961, then 1175 again. The fourth bell is thus
            // an octave above the first. The ninth and last begins at .56, while the hiss still
            // sounds.
            for (int i = 0; i < 9; i++) sound.Bell(i * .07f, 1175 * MathF.Pow(1.1225f, i % 5 * 2), ring: .5f, gain: .35f, glass: .9f);
            // Must follow the loop, or the bells would stay outside the hall. It also lengthens
            // the sound by .8 of its seconds, here .96.
            sound.Hall(.25f, seconds: 1.2f);
        }),
        ["SkillStorm_01"] = new(sound => sound
            .Noise(0, .9f, 500, 1700, gain: .5f, narrow: 1, attack: .25f, fall: 0)
            .Noise(.3f, .12f, 3800, 1600, gain: .8f, narrow: .8f, attack: .002f, fall: 4)
            .Drum(.32f, 60, ring: 1, gain: 1)
            .Noise(.35f, 1, 220, 110, gain: .9f, narrow: .8f, attack: .02f, fall: 4)),
        ["SkillShadow_01"] = new(sound => sound
            .Say(0, 1, 98, 82, Vowel.O, Vowel.U, size: 1.3f, gain: .6f)
            .Noise(0, 1, 1400, 300, gain: .35f, narrow: 2.5f, attack: .3f, fall: 0)
            .Play(.1f, 120, "d3+ab3:1.2", Timbres.Fiddle, gain: .35f)
            .Hall(.35f, seconds: 1.6f)),
        ["WindUp_01"] = new(sound => sound
            .Noise(0, 1.1f, 160, 900, gain: .7f, narrow: 1.2f, attack: .3f, fall: 0)
            .Say(0, 1.1f, 73, 147, Vowel.U, Vowel.A, size: 1.5f, gain: .7f)
            .Drum(0, 62, ring: .5f, gain: .8f)
            .Drum(.42f, 66, ring: .3f, gain: .6f)
            .Drum(.68f, 72, ring: .25f, gain: .7f)
            .Drum(.84f, 80, ring: .25f, gain: .85f)
            .Hall(.2f)),
        ["HitSword_01"] = new(sound => sound
            .Swing(0, gain: .5f)
            .Bell(.09f, 1480, ring: .35f, gain: .4f, glass: 1)
            .Bell(.09f, 2230, ring: .2f, gain: .25f, glass: 1)
            .Noise(.09f, .05f, 2300, 1300, gain: .8f, narrow: 1, attack: .001f)
            .Drum(.09f, 120, ring: .14f, gain: .8f)),
        ["HitBlunt_01"] = new(sound => sound
            .Drum(0, 92, ring: .22f, gain: 1)
            .Knock(0, 260, gain: .6f)
            .Noise(0, .08f, 700, 350, gain: .8f, narrow: .8f, attack: .001f)),
        ["HitArrow_01"] = new(sound => sound
            .Noise(0, .09f, 1800, 3000, gain: .35f, narrow: 2, attack: .03f, fall: 0)
            .Knock(.08f, 350, gain: .9f)
            .Tone(.09f, .22f, 190, 170, gain: .4f, attack: .002f, fall: 5, second: .4f)),
        ["HitMagic_01"] = new(sound => sound
            .Tone(0, .3f, 900, 260, gain: .5f, attack: .002f, fall: 4, second: .3f)
            .Bell(0, 1175, ring: .5f, gain: .4f, glass: .6f)
            .Bell(.05f, 1568, ring: .5f, gain: .3f)
            .Drum(0, 100, ring: .2f, gain: .6f)
            .Noise(0, .2f, 1900, 700, gain: .35f, narrow: 1.5f)),
        ["HitHoly_01"] = new(sound => sound
            .Bell(0, 784, ring: .9f, gain: .5f)
            .Bell(.03f, 1175, ring: .8f, gain: .4f)
            .Bell(.06f, 1568, ring: .7f, gain: .3f)
            .Drum(0, 110, ring: .2f, gain: .5f)
            .Noise(0, .25f, 3000, 4800, gain: .15f, narrow: 1.5f)),
        ["Heal_01"] = new(sound => sound
            .Play(0, 120, "c5:.18 e5 g5 c6:1", Harp, gain: .6f)
            .Play(.05f, 120, "g5:.4 c6:1", Timbres.Flute, gain: .3f)
            .Noise(0, .8f, 2500, 4200, gain: .12f, narrow: 2, attack: .2f, fall: 0)
            .Hall(.25f)),
        ["Buff_01"] = new(sound => sound
            .Tone(0, .35f, 330, 660, gain: .4f, attack: .1f, fall: 0)
            .Play(.15f, 120, "a4:.2 e5 a5:.8", Harp, gain: .6f)
            .Drum(.15f, 95, ring: .25f, gain: .5f)
            .Hall(.15f)),
        ["HitFire_01"] = new(sound => sound
            .Drum(0, 85, ring: .3f, gain: .9f)
            .Noise(0, .4f, 900, 320, gain: 1, narrow: .8f, attack: .005f, fall: 4)
            .Crackle(.03f, seconds: .35f, count: 8)),
        ["HitIce_01"] = new(sound =>
        {
            sound.Noise(0, .06f, 4200, 2600, gain: .6f, narrow: 1, attack: .001f).Drum(0, 130, ring: .12f, gain: .5f);
            // Arguments are worked out from left to right, so each bell rolls its pitch first and
            // its gain second. Swapping them, or adding a Noise before them, which draws from the
            // same dice, changes what every bell gets.
            for (int i = 0; i < 7; i++) sound.Bell(i * .025f, sound.Roll(1500, 3200), ring: .3f, gain: sound.Roll(.2f, .45f), glass: 1);
        }),
        ["HitStorm_01"] = new(sound =>
        {
            // Bursts start 25 ms apart and up to 12 ms late, so they keep their order. The gain
            // falls from 1 to .4.
            for (int i = 0; i < 6; i++)
                sound.Noise(i * .025f + sound.Roll(0, .012f), .03f, sound.Roll(2200, 3800), 1500, gain: 1 - i * .12f, narrow: 1.2f, attack: .001f);
            // Begins with the first burst although it is laid last, and its ring of .45 outlasts
            // them: the last burst is over by about .17.
            sound.Drum(0, 72, ring: .45f, gain: 1);
        }),
        ["HitBite_01"] = new(sound => sound
            .Knock(0, 520, gain: .7f, ring: .05f)
            .Knock(.05f, 390, gain: .9f, ring: .06f)
            .Noise(.05f, .09f, 1400, 700, gain: .7f, narrow: 1.2f, attack: .002f)
            .Drum(.05f, 120, ring: .12f, gain: .6f)),
        ["HitSlime_01"] = new(sound => sound
            .Tone(0, .16f, 210, 480, gain: .8f, attack: .01f, fall: 2)
            .Tone(.1f, .18f, 420, 170, gain: .7f, attack: .01f, fall: 3)
            .Noise(0, .22f, 650, 330, gain: .6f, narrow: 2, attack: .01f, fall: 4)),
        ["HitCritical_01"] = new(sound => sound
            .Noise(0, .06f, 3000, 1500, gain: .9f, narrow: 1, attack: .001f)
            .Drum(0, 68, ring: .5f, gain: 1)
            .Drum(.05f, 110, ring: .2f, gain: .6f)
            .Bell(.02f, 988, ring: .6f, gain: .45f, glass: .9f)
            .Bell(.02f, 1480, ring: .5f, gain: .35f, glass: .7f)
            .Hall(.2f, seconds: .8f)),
    };
}
