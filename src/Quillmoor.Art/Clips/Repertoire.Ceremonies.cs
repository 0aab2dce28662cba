/*
 * Builds the clips for appearing, cheering, hovering and the two rites, each from whole-body
 * stances blended over time. The cheer is one chain in three clips: CheerStart ends in Landed,
 * Cheer leaves it and comes back to it, and CheerEnd leads from it to calm. TakeOff likewise ends
 * in Weightless, the stance around which Hover moves. A change to either shared stance moves both
 * sides of a seam together.
 */
using static Quillmoor.Art.Clips.Motion;

namespace Quillmoor.Art.Clips;

/// <summary>Cheers, arrivals and the rites in which heroes grow.</summary>
internal sealed partial class Repertoire
{
    private Stance Landed => Radiant.Arms(new(104, 74, 0, 44)).Legs(new(0, 0, 8)) with { Torso = new(4, 0, 0), Crouch = 30, Stretch = -.06f };

    private Stance Weightless =>
        Lift(calm.Arms(new(0, 0, 48, 12)).Legs(new(-8, 26, 3)) with { Head = new(-14, 0, 0), Bare = 1, Shut = 1, Wind = 18 }, .42f);

    /// <summary>
    /// Starts one whole turn back, at -360 degrees, so the glide to the unspun stance whirls the
    /// body round once while it grows and sinks from .7 to .45.
    /// </summary>
    private Motion Appear() => new Timeline(Spun(Lift(Radiant with { Shrink = .95f, Stretch = .9f }, .7f), -1)).Glide(.26f, Lift(Radiant, .45f))
        .Strike(.16f, ready with { Crouch = 44, Stretch = -.12f }).Spring(.26f, calm);

    private Motion CheerStart() => new Timeline(calm).To(.22f, Gathering).Glide(.22f, Lift(Radiant, .4f)).Strike(.2f, Landed);

    /// <summary>It plays once: the game begins it anew, or goes on, when it has ended.</summary>
    private Motion Cheer() => new Timeline(Landed).Glide(.22f, Lift(Radiant with { Root = new(0, 0, 8), Shut = .85f }, .26f)).Strike(.19f, Landed)
        .Glide(.22f, Lift(Radiant with { Root = new(0, 0, -8), Shut = .85f }, .26f)).Strike(.19f, Landed);

    private Motion CheerEnd()
    {
        Stance proud = calm with { Right = new(134, 62, 0, 10), Left = new(-14, 0, 40, 70), Head = new(-8, 0, -7), Stretch = .03f, Shout = .6f };
        return new Timeline(Landed).Spring(.28f, proud).Hold(.25f).To(.3f, calm);
    }

    private Motion TakeOff() => new Timeline(calm).To(.4f, Gathering with { Bare = 1 }).Hold(.15f).Spring(.65f, Weightless);

    /// <summary>
    /// One wave fills the 1.2 seconds, so the end meets the beginning. The height swings about the
    /// .42 of Weightless, between .37 and .47.
    /// </summary>
    private Motion Hover() => new(1.2f, time => Lift(Weightless, .05f * Wave(time / 1.2f)) + default(Stance).Arms(new(0, 0, -8 * Wave(time / 1.2f))));

    private Motion Awaken()
    {
        Stance curled = Lift(Gathering.Legs(new(64, 96)) with { Crouch = 0 }, .5f);
        // Once the body has gone round twice, each later stance keeps the 2 turns, calm included:
        // 720 degrees looks like none, but a plain calm would spin the body back.
        Motion rite = new Timeline(calm).To(.4f, Gathering).To(.9f, Spun(curled, 2)).Hold(.3f).Spring(.25f, Spun(Lift(Radiant, .62f), 2)).Hold(.3f)
            .Strike(.25f, Spun(Landed, 2)).Spring(.4f, Spun(calm, 2));
        return rite.With(Tremble);
    }

    private Motion Bestow()
    {
        Stance giving = Lunging.Arms(new(92, 6, 0, 4)) with
        {
            Shift = new(0, 0, .1f),
            Torso = new(12, 0, 0),
            Head = new(-8, 0, 0),
            Bare = 1,
            Wind = 34,
        };
        Motion rite = new Timeline(calm).To(.45f, Gathering with { Bare = 1 }).Spring(.3f, giving).Hold(.8f)
            .To(.35f, calm with { Torso = new(18, 0, 0), Crouch = 24, Bare = 1, Shut = .7f }).To(.35f, calm);
        return rite.With(Tremble);
    }
}
