/*
 * Maps the name of a kind of thing to a Thing: the recipe that builds its mesh, plus settings such
 * as Carry, Blow, Width and Grip. ThingOf is the way in. A recipe gets the person as me and the
 * piece as it, and adds rods, balls, boxes and turned profiles to that person's mesh through the
 * shared parts. Many entries have a second recipe under Close; keys and letter have only that one.
 * Close recipes of things with Carry.Hanging are laid out downwards from the hand along negative
 * y, not along z.
 */
using static Quillmoor.Art.Meshes.MeshKit;

namespace Quillmoor.Art.Figures;

/// <summary>
/// What people hold: weapons and tools, then shields, bows and what else is carried on the left. Things are made along z from the hand with their
/// edge towards y, and then set upright. Whichever hand holds one, it is made on <see cref="Bone.Main"/>.
/// </summary>
internal partial class Person
{
    /// <summary>
    /// One table serves all people, so a recipe must keep nothing between calls and reach the
    /// person only through me. Where a piece brings no colour, the value after ?? stands in. Names
    /// are compared ordinally, so "Sword" does not find "sword".
    /// </summary>
    private static readonly Dictionary<string, Thing> Things = new(StringComparer.Ordinal)
    {
        ["sword"] = new((me, it) => me.Sword(.5f, .088f, it.Color ?? me.Blade)),
        ["bigsword"] = new((me, it) => me.Sword(.72f, .14f, it.Color ?? me.Blade), Carry: Carry.Shouldered),
        ["rapier"] = new((me, it) =>
        {
            // So narrow a blade falls under the lower limit for thickness in Blades: .045 * .24 is
            // .011, and .024 is used. The ridge then stands out further than the edge at .0225,
            // which gives a stiff, almost square blade.
            me.Sword(.68f, .045f, it.Color ?? me.Blade);
            me.Oval(Bone.Main.Glossy, new(0, 0, .07f), new(.075f, .075f, .04f), me.trim, 9, 5);
        }, Blow: Blow.Thrust),
        ["knife"] = new((me, it) => me.Sword(.3f, .1f, it.Color ?? me.Blade), Blow: Blow.Thrust),
        ["axe"] = new((me, it) =>
        {
            me.Shaft(.2f, .6f, Palette.Oak);
            me.AxeHead(.48f, 1, it.Color ?? me.Blade);
        }, Carry: Carry.Shouldered, Width: .12f),
        ["bigaxe"] = new((me, it) =>
        {
            me.Shaft(.26f, .68f, Palette.Oak);
            // The stretch in AxeHead moves the two eyes to y = .025 and -.025. The shaft between
            // them has radius .027 and so covers the place where the heads would otherwise stand
            // apart.
            me.AxeHead(.52f, 1, it.Color ?? me.Blade);
            me.AxeHead(.52f, -1, it.Color ?? me.Blade);
        }, Close: (me, it) =>
        {
            // above all faces
            const float Head = .84f;
            // Shaft and collar both end at Head + .1 = .94, and the bits take their height from
            // Head too, so the whole head can be moved by changing that one number.
            me.Shaft(.3f, Head + .1f, Palette.Oak);
            foreach (int side in Sides) me.Bit(Head, side, it.Color ?? me.Blade);
            me.Rod(Bone.Main.Glossy, new(0, 0, Head - .1f), new(0, 0, Head + .1f), .042f, .042f, me.trim, 14, isRound: false);
        }, Carry: Carry.Planted, Blow: Blow.Pound),
        ["hammer"] = new((me, it) =>
        {
            me.Shaft(.22f, .56f, Palette.Oak);
            // Reaches from .48 to .68 along z, so the shaft's end at .56 is buried in it.
            me.Box(me.Steel, new(0, 0, .58f), new(.2f, .38f, .2f), it.Color ?? Palette.Iron, .035f, Palette.Light(it.Color ?? Palette.Iron, .25f));
            // The bands are .215 across against .2 for the head and so stand out by .0075 all
            // round. Equal sizes would put two surfaces into one plane, where they flicker. Far
            // figures go without.
            if (!me.IsFar) foreach (int side in Sides) me.Box(Bone.Main.Satin, new(0, side * .13f, .58f), new(.215f, .05f, .215f), me.trim, .012f);
        }, Carry: Carry.Shouldered, Width: .12f, Blow: Blow.Pound),
        ["scythe"] = new((me, it) =>
        {
            me.Shaft(.34f, .68f, Palette.Oak);
            uint edge = it.Color ?? me.Blade;
            me.Rod(me.Steel, new(0, .0f, .68f), new(0, .24f, .72f), .05f, .06f, edge, 6);
            // Begins at the point and with the radius .06 at which the rod before it ends, so the
            // two read as one bent blade. Change them together.
            me.Rod(me.Steel, new(0, .24f, .72f), new(0, .5f, .58f), .06f, .01f, Palette.Light(edge, .25f), 6);
        }, Carry: Carry.Planted),
        ["fork"] = new((me, it) =>
        {
            me.Shaft(.3f, .5f, it.Color ?? Palette.Oak);
            // The bar has radius .034 and so starts at .486 along z, which takes in the shaft's
            // end at .5. The outer tines begin exactly at its two ends.
            me.Rod(Bone.Main.Glossy, new(0, -.12f, .52f), new(0, .12f, .52f), .034f, .034f, me.metal, 6);
            for (int i = -1; i <= 1; i++) me.Rod(Bone.Main.Glossy, new(0, i * .12f, .52f), new(0, i * .125f, .82f), .032f, .014f, me.metal, 6);
        }, Carry: Carry.Planted, Blow: Blow.Thrust),
        ["rollingpin"] = new((me, it) =>
        {
            me.Shaft(.07f, .62f, Palette.Walnut);
            me.Rod(Bone.Main, new(0, 0, .14f), new(0, 0, .5f), .085f, .085f, it.Color ?? Palette.Maple, 10, Palette.Sand);
        }, Carry: Carry.Shouldered, Blow: Blow.Pound),
        ["pan"] = new((me, it) =>
        {
            me.Shaft(.1f, .34f, Palette.Oak);
            using Scope scope = me.At(new(0, 0, .54f), new(0, 0, MathF.PI / 2));
            // Profiles are pairs of radius and height, turned around y. The scope lays that axis
            // across the handle, so the pan's flat bottom faces x. The points run out along the
            // bottom, up over the rim and back inside. The rim's radius of .21 reaches down to
            // .33, just over the shaft's end at .34.
            me.Turned(Bone.Main.Satin, [new(0, -.04f), new(.16f, -.04f), new(.21f, .03f), new(.18f, .035f), new(0, -.01f)],
                it.Color ?? Palette.Iron, 16);
        }, Width: .22f, Blow: Blow.Pound),
        ["cleaver"] = new((me, it) =>
        {
            me.Shaft(.08f, .1f, Palette.Walnut);
            me.Box(me.Steel, new(0, .04f, .32f), new(.035f, .24f, .4f), it.Color ?? me.Blade, .012f, Palette.Light(it.Color ?? me.Blade, .2f));
        }),
        ["club"] = new((me, it) => me.Rod(Bone.Main, new(0, 0, -.08f), new(0, 0, .52f), .035f, .115f, it.Color ?? Palette.Oak, 9, Palette.Maple),
            Close: (me, it) =>
        {
            // short enough to stay below an ear
            uint wood = it.Color ?? Palette.Oak;
            // Each point holds x, y, z and, as its fourth number, the radius there.
            me.Bent(Bone.Main, wood, Palette.Maple, new(0, 0, -.1f, .042f), new(0, 0, -.02f, .034f), new(0, 0, .16f, .062f), new(0, 0, .34f, .108f),
                new(0, 0, .41f, .1f));
            // A knot is its height along z and a share of .07 sideways. Its x follows the swelling
            // of the wood: at .2 it is .068 + .11 * .04 = .072, which is also about the radius of
            // the club there, so the knot stays half sunk. New radii above need a new slope here.
            foreach (Vector2 knot in (Vector2[])[new(.2f, .5f), new(.31f, -.5f), new(.38f, .4f)])
                me.Oval(Bone.Main, new(.068f + .11f * (knot.X - .16f), knot.Y * .07f, knot.X), new(.016f, .022f, .022f),
                    Palette.Dark(wood, .35f), 12, 8);
            me.Rod(Bone.Main.Glossy, new(0, 0, .08f), new(0, 0, .115f), .056f, .06f, me.trim, 16, isRound: false);
        }, Carry: Carry.Shouldered, Blow: Blow.Pound),
        ["mace"] = new((me, it) =>
        {
            me.Shaft(.14f, .44f, me.trim);
            me.Ball(me.Steel, new(0, 0, .52f), .115f, it.Color ?? me.metal, 10, 7);
            for (int i = 0; i < 6; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 6);
                // Starts at .09 from the axis, inside the ball of radius .115, so that the foot of
                // the spike is hidden.
                me.Rod(me.Steel, new(sin * .09f, cos * .09f, .52f), new(sin * .19f, cos * .19f, .52f), .04f, .01f, it.Color ?? me.metal, 6);
            }
        }, Close: (me, it) =>
        {
            uint head = it.Color ?? me.metal;
            me.Shaft(.14f, .44f, me.trim);
            Vector3 middle = new(0, 0, .52f);
            me.Rod(Bone.Main.Glossy, new(0, 0, .36f), new(0, 0, .4f), .045f, .045f, me.trim, 14, isRound: false);
            me.Ball(Bone.Main.Glossy, middle, .105f, head, 18, 12);
            // Seven spikes flat around the ball, from -2.16 to 2.16 radians off the top in steps
            // of .72. That leaves the bottom open, where the shaft comes in.
            for (int i = -3; i <= 3; i++) Spike(0, i * .72f);
            foreach (int side in Sides) Spike(.95f, side * .8f);
            Spike(.8f, MathF.PI);

            // towards the viewer, and from the top around the ball
            void Spike(float front, float turn)
            {
                (float sin, float cos) = MathF.SinCos(turn);
                // Normalizing gives all spikes the same length whatever their share towards the
                // viewer. They start at .08, inside the ball of .105, and end at .175.
                Vector3 way = Vector3.Normalize(new(front, sin, cos));
                me.Rod(Bone.Main.Glossy, middle + way * .08f, middle + way * .175f, .036f, .007f, Palette.Light(head, .2f), 12);
            }
        }, Width: .17f, Blow: Blow.Pound),
        ["spear"] = new((me, it) =>
        {
            me.Shaft(.42f, .66f, Palette.Oak);
            me.Blades(.64f, .26f, .12f, it.Color ?? me.Blade);
        }, Carry: Carry.Planted, Blow: Blow.Thrust),
        ["staff"] = new((me, it) =>
        {
            me.Shaft(.36f, .62f, Palette.Oak);
            me.Jewel(.74f, .1f, it.Color);
        }, Carry: Carry.Planted, Blow: Blow.Cast),
        ["crystal"] = new((me, it) =>
        {
            me.Shaft(.36f, .6f, it.Other ?? Palette.Oak);
            uint color = it.Color ?? 0x8FE3FF;
            // The two rods share the height .76 and the radius .1, and both have five sides, so
            // they join into one cut stone: widening from .03 below, then closing to .006 at the
            // tip.
            me.Rod(Bone.Main.Glowing, new(0, 0, .6f), new(0, 0, .76f), .03f, .1f, color, 5, Palette.Light(color, .3f), false);
            me.Rod(Bone.Main.Glowing, new(0, 0, .76f), new(0, 0, .98f), .1f, .006f, Palette.Light(color, .3f), 5, Palette.White, false);
        }, Carry: Carry.Planted),
        ["moon"] = new((me, it) =>
        {
            me.Shaft(.36f, .56f, it.Other ?? me.trim);
            for (int i = 0; i < 6; i++)
            {
                (float sin, float cos) = MathF.SinCos(-2.4f + i * .72f);
                (float nextSin, float nextCos) = MathF.SinCos(-1.68f + i * .72f);
                // Thickness follows half a sine wave over the six pieces, and next is what the
                // following piece starts with, so they join smoothly. The last piece looks past
                // the end of the wave: sin(6.5 / 6 * pi) is -.26, which gives .007, and the Max
                // below lifts it to .012. The angles, too, are one step of .72 apart.
                float wide = .018f + .042f * MathF.Sin((i + .5f) / 6 * MathF.PI), next = .018f + .042f * MathF.Sin((i + 1.5f) / 6 * MathF.PI);
                me.Rod(Bone.Main.Glowing, new(0, cos * .17f, .74f + sin * .17f), new(0, nextCos * .17f, .74f + nextSin * .17f), wide,
                    MathF.Max(.012f, next), it.Color ?? 0xFFE9A0, 7);
            }
        }, Close: (me, it) =>
        {
            me.Shaft(.36f, .56f, it.Other ?? me.trim);
            using Scope scope = me.At(new(0, 0, .74f), new(0, MathF.PI / 2, MathF.PI / 2));
            me.Crescent(Bone.Main.Glowing, .17f, .06f, it.Color ?? 0xFFE9A0);
        }, Carry: Carry.Planted, Blow: Blow.Cast),
        ["branch"] = new((me, it) =>
        {
            me.Shaft(.36f, .5f, Palette.Walnut);
            me.Rod(Bone.Main, new(0, 0, .5f), new(0, .14f, .72f), .034f, .018f, Palette.Walnut, 6);
            me.Rod(Bone.Main, new(0, 0, .5f), new(0, -.1f, .78f), .034f, .018f, Palette.Walnut, 6);
            // The first two tufts sit just past the tips of the twigs; the third fills the fork
            // between them.
            foreach ((float y, float z) in ((float, float)[])[(.15f, .75f), (-.11f, .8f), (.03f, .66f)])
                me.Oval(Bone.Main, new(0, y, z), new(.07f, .085f, .085f), it.Color ?? Palette.Leaf, 8, 6);
        }, Carry: Carry.Planted),
        ["star"] = new((me, it) =>
        {
            me.Shaft(.32f, .56f, it.Other ?? me.trim);
            me.Star(.74f, .09f, .2f, 5, it.Color ?? Starlight);
        }, Carry: Carry.Planted),
        ["sunmace"] = new((me, it) =>
        {
            me.Shaft(.2f, .48f, me.trim);
            // With eight points one ray runs straight down, from .53 to .41, and swallows the
            // shaft's end at .48, where the ray is still about .033 thick against .027. An odd
            // number of points would have no ray there.
            me.Star(.6f, .1f, .19f, 8, it.Color ?? Starlight);
        }, Width: .17f),
        ["wand"] = new((me, it) =>
        {
            me.Shaft(.06f, .3f, Palette.Walnut);
            me.Star(.4f, .045f, .12f, 5, it.Color ?? Starlight);
        }, Width: .12f),
        ["broom"] = new((me, it) =>
        {
            me.Shaft(.36f, .5f, Palette.Oak);
            me.Rod(Bone.Main, new(0, 0, .5f), new(0, 0, .82f), .05f, .13f, it.Color ?? Palette.Sand, 9, isRound: false);
            // Wider than the bristles it binds: they measure about .058 at .53 and .07 at .58, the
            // binding .075 and .08.
            me.Rod(Bone.Main, new(0, 0, .53f), new(0, 0, .58f), .075f, .08f, Palette.Coral, 9, isRound: false);
        }, Carry: Carry.Planted),
        ["bolt"] = new((me, it) =>
        {
            me.Shaft(.3f, .5f, Palette.Iron);
            Vector3[] way = [new(0, -.03f, .5f), new(0, .1f, .66f), new(0, -.06f, .72f), new(0, .07f, .94f)];
            // Four points make three pieces. Only the last runs out into a tip; the others keep
            // nearly full width, so the corners stay closed.
            for (int i = 0; i < 3; i++) me.Rod(Bone.Main.Glowing, way[i], way[i + 1], .045f, i == 2 ? .008f : .04f, it.Color ?? 0xFFE45A, 6);
        }, Carry: Carry.Planted),
        ["ladle"] = new((me, it) =>
        {
            me.Rod(Bone.Main.Glossy, new(0, 0, -.12f), new(0, 0, .5f), .026f, .022f, it.Color ?? me.metal, 6);
            me.Oval(Bone.Main.Glossy, new(0, .03f, .58f), new(.1f, .075f, .1f), it.Color ?? me.metal, 10, 7);
        }, Width: .12f),
        ["lantern"] = new((me, it) =>
        {
            me.Shaft(.3f, .5f, Palette.Oak);
            me.Rod(Bone.Main, new(0, 0, .5f), new(0, .2f, .56f), .026f, .02f, Palette.Oak, 6);
            // Hangs below the end of the arm at y = .22. It reaches from .275 to .485 along z and
            // so dips into both the base, which ends at .29, and the cap, which starts at .47.
            me.Oval(Bone.Main.Glowing, new(0, .22f, .38f), new(.085f, .085f, .105f), it.Color ?? 0xFFD25A, 9, 6);
            me.Rod(Bone.Main.Glossy, new(0, .22f, .47f), new(0, .22f, .54f), .1f, .02f, me.trim, 8, isRound: false);
            me.Rod(Bone.Main.Glossy, new(0, .22f, .25f), new(0, .22f, .29f), .085f, .085f, me.trim, 8, isRound: false);
        }, Close: (me, it) =>
        {
            uint light = it.Color ?? 0xFFD25A;
            me.Turned(Bone.Main.Glossy, [new(0, -.13f), new(.03f, -.125f), new(.095f, -.165f), new(.1f, -.18f), new(.085f, -.18f)], me.trim, 18);
            me.Turned(Bone.Main.Glossy, [new(0, -.39f), new(.1f, -.39f), new(.1f, -.365f), new(.08f, -.35f), new(0, -.35f)], me.trim, 18);
            // Four posts, one for each pairing of side and depth, with both ends sunk into cap and
            // base. They stand .062 * 1.414 = .088 from the axis and are .009 thick, so they just
            // clear the light, which is .078 at its widest.
            foreach (int side in Sides)
                foreach (float depth in (float[])[-1, 1])
                    me.Rod(Bone.Main.Glossy, new(side * .062f, -.36f, depth * .062f), new(side * .062f, -.175f, depth * .062f), .009f, .009f,
                        me.trim, 8);
            foreach (int side in Sides) me.Rod(Bone.Main.Glossy, new(side * .045f, -.01f, 0), new(side * .03f, -.13f, 0), .008f, .008f, me.trim, 8);
            me.Turned(Bone.Main.Glowing, [new(0, -.355f), new(.062f, -.35f), new(.078f, -.27f), new(.062f, -.18f), new(0, -.175f)], light, 18,
                Palette.Light(light, .6f));
        }, Carry: Carry.Hanging, Blow: Blow.Cast),
        ["bell"] = new((me, it) =>
        {
            me.Shaft(.1f, .24f, Palette.Oak);
            using Scope scope = me.At(new(0, 0, .24f), new(MathF.PI / 2, 0, 0));
            // The scope turns the profile's height from y to z, so the bell opens away from the
            // hand: its top sits on the shaft's end at .24 and its lip lies at about .48.
            me.Turned(Bone.Main.Glossy, [new(0, 0), new(.07f, .01f), new(.1f, .12f), new(.17f, .24f), new(.15f, .25f), new(0, .2f)],
                it.Color ?? Palette.Brass, 14);
        }, Close: (me, it) =>
        {
            me.Rod(Bone.Main, new(0, .02f, 0), new(0, -.13f, 0), .02f, .024f, Palette.Walnut, 12);
            uint metal = it.Color ?? Palette.Brass;
            me.Turned(Bone.Main.Glossy, [new(.085f, -.3f), new(.145f, -.325f), new(.15f, -.31f), new(.105f, -.24f), new(.085f, -.17f),
                new(.05f, -.13f), new(0, -.12f)], Palette.Dark(metal, .08f), 22, Palette.Light(metal, .2f));
            // A darker lining for the inside. It keeps within the outer wall, .135 against .145
            // near the lip, or it would show through from outside.
            me.Turned(Bone.Main.Glossy, [new(.05f, -.14f), new(.085f, -.19f), new(.135f, -.318f)], Palette.Dark(metal, .5f), 22,
                Palette.Dark(metal, .3f));
            // Reaches down to -.359, below the lip at -.325, so that it can be seen from the side.
            me.Ball(Bone.Main.Glossy, new(0, -.325f, 0), .034f, Palette.BrassDark, 12, 8);
        }, Carry: Carry.Hanging),
        ["parasol"] = new((me, it) =>
        {
            me.Shaft(.2f, .76f, Palette.Maple);
            using Scope scope = me.At(new(0, 0, .62f), new(MathF.PI / 2, 0, 0));
            me.Turned(Bone.Main, [new(.36f, -.06f), new(.4f, -.07f), new(.26f, .08f), new(0, .16f)], it.Color ?? me.main, 12,
                it.Other ?? Palette.Paper);
        }, Close: (me, it) =>
        {
            // folded, since there are hats enough, and with its tip down, since most of them are wide
            const int Ribs = 8, Rows = 12;
            (uint cloth, uint other) = (it.Color ?? me.main, it.Other ?? Palette.Paper);
            me.Rod(Bone.Main, new(0, .08f, 0), new(0, -.7f, 0), .022f, .016f, Palette.Maple, 12);
            me.Bent(Bone.Main, Palette.Oak, Palette.Oak, new(0, .02f, 0, .024f), new(0, .1f, 0, .025f), new(.045f, .155f, 0, .025f),
                new(.09f, .11f, 0, .024f), new(.09f, .085f, 0, .022f));
            // Colours alternate from panel to panel. Ribs has to stay even, or the last panel and
            // the first would be neighbours of the same colour.
            for (int rib = 0; rib < Ribs; rib++)
            {
                uint color = rib % 2 == 0 ? cloth : other;
                // Asks for Rows + 1 rows so that up covers the whole range from 0 at the tip to 1
                // at the top. At across = 1 a panel has the angle at which the next begins, and
                // the bulge is zero at both edges, so neighbouring panels meet without a seam.
                me.Cloth(Bone.Main, Rows + 1, 6, Palette.Dark(color, .3f), (row, column) =>
                {
                    (float across, float up) = (column / 6f, (float)row / Rows);
                    (float sin, float cos) = MathF.SinCos((rib + across) * MathF.Tau / Ribs);
                    // Draws the cloth in where the band ties it: at up = .72 the width drops to .7
                    // of itself, and it recovers within about .15 to either side. That height is y
                    // = -.62 + .54 * .72 = -.23, where the band is placed below. Move the two
                    // together.
                    float bound = 1 - .3f * MathF.Exp(-MathF.Pow((up - .72f) / .08f, 2));
                    float wide = float.Lerp(.022f, .1f, MathF.Pow(up, .8f)) * bound * (.76f + .34f * MathF.Sin(across * MathF.PI));
                    return (new(sin * wide, -.62f + .54f * up, cos * wide), color);
                });
            }

            me.Turned(Bone.Main.Glossy, new(0, -.23f, 0), [new(.058f, -.016f), new(.068f, -.012f), new(.068f, .012f), new(.058f, .016f)],
                me.trim, 18);
        }, Carry: Carry.Hanging, Blow: Blow.Thrust),
        ["flute"] = new((me, it) => me.Rod(Bone.Main, new(0, 0, -.14f), new(0, 0, .4f), .032f, .026f, it.Color ?? Palette.Maple, 7),
            Close: (me, it) =>
        {
            uint wood = it.Color ?? Palette.Maple;
            me.Rod(Bone.Main, new(0, 0, -.16f), new(0, 0, .42f), .034f, .028f, wood, 14);
            // Holes are only painted on: flat dark ovals half sunk into the wood, whose radius
            // here is about .03, on the side that faces x.
            for (int i = 0; i < 5; i++) me.Oval(Bone.Main, new(.029f, 0, .1f + i * .055f), new(.008f, .013f, .013f), Palette.Dark(wood, .7f), 12, 6);
            foreach (float at in (float[])[-.12f, .06f, .39f])
                me.Rod(Bone.Main.Glossy, new(0, 0, at), new(0, 0, at + .022f), .038f, .038f, me.trim, 14, isRound: false);
        }, Blow: Blow.Cast),
        ["mug"] = new((me, it) =>
        {
            me.Rod(Bone.Main, new(0, .04f, .09f), new(0, .04f, .23f), .085f, .09f, it.Color ?? Palette.Oak, 10, isRound: false);
            me.Oval(Bone.Main, new(0, .04f, .24f), new(.09f, .09f, .04f), Palette.Paper, 9, 5);
        }, Close: (me, it) =>
        {
            uint wood = it.Color ?? Palette.Oak;
            using Scope scope = me.At(new(0, -.15f, -.1f), new(MathF.PI / 2, 0, 0));
            me.Turned(Bone.Main, [new(0, 0), new(.1f, 0), new(.108f, .02f), new(.1f, .1f), new(.104f, .2f), new(.09f, .2f), new(.085f, .17f)],
                Palette.Dark(wood, .1f), 20, Palette.Light(wood, .14f));
            for (int i = 0; i < 10; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 10);
                me.Rod(Bone.Main, new(sin * .103f, .02f, cos * .103f), new(sin * .1f, .18f, cos * .1f), .005f, .005f, Palette.Dark(wood, .4f));
                // The sine of i * 2.3 makes the foam uneven by up to .012 without chance, so the
                // same mug comes out each time it is built.
                me.Ball(Bone.Main, new(sin * .07f, .205f + .012f * MathF.Sin(i * 2.3f), cos * .07f), .04f, 0xFFF3DC, 12, 8);
            }

            me.Ball(Bone.Main, new(.01f, .23f, .01f), .055f, 0xFFF8EA, 14, 9);
            // One blob has run over: at .104 from the axis it hangs on the outside of the wall,
            // below the rim.
            me.Ball(Bone.Main, new(-.06f, .17f, .085f), .028f, 0xFFF3DC, 12, 8);
            foreach (float height in (float[])[.035f, .145f])
                me.Turned(Bone.Main.Glossy, [new(.1f, height), new(.113f, height), new(.113f, height + .026f), new(.1f, height + .026f)],
                    me.trim, 20);
            Vector3[] way = [new(0, .17f, 0), new(0, .185f, .0f), new(0, .1f, 0), new(0, .02f, 0)];
            // The ends of the handle touch the wall at -.1 and its grip stands off at -.16. The
            // scope turns negative z into positive y and shifts by -.15, so the grip comes to y =
            // .01, right at the hand. The scope's offset and these numbers depend on each other.
            for (int i = 0; i < way.Length; i++) way[i] += new Vector3(0, 0, i is 1 or 2 ? -.16f : -.1f);
            for (int i = 0; i < 3; i++) me.Rod(Bone.Main, way[i], way[i + 1], .019f, .019f, wood, 10);
        }, Width: 0),
        ["round"] = new((me, it) => me.RoundShield(.27f, it.Color ?? me.main, it.Other ?? me.trim), IsShield: true),
        ["buckler"] = new((me, it) => me.RoundShield(.19f, it.Color ?? me.main, it.Other ?? me.trim), IsShield: true),
        ["lid"] = new((me, it) =>
        {
            me.RoundShield(.25f, it.Color ?? Palette.Steel, it.Other ?? Palette.Iron);
            // The knob bar of the lid sits on the front: the shield's face peaks at x = .075 +
            // .088 = .163, and the bar's middle lies at .17.
            me.Rod(Bone.Main.Glossy, new(.17f, -.04f, .02f), new(.17f, .1f, .02f), .028f, .028f, Palette.Oak, 7);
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
            me.Box(Bone.Main, default, new(.06f, .84f, .46f), it.Color ?? Palette.Oak, .02f, Palette.Light(it.Color ?? Palette.Oak, .16f));
            // Slightly wider than the door, .47 against .46, and .02 proud of its front, so the
            // iron wraps the wood instead of sharing its surfaces.
            foreach (int side in Sides) me.Box(Bone.Main.Satin, new(.035f, side * .28f, 0), new(.03f, .06f, .47f), Palette.Iron, .01f);
            me.Ball(Bone.Main.Satin, new(.055f, 0, -.15f), .04f, me.trim, 8, 5);
        }, IsShield: true),
        ["barrel"] = new((me, it) =>
        {
            using Scope scope = me.At(new(.14f, .06f, .02f));
            me.Turned(Bone.Main, [new(0, -.3f), new(.17f, -.3f), new(.23f, 0), new(.17f, .3f), new(0, .3f)], it.Color ?? Palette.Oak, 12,
                Palette.Maple);
            // The hoops run from radius .19 to .222, while the staves measure about .19 to .2 at
            // these heights. The inner edge is thus buried in the wood and the outer one stands
            // out.
            foreach (float y in (float[])[-.19f, .15f])
                me.Turned(Bone.Main.Satin, [new(.19f, y), new(.222f, y), new(.222f, y + .045f), new(.19f, y + .045f)], Palette.Iron, 12);
        }, IsShield: true),
        ["bow"] = new((me, it) => me.Bow(.42f, it.Color ?? Palette.Oak, it.Other ?? me.trim),
            Close: (me, it) => me.Longbow(.5f, it.Color ?? Palette.Oak, it.Other ?? me.trim), Carry: Carry.Planted, Blow: Blow.Shoot),
        ["longbow"] = new((me, it) => me.Bow(.56f, it.Color ?? Palette.Oak, it.Other ?? me.trim),
            Close: (me, it) => me.Longbow(.62f, it.Color ?? Palette.Oak, it.Other ?? me.trim), Carry: Carry.Planted, Blow: Blow.Shoot),
        ["harpbow"] = new((me, it) =>
        {
            me.Bow(.44f, it.Color ?? me.trim, it.Other ?? me.trim);
            // Short bars across the bowstring, which runs at y = -.06 between their ends at -.1
            // and -.04.
            for (int i = -1; i <= 1; i++) me.Rod(Bone.Main, new(0, -.1f, i * .12f), new(0, -.04f, i * .12f), .008f, .008f, Palette.White, 4);
        }, Carry: Carry.Planted, Blow: Blow.Shoot),
        ["crossbow"] = new((me, it) =>
        {
            me.Box(Bone.Main, new(0, -.02f, .12f), new(.06f, .08f, .5f), it.Color ?? Palette.Walnut, .015f);
            foreach (int side in Sides) me.Rod(Bone.Main, new(0, 0, .32f), new(side * .26f, 0, .2f), .034f, .022f, me.metal, 6);
            me.Rod(Bone.Main, new(-.26f, 0, .2f), new(.26f, 0, .2f), .007f, .007f, Palette.White, 4);
        }, Close: (me, it) =>
        {
            // its bow to both sides
            using Scope scope = me.At(default, new(0, 0, MathF.PI / 2));
            // Reuses the first recipe, with x turned to y by the scope. The lookup happens when
            // the thing is drawn, after the table has been assigned; while the initializer is
            // still running, Things would be null.
            Things!["crossbow"].Usual!(me, it);
        }, Grip: Matrix4x4.Identity, Width: .32f, Blow: Blow.Shoot),
        ["sling"] = new((me, it) =>
        {
            me.Rod(Bone.Main, default, new(0, 0, .18f), .032f, .032f, it.Color ?? Palette.Oak, 7);
            foreach (int side in Sides) me.Rod(Bone.Main, new(0, 0, .18f), new(0, side * .13f, .38f), .03f, .03f, it.Color ?? Palette.Oak, 7);
            me.Rod(Bone.Main, new(0, -.13f, .37f), new(0, .13f, .37f), .014f, .014f, Palette.Coral, 5);
        }, Grip: Thing.Upright * Matrix4x4.CreateRotationY(MathF.PI / 2), Width: .17f, Blow: Blow.Shoot),
        ["book"] = new((me, it) =>
        {
            me.Box(Bone.Main, new(.04f, 0, .1f), new(.09f, .22f, .28f), it.Color ?? Palette.Coral, .02f);
            // The paper is narrower and thinner than the cover but set .015 higher, so it shows
            // only at the upper end, where it reaches .25 and the cover .24.
            me.Box(Bone.Main, new(.04f, 0, .115f), new(.06f, .2f, .27f), Palette.Paper, .01f);
        }, Close: (me, it) =>
        {
            uint cover = it.Color ?? Palette.Coral;
            me.Box(Bone.Main, new(-.034f, 0, 0), new(.014f, .25f, .33f), cover, .006f);
            me.Box(Bone.Main, new(.034f, 0, 0), new(.014f, .25f, .33f), Palette.Light(cover, .1f), .006f);
            // The spine's radius of .041 equals the distance of the covers' outer faces from the
            // middle: .034 plus half of .014. A thicker book needs all three changed, and the
            // paper as well.
            me.Rod(Bone.Main, new(0, -.122f, -.165f), new(0, -.122f, .165f), .041f, .041f, cover, 12, isRound: false);
            me.Box(Bone.Main, new(0, .004f, 0), new(.056f, .232f, .31f), 0xF3DFB8, .004f);
            foreach (int side in Sides)
                foreach (int end in Sides) me.Box(Bone.Main.Glossy, new(.036f, side * .1f, end * .14f), new(.018f, .05f, .05f), Palette.Brass, .006f);
            me.Oval(Bone.Main.Glossy, new(.042f, 0, .03f), new(.01f, .05f, .05f), Palette.Brass, 16, 8);
        }, Carry: Carry.Hugged),
        ["scroll"] = new((me, it) =>
        {
            me.Rod(Bone.Main, new(0, 0, -.12f), new(0, 0, .26f), .055f, .055f, it.Color ?? Palette.Parch, 9, isRound: false);
        }, Close: (me, it) =>
        {
            uint paper = it.Color ?? Palette.Parch;
            me.Rod(Bone.Main, new(-.12f, 0, 0), new(.12f, 0, 0), .03f, .03f, paper, 14, isRound: false);
            me.Rod(Bone.Main, new(-.14f, 0, 0), new(.14f, 0, 0), .014f, .014f, Palette.Walnut, 10);
            me.Cloth(Bone.Main, 14, 8, Palette.Dark(paper, .2f), (row, column) =>
            {
                // Row 0 is the lower end of the sheet and row 13 the upper, so down goes from 1 to
                // 0. It is a share of the full length of .32.
                float down = 1 - row / 13f;
                return (new(-.108f + .216f * column / 8, -.32f * down, .03f + .03f * MathF.Sin(down * 5)), Palette.Mix(paper, Palette.Paper, down));
            });
            for (int i = 0; i < 5; i++)
            {
                // Here down is a length, not a share, hence the division by .32 to find the same
                // wave as the sheet; .034 instead of .03 keeps the writing just before it. The
                // last line is shorter but starts at the same left edge: -.03 - .045 = -.075.
                float down = .07f + i * .045f;
                (float x, float wide) = i == 4 ? (-.03f, .09f) : (0, .15f);
                me.Box(Bone.Main, new(x, -down, .034f + .03f * MathF.Sin(down / .32f * 5)), new(wide, .009f, .004f), Palette.Plum, 0);
            }

            me.Oval(Bone.Main, new(.065f, -.29f, .008f), new(.026f, .026f, .012f), Palette.Coral, 14, 8);
            me.Rod(Bone.Main, new(-.112f, -.325f, 0), new(.112f, -.325f, 0), .02f, .02f, paper, 14, isRound: false);
        }, Carry: Carry.Hanging),
        ["jar"] = new((me, it) =>
        {
            me.Oval(Bone.Main.Glowing, new(.03f, 0, .14f), new(.105f, .105f, .12f), it.Color ?? 0xFFD25A, 10, 7);
            me.Rod(Bone.Main.Satin, new(.03f, 0, .24f), new(.03f, 0, .3f), .065f, .065f, it.Other ?? Palette.Oak, 9, isRound: false);
        }, Width: 0),
        ["flask"] = new((me, it) =>
        {
            me.Ball(Bone.Main.Glossy, new(.02f, 0, .11f), .1f, it.Color ?? Palette.Leaf, 10, 7);
            me.Rod(Bone.Main.Glossy, new(.02f, 0, .19f), new(.02f, 0, .29f), .035f, .04f, Palette.Paper, 7, isRound: false);
        }, Width: 0),
        ["basket"] = new((me, it) =>
        {
            using Scope scope = me.At(new(.1f, -.17f, .02f));
            me.Turned(Bone.Main, [new(0, 0), new(.13f, 0), new(.18f, .13f), new(.15f, .13f), new(0, .1f)], it.Color ?? Palette.Maple, 11);
            // The middle fruit is shifted along z, -.03, .04, -.03, so that the three do not stand
            // in a row.
            for (int i = 0; i < 3; i++) me.Ball(Bone.Main, new(-.07f + i * .07f, .14f, i % 2 * .07f - .03f), .068f, it.Other ?? Palette.Coral, 8, 6);
        }, Close: (me, it) =>
        {
            uint wicker = it.Color ?? Palette.Maple;
            me.Turned(Bone.Main, new(0, -.36f, 0), [new(0, 0), new(.125f, 0), new(.165f, .12f), new(.178f, .125f), new(.178f, .15f), new(.16f, .15f),
                new(.15f, .1f), new(0, .1f)], Palette.Dark(wicker, .12f), 22, wicker);
            for (int i = 0; i < 16; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 16);
                me.Rod(Bone.Main, new(sin * .128f, -.355f, cos * .128f), new(sin * .166f, -.245f, cos * .166f), .008f, .008f,
                    Palette.Dark(wicker, .3f));
            }

            // Twelve pieces need thirteen points, so Arch is asked for 0 to 12. It runs from rim
            // to rim in a half circle, stretched a little, whose top at i = 6 is y = 0: the basket
            // hangs exactly from the hand.
            for (int i = 0; i < 12; i++)
            {
                (Vector3 from, Vector3 to) = (Arch(i), Arch(i + 1));
                me.Rod(Bone.Main, from, to, .014f, .014f, wicker, 10);
            }

            // Six fruits in a ring and a seventh in the middle, a little higher. For the seventh
            // the angle is a full turn, but its distance of 0 cancels that. Numbers 1 and 4,
            // opposite each other, are honey coloured.
            for (int i = 0; i < 7; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 6);
                float apart = i == 6 ? 0 : .085f;
                me.Ball(Bone.Main, new(sin * apart, i == 6 ? -.2f : -.222f, cos * apart), .058f,
                    i % 3 == 1 ? Palette.Honey : it.Other ?? Palette.Coral, 14, 9);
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
            me.Turned(Bone.Main, [new(0, 0), new(.16f, 0), new(.16f, .1f), new(0, .11f)], it.Color ?? Palette.Rose, 12, Palette.Paper);
            me.Ball(Bone.Main, new(0, .14f, 0), .045f, Palette.Coral, 8, 5);
        }, Carry: Carry.Hugged),
        ["sack"] = new((me, it) =>
        {
            me.Rod(Bone.Main, new(.06f, -.14f, .02f), new(.03f, .03f, .02f), .14f, .05f, it.Color ?? Palette.Sand, 10);
        }, Close: (me, it) =>
        {
            // it has to stand out from the hand before it
            uint cloth = Palette.Light(it.Color ?? Palette.Sand, .5f);
            // Pale cloth would be lost against pale skin, so above .9 in the first component of
            // the skin colour the sack is mixed half with oak instead of being lightened.
            if (Rgb(me.skin).X > .9f) cloth = Palette.Mix(it.Color ?? Palette.Sand, Palette.Oak, .5f);
            using Scope scope = me.At(new(-.07f, 0, -.05f), new(MathF.PI / 2, 0, 0));
            me.Turned(Bone.Main,
                Likeness.Rounded([new(0, -.2f), new(.1f, -.195f), new(.155f, -.12f), new(.158f, -.02f), new(.11f, .08f), new(.045f, .13f),
                new(.04f, .15f), new(.085f, .215f), new(.07f, .22f), new(0, .17f)]), Palette.Dark(cloth, .14f), 22, Palette.Light(cloth, .1f));
            // The cord goes round the narrowest part of the profile, radius .04 to .045 between
            // heights .13 and .15, and hides the pinch.
            me.Turned(Bone.Main, [new(.04f, .122f), new(.056f, .13f), new(.056f, .15f), new(.04f, .158f)], Palette.Coral, 18);
        }, Grip: Matrix4x4.Identity, Carry: Carry.Hugged),
        ["cheese"] = new((me, _) =>
        {
            me.Rod(Bone.Main, new(0, -.06f, .13f), new(0, .1f, .13f), .17f, .17f, Palette.Honey, 5, Palette.Lamp, isRound: false);
            // The holes are flat ovals lying on the upper face at y = .1, set off from each other
            // across the corner.
            foreach (int side in Sides)
                me.Oval(Bone.Main, new(side * .05f, .1f, .13f + side * .04f), new(.035f, .008f, .035f), Palette.BrassDark, 8, 4);
        }, Carry: Carry.Hugged),
        ["bomb"] = new((me, _) =>
        {
            me.Ball(Bone.Main.Glossy, new(-.06f, .04f, .15f), .18f, 0x4A3F6C, 12, 8);
            me.Rod(Bone.Main.Glossy, new(-.06f, .04f, .3f), new(-.1f, .04f, .42f), .045f, .02f, Palette.Sand, 6);
            me.Ball(Bone.Main.Glowing, new(-.11f, .04f, .46f), .05f, Palette.Lamp, 7, 5);
        }, Close: (me, _) =>
        {
            // by its fuse
            const uint Iron = 0x4A3F6C;
            // The fuse passes through the hand at y = 0. Its lower end at -.1 goes into the
            // collar, and its upper end at (.03, .14) is where the spark is lit.
            me.Bent(Bone.Main, Palette.Sand, Palette.Sand, new(0, -.1f, 0, .018f), new(.005f, 0, 0, .018f), new(-.01f, .08f, 0, .018f),
                new(.03f, .14f, 0, .016f));
            me.Rod(Bone.Main.Glossy, new(0, -.13f, 0), new(0, -.07f, 0), .05f, .05f, Palette.Light(Iron, .2f), 16, isRound: false);
            me.Ball(Bone.Main.Glossy, new(0, -.27f, 0), .165f, Iron, 22, 16);
            for (int i = 0; i < 7; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 7);
                Vector3 spark = new(.035f, .165f, 0);
                me.Rod(Bone.Main.Glowing, spark, spark + new Vector3(sin, cos, .2f) * (i % 2 == 0 ? .075f : .055f), .024f, .004f, Palette.Lamp, 8,
                    Palette.Butter);
            }
        }, Carry: Carry.Hanging, HasFuse: true),
        ["dagger"] = new((me, it) =>
        {
            me.Rod(Bone.Main, new(0, 0, -.07f), new(0, 0, .07f), .026f, .026f, Palette.Leather, 7);
            me.Blades(.07f, .3f, .08f, it.Color ?? me.Blade);
        }),
        ["keys"] = new(Close: (me, it) =>
        {
            me.Loop(Bone.Main.Glossy, new(0, -.045f, 0), .062f, .011f, Palette.Steel);
            // The outer two keys swing .42 radians to either side, and the middle one hangs
            // straight. It takes the piece's colour, is the longest and lies .016 nearer along z,
            // so it stays in front of the others.
            foreach ((int way, uint metal) in ((int, uint)[])[(-1, Palette.Iron), (1, Palette.Honey), (0, it.Color ?? Palette.Brass)])
            {
                using Scope scope = me.At(new(way * .022f, -.1f, .012f - .016f * MathF.Abs(way)), new(0, 0, way * .42f));
                float length = way == 0 ? .16f : .14f;
                me.Loop(Bone.Main.Glossy, new(0, -.035f, 0), .034f, .012f, metal);
                me.Rod(Bone.Main.Glossy, new(0, -.07f, 0), new(0, -.07f - length, 0), .013f, .013f, metal, 12);
                // The key ends at -.07 - length, and the teeth are measured upwards from there, so
                // they keep their place at the tip whatever the length.
                foreach (float at in (float[])[.035f, .08f])
                    me.Box(Bone.Main.Glossy, new(.034f, at - .07f - length, 0), new(.05f, .026f, .02f), metal, .005f);
            }
        }, Carry: Carry.Hanging, IsPocketed: true),
        ["letter"] = new(Close: (me, it) =>
        {
            uint paper = it.Color ?? 0xFFF1D6;
            me.Box(Bone.Main, new(.01f, 0, .1f), new(.014f, .3f, .2f), paper, .004f);
            foreach (int side in Sides)
            {
                // The flap's folds lie at x = .02, just before the paper's face at .017, and meet
                // in the middle at z = .09, where the seal covers the joint.
                me.Rod(Bone.Main, new(.02f, side * .14f, .19f), new(.02f, 0, .09f), .005f, .005f, Palette.Dark(paper, .4f));
                me.Rod(Bone.Main, new(.019f, side * .14f, .012f), new(.019f, side * .03f, .1f), .004f, .004f, Palette.Dark(paper, .2f));
            }

            me.Oval(Bone.Main, new(.022f, 0, .09f), new(.012f, .03f, .03f), Palette.Coral, 14, 8);
        }, Width: 0),
    };

    /// <summary>
    /// A kind that is not in the table gives the default value and no exception, so callers have to
    /// allow for nothing being found. The kind itself must not be null, as the dictionary throws on
    /// that.
    /// </summary>
    public static Thing? ThingOf(string kind) => Things.GetValueOrDefault(kind);
}
