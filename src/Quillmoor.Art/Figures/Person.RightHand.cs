/*
 * Builds the things held in the right hand and puts the contents of both hands into a figure's
 * mesh. DrawHands looks up the main and off pieces by kind and passes each to Hold, which opens a
 * scope at the hand's pivot, runs the recipe and marks the new vertices with the hand. Recipes
 * share a current bone and finish, set by On and used by the shapes after it, so the order of On
 * calls matters. Shaft, Sword, Jewel and Star call On themselves and leave their last finish
 * behind. Blades and Facet build the flat blade corner by corner.
 */
using System.Numerics;
using Quillmoor.Art.Meshes;
using Quillmoor.Art.Clips;

namespace Quillmoor.Art.Figures;

/// <summary>What people hold in the right hand. Things are made along z from the hand with their edge towards y, and then set upright.</summary>
internal partial class Person
{
    /// <summary>
    /// Each entry pairs a recipe with hints on how the thing is carried and swung, and some add a
    /// Close recipe with finer shapes. Null colours fall back to the value beside them. Because
    /// helpers change the finish, a recipe that adds parts after one must call On again if it wants
    /// another.
    /// </summary>
    private static readonly Dictionary<string, Thing> RightHand = new(StringComparer.Ordinal)
    {
        ["sword"] = new((me, it) => me.Sword(.5f, .088f, it.Color ?? me.Blade)),
        ["bigsword"] = new((me, it) => me.Sword(.72f, .14f, it.Color ?? me.Blade), Carry: Carry.Shouldered),
        ["rapier"] = new((me, it) =>
        {
            me.Sword(.68f, .045f, it.Color ?? me.Blade);
            // Sword ends with the finish Shine, which may glow, so the finish is put back to
            // Glossy before the hand guard is added.
            me.On(Bone.Main, Glossy);
            me.Oval(new(0, 0, .07f), new(.075f, .075f, .04f), me.trim, 9, 5);
        }, Blow: Blow.Thrust),
        ["knife"] = new((me, it) => me.Sword(.3f, .1f, it.Color ?? me.Blade), Blow: Blow.Thrust),
        ["axe"] = new((me, it) =>
        {
            me.Shaft(.2f, .6f, Palette.Oak);
            me.On(Bone.Main, me.Shine);
            // The shaft ends at .6, above the head's centre at .48, so the wood shows through on
            // top of the blade.
            me.AxeHead(.48f, 1, it.Color ?? me.Blade);
        }, Carry: Carry.Shouldered, Width: .12f),
        ["bigaxe"] = new((me, it) =>
        {
            me.Shaft(.26f, .68f, Palette.Oak);
            me.On(Bone.Main, me.Shine);
            me.AxeHead(.52f, 1, it.Color ?? me.Blade);
            me.AxeHead(.52f, -1, it.Color ?? me.Blade);
        }, Close: (me, it) =>
        {
            // above all faces
            const float Head = .84f;
            me.Shaft(.3f, Head + .1f, Palette.Oak);
            me.On(Bone.Main, me.Shine);
            foreach (int side in Sides) me.Bit(Head, side, it.Color ?? me.Blade);
            me.On(Bone.Main, Glossy);
            // The collar ends at Head + .1, just where the shaft ends, and is thicker than it,
            // .042 against .027, so it wraps the wood between the two bits.
            me.Rod(new(0, 0, Head - .1f), new(0, 0, Head + .1f), .042f, .042f, me.trim, 14, isRound: false);
        }, Carry: Carry.Planted, Blow: Blow.Pound),
        ["hammer"] = new((me, it) =>
        {
            me.Shaft(.22f, .56f, Palette.Oak);
            me.On(Bone.Main, me.Shine);
            me.Box(new(0, 0, .58f), new(.2f, .38f, .2f), it.Color ?? Palette.Iron, .035f, Palette.Light(it.Color ?? Palette.Iron, .25f));
            me.On(Bone.Main, Satin);
            // The bands are .215 across against the head's .2, so they stand out by .0075 on each
            // face instead of lying in the same plane.
            if (!me.IsFar) foreach (int side in Sides) me.Box(new(0, side * .13f, .58f), new(.215f, .05f, .215f), me.trim, .012f);
        }, Carry: Carry.Shouldered, Width: .12f, Blow: Blow.Pound),
        ["scythe"] = new((me, it) =>
        {
            me.Shaft(.34f, .68f, Palette.Oak);
            me.On(Bone.Main, me.Shine);
            uint edge = it.Color ?? me.Blade;
            me.Rod(new(0, .0f, .68f), new(0, .24f, .72f), .05f, .06f, edge, 6);
            // Continues from the end of the first rod with the same radius, .06, then drops from z
            // .72 to .58 while it narrows, which gives the blade its hook.
            me.Rod(new(0, .24f, .72f), new(0, .5f, .58f), .06f, .01f, Palette.Light(edge, .25f), 6);
        }, Carry: Carry.Planted),
        ["fork"] = new((me, it) =>
        {
            me.Shaft(.3f, .5f, it.Color ?? Palette.Oak);
            me.On(Bone.Main, Glossy);
            me.Rod(new(0, -.12f, .52f), new(0, .12f, .52f), .034f, .034f, me.metal, 6);
            // The tines start on the crossbar at -.12, 0 and .12 and spread only slightly, to
            // .125, by their tips.
            for (int i = -1; i <= 1; i++) me.Rod(new(0, i * .12f, .52f), new(0, i * .125f, .82f), .032f, .014f, me.metal, 6);
        }, Carry: Carry.Planted, Blow: Blow.Thrust),
        ["rollingpin"] = new((me, it) =>
        {
            me.Shaft(.07f, .62f, Palette.Walnut);
            // The roller covers z .14 to .5 of a shaft that runs from -.07 to .62, which leaves a
            // handle free at both ends.
            me.Rod(new(0, 0, .14f), new(0, 0, .5f), .085f, .085f, it.Color ?? Palette.Maple, 10, Palette.Sand);
        }, Carry: Carry.Shouldered, Blow: Blow.Pound),
        ["pan"] = new((me, it) =>
        {
            me.Shaft(.1f, .34f, Palette.Oak);
            me.On(Bone.Main, Satin);
            using Scope scope = me.At(new(0, 0, .54f), new(0, 0, MathF.PI / 2));
            // Turned spins the profile around y, and the quarter turn around z lays that axis
            // along x, so the pan is seen as a disc. Its rim of .21 around z .54 reaches down to
            // .33, just under the shaft's end at .34.
            me.Turned([new(0, -.04f), new(.16f, -.04f), new(.21f, .03f), new(.18f, .035f), new(0, -.01f)], it.Color ?? Palette.Iron, 16);
        }, Width: .22f, Blow: Blow.Pound),
        ["cleaver"] = new((me, it) =>
        {
            me.Shaft(.08f, .1f, Palette.Walnut);
            me.On(Bone.Main, me.Shine);
            // The blade is shifted by .04, so it reaches .16 to one side of the handle and only
            // .08 to the other.
            me.Box(new(0, .04f, .32f), new(.035f, .24f, .4f), it.Color ?? me.Blade, .012f, Palette.Light(it.Color ?? me.Blade, .2f));
        }),
        ["club"] = new((me, it) => me.Rod(new(0, 0, -.08f), new(0, 0, .52f), .035f, .115f,
            it.Color ?? Palette.Oak, 9, Palette.Maple), Close: (me, it) =>
        {
            // short enough to stay below an ear
            uint wood = it.Color ?? Palette.Oak;
            me.Bent(wood, Palette.Maple, new(0, 0, -.1f, .042f), new(0, 0, -.02f, .034f), new(0, 0, .16f, .062f), new(0, 0, .34f, .108f),
                new(0, 0, .41f, .1f));
            // Each knot holds its height in X and its sideways place in Y. The x below grows with
            // height to follow the widening wood: .0724 at height .2 and .0922 at .38. Change the
            // club's radii and this slope must change too.
            foreach (Vector2 knot in (Vector2[])[new(.2f, .5f), new(.31f, -.5f), new(.38f, .4f)])
                me.Oval(new(.068f + .11f * (knot.X - .16f), knot.Y * .07f, knot.X), new(.016f, .022f, .022f), Palette.Dark(wood, .35f), 12, 8);
            me.On(Bone.Main, Glossy);
            me.Rod(new(0, 0, .08f), new(0, 0, .115f), .056f, .06f, me.trim, 16, isRound: false);
        }, Carry: Carry.Shouldered, Blow: Blow.Pound),
        ["mace"] = new((me, it) =>
        {
            me.Shaft(.14f, .44f, me.trim);
            me.On(Bone.Main, me.Shine);
            me.Ball(new(0, 0, .52f), .115f, it.Color ?? me.metal, 10, 7);
            for (int i = 0; i < 6; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 6);
                // The spikes start at .09, inside the ball of radius .115, so their bases are
                // hidden.
                me.Rod(new(sin * .09f, cos * .09f, .52f), new(sin * .19f, cos * .19f, .52f), .04f, .01f,
                    it.Color ?? me.metal, 6);
            }
        }, Close: (me, it) =>
        {
            uint head = it.Color ?? me.metal;
            me.Shaft(.14f, .44f, me.trim);
            me.On(Bone.Main, Glossy);
            Vector3 middle = new(0, 0, .52f);
            me.Rod(new(0, 0, .36f), new(0, 0, .4f), .045f, .045f, me.trim, 14, isRound: false);
            me.Ball(middle, .105f, head, 18, 12);
            // Seven spikes in the plane across the view, from straight up to 2.16 radians on
            // either side. That stops short of straight down, where the shaft enters. The next
            // calls add three that lean to the front.
            for (int i = -3; i <= 3; i++) Spike(0, i * .72f);
            foreach (int side in Sides) Spike(.95f, side * .8f);
            Spike(.8f, MathF.PI);

            // towards the viewer, and from the top around the ball
            void Spike(float front, float turn)
            {
                (float sin, float cos) = MathF.SinCos(turn);
                // Normalizing makes the spikes equally long whatever front is: each runs from .08,
                // inside the ball of .105, to .175 from its middle.
                Vector3 way = Vector3.Normalize(new(front, sin, cos));
                me.Rod(middle + way * .08f, middle + way * .175f, .036f, .007f, Palette.Light(head, .2f), 12);
            }
        }, Width: .17f, Blow: Blow.Pound),
        ["spear"] = new((me, it) =>
        {
            me.Shaft(.42f, .66f, Palette.Oak);
            me.On(Bone.Main, me.Shine);
            // The blade starts at .64, just below the shaft's end at .66, and its tip is at .9.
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
            me.On(Bone.Main, Glowing);
            uint color = it.Color ?? 0x8FE3FF;
            // Both five-sided rods meet at z .76 with radius .1; the lower widens up to there and
            // the upper closes to a point.
            me.Rod(new(0, 0, .6f), new(0, 0, .76f), .03f, .1f, color, 5, Palette.Light(color, .3f), false);
            me.Rod(new(0, 0, .76f), new(0, 0, .98f), .1f, .006f, Palette.Light(color, .3f), 5, Palette.White, false);
        }, Carry: Carry.Planted),
        ["moon"] = new((me, it) =>
        {
            me.Shaft(.36f, .56f, it.Other ?? me.trim);
            me.On(Bone.Main, Glowing);
            // Six short rods form an open ring of radius .17 around z .74, from angle -2.4 to 1.92
            // in steps of .72. Each start equals the end before it, since -1.68 is one step past
            // -2.4. The ring passes the top of the shaft at its lowest point.
            for (int i = 0; i < 6; i++)
            {
                (float sin, float cos) = MathF.SinCos(-2.4f + i * .72f);
                (float nextSin, float nextCos) = MathF.SinCos(-1.68f + i * .72f);
                // The sine makes the ring thin at its ends and thick between them: about .029 at
                // the first rod and up to .059. Next is the following rod's wide, so joints match.
                // Only for the last rod does it fall lower, to about .007, and the floor of .012
                // takes over.
                float wide = .018f + .042f * MathF.Sin((i + .5f) / 6 * MathF.PI), next = .018f + .042f * MathF.Sin((i + 1.5f) / 6 * MathF.PI);
                me.Rod(new(0, cos * .17f, .74f + sin * .17f),
                    new(0, nextCos * .17f, .74f + nextSin * .17f), wide, MathF.Max(.012f, next), it.Color ?? 0xFFE9A0, 7);
            }
        }, Close: (me, it) =>
        {
            me.Shaft(.36f, .56f, it.Other ?? me.trim);
            me.On(Bone.Main, Glowing);
            using Scope scope = me.At(new(0, 0, .74f), new(0, MathF.PI / 2, MathF.PI / 2));
            me.Crescent(.17f, .06f, it.Color ?? 0xFFE9A0);
        }, Carry: Carry.Planted, Blow: Blow.Cast),
        ["branch"] = new((me, it) =>
        {
            me.Shaft(.36f, .5f, Palette.Walnut);
            me.Rod(new(0, 0, .5f), new(0, .14f, .72f), .034f, .018f, Palette.Walnut, 6);
            me.Rod(new(0, 0, .5f), new(0, -.1f, .78f), .034f, .018f, Palette.Walnut, 6);
            foreach ((float y, float z) in ((float, float)[])[(.15f, .75f), (-.11f, .8f), (.03f, .66f)])
                me.Oval(new(0, y, z), new(.07f, .085f, .085f), it.Color ?? Palette.Leaf, 8, 6);
        }, Carry: Carry.Planted),
        ["star"] = new((me, it) =>
        {
            me.Shaft(.32f, .56f, it.Other ?? me.trim);
            me.Star(.74f, .09f, .2f, 5, it.Color ?? Starlight);
        }, Carry: Carry.Planted),
        ["sunmace"] = new((me, it) =>
        {
            me.Shaft(.2f, .48f, me.trim);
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
            me.Rod(new(0, 0, .5f), new(0, 0, .82f), .05f, .13f, it.Color ?? Palette.Sand, 9,
                isRound: false);
            // The binding is wider than the bristles beneath it, which are about .058 at its lower
            // edge and .07 at its upper one, so it shows outside them.
            me.Rod(new(0, 0, .53f), new(0, 0, .58f), .075f, .08f, Palette.Coral, 9, isRound: false);
        }, Carry: Carry.Planted),
        ["bolt"] = new((me, it) =>
        {
            me.Shaft(.3f, .5f, Palette.Iron);
            me.On(Bone.Main, Glowing);
            Vector3[] way = [new(0, -.03f, .5f), new(0, .1f, .66f), new(0, -.06f, .72f), new(0, .07f, .94f)];
            // Four points give three rods, so i stops at 2 to keep way[i + 1] in range. Only the
            // last one tapers to a point.
            for (int i = 0; i < 3; i++) me.Rod(way[i], way[i + 1], .045f, i == 2 ? .008f : .04f, it.Color ?? 0xFFE45A, 6);
        }, Carry: Carry.Planted),
        ["ladle"] = new((me, it) =>
        {
            me.On(Bone.Main, Glossy);
            me.Rod(new(0, 0, -.12f), new(0, 0, .5f), .026f, .022f, it.Color ?? me.metal, 6);
            me.Oval(new(0, .03f, .58f), new(.1f, .075f, .1f), it.Color ?? me.metal, 10, 7);
        }, Width: .12f),
        ["lantern"] = new((me, it) =>
        {
            me.Shaft(.3f, .5f, Palette.Oak);
            me.Rod(new(0, 0, .5f), new(0, .2f, .56f), .026f, .02f, Palette.Oak, 6);
            me.On(Bone.Main, Glowing);
            // The light spans z .275 to .485, so it enters both the base, which ends at .29, and
            // the cap, which starts at .47.
            me.Oval(new(0, .22f, .38f), new(.085f, .085f, .105f), it.Color ?? 0xFFD25A, 9, 6);
            me.On(Bone.Main, Glossy);
            me.Rod(new(0, .22f, .47f), new(0, .22f, .54f), .1f, .02f, me.trim, 8, isRound: false);
            me.Rod(new(0, .22f, .25f), new(0, .22f, .29f), .085f, .085f, me.trim, 8, isRound: false);
        }, Close: (me, it) =>
        {
            // Unlike the simple recipe this one is built downwards along y, with no shaft. The
            // metal frame comes first and the light last, because the glow set before the light
            // would otherwise carry over to the metal.
            uint light = it.Color ?? 0xFFD25A;
            me.On(Bone.Main, Glossy);
            me.Turned([new(0, -.13f), new(.03f, -.125f), new(.095f, -.165f), new(.1f, -.18f), new(.085f, -.18f)], me.trim, 18);
            me.Turned([new(0, -.39f), new(.1f, -.39f), new(.1f, -.365f), new(.08f, -.35f), new(0, -.35f)], me.trim, 18);
            foreach (int side in Sides)
                foreach (float depth in (float[])[-1, 1])
                    me.Rod(new(side * .062f, -.36f, depth * .062f), new(side * .062f, -.175f, depth * .062f), .009f, .009f, me.trim, 8);
            foreach (int side in Sides) me.Rod(new(side * .045f, -.01f, 0), new(side * .03f, -.13f, 0), .008f, .008f, me.trim, 8);
            me.On(Bone.Main, Glowing);
            me.Turned([new(0, -.355f), new(.062f, -.35f), new(.078f, -.27f), new(.062f, -.18f), new(0, -.175f)], light, 18,
                Palette.Light(light, .6f));
        }, Carry: Carry.Hanging, Blow: Blow.Cast),
        ["bell"] = new((me, it) =>
        {
            me.Shaft(.1f, .24f, Palette.Oak);
            me.On(Bone.Main, Glossy);
            using Scope scope = me.At(new(0, 0, .24f), new(MathF.PI / 2, 0, 0));
            // The quarter turn around x lays the spun axis along z, so the bell widens away from
            // the hand and its mouth is near z .48.
            me.Turned([new(0, 0), new(.07f, .01f), new(.1f, .12f), new(.17f, .24f), new(.15f, .25f), new(0, .2f)], it.Color ?? Palette.Brass, 14);
        }, Close: (me, it) =>
        {
            me.Rod(new(0, .02f, 0), new(0, -.13f, 0), .02f, .024f, Palette.Walnut, 12);
            me.On(Bone.Main, Glossy);
            uint metal = it.Color ?? Palette.Brass;
            me.Turned([new(.085f, -.3f), new(.145f, -.325f), new(.15f, -.31f), new(.105f, -.24f), new(.085f, -.17f), new(.05f, -.13f), new(0, -.12f)],
                Palette.Dark(metal, .08f), 22, Palette.Light(metal, .2f));
            // A darker inner wall, kept within the outer one, makes the mouth look hollow. The
            // clapper below hangs to about -.359, past the lip at -.325, so it can be seen.
            me.Turned([new(.05f, -.14f), new(.085f, -.19f), new(.135f, -.318f)], Palette.Dark(metal, .5f), 22, Palette.Dark(metal, .3f));
            me.Ball(new(0, -.325f, 0), .034f, Palette.BrassDark, 12, 8);
        }, Carry: Carry.Hanging),
        ["parasol"] = new((me, it) =>
        {
            me.Shaft(.2f, .76f, Palette.Maple);
            using Scope scope = me.At(new(0, 0, .62f), new(MathF.PI / 2, 0, 0));
            // The canopy's peak is at .62 + .16 = .78 along z, just above the shaft's end at .76.
            me.Turned([new(.36f, -.06f), new(.4f, -.07f), new(.26f, .08f), new(0, .16f)], it.Color ?? me.main, 12, it.Other ?? Palette.Paper);
        }, Close: (me, it) =>
        {
            // folded, since there are hats enough, and with its tip down, since most of them are wide
            const int Ribs = 8, Rows = 12;
            (uint cloth, uint other) = (it.Color ?? me.main, it.Other ?? Palette.Paper);
            me.Rod(new(0, .08f, 0), new(0, -.7f, 0), .022f, .016f, Palette.Maple, 12);
            me.Bent(Palette.Oak, Palette.Oak, new(0, .02f, 0, .024f), new(0, .1f, 0, .025f), new(.045f, .155f, 0, .025f), new(.09f, .11f, 0, .024f),
                new(.09f, .085f, 0, .022f));
            for (int rib = 0; rib < Ribs; rib++)
            {
                uint color = rib % 2 == 0 ? cloth : other;
                // The cloth gets Rows + 1 rows, since Rows + 1 points bound Rows steps and up must
                // reach 1. Up 0 lies at y -.62 and up 1 at -.08, and the pole goes on to -.7 as a
                // bare tip.
                me.Cloth(Rows + 1, 6, Palette.Dark(color, .3f), (row, column) =>
                {
                    (float across, float up) = (column / 6f, (float)row / Rows);
                    (float sin, float cos) = MathF.SinCos((rib + across) * MathF.Tau / Ribs);
                    // Pinches the cloth by 30% around up .72, which is y -.231. The strap drawn
                    // after the loop sits at -.23 for that reason, so move both together.
                    float bound = 1 - .3f * MathF.Exp(-MathF.Pow((up - .72f) / .08f, 2));
                    // The width grows from .022 to .1 with height, and each panel bulges by a
                    // factor from .76 at its edges to 1.1 in its middle. Adjoining panels share
                    // the same edge value, so their seams meet.
                    float wide = float.Lerp(.022f, .1f, MathF.Pow(up, .8f)) * bound * (.76f + .34f * MathF.Sin(across * MathF.PI));
                    return (new(sin * wide, -.62f + .54f * up, cos * wide), color);
                });
            }

            me.On(Bone.Main, Glossy);
            me.Turned(new(0, -.23f, 0), [new(.058f, -.016f), new(.068f, -.012f), new(.068f, .012f), new(.058f, .016f)], me.trim, 18);
        }, Carry: Carry.Hanging, Blow: Blow.Thrust),
        ["flute"] = new((me, it) => me.Rod(new(0, 0, -.14f), new(0, 0, .4f), .032f, .026f,
            it.Color ?? Palette.Maple, 7), Close: (me, it) =>
        {
            uint wood = it.Color ?? Palette.Maple;
            me.Rod(new(0, 0, -.16f), new(0, 0, .42f), .034f, .028f, wood, 14);
            // The five holes run from z .1 to .32. They lie at x .029, near the surface of the
            // tube, so just a shallow part shows.
            for (int i = 0; i < 5; i++) me.Oval(new(.029f, 0, .1f + i * .055f), new(.008f, .013f, .013f), Palette.Dark(wood, .7f), 12, 6);
            me.On(Bone.Main, Glossy);
            foreach (float at in (float[])[-.12f, .06f, .39f])
                me.Rod(new(0, 0, at), new(0, 0, at + .022f), .038f, .038f, me.trim, 14, isRound: false);
        }, Blow: Blow.Cast),
        ["mug"] = new((me, it) =>
        {
            me.Rod(new(0, .04f, .09f), new(0, .04f, .23f), .085f, .09f, it.Color ?? Palette.Oak, 10,
                isRound: false);
            me.Oval(new(0, .04f, .24f), new(.09f, .09f, .04f), Palette.Paper, 9, 5);
        }, Close: (me, it) =>
        {
            uint wood = it.Color ?? Palette.Oak;
            using Scope scope = me.At(new(0, -.15f, -.1f), new(MathF.PI / 2, 0, 0));
            // In this place the mug's height runs along the hand's z and its base is at z -.1. The
            // offset of -.15 in y moves the body aside, so that the handle, not the mug, comes to
            // lie at the hand.
            me.Turned([new(0, 0), new(.1f, 0), new(.108f, .02f), new(.1f, .1f), new(.104f, .2f), new(.09f, .2f), new(.085f, .17f)],
                Palette.Dark(wood, .1f), 20, Palette.Light(wood, .14f));
            for (int i = 0; i < 10; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 10);
                me.Rod(new(sin * .103f, .02f, cos * .103f), new(sin * .1f, .18f, cos * .1f), .005f, .005f, Palette.Dark(wood, .4f));
                // Ten balls of foam ring the rim, and the sine of i * 2.3 moves them up or down by
                // at most .012, an uneven edge that is the same each time.
                me.Ball(new(sin * .07f, .205f + .012f * MathF.Sin(i * 2.3f), cos * .07f), .04f, 0xFFF3DC, 12, 8);
            }

            me.Ball(new(.01f, .23f, .01f), .055f, 0xFFF8EA, 14, 9);
            me.Ball(new(-.06f, .17f, .085f), .028f, 0xFFF3DC, 12, 8);
            me.On(Bone.Main, Glossy);
            // The hoops reach .113 from the axis, beyond the mug's widest .108, so they stay
            // outside the wood.
            foreach (float height in (float[])[.035f, .145f])
                me.Turned([new(.1f, height), new(.113f, height), new(.113f, height + .026f), new(.1f, height + .026f)], me.trim, 20);
            me.On(Bone.Main);
            Vector3[] way = [new(0, .17f, 0), new(0, .185f, .0f), new(0, .1f, 0), new(0, .02f, 0)];
            // Points 1 and 2 move out to -.16 while the first and last stay at -.1, by the wall,
            // which bends the path into a handle. After the turn around x its grip lies near y
            // .01, close to the hand's origin.
            for (int i = 0; i < way.Length; i++) way[i] += new Vector3(0, 0, i is 1 or 2 ? -.16f : -.1f);
            for (int i = 0; i < 3; i++) me.Rod(way[i], way[i + 1], .019f, .019f, wood, 10);
        }, Width: 0),
    };

    /// <summary>
    /// Above form 1 the blade takes its colour from the grade; grades over 5 share entry 5, so a
    /// high grade can't run past it.
    /// </summary>
    private uint Blade => design.Form > 1 ? Palette.Light(Palette.Rarity[Math.Min(5, design.Grade)], .25f) : Palette.Light(Palette.Steel, .3f);

    /// <summary>
    /// The finish for blades and other striking parts, which glows under the same condition that
    /// makes Blade use the grade's colour.
    /// </summary>
    private float Shine => design.Form > 1 ? Glowing : Glossy;

    /// <summary>
    /// Looks in the right hand's table first, so that entry wins for a kind found in both, and
    /// gives null for an unknown kind. The kind itself must not be null, since a dictionary lookup
    /// throws on a null key.
    /// </summary>
    public static Thing? ThingOf(string kind) => RightHand.GetValueOrDefault(kind) ?? LeftHand.GetValueOrDefault(kind);

    /// <summary>
    /// Replaces a null kind with an empty string before the lookup for the reason above. With no
    /// match, Hold still runs, with a null recipe and a default grip, which is the zero matrix and
    /// not the identity.
    /// </summary>
    protected virtual void DrawHands()
    {
        Thing? main = RightHand.GetValueOrDefault(design.Main.Kind ?? ""), off = LeftHand.GetValueOrDefault(design.Off.Kind ?? "");
        Hold(Bone.Main, main?.Turn ?? default, main, design.Main);
        Hold(Bone.Off, off?.Turn ?? default, off, design.Off);
    }

    /// <summary>
    /// The scope from Held must be open before Make, since it places what the recipe adds. It
    /// applies the grip, then the growth, 1.28 for form 2, and only then the move to the pivot, so
    /// growth does not shift the hand.
    /// </summary>
    protected virtual void Hold(Bone hand, Matrix4x4 grip, Recipe? recipe, Piece piece)
    {
        using Scope scope = Held(hand, grip);
        On(hand);
        // Remembers where the new vertices begin, so the loop marks only those Make has added.
        // Vertices is read again after Make in order to include them.
        int first = Vertices.Length;
        Make(recipe, piece);
        foreach (ref MeshVertex vertex in Vertices[first..]) vertex.Coordinate.X = (int)hand;
    }

    /// <summary>Weapons grow with their owner.</summary>
    private Scope Held(Bone hand, Matrix4x4 grip) =>
        Within(grip * Matrix4x4.CreateScale(1.08f + .1f * design.Form) * Matrix4x4.CreateTranslation(Pivots[(int)hand]));

    /// <summary>
    /// Below is a positive distance behind the hand and is negated here. On is called without a
    /// finish, so recipes set theirs after the shaft.
    /// </summary>
    private void Shaft(float below, float above, uint color)
    {
        On(Bone.Main);
        Rod(new(0, 0, -below), new(0, 0, above), .027f, .027f, color, 7);
    }

    private void Jewel(float at, float size, uint? color)
    {
        On(Bone.Main, Satin);
        // The setting widens from .045 to .08 and ends .06 below the jewel's centre. A jewel of
        // size .1 therefore sits partly inside it.
        Rod(new(0, 0, at - .15f), new(0, 0, at - .06f), .045f, .08f, trim, 8);
        On(Bone.Main, Glowing);
        Ball(new(0, 0, at), size, color ?? 0x8FE3FF, 10, 7);
    }

    private void Star(float at, float size, float reach, int points, uint color)
    {
        On(Bone.Main, Glowing);
        Vector3 middle = new(0, 0, at);
        Oval(middle, new(size * .7f, size, size), color, 9, 6);
        // The rays share the plane across the view, the first straight up along z and the rest at
        // equal steps, 72 degrees for five points. They start inside the core, so no gap appears.
        for (int i = 0; i < points; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / points);
            Rod(middle + new Vector3(0, sin, cos) * size * .7f, middle + new Vector3(0, sin, cos) * reach, size * .5f, .008f,
                Palette.Light(color, .25f), 6);
        }
    }

    private void Sword(float length, float wide, uint color)
    {
        On(Bone.Main);
        Rod(new(0, 0, -.09f), new(0, 0, .08f), .027f, .027f, Palette.Leather, 7);
        On(Bone.Main, Glossy);
        Ball(new(0, 0, -.115f), .038f, trim, 8, 5);
        // The guard covers z .0725 to .1175 and hides both the end of the grip at .08 and the open
        // base of the blade at .1. It grows with the blade's width.
        Box(new(0, 0, .095f), new(.055f, .12f + wide, .045f), trim, .014f);
        On(Bone.Main, Shine);
        Blades(.1f, length, wide, color);
    }

    private void AxeHead(float at, int side, uint color)
    {
        using Scope flat = Within(Matrix4x4.CreateScale(.3f, 1.25f, 1));
        Vector3 eye = new(0, side * .02f, at);
        // The flattening scope leaves z at scale 1, so at keeps its height, while x shrinks to .3
        // and turns round rods into a thin wedge. Both rods meet at radius .1, and side only
        // mirrors y.
        Rod(eye, eye + new Vector3(0, side * .1f, 0), .06f, .1f, Palette.Dark(color, .14f), 8, isRound: false);
        Rod(eye + new Vector3(0, side * .1f, 0), eye + new Vector3(0, side * .2f, 0), .1f, .17f, color, 10, Palette.Light(color, .3f), false);
    }

    /// <summary>A flat blade with a ridge, ending in a point.</summary>
    private void Blades(float from, float length, float wide, uint color)
    {
        // The ridge is at least .024 thick: a width of .088 would give only .021, but .14 gives
        // .034. The point is as long as the blade is wide, so length must exceed wide or neck
        // falls below from.
        float half = wide / 2, thick = MathF.Max(.024f, wide * .24f), end = from + length, neck = end - wide;
        ReadOnlySpan<(float Y, float Z)> rim = [(half * .8f, from), (half, neck), (0, end), (-half, neck), (-half * .8f, from)];
        foreach (int side in Sides)
        {
            Vector3 normal = new(side, 0, 0);
            int ridge = Corner(new(side * thick, 0, from), normal, Palette.Light(color, .2f));
            // First relies on Corner handing out consecutive indexes, so the five rim corners must
            // be added directly after the shoulder with nothing between.
            int shoulder = Corner(new(side * thick, 0, neck), normal, Palette.Light(color, .45f)), first = shoulder + 1;
            // Each face gets its own rim corners, because their normals lean to that face. Sign
            // gives 0 at the tip, so its normal points straight out.
            foreach ((float y, float z) in rim) Corner(new(0, y, z), Vector3.Normalize(normal + new Vector3(0, MathF.Sign(y) * .7f, 0)), color);
            // Six facets go from one edge over the tip to the other, around ridge and shoulder.
            // None closes the end at from, so callers start the blade inside another part.
            Facet(side, ridge, first, first + 1);
            Facet(side, ridge, first + 1, shoulder);
            Facet(side, shoulder, first + 1, first + 2);
            Facet(side, shoulder, first + 2, first + 3);
            Facet(side, shoulder, first + 3, ridge);
            Facet(side, ridge, first + 3, first + 4);
        }
    }

    private void Facet(int side, int a, int b, int c)
    {
        // The two faces mirror each other in x, which reverses the turning order of their corners;
        // swapping b and c makes both face outwards.
        if (side > 0) Triangle(a, b, c);
        else Triangle(a, c, b);
    }
}
