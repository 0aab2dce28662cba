/*
 * Holds the hairdos and beards by name, and the shapes they are made of. Except for "bald", each
 * entry has a base recipe and a Close recipe, which build the same style from different pieces. A
 * base recipe usually lays Scalp or Temples first and then adds locks, knots or falling hair. The
 * hat steers much of this: IsCovered and its neighbours tell the recipes what must be left out,
 * lowered or flattened, so hat and crest have to be known before hair is drawn. Comb and Curtain
 * make the combed surfaces and share Ridge and Strand for their partings.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

internal partial class Person
{
    /// <summary>On the head, swinging from it, and around the mouth.</summary>
    protected static readonly Mount Hair = Bone.Head.With(.18f), LooseHair = Bone.Tip.With(.18f), Whiskers = Bone.Head.With(.12f);

    /// <summary>
    /// False without a hat, and also for a strapped one, so fringe and locks are still drawn there.
    /// A ring counts as cover.
    /// </summary>
    protected bool IsCovered => hat?.Hair is HairUnder.Flat or HairUnder.Ringed or HairUnder.Tucked;

    protected bool IsHooded => hat?.Hair == HairUnder.Tucked;

    protected bool IsRinged => hat?.Hair == HairUnder.Ringed;

    protected bool IsStrapped => hat?.Hair == HairUnder.Strapped;

    /// <summary>
    /// Either a hat or a crest that closes around the head is enough. Scalp uses this to let the
    /// back hair stand off, and "long" to place its bow.
    /// </summary>
    private bool IsBound => hat is { IsClosed: true } || crest is { IsClosed: true };

    /// <summary>Whether there is hair that falls over the back of a ring; monsters and the bald have none.</summary>
    private bool hidesRings;

    protected uint LightHair => Palette.Light(hair, .15f);

    /// <summary>
    /// Each recipe gets the person as me, and so reads that figure's hat and colours at the time of
    /// drawing. The piece is ignored here, since hair takes its colour from the person. As in any
    /// table filled by index, a repeated name replaces the earlier entry without an error.
    /// </summary>
    private static readonly Dictionary<string, Hairdo> Hairdos = new(StringComparer.Ordinal)
    {
        ["bald"] = new((_, _) => { }, IsBald: true),
        ["short"] = new((me, _) =>
        {
            me.Scalp();
            me.Fringe(5, .125f, 1.235f);
        }, Close: (me, _) =>
        {
            me.Mop();
            me.Combed(-12, (-58, 10), (-36, 24), (-14, 30), (10, 29), (34, 24), (58, 10));
            me.Tufts(.13f, .055f, (-20, 20), (10, 34), (40, 18));
        }),
        ["part"] = new((me, _) =>
        {
            me.Scalp();
            // All three locks start near x .12 to .14 and part there: two cross over to the left,
            // one falls to the right.
            me.Lock(.12f, 1.38f, -.2f, 1.25f, .1f, me.LightHair);
            me.Lock(.1f, 1.38f, -.29f, 1.16f, .08f, me.hair);
            me.Lock(.14f, 1.37f, .28f, 1.2f, .09f, me.LightHair);
        }, Close: (me, _) =>
        {
            me.Mop();
            me.Combed(-32, (-66, 0), (-50, 18), (62, 2), (46, 16), (24, 25), (0, 31));
        }),
        ["swept"] = new((me, _) =>
        {
            me.Scalp();
            me.Lock(-.2f, 1.36f, .16f, 1.28f, .1f, me.LightHair);
            me.Lock(-.16f, 1.4f, .3f, 1.24f, .11f, me.hair);
            // This lock rises to 1.58, where a hat would be, so it is left out under one.
            if (!me.IsCovered) me.Rod(Hair, new(-.05f, 1.44f, .12f), new(.26f, 1.58f, .02f), .13f, .02f, me.LightHair, 8);
        }, Close: (me, _) =>
        {
            me.Mop();
            // A ring counts as cover but leaves the crown open, so it keeps the quiff; other
            // covering hats get the flat sweep.
            if (me.IsCovered && !me.IsRinged) me.Swooped(-24);
            else me.Quiff();
        }),
        ["spikes"] = new((me, _) =>
        {
            me.Scalp();
            me.Fringe(3, .13f, 1.25f);
            // The spikes stand up from the crown, so under a hat the scalp alone remains, as
            // Fringe draws nothing there either.
            if (me.IsCovered) return;
            for (int i = 0; i < 9; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * .7f - 2.8f);
                me.Rod(Hair, new(sin * .2f, 1.36f, cos * .17f - .02f), new(sin * .38f, 1.56f, cos * .3f - .05f), .12f, .012f,
                    i % 2 == 0 ? me.LightHair : me.hair, 7);
            }
        }, Close: (me, _) =>
        {
            me.Mop();
            me.Combed(0, (-50, 14), (-26, 24), (50, 14), (26, 24), (0, 28));
            me.Tufts(.24f, .085f, (-78, 10), (78, 10), (-52, 34), (52, 34), (-28, 50), (28, 50), (0, 60));
        }),
        ["wild"] = new((me, _) =>
        {
            me.Scalp();
            me.Fringe(4, .14f, 1.24f);
            for (int i = 0; i < 8; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * .78f + .3f);
                // Keeps the face free: whatever lies within 60 degrees of the front is skipped.
                // That drops i = 0 and i = 7 and leaves six strands at the sides and back.
                if (cos > .5f) continue;
                // Under a hat the strands start below its edge instead of beside the crown.
                float high = me.IsCovered ? 1.02f : 1.2f;
                // The ends vary in steps of three: .06 above the root, then .04 and .14 below it,
                // so that the outline looks unkempt.
                me.Rod(Hair, new(sin * .28f, high, cos * .26f), new(sin * .52f, high + .06f - i % 3 * .1f, cos * .46f), .14f, .02f,
                    i % 2 == 0 ? me.LightHair : me.hair, 7);
            }
        }, Close: (me, _) =>
        {
            me.Mop();
            me.Shag();
            me.Combed(10, (60, 6), (38, 20), (-60, 6), (-38, 18), (-14, 26), (12, 27));
            me.Tufts(.17f, .04f, (-34, 30), (-6, 46), (26, 40));
        }),
        ["tuft"] = new((me, _) =>
        {
            me.Temples();
            // The temples stay under a hat, but these three hairs on the crown would stick through
            // it.
            if (!me.IsCovered)
                for (int i = -1; i <= 1; i++) me.Rod(Hair, new(i * .04f, 1.42f, 0), new(i * .13f, 1.58f, -.03f), .05f, .01f, me.hair, 6);
        }, Close: (me, _) =>
        {
            me.Wreathed();
            me.Tufts(.15f, .035f, (-22, 10), (0, 24), (24, 10));
        }),
        ["rim"] = new((me, _) => me.Temples(), Close: (me, _) => me.Wreathed()),
        ["mohawk"] = new((me, _) =>
        {
            // Barely larger than the head and mixed from skin and hair colour, so it reads as
            // shaved skin under the crest.
            me.Shell(Hair, 1.02f, 34, .42f, Palette.Mix(me.skin, me.hair, .45f));
            for (int i = 0; i < 5; i++)
            {
                (float sin, float cos) = MathF.SinCos(.75f - i * .55f);
                me.Rod(Hair, new(0, 1.12f + cos * .3f, sin * .3f), new(0, 1.12f + cos * .54f, sin * .5f - .04f), .1f, .02f,
                    i % 2 == 0 ? me.LightHair : me.hair, 7);
            }
        }, Close: (me, _) =>
        {
            me.Mop(isShaved: true);
            for (int i = 0; i < 7; i++)
            {
                // Degrees up from the face: 42 is above the brow, 90 the crown, and the last, 150,
                // is well down the back. The crest also sinks on its way, from .3 off the head to
                // .228.
                float turn = 42 + i * 18;
                me.Tress(Hair, .085f, .07f, i % 2 == 0 ? me.hair : me.LightHair, me.OnHead(0, turn, 0), me.OnHead(0, turn + 3, .16f),
                    me.OnHead(0, turn + 16, .3f - i * .012f));
            }
        }),
        ["bun"] = new((me, _) =>
        {
            me.Scalp();
            me.Lock(-.02f, 1.4f, -.25f, 1.2f, .09f, me.LightHair);
            me.Lock(.02f, 1.4f, .25f, 1.2f, .09f, me.LightHair);
            if (!me.IsCovered) me.Ball(Hair, new(0, 1.53f, -.08f), .145f, me.LightHair, 10, 7);
        }, Close: (me, _) =>
        {
            me.Mop();
            me.Swooped(-10);
            me.Knot(new(0, 1.55f, -.1f), .15f);
        }),
        ["buns"] = new((me, _) =>
        {
            me.Scalp();
            me.Fringe(5, .12f, 1.24f);
            if (!me.IsCovered) foreach (int side in Sides) me.Ball(Hair, new(side * .27f, 1.42f, -.06f), .135f, me.LightHair, 10, 7);
        }, Close: (me, _) =>
        {
            me.Mop();
            me.Combed(0, (-58, 8), (-34, 22), (58, 8), (34, 22), (-10, 28), (12, 28));
            foreach (int side in Sides) me.Knot(new(side * .28f, 1.46f, -.06f), .135f);
        }),
        ["bob"] = new((me, _) =>
        {
            // The scalp's own locks must stop early here, because the curtain takes over the lower
            // back.
            me.Scalp(falls: true);
            me.Fringe(5, .125f, 1.225f);
            me.Curtain(Hair, .82f, .41f, 62, .36f);
        }, Close: (me, _) =>
        {
            me.Mop();
            me.Falling(Hair, .83f, .3f);
            me.Combed(4, (-54, 10), (-32, 20), (54, 10), (32, 20), (-11, 24), (11, 24));
        }, IsLoose: true),
        ["long"] = new((me, _) =>
        {
            me.Scalp(falls: true);
            me.Lock(-.1f, 1.4f, -.28f, 1.18f, .09f, me.LightHair);
            me.Lock(-.06f, 1.4f, .26f, 1.2f, .1f, me.LightHair);
            // Hangs from the loose mount, so it swings; the bow uses the same mount and therefore
            // moves with it.
            me.Curtain(LooseHair, .6f, .37f, 74, .26f);
            // With a closed hat or crest the scalp's locks stand off further behind, and the bow
            // goes .09 lower.
            me.Bow(me.IsBound ? .89f : .98f);
        }, Close: (me, _) =>
        {
            me.Mop();
            me.Falling(Hair, .56f, .33f);
            me.Combed(-8, (-74, -8), (-62, 6), (-48, 19), (74, -8), (63, 5), (49, 16), (34, 25), (18, 32));
        }, IsLoose: true),
        ["pony"] = new((me, _) =>
        {
            me.Scalp();
            me.Lock(.1f, 1.39f, -.24f, 1.21f, .1f, me.LightHair);
            me.Lock(.1f, 1.39f, .28f, 1.18f, .08f, me.hair);
            // Root of the tail: low at the back under a hat, high on the crown without one. Tie
            // and tail are both measured from it, so they stay joined.
            float high = me.IsCovered ? 1.06f : 1.34f;
            me.Ball(LooseHair, new(0, high, -.34f), .07f, me.second, 8, 5);
            me.Rod(LooseHair, new(0, high - .02f, -.38f), new(.02f, high - .34f, -.5f), .12f, .035f, me.LightHair, 9);
        }, Close: (me, _) =>
        {
            me.Mop();
            me.Combed(26, (64, 4), (46, 20), (-62, 4), (-42, 18), (-18, 28));
            // low under a hat, and over the shoulder; what grows sideways would be cut by the scene's edge
            Vector3[] tail = !me.IsCovered ? [new(-.1f, 1.45f, -.28f), new(-.26f, 1.55f, -.3f), new(-.39f, 1.34f, -.25f), new(-.35f, 1, -.2f)]
                : me.HasNoRoomForPlait(-1) ? [new(-.2f, 1, -.3f), new(-.36f, .93f, -.24f), new(-.41f, .74f, -.16f), new(-.36f, .48f, -.08f)]
                : [new(-.16f, .98f, -.28f), new(-.33f, .88f, -.1f), new(-.34f, .72f, .08f), new(-.27f, .5f, .2f)];
            me.Hank(.12f, tail);
            // Tied at the first point of whichever course was chosen; a new course must therefore
            // begin where the tie belongs.
            me.Ball(Hair, tail[0] + new Vector3(-.05f, .02f, 0), .075f, me.second);
        }),
        ["braid"] = new((me, _) =>
        {
            me.Scalp();
            me.Fringe(3, .15f, 1.24f);
            // Five beads of alternating shade pass for a plait. They go down from .98 to .58 and
            // forward over the shoulder, shrinking from .085 to .053, and the tie below sits at
            // .5.
            for (int i = 0; i < 5; i++)
                me.Ball(LooseHair, new(.3f - i * .012f, .98f - i * .1f, -.02f + i * .045f), .085f - i * .008f, i % 2 == 0 ? me.hair : me.LightHair, 8,
                    5);
            me.Ball(LooseHair, new(.25f, .5f, .17f), .04f, me.second, 7, 5);
        }, Close: (me, _) =>
        {
            me.Mop();
            me.Swooped(-18);
            me.Plait(1, 6);
        }),
        ["braids"] = new((me, _) =>
        {
            me.Scalp();
            me.Lock(-.02f, 1.4f, -.26f, 1.2f, .1f, me.LightHair);
            me.Lock(.02f, 1.4f, .26f, 1.2f, .1f, me.LightHair);
            foreach (int side in Sides)
            {
                // Four beads to a side, from height 1 to .715, shrinking from .08 to .056. The tie
                // at .64 closes the plait, so a change in their number or spacing must move it
                // too.
                for (int i = 0; i < 4; i++)
                    me.Ball(LooseHair, new(side * (.355f + i * .012f), 1.0f - i * .095f, .0f + i * .01f), .08f - i * .008f,
                        i % 2 == 0 ? me.hair : me.LightHair, 8, 5);
                me.Ball(LooseHair, new(side * .4f, .64f, .04f), .045f, me.second, 7, 5);
            }
        }, Close: (me, _) =>
        {
            me.Mop();
            me.Swooped(0);
            foreach (int side in Sides) me.Plait(side, 5);
        }),
        ["tails"] = new((me, _) =>
        {
            me.Scalp();
            me.Fringe(5, .12f, 1.235f);
            foreach (int side in Sides)
            {
                me.Ball(LooseHair, new(side * .36f, 1.27f, -.08f), .06f, me.second, 7, 5);
                me.Rod(LooseHair, new(side * .42f, 1.26f, -.1f), new(side * .5f, .93f, -.08f), .12f, .03f, me.LightHair, 9);
            }
        }, Close: (me, _) =>
        {
            me.Mop();
            me.Combed(0, (-58, 8), (-34, 22), (58, 8), (34, 22), (-11, 27), (11, 27));
            foreach (int side in Sides)
            {
                // The other points and the tie are offsets from this root, so under a hat the
                // whole tail moves down by .2 and keeps its shape.
                Vector3 root = new(side * .35f, me.IsCovered ? 1.08f : 1.28f, -.08f);
                me.Hank(.105f, root, root + new Vector3(side * .11f, .04f, .02f), root + new Vector3(side * .15f, -.17f, .04f),
                    root + new Vector3(side * .08f, -.42f, .08f));
                me.Ball(Hair, root + new Vector3(side * .03f, .01f, .01f), .06f, me.second);
            }
        }),
        ["curls"] = new((me, _) =>
        {
            me.Scalp();
            // Steps of 2.4 radians, about the golden angle, scatter the curls over the head
            // without visible rows.
            for (int i = 0; i < 13; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * 2.4f);
                // A spiral from the crown outwards: the first curl sits at height 1.43 and .16
                // from the middle, the last at about 1.26 and .35.
                float up = 1.2f + .23f * MathF.Sqrt(1 - i / 13f), outwards = .16f + .2f * MathF.Sqrt(i / 13f);
                if (me.IsCovered && (up > 1.3f || cos < 0) || cos * outwards > .2f && up < 1.27f) continue;
                me.Ball(Hair, new(sin * outwards, me.IsCovered ? 1.1f : up, cos * outwards - .03f), .125f, i % 2 == 0 ? me.hair : me.LightHair, 8, 6);
            }
        }, Close: (me, _) =>
        {
            me.Mop();
            me.Puffs(.115f, .05f, 44);
        }),
        ["cloud"] = new((me, _) =>
        {
            me.Scalp();
            if (!me.IsCovered)
            {
                me.Oval(Hair, new(0, 1.34f, -.08f), new(.46f, .34f, .4f), me.hair, 16, 11, top: me.LightHair);
                // Combs locks over the oval just drawn, so middle and size must match it. The
                // swirl of 80 makes the locks curl instead of running straight down.
                me.Comb(Hair, new(0, 1.34f, -.08f), new(.46f, .34f, .4f), 30, .5f, 125, 9, 80);
            }
            else foreach (int side in Sides) me.Oval(Hair, new(side * .35f, 1.08f, -.06f), new(.15f, .2f, .17f), me.hair, 9, 7);
        }, Close: (me, _) =>
        {
            me.Mop();
            me.Puffs(.19f, .13f, 30);
        }),
        ["wave"] = new((me, _) =>
        {
            me.Scalp();
            me.Lock(.16f, 1.38f, -.26f, 1.22f, .11f, me.LightHair);
            // The beads swing out and in, at .34, .39 and .34 from the middle, which gives the
            // wave its outline.
            foreach (int side in Sides)
                for (int i = 0; i < 3; i++)
                    me.Ball(LooseHair, new(side * (.34f + i % 2 * .05f), .99f - i * .14f, -.02f + i * .02f), .115f - i * .012f,
                        i % 2 == 0 ? me.LightHair : me.hair, 9, 6);
            me.Oval(LooseHair, new(0, .92f, -.22f), new(.29f, .3f, .13f), me.hair, 11, 7);
            // The same middle as the oval but .01 deeper, so the locks lie on its back. It starts
            // at the top and runs to 150 degrees, most of the way under.
            me.Comb(LooseHair, new(0, .92f, -.22f), new(.29f, .3f, .14f), 0, .5f, 150, 5);
        }, Close: (me, _) =>
        {
            me.Mop();
            // i = 0 is the lock nearest the face, at 74 degrees; each further one starts 16
            // degrees closer to the back, up to 122.
            for (int i = 3; i >= 0; i--)
                foreach (int side in Sides)
                {
                    // Every second lock lies .03 further out, so neighbours do not merge, and each
                    // begins .09 further back than the one before.
                    float far = .39f + i % 2 * .03f, back = .08f - i * .09f;
                    me.Tress(Hair, .12f, .1f, i % 2 == 0 ? me.LightHair : me.hair, me.OnHead((74 + i * 16) * side, 36, .02f),
                        me.OnHead((80 + i * 16) * side, 4, .07f), new(side * far, .92f, back), new(side * (far - .05f), .8f, back + .04f),
                        new(side * (far - .01f), .68f, back + .04f), new(side * (far - .1f), .54f + i * .02f, back + .05f));
                }

            me.Combed(26, (66, 2), (48, 18), (-66, -4), (-50, 12), (-24, 24), (0, 32));
        }, IsLoose: true),
    };

    /// <summary>
    /// These recipes use the piece, unlike those for hair, because a beard may have a colour of its
    /// own. "moustache" and "whiskers" say that they leave the chin bare, and the others that reach
    /// from ear to ear say that they are full.
    /// </summary>
    private static readonly Dictionary<string, Beard> Beards = new(StringComparer.Ordinal)
    {
        ["full"] = new((me, it) =>
        {
            me.Jaw(it, .145f);
            me.Moustache(it, .17f);
        }, Close: (me, it) =>
        {
            me.Chin(it, .62f, .15f);
            me.Lip(it, 30, -25);
        }, IsFull: true),
        ["long"] = new((me, it) =>
        {
            me.Jaw(it, .13f);
            // Starts inside the chin that Jaw has drawn and narrows from .15 to .03, so it grows
            // out of the beard without a seam.
            me.Rod(Whiskers, new(0, .84f, .23f), new(0, .5f, .3f), .15f, .03f, me.BeardColor(it), 10, Palette.Light(me.BeardColor(it), .2f));
            me.Moustache(it, .19f);
        }, Close: (me, it) =>
        {
            me.Chin(it, .5f, .06f);
            me.Lip(it, 33, -29);
        }, IsFull: true, IsLong: true),
        ["forked"] = new((me, it) =>
        {
            me.Jaw(it, .12f);
            foreach (int side in Sides)
                me.Rod(Whiskers, new(side * .06f, .85f, .25f), new(side * .14f, .56f, .31f), .1f, .02f, me.BeardColor(it), 8,
                    Palette.Light(me.BeardColor(it), .2f));
            me.Moustache(it, .19f);
        }, Close: (me, it) =>
        {
            me.Chin(it, .6f, .1f, fork: .1f);
            me.Lip(it, 33, -27);
        }, IsFull: true),
        ["goatee"] = new((me, it) =>
        {
            me.Rod(Whiskers, new(0, .875f, .27f), new(0, .74f, .31f), .06f, .012f, me.BeardColor(it), 8);
            me.Moustache(it, .12f, .026f);
        }, Close: (me, it) =>
        {
            // The middle lock comes last; it is lighter and reaches down to .72, the outer two to
            // .76. The cast gives the list a type that foreach can use.
            foreach (int side in (int[])[1, -1, 0])
                me.Tress(Whiskers, .05f, .05f, side == 0 ? Palette.Light(me.BeardColor(it), .12f) : me.BeardColor(it),
                    me.OnHead(6 * side, -37, .005f), me.OnHead(7 * side, -50, .05f), new(side * .015f, side == 0 ? .72f : .76f, .33f));
            me.Lip(it, 21, -23);
        }),
        ["moustache"] = new((me, it) => me.Moustache(it, .2f, .05f), Close: (me, it) => me.Lip(it, 34, -13, .042f), LeavesChin: true),
        ["whiskers"] = new((me, it) =>
        {
            foreach (int side in Sides) me.Oval(Whiskers, new(side * .3f, .99f, .12f), new(.085f, .16f, .11f), me.BeardColor(it), 9, 6);
            me.Moustache(it, .2f, .046f);
        }, Close: (me, it) =>
        {
            // Four tresses to a side step down the cheek from the ear. Each ends nearer to the
            // chin than the one above, from 80 to 53 degrees, and stands off less, from .07 to
            // .028.
            foreach (int side in Sides)
                for (int i = 0; i < 4; i++)
                    me.Tress(Whiskers, .046f, .034f, i % 2 == 1 ? Palette.Light(me.BeardColor(it), .12f) : me.BeardColor(it),
                        me.OnHead((87 - i * 6) * side, 8 - i * 7, .005f), me.OnHead((86 - i * 7) * side, -12 - i * 6, .045f),
                        me.OnHead((80 - i * 9) * side, -31 - i * 3, .07f - i * .014f));
            me.Lip(it, 32, -15, .038f);
        }, LeavesChin: true),
    };

    /// <summary>
    /// Gives null for an unknown name. "bald" is a known name whose recipe draws nothing, so the
    /// two cases differ for a caller.
    /// </summary>
    public static Hairdo? HairdoOf(string kind) => Hairdos.GetValueOrDefault(kind);

    public static Beard? BeardOf(string kind) => Beards.GetValueOrDefault(kind);

    /// <summary>
    /// The piece's own colour, or else that of the hair, so a beard matches by default.
    /// </summary>
    protected uint BeardColor(Piece it) => it.Color ?? hair;

    /// <summary>A beard from ear to ear that leaves the mouth free.</summary>
    private void Jaw(Piece it, float chin)
    {
        uint color = BeardColor(it);
        // Each rod thickens on its way from the ear, .062 to .09, and ends inside the chin oval,
        // which hides the joint.
        foreach (int side in Sides) Rod(Whiskers, new(side * .315f, 1.05f, .08f), new(side * .13f, .875f, .235f), .062f, .09f, color, 9);
        Oval(Whiskers, new(0, .845f, .215f), new(chin + .02f, chin * .78f, .12f), color, 11, 7);
    }

    private void Moustache(Piece it, float wide, float thick = .038f)
    {
        // Starts beside the middle under the nose and drops to .985 while thinning to a point. It
        // is lighter than the beard, so that it stands out in front of one.
        foreach (int side in Sides)
            Rod(Whiskers, new(side * .02f, 1.022f, .342f), new(side * wide, .985f, .285f), thick, .012f, Palette.Light(BeardColor(it), .2f), 8);
    }

    /// <summary>Hair that fits under a hat or stands a little off the head, with locks before the ears.</summary>
    /// <param name="falls">More hair hangs over the lower half of the back.</param>
    protected virtual void Scalp(bool falls = false)
    {
        // Hair under a hat lies 3.5 percent off the head, otherwise 9. The same factor appears in
        // the size for Comb below; if they differ, the locks sink in or float.
        Shell(Hair, IsCovered ? 1.035f : 1.09f, 36, .36f, hair, LightHair);
        foreach (int side in Sides) Oval(Hair, new(side * .325f, 1.12f, .09f), new(.06f, .17f, .1f), hair, 8, 6);
        // Polar angle from the crown at which the locks end: 117 goes down to the nape, 74 leaves
        // room for the curtain of falling hair.
        float end = falls ? 74 : 117;
        Vector3 size = HeadSize * (IsCovered ? 1.035f : 1.09f);
        // Set while the hair is drawn, so it has its answer only after that. Temples leaves it
        // alone.
        hidesRings = IsBound;
        // Three cases. Closed headgear gets locks from the crown that stand off 1.35 times as far
        // behind. A bare or ringed head gets them from the crown at normal depth. Under other hats
        // they begin at 68 degrees, below the brim, and a little smaller; with falling hair they
        // are skipped, as just 68 to 74 would be left.
        if (hidesRings) Comb(Hair, HeadMiddle, size, 36, .5f, falls ? 64 : end, 7, 16, 1.35f);
        else if (!IsCovered || IsRinged) Comb(Hair, HeadMiddle, size, 36, .5f, end, 7, 16);
        else if (!falls) Comb(Hair, HeadMiddle, size * (IsFar ? .95f : .98f), 36, 68, end, IsFar ? 5 : 7);
    }

    /// <summary>What is left to a man with a shining crown.</summary>
    protected virtual void Temples()
    {
        // Two ovals at the sides and one across the back form a wreath and leave the crown bare.
        // All of it sits low enough to be drawn with or without a hat.
        foreach (int side in Sides) Oval(Hair, new(side * .3f, 1.08f, -.05f), new(.11f, .14f, .2f), hair, 9, 6);
        Oval(Hair, new(0, 1.04f, -.26f), new(.28f, .14f, .12f), hair, 10, 6);
    }

    protected virtual void Fringe(int locks, float apart, float low)
    {
        if (IsCovered) return;
        for (int i = 0; i < locks; i++)
        {
            // Counts from the middle, so five locks give -2 to 2. The ends drop with its square:
            // with .125 and 1.235 the outer ones lie at x .25 to either side and height 1.187.
            float x = i - (locks - 1) / 2f;
            Lock(x * .08f, 1.38f, x * apart, low - .012f * x * x, .088f, i % 2 == 0 ? LightHair : hair);
        }
    }

    /// <summary>A lock over the forehead, pressed on the head at its end.</summary>
    protected virtual void Lock(float x, float y, float endX, float endY, float radius, uint color)
    {
        // Tested here as well as in Fringe, because several hairdos place their locks directly.
        if (IsCovered) return;
        // Depth of the head's surface at the lock's end, from the equation of a rounded body
        // around height 1.12. An end at 0, 1.235 gets about .35, one at .25, 1.187 about .27. The
        // floor of .02 keeps the root real for ends beyond the outline.
        float deep = MathF.Sqrt(MathF.Max(.02f, .135f - endX * endX * .95f - (endY - 1.12f) * (endY - 1.12f)));
        Rod(Hair, new(x, y, .2f), new(endX, endY, deep), radius, radius * .25f, color, 8);
    }

    /// <summary>
    /// Locks down the back of a round head, between two polar angles around the crown, which leans back. They lie flat at the sides, so that
    /// the head keeps its outline from the front. With a swirl they turn on their way, and deep ones stand off behind.
    /// </summary>
    private void Comb(Mount on, Vector3 middle, Vector3 size, float lean, float start, float end, int locks, float swirl = 0, float deep = 1)
    {
        // Half the width in degrees, measured from straight behind: the locks reach 6 degrees past
        // each side towards the face.
        const float Open = 96;
        // Near, each lock has 4 columns and 7 steps down. From afar strong swirls still need 5
        // steps to look curved; otherwise 3 do for a long way and 2 for a short one.
        int rows = !IsFar ? 7 : swirl > 20 ? 5 : end - start > 60 ? 3 : 2, finer = IsFar ? 2 : 4;
        // nothing shows of the head or of smooth hair below
        if (start < 1 && end > 100)
            using (At(middle, new(-MathF.PI / 2, 0, 0)))
                Covers(on.Bone, default, new Vector3(size.X, size.Z, size.Y) * 1.004f, .57f);
        // Turns the pole of the angles backwards, so that the locks spring from behind the top of
        // the head.
        Matrix4x4 tilt = Matrix4x4.CreateRotationX(-lean * MathF.PI / 180);
        Cloth(on, rows + 1, locks * finer, null, (row, column) =>
        {
            // across runs from -1 to 1 between the sides, and flat is 1 straight behind and 0 at
            // both edges. Row 0 is the lower end, where down is 1.
            float across = column * 2f / (locks * finer) - 1, down = 1 - (float)row / rows, flat = 1 - across * across;
            // Makes a scalloped hem: for an end of 117, the middle of a lock behind the head
            // reaches 120 degrees and a parting stops at 111.
            float ridge = Ridge(column, finer), polar = float.Lerp(start, end + 9 * ridge * flat - 6, down) * MathF.PI / 180;
            // Locks bulge more the further down they are, up to 1.075 near. At the edges flat is
            // 0, so the bulge vanishes and the front outline stays smooth.
            float reach = (IsFar ? 1.03f : 1.01f) + flat * flat * (.065f * ridge * MathF.Sqrt(down) + (IsFar ? .03f : 0));
            (float sin, float cos) = MathF.SinCos((180 + across * Open + swirl * (down - .5f) * flat) * MathF.PI / 180);
            Vector3 way = new(sin * MathF.Sin(polar), MathF.Cos(polar), cos * MathF.Sin(polar));
            Vector3 at = middle + Vector3.Transform(way, tilt) * size * reach;
            // Moves points behind the middle and leaves the front alone. With deep at 1.35, one
            // that lies .4 behind comes to .54 in the centre, while the edges stay put.
            if (at.Z < middle.Z) at.Z = middle.Z + (at.Z - middle.Z) * float.Lerp(1, deep, MathF.Sqrt(flat));
            // Shade beneath a ring: strongest at height 1.27, gone .13 above or below it, and
            // fading out towards the sides.
            float underRing = IsRinged ? MathF.Max(0, 1 - MathF.Abs(at.Y - 1.27f) / .13f) * flat : 0;
            return (at, Palette.Dark(Strand(column / finer, ridge, flat), .45f * underRing));
        });
    }

    /// <summary>Around hair that falls down the back.</summary>
    private void Bow(float height)
    {
        // Takes whichever of the two clothing colours is further from the hair's, so the bow can
        // be seen; on a tie it is second.
        uint ribbon = Vector3.Distance(Rgb(main), Rgb(hair)) > Vector3.Distance(Rgb(second), Rgb(hair)) ? main : second;
        float wide = IsFar ? .432f : .412f;
        // From 122 to 238 degrees, which is 58 to each side of straight behind, so the band does
        // not reach the face.
        Wrap(LooseHair, [new(wide, height), new(wide, height + .06f)], 122, 238, ribbon, Palette.Light(ribbon, .2f), segments: 18);
        if (!IsFar) Ball(LooseHair, new(0, height + .03f, -wide - .01f), .05f, ribbon, 8, 5);
        foreach (int side in Sides)
            Rod(LooseHair, new(side * .03f, height + .03f, -wide - .01f), new(side * .15f, height + .05f, -wide - .01f), .026f, .06f, ribbon, 7);
    }

    /// <summary>0 in the partings between locks, 1 in the middle of each.</summary>
    private static float Ridge(int column, int columnsEach) => MathF.Sin(column % columnsEach * MathF.PI / columnsEach);

    /// <summary>The colour of a lock; partings are dark, except where hair lies flat.</summary>
    private uint Strand(int number, float ridge, float flat) =>
        Palette.Dark(Palette.Mix(LightHair, hair, number % 2 * flat), .36f * (1 - ridge) * flat);

    /// <summary>Hair that falls in locks around the back of the head, open by degrees on both sides of the face, and longest in the middle.</summary>
    protected virtual void Curtain(Mount on, float low, float wide, float open, float ends)
    {
        int locks = IsFar ? 5 : 7, finer = IsFar ? 2 : 4;
        // Four rows from the hem, row 0, up to the back of the head at 1.24. The hem is lowest in
        // the middle of a lock and .09 higher at the partings, and rises by another .1 at the
        // sides.
        Cloth(on, 4, locks * finer, Palette.Dark(hair, .35f), (row, column) =>
        {
            // With open at 62 the hair runs from 62 round the back to 298 degrees, where 0 is the
            // face.
            float across = column * 2f / (locks * finer) - 1, turn = (180 + across * (180 - open)) * MathF.PI / 180, ridge = Ridge(column, finer);
            (float reach, float height) = row switch
            {
                0 => (ends, low + .1f * across * across + .09f * (1 - ridge)),
                1 => (float.Lerp(ends, wide, .6f), float.Lerp(low, 1, .5f)),
                2 => (wide, 1.02f),
                _ => (.33f, 1.24f),
            };
            float flat = 1 - across * across;
            // Bulges each lock by up to 9 percent behind and not at all at the edges, as Comb
            // does, so scalp and curtain look like one head of hair.
            reach *= 1 + .09f * ridge * flat;
            return (new(MathF.Sin(turn) * reach, height, MathF.Cos(turn) * reach * .9f), Strand(column / finer, ridge, flat));
        });
        // A lighter lock on each side covers the curtain's front edge and frames the face. It
        // follows wide and low, so it fits short and long hair alike.
        foreach (int side in Sides) Rod(on, new(side * .33f, 1.14f, .07f), new(side * wide * .86f, low + .05f, .12f), .075f, .02f, LightHair, 8);
    }
}
