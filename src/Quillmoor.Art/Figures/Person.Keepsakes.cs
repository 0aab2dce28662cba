/*
 * Builds the small scenes and objects that a helmet can carry as its crest. An entry's delegate
 * gets the figure and the crest's own settings, whose Color and Other replace the built-in colours
 * when they are set. Perch, Pin and At open a scope with its own local frame; nested scopes add
 * up, and leaving the using ends the frame, so coordinates mean something else inside and outside
 * of it. Shapes here mostly take their mount as an argument rather than from an earlier On.
 * IsGrand makes a crest larger or adds parts to it, and IsFar leaves out details.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>Crests made by hand: tools, toys and what came along from an adventure.</summary>
internal partial class Person
{
    /// <summary>
    /// Names are case-sensitive. An entry may share its name with a hat, as "kettle" does, because
    /// the two tables are separate.
    /// </summary>
    private static readonly Dictionary<string, Crest> Keepsakes = new(StringComparer.Ordinal)
    {
        ["helmet"] = new((me, it) =>
        {
            Hats[me.IsGrand ? "helm" : "skullcap"].Usual!(me, it);
        }),
        ["cards"] = new((me, it) =>
        {
            using Scope scope = me.Perch(0, 44, 1.15f);
            // Each card lies .012 behind the one before it, so the faces of overlapping cards do
            // not fall into one plane and flicker.
            me.Fan(1, 5, 2.1f, i =>
            {
                using Scope layer = me.At(new(0, me.IsGrand ? .17f : .08f, i * -.012f));
                me.Box(Bone.Head, default, new(.15f, .22f, .02f), Palette.Paper, .008f);
                if (!me.IsFar)
                    me.Oval(Bone.Head, new(0, .02f, .01f), new(.036f, .045f, .012f), i % 2 == 0 ? it.Color ?? 0xD8434F : Palette.Ink, 4, 4);
            });
        }),
        ["cogs"] = new((me, it) =>
        {
            // A plain helmet gets the single cog at -50 degrees, a grand one a cog on either side.
            foreach (int side in me.IsGrand ? Sides : [-1])
            {
                using Scope scope = me.Pin(side * 50, 32, 1.45f);
                me.Disc(Bone.Head.Satin, new(0, 0, .03f), .1f, it.Color ?? Palette.Brass);
                me.Disc(Bone.Head.Satin, new(0, 0, .05f), .045f, 0x4A3F6C, .012f);
                // The number of teeth here and in the angle below must agree, or they would not
                // close the circle evenly: 8 teeth stand 45 degrees apart, 6 stand 60.
                for (int i = 0; i < (me.IsFar ? 6 : 8); i++)
                {
                    using Scope tooth = me.At(new(0, 0, .03f), new(0, 0, i * MathF.Tau / (me.IsFar ? 6 : 8)));
                    // Reaches from .085 to .145, so its root is sunk into the disc of .1.
                    me.Box(Bone.Head.Satin, new(0, .115f, 0), new(.05f, .06f, .035f), it.Color ?? Palette.Brass, .008f);
                }
            }
        }),
        ["mountain"] = new((me, it) => me.Mountain(it.Color ?? 0x6F9A4A), Close: (me, it) =>
        {
            uint rock = it.Color ?? 0x6F9A4A;
            // foothills that follow the helmet
            me.Shell(Bone.Head, 1.215f, 4, me.IsGrand ? .7f : .78f, Palette.Dark(rock, .12f), rock, 24, 8);
            // steep, or their feet would come out at the brow
            me.Mountain(rock, foot: .15f, broad: .75f, higher: .035f);
        }),
        ["gable"] = new((me, it) =>
        {
            // A block rather than a using declaration, because the roof below is placed in head
            // coordinates and must not inherit this frame.
            using (me.Pin(0, 20, 1.2f))
            {
                me.Disc(Bone.Head.Glossy, new(0, .05f, .02f), .13f, Palette.Oak, .03f);
                me.Ball(Bone.Head.Glossy, new(0, .11f, .06f), .04f, Gilt, 8, 6);
                me.Loop(Bone.Head.Glossy, new(0, .03f, .07f), .075f, .022f, Gilt);
            }

            if (!me.IsGrand) return;
            uint tiles = it.Color ?? 0xD8434F;
            foreach (int side in Sides)
            {
                using Scope slope = me.At(new(side * .26f, 1.42f, -.02f), new(0, 0, side * -.62f));
                // Half the width is .36; tilted by .62 radians, the inner edge comes to x = .26 -
                // .29 = -.03 and y = 1.42 + .21 = 1.63. The two slopes thus cross slightly in the
                // middle, and the ridge beam at 1.64 covers the joint.
                me.Box(Bone.Head, default, new(.72f, .07f, .62f), tiles, .02f, Palette.Light(tiles, .15f));
                if (!me.IsFar) me.Box(Bone.Head, new(0, -.045f, .29f), new(.7f, .05f, .05f), it.Other ?? Palette.Paper, .012f);
            }

            me.Rod(Bone.Head, new(0, 1.64f, -.34f), new(0, 1.64f, .31f), .05f, .05f, Palette.Walnut, 7);
        }),
        ["papers"] = new((me, it) =>
        {
            using Scope scope = me.Pin(-2, 36, 1);
            // A plain helmet gets the paper rolled up, a grand one gets it spread out between two
            // rollers. The rollers sit at .16 - .17 and .16 + .17, exactly on the edges of the .34
            // high sheet.
            if (!me.IsGrand) me.Rod(Bone.Head, new(-.15f, .03f, .05f), new(.15f, .03f, .05f), .052f, .052f, Palette.Paper, 9, isRound: false);
            else
            {
                me.Box(Bone.Head, new(0, .16f, .03f), new(.42f, .34f, .025f), Palette.Paper, .01f);
                foreach (int end in Sides)
                    me.Rod(Bone.Head, new(-.24f, .16f + end * .17f, .03f), new(.24f, .16f + end * .17f, .03f), .04f, .04f, Gilt, 8, isRound: false);
                if (!me.IsFar)
                    for (int i = 0; i < 3; i++)
                        me.Box(Bone.Head, new(0, .25f - i * .06f, .045f), new(.28f - i % 2 * .08f, .018f, .01f), Palette.Plum, 0);
            }

            // The seal must clear whatever is behind it: the front of the roll is at about .05 +
            // .052 = .102, that of the sheet at .03 + .0125 = .0425.
            me.Disc(Bone.Head.Glossy, new(0, .03f, me.IsGrand ? .055f : .1f), me.IsGrand ? .075f : .06f, it.Color ?? 0xD8434F);
        }),
        ["pencils"] = new((me, _) =>
        {
            foreach (int side in me.IsGrand ? Sides : [1])
            {
                // A pencil starts on the side opposite to its sign and ends on the other, from x =
                // -.3 to .3 for side 1. Two of them therefore cross in the middle.
                Vector3 low = new(side * -.3f, 1.36f, .1f), along = new(side * .6f, .27f, -.1f);
                me.Rod(Bone.Head, low, low + along * .84f, .05f, .05f, side > 0 ? Palette.Honey : Palette.Sky, 6, isRound: false);
                // The sharpened end takes the last 16 percent of the length, beginning at the
                // shaft's full thickness.
                me.Rod(Bone.Head, low + along * .84f, low + along, .05f, .006f, Palette.Sand, 6, Palette.Ink, false);
                me.Ball(Bone.Head, low, .056f, Palette.Rose, 7, 5);
            }

            if (me.IsGrand) using (me.Perch(-6, 46, 1.3f)) me.Apple(0xD8434F);
        }),
        ["boots"] = new((me, it) =>
        {
            foreach (int i in me.OneOrThree)
            {
                using Scope scope = me.Perch(i * 46, 52 - i * i * 12, 1.2f);
                using Scope turned = me.At(default, new(0, .9f, 0));
                // The crest's own colour goes to the middle boot, the one that is there when there
                // is only one.
                uint leather = i == 0 ? it.Color ?? Palette.Leather : i < 0 ? Palette.Coral : Palette.Teal;
                me.Rod(Bone.Head, new(0, .05f, -.03f), new(0, .2f, -.03f), .06f, .07f, leather, 9, isRound: false);
                me.Oval(Bone.Head, new(0, .04f, .04f), new(.065f, .05f, .12f), leather, 9, 6);
                me.Turned(Bone.Head, new(0, .19f, -.03f), [new(.06f, 0), new(.088f, 0), new(.088f, .045f), new(0, .04f)],
                    Palette.Light(leather, .5f), 9);
            }
        }),
        ["arrows"] = new((me, it) =>
        {
            // A plain helmet uses index 0 alone, so the first pair of angles has to look right by
            // itself. The last arm of the switch takes every index from 4 up, so a sixth arrow
            // would land on the fifth.
            for (int i = 0; i < (me.IsGrand ? 5 : 1); i++)
            {
                (float yaw, float pitch) = i switch { 0 => (-8, 34), 1 => (44, 36), 2 => (-56, 38), 3 => (22, 58), _ => (-34, 60) };
                using Scope scope = me.Pin(yaw, pitch, 1.15f);
                using Scope leaning = me.At(default, new(-.75f, i % 2 * .5f - .25f, 0));
                uint feathers = i % 2 == 0 ? it.Color ?? Palette.Lamp : it.Other ?? Palette.Sky;
                me.Rod(Bone.Head, default, new(0, 0, .2f), .026f, .026f, Palette.Sand, 6);
                // The feathers begin at .1, halfway up the shaft, and hide its end at .2.
                me.Rod(Bone.Head, new(0, 0, .1f), new(0, 0, .28f), .05f, .1f, feathers, 5, Palette.Light(feathers, .3f));
            }
        }),
        ["coxcomb"] = new((me, it) =>
        {
            int count = me.IsGrand ? 5 : 3;
            for (int i = 0; i < count; i++)
            {
                // Largest between the second and third lobe: the factors are .85, .95, .95, .85
                // and .75.
                float size = (me.IsGrand ? .2f : .13f) * (1 - .1f * MathF.Abs(i - 1.5f));
                // Takes just the position from the seat and opens no scope, so the lobes stay
                // upright instead of tilting with the curve of the head. Grand ones run from 32 to
                // 100 degrees, over the top and a little down the back.
                Vector3 middle = me.Seat(0, 32 + i * (me.IsGrand ? 17 : 15)).At + new Vector3(0, size * .5f, 0);
                me.Oval(Bone.Head, middle, new(size * .5f, size * 1.1f, size), it.Color ?? Palette.Coral, 9, 7);
            }

            if (!me.IsGrand) return;
            foreach (int side in Sides)
                for (int i = 1; i < 3; i++) using (me.Pin(side * i * 26, 28, 1)) me.Ball(Bone.Head.Glossy, new(0, 0, .03f), .07f, Gilt, 9, 6);
        }),
        ["bridge"] = new((me, it) =>
        {
            uint stone = it.Color ?? 0x9E98CC;
            int stones = me.IsGrand ? 9 : 5;
            for (int i = 0; i < stones; i++)
            {
                // Centred on the middle stone: nine stones go from -1.44 to 1.44 radians, five
                // from -.54 to .54. Turning first and moving up afterwards, in the nested scope,
                // is what bends the row into an arch.
                float turn = (i - (stones - 1) / 2f) * (me.IsGrand ? .36f : .27f);
                using Scope scope = me.At(new(0, 1.16f, .12f), new(0, 0, -turn));
                using Scope placed = me.At(new(0, me.IsGrand ? .47f : .42f, 0));
                // Wide enough to overlap the next stone: the step along the arch is .47 * .36 =
                // .17 against a width of .19, or .42 * .27 = .11 against .125.
                me.Box(Bone.Head, default, new(me.IsGrand ? .19f : .125f, .1f, me.IsGrand ? .24f : .2f),
                    i % 2 == 0 ? stone : Palette.Light(stone, .25f), .02f);
                if (me.IsGrand && i % 2 == 0) me.Box(Bone.Head, new(0, .09f, .08f), new(.12f, .09f, .08f), Palette.Light(stone, .1f), .015f);
            }
        }),
        ["bricks"] = new((me, it) =>
        {
            uint brick = it.Color ?? Palette.Coral;
            using Scope scope = me.Perch(0, 48, 1.3f);
            // Rows alternate between three and four bricks. Half of 2 or 3 is taken as a float, so
            // odd rows shift by half a brick: row 0 starts at x = -.135, row 1 at -.2025.
            for (int row = 0; row < (me.IsGrand ? 3 : 1); row++)
                for (int i = 0; i < 3 + row % 2; i++)
                    me.Box(Bone.Head, new((i - (2 + row % 2) / 2f) * .135f, .04f + row * .085f, 0), new(.125f, .075f, .1f),
                        (i + row) % 2 == 0 ? brick : Palette.Light(brick, .25f), .014f);
            // Two more bricks on top of the third row, above its outer ones, as battlements.
            if (me.IsGrand) foreach (int side in Sides) me.Box(Bone.Head, new(side * .135f, .295f, 0), new(.1f, .07f, .1f), brick, .014f);
        }),
        ["fletches"] = new((me, it) =>
        {
            using Scope scope = me.Perch(0, 78, 1);
            me.Fan(2, 6, me.IsGrand ? 2.5f : .8f, i =>
            {
                float high = me.IsGrand ? .42f : .26f;
                uint color = (i % 3) switch { 0 => it.Color ?? Palette.Paper, 1 => it.Other ?? Palette.Teal, _ => 0xD8434F };
                me.Rod(Bone.Head, new(0, 0, -.02f), new(0, high * .5f, -.02f), .02f, .02f, Palette.Sand, 5);
                // Begins a little below the end of the shaft, .42 against .5 of the height, so
                // that no gap shows.
                me.Rod(Bone.Head, new(0, high * .42f, -.02f), new(0, high, -.02f), .05f, .068f, color, 6, Palette.Light(color, .2f));
            });
        }),
        ["notes"] = new((me, it) =>
        {
            foreach (int i in me.OneOrThree)
                using (me.Perch(i * 42, 54 - i * i * 6, 1.2f)) me.Note(Bone.Head, it.Color ?? 0x3F4E9E);
        }),
        ["target"] = new((me, it) =>
        {
            using Scope scope = me.Pin(-6, 36, 1.6f);
            uint[] rings = [Palette.White, it.Color ?? 0xD8434F, Palette.White, it.Color ?? 0xD8434F];
            // Each disc is .036 smaller and .014 further forward than the one before, as much as
            // it is thick. The list therefore has to run from the outside in.
            for (int i = 0; i < rings.Length; i++) me.Disc(Bone.Head, new(0, .03f, .03f + i * .014f), .145f - i * .036f, rings[i], .014f);
            if (!me.IsGrand) return;
            // Starts at z = .06, behind the face of the innermost disc, so the arrow looks stuck
            // in it.
            me.Rod(Bone.Head, new(0, .03f, .06f), new(.13f, .19f, .2f), .014f, .014f, Palette.Oak, 5);
            me.Rod(Bone.Head, new(.11f, .165f, .178f), new(.17f, .24f, .24f), .04f, .045f, Palette.Sky, 6);
        }),
        ["rockets"] = new((me, it) =>
        {
            foreach (int i in me.OneOrThree)
            {
                uint paper = i == 0 ? it.Color ?? 0xD8434F : i > 0 ? Palette.Sky : Palette.Violet;
                using Scope scope = me.Perch(i * 50, 50 - i * i * 12, 1.25f);
                using Scope leaning = me.At(default, new(0, 0, i == 0 ? -.2f : i * -.5f));
                me.Rod(Bone.Head, new(0, -.03f, 0), new(0, .15f, 0), .07f, .07f, paper, 9, isRound: false);
                // Overlaps the body, which ends at .15, and is wider than it, so the cap stands
                // out all round.
                me.Cone(Bone.Head, new(0, .14f, 0), .1f, .13f, Palette.Paper);
                if (!me.IsFar)
                    me.Turned(Bone.Head, new(0, .05f, 0), [new(.065f, 0), new(.078f, 0), new(.078f, .045f), new(.065f, .045f)], Palette.Lamp, 9);
            }
        }),
        ["kettle"] = new((me, it) =>
        {
            uint copper = it.Color ?? 0xF0913A;
            using Scope scope = me.Perch(-6, 30, 1.5f);
            me.Oval(Bone.Head.Glossy, new(0, .08f, .02f), new(.12f, .1f, .11f), copper, 11, 7, top: Palette.Light(copper, .3f));
            me.Rod(Bone.Head.Glossy, new(.08f, .08f, .04f), new(.2f, .17f, .05f), .04f, .024f, copper, 7);
            me.Ball(Bone.Head.Glossy, new(0, .19f, .02f), .032f, Palette.Ink, 7, 5);
            if (!me.IsFar) me.Loop(Bone.Head.Glossy, new(0, .16f, .02f), .1f, .014f, Palette.Walnut);
            if (!me.IsGrand) return;
            // The cast gives the list a type; a collection expression has none of its own for
            // foreach to go through.
            foreach ((float x, float y, float size) in ((float, float, float)[])[(.23f, .2f, .07f), (.31f, .14f, .09f), (-.2f, .14f, .08f),
                (-.3f, .06f, .1f)])
                me.Ball(Bone.Head, new(x, y, .05f), size, Palette.White, 9, 6);
        }),
        ["rosettes"] = new((me, it) => me.Row(3, 48, 31, i =>
        {
            // On a grand helmet index 0 is blue and the chosen colour goes to index 1. Otherwise
            // index 0 takes the chosen colour itself.
            uint silk = i switch { 0 when me.IsGrand => Palette.Sky, 2 => Palette.Leaf, _ => it.Color ?? 0xD8434F };
            foreach (int side in Sides)
                me.Rod(Bone.Head, new(side * .02f, .04f, .02f), new(side * .065f, -.12f, .03f), .03f, .036f, Palette.Dark(silk, .15f), 5);
            me.Bloom(.115f, silk, Gilt, 8);
        })),
        ["openbook"] = new((me, it) =>
        {
            // Drawn before the scope is opened, since these rings sit on the face in head
            // coordinates and must not tilt or grow with the book.
            if (!me.IsFar) foreach (int side in Sides) me.Loop(Bone.Head, new(side * .12f, 1.48f, .255f), .1f, .018f, Gilt);
            using Scope scope = me.At(new(0, me.IsGrand ? 1.65f : 1.59f, .12f), new(.9f, 0, 0), me.IsGrand ? 1.5f : 1);
            foreach (int side in Sides)
            {
                using Scope half = me.At(new(side * .12f, 0, 0), new(0, 0, side * .25f));
                // Each half is tilted so that its outer edge rises, and the inner edges just meet
                // at the spine: .12 - .13 * cos(.25) is about -.006.
                me.Box(Bone.Head, default, new(.26f, .03f, .24f), it.Color ?? Palette.Coral, .008f);
                me.Box(Bone.Head, new(0, .025f, 0), new(.225f, .035f, .2f), Palette.Paper, .01f);
            }
        }),
        ["reflector"] = new((me, it) =>
        {
            using Scope scope = me.Pin(-4, 34, 1.75f, 1);
            me.Disc(Bone.Head.Satin, new(0, .03f, .04f), .125f, it.Other ?? Palette.Brass, .025f);
            me.Disc(Bone.Head.Glossy, new(0, .03f, .06f), .095f, it.Color ?? Palette.Sky, .014f);
            me.Ball(Bone.Head.Glossy, new(0, .03f, .07f), .026f, Palette.Ink, 7, 5);
        }),
        ["cornette"] = new((me, it) =>
        {
            uint linen = it.Color ?? Palette.White;
            // Scales how far the wings spread and how they rise: their tips are at x = .70 and a
            // middle height of 1.55 when grand, but at .41 and 1.35 when plain, where they droop
            // instead.
            float size = me.IsGrand ? 1 : .2f;
            int columns = me.IsFar ? 2 : 6;
            foreach (int side in Sides)
                me.Cloth(Bone.Head, 4, columns, it.Other ?? 0xE9E4F2, (row, column) =>
                {
                    // Runs from 0 at the middle to 1 at the tip. On the left it runs backwards
                    // over the columns, so that x grows with the column on both sides and the two
                    // cloths keep the same winding.
                    float along = side * (column * 2f / columns - 1) / 2 + .5f, x = (.34f + .36f * size) * along;
                    float middle = 1.4f + along * along * .25f * size - along * .1f, half = .13f + .02f * size - .09f * along;
                    // it stands up over the brow and ends on the crown: further back it would lie there like a lid
                    (float back, float up) = row switch
                    {
                        0 => (0, -half),
                        1 => (.08f, half),
                        2 => (.2f, half + .02f),
                        _ => (.36f - .1f * along, half - .06f * (1 - along)),
                    };
                    // The last part of the cloth, on the crown, is darker, as if in shade.
                    return (new(side * x, middle + up, .34f - along * .36f - back), Palette.Dark(linen, row > 2 ? .16f : 0));
                });
        }),
        ["sleepmask"] = new((me, it) =>
        {
            uint silk = it.Color ?? 0x4A78D6;
            me.Circlet(Bone.Head, [new(.375f, .13f), new(.4f, .14f), new(.398f, .18f), new(.32f, .2f)], 8, silk);
            foreach (int side in Sides)
            {
                using Scope scope = me.Pin(side * 20, 30, 1.15f);
                me.Oval(Bone.Head, new(0, 0, .01f), new(.12f, .085f, .03f), silk, 10, 5, top: Palette.Light(silk, .2f));
                if (!me.IsFar) me.Rod(Bone.Head, new(-.05f, -.015f, .045f), new(.05f, -.015f, .045f), .013f, .013f, Palette.White, 5);
            }

            if (!me.IsGrand) return;
            // The inner scope lifts each star by .12 along the tilted frame of the outer one, so
            // it floats clear of the helmet.
            for (int i = -1; i <= 1; i++)
                using (me.Perch(i * 46, 46 - i * i * 8, 1)) using (me.At(new(0, .12f, 0))) me.FlatStar(Bone.Head.Glowing, .13f, Palette.Lamp);
        }, IsClosed: true),
        ["friends"] = new((me, it) =>
        {
            uint[] coats = [it.Color ?? Palette.Sky, Palette.Leaf, Palette.Lamp];
            for (int i = 0; i < (me.IsGrand ? 3 : 1); i++)
            {
                using Scope scope = me.Perch(i is 0 ? 0 : i is 1 ? -48 : 48, i is 0 ? 48 : 38, 1.2f);
                me.Rod(Bone.Head, new(0, 0, 0), new(0, .13f, 0), .09f, .05f, coats[i], 9);
                // Every second skin tone is used, so three friends need at least five entries in
                // Skin and three in Hair.
                me.Ball(Bone.Head, new(0, .22f, 0), .078f, Palette.Skin[i * 2], 9, 7);
                // As big as the head but a little higher and further back, so it covers the top
                // and leaves the face free.
                me.Ball(Bone.Head, new(0, .25f, -.015f), .078f, Palette.Hair[i], 9, 6);
                me.Peepers(new(0, .22f, .075f), .03f, .014f);
            }
        }),
        ["ship"] = new((me, it) =>
        {
            using Scope scope = me.Perch(0, 30, 1.6f);
            me.Rod(Bone.Head, new(-.13f, .02f, .02f), new(.13f, .02f, .02f), .06f, .06f, Palette.Leather, 8, Palette.Oak);
            foreach (int side in Sides) me.Rod(Bone.Head, new(side * .13f, .03f, .02f), new(side * .2f, .1f, .02f), .045f, .02f, Palette.Oak, 7);
            foreach (int i in me.OneOrThree)
            {
                me.Rod(Bone.Head, new(i * .12f, .04f, .01f), new(i * .12f, .38f - i * i * .08f, .01f), .014f, .012f, Palette.Walnut, 5);
                // The sails are narrower on a grand ship, where the masts stand just .12 apart.
                // The squares lower the outer masts and sails alike on both sides.
                me.Oval(Bone.Head, new(i * .12f, .22f - i * i * .03f, .03f), new(me.IsGrand ? .07f : .1f, .1f - i * i * .02f, .03f),
                    it.Color ?? Palette.Paper, 8, 5);
            }
        }),
        ["turrets"] = new((me, it) =>
        {
            uint roof = it.Color ?? 0xD8434F;
            using (me.Pin(-4, 30, 1.2f))
            {
                me.Oval(Bone.Head, new(0, 0, 0), new(.13f, .16f, .03f), Palette.Lamp, 12, 6);
                // Smaller than the light oval and slightly in front of it, which leaves a frame
                // around the door.
                me.Oval(Bone.Head, new(0, -.01f, .015f), new(.1f, .13f, .03f), Palette.Walnut, 12, 6);
            }

            if (!me.IsGrand) return;
            foreach (int side in Sides)
            {
                Vector3 foot = new(side * .41f, 1.14f, .12f), top = foot + new Vector3(0, .28f, 0);
                // The towers take the colour of the hat, so they look like part of it; the crest's
                // colour goes to their roofs.
                me.Rod(Bone.Head, foot, top, .1f, .12f, me.hatColor, 9, Palette.Light(me.hatColor, .2f), false);
                me.Cone(Bone.Head, top, .17f, .27f, roof, Palette.Light(roof, .25f));
                me.Oval(Bone.Head, foot + new Vector3(0, .16f, .1f), new(.036f, .055f, .02f), Palette.Lamp, 7, 5);
            }
        }),
        ["hats"] = new((me, it) =>
        {
            uint[] felt = [it.Color ?? 0xD8434F, it.Other ?? Palette.Lamp];
            for (int i = 0; i < (me.IsGrand ? 2 : 1); i++)
            {
                using Scope scope = me.At(new(.02f - .05f * i, 1.48f + .2f * i, -.02f), new(-.05f, .5f * i, i == 0 ? .1f : -.14f), .74f - .15f * i);
                me.Turned(Bone.Head, [new(.33f, .02f), new(.34f, .1f), new(.28f, .3f), new(.15f, .37f), new(0, .38f)], felt[i], 14,
                    Palette.Light(felt[i], .15f));
                // The brim starts at .3, inside the crown's lower edge of .33, so the two join
                // without a gap.
                me.Turned(Bone.Head, [new(.3f, 0), new(.56f, .03f), new(.6f, .11f), new(.54f, .08f), new(.3f, .06f)], felt[i], 14, Gilt);
            }

            if (me.IsGrand) using (me.Pin(-8, 32, 1.7f)) me.Bloom(.1f, Palette.Paper, 0xD8434F, 7);
        }),
    };

    /// <summary>
    /// Draws one peak, with a smaller one on either side when grand. The factor broad changes the
    /// place and width of those two but not the middle one: at .75 the left one moves from -.15 to
    /// -.1125 and shrinks from .12 to .09.
    /// </summary>
    private void Mountain(uint rock, float foot = .17f, float broad = 1, float higher = 0)
    {
        using Scope scope = Perch(0, 60, 1.45f);
        Peak(new(0, higher - .06f, -.1f), foot, .3f);
        if (!IsGrand) return;
        Peak(new(-.15f * broad, higher - .08f, -.07f), .12f * broad, .2f);
        Peak(new(.16f * broad, higher - .09f, -.07f), .13f * broad, .24f);

        void Peak(Vector3 at, float wide, float high)
        {
            Rod(Bone.Head, at, at + new Vector3(0, high * .6f, 0), wide, wide * .42f, rock, 8, isRound: false);
            // The snow starts at .58 of the height, just under the top of the rock at .6, and is
            // wider there, .48 against .42, so it hides the edge. It ends at .58 + .42, the full
            // height.
            Cone(Bone.Head, at + new Vector3(0, high * .58f, 0), wide * .48f, high * .42f, Palette.White);
        }
    }

    private void Note(Mount on, uint ink)
    {
        Oval(on, new(-.055f, 0, .045f), new(.08f, .062f, .045f), ink, 9, 6);
        // Stands at x = .01, inside the right edge of the note's head at -.055 + .08 = .025, so
        // the two are joined.
        Rod(on, new(.01f, 0, .045f), new(.01f, .23f, .045f), .024f, .024f, ink, 5);
        Rod(on, new(.01f, .22f, .045f), new(.13f, .13f, .045f), .046f, .026f, ink, 6);
    }
}
