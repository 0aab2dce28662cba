namespace Quillmoor.Art.Figures;

internal enum HandShape { Loose, Open, Flat, Fist, Point, Pinch }

internal enum Anchor
{
    /// <summary>In units of the plan from the shoulder.</summary>
    Shoulder,

    /// <summary>On the clothes: the part of their width from the middle, the height in the plan, and how far above them.</summary>
    Body,

    /// <summary>In radii of the head from its middle; it goes with the head.</summary>
    Head,
}

/// <summary>
/// What one hand does, the same for both: x points outwards, to the hand's own side, y up and z to the viewer.
/// </summary>
/// <param name="Fingers">Where they point, straight ones at least, seen from the wrist.</param>
/// <param name="Thumb">Where it is, seen from the fingers. A thing in the fist points there, too.</param>
/// <param name="Elbow">Where the elbow goes.</param>
internal readonly record struct Gesture(Anchor From, Vector3 At, Vector3 Fingers, Vector3 Thumb, HandShape Shape, Vector3 Elbow)
{
    /// <summary>How far from the middle a thing may be held, in sizes of the head: what is taller than faces is in nobody's way.</summary>
    public float Reach => this == Plant || this == Lean ? .55f : this == Heft ? .46f : .4f;

    /// <summary>The arm is where hair would hang.</summary>
    public bool IsRaised => From == Anchor.Head ? At.Y > 0 : From == Anchor.Shoulder && At.Y > .3f;

    public bool IsAtChin => From == Anchor.Head && !IsRaised && At.X < .5f;

    public bool IsAtCheek => From == Anchor.Head && !IsRaised && At.X >= .5f;

    private static readonly Vector3 Down = new(.35f, -1, -.2f), Out = new(1, -.45f, -.1f), Aside = new(1.1f, -1, .1f);

    public static readonly Gesture
        Hang = new(Anchor.Shoulder, new(.07f, -.5f, .08f), new(0, -1, .1f), new(-.5f, 0, 1), HandShape.Loose, new(.5f, 0, -1)),
        Hip = new(Anchor.Body, new(.98f, .43f, .03f), new(-.7f, -.2f, .6f), new(0, 1, .3f), HandShape.Fist, Out),
        Heart = new(Anchor.Body, new(-.2f, .6f, .045f), new(-1, .3f, .1f), new(.3f, 1, 0), HandShape.Flat, Aside),
        Belly = new(Anchor.Body, new(-.05f, .5f, .05f), new(-1, .05f, .15f), new(0, 1, .1f), HandShape.Flat, Aside),
        Wave = new(Anchor.Shoulder, new(.36f, .36f, .12f), new(.25f, 1, 0), new(-1, .2f, .1f), HandShape.Open, new(.2f, -1, -.7f)),
        Welcome = new(Anchor.Shoulder, new(.3f, .04f, .26f), new(.6f, .75f, .25f), new(.4f, .3f, -.8f), HandShape.Open, Down),
        Shrug = new(Anchor.Shoulder, new(.27f, -.04f, .28f), new(.85f, .45f, .2f), new(.2f, .6f, -.7f), HandShape.Open, Down),
        Stop = new(Anchor.Shoulder, new(.3f, .12f, .2f), new(.25f, 1, .1f), new(-1, .2f, .1f), HandShape.Open, Down),
        Shake = new(Anchor.Shoulder, new(.3f, .2f, .22f), new(0, 1, .1f), new(-1, 0, .3f), HandShape.Fist, Down),
        PointOut = new(Anchor.Shoulder, new(.34f, .02f, .28f), new(1, .15f, .2f), new(-.1f, 1, .2f), HandShape.Point, Down),
        Chin = new(Anchor.Head, new(.24f, -1f, .98f), new(-.3f, 1, .1f), new(-1, -.1f, .4f), HandShape.Fist, Aside),
        Cheek = new(Anchor.Head, new(.84f, -.84f, .62f), new(-.42f, 1, .05f), new(-1, .2f, .5f), HandShape.Flat, Down),
        Brim = new(Anchor.Head, new(1.14f, .34f, .72f), new(-.25f, 1, -.1f), new(-1, 0, .4f), HandShape.Pinch, new(1, -.3f, 0)),
        Clasp = new(Anchor.Body, new(.17f, .6f, .1f), new(-.02f, 1, .12f), new(-.35f, .2f, -1), HandShape.Flat, Aside),
        FoldOver = new(Anchor.Body, new(-.8f, .6f, .07f), new(-1, .25f, -.1f), new(0, 1, .2f), HandShape.Flat, new(1, -.7f, .3f)),
        FoldUnder = new(Anchor.Body, new(-.6f, .53f, .02f), new(-1, .1f, -.2f), new(0, 1, 0), HandShape.Flat, new(1, -.7f, .3f));

    /// <summary>With a thing in the fist.</summary>
    public static readonly Gesture
        Show = new(Anchor.Shoulder, new(.2f, -.1f, .26f), new(-.6f, .1f, .8f), new(.1f, 1, .05f), HandShape.Fist, Down),
        Raise = new(Anchor.Shoulder, new(.4f, .02f, .2f), new(-.6f, .1f, .8f), new(.3f, 1, .05f), HandShape.Fist, Down),
        Brandish = new(Anchor.Shoulder, new(.36f, -.06f, .2f), new(-.5f, .2f, .8f), new(.24f, 1, .1f), HandShape.Fist, Down),
        Lower = new(Anchor.Shoulder, new(.16f, -.09f, .28f), new(-.5f, -.2f, .8f), new(-.06f, .95f, .2f), HandShape.Fist, Down),
        Shoulder = new(Anchor.Shoulder, new(.12f, -.12f, .26f), new(-.6f, .5f, .5f), new(.28f, .8f, -.6f), HandShape.Fist, Down),
        Heft = new(Anchor.Shoulder, new(.34f, .12f, .2f), new(-.6f, .2f, .7f), new(.03f, 1, -.05f), HandShape.Fist, Down),
        Plant = new(Anchor.Shoulder, new(.32f, -.06f, .2f), new(-.7f, .1f, .7f), new(.1f, 1, 0), HandShape.Fist, Down),
        Lean = new(Anchor.Shoulder, new(.27f, -.02f, .26f), new(-.7f, .1f, .7f), new(.24f, 1, -.05f), HandShape.Fist, Down),
        Dangle = new(Anchor.Shoulder, new(.18f, .1f, .28f), new(-.1f, .3f, 1), new(-1, .1f, .2f), HandShape.Fist, Down),
        DangleHigh = new(Anchor.Shoulder, new(.24f, .16f, .24f), new(-.1f, .5f, 1), new(-1, .1f, .2f), HandShape.Fist, Down),
        DangleLow = new(Anchor.Shoulder, new(.15f, .08f, .3f), new(-.1f, .1f, 1), new(-1, .1f, .2f), HandShape.Fist, Down),
        Hug = new(Anchor.Body, new(-.12f, .54f, .1f), new(-1, .2f, 0), new(.2f, 1, 0), HandShape.Flat, Aside);
}
