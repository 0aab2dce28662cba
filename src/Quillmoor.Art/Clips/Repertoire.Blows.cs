/*
 * Builds the attacks of a manner as pairs of stances, one wound up and one at the blow. Usual,
 * Second, Heavy and Finale choose a pair by the weapon, the shield and the kind of blow, and
 * Attack turns a pair into a Motion with its sounds and its hit. Most pairs start from Coiled and
 * Lunging and change only what sets them apart. Each attack leaves from ready and returns to it,
 * so it joins on to whatever else starts or ends there.
 */
namespace Quillmoor.Art.Clips;

/// <summary>Attacks. Each winds up, strikes fast, goes on a little and comes back.</summary>
internal sealed partial class Repertoire
{
    /// <param name="Slowness">Multiplies all its times.</param>
    private readonly record struct Swing(Stance Back, Stance Blow, float Slowness = 1)
    {
        /// <summary>
        /// A part above 1 carries the movement a tenth beyond the blow, so the body does not stop
        /// dead at the hit.
        /// </summary>
        public Stance Through => Stance.Mix(Back, Blow, 1.1f);
    }

    /// <summary>
    /// Swipe is the only blow that reaches the last arm; a new Blow would silently swipe as well.
    /// </summary>
    private Swing Usual => manner.Blow switch
    {
        Blow.Slash => Slashing,
        Blow.Thrust => Thrusting,
        Blow.Pound => Pounding,
        Blow.Cast => Casting,
        Blow.Shoot => Shooting,
        Blow.Punch => Punching,
        Blow.Pounce or Blow.Dig => Pouncing,
        Blow.Puff => Puffing,
        _ => Swiping,
    };

    /// <summary>
    /// Differs from Usual for every blow, so the two attacks can be told apart. Pounce, Swipe and
    /// Dig end up at the last arm.
    /// </summary>
    private Swing Second => manner.Blow switch
    {
        Blow.Slash or Blow.Thrust or Blow.Pound => Sweeping,
        Blow.Cast => Blessing,
        Blow.Shoot => Volley,
        Blow.Punch => Pounding,
        Blow.Puff => Pouncing,
        _ => Puffing,
    };

    /// <summary>
    /// A shield goes before the kind of blow. Without one, slashers and punchers pound, and the
    /// others fall back on their usual attack: a spear still thrusts.
    /// </summary>
    private Swing Heavy => manner.HasShield ? Bashing : manner.Blow is Blow.Slash or Blow.Punch ? Pounding : Usual;

    /// <summary>What a boss does after its warm-up: dragons breathe, giants pound.</summary>
    private Swing Finale => manner.Blow == Blow.Swipe ? Puffing with { Slowness = 2 } : Heavy;

    /// <summary>
    /// The common wind-up: weight back and knees bent. Trunk, head and arms stay as in ready unless
    /// an attack sets them.
    /// </summary>
    private Stance Coiled => ready with { Shift = new(0, 0, -.1f), Crouch = 8, LeftLeg = new(20, 0, 8), RightLeg = new(4, 14, 8), Stretch = .04f };

    /// <summary>
    /// The common blow: from .1 behind to .24 in front, one leg ahead and the other behind. A value
    /// that an attack sets in its own "with" replaces the one from here.
    /// </summary>
    private Stance Lunging => ready with
    {
        Shift = new(0, -.02f, .24f),
        Crouch = 14,
        LeftLeg = new(-40, 4, 6),
        RightLeg = new(30, 14, 6),
        Stretch = -.05f,
        Shut = .3f,
        Shout = 1,
        Wind = 16,
    };

    /// <summary>
    /// The head turns against the trunk to keep the face on the target: -42 and 34 leave -8 in the
    /// wind-up, 34 and -28 leave 6 at the blow. The other attacks with a twisted trunk do the same.
    /// </summary>
    private Swing Slashing => new(
        Coiled with
        {
            Torso = new(-10, -42, 4),
            Head = new(4, 34, 0),
            Right = new(128, 74, 0, 36),
            Main = new(-48, -10, 28),
            Left = new(56, 10, 10, 30),
        },
        Lunging with
        {
            Torso = new(16, 34, -4),
            Head = new(-12, -28, 0),
            Right = new(62, -22, 0, 6),
            Main = new(104, 6, 0),
            Left = new(-20, 0, 34, 30),
        });

    /// <summary>
    /// Turns the trunk through 116 degrees, where Slashing takes 76, and crouches deeper for it.
    /// </summary>
    private Swing Sweeping => new(
        Coiled with { Torso = new(4, -64, 0), Head = new(0, 50, 0), Right = new(80, 90, 0, 16), Main = new(76, -130, 0), Crouch = 24 },
        Lunging with
        {
            Torso = new(10, 52, 0),
            Head = new(-8, -40, 0),
            Right = new(86, -6, 0, 4),
            Main = new(86, 14, 0),
            Left = new(-10, 0, 44, 20),
        });

    /// <summary>
    /// Travels .48 forward in all, and is the one attack here with a slowness below 1.
    /// </summary>
    private Swing Thrusting => new(
        Coiled with { Torso = new(-4, -44, 0), Head = new(0, 40, 0), Right = new(-22, 0, 26, 96), Main = new(88, 40, 0), Crouch = 22 },
        Lunging with
        {
            Shift = new(0, -.04f, .38f),
            Torso = new(14, 40, 0),
            Head = new(-12, -34, 0),
            Right = new(98, 36, 0, 0),
            Main = new(78, -40, 0),
            Left = new(-36, 0, 40, 20),
        },
        .9f);

    /// <summary>
    /// Rises without any crouch, then drops into one of 24. Both arms get the same stance, and the
    /// stretch changes sign, which Posing shows as a tall, narrow body turning short and wide.
    /// </summary>
    private Swing Pounding => new(
        Coiled.Arms(new(146, 58, 0, 22)) with { Torso = new(-18, -10, 0), Head = new(4, 8, 0), Main = new(-56, 0, 8), Stretch = .09f, Crouch = 0 },
        Lunging.Arms(new(72, -14, 0, 4)) with { Torso = new(30, 6, 0), Head = new(-20, 0, 0), Main = new(70, 6, 0), Stretch = -.11f, Crouch = 24 },
        1.35f);

    /// <summary>
    /// Twists the other way from the weapon attacks, since the shield is on the left arm. Only
    /// Heavy picks it, and only for those who have one.
    /// </summary>
    private Swing Bashing => new(
        Coiled with { Torso = new(4, 38, 0), Head = new(0, -32, 0), Left = new(16, -10, 10, 96), Off = new(0, -30, 0), Crouch = 28 },
        Lunging with { Shift = new(0, 0, .42f), Torso = new(16, -38, 0), Head = new(-10, 30, 0), Left = new(96, 32, 0, 8), Off = new(-14, 38, 0) });

    private Swing Punching => new(
        Coiled with { Torso = new(-6, -40, 0), Head = new(0, 34, 0), Right = new(-24, 0, 40, 100), Left = new(60, 10, 10, 40) },
        Lunging with { Torso = new(16, 36, 0), Head = new(-12, -30, 0), Right = new(98, 28, 0, 0), Left = new(-26, 0, 26, 60) },
        1.2f);

    private Swing Casting => new(
        Coiled with { Torso = new(-12, -26, 0), Head = new(-4, 20, 0), Right = new(132, 66, 0, 20), Main = new(-26, -30, 16), Shut = .8f },
        Lunging with
        {
            Shift = new(0, 0, .1f),
            Torso = new(12, 24, 0),
            Head = new(-10, -20, 0),
            Right = new(92, 20, 0, 4),
            Main = new(50, -22, 0),
            Left = new(-14, 0, 48, 10),
        },
        1.25f);

    /// <summary>
    /// Built on calm instead of Coiled and Lunging: the body rises by .1 and does not step towards
    /// anybody.
    /// </summary>
    private Swing Blessing => new(
        calm.Arms(new(46, -16, 6, 70)) with { Head = new(14, 0, 0), Main = new(24, -60, 8), Crouch = 26, Shut = 1 },
        calm.Arms(new(128, 68, 0, 8)) with { Shift = new(0, .1f, 0), Head = new(-14, 0, 0), Stretch = .06f, Shout = .7f, Wind = 14 },
        1.4f);

    private Swing Shooting => Loosing(0);

    /// <summary>
    /// The same shot as Shooting, aimed upwards.
    /// </summary>
    private Swing Volley => Loosing(40);

    /// <summary>With the whole body: rears, then throws itself forward with the mouth open.</summary>
    private Swing Pouncing => new(
        ready.Arms(new(116, 40, 0, 30)) with { Shift = new(0, 0, -.16f), Torso = new(-22, 0, 0), Crouch = 30, Shout = 1 },
        ready.Arms(new(70, 6, 0, 0)).Legs(new(-34, 10)) with
        {
            Shift = new(0, .14f, .55f),
            Root = new(4, 0, 0),
            Torso = new(16, 0, 0),
            Head = new(-16, 0, 0),
            Crouch = 0,
            Stretch = .08f,
            Shut = .6f,
        });

    /// <summary>Fills up with air, and lets it all go.</summary>
    private Swing Puffing => new(
        ready.Arms(new(124, 76, 0, 20)) with
        {
            Shift = new(0, .05f, -.14f),
            Torso = new(-18, 0, 0),
            Head = new(-14, 0, 0),
            Stretch = .13f,
            Shut = .9f,
        },
        ready.Arms(new(40, 30, 40, 70)) with { Shift = new(0, 0, .16f), Torso = new(15, 0, 0), Head = new(-16, 0, 0), Stretch = -.12f, Shout = 1.4f },
        1.3f);

    /// <summary>Turns its back, so that the tail comes round.</summary>
    private Swing Swiping => new(
        ready with { Root = new(0, -38, 0), Head = new(0, 44, 0), Crouch = 30, Shout = .5f },
        ready.Arms(new(60, 80, 10, 10)) with
        {
            Shift = new(0, .08f, .2f),
            Root = new(0, 165, 0),
            Torso = new(18, 0, 0),
            Head = new(0, -60, 0),
            Wind = 50,
        },
        1.5f);

    /// <summary>Side-on with the bow at arm's length; the string hand flies back when it lets go.</summary>
    private Swing Loosing(float upward)
    {
        // An upward of 40 tilts the trunk by 20 and the head by 16. The bow itself turns back by
        // the same 20 that its arm gains.
        Stance drawn = ready with
        {
            Torso = new(-4, -58, upward * .5f),
            Head = new(-upward * .4f, 46, 0),
            Left = new(90 + upward * .5f, 54, 0, 0),
            Right = new(84, 26, 0, 118),
            Off = new(-upward * .5f, 58, 0),
            Shut = .4f,
        };
        // Taken from drawn, so trunk, head and bow arm hold their aim while the string hand flies
        // off and the body recoils.
        Stance loosed = drawn with { Shift = new(0, 0, -.07f), Right = new(78, 104, 0, 26), Off = new(12, 58, 0), Shut = 0, Shout = .6f };
        return new(drawn, loosed, 1.3f);
    }

    /// <summary>
    /// The strike takes .1 s at any slowness, so heavy attacks wind up longer but still land fast.
    /// At slowness 1 the hit comes after .31 s and the whole lasts .69 s; Pounding, at 1.35, hits
    /// after about .38 s and lasts about .9 s. Each Tell marks the moment that the steps before it
    /// have reached, so its place in the chain matters.
    /// </summary>
    private Motion Attack(Swing swing) => new Timeline(ready).Tell(Cue.CastingSound).Glide(.21f * swing.Slowness, swing.Back)
        .Strike(.1f, swing.Blow).Tell(Cue.MainSound, Cue.Hit).Glide(.12f * swing.Slowness, swing.Through).To(.26f * swing.Slowness, ready);
}
