/*
 * Draws what a figure holds in its left hand. The table pairs a name with a Thing: drawing
 * delegates plus settings for how the piece is held, carried and used. A delegate gets the bearer
 * and the piece, takes colours from the piece or else from a fallback, and adds shapes through the
 * bearer's helpers. On chooses bone and finish for the shapes that follow, and At opens a frame
 * that lasts until its scope is disposed, so the order of these calls matters. Several shields go
 * through RoundShield or through Board, which builds on Plate and Back; the plain bows go through
 * Bow.
 */
using System.Numerics;
using Quillmoor.Art.Clips;

namespace Quillmoor.Art.Figures;

/// <summary>Shields, bows and what else is carried on the left.</summary>
internal partial class Person
{
    /// <summary>
    /// The entries are built once for all figures, so a delegate must read whatever differs from me
    /// and it when it runs, and keep nothing between calls. Keys match by exact case. The
    /// initialiser assigns by index, so a second entry under an existing name would replace the
    /// first without an error.
    /// </summary>
    private static readonly Dictionary<string, Thing> LeftHand = new(StringComparer.Ordinal)
    {
        ["round"] = new((me, it) => me.RoundShield(.27f, it.Color ?? me.main, it.Other ?? me.trim), IsShield: true),
        ["buckler"] = new((me, it) => me.RoundShield(.19f, it.Color ?? me.main, it.Other ?? me.trim), IsShield: true),
        ["lid"] = new((me, it) =>
        {
            me.RoundShield(.25f, it.Color ?? Palette.Steel, it.Other ?? Palette.Iron);
            // RoundShield has closed its own frame by now, so these are the hand's coordinates
            // again. The dome peaks at x .075 + .088 = .163, so the handle at .17 lies across the
            // boss, centred on the shield's y of .03.
            me.Rod(new(.17f, -.04f, .02f), new(.17f, .1f, .02f), .028f, .028f, Palette.Oak, 7);
        }, IsShield: true),
        ["kite"] = new((me, it) => me.Board(it, [(0, .34f), (.2f, .3f), (.22f, .05f), (.13f, -.2f), (0, -.38f), (-.13f, -.2f), (-.22f, .05f),
            (-.2f, .3f)]), IsShield: true),
        ["tower"] = new((me, it) => me.Board(it, [(0, .42f), (.24f, .38f), (.25f, 0), (.24f, -.32f), (0, -.36f), (-.24f, -.32f), (-.25f, 0),
            (-.24f, .38f)]), IsShield: true),
        ["heart"] = new((me, it) => me.Board(it, [(0, .2f), (.12f, .29f), (.24f, .2f), (.2f, -.04f), (0, -.3f), (-.2f, -.04f), (-.24f, .2f),
            (-.12f, .29f)]), IsShield: true),
        ["door"] = new((me, it) =>
        {
            using Scope scope = me.At(new(.09f, .08f, .02f));
            me.Box(default, new(.06f, .84f, .46f), it.Color ?? Palette.Oak, .02f, Palette.Light(it.Color ?? Palette.Oak, .16f));
            me.On(Bone.Off, Satin);
            foreach (int side in Sides) me.Box(new(.035f, side * .28f, 0), new(.03f, .06f, .47f), Palette.Iron, .01f);
            me.Ball(new(.055f, 0, -.15f), .04f, me.trim, 8, 5);
        }, IsShield: true),
        ["barrel"] = new((me, it) =>
        {
            using Scope scope = me.At(new(.14f, .06f, .02f));
            me.Turned([new(0, -.3f), new(.17f, -.3f), new(.23f, 0), new(.17f, .3f), new(0, .3f)], it.Color ?? Palette.Oak, 12, Palette.Maple);
            me.On(Bone.Off, Satin);
            // Each hoop starts at radius .19, just inside the staves, and ends at .222, outside
            // them. At y -.19 the wall's radius is .17 + .06 * .11 / .3 = .192, so no gap shows; a
            // new barrel profile needs new hoop radii.
            foreach (float y in (float[])[-.19f, .15f])
                me.Turned([new(.19f, y), new(.222f, y), new(.222f, y + .045f), new(.19f, y + .045f)], Palette.Iron, 12);
        }, IsShield: true),
        ["bow"] = new((me, it) => me.Bow(.42f, it.Color ?? Palette.Oak, it.Other ?? me.trim),
            Close: (me, it) => me.Longbow(.5f, it.Color ?? Palette.Oak, it.Other ?? me.trim), Carry: Carry.Planted, Blow: Blow.Shoot),
        ["longbow"] = new((me, it) => me.Bow(.56f, it.Color ?? Palette.Oak, it.Other ?? me.trim),
            Close: (me, it) => me.Longbow(.62f, it.Color ?? Palette.Oak, it.Other ?? me.trim), Carry: Carry.Planted, Blow: Blow.Shoot),
        ["harpbow"] = new((me, it) =>
        {
            me.Bow(.44f, it.Color ?? me.trim, it.Other ?? me.trim);
            for (int i = -1; i <= 1; i++) me.Rod(new(0, -.1f, i * .12f), new(0, -.04f, i * .12f), .008f, .008f, Palette.White, 4);
        }, Carry: Carry.Planted, Blow: Blow.Shoot),
        ["crossbow"] = new((me, it) =>
        {
            me.Box(new(0, -.02f, .12f), new(.06f, .08f, .5f), it.Color ?? Palette.Walnut, .015f);
            foreach (int side in Sides) me.Rod(new(0, 0, .32f), new(side * .26f, 0, .2f), .034f, .022f, me.metal, 6);
            me.Rod(new(-.26f, 0, .2f), new(.26f, 0, .2f), .007f, .007f, Palette.White, 4);
        }, Close: (me, it) =>
        {
            // its bow to both sides
            using Scope scope = me.At(default, new(0, 0, MathF.PI / 2));
            // The table is read when the delegate runs, not while it is being built, when the
            // field would still be null. Looking the entry up here keeps one set of shapes for
            // both views, so a change to the usual crossbow shows in the turned one too.
            LeftHand!["crossbow"].Usual!(me, it);
        }, Grip: Matrix4x4.Identity, Width: .32f, Blow: Blow.Shoot),
        ["sling"] = new((me, it) =>
        {
            me.Rod(default, new(0, 0, .18f), .032f, .032f, it.Color ?? Palette.Oak, 7);
            foreach (int side in Sides) me.Rod(new(0, 0, .18f), new(0, side * .13f, .38f), .03f, .03f, it.Color ?? Palette.Oak, 7);
            me.Rod(new(0, -.13f, .37f), new(0, .13f, .37f), .014f, .014f, Palette.Coral, 5);
        }, Grip: Thing.Upright * Matrix4x4.CreateRotationY(MathF.PI / 2), Width: .17f, Blow: Blow.Shoot),
        ["book"] = new((me, it) =>
        {
            me.Box(new(.04f, 0, .1f), new(.09f, .22f, .28f), it.Color ?? Palette.Coral, .02f);
            me.Box(new(.04f, 0, .115f), new(.06f, .2f, .27f), Palette.Paper, .01f);
        }, Close: (me, it) =>
        {
            uint cover = it.Color ?? Palette.Coral;
            me.Box(new(-.034f, 0, 0), new(.014f, .25f, .33f), cover, .006f);
            me.Box(new(.034f, 0, 0), new(.014f, .25f, .33f), Palette.Light(cover, .1f), .006f);
            // The spine's radius is the distance to the covers' outer faces, .034 + .014 / 2 =
            // .041, so it runs into both without a step.
            me.Rod(new(0, -.122f, -.165f), new(0, -.122f, .165f), .041f, .041f, cover, 12, isRound: false);
            me.Box(new(0, .004f, 0), new(.056f, .232f, .31f), 0xF3DFB8, .004f);
            me.On(Bone.Off, Glossy);
            foreach (int side in Sides)
                foreach (int end in Sides) me.Box(new(.036f, side * .1f, end * .14f), new(.018f, .05f, .05f), Palette.Brass, .006f);
            me.Oval(new(.042f, 0, .03f), new(.01f, .05f, .05f), Palette.Brass, 16, 8);
        }, Carry: Carry.Hugged),
        ["scroll"] = new((me, it) =>
        {
            me.Rod(new(0, 0, -.12f), new(0, 0, .26f), .055f, .055f, it.Color ?? Palette.Parch, 9, isRound: false);
        }, Close: (me, it) =>
        {
            uint paper = it.Color ?? Palette.Parch;
            me.Rod(new(-.12f, 0, 0), new(.12f, 0, 0), .03f, .03f, paper, 14, isRound: false);
            me.Rod(new(-.14f, 0, 0), new(.14f, 0, 0), .014f, .014f, Palette.Walnut, 10);
            me.Cloth(14, 8, Palette.Dark(paper, .2f), (row, column) =>
            {
                // Row 0 is the bottom edge and row 13 the top, so down goes from 1 to 0. At down 1
                // the wave gives z .03 + .03 * sin 5, about .001, which brings the sheet to the
                // lower roll at z 0.
                float down = 1 - row / 13f;
                return (new(-.108f + .216f * column / 8, -.32f * down, .03f + .03f * MathF.Sin(down * 5)), Palette.Mix(paper, Palette.Paper, down));
            });
            for (int i = 0; i < 5; i++)
            {
                float down = .07f + i * .045f;
                (float x, float wide) = i == 4 ? (-.03f, .09f) : (0, .15f);
                // A line of writing must follow the sheet's wave, so down, here a length, is
                // divided by .32 to get back the sheet's 0 to 1; the extra .004 keeps it in front.
                // The last line is shorter but keeps the left edge: -.03 - .045 = 0 - .075.
                me.Box(new(x, -down, .034f + .03f * MathF.Sin(down / .32f * 5)), new(wide, .009f, .004f), Palette.Plum, 0);
            }

            me.Oval(new(.065f, -.29f, .008f), new(.026f, .026f, .012f), Palette.Coral, 14, 8);
            me.Rod(new(-.112f, -.325f, 0), new(.112f, -.325f, 0), .02f, .02f, paper, 14, isRound: false);
        }, Carry: Carry.Hanging),
        ["jar"] = new((me, it) =>
        {
            me.On(Bone.Off, Glowing);
            me.Oval(new(.03f, 0, .14f), new(.105f, .105f, .12f), it.Color ?? 0xFFD25A, 10, 7);
            me.On(Bone.Off, Satin);
            me.Rod(new(.03f, 0, .24f), new(.03f, 0, .3f), .065f, .065f, it.Other ?? Palette.Oak, 9, isRound: false);
        }, Width: 0),
        ["flask"] = new((me, it) =>
        {
            me.On(Bone.Off, Glossy);
            me.Ball(new(.02f, 0, .11f), .1f, it.Color ?? Palette.Leaf, 10, 7);
            me.Rod(new(.02f, 0, .19f), new(.02f, 0, .29f), .035f, .04f, Palette.Paper, 7, isRound: false);
        }, Width: 0),
        ["basket"] = new((me, it) =>
        {
            using Scope scope = me.At(new(.1f, -.17f, .02f));
            me.Turned([new(0, 0), new(.13f, 0), new(.18f, .13f), new(.15f, .13f), new(0, .1f)], it.Color ?? Palette.Maple, 11);
            for (int i = 0; i < 3; i++) me.Ball(new(-.07f + i * .07f, .14f, i % 2 * .07f - .03f), .068f, it.Other ?? Palette.Coral, 8, 6);
        }, Close: (me, it) =>
        {
            uint wicker = it.Color ?? Palette.Maple;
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
                // Twelve rods join thirteen points, and each starts where the one before it ended.
                // Arch(0) is at x .165 and y -.22, within the rim, Arch(6) at the origin, where
                // the hand is, and Arch(12) at x -.165.
                me.Rod(from, to, .014f, .014f, wicker, 10);
            }

            for (int i = 0; i < 7; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 6);
                float apart = i == 6 ? 0 : .085f;
                // Turns 0 to 5 make a ring of six, 60 degrees apart; turn 6 is the one on top, at
                // the centre and .022 higher. Turns 1 and 4 are always Honey, and it.Other colours
                // just the other five.
                me.Ball(new(sin * apart, i == 6 ? -.2f : -.222f, cos * apart), .058f, i % 3 == 1 ? Palette.Honey : it.Other ?? Palette.Coral, 14, 9);
            }

            static Vector3 Arch(int i)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.PI / 12);
                return new(cos * .165f, -.22f + sin * .22f, 0);
            }
        }, Grip: Matrix4x4.Identity, Carry: Carry.Hanging),
        ["cake"] = new((me, it) =>
        {
            using Scope scope = me.At(new(.03f, 0, .07f), new(MathF.PI / 2, 0, 0));
            me.Turned([new(0, 0), new(.16f, 0), new(.16f, .1f), new(0, .11f)], it.Color ?? Palette.Rose, 12, Palette.Paper);
            me.Ball(new(0, .14f, 0), .045f, Palette.Coral, 8, 5);
        }, Carry: Carry.Hugged),
        ["sack"] = new((me, it) =>
        {
            me.Rod(new(.06f, -.14f, .02f), new(.03f, .03f, .02f), .14f, .05f, it.Color ?? Palette.Sand, 10);
        }, Close: (me, it) =>
        {
            // it has to stand out from the hand before it
            uint cloth = Palette.Light(it.Color ?? Palette.Sand, .5f);
            // Skin whose first component is above .9 would be too close to a lightened cloth, so
            // the colour is worked out anew from the piece, mixed half with Oak, and not from the
            // lightened value.
            if (Rgb(me.skin).X > .9f) cloth = Palette.Mix(it.Color ?? Palette.Sand, Palette.Oak, .5f);
            using Scope scope = me.At(new(-.07f, 0, -.05f), new(MathF.PI / 2, 0, 0));
            me.Turned(Likeness.Rounded([new(0, -.2f), new(.1f, -.195f), new(.155f, -.12f), new(.158f, -.02f), new(.11f, .08f), new(.045f, .13f),
                new(.04f, .15f), new(.085f, .215f), new(.07f, .22f), new(0, .17f)]), Palette.Dark(cloth, .14f), 22, Palette.Light(cloth, .1f));
            me.Turned([new(.04f, .122f), new(.056f, .13f), new(.056f, .15f), new(.04f, .158f)], Palette.Coral, 18);
        }, Grip: Matrix4x4.Identity, Carry: Carry.Hugged),
        ["cheese"] = new((me, _) =>
        {
            me.Rod(new(0, -.06f, .13f), new(0, .1f, .13f), .17f, .17f, Palette.Honey, 5, Palette.Lamp, isRound: false);
            foreach (int side in Sides) me.Oval(new(side * .05f, .1f, .13f + side * .04f), new(.035f, .008f, .035f), Palette.BrassDark, 8, 4);
        }, Carry: Carry.Hugged),
        ["bomb"] = new((me, _) =>
        {
            me.On(Bone.Off, Glossy);
            me.Ball(new(-.06f, .04f, .15f), .18f, 0x4A3F6C, 12, 8);
            me.Rod(new(-.06f, .04f, .3f), new(-.1f, .04f, .42f), .045f, .02f, Palette.Sand, 6);
            me.On(Bone.Off, Glowing);
            me.Ball(new(-.11f, .04f, .46f), .05f, Palette.Lamp, 7, 5);
        }, Close: (me, _) =>
        {
            // by its fuse
            const uint Iron = 0x4A3F6C;
            me.Bent(Palette.Sand, Palette.Sand, new(0, -.1f, 0, .018f), new(.005f, 0, 0, .018f), new(-.01f, .08f, 0, .018f),
                new(.03f, .14f, 0, .016f));
            me.On(Bone.Main, Glossy);
            me.Rod(new(0, -.13f, 0), new(0, -.07f, 0), .05f, .05f, Palette.Light(Iron, .2f), 16, isRound: false);
            me.Ball(new(0, -.27f, 0), .165f, Iron, 22, 16);
            me.On(Bone.Main, Glowing);
            for (int i = 0; i < 7; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 7);
                Vector3 spark = new(.035f, .165f, 0);
                me.Rod(spark, spark + new Vector3(sin, cos, .2f) * (i % 2 == 0 ? .075f : .055f), .024f, .004f, Palette.Lamp, 8, Palette.Butter);
            }
        }, Carry: Carry.Hanging, HasFuse: true),
        ["dagger"] = new((me, it) =>
        {
            me.Rod(new(0, 0, -.07f), new(0, 0, .07f), .026f, .026f, Palette.Leather, 7);
            me.On(Bone.Off, me.Shine);
            me.Blades(.07f, .3f, .08f, it.Color ?? me.Blade);
        }),
        ["keys"] = new(Close: (me, it) =>
        {
            me.On(Bone.Main, Glossy);
            me.Loop(new(0, -.045f, 0), .062f, .011f, Palette.Steel);
            // The two outer keys hang at z -.004 and are tilted by .42 either way, the middle one
            // is straight and in front of them at .012. A colour given with the piece reaches the
            // middle key only.
            foreach ((int way, uint metal) in ((int, uint)[])[(-1, Palette.Iron), (1, Palette.Honey), (0, it.Color ?? Palette.Brass)])
            {
                using Scope scope = me.At(new(way * .022f, -.1f, .012f - .016f * MathF.Abs(way)), new(0, 0, way * .42f));
                float length = way == 0 ? .16f : .14f;
                me.Loop(new(0, -.035f, 0), .034f, .012f, metal);
                me.Rod(new(0, -.07f, 0), new(0, -.07f - length, 0), .013f, .013f, metal, 12);
                // The shaft ends at y -.07 - length, and the teeth are measured up from that tip.
                // For the middle key this gives a tip at -.23 and teeth at -.195 and -.15.
                foreach (float at in (float[])[.035f, .08f]) me.Box(new(.034f, at - .07f - length, 0), new(.05f, .026f, .02f), metal, .005f);
            }
        }, Carry: Carry.Hanging, IsPocketed: true),
        ["letter"] = new(Close: (me, it) =>
        {
            uint paper = it.Color ?? 0xFFF1D6;
            me.Box(new(.01f, 0, .1f), new(.014f, .3f, .2f), paper, .004f);
            foreach (int side in Sides)
            {
                me.Rod(new(.02f, side * .14f, .19f), new(.02f, 0, .09f), .005f, .005f, Palette.Dark(paper, .4f));
                me.Rod(new(.019f, side * .14f, .012f), new(.019f, side * .03f, .1f), .004f, .004f, Palette.Dark(paper, .2f));
            }

            me.Oval(new(.022f, 0, .09f), new(.012f, .03f, .03f), Palette.Coral, 14, 8);
        }, Width: 0),
    };

    /// <summary>
    /// The profiles are given as (radius, height) round y, and the turn by -90 degrees about z
    /// points that height along x, away from the bearer. The caller's frame is back in force on
    /// return.
    /// </summary>
    private void RoundShield(float size, uint color, uint rim)
    {
        On(Bone.Off, Satin);
        using Scope scope = At(new(.075f, .03f, .02f), new(0, 0, -MathF.PI / 2));
        Turned([new(0, 0), new(size, 0), new(size, .035f), new(size * .8f, .055f)], rim, 16);
        Turned([new(size * .8f, .05f), new(size * .4f, .078f), new(0, .088f)], color, 16, Palette.Light(color, .2f));
        On(Bone.Off, Glossy);
        Oval(new(0, .088f, 0), new(size * .26f, .04f, size * .26f), rim, 9, 5);
    }

    /// <summary>A shield of any outline, given from its top with the clock: (along z, along y).</summary>
    private void Board(Piece it, ReadOnlySpan<(float Z, float Y)> outline)
    {
        (uint color, uint rim) = (it.Color ?? main, it.Other ?? trim);
        using Scope scope = At(new(.07f, .05f, .02f));
        // The rim goes down first at full size, then the coloured face at .82 of it and .02
        // further out. At the face's edge the rim's surface is at x .015 + .045 * .18 = .023, so
        // the face at .035 stays in front and the rim shows round it.
        foreach ((float grow, float x, uint shade, float finish) in ((float, float, uint, float)[])[(1, .015f, rim, Satin),
            (.82f, .035f, color, Satin)])
        {
            On(Bone.Off, finish);
            using Scope layer = At(new(x, 0, 0));
            Plate(outline, shade, .045f, grow);
        }

        Back(outline, rim, .01f);
        if (!IsFar)
        {
            // Only a near figure gets the wooden lining and the grip. At .84 of the outline the
            // lining leaves a border of rim, and its x of -.01 puts it nearer to the bearer than
            // the first back at .01, which would otherwise cover it.
            Back(outline, Palette.Oak, -.01f, .84f);
            Box(new(-.03f, .04f, 0), new(.03f, .06f, .3f), Palette.Leather, .01f);
        }

        On(Bone.Off, Glossy);
        Ball(new(.075f, .04f, 0), .05f, rim, 9, 6);
    }

    /// <summary>A plate that bulges towards x.</summary>
    private void Plate(ReadOnlySpan<(float Z, float Y)> outline, uint color, float bulge, float grow = 1)
    {
        // Builds a fan from one raised corner in the middle. The triangles count on Corner handing
        // out consecutive indices, so nothing may add a corner in between. Each edge is joined
        // straight to the middle, so an outline has to be visible from the origin all the way
        // round.
        int middle = Corner(new(bulge, 0, 0), Vector3.UnitX, Palette.Light(color, .22f));
        // The normals are tilted outwards by the unscaled outline, so a plate made smaller by grow
        // is shaded like the full one.
        foreach ((float z, float y) in outline) Corner(new(0, y * grow, z * grow), Vector3.Normalize(new(1, y * 1.2f, z * 1.6f)), color);
        for (int i = 0; i < outline.Length; i++) Triangle(middle, middle + 1 + i, middle + 1 + (i + 1) % outline.Length);
    }

    /// <summary>What the bearer sees of his shield.</summary>
    private void Back(ReadOnlySpan<(float Z, float Y)> outline, uint color, float x, float grow = 1)
    {
        int middle = Corner(new(x - .02f, 0, 0), -Vector3.UnitX, Palette.Oak);
        foreach ((float z, float y) in outline) Corner(new(x, y * grow, z * grow), -Vector3.UnitX, color);
        // The last two corners are swapped against Plate, so the same clockwise outline faces the
        // other way, towards -x.
        for (int i = 0; i < outline.Length; i++) Triangle(middle, middle + 1 + (i + 1) % outline.Length, middle + 1 + i);
    }

    private void Bow(float half, uint wood, uint grip)
    {
        Vector3[] curve = [new(0, -.06f, -half), new(0, .09f, -half * .55f), new(0, .05f, 0), new(0, .09f, half * .55f), new(0, -.06f, half)];
        // The four rods share the curve's points. The outer two taper to .018 at the tips and are
        // wood; the inner two stay .03 thick and take the grip's colour.
        for (int i = 0; i < 4; i++) Rod(curve[i], curve[i + 1], i is 0 ? .018f : .03f, i is 3 ? .018f : .03f, i is 1 or 2 ? grip : wood, 7);
        Rod(curve[0], curve[4], .0075f, .0075f, Palette.White, 4);
    }
}
