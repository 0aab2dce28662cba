/*
 * Builds the table of headgear, keyed by name, and offers the one lookup into it. An entry holds a
 * delegate that draws the hat, for many hats a second one for the close view, and flags about the
 * hair beneath and the kind of hat. Nothing is drawn while the table is built: a caller fetches an
 * entry through HatOf and runs a delegate with the wearer, whose colours and head position are
 * read at that moment. Scopes opened on the way move or tilt what is drawn until they are
 * disposed, so where a scope ends matters as much as what is drawn.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>Whatever people put on their heads: cloth, felt and straw, then metal, some of it out of the kitchen.</summary>
internal partial class Person
{
    /// <summary>
    /// The lambdas capture nothing and take what they need from me, so one table serves all
    /// wearers. Their second argument is discarded throughout. Entries are written through the
    /// indexer, so a repeated key would silently replace the earlier hat instead of throwing. Keys
    /// compare ordinally: "Crown" does not find "crown".
    /// </summary>
    private static readonly Dictionary<string, Hat> Hats = new(StringComparer.Ordinal)
    {
        ["band"] = new((me, _) =>
        {
            // Profiles are pairs of distance from the axis and height. This one starts at .345,
            // swells to .392 and comes back in to .33, which gives the band thickness and leaves
            // the top of the head open.
            me.Circlet(Bone.Head, [new(.345f, .1f), new(.392f, .11f), new(.386f, .172f), new(.33f, .175f)], 8, me.hatColor);
        }, Hair: HairUnder.Strapped, IsClosed: true),
        ["feather"] = new((me, _) =>
        {
            // The last pair has distance 0, which is what closes the top; a profile that stops
            // short of the axis leaves a hole. Profile heights such as .44 have a lower zero than
            // points such as the feather's 1.36, so numbers can't be carried from one kind to the
            // other.
            me.Crown(Bone.Head, [new(.34f, .13f), new(.48f, .11f), new(.47f, .145f), new(.36f, .22f), new(.27f, .35f), new(.1f, .43f), new(0, .44f)],
                11, me.hatColor);
            me.Feather(Bone.Head, new(.3f, 1.36f, -.02f), new(.46f, 1.74f, -.24f), me.hatOther);
        }),
        ["straw"] = new((me, _) =>
        {
            me.Crown(Bone.Head, [new(.33f, .13f), new(.6f, .07f), new(.61f, .1f), new(.36f, .2f), new(.33f, .36f), new(.24f, .41f), new(0, .42f)], 10,
                me.hatColor);
            // A ribbon must stay outside the crown it lies on or it sinks from sight. At height .2
            // the crown is .36 wide and the ribbon .372; at .265 the crown has narrowed to about
            // .348 and the ribbon to .356.
            me.Ribbon(Bone.Head, [new(.33f, .19f), new(.372f, .2f), new(.356f, .265f), new(.32f, .27f)], 10, me.hatOther);
        }, Close: (me, _) =>
        {
            // The function gives the brim's height, with turn running round in radians and part
            // from 0 at the crown to 1 at the edge. The terms scaled by part vanish at the crown,
            // so the brim meets it nearly level, while the edge hangs between about .05 and .09
            // lower in three waves. The factor on turn has to be a whole number, or the height
            // would jump where the circle closes.
            me.Brim(Bone.Head, .33f, .63f, .13f, me.hatColor, (turn, part) => -.07f * part + .02f * part * MathF.Sin(turn * 3 + 1)
                + .0025f * MathF.Cos(part * 34), lean: 10);
            // The relief function stays between 0 and 1 and depth scales it. It depends on part
            // alone, so the ridges run level round the crown like plaited rows, a little over six
            // of them from bottom to top.
            me.Felted(Bone.Head, 18, [new(.33f, .13f), new(.345f, .2f), new(.34f, .3f), new(.3f, .39f), new(.18f, .425f), new(0, .43f)], me.hatColor,
                (_, part) => .5f + .5f * MathF.Cos(part * 40), lean: 10, depth: .02f);
            me.Ribbon(Bone.Head, [new(.33f, .125f), new(.368f, .13f), new(.362f, .23f), new(.33f, .235f)], 10, me.hatOther);
        }, HasBroadBrim: true),
        ["brim"] = new((me, _) =>
        {
            me.Crown(Bone.Head, [new(.33f, .14f), new(.57f, .15f), new(.59f, .185f), new(.36f, .2f), new(.32f, .4f), new(.2f, .45f), new(0, .4f)], 9,
                me.hatColor);
            me.Ribbon(Bone.Head, [new(.33f, .2f), new(.375f, .21f), new(.36f, .27f), new(.32f, .275f)], 9, me.hatOther);
        }),
        ["witch"] = new((me, _) => me.Pointed(.58f, me.hatColor, me.hatOther), Close: (me, _) => me.Slouched(.62f, .34f)),
        ["wizard"] = new((me, _) =>
        {
            me.Pointed(.44f, me.hatColor, me.hatOther, .16f);
            // The stars are left out at a distance. Near by, each one's z is worked out from its x
            // and y so that it lies on the narrowing cone: (.1, 1.5) gives the root of .052, about
            // .23, and (.03, 1.66) about .14. The floor of .001 keeps the root real if a star is
            // moved too high or too far out, where it would otherwise be NaN.
            if (!me.IsFar)
                foreach ((float x, float y, float size) in ((float, float, float)[])[(.1f, 1.5f, .034f), (-.13f, 1.58f, .028f), (.03f, 1.66f, .026f)])
                    me.Oval(Bone.Head.Glowing, new(x, y, MathF.Sqrt(MathF.Max(.001f, .075f - (y - 1.45f) * .26f - x * x))), new(size, size, .02f),
                        Starlight, 8, 5);
        }, Close: (me, _) => me.Slouched(.5f, .22f)),
        ["turban"] = new((me, _) =>
        {
            me.Shell(Bone.Head, 1.08f, 22, .5f, me.hatColor);
            // Three rolls of cloth, each about .1 above the last and .045 narrower. The number
            // after the profile goes 14, 4, -6, so each roll sits at another slant and they look
            // wound rather than stacked.
            for (int i = 0; i < 3; i++)
                me.Ring(Bone.Head, [new(.3f - i * .04f, .1f + i * .095f), new(.43f - i * .045f, .13f + i * .1f), new(.41f - i * .05f, .23f + i * .1f),
                    new(.28f - i * .05f, .24f + i * .1f)], 14 - i * 10, i % 2 == 0 ? me.hatColor : Palette.Light(me.hatColor, .2f));
            me.Oval(Bone.Head, new(0, 1.53f, -.02f), new(.25f, .1f, .24f), me.hatColor, 12, 6, top: Palette.Light(me.hatColor, .2f));
            me.Oval(Bone.Head.Glossy, new(0, 1.37f, .38f), new(.055f, .07f, .035f), me.hatOther, 9, 6);
            me.Feather(Bone.Head.Glossy, new(0, 1.42f, .33f), new(.06f, 1.76f, .2f), Palette.Paper);
        }, Close: (me, _) =>
        {
            me.Felted(Bone.Head, 14, [new(.34f, .08f), new(.37f, .2f), new(.36f, .34f), new(.25f, .43f), new(.1f, .46f), new(0, .46f)],
                me.hatColor, lean: 10);
            // wound to and fro
            for (int i = 3; i >= 0; i--)
            {
                using Scope scope = me.At(me.HeadMiddle + new Vector3(0, .12f + .075f * i, -.02f), new(-.2f, 0, i % 2 == 0 ? .13f : -.13f));
                // The square makes the winding draw in slowly and then fast, like a dome: .385,
                // .373, .337 and .277 for i from 0 to 3. The scope opened above ends with each
                // pass, so the tilts of .13 to alternate sides don't add up.
                float far = .385f - .012f * i * i;
                // A closed oval section, .052 to either side of far and .068 up and down. Ten
                // points at ninths of a turn make the last one fall on the first, which closes the
                // roll; nine would leave a slit along it.
                Vector2[] cloth = [.. Enumerable.Range(0, 10).Select(step => step * MathF.Tau / 9)
                    .Select(turn => new Vector2(far + .052f * MathF.Sin(turn), -.068f * MathF.Cos(turn)))];
                me.Turned(Bone.Head, cloth, i % 2 == 0 ? me.hatColor : Palette.Light(me.hatColor, .16f), 16);
            }

            me.Feather(Bone.Head, new(0, 1.42f, .36f), new(.06f, 1.76f, .24f), Palette.Paper);
            me.Oval(Bone.Head.Glossy, new(0, 1.35f, .425f), new(.068f, .082f, .03f), me.trim, 18, 10);
            // The stone is smaller than its setting but stands further out, reaching z .475
            // against .455, so the trim shows as a rim around it.
            me.Oval(Bone.Head.Glossy, new(0, 1.35f, .44f), new(.048f, .062f, .035f), me.hatOther, 18, 10, Palette.Light(me.hatOther, .3f));
        }),
        ["beret"] = new((me, _) =>
        {
            using Scope scope = me.At(new(.05f, 1.4f, -.03f), new(-.12f, 0, -.22f));
            // Drawn about the origin, since the scope already carries the place and tilt. The
            // stalk shares the scope and leans with the cloth.
            me.Oval(Bone.Head, default, new(.42f, .125f, .4f), me.hatColor, 16, 8, top: Palette.Light(me.hatColor, .18f));
            me.Rod(Bone.Head, new(0, .1f, 0), new(.02f, .2f, 0), .022f, .02f, me.hatOther, 6);
        }, Close: (me, _) =>
        {
            using Scope tilted = me.Within(Matrix4x4.CreateRotationZ(-.16f, me.HeadMiddle));
            // Five soft folds go round, and adding part * 3 shifts them as they climb, so they
            // twist towards the middle. The tilt opened above lasts to the end of the lambda and
            // takes in the band and the stalk too.
            me.Felted(Bone.Head, 16, [new(.34f, .12f), new(.37f, .15f), new(.48f, .18f), new(.515f, .25f), new(.44f, .33f), new(.24f, .375f),
                new(0, .38f)], me.hatColor, (turn, part) => .5f + .5f * MathF.Cos(turn * 5 + part * 3), lean: 16, depth: .05f);
            me.Ribbon(Bone.Head, [new(.34f, .075f), new(.372f, .08f), new(.372f, .145f), new(.34f, .15f)], 16, Palette.Dark(me.hatColor, .2f));
            me.Bent(Bone.Head, me.hatOther, me.hatOther, new(0, 1.48f, -.12f, .026f), new(.01f, 1.54f, -.135f, .02f),
                new(.035f, 1.575f, -.14f, .018f));
        }),
        ["cap"] = new((me, _) =>
        {
            me.Shell(Bone.Head, 1.1f, 18, .53f, me.hatColor, Palette.Light(me.hatColor, .15f));
            // Seam points are degrees round the head and degrees up, with 0 in front and 180 at
            // the back. These two run down the back, spreading from 30 to 36 degrees off the
            // middle.
            foreach (int side in Sides)
                me.Seams(Bone.Head, Palette.Dark(me.hatColor, .14f), .048f, [new(180 + side * 30, 76), new(180 + side * 34, 36),
                    new(180 + side * 36, -4)]);
            me.Visor(.15f, Palette.Dark(me.hatColor, .2f));
            me.Ball(Bone.Head, new(0, 1.5f, -.08f), .04f, me.hatOther, 8, 5);
        }, Close: (me, _) =>
        {
            const int Panels = 8;
            using Scope pushedBack = me.Within(Matrix4x4.CreateRotationX(-.22f, me.HeadMiddle));
            // The sine is zero at eight evenly spaced lines, which become the seams, and swells
            // between them into as many panels. Taking the absolute value makes each swell go the
            // same way; without it every other panel would be hollow.
            me.Felted(Bone.Head, 14, [new(.35f, .08f), new(.41f, .1f), new(.45f, .2f), new(.4f, .31f), new(.22f, .385f), new(0, .4f)], me.hatColor,
                (turn, part) => MathF.Abs(MathF.Sin(turn * Panels / 2)) * Curves.Arc(part), depth: .07f);
            me.Peak(Palette.Dark(me.hatColor, .16f));
            me.Ribbon(Bone.Head, [new(.34f, .06f), new(.385f, .06f), new(.39f, .115f), new(.36f, .13f)], 10, me.hatOther);
            me.Ball(Bone.Head, me.HeadMiddle + new Vector3(0, .39f, -.075f), new Vector3(.05f, .03f, .05f), me.hatOther);
        }),
        ["chef"] = new((me, _) =>
        {
            me.Crown(Bone.Head, [new(.3f, .17f), new(.315f, .18f), new(.31f, .33f), new(.41f, .42f), new(.41f, .54f), new(.28f, .62f), new(0, .64f)],
                6, Palette.Dark(me.hatColor, .06f), me.hatColor);
            if (!me.IsFar) me.Ribbon(Bone.Head, [new(.3f, .17f), new(.33f, .175f), new(.326f, .24f), new(.3f, .245f)], 6, me.hatOther);
        }, Close: (me, _) =>
        {
            const int Puffs = 9;
            // Half of an odd number of puffs still closes round the circle thanks to the absolute
            // value: cosine is 1 at the start and -1 after a full turn. The root broadens the
            // puffs and narrows the creases, lifting .25 to .5. The factor on part lets the folds
            // grow from nothing at the band to full depth halfway up.
            me.Felted(Bone.Head, 16, [new(.3f, .2f), new(.32f, .3f), new(.38f, .37f), new(.47f, .47f), new(.44f, .6f), new(.28f, .67f), new(0, .66f)],
                me.hatColor, (turn, part) => MathF.Sqrt(MathF.Abs(MathF.Cos(turn * Puffs / 2))) * MathF.Min(1, part * 2), lean: 6, depth: .13f);
            me.Ribbon(Bone.Head, [new(.31f, .15f), new(.34f, .15f), new(.335f, .31f), new(.31f, .32f)], 6, me.hatColor);
            // Lies over the white band just drawn, so its distances have to be the greater: .355
            // against .34 at the foot.
            me.Ribbon(Bone.Head, [new(.32f, .16f), new(.355f, .165f), new(.351f, .21f), new(.32f, .215f)], 6, me.hatOther);
        }),
        ["mitre"] = new((me, _) =>
        {
            me.Crown(Bone.Head, [new(.29f, .16f), new(.31f, .18f), new(.33f, .4f), new(.2f, .62f), new(0, .74f)], 4, me.hatColor,
                Palette.Light(me.hatColor, .2f));
            me.Ribbon(Bone.Head, [new(.29f, .15f), new(.33f, .16f), new(.328f, .22f), new(.29f, .23f)], 4, me.hatOther);
            me.Rod(Bone.Head, new(0, 1.34f, -.345f), new(0, 1.53f, -.36f), .03f, .03f, me.hatOther, 6);
            me.Rod(Bone.Head, new(0, 1.53f, -.36f), new(0, 1.76f, -.24f), .03f, .026f, me.hatOther, 6);
            foreach (int side in Sides)
                me.Rod(Bone.Head, new(side * .07f, 1.29f, -.34f), new(side * .1f, .99f, -.37f), .04f, .055f, me.hatOther, 6, me.hatColor);
            // Here side chooses front or back, not left or right: one emblem glows at z .315 and
            // the other at -.375. The two distances differ because the mitre does not sit centred
            // on z 0.
            foreach (int side in Sides)
                me.Oval(Bone.Head.Glowing, new(0, 1.53f, side > 0 ? .315f : -.375f), new(.07f, .075f, .03f), me.hatOther, 10, 6);
        }),
        ["veil"] = new((me, _) =>
        {
            me.Shell(Bone.Head, 1.09f, 30, .42f, 0xFFFAF0);
            me.Shell(Bone.Head, 1.14f, 44, .43f, me.hatColor, Palette.Light(me.hatColor, .15f));
            // The cloth runs from 72 degrees round the back to 288, leaving 144 degrees open
            // before the face. The hem below is set .01 further out at the foot, and stops at 100
            // and 260, short of the front edges.
            me.Wrap(Bone.Head, [new(.47f, .56f), new(.44f, .67f), new(.34f, .87f), new(.32f, 1f), new(.28f, 1.12f)], 72, 288,
                Palette.Dark(me.hatColor, .1f), me.hatColor, folds: 7);
            me.Wrap(Bone.Head, [new(.48f, .555f), new(.465f, .61f)], 100, 260, me.hatOther, segments: 16);
            me.Seams(Bone.Head, me.hatOther, .068f, [new(110, 34), new(145, 40), new(180, 42), new(215, 40), new(250, 34)]);
        }),
        ["tophat"] = new((me, _) =>
        {
            me.Crown(Bone.Head, [new(.28f, .22f), new(.45f, .2f), new(.46f, .235f), new(.3f, .26f), new(.29f, .55f), new(.33f, .62f), new(0, .62f)],
                6, Palette.Dark(me.hatColor, .1f), me.hatColor);
            me.Ribbon(Bone.Head, [new(.28f, .26f), new(.322f, .265f), new(.316f, .34f), new(.28f, .345f)], 6, me.hatOther);
        }, Close: (me, _) =>
        {
            // The bracket equals minus the cosine of twice the turn, so the brim dips .055 at turn
            // 0 and half a turn and rises .055 at the quarters, which gives the rolled sides.
            // Squaring part keeps it flat near the crown: halfway out the bend is only a quarter
            // of that at the edge.
            me.Brim(Bone.Head.Satin, .29f, .5f, .225f, me.hatColor, (turn, part) => .055f * part * part * (1 - 2 * MathF.Cos(turn) * MathF.Cos(turn)),
                lean: 6);
            me.Felted(Bone.Head.Satin, 14, [new(.29f, .22f), new(.29f, .34f), new(.3f, .5f), new(.335f, .64f), new(.32f, .66f), new(.2f, .655f),
                new(0, .65f)], me.hatColor, lean: 6);
            me.Ribbon(Bone.Head.Satin, [new(.28f, .25f), new(.315f, .25f), new(.312f, .345f), new(.28f, .35f)], 6, me.hatOther);
        }),
        ["hood"] = new((me, _) =>
        {
            me.Hood(me.hatColor, me.hatOther);
            me.Rod(Bone.Head, new(0, 1.4f, -.22f), new(0, 1.3f, -.54f), .17f, .03f, me.hatColor, 9);
        }, Hair: HairUnder.Tucked),
        ["lynx"] = new((me, _) =>
        {
            me.Hood(me.hatColor, me.hatOther);
            foreach (int side in Sides)
            {
                me.Rod(Bone.Head, new(side * .22f, 1.42f, -.04f), new(side * .33f, 1.7f, -.08f), .12f, .02f, me.hatColor, 8);
                // The tuft starts exactly where the ear ends, at the same point and a little wider
                // than the ear's tip of .02. Move one end and the other must follow.
                me.Rod(Bone.Head, new(side * .33f, 1.7f, -.08f), new(side * .345f, 1.8f, -.09f), .035f, .008f, 0x4A3040, 6);
            }

            // Three stripes down the back of the hood, the outer two closing in from 34 to 26
            // degrees off the middle as they descend.
            for (int i = -1; i <= 1; i++)
                me.Stroke(Bone.Head, [new(180 + i * 34, 62), new(180 + i * 30, 36), new(180 + i * 26, 8)], 11, 0x6A4634, .075f);
        }, Hair: HairUnder.Tucked),
        ["owl"] = new((me, _) =>
        {
            me.Hood(me.hatColor, me.hatOther);
            foreach (int side in Sides)
            {
                me.Rod(Bone.Head, new(side * .2f, 1.44f, -.04f), new(side * .3f, 1.68f, -.08f), .1f, .015f, Palette.Dark(me.hatColor, .2f), 7);
                me.Oval(Bone.Head, new(side * .12f, 1.48f, .2f), new(.095f, .095f, .04f), Palette.Butter, 11, 6);
                // The pupil has to come through the front of the yellow disc to be seen: it
                // reaches z .255, the disc .24.
                me.Oval(Bone.Head, new(side * .12f, 1.48f, .235f), new(.045f, .05f, .02f), Palette.Ink, 9, 5);
            }

            me.Rod(Bone.Head, new(0, 1.44f, .25f), new(0, 1.37f, .31f), .035f, .008f, Palette.Brass, 6);
        }, Hair: HairUnder.Tucked),
        ["antlers"] = new((me, _) =>
        {
            foreach (int side in Sides)
            {
                me.Rod(Bone.Head, new(side * .16f, 1.42f, -.02f), new(side * .36f, 1.66f, -.06f), .05f, .035f, me.hatColor, 7);
                me.Rod(Bone.Head, new(side * .36f, 1.66f, -.06f), new(side * .34f, 1.9f, -.06f), .036f, .016f, me.hatColor, 7);
                // The side branch starts on the lower beam, which passes within about .01 of this
                // point, so no joint shows. A change to the beam needs this start moved with it.
                me.Rod(Bone.Head, new(side * .3f, 1.6f, -.05f), new(side * .48f, 1.74f, -.02f), .034f, .016f, me.hatColor, 7);
            }

            me.Wreath(me.hatOther, .39f);
        }, Hair: HairUnder.Free),
        ["flowers"] = new((me, _) => me.Wreath(me.hatColor, .4f, me.hatOther), Hair: HairUnder.Free),
        ["laurel"] = new((me, _) =>
        {
            // Nine leaves spaced .42 radians apart, centred on the back by the added half turn.
            // They reach 1.68 radians either way, just past the sides, so the brow stays bare. The
            // cosine lifts the middle leaf to 1.33, while the ends lie near 1.26.
            for (int i = 0; i < 9; i++)
            {
                (float sin, float cos) = MathF.SinCos((i - 4) * .42f + MathF.PI);
                Vector3 at = me.Touching(new(sin * .39f, 1.27f - cos * .06f, cos * .37f), .03f);
                using Scope scope = me.At(at, new(0, (i - 4) * .42f, i < 4 ? .5f : -.5f));
                // Leaves before the middle lean one way and the rest the other, so the two halves
                // mirror each other; the middle leaf goes with the second half.
                me.Oval(Bone.Head, default, new(.05f, .1f, .03f), i % 2 == 0 ? me.hatColor : Palette.Light(me.hatColor, .25f), 7, 5);
            }
        }, Hair: HairUnder.Strapped),
        ["goggles"] = new((me, _) => me.Goggles(), Close: (me, _) =>
        {
            // a bald head is no ball
            Vector3 fit = me.hairdo is { IsBald: true } ? new(.985f, 1, .94f) : Vector3.One;
            using Scope scope = me.Within(Matrix4x4.CreateScale(fit, me.HeadMiddle));
            // The scale is about the middle of the head, so the goggles shrink in place, by 6% in
            // depth and 1.5% in width on a bald head. A wearer with no hairdo at all fails the
            // pattern and gets them unscaled.
            me.Goggles();
        }, Hair: HairUnder.Strapped),
        ["kerchief"] = new((me, _) =>
        {
            me.Shell(Bone.Head, 1.115f, 24, .48f, me.hatColor, Palette.Light(me.hatColor, .12f));
            uint fold = Palette.Dark(me.hatColor, .16f);
            // Five creases that meet at one point low on the back, (180, 12), where the knot's two
            // ends begin. The squares make the outer ones start lower: 66 degrees up for the
            // middle crease, 52 for its neighbours and 10 for the outermost.
            for (int i = -2; i <= 2; i++)
                me.Seams(Bone.Head, fold, .052f, [new(180 + i * 34, 66 - 14 * i * i), new(180 + i * 20, 34 - 4 * i * i), new(180, 12)]);
            me.Rod(Bone.Head, new(.02f, 1.2f, -.37f), new(.16f, 1.04f, -.47f), .07f, .03f, me.hatColor, 7);
            me.Rod(Bone.Head, new(-.02f, 1.2f, -.37f), new(-.14f, 1.02f, -.45f), .07f, .03f, Palette.Dark(me.hatColor, .12f), 7);
        }, Close: (me, _) =>
        {
            me.Felted(Bone.Head, 14, [new(.36f, .02f), new(.4f, .08f), new(.4f, .2f), new(.3f, .34f), new(.14f, .4f), new(0, .41f)], me.hatColor,
                (turn, part) => .5f + .5f * MathF.Cos(turn * 7 + part * 2), lean: 30, depth: .02f);
            uint hem = Palette.Light(me.hatColor, .25f);
            // Each strand spans one and a half steps of the twelve, so it overlaps the next by
            // half a step and the hem reads as a twisted cord. The last runs to step 12.5, which
            // comes round to .5, so the ring closes without a special case.
            for (int i = 0; i < 12; i++)
                me.Tress(Bone.Head, .045f, .045f, i % 2 == 0 ? hem : me.hatColor, Hem(i), Hem(i + .7f), Hem(i + 1.5f));
            foreach (int side in Sides)
                me.Tress(Bone.Head, .06f, .04f, side > 0 ? hem : me.hatColor, new(-.13f, 1.46f, .2f), new(-.13f + side * .1f, 1.56f, .21f),
                    new(-.13f + side * .2f, 1.58f, .19f));
            me.Ball(Bone.Head, new(-.13f, 1.47f, .21f), new Vector3(.05f, .045f, .045f), hem);

            Vector3 Hem(float step)
            {
                (float sin, float cos) = MathF.SinCos(step * MathF.Tau / 12);
                // The hem slopes from .25 above the middle of the head in front, at step 0, to .09
                // below it at the back, at step 6. Steps may be fractions.
                return me.HeadMiddle + new Vector3(sin * .37f, .08f + cos * .17f, cos * .3f);
            }
        }),
        ["bonnet"] = new((me, _) =>
        {
            me.Shell(Bone.Head, 1.13f, 40, .38f, me.hatColor, Palette.Light(me.hatColor, .14f));
            me.Ring(Bone.Head, [new(.36f, -.13f), new(.46f, -.1f), new(.45f, -.05f), new(.38f, -.06f)], 46, me.hatOther, 20);
            foreach (int side in Sides) me.Oval(Bone.Torso, new(side * .075f, .765f, .15f), new(.07f, .045f, .03f), me.hatOther, 8, 5);
        }, Close: (me, _) =>
        {
            me.Shell(Bone.Head, 1.14f, 58, .38f, me.hatColor, Palette.Light(me.hatColor, .14f));
            // A block and not a using declaration, because the tilt must end before the bow, whose
            // points are given on the torso and not relative to this scope.
            using (me.At(me.HeadMiddle, new(-1.06f, 0, 0)))
                me.Around(Bone.Head, 14, (turn, part) =>
                {
                    // gathered at the hood, and full at its round edge
                    float way = 1 - MathF.Abs(1 - 2 * part), frill = MathF.Abs(MathF.Cos(turn * 9)), round = MathF.Sqrt(MathF.Max(0, 1 - way * way));
                    // As part goes from 0 to 1 the section runs out to the edge and back, so way
                    // is 0, 1, 0. The two faces lie .026 either side of the middle at the hood and
                    // meet at the edge, where round is 0. There the radius swings between .41 in
                    // the furrows and .445 on the 18 crests, and the furrows are shaded darkest.
                    // 144 columns give each crest eight.
                    return (new(.325f + (.085f + .035f * frill) * way, -.165f - .02f * way * frill + (part < .5f ? -.026f : .026f) * round),
                        Palette.Dark(me.hatOther, .2f * (1 - frill) * way));
                }, columns: 144);
            // For a species with a Kind the drawing stops here and the bow at the neck is left
            // out. Anything meant for those wearers too has to be drawn above this line.
            if (me.design.Species.Kind is not null) return;
            foreach (int side in Sides)
                me.Tress(Bone.Torso, .05f, .035f, me.hatOther, new(0, .77f, .2f), new(side * .1f, .8f, .22f), new(side * .19f, .75f, .2f));
            me.Ball(Bone.Torso, new(0, .77f, .22f), new Vector3(.035f, .03f, .03f), me.hatOther);
        }),
        ["tricorn"] = new((me, _) =>
        {
            me.Tricorn();
        }, Close: (me, _) => me.Tricorn(corners: 48)),
        ["plumed"] = new((me, _) =>
        {
            me.Tricorn();
            // The plumes hang on Bone.Tip while the hat belongs to the head, so they can move
            // apart from it. The second rod takes up the first one's end point, width and colour,
            // and the bend looks like one feather.
            me.Rod(Bone.Tip, new(.06f, 1.45f, .02f), new(.2f, 1.76f, -.06f), .05f, .11f, Palette.Coral, 9, Palette.Rose);
            me.Rod(Bone.Tip, new(.2f, 1.76f, -.06f), new(.48f, 1.7f, -.16f), .11f, .03f, Palette.Rose, 9, Palette.Paper);
        }, Close: (me, _) =>
        {
            me.Tricorn(corners: 48);
            me.Feather(Bone.Tip, new(.2f, 1.4f, .08f), new(.42f, 1.72f, .02f), Palette.Coral);
            me.Feather(Bone.Tip, new(.16f, 1.4f, .12f), new(.28f, 1.78f, .1f), Palette.Rose);
        }),
        ["mortar"] = new((me, _) =>
        {
            me.Shell(Bone.Head, 1.08f, 16, .56f, me.hatColor);
            // The .78 radians turn the board by about 45 degrees, so that a corner points forward.
            // The block ends the turn at once, as the tassel's points below are not relative to
            // the board.
            using (me.At(new(0, 1.5f, -.03f), new(-.14f, .78f, 0)))
                me.Box(Bone.Head, default, new(.62f, .045f, .62f), me.hatColor, .015f, Palette.Light(me.hatColor, .15f));
            me.Rod(Bone.Tip, new(.0f, 1.53f, -.03f), new(.34f, 1.5f, .12f), .02f, .016f, me.hatOther, 5);
            me.Rod(Bone.Tip, new(.34f, 1.5f, .12f), new(.35f, 1.3f, .13f), .02f, .045f, me.hatOther, 6);
        }),
        ["hennin"] = new((me, _) =>
        {
            me.Ring(Bone.Head, [new(.35f, .1f), new(.395f, .11f), new(.36f, .2f), new(.04f, .86f), new(0, .87f)], 22, me.hatColor, 16,
                Palette.Light(me.hatColor, .25f));
            // Twelve columns show soft folds, and four are the fewest that keep them: across is
            // then -1, -.5, 0, .5, 1 and fold 1, -1, 1, -1, 1, so both crests and both kinds of
            // edge survive. Three would miss the furrows.
            int columns = me.IsFar ? 4 : 12;
            me.Cloth(Bone.Tip, 4, columns, Palette.Dark(me.hatOther, .2f), (row, column) =>
            {
                // Cloth counts rows as lines of points but columns as gaps between them, so row
                // stops at 3 and column at columns. Hence down is 1 at row 0, the hem, and 0 at
                // row 3, the tip of the cone. The divisor 3 must change with the row count.
                float across = column * 2f / columns - 1, down = 1 - row / 3f, fold = MathF.Cos(across * MathF.PI * 2);
                // The veil widens from .03 to .23 either side on its way down, and its hem hangs
                // lower at the edges, 1.06, than in the middle, 1.2.
                float wide = .03f + .2f * down, high = float.Lerp(1.92f, 1.2f - .14f * MathF.Abs(across), down);
                return (new(-across * wide, high, -.36f - (.28f + .04f * fold) * down), Palette.Light(me.hatOther, .2f + .2f * fold));
            });
        }),
        ["leaf"] = new((me, _) =>
        {
            me.Shell(Bone.Head, 1.12f, 20, .5f, Palette.Dark(me.hatColor, .12f), me.hatColor);
            for (int i = 0; i < 5; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 5);
                me.Rod(Bone.Head, new(sin * .34f, 1.24f, cos * .32f - .04f), new(sin * .5f, 1.13f, cos * .47f - .06f), .11f, .015f,
                    i % 2 == 0 ? me.hatColor : Palette.Light(me.hatColor, .16f), 7);
            }

            me.Rod(Bone.Head, new(0, 1.47f, -.06f), new(.07f, 1.66f, -.1f), .035f, .025f, me.hatOther, 6);
        }),
        ["mushroom"] = new((me, _) =>
        {
            me.Crown(Bone.Head, [new(.3f, .1f), new(.53f, .08f), new(.55f, .15f), new(.46f, .34f), new(.26f, .45f), new(0, .48f)], 8,
                Palette.Dark(me.hatColor, .1f), Palette.Light(me.hatColor, .1f));
            me.Dots(me.hatOther);
        }),
        ["beehive"] = new((me, _) =>
        {
            // Four coils .12 apart, each reaching .015 into the next, so no gap shows between
            // them. The square narrows them slowly at first, .4, .378, .312, .202, for the rounded
            // top.
            for (int i = 0; i < 4; i++)
                me.Ring(Bone.Head, [new(.2f, .13f + i * .12f), new(.4f - i * i * .022f, .16f + i * .12f), new(.39f - i * i * .026f, .24f + i * .12f),
                    new(.1f, .265f + i * .12f)], 5, i % 2 == 0 ? me.hatColor : Palette.Light(me.hatColor, .25f));
            me.Oval(Bone.Head, new(0, 1.42f, .365f), new(.075f, .08f, .03f), 0x5A3328, 9, 5);
        }),
        ["bobble"] = new((me, _) =>
        {
            me.Shell(Bone.Head, 1.12f, 20, .5f, me.hatColor, Palette.Light(me.hatColor, .1f));
            me.Ring(Bone.Head, [new(.36f, .05f), new(.42f, .07f), new(.42f, .15f), new(.36f, .17f)], 20, me.hatOther);
            me.Ball(Bone.Tip, new(0, 1.57f, -.13f), .12f, me.hatOther, 10, 7);
        }),
        ["cloud"] = new((me, _) =>
        {
            // Each of the other puffs overlaps the first and largest: the second lies about .25
            // from it, with radii that add up to .39. Keep that when moving one, or it will float
            // free.
            foreach ((float x, float y, float z, float r) in ((float, float, float, float)[])[(0, 1.5f, 0, .22f), (.24f, 1.44f, .02f, .17f),
                (-.25f, 1.43f, 0, .18f), (.1f, 1.42f, .2f, .16f), (-.12f, 1.43f, .19f, .15f), (0, 1.43f, -.22f, .18f)])
                me.Ball(Bone.Head, new(x, y, z), r, me.hatColor, 10, 7);
        }),
        ["cheese"] = new((me, _) =>
        {
            const float Low = 1.34f, High = 1.7f, Front = .26f;
            // Corners in order round the wedge, with the vector's Y holding z. The order matters,
            // as each side joins a corner to the next and the remainder brings the fourth side
            // back to corner 0.
            Vector2[] rim = [new(-.46f, Front), new(.46f, Front), new(.03f, -.5f), new(-.03f, -.5f)];
            for (int side = 0; side < rim.Length; side++)
                me.Cloth(Bone.Head, 2, 1, null, (row, column) => Corner((side + column) % rim.Length, row == 0 ? Low : High, me.hatColor));
            // The second row counts backwards, 3 then 2, so that each front corner is joined to
            // the back corner on its own side. Counting forwards would cross the sheet over
            // itself.
            me.Cloth(Bone.Head, 2, 1, null, (row, column) => Corner(row == 0 ? column : 3 - column, High, Palette.Light(me.hatColor, .35f)));
            foreach ((float x, float y, float size) in ((float, float, float)[])[(-.26f, .22f, .07f), (.02f, .11f, .06f), (.25f, .24f, .065f)])
                me.Oval(Bone.Head, new(x, Low + y, Front), new(size, size, .02f), me.hatOther, 8, 4);

            (Vector3 At, uint Color) Corner(int at, float y, uint color) => (new(rim[at].X, y, rim[at].Y), color);
        }),
        ["propeller"] = new((me, _) =>
        {
            me.Shell(Bone.Head, 1.1f, 18, .5f, me.hatColor, Palette.Light(me.hatColor, .1f));
            me.Rod(Bone.Tip, new(0, 1.5f, -.04f), new(0, 1.68f, -.04f), .04f, .04f, Palette.Brass, 6);
            // The blades are .34 long either side of their centres, so they just meet at the
            // shaft. The opposite shifts in z set them slightly askew.
            foreach (int side in Sides)
                me.Oval(Bone.Tip, new(side * .34f, 1.7f, -.04f + side * .06f), new(.34f, .035f, .14f), me.hatOther, 10, 4);
        }),
        ["umbrella"] = new((me, _) =>
        {
            const int Panels = 8;
            me.Rod(Bone.Tip, new(0, 1.4f, -.04f), new(0, 1.94f, -.04f), .03f, .03f, Palette.Maple, 6);
            me.Cloth(Bone.Tip, 3, Panels * 2, Palette.Dark(me.hatColor, .3f), (row, column) =>
            {
                // Row 0 is the rim at .73, then .37, then .01, a tiny ring and not a single point.
                // Height falls with the square of the distance: 1.59, 1.79 and 1.86. Two columns
                // to a panel keep the count even, so the last column has the same colour as the
                // first it falls on.
                float far = .01f + (2 - row) * .36f;
                (float sin, float cos) = MathF.SinCos(column * MathF.PI / Panels);
                return (new(sin * far, 1.86f - .5f * far * far, cos * far - .04f), column % 2 == 0 ? me.hatColor : me.hatOther);
            });
        }),
        ["jester"] = new((me, _) =>
        {
            me.Shell(Bone.Head, 1.1f, 18, .5f, me.hatColor);
            foreach (int side in Sides)
            {
                uint color = side > 0 ? me.hatColor : me.hatOther;
                me.Rod(Bone.Tip, new(side * .12f, 1.42f, -.02f), new(side * .42f, 1.6f, -.04f), .17f, .08f, color, 9);
                me.Rod(Bone.Tip, new(side * .42f, 1.6f, -.04f), new(side * .58f, 1.36f, -.02f), .08f, .025f, color, 8);
                me.Ball(Bone.Tip, new(side * .59f, 1.31f, -.02f), .055f, Gilt, 8, 6);
            }
        }),
        ["nightcap"] = new((me, _) => me.Nightcap(me.hatColor)),
        ["halo"] = new((me, _) => me.Halo(.24f), Hair: HairUnder.Free, IsHalo: true),
        ["bow"] = new((me, _) =>
        {
            // The whole bow is shifted .16 to one side. Each loop widens from .04 at the knot to
            // .09, and side also tips one up and the other down.
            foreach (int side in Sides)
                me.Rod(Bone.Head, new(side * .04f + .16f, 1.44f, .12f), new(side * .19f + .16f, 1.48f + side * .05f, .1f), .04f, .09f,
                    me.hatColor, 7);
            me.Ball(Bone.Head, new(.16f, 1.45f, .14f), .05f, Palette.Dark(me.hatColor, .15f), 7, 5);
        }, Hair: HairUnder.Free),
        ["helm"] = new((me, _) =>
        {
            me.Dome(me.metal);
            me.Plume(me.hatColor);
        }, IsHard: true),
        ["horned"] = new((me, _) =>
        {
            me.Dome(me.metal);
            foreach (int side in Sides)
            {
                me.Rod(Bone.Head.Glossy, new(side * .34f, 1.3f, 0), new(side * .53f, 1.42f, 0), .085f, .06f, me.hatColor, 8);
                me.Rod(Bone.Head.Glossy, new(side * .53f, 1.42f, 0), new(side * .56f, 1.66f, .02f), .06f, .012f, Palette.Light(me.hatColor, .3f), 8);
            }
        }, Close: (me, _) =>
        {
            me.Dome(me.metal);
            foreach (int side in Sides)
            {
                me.Bent(Bone.Head.Glossy, me.hatColor, Palette.Light(me.hatColor, .3f), new(side * .33f, 1.3f, 0, .09f),
                    new(side * .5f, 1.36f, 0, .075f), new(side * .6f, 1.52f, .01f, .05f), new(side * .57f, 1.74f, .03f, .008f));
                // A collar over the root of the horn. Its radius of about .1 has to exceed the
                // horn's .09 there, or the trim would be buried.
                me.Bent(Bone.Head.Glossy, me.trim, me.trim, new(side * .36f, 1.305f, 0, .1f), new(side * .4f, 1.315f, 0, .097f));
            }
        }, IsHard: true, HasHorns: true),
        ["winged"] = new((me, _) =>
        {
            me.Dome(me.metal);
            // Three feathers a side. Their roots climb by .05 but their tips by .13, which spreads
            // them into a fan.
            foreach (int side in Sides)
                for (int i = 0; i < 3; i++)
                    me.Rod(Bone.Head, new(side * .38f, 1.18f + i * .05f, -.02f), new(side * (.5f + i * .02f), 1.42f + i * .13f, -.2f - i * .03f),
                        .065f, .02f, i == 1 ? Palette.Light(me.hatColor, .3f) : me.hatColor, 7);
        }, IsHard: true),
        ["barbute"] = new((me, _) =>
        {
            me.Dome(me.metal);
            foreach (int side in Sides) me.Oval(Bone.Head.Glossy, new(side * .3f, .98f, .12f), new(.09f, .17f, .15f), me.metal, 9, 7);
            me.Rod(Bone.Head.Glossy, new(0, 1.3f, .36f), new(0, 1.1f, .385f), .028f, .022f, me.metal, 6);
            me.Plume(me.hatColor);
        }, IsHard: true),
        ["skullcap"] = new((me, _) =>
        {
            me.Shell(Bone.Head.Satin, 1.12f, 18, .53f, Palette.Dark(me.hatColor, .1f), Palette.Light(me.hatColor, .25f));
            me.Ring(Bone.Head.Satin, [new(.36f, .02f), new(.5f, .0f), new(.5f, .035f), new(.38f, .09f)], 14, Palette.Light(me.hatColor, .1f));
        }, IsHard: true),
        ["miner"] = new((me, _) =>
        {
            // Borrows another entry's drawing. The lookup happens when the hat is drawn, by which
            // time the field is set; while the table is being built it is still null. Renaming
            // "skullcap" would compile and then throw here. Passing default will do because that
            // lambda ignores its second argument.
            Hats!["skullcap"].Usual!(me, default);
            me.Oval(Bone.Head.Glowing, new(0, 1.38f, .36f), new(.075f, .085f, .05f), Starlight, 9, 6);
        }, Close: (me, _) =>
        {
            me.Brim(Bone.Head.Satin, .36f, .5f, .05f, me.hatColor, (turn, part) => -.05f * part * part, lean: 14);
            // The high power leaves a thin ridge at turn 0 and half a turn, running over the
            // helmet from front to back: .1 radians off it is down to about .74, and at .3 to .06.
            // Depth is negative here, unlike in the other felted crowns, which reverses the
            // direction of the relief.
            me.Felted(Bone.Head.Satin, 14, [new(.37f, .04f), new(.385f, .12f), new(.36f, .24f), new(.25f, .36f), new(.1f, .41f), new(0, .412f)],
                me.hatColor, (turn, _) => MathF.Pow(MathF.Abs(MathF.Cos(turn)), 60), lean: 14, depth: -.05f);
            me.Rivets(.395f, .085f, 14);
            me.Lamp(me.OnHead(0, 52, .08f));
        }, IsHard: true),
        ["pot"] = new((me, _) =>
        {
            me.Crown(Bone.Head.Glossy, [new(.36f, .08f), new(.42f, .08f), new(.42f, .12f), new(.38f, .13f), new(.372f, .38f), new(.34f, .42f),
                new(0, .425f)], 6, Palette.Dark(me.hatColor, .08f), Palette.Light(me.hatColor, .2f));
            foreach (int side in Sides)
                me.Rod(Bone.Head.Glossy, new(side * .4f, 1.33f, -.08f), new(side * .4f, 1.33f, .12f), .04f, .04f, me.hatOther, 7);
            me.Ball(Bone.Head.Glossy, new(0, 1.57f, -.05f), .05f, me.hatOther, 8, 6);
        }, IsHard: true),
        ["kettle"] = new((me, _) =>
        {
            me.Crown(Bone.Head.Glossy, [new(.36f, .1f), new(.44f, .12f), new(.45f, .24f), new(.36f, .4f), new(.2f, .46f), new(0, .47f)], 4,
                Palette.Dark(me.hatColor, .08f), Palette.Light(me.hatColor, .22f));
            me.Ball(Bone.Head.Glossy, new(0, 1.62f, -.03f), .052f, me.hatOther, 8, 6);
            me.Rod(Bone.Head.Glossy, new(.4f, 1.33f, 0), new(.66f, 1.53f, .02f), .075f, .04f, me.hatColor, 8);
            // Five rods between six joints, neighbours sharing a joint so that the arc is
            // unbroken.
            for (int i = 0; i < 5; i++) me.Rod(Bone.Head.Glossy, Handle(i), Handle(i + 1), .03f, .03f, me.hatOther, 6);

            // from one side of the lid to the other
            static Vector3 Handle(int joint)
            {
                (float sin, float cos) = MathF.SinCos(-1.5f + joint * .6f);
                // The angle runs from -1.5 to 1.5 radians, a little short of a half circle. The
                // ends stand at about x .33 and y 1.49, and the two middle joints at about 1.80.
                return new(sin * .33f, 1.46f + cos * .36f, -.03f);
            }
        }, IsHard: true),
        ["castle"] = new((me, _) =>
        {
            me.Crown(Bone.Head.Satin, [new(.36f, .06f), new(.41f, .07f), new(.385f, .36f), new(.43f, .42f), new(.43f, .47f), new(0, .47f)], 2,
                Palette.Dark(me.hatColor, .1f), Palette.Light(me.hatColor, .12f));
            for (int i = 0; i < 7; i++)
            {
                // Each block is set at radius .37 and turned by the same angle, so its long side
                // follows the rim wherever it stands. The scope closes with each pass, so the
                // turns don't pile up.
                float turn = i * MathF.Tau / 7;
                using Scope scope = me.At(new(MathF.Sin(turn) * .37f, 1.64f, MathF.Cos(turn) * .37f), new(0, turn, 0));
                me.Box(Bone.Head.Satin, default, new(.17f, .13f, .1f), Palette.Light(me.hatColor, .14f), .02f);
            }

            me.Rod(Bone.Tip, new(0, 1.6f, 0), new(0, 2.0f, 0), .02f, .016f, Palette.Oak, 5);
            me.Rod(Bone.Tip, new(.03f, 1.94f, 0), new(.27f, 1.9f, 0), .07f, .012f, me.hatOther, 6);
        }, IsHard: true),
        ["crown"] = new((me, _) => me.Zigzag(me.hatColor, .3f, .24f, 7, .17f), Hair: HairUnder.Ringed, IsClosed: true),
        // before the locks, which are thicker close up
        ["tiara"] = new((me, _) => me.Tiara(lift: 0), Close: (me, _) => me.Tiara(lift: .07f), Hair: HairUnder.Free, IsHard: true),
        // close up, white tips behind other ice would look like scraps of paper
        ["ice"] = new((me, _) => me.Icicles(Palette.White),
            Close: (me, _) => me.Icicles(Palette.Mix(me.hatColor, Palette.Sky, .45f)), Hair: HairUnder.Ringed),
        ["candles"] = new((me, _) =>
        {
            me.Circlet(Bone.Head.Glossy, [new(.31f, .19f), new(.41f, .2f), new(.41f, .25f), new(.31f, .26f)], 6, me.hatOther, isWide: true);
            // Five candles 1.05 radians apart, centred on the front, which leaves a gap of about
            // twice that at the back. The odd ones are .06 taller.
            for (int i = 0; i < 5; i++)
            {
                (float sin, float cos) = MathF.SinCos((i - 2) * 1.05f);
                Vector3 at = new(sin * .35f, 1.37f, cos * .34f - .02f);
                me.Rod(Bone.Head, at, at + new Vector3(0, .17f + i % 2 * .06f, 0), .045f, .042f, me.hatColor, 7, isRound: false);
                // The flame repeats the candle's .06 for odd i and so stays .03 clear of the top
                // in either height. Change the one and the other has to follow.
                me.Rod(Bone.Head.Glowing, at + new Vector3(0, .2f + i % 2 * .06f, 0), at + new Vector3(0, .33f + i % 2 * .06f, 0), .035f, .006f,
                    0xFFD25A, 6);
            }
        }, Hair: HairUnder.Ringed, IsClosed: true),
        ["sun"] = new((me, _) =>
        {
            using Scope scope = me.At(new(0, 1.26f, -.3f), new(MathF.PI / 2, 0, 0));
            // The hoop and rays are laid out flat in x and z, and the quarter turn of the scope
            // stands them upright behind the head. That is why the rays use -cos for z: after the
            // turn it points up.
            me.Hoop(Bone.Head.Glowing, .41f, .47f, me.hatOther);
            for (int i = 0; i < 9; i++)
            {
                (float sin, float cos) = MathF.SinCos((i - 4) * .44f);
                // Nine rays, long and short by turns, beginning and ending with a long one. They
                // spread 1.76 radians either side of the top, so the part behind the neck has
                // none.
                float reach = i % 2 == 0 ? .68f : .59f;
                me.Rod(Bone.Head.Glowing, new(sin * .47f, 0, -cos * .47f), new(sin * reach, .03f, -cos * reach), .06f, .022f,
                    i % 2 == 0 ? me.hatColor : Palette.Light(me.hatColor, .4f), 6);
            }
        }, Hair: HairUnder.Ringed),
    };

    /// <summary>
    /// An unknown kind gives the default instead of throwing, so the caller must check the result.
    /// A null kind still throws, as the dictionary does not accept null keys.
    /// </summary>
    public static Hat? HatOf(string kind) => Hats.GetValueOrDefault(kind);
}
