/*
 * Holds the recipes for things a portrait has in its hand, and the method that fits one of them to
 * the left hand. DrawToken looks a thing up by its kind, works out how it is held, opens a
 * transform for it and lets Make draw it. Recipes build around the fist at the origin, out of
 * rods, balls, turned profiles and cloth. On sets the mount for the calls after it, so their order
 * decides which parts shine or glow, and a using Scope lasts to the end of its block. Bit and
 * Longbow draw the larger shapes that several calls share.
 */
using System.Numerics;
using Quillmoor.Art.Meshes;
using Quillmoor.Art.Portraits;

namespace Quillmoor.Art.Figures;

/// <summary>What a portrait shows in a hand. Most things are those of the rooms; these are finer, or held in another way.</summary>
internal sealed partial class Person
{
    /// <summary>Made like those in <see cref="Weapons"/>: along z from the fist, broad along y, with their face towards x.</summary>
    private static readonly Dictionary<string, Action<Person, Piece>> Tokens = new(StringComparer.Ordinal)
    {
        ["mug"] = (me, it) =>
        {
            uint wood = it.Color ?? Palette.Oak;
            using Scope scope = me.At(new(0, -.15f, -.1f), new(MathF.PI / 2, 0, 0));
            // Points are radius and height. The profile starts at the middle of the foot, climbs
            // the outer wall to .2 and comes back inside the rim to .17, which gives the lip its
            // thickness; the foam hides where it stops.
            me.Turned([new(0, 0), new(.1f, 0), new(.108f, .02f), new(.1f, .1f), new(.104f, .2f), new(.09f, .2f), new(.085f, .17f)],
                Palette.Dark(wood, .1f), 20, Palette.Light(wood, .14f));
            for (int i = 0; i < 10; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 10);
                me.Rod(new(sin * .103f, .02f, cos * .103f), new(sin * .1f, .18f, cos * .1f), .005f, .005f, Palette.Dark(wood, .4f));
                // Ten heads of foam, 36 degrees apart. The sine of i * 2.3 shifts each by at most
                // .012 up or down, so the foam looks uneven yet comes out the same at each
                // drawing.
                me.Ball(new(sin * .07f, .205f + .012f * MathF.Sin(i * 2.3f), cos * .07f), .04f, 0xFFF3DC, 12, 8);
            }

            me.Ball(new(.01f, .23f, .01f), .055f, 0xFFF8EA, 14, 9);
            me.Ball(new(-.06f, .17f, .085f), .028f, 0xFFF3DC, 12, 8);
            me.On(Bone.Main, Glossy);
            foreach (float height in (float[])[.035f, .145f])
                me.Turned([new(.1f, height), new(.113f, height), new(.113f, height + .026f), new(.1f, height + .026f)], me.trim, 20);
            // Ends the gloss of the two bands, which the wooden handle would otherwise share.
            me.On(Bone.Main);
            Vector3[] way = [new(0, .17f, 0), new(0, .185f, .0f), new(0, .1f, 0), new(0, .02f, 0)];
            // The two middle points stand out to -.16 while the ends stay at -.1, inside the wall,
            // so that no gap shows where the handle joins the mug.
            for (int i = 0; i < way.Length; i++) way[i] += new Vector3(0, 0, i is 1 or 2 ? -.16f : -.1f);
            for (int i = 0; i < 3; i++) me.Rod(way[i], way[i + 1], .019f, .019f, wood, 10);
        },
        ["moon"] = (me, it) =>
        {
            // Drawn before the mount changes, so that the glow is kept for the crescent.
            me.Shaft(.36f, .56f, it.Other ?? me.trim);
            me.On(Bone.Main, Glowing);
            using Scope scope = me.At(new(0, 0, .74f), new(0, MathF.PI / 2, MathF.PI / 2));
            me.Crescent(.17f, .06f, it.Color ?? 0xFFE9A0);
        },
        ["bigaxe"] = (me, it) =>
        {
            // above all faces
            const float Head = .84f;
            // The shaft ends at .94, as does the socket drawn last. That socket has a radius of
            // .042 and hides the inner ends of both bits, which begin only .02 from the axis.
            me.Shaft(.3f, Head + .1f, Palette.Oak);
            me.On(Bone.Main, me.Shine);
            foreach (int side in Sides) me.Bit(Head, side, it.Color ?? me.Blade);
            me.On(Bone.Main, Glossy);
            me.Rod(new(0, 0, Head - .1f), new(0, 0, Head + .1f), .042f, .042f, me.trim, 14, isRound: false);
        },
        // short enough to stay below an ear
        ["club"] = (me, it) =>
        {
            uint wood = it.Color ?? Palette.Oak;
            // The fourth number of each point is the radius there: the club swells from .034 just
            // below the fist to .108 near its top.
            me.Bent(wood, Palette.Maple, new(0, 0, -.1f, .042f), new(0, 0, -.02f, .034f), new(0, 0, .16f, .062f), new(0, 0, .34f, .108f),
                new(0, 0, .41f, .1f));
            // X is the height of a knot and Y its place to the side. Knots move outwards as the
            // club widens: at height .2 the sum gives x = .0724, at .38 it gives .0922.
            foreach (Vector2 knot in (Vector2[])[new(.2f, .5f), new(.31f, -.5f), new(.38f, .4f)])
                me.Oval(new(.068f + .11f * (knot.X - .16f), knot.Y * .07f, knot.X), new(.016f, .022f, .022f), Palette.Dark(wood, .35f), 12, 8);
            me.On(Bone.Main, Glossy);
            me.Rod(new(0, 0, .08f), new(0, 0, .115f), .056f, .06f, me.trim, 16, isRound: false);
        },
        ["mace"] = (me, it) =>
        {
            uint head = it.Color ?? me.metal;
            me.Shaft(.14f, .44f, me.trim);
            me.On(Bone.Main, Glossy);
            Vector3 middle = new(0, 0, .52f);
            me.Rod(new(0, 0, .36f), new(0, 0, .4f), .045f, .045f, me.trim, 14, isRound: false);
            me.Ball(middle, .105f, head, 18, 12);
            // Seven spikes at steps of .72 run from -2.16 to 2.16 around the ball, with 0 at the
            // top. The gap this leaves at the bottom is where the shaft comes in. The three after
            // them lean to the front and fill the face of the ball.
            for (int i = -3; i <= 3; i++) Spike(0, i * .72f);
            foreach (int side in Sides) Spike(.95f, side * .8f);
            Spike(.8f, MathF.PI);

            // towards the viewer, and from the top around the ball
            void Spike(float front, float turn)
            {
                (float sin, float cos) = MathF.SinCos(turn);
                Vector3 way = Vector3.Normalize(new(front, sin, cos));
                // Starts at .08, inside the ball's radius of .105, so that the foot of the spike
                // is buried; .07 of it stands out.
                me.Rod(middle + way * .08f, middle + way * .175f, .036f, .007f, Palette.Light(head, .2f), 12);
            }
        },
        ["lantern"] = (me, it) =>
        {
            uint light = it.Color ?? 0xFFD25A;
            me.On(Bone.Main, Glossy);
            me.Turned([new(0, -.13f), new(.03f, -.125f), new(.095f, -.165f), new(.1f, -.18f), new(.085f, -.18f)], me.trim, 18);
            me.Turned([new(0, -.39f), new(.1f, -.39f), new(.1f, -.365f), new(.08f, -.35f), new(0, -.35f)], me.trim, 18);
            // The four posts stand .088 from the axis, measured across the corner, which clears
            // the light between them: that is .078 at its widest. Their ends reach into the base
            // and the cap.
            foreach (int side in Sides)
                foreach (float depth in (float[])[-1, 1])
                    me.Rod(new(side * .062f, -.36f, depth * .062f), new(side * .062f, -.175f, depth * .062f), .009f, .009f, me.trim, 8);
            foreach (int side in Sides) me.Rod(new(side * .045f, -.01f, 0), new(side * .03f, -.13f, 0), .008f, .008f, me.trim, 8);
            // Comes after all the metal, since whatever is drawn from here on glows.
            me.On(Bone.Main, Glowing);
            me.Turned([new(0, -.355f), new(.062f, -.35f), new(.078f, -.27f), new(.062f, -.18f), new(0, -.175f)], light, 18,
                Palette.Light(light, .6f));
        },
        ["scroll"] = (me, it) =>
        {
            uint paper = it.Color ?? Palette.Parch;
            me.Rod(new(-.12f, 0, 0), new(.12f, 0, 0), .03f, .03f, paper, 14, isRound: false);
            me.Rod(new(-.14f, 0, 0), new(.14f, 0, 0), .014f, .014f, Palette.Walnut, 10);
            me.Cloth(14, 8, Palette.Dark(paper, .2f), (row, column) =>
            {
                // Row 0 is the lower edge, so this runs from 1 at the bottom to 0 at the upper
                // roll. The sheet hangs .32 deep, and its sine makes it curl forwards and back.
                float down = 1 - row / 13f;
                return (new(-.108f + .216f * column / 8, -.32f * down, .03f + .03f * MathF.Sin(down * 5)), Palette.Mix(paper, Palette.Paper, down));
            });
            for (int i = 0; i < 5; i++)
            {
                // A distance here, not a share as in the sheet above. Dividing it by .32 gives
                // that share, so each line of writing follows the same wave, .004 in front of the
                // paper. The last line is shorter, but moved by -.03 so that it begins at x =
                // -.075 like the others.
                float down = .07f + i * .045f;
                (float x, float wide) = i == 4 ? (-.03f, .09f) : (0, .15f);
                me.Box(new(x, -down, .034f + .03f * MathF.Sin(down / .32f * 5)), new(wide, .009f, .004f), Palette.Plum, 0);
            }

            me.Oval(new(.065f, -.29f, .008f), new(.026f, .026f, .012f), Palette.Coral, 14, 8);
            me.Rod(new(-.112f, -.325f, 0), new(.112f, -.325f, 0), .02f, .02f, paper, 14, isRound: false);
        },
        ["keys"] = (me, it) =>
        {
            me.On(Bone.Main, Glossy);
            me.Loop(new(0, -.045f, 0), .062f, .011f, Palette.Steel);
            // The middle key comes with way 0: it hangs straight, is longer and lies .016 further
            // forward than the two that are turned away by .42. It alone takes the color of the
            // piece.
            foreach ((int way, uint metal) in ((int, uint)[])[(-1, Palette.Iron), (1, Palette.Honey), (0, it.Color ?? Palette.Brass)])
            {
                using Scope scope = me.At(new(way * .022f, -.1f, .012f - .016f * MathF.Abs(way)), new(0, 0, way * .42f));
                float length = way == 0 ? .16f : .14f;
                me.Loop(new(0, -.035f, 0), .034f, .012f, metal);
                me.Rod(new(0, -.07f, 0), new(0, -.07f - length, 0), .013f, .013f, metal, 12);
                // Both teeth are measured up from the tip: for the middle key the stem ends at
                // -.23 and they sit at -.195 and -.15. Their inner side begins at x = .009, within
                // the stem.
                foreach (float at in (float[])[.035f, .08f]) me.Box(new(.034f, at - .07f - length, 0), new(.05f, .026f, .02f), metal, .005f);
            }
        },
        ["letter"] = (me, it) =>
        {
            uint paper = it.Color ?? 0xFFF1D6;
            me.Box(new(.01f, 0, .1f), new(.014f, .3f, .2f), paper, .004f);
            foreach (int side in Sides)
            {
                // The sheet's face is at x = .017, so these lines lie half sunk in it. The upper
                // pair falls from the corners to the middle and is darker, as the edge of the
                // flap; the seal covers the point where it meets.
                me.Rod(new(.02f, side * .14f, .19f), new(.02f, 0, .09f), .005f, .005f, Palette.Dark(paper, .4f));
                me.Rod(new(.019f, side * .14f, .012f), new(.019f, side * .03f, .1f), .004f, .004f, Palette.Dark(paper, .2f));
            }

            me.Oval(new(.022f, 0, .09f), new(.012f, .03f, .03f), Palette.Coral, 14, 8);
        },
        ["basket"] = (me, it) =>
        {
            uint wicker = it.Color ?? Palette.Maple;
            // The profile closes at height .1, which makes a floor at y = -.26 for the fruit to
            // lie on.
            me.Turned(new(0, -.36f, 0), [new(0, 0), new(.125f, 0), new(.165f, .12f), new(.178f, .125f), new(.178f, .15f), new(.16f, .15f),
                new(.15f, .1f), new(0, .1f)], Palette.Dark(wicker, .12f), 22, wicker);
            for (int i = 0; i < 16; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 16);
                me.Rod(new(sin * .128f, -.355f, cos * .128f), new(sin * .166f, -.245f, cos * .166f), .008f, .008f, Palette.Dark(wicker, .3f));
            }

            for (int i = 0; i < 12; i++)
            {
                (Vector3 from, Vector3 to) = (Arch(i), Arch(i + 1));
                me.Rod(from, to, .014f, .014f, wicker, 10);
            }

            for (int i = 0; i < 7; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 6);
                // Six fruits make a ring, and the seventh goes in the middle, a little higher, to
                // make a heap. Numbers 1 and 4 are of honey color, opposite each other.
                float apart = i == 6 ? 0 : .085f;
                me.Ball(new(sin * apart, i == 6 ? -.2f : -.222f, cos * apart), .058f, i % 3 == 1 ? Palette.Honey : it.Other ?? Palette.Coral, 14, 9);
            }

            static Vector3 Arch(int i)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.PI / 12);
                // Half an ellipse from rim to rim in 12 steps. At i = 6 the sine is 1 and y is
                // -.22 + .22 = 0, so the top of the handle runs through the fist; other heights
                // here have to keep to that.
                return new(cos * .165f, -.22f + sin * .22f, 0);
            }
        },
        ["bell"] = (me, it) =>
        {
            me.Rod(new(0, .02f, 0), new(0, -.13f, 0), .02f, .024f, Palette.Walnut, 12);
            me.On(Bone.Main, Glossy);
            uint metal = it.Color ?? Palette.Brass;
            me.Turned([new(.085f, -.3f), new(.145f, -.325f), new(.15f, -.31f), new(.105f, -.24f), new(.085f, -.17f), new(.05f, -.13f), new(0, -.12f)],
                Palette.Dark(metal, .08f), 22, Palette.Light(metal, .2f));
            // The dark inside of the mouth, a surface of its own that stays within the wall: .135
            // wide near the lip, where the wall has .145.
            me.Turned([new(.05f, -.14f), new(.085f, -.19f), new(.135f, -.318f)], Palette.Dark(metal, .5f), 22, Palette.Dark(metal, .3f));
            me.Ball(new(0, -.325f, 0), .034f, Palette.BrassDark, 12, 8);
        },
        ["flute"] = (me, it) =>
        {
            uint wood = it.Color ?? Palette.Maple;
            me.Rod(new(0, 0, -.16f), new(0, 0, .42f), .034f, .028f, wood, 14);
            for (int i = 0; i < 5; i++) me.Oval(new(.029f, 0, .1f + i * .055f), new(.008f, .013f, .013f), Palette.Dark(wood, .7f), 12, 6);
            me.On(Bone.Main, Glossy);
            foreach (float at in (float[])[-.12f, .06f, .39f])
                me.Rod(new(0, 0, at), new(0, 0, at + .022f), .038f, .038f, me.trim, 14, isRound: false);
        },
        // folded, since there are hats enough, and with its tip down, since most of them are wide
        ["parasol"] = (me, it) =>
        {
            const int Ribs = 8, Rows = 12;
            (uint cloth, uint other) = (it.Color ?? me.main, it.Other ?? Palette.Paper);
            me.Rod(new(0, .08f, 0), new(0, -.7f, 0), .022f, .016f, Palette.Maple, 12);
            me.Bent(Palette.Oak, Palette.Oak, new(0, .02f, 0, .024f), new(0, .1f, 0, .025f), new(.045f, .155f, 0, .025f), new(.09f, .11f, 0, .024f),
                new(.09f, .085f, 0, .022f));
            for (int rib = 0; rib < Ribs; rib++)
            {
                // Two colors take turns, which closes evenly only while Ribs is an even number:
                // rib 7 then differs from its neighbour, rib 0.
                uint color = rib % 2 == 0 ? cloth : other;
                me.Cloth(Rows + 1, 6, Palette.Dark(color, .3f), (row, column) =>
                {
                    (float across, float up) = (column / 6f, (float)row / Rows);
                    (float sin, float cos) = MathF.SinCos((rib + across) * MathF.Tau / Ribs);
                    // A dip of 30 percent around up = .72, where the strap holds the cloth. That
                    // is y = -.62 + .54 * .72 = -.23, the height of the ring drawn below; move one
                    // and the other has to follow.
                    float bound = 1 - .3f * MathF.Exp(-MathF.Pow((up - .72f) / .08f, 2));
                    // Each rib bulges from .76 of the width at its seams to 1.1 in its middle. At
                    // the strap this gives about .063, which lies within the ring's .058 to .068.
                    float wide = float.Lerp(.022f, .1f, MathF.Pow(up, .8f)) * bound * (.76f + .34f * MathF.Sin(across * MathF.PI));
                    return (new(sin * wide, -.62f + .54f * up, cos * wide), color);
                });
            }

            me.On(Bone.Main, Glossy);
            me.Turned(new(0, -.23f, 0), [new(.058f, -.016f), new(.068f, -.012f), new(.068f, .012f), new(.058f, .016f)], me.trim, 18);
        },
        // by its fuse
        ["bomb"] = (me, _) =>
        {
            const uint Iron = 0x4A3F6C;
            me.Bent(Palette.Sand, Palette.Sand, new(0, -.1f, 0, .018f), new(.005f, 0, 0, .018f), new(-.01f, .08f, 0, .018f),
                new(.03f, .14f, 0, .016f));
            me.On(Bone.Main, Glossy);
            me.Rod(new(0, -.13f, 0), new(0, -.07f, 0), .05f, .05f, Palette.Light(Iron, .2f), 16, isRound: false);
            // The top of the ball is at -.105, inside the collar that spans -.13 to -.07, and the
            // fuse goes up from there through the fist.
            me.Ball(new(0, -.27f, 0), .165f, Iron, 22, 16);
            me.On(Bone.Main, Glowing);
            for (int i = 0; i < 7; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 7);
                Vector3 spark = new(.035f, .165f, 0);
                me.Rod(spark, spark + new Vector3(sin, cos, .2f) * (i % 2 == 0 ? .075f : .055f), .024f, .004f, Palette.Lamp, 8, Palette.Butter);
            }
        },
        ["sack"] = (me, it) =>
        {
            // it has to stand out from the hand before it
            uint cloth = Palette.Light(it.Color ?? Palette.Sand, .5f);
            // The hand lies before the sack, and a very light one would be lost against lightened
            // cloth. This starts again from the plain color, not from the lightened one.
            if (Rgb(me.skin).X > .9f) cloth = Palette.Mix(it.Color ?? Palette.Sand, Palette.Oak, .5f);
            using Scope scope = me.At(new(-.07f, 0, -.05f), new(MathF.PI / 2, 0, 0));
            me.Turned(Rounded([new(0, -.2f), new(.1f, -.195f), new(.155f, -.12f), new(.158f, -.02f), new(.11f, .08f), new(.045f, .13f),
                new(.04f, .15f), new(.085f, .215f), new(.07f, .22f), new(0, .17f)]), Palette.Dark(cloth, .14f), 22, Palette.Light(cloth, .1f));
            me.Turned([new(.04f, .122f), new(.056f, .13f), new(.056f, .15f), new(.04f, .158f)], Palette.Coral, 18);
        },
        ["crossbow"] = (me, it) =>
        {
            // its bow to both sides
            using Scope scope = me.At(default, new(0, 0, MathF.PI / 2));
            // Looked up when the recipe runs and not while this table is being filled, so it
            // doesn't matter which of the static tables is set first.
            LeftHandThings["crossbow"](me, it);
        },
        ["bow"] = (me, it) => me.Longbow(.5f, it.Color ?? Palette.Oak, it.Other ?? me.trim),
        ["longbow"] = (me, it) => me.Longbow(.62f, it.Color ?? Palette.Oak, it.Other ?? me.trim),
        ["book"] = (me, it) =>
        {
            uint cover = it.Color ?? Palette.Coral;
            me.Box(new(-.034f, 0, 0), new(.014f, .25f, .33f), cover, .006f);
            me.Box(new(.034f, 0, 0), new(.014f, .25f, .33f), Palette.Light(cover, .1f), .006f);
            me.Rod(new(0, -.122f, -.165f), new(0, -.122f, .165f), .041f, .041f, cover, 12, isRound: false);
            // The pages reach from -.028 to .028 and the covers begin at .027 on either side, so
            // they overlap by a hair and no slit is left.
            me.Box(new(0, .004f, 0), new(.056f, .232f, .31f), 0xF3DFB8, .004f);
            me.On(Bone.Off, Glossy);
            foreach (int side in Sides)
                foreach (int end in Sides) me.Box(new(.036f, side * .1f, end * .14f), new(.018f, .05f, .05f), Palette.Brass, .006f);
            me.Oval(new(.042f, 0, .03f), new(.01f, .05f, .05f), Palette.Brass, 16, 8);
        },
    };

    /// <summary>One half of an axe's head: forged iron, and a ground edge that curves.</summary>
    private void Bit(float at, int side, uint color)
    {
        const int Rows = 12, Columns = 12;
        const float Ground = .68f;
        // Each face consists of two strips that share the seam at Ground. Their colors don't blend
        // across it, so the ground edge stands out sharply from the forged iron.
        foreach (int face in Sides)
        {
            Part(0, Ground, Palette.Dark(color, .26f), Palette.Dark(color, .08f));
            Part(Ground, 1, Palette.Light(color, .3f), Palette.Light(color, .5f));

            void Part(float from, float to, uint near, uint far) => Cloth(Rows + 1, Columns, null, (row, column) =>
            {
                // seen from its face, columns run to the right
                float across = (float)column / Columns, along = row * 2f / Rows - 1;
                // Runs from 0 at the shaft to 1 at the edge. On the other face, or the other side
                // of the shaft, the same direction would make columns run to the left, so the ends
                // are exchanged.
                float part = side * face > 0 ? float.Lerp(from, to, across) : float.Lerp(to, from, across);
                // The blade is .062 high to either side at the shaft and .187 at its edge. The
                // bulge is full at middle height and nothing at the corners, so the edge reaches
                // .24 in the middle and .19 at its tips.
                float high = .062f + .125f * part * part, bulge = .05f * part * part * (1 - along * along);
                // Both formulas give about .026 at Ground, so the strips meet there. The second
                // falls to 0 at the edge, where the two faces join; change one number and a gap
                // opens.
                float thick = part < Ground ? .034f - .012f * part : .026f * (1 - part) / (1 - Ground);
                return (new(face * thick, side * (.02f + .17f * part + bulge), at + along * high),
                    Palette.Mix(near, far, (part - from) / (to - from)));
            });
        }
    }

    private void Longbow(float half, uint wood, uint grip)
    {
        const int Steps = 24;
        float bulge = -.24f;
        // its string is in front of hair and sleeves, not in them
        using Scope scope = Within(Matrix4x4.CreateRotationZ(.5f));
        for (int i = 0; i < Steps; i++)
        {
            (Vector3 from, Vector3 to) = (At(i), At(i + 1));
            // 0 at the grip and nearly 1 at the tips, taken at the middle of each piece. It makes
            // the wood thinner outwards, and picks leather for the four middle pieces and the
            // grip's color for the last two at each end.
            float near = MathF.Abs(i + .5f - Steps / 2f) / Steps * 2;
            Rod(from, to, .026f - .014f * near, .026f - .014f * near, near < .2f ? Palette.Leather : near > .86f ? grip : wood, 10);
        }

        Rod(At(0), At(Steps), .005f, .005f, Palette.Paper, 6);
        On(Bone.Off, Glossy);
        foreach (int end in Sides) Rod(new(0, 0, end * half * .2f), new(0, 0, end * half * .24f), .031f, .031f, grip, 12);

        // the ends turn away from the archer
        Vector3 At(int i)
        {
            // The middle stays at 0, in the fist, and the ends come to -.24 * .65 = -.156. The
            // sixth power hardly counts near the grip but flattens the curve at the tips.
            float along = i * 2f / Steps - 1, square = along * along;
            return new(0, bulge * (square - .35f * square * square * square), along * half);
        }
    }

    /// <summary>Into the left hand.</summary>
    private void DrawToken(Piece thing, Matrix4x4 hand, float size)
    {
        if (thing.Kind is null) return;
        // Remembered so that the loop at the end changes the bones of this thing alone and leaves
        // the figure drawn before it as it is.
        int first = Vertices.Length;
        Carry carry = Token.CarryOf(thing.Kind);
        bool isHugged = carry == Carry.Hugged;
        Vector3 grip = Vector3.Transform(isHugged ? new(0, .08f, .055f) : new Vector3(0, .082f, .03f), hand);
        // The thing's z axis, in the measures of the body. A hugged thing leans a little from
        // upright whatever the hand does; others follow the hand's x axis, backwards.
        Vector3 up = Vector3.Normalize(isHugged ? new(-.16f, 1, 0) : -new Vector3(hand.M11, hand.M12, hand.M13));
        // The viewer's direction with its share along up taken out, so a thing shows its face as
        // far as its tilt allows. This needs an up that isn't itself along z. For an upright
        // thing, face is z and broad is x.
        Vector3 face = Vector3.Normalize(Vector3.UnitZ - up * up.Z), broad = Vector3.Cross(up, face);
        // The rows say where a recipe's x, y and z go: to face, broad and up. Hanging things
        // aren't turned, so what their recipes draw towards -y hangs straight down however the
        // hand is held.
        Matrix4x4 turn = carry == Carry.Hanging ? Matrix4x4.Identity
            : new(face.X, face.Y, face.Z, 0, broad.X, broad.Y, broad.Z, 0, up.X, up.Y, up.Z, 0, 0, 0, 0, 1);
        using (Within(turn * Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(grip)))
        {
            // Only a start: many recipes change to Bone.Main, which is why the loop below looks
            // for both bones.
            On(Bone.Off);
            // Tokens come first, so a kind that is in several tables gets the finer make of
            // portraits.
            Make(Tokens.ContainsKey(thing.Kind) ? Tokens : Weapons.ContainsKey(thing.Kind) ? Weapons : LeftHandThings, thing);
        }

        // the pose is in its place already
        foreach (ref MeshVertex vertex in Vertices[first..])
            if ((Bone)(int)vertex.Coordinate.X is Bone.Main or Bone.Off) vertex.Coordinate.X = (int)Bone.Torso;
    }
}
