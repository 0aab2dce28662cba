/*
 * Makes the clips for taking a blow, falling, lying, rising, dizziness and death. Fall, Lying and
 * Recover form a chain that meets in Flat, and Flinch, Fall and Die all pass through Reeling. Fall
 * tells FlyBack at .05 seconds and lands at .38, which fits the third of a second in which the
 * game moves the body, so those durations belong together. Die is the one clip that ends shrunk
 * away and not in a stance from which another goes on.
 */
using static Quillmoor.Art.Clips.Motion;

namespace Quillmoor.Art.Clips;

/// <summary>Being hit, thrown and stunned.</summary>
internal sealed partial class Repertoire
{
    private Stance Reeling => calm.Arms(new(54, 50, 30, 20)) with
    {
        Shift = new(0, 0, -.13f),
        Root = new(-14, 0, 0),
        Torso = new(-8, 0, 4),
        Head = new(-12, 0, 8),
        LeftLeg = new(22, 10),
        Main = new(-14, -60, 34),
        Stretch = -.07f,
        Shut = 1,
        Shout = 1,
    };

    private Stance Flat => calm.Arms(new(0, 0, 72, 10)).Legs(new(-4, 6, 16)) with
    {
        Head = new(0, 24, 0),
        Main = new(-8, -90, 50),
        Off = default,
        Lie = 1,
        Shut = 1,
        Shout = .4f,
    };

    /// <summary>
    /// The sound is told at time zero, before the body moves. He then overshoots forward, from a
    /// torso at -8 to 9, before he is calm again.
    /// </summary>
    private Motion Flinch() => new Timeline(calm).Tell(Cue.HitSound).To(.08f, Reeling, Ease.OutCubic)
        .To(.16f, calm with { Torso = new(9, 0, 0), Head = new(8, 0, -3), Crouch = 16, Shut = .6f }).To(.14f, calm);

    /// <summary>The game carries the body backwards for a third of a second from the first event.</summary>
    private Motion Fall() => new Timeline(ready).Glide(.05f, Reeling).Tell(Cue.FlyBack)
        .Glide(.17f, Lift(Flat.Arms(new(100, 40, 0, 20)).Legs(new(44, 30, 10)) with { Lie = .7f, Shout = 1, Stretch = .06f }, .5f))
        .Strike(.16f, Flat.Legs(new(62, 6, 12)) with { Stretch = -.08f }).Tell(Cue.DownSound)
        .Glide(.11f, Lift(Flat.Legs(new(36, 20, 14)), .11f)).Strike(.13f, Flat).Hold(.06f);

    private Motion Lying() => Cycle(1.6f, turn => Flat + new Stance { Stretch = .025f * Wave(turn), Head = new(0, 5 * Wave(turn), 0) });

    /// <summary>
    /// Leads back to ready, not calm, since Fall set out from there; the glance aside of -20 comes
    /// before the last step.
    /// </summary>
    private Motion Recover() => new Timeline(Flat).To(.18f, Flat.Legs(new(74, 60, 8)) with { Shut = 0 })
        .Glide(.2f, Lift(calm.Arms(new(60, 60, 20, 10)) with { Lie = .15f, Stretch = .06f }, .26f)).Strike(.14f, ready with { Crouch = 40 })
        .Spring(.2f, ready with { Head = new(0, -20, 6) }).To(.12f, ready);

    /// <summary>
    /// Within root, torso and head the two tilts are a quarter turn apart, so each part circles.
    /// The torso trails the root by a tenth of a turn and the head by a fifth, which makes the
    /// reeling look loose.
    /// </summary>
    private Motion Dizzy() => Cycle(1.5f, turn => calm.Arms(new(6 + 8 * Wave(turn, -.2f), 0, 16, 4)) with
    {
        Root = new(4 * Wave(turn), 0, 5 * Wave(turn, .25f)),
        Torso = new(8 + 6 * Wave(turn, -.1f), 0, 6 * Wave(turn, .15f)),
        Head = new(4 + 9 * Wave(turn, -.2f), 0, 12 * Wave(turn, .05f)),
        Main = new(84, -50, 0),
        Crouch = 18 + 6 * Wave(2 * turn),
        Shut = .66f,
        Shout = .8f,
    });

    /// <summary>A last stagger and a pirouette, then it lies and dwindles away.</summary>
    private Motion Die() => new Timeline(ready).Glide(.1f, Reeling).To(.45f, Spun(Reeling with { Crouch = 24, Root = new(4, 0, 8) }, 1))
        .Strike(.3f, Spun(Flat.Legs(new(50, 6, 12)), 1)).Tell(Cue.DownSound).Glide(.1f, Spun(Lift(Flat, .08f), 1)).Strike(.12f, Spun(Flat, 1))
        .Hold(.3f).To(.4f, Spun(Flat with { Shrink = 1 }, 1), Ease.InBack);
}
