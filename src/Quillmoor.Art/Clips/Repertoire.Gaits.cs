/*
 * Makes the looping walks, runs and turns on the spot. Walk and Run hand a stance to Gait with a
 * haste of 0 or 1, and Gait adds a movement that suits the anatomy: hop, drift, scuttle, creep or
 * stride. These movements are pure functions of the turn, which goes from 0 to 1 in a cycle, and
 * give only differences from the stance. The foot cues are set afterwards at fractions of the
 * length, so they must agree with the phases inside the movements.
 */
using static Quillmoor.Art.Clips.Motion;

namespace Quillmoor.Art.Clips;

internal sealed partial class Repertoire
{
    private Stance Carrying => calm.Arms(new(58, 4, 8, 24)) with { Torso = new(-11, 0, 0), Head = new(4, 0, 0), Crouch = 9, Bare = 1 };

    /// <summary>
    /// The left leg is farthest ahead at a quarter of the cycle and the right at three quarters,
    /// which is where the feet come down. The other foot leaves the floor a tenth later: in a walk
    /// of .66 seconds the left lands at .165 and the right rises at .231.
    /// </summary>
    private Motion Walk(Stance stance, bool swingsArms)
    {
        Motion walk = Gait(stance, 0, swingsArms);
        if (HasNoFeet) return walk;
        return walk.Tell(walk.Length * .25f, Cue.LeftFootDown).Tell(walk.Length * .35f, Cue.RightFootUp)
            .Tell(walk.Length * .75f, Cue.RightFootDown).Tell(walk.Length * .85f, Cue.LeftFootUp);
    }

    private Motion Run(Stance stance, bool swingsArms)
    {
        Motion run = Gait(stance, 1, swingsArms);
        return HasNoFeet ? run : run.Tell(run.Length * .25f, Cue.RunLeft).Tell(run.Length * .75f, Cue.RunRight);
    }

    private Motion Gait(Stance stance, float haste, bool swingsArms)
    {
        // Clears the legs and the sideways twist of torso and head, since the movement swings them
        // evenly about zero. The ready stance, with its torso at -12 and head at 12, would
        // otherwise walk askew.
        Stance level = stance.Legs(default) with { Torso = stance.Torso with { Y = 0 }, Head = stance.Head with { Y = 0 } };
        if (Hops) return Cycle(.62f - .16f * haste, turn => level + Hop(turn, haste));
        if (Floats) return Cycle(1.44f - .36f * haste, turn => level + Drift(turn, haste));
        if (manner.Anatomy == Anatomy.Crawler) return Cycle(.34f - .1f * haste, turn => level + Scuttle(turn));
        if (manner.Anatomy == Anatomy.Creeper) return Cycle(1.3f - .5f * haste, turn => level + Creep(turn));
        // The pattern covers both blows, so a person keeps 1 whichever he uses. For the others a
        // walk grows from .66 to about .96 seconds and a run from .46 to about .67.
        float weight = manner.Anatomy != Anatomy.Person && manner.Blow is Blow.Punch or Blow.Swipe ? 1.45f : 1;
        return Cycle((.66f - .2f * haste) * weight, turn => level + Stride(turn, haste, swingsArms ? 1 : .25f));
    }

    /// <summary>One turn is two steps. The body sinks when a foot lands and rises over the standing leg.</summary>
    private Stance Stride(float turn, float haste, float arms)
    {
        // The phases hang together: push is a quarter turn ahead of swing, so a leg is lifted
        // while it travels forward, and rise runs twice because a turn holds two steps.
        float swing = Wave(turn), push = Wave(turn, .25f), rise = Wave(2 * turn, .25f), wide = 36 + 20 * haste;
        float waddle = manner.Anatomy == Anatomy.Person ? 3 : 9, free = manner.IsArmed ? .35f : .9f;

        // the floor passes at an even speed, and so must the foot that stands on it
        float stride = float.Lerp(swing, MathF.Asin(swing) * 2 / MathF.PI, .8f);
        // In a walk the height is .02 * (1 + rise), from 0 to .04. In a run it comes to .07 - .04
        // * rise, so the body is then highest, at .11, when the legs are widest apart, and the
        // stretch changes sign with it.
        return new()
        {
            Shift = new(0, .02f * (1 + rise) + haste * (.05f - .06f * rise), 0),
            Stretch = .02f * rise * (1 - 2 * haste),
            Root = new(0, 4 * swing, waddle * push),
            Torso = new(4 + 13 * haste - 2 * rise, 7 * swing, -3 * push),
            Head = new(-3 - 10 * haste + 2.5f * rise, -9 * swing, -1.5f * push),
            LeftLeg = Step(stride, push),
            RightLeg = Step(-stride, -push),
            Left = new(-wide * .9f * swing * arms, 0, 4 * haste, (8 + 48 * haste - 10 * swing) * arms),
            Right = new(wide * free * swing * arms, 0, 4 * haste, (8 + 40 * haste + 10 * swing) * free * arms),
            Main = new(7 * Wave(turn, -.15f), 0, 0),
            Wind = 10 + 24 * haste,
        };

        // The second angle is a bend of 6, plus the lift of the swinging leg, plus a little for a
        // leg left behind. At turn 0 of a walk the left leg gets 6 + 46 = 52 and the standing
        // right leg just 6.
        Leg Step(float ahead, float lifted) =>
            new(wide * ahead + 4 * haste, 6 + MathF.Max(0, lifted) * (46 + 34 * haste) + MathF.Max(0, -ahead) * 10 * (1 + haste));
    }

    /// <summary>Squashed on the floor for a third of the turn, stretched on the way up and down.</summary>
    private static Stance Hop(float turn, float haste)
    {
        const float Grounded = .34f;
        // The shift by .75 makes the landing, part 0, fall on turn .25, together with the first
        // foot cue. Flight stays 0 on the floor and then grows to 1.
        float part = (turn + .75f) % 1, flight = MathF.Max(0, (part - Grounded) / (1 - Grounded));
        // Both branches give .05 at take-off and at landing, so the body doesn't jump in shape
        // between them; midway on the floor it is squashed to -.14.
        float stretch = part < Grounded ? .05f - .19f * Wave(part / Grounded / 2) : .05f + .04f * Wave(flight * 1.5f) * (1 - flight);
        return new Stance
        {
            Shift = new(0, (.22f + .14f * haste) * 4 * flight * (1 - flight), 0),
            Stretch = stretch,
            Torso = new(6 * haste - 16 * Wave(flight), 0, 0),
            Shout = .5f * Wave(flight / 2),
        }.Legs(new(-30 * Wave(flight)));
    }

    /// <summary>
    /// Goes up and down twice for each sway to the side, which draws a lying figure of eight. Haste
    /// tilts the body from 12 to 28 degrees.
    /// </summary>
    private static Stance Drift(float turn, float haste) => new Stance
    {
        Shift = new(.06f * Wave(turn), .05f * Wave(2 * turn), 0),
        Root = new(12 + 16 * haste, 6 * Wave(turn, .25f), -6 * Wave(turn, .1f)),
        Wind = 30 + 30 * haste,
    }.Arms(new(-12 - 24 * haste + 8 * Wave(2 * turn))).Legs(new(-24));

    /// <summary>
    /// Takes no haste: a faster scuttle comes from the shorter cycle alone, .24 seconds in place of
    /// .34.
    /// </summary>
    private static Stance Scuttle(float turn) => new()
    {
        Shift = new(0, .012f * (1 + Wave(2 * turn)), 0),
        Root = new(0, 3 * Wave(turn), 2 * Wave(turn, .25f)),
        LeftLeg = new(34 * Wave(turn), 26 * Wave(turn, .25f) + 10),
        RightLeg = new(-34 * Wave(turn), -26 * Wave(turn, .25f) + 10),
    };

    /// <summary>Sends the front ahead, and draws the rest after it.</summary>
    private static Stance Creep(float turn) => new()
    {
        Shift = new(0, 0, .05f * Wave(turn)),
        Root = new(0, 2 * Wave(turn, .25f), 0),
        Torso = new(7 * Wave(turn), 0, 0),
        Head = new(-7 * Wave(turn), 0, 0),
        Stretch = -.07f * Wave(turn, .1f),
    };

    /// <summary>Small steps on the spot, the head turned ahead of the body.</summary>
    private Motion Turn(int side) => Cycle(.44f, turn =>
    {
        // Each foot takes one half of the wave and is at rest in the other, so the two are never
        // lifted together.
        float left = MathF.Max(0, Wave(turn)), right = MathF.Max(0, -Wave(turn));
        return calm + new Stance
        {
            Shift = new(0, .025f * (left + right), 0),
            Root = new(0, 0, 3 * Wave(turn)),
            Torso = new(0, 10 * side, 0),
            Head = new(0, 22 * side, 0),
            LeftLeg = new(26 * left, 50 * left),
            RightLeg = new(26 * right, 50 * right),
        };
    });
}
