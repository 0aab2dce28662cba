/*
 * Makes the clips for sitting, drinking, sleeping and the idle trades, as well as the smith's
 * work. Sitting and sleeping come as start, loop and end, which meet in Seated and Asleep, and
 * Drink leaves Seated and returns to it. Sitting down leaves the way to the seat to the game,
 * while the bed clips carry the body to the mattress themselves through Shift. Forging fills the
 * same three clip names that WarmUp would give for skill 01, and its parts meet in Lifted. Cues
 * are told at the point the timeline has reached, so a changed duration also moves the cues after
 * it.
 */
using static Quillmoor.Art.Clips.Motion;

namespace Quillmoor.Art.Clips;

/// <summary>Seats, beds and trades.</summary>
internal sealed partial class Repertoire
{
    /// <summary>From where a guest stands to where the hips lie on the mattress; x is for a head on the viewer's left.</summary>
    public static readonly Vector3 ToMattress = new(.32f, .5f, -.95f);

    /// <summary>
    /// The seam between SitDown, Sitting and StandUp, and the base for Drink and Enthroned; a
    /// change here moves them all.
    /// </summary>
    private Stance Seated => calm.Arms(new(24, 0, 12, 34)).Legs(new(82, 72, 5)) with { Sit = 1, Bare = 1 };

    /// <summary>
    /// More than a working pose: All uses it as the smith's fighting stand, Forging starts and ends
    /// in it, and Stir bends it into a cook's stance.
    /// </summary>
    private Stance AtAnvil => calm with
    {
        Torso = new(8, 0, 0),
        Head = new(6, 0, 0),
        Crouch = 10,
        Left = new(44, 10, 10, 30),
        Right = new(50, 30, 10, 50),
        Main = new(24, 0, 12),
    };

    /// <summary>
    /// The top of the blow. The forging loop starts and ends here, in .1 + .1 + .09 + .15 = .44
    /// seconds, so it can be repeated without a jerk.
    /// </summary>
    private Stance Lifted =>
        AtAnvil with { Torso = new(-8, -20, 0), Right = new(135, 62, 0, 30), Main = new(-44, 0, 16), Stretch = .04f, Crouch = 2 };

    /// <summary>The hammer's face lies flat on a piece of work, right before him.</summary>
    private Stance Struck => AtAnvil with
    {
        Torso = new(14, 13, 0),
        Head = new(8, -4, 0),
        Crouch = 8,
        Left = new(20, 10, 20, 40),
        Right = new(92, 28, -2, 22),
        Main = new(73, 31, -9),
        Shut = .3f,
    };

    /// <summary>The same on the bare anvil.</summary>
    private Stance StruckLow => Struck with { Torso = new(17, 13, 0), Crouch = 14, Right = new(73, 27, 10, 8), Main = new(70, 30, -10) };

    /// <summary>
    /// Shared by the ends of forging and of mining. Both follow it with the same right arm at 120,
    /// 50, 0, 60, and the way between the two is the wipe across the face.
    /// </summary>
    private Stance Wiping => calm with { Right = new(125, -10, 0, 70), Head = new(6, 0, -6), Shut = .9f, Shout = .5f, Bare = 1 };

    private Motion Idle() => manner.Trade switch
    {
        Trade.Anvil => Forge(),
        Trade.Pot => Stir(),
        _ => LookAndStretch(),
    };

    private Motion LookAndStretch()
    {
        // Left and right mirror each other: the angles about the second and third axes change
        // sign, the nod of -4 doesn't.
        Stance left = calm with { Head = new(-4, 38, -5), Torso = new(0, 12, 0) };
        Stance right = calm with { Head = new(-4, -38, 5), Torso = new(0, -12, 0) };
        Stance yawn = calm.Arms(new(142, 72, 0, 14)) with { Torso = new(-9, 0, 5), Head = new(-12, 0, 4), Stretch = .06f, Shut = 1, Shout = 1 };
        return new Timeline(calm).Spring(.35f, left).Hold(.3f).Spring(.45f, right).Hold(.3f).To(.22f, calm with { Crouch = 14, Head = new(8, 0, 0) })
            .Glide(.4f, yawn).To(.5f, yawn with { Torso = new(-9, 0, -6) }).Strike(.22f, calm with { Crouch = 12, Stretch = -.04f, Shut = .6f })
            .Spring(.3f, calm);
    }

    private Motion Forge()
    {
        Timeline line = new Timeline(calm).To(.25f, AtAnvil);
        // The result of the chain is dropped here, so this relies on the timeline's methods
        // changing the line itself. Each blow takes .38 + .12 + .12 = .62 seconds, and the last
        // glide lets the hammer bounce 15 per cent of the way back up.
        for (int i = 0; i < 3; i++) line.Glide(.38f, Lifted).Strike(.12f, StruckLow).Tell(Cue.Anvil).Glide(.12f, Stance.Mix(StruckLow, Lifted, .15f));
        return line.To(.4f, calm);
    }

    /// <summary>The smith's blows for one piece of work: the game plays the middle one four times.</summary>
    private (string, Motion)[] Forging() =>
    [
        ("SkillStart_01", new Timeline(AtAnvil).To(.2f, AtAnvil with { Crouch = 22 }).Spring(.4f, Lifted)),
        ("SkillLoop_01", new Timeline(Lifted).To(.1f, Lifted).Strike(.1f, Struck).Tell(Cue.Anvil).Hold(.09f).Glide(.15f, Lifted)),
        ("SkillEnd_01", new Timeline(Lifted).To(.25f, Wiping).To(.3f, Wiping with { Right = new(120, 50, 0, 60) }).To(.3f, AtAnvil)),
    ];

    /// <summary>
    /// The shares .25, .2 and .55 add up to 1, so the motion lasts just as long as asked: .9 gives
    /// .225, .18 and .495. It begins and ends in the upper stance, and can thus loop.
    /// </summary>
    private static Motion Hammering(Stance up, Stance down, float length) =>
        new Timeline(up).Strike(length * .25f, down).Glide(length * .2f, Stance.Mix(down, up, .15f)).To(length * .55f, up);

    private Motion Stir()
    {
        Stance stirring = AtAnvil with { Right = new(70, 4, 0, 24), Main = new(128, 0, 0), Head = new(14, 0, 0) };
        Stance tasting = calm with { Right = new(70, -10, 0, 70), Main = new(30, 0, -14), Head = new(-8, 0, 6), Shut = 1, Shout = .4f };
        Motion round = new Timeline(calm).To(.3f, stirring).Hold(1.8f).To(.35f, tasting).Hold(.45f).To(.35f, calm);
        // The circling is laid over the timeline and fades out from 1.95 to 2.2 seconds, around
        // the moment at 2.1 when the arm leaves the pot. Changing the times above means changing
        // the 2.2 too, or he circles while he tastes.
        return round.With(time => Stance.Mix(default, Circle(time / .6f), Math.Clamp((2.2f - time) * 4, 0, 1)));

        // The two arm angles are a quarter turn apart, which makes a round path and not a to and
        // fro.
        static Stance Circle(float turn) => new() { Right = new(10 * Wave(turn), 20 * Wave(turn, .25f)), Torso = new(0, 5 * Wave(turn, .1f), 0) };
    }

    /// <summary>A hop backwards; the game carries the body to the seat between the two events.</summary>
    private Motion SitDown()
    {
        Stance flying = Seated.Arms(new(30, 40, 30, 20)).Legs(new(50, 40, 8)) with { Shift = new(0, .16f, 0), Stretch = .06f };
        // SitBegin comes at .18 seconds, SitSound at .55 with the landing, and SitFinish at .79, a
        // short hold before the end.
        return new Timeline(calm).To(.18f, calm with { Crouch = 26, Torso = new(12, 14, 0), Head = new(0, 44, 0), Bare = 1 }).Tell(Cue.SitBegin)
            .Glide(.2f, flying).Strike(.17f, Seated with { Stretch = -.1f, Head = new(8, 0, 0), Shut = .7f }).Tell(Cue.SitSound)
            .Spring(.24f, Seated).Tell(Cue.SitFinish).Hold(.04f);
    }

    /// <summary>
    /// The waves run one, two or three times in a cycle, always a whole number, so the loop closes.
    /// The feet dangle against each other, 20 degrees either side of the 72 in Seated.
    /// </summary>
    private Motion Sitting() => Cycle(3.2f, turn => Seated + new Stance
    {
        Stretch = .012f * Wave(turn),
        Torso = new(0, 4 * Wave(turn), 2 * Wave(turn, .5f)),
        Head = new(2 * Wave(2 * turn), 14 * Wave(turn), 4 * Wave(turn)),
        LeftLeg = new(0, 20 * Wave(3 * turn)),
        RightLeg = new(0, -20 * Wave(3 * turn)),
    });

    /// <summary>
    /// Mirrors SitDown's rhythm: RiseBegin at .16 seconds, both feet down at .51 and RiseFinish at
    /// .75, before the closing hold.
    /// </summary>
    private Motion StandUp() => new Timeline(Seated).To(.16f, Seated.Arms(new(-20, 0, 20, 10)) with { Torso = new(18, 0, 0), Stretch = -.06f })
        .Tell(Cue.RiseBegin).Glide(.18f, calm.Arms(new(50, 40, 20, 20)).Legs(new(24, 30)) with { Shift = new(0, .2f, 0), Stretch = .06f, Bare = 1 })
        .Strike(.17f, calm with { Crouch = 28, Torso = new(10, 0, 0), Bare = .5f }).Tell(Cue.RiseLeft, Cue.RiseRight)
        .Spring(.24f, calm).Tell(Cue.RiseFinish).Hold(.04f);

    private Motion Drink()
    {
        Stance toast = Seated with { Right = new(104, 26, 0, 20), Head = new(-4, -8, 4), Shout = .7f };
        Stance sip = Seated with { Right = new(104, -22, 0, 34), Main = new(-40, 0, 0), Torso = new(-7, 0, 0), Head = new(-10, 0, 0), Shut = 1 };
        Stance deep = sip with
        {
            Main = new(-68, 0, 0),
            Torso = new(-13, 0, 0),
            Head = new(-15, 0, 0),
            LeftLeg = new(84, 30),
            RightLeg = new(84, 44),
        };
        Stance sigh = Seated with { Right = new(44, 20, 10, 40), Head = new(5, 0, -7), Stretch = -.04f, Shut = 1, Shout = 1 };
        // Main is set to zero for the toast, as Seated would otherwise pass on the calm stance's
        // angles for it.
        Timeline line = new Timeline(Seated).Spring(.4f, toast with { Main = default }).Hold(.15f).To(.3f, sip);
        // Three gulps, each a third further from sip to deep: the first angle of Main goes from
        // -40 to about -49, -59 and -68. Every gulp stretches the body for .16 seconds and lets it
        // settle again.
        for (int i = 1; i <= 3; i++) line.To(.16f, Stance.Mix(sip, deep, i / 3f) with { Stretch = .03f }).To(.16f, Stance.Mix(sip, deep, i / 3f));
        return line.Spring(.35f, sigh with { Main = default }).Hold(.25f).To(.3f, Seated);
    }

    /// <summary>The champion leans back and waves to the crowd.</summary>
    private Motion Enthroned() => Cycle(2.4f, turn => Seated with
    {
        Torso = new(-9, 6 * Wave(turn), 0),
        Head = new(-3, 16 * Wave(turn), 5),
        Right = new(128, 66 + 18 * Wave(3 * turn), 0, 24),
        Left = new(-8, 0, 38, 40),
        LeftLeg = new(100, 60 + 12 * Wave(2 * turn), -16),
        Shout = .4f,
    });

    /// <param name="side">1 for a head on the viewer's left.</param>
    private Stance Asleep(int side) => calm.Arms(new(20, -20, 10, 50)) with
    {
        Shift = ToMattress with { X = ToMattress.X * side },
        Root = new(0, 90 * side, 0),
        Head = new(0, -52 * side, 0),
        LeftLeg = new(-4, 10, 4),
        RightLeg = new(6, 20, 4),
        Lie = 1,
        Abed = 1,
        Bare = 1,
        Shut = 1,
    };

    /// <summary>In the air between the floor and the mattress.</summary>
    private Stance Vaulting(int side)
    {
        // Six tenths of the way to the bed, so sideways it is .192 and in depth -.57. The height
        // is then replaced by .86, to clear the mattress at .5, and the face is set anew because
        // mixing leaves it half asleep.
        Stance half = Stance.Mix(calm, Asleep(side), .6f).Arms(new(110, 70, 0, 10)).Legs(new(34, 40, 10));
        return half with { Shift = half.Shift with { Y = .86f }, Stretch = .06f, Bare = 1, Shut = 0, Shout = .7f };
    }

    private Motion GoToBed(int side)
    {
        Stance yawn = calm.Arms(new(140, 72, 0, 14)) with { Head = new(-12, 0, 0), Stretch = .05f, Shut = 1, Shout = 1, Bare = 1 };
        Stance asleep = Asleep(side);
        // He lands at 1.3 seconds, where InBed is told, then bounces up by .1 and drops back into
        // the very stance with which Sleeping goes on.
        return new Timeline(calm).Tell(Cue.Bedtime).To(.4f, yawn).Hold(.2f).To(.22f, calm with { Crouch = 34, Torso = new(14, 0, 0), Bare = 1 })
            .Glide(.26f, Vaulting(side)).Strike(.22f, asleep.Legs(new(36, 10)) with { Stretch = -.06f }).Tell(Cue.InBed)
            .Glide(.13f, asleep with { Shift = asleep.Shift + new Vector3(0, .1f, 0) }).Strike(.13f, asleep).Hold(.15f);
    }

    private Motion Sleeping(int side)
    {
        Stance asleep = Asleep(side);
        // Half a wave to a cycle keeps Shout from 0 up to 1 and back to 0, so it doesn't go
        // negative and the loop still closes.
        return Cycle(3.6f, turn => asleep + new Stance { Stretch = -.025f * Wave(turn), Head = new(-3 * Wave(turn), 0, 0), Shout = Wave(turn / 2) });
    }

    private Motion GetUp(int side)
    {
        Stance awake = Asleep(side).Arms(new(142, 72, 0, 14)).Legs(new(62, 6, 8)) with { Root = new(62, 90 * side, 0), Shut = .8f, Shout = 1 };
        // The way back through the same vault, but with Lie at .1 and not .6, so he is nearly
        // upright before his feet touch the floor. Ending in calm takes the shift to the mattress
        // away.
        return new Timeline(Asleep(side)).Spring(.45f, awake).Hold(.35f).Glide(.24f, Vaulting(side) with { Lie = .1f })
            .Strike(.22f, calm with { Crouch = 34, Torso = new(12, 0, 0), Bare = 1 }).Spring(.3f, calm);
    }
}
