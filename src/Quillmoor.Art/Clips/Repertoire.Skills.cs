/*
 * Makes the skill clips, and holds the stances and helpers that the rites, the falls and the
 * arrival borrow. A skill starts and ends in ready, and passes through the back, blow and through
 * stances of a swing or through Gathering and Radiant. Hit is told right after the strike that
 * lands, so the cue follows when a duration before it is changed. WarmUp splits a swing into
 * start, loop and end, which meet in its back stance, with the loop lasting manner.WarmUp.
 */
using static Quillmoor.Art.Clips.Motion;

namespace Quillmoor.Art.Clips;

/// <summary>Skills are longer than attacks and show from afar what is coming.</summary>
internal sealed partial class Repertoire
{
    /// <summary>
    /// The crouch before a release, built on ready. The cheer, the take-off and both rites open
    /// with it as well, so a change reaches beyond the skills.
    /// </summary>
    private Stance Gathering => ready.Arms(new(34, -14, 10, 84)) with { Torso = new(18, 0, 0), Head = new(8, 0, 0), Crouch = 38, Shut = 1 };

    private Stance Radiant => calm.Arms(new(126, 76, 0, 6)).Legs(new(-8, 22, 6)) with
    {
        Torso = new(-10, 0, 0),
        Head = new(-12, 0, 0),
        Main = new(0, -88, 24),
        Stretch = .07f,
        Shout = 1,
        Wind = 26,
    };

    /// <summary>
    /// Adds to the shift a stance already has, so lifts add up: Lift(Weightless, .05f) ends at .47.
    /// </summary>
    private static Stance Lift(Stance stance, float height) => stance with { Shift = stance.Shift + new Vector3(0, height, 0) };

    /// <summary>
    /// Turns are counted and not wrapped. Blending goes through the plain numbers, so 2 turns from
    /// 0 really whirl twice, and a later stance must carry the same whole count or the body
    /// unwinds.
    /// </summary>
    private static Stance Spun(Stance stance, float turns) => stance with { Root = stance.Root + new Vector3(0, 360 * turns, 0) };

    /// <summary>
    /// A small difference to lay over another motion, not a stance of its own. The two waves run 11
    /// and 7 times a second, so the shaking doesn't look like one regular beat.
    /// </summary>
    private static Stance Tremble(float time) => new() { Root = new(0, 0, 1.6f * Wave(time * 11)), Stretch = .012f * Wave(time * 7) };

    /// <summary>A blow with twice the breath before it.</summary>
    private Motion Mighty(Swing swing) => new Timeline(ready).Tell(Cue.CastingSound).To(.16f, ready with { Crouch = 34, Torso = new(14, 0, 0) })
        .Glide(.26f, swing.Back).To(.2f, Lift(Stance.Mix(swing.Blow, swing.Back, 1.1f), manner.Blow == Blow.Shoot ? 0 : .16f))
        .Strike(.11f, swing.Blow).Tell(Cue.MainSound, Cue.Hit).Glide(.14f, swing.Through).Hold(.14f).To(.32f, ready);

    private Motion Whirl()
    {
        Stance spinning = ready.Arms(new(88, 84, 0, 0)) with { Main = new(86, -88, 0), Torso = new(0, 0, 7), Crouch = 6, Shout = 1, Wind = 50 };
        // The two linear parts each cover 1.4 turns in .28 seconds, an even five turns a second.
        // The hits come at .52, .8 and 1.08 seconds. The count then rounds up to 4, and ready is
        // spun by 4 too, so the end looks like plain ready without turning back.
        return new Timeline(ready).Tell(Cue.CastingSound).Glide(.28f, Sweeping.Back).Tell(Cue.MainSound).Strike(.24f, Spun(Lift(spinning, .08f), .6f))
            .Tell(Cue.Hit).To(.28f, Spun(Lift(spinning, .14f), 2), Ease.Linear)
            .Tell(Cue.Hit).To(.28f, Spun(Lift(spinning, .14f), 3.4f), Ease.Linear)
            .Tell(Cue.Hit).Glide(.3f, Spun(spinning with { Crouch = 28 }, 4)).To(.28f, Spun(ready, 4));
    }

    /// <summary>Two quick blows and a heavy one.</summary>
    private Motion Flurry() => new Timeline(ready).Tell(Cue.CastingSound)
        .Glide(.26f, Usual.Back).Strike(.08f, Usual.Blow).Tell(Cue.MainSound, Cue.Hit)
        .Glide(.17f, Second.Back).Strike(.08f, Second.Blow).Tell(Cue.Hit)
        .Glide(.26f, Lift(Heavy.Back, .2f)).Strike(.1f, Heavy.Blow).Tell(Cue.Hit).Glide(.16f, Heavy.Through).To(.3f, ready);

    /// <summary>The game carries the body to its target from .3 seconds on, and has nearly arrived at .9.</summary>
    private Motion Leap() => new Timeline(ready).Tell(Cue.CastingSound)
        .To(.3f, ready.Arms(new(-34, 0, 24, 20)) with { Crouch = 48, Torso = new(26, 0, 0) })
        .Glide(.36f, Lift(Pounding.Back.Legs(new(10, 70, 8)), 1.25f)).Strike(.24f, Pounding.Blow with { Crouch = 40, Stretch = -.16f })
        .Tell(Cue.MainSound, Cue.Hit).Glide(.22f, Pounding.Blow).To(.34f, ready);

    /// <summary>As long as a leap, but under the floor.</summary>
    private Motion Tunnel()
    {
        Stance dive = ready.Arms(new(150, 10, 0, 10)) with { Root = new(50, 0, 0), Crouch = 30, Shut = 1 };
        // Fully shrunk, he is out of sight through the hold, from .28 to .64 seconds.
        Stance gone = dive with { Shrink = 1 };
        // The times match Leap: the hit comes at .9 seconds and the whole lasts 1.46. Keep both
        // sums when changing a part. The first glide drops the lean of 50 degrees, so he hops
        // upright and then plunges.
        return new Timeline(ready).Tell(Cue.CastingSound).Glide(.14f, Lift(dive with { Root = default }, .2f)).Strike(.14f, gone).Hold(.36f)
            .Glide(.16f, Lift(Pouncing.Back with { Stretch = .12f }, .5f)).Strike(.1f, Pouncing.Blow).Tell(Cue.MainSound, Cue.Hit)
            .Glide(.22f, Pouncing.Through).To(.34f, ready);
    }

    /// <summary>
    /// The hit comes at .26 + .36 + .28 + .13 = 1.03 seconds. The body is still in the air until
    /// the strike brings it down.
    /// </summary>
    private Motion Conjure() => new Timeline(ready).Tell(Cue.CastingSound).To(.26f, Gathering).Glide(.36f, Lift(Radiant with { Shut = 1 }, .26f))
        .To(.28f, Lift(Casting.Back, .34f)).Strike(.13f, Casting.Blow with { Crouch = 26 }).Tell(Cue.MainSound, Cue.Hit)
        .Glide(.24f, Casting.Through).To(.32f, ready);

    /// <summary>A shout or a blessing for the whole party.</summary>
    private Motion Rally() => new Timeline(ready).Tell(Cue.CastingSound).To(.3f, Gathering).Hold(.1f).Glide(.22f, Lift(Radiant, .36f))
        .Tell(Cue.MainSound, Cue.Hit).Strike(.22f, Radiant.Legs(new(0, 0, 12)) with { Crouch = 22, Stretch = -.05f })
        .Spring(.26f, Radiant.Legs(new(0, 0, 12))).To(.32f, ready);

    /// <summary>Rears up, shakes ever harder for as long as taps may stop it, and lets go.</summary>
    private (string, Motion)[] WarmUp(string number, Swing swing) =>
    [
        ("SkillStart_" + number, new Timeline(ready).Tell(Cue.WarningStart, Cue.CastingSound).To(.26f, Gathering).Spring(.36f, swing.Back)),
        ("SkillLoop_" + number, new Motion(manner.WarmUp, _ => swing.Back).With(time => Straining(time, time / manner.WarmUp))),
        ("SkillEnd_" + number, new Timeline(swing.Back).Glide(.18f, Lift(swing.Back, .3f)).Strike(.14f, swing.Blow)
            .Tell(Cue.WarningEnd, Cue.MainSound, Cue.Hit).Glide(.45f * swing.Slowness, swing.Through).To(.36f, ready)),
    ];

    /// <summary>
    /// Part is the share of the waiting time that has passed. The trembling has a weight of 3 *
    /// part, so it passes its plain strength after a third of the wait, and the slow heave quickens
    /// too. At time 0 nothing is added, so the loop takes over smoothly from the stance before it.
    /// </summary>
    private static Stance Straining(float time, float part) =>
        Stance.Mix(default, Tremble(time), 3 * part) + new Stance { Stretch = .05f * Wave(time * (1 + part)), Shout = .4f * part };
}
