/*
 * Builds the meshes of what a person carries in either hand, from a table of recipes and the
 * shapes they share. DrawHands opens a scope that places the hand, picks a bone and passes the
 * piece on with its tables, so a recipe can take the hand as its origin. On sets the bone and
 * finish for the shapes after it until the next call. Helpers such as Shaft, Jewel and Sword call
 * it too, so the order of steps in a recipe decides how its parts shine.
 */
using System.Numerics;
using Quillmoor.Art.Meshes;
using Quillmoor.Art.Portraits;

namespace Quillmoor.Art.Figures;

/// <summary>What people hold in the right hand. Things are made along z from the hand with their edge towards y, and then set upright.</summary>
internal sealed partial class Person
{
    /// <summary>
    /// Recipes by kind, matched with exact case. They are static and get the person as an argument,
    /// so one table serves different people. The piece's own Color goes before the default here,
    /// but the part that takes it varies: the head of an axe, the shaft of a fork.
    /// </summary>
    private static readonly Dictionary<string, Action<Person, Piece>> Weapons = new(StringComparer.Ordinal)
    {
        ["sword"] = (me, it) => me.Sword(.5f, .088f, it.Color ?? me.Blade),
        ["bigsword"] = (me, it) => me.Sword(.72f, .14f, it.Color ?? me.Blade),
        ["rapier"] = (me, it) =>
        {
            me.Sword(.68f, .045f, it.Color ?? me.Blade);
            // Sword ends with the finish set to Shine, which glows for forms above 1, so the guard
            // needs its own finish again.
            me.On(Bone.Main, Glossy);
            me.Oval(new(0, 0, .07f), new(.075f, .075f, .04f), me.trim, 9, 5);
        },
        ["knife"] = (me, it) => me.Sword(.3f, .1f, it.Color ?? me.Blade),
        ["axe"] = (me, it) =>
        {
            me.Shaft(.2f, .6f, Palette.Oak);
            // Shaft has set the default finish for the wood; without this call the head would be
            // drawn in it too.
            me.On(Bone.Main, me.Shine);
            me.AxeHead(.48f, 1, it.Color ?? me.Blade);
        },
        ["bigaxe"] = (me, it) =>
        {
            me.Shaft(.26f, .68f, Palette.Oak);
            me.On(Bone.Main, me.Shine);
            me.AxeHead(.52f, 1, it.Color ?? me.Blade);
            // The same head mirrored to the other side. AxeHead squeezes the space only within its
            // own scope, so the two calls don't add up.
            me.AxeHead(.52f, -1, it.Color ?? me.Blade);
        },
        ["hammer"] = (me, it) =>
        {
            me.Shaft(.22f, .56f, Palette.Oak);
            me.On(Bone.Main, me.Shine);
            me.Box(new(0, 0, .58f), new(.2f, .38f, .2f), it.Color ?? Palette.Iron, .035f, Palette.Light(it.Color ?? Palette.Iron, .25f));
            me.On(Bone.Main, Satin);
            // The bands are a little larger than the head, .215 against .2, so they stand out from
            // its surface instead of flickering in it. From afar they are left out.
            if (!me.IsFar) foreach (int side in Sides) me.Box(new(0, side * .13f, .58f), new(.215f, .05f, .215f), me.trim, .012f);
        },
        ["scythe"] = (me, it) =>
        {
            me.Shaft(.34f, .68f, Palette.Oak);
            me.On(Bone.Main, me.Shine);
            uint edge = it.Color ?? me.Blade;
            me.Rod(new(0, .0f, .68f), new(0, .24f, .72f), .05f, .06f, edge, 6);
            // Starts at the point and radius where the first rod ends, so the blade has no step,
            // then bends back from .72 to .58 and thins to a tip.
            me.Rod(new(0, .24f, .72f), new(0, .5f, .58f), .06f, .01f, Palette.Light(edge, .25f), 6);
        },
        ["fork"] = (me, it) =>
        {
            me.Shaft(.3f, .5f, it.Color ?? Palette.Oak);
            me.On(Bone.Main, Glossy);
            me.Rod(new(0, -.12f, .52f), new(0, .12f, .52f), .034f, .034f, me.metal, 6);
            for (int i = -1; i <= 1; i++) me.Rod(new(0, i * .12f, .52f), new(0, i * .125f, .82f), .032f, .014f, me.metal, 6);
        },
        ["rollingpin"] = (me, it) =>
        {
            me.Shaft(.07f, .62f, Palette.Walnut);
            me.Rod(new(0, 0, .14f), new(0, 0, .5f), .085f, .085f, it.Color ?? Palette.Maple, 10, Palette.Sand);
        },
        ["pan"] = (me, it) =>
        {
            me.Shaft(.1f, .34f, Palette.Oak);
            me.On(Bone.Main, Satin);
            using Scope scope = me.At(new(0, 0, .54f), new(0, 0, MathF.PI / 2));
            // The turn about z lays the pan's axis along x, so its round side lies in the plane of
            // the handle. Its radius of .21 around .54 begins at .33, just before the handle ends
            // at .34.
            me.Turned([new(0, -.04f), new(.16f, -.04f), new(.21f, .03f), new(.18f, .035f), new(0, -.01f)], it.Color ?? Palette.Iron, 16);
        },
        ["cleaver"] = (me, it) =>
        {
            me.Shaft(.08f, .1f, Palette.Walnut);
            me.On(Bone.Main, me.Shine);
            me.Box(new(0, .04f, .32f), new(.035f, .24f, .4f), it.Color ?? me.Blade, .012f, Palette.Light(it.Color ?? me.Blade, .2f));
        },
        ["club"] = (me, it) => me.Rod(new(0, 0, -.08f), new(0, 0, .52f), .035f, .115f,
            it.Color ?? Palette.Oak, 9, Palette.Maple),
        ["mace"] = (me, it) =>
        {
            me.Shaft(.14f, .44f, me.trim);
            me.On(Bone.Main, me.Shine);
            me.Ball(new(0, 0, .52f), .115f, it.Color ?? me.metal, 10, 7);
            for (int i = 0; i < 6; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 6);
                // Spikes stand around the shaft 60 degrees apart. They start .09 from the middle,
                // inside the ball's radius of .115, so no gap shows at their feet.
                me.Rod(new(sin * .09f, cos * .09f, .52f), new(sin * .19f, cos * .19f, .52f), .04f, .01f,
                    it.Color ?? me.metal, 6);
            }
        },
        ["spear"] = (me, it) =>
        {
            me.Shaft(.42f, .66f, Palette.Oak);
            me.On(Bone.Main, me.Shine);
            me.Blades(.64f, .26f, .12f, it.Color ?? me.Blade);
        },
        ["staff"] = (me, it) =>
        {
            me.Shaft(.36f, .62f, Palette.Oak);
            me.Jewel(.74f, .1f, it.Color);
        },
        ["crystal"] = (me, it) =>
        {
            me.Shaft(.36f, .6f, it.Other ?? Palette.Oak);
            me.On(Bone.Main, Glowing);
            uint color = it.Color ?? 0x8FE3FF;
            me.Rod(new(0, 0, .6f), new(0, 0, .76f), .03f, .1f, color, 5, Palette.Light(color, .3f), false);
            // Both halves have five corners and a radius of .1 at .76, where they meet. Change
            // these together, or the crystal comes apart at its widest place.
            me.Rod(new(0, 0, .76f), new(0, 0, .98f), .1f, .006f, Palette.Light(color, .3f), 5, Palette.White, false);
        },
        ["moon"] = (me, it) =>
        {
            me.Shaft(.36f, .56f, it.Other ?? me.trim);
            me.On(Bone.Main, Glowing);
            for (int i = 0; i < 6; i++)
            {
                (float sin, float cos) = MathF.SinCos(-2.4f + i * .72f);
                (float nextSin, float nextCos) = MathF.SinCos(-1.68f + i * .72f);
                // The width swells towards the middle of the arc: .029 at the start for i = 0,
                // .059 for i = 2. For the last end the sine is negative and gives .007, which is
                // why the rod below takes at least .012.
                float wide = .018f + .042f * MathF.Sin((i + .5f) / 6 * MathF.PI), next = .018f + .042f * MathF.Sin((i + 1.5f) / 6 * MathF.PI);
                me.Rod(new(0, cos * .17f, .74f + sin * .17f),
                    new(0, nextCos * .17f, .74f + nextSin * .17f), wide, MathF.Max(.012f, next), it.Color ?? 0xFFE9A0, 7);
            }
        },
        ["branch"] = (me, it) =>
        {
            me.Shaft(.36f, .5f, Palette.Walnut);
            me.Rod(new(0, 0, .5f), new(0, .14f, .72f), .034f, .018f, Palette.Walnut, 6);
            me.Rod(new(0, 0, .5f), new(0, -.1f, .78f), .034f, .018f, Palette.Walnut, 6);
            foreach ((float y, float z) in ((float, float)[])[(.15f, .75f), (-.11f, .8f), (.03f, .66f)])
                me.Oval(new(0, y, z), new(.07f, .085f, .085f), it.Color ?? Palette.Leaf, 8, 6);
        },
        ["star"] = (me, it) =>
        {
            me.Shaft(.32f, .56f, it.Other ?? me.trim);
            me.Star(.74f, .09f, .2f, 5, it.Color ?? Starlight);
        },
        ["sunmace"] = (me, it) =>
        {
            me.Shaft(.2f, .48f, me.trim);
            // With eight points the one for i = 4 runs straight down to .41 and so covers the end
            // of the shaft at .48.
            me.Star(.6f, .1f, .19f, 8, it.Color ?? Starlight);
        },
        ["wand"] = (me, it) =>
        {
            me.Shaft(.06f, .3f, Palette.Walnut);
            me.Star(.4f, .045f, .12f, 5, it.Color ?? Starlight);
        },
        ["broom"] = (me, it) =>
        {
            me.Shaft(.36f, .5f, Palette.Oak);
            me.Rod(new(0, 0, .5f), new(0, 0, .82f), .05f, .13f, it.Color ?? Palette.Sand, 9,
                isRound: false);
            // The ribbon is wider than the bristles under it, which measure about .058 at .53 and
            // .07 at .58, so it stays visible.
            me.Rod(new(0, 0, .53f), new(0, 0, .58f), .075f, .08f, Palette.Coral, 9, isRound: false);
        },
        ["bolt"] = (me, it) =>
        {
            me.Shaft(.3f, .5f, Palette.Iron);
            me.On(Bone.Main, Glowing);
            Vector3[] way = [new(0, -.03f, .5f), new(0, .1f, .66f), new(0, -.06f, .72f), new(0, .07f, .94f)];
            // Four corners make three rods; only the last, i == 2, runs out into a tip.
            for (int i = 0; i < 3; i++) me.Rod(way[i], way[i + 1], .045f, i == 2 ? .008f : .04f, it.Color ?? 0xFFE45A, 6);
        },
        ["ladle"] = (me, it) =>
        {
            me.On(Bone.Main, Glossy);
            me.Rod(new(0, 0, -.12f), new(0, 0, .5f), .026f, .022f, it.Color ?? me.metal, 6);
            me.Oval(new(0, .03f, .58f), new(.1f, .075f, .1f), it.Color ?? me.metal, 10, 7);
        },
        ["lantern"] = (me, it) =>
        {
            me.Shaft(.3f, .5f, Palette.Oak);
            me.Rod(new(0, 0, .5f), new(0, .2f, .56f), .026f, .02f, Palette.Oak, 6);
            me.On(Bone.Main, Glowing);
            // The light reaches from .275 to .485, so it ends inside the foot below and the cap
            // above.
            me.Oval(new(0, .22f, .38f), new(.085f, .085f, .105f), it.Color ?? 0xFFD25A, 9, 6);
            me.On(Bone.Main, Glossy);
            me.Rod(new(0, .22f, .47f), new(0, .22f, .54f), .1f, .02f, me.trim, 8, isRound: false);
            me.Rod(new(0, .22f, .25f), new(0, .22f, .29f), .085f, .085f, me.trim, 8, isRound: false);
        },
        ["bell"] = (me, it) =>
        {
            me.Shaft(.1f, .24f, Palette.Oak);
            me.On(Bone.Main, Glossy);
            using Scope scope = me.At(new(0, 0, .24f), new(MathF.PI / 2, 0, 0));
            // The quarter turn about x points the profile's height along z, so the bell widens
            // away from the hand, starting at the shaft's end.
            me.Turned([new(0, 0), new(.07f, .01f), new(.1f, .12f), new(.17f, .24f), new(.15f, .25f), new(0, .2f)], it.Color ?? Palette.Brass, 14);
        },
        ["parasol"] = (me, it) =>
        {
            me.Shaft(.2f, .76f, Palette.Maple);
            using Scope scope = me.At(new(0, 0, .62f), new(MathF.PI / 2, 0, 0));
            // Turned like the bell; the profile's top at .16 comes to .78 and covers the end of
            // the shaft at .76.
            me.Turned([new(.36f, -.06f), new(.4f, -.07f), new(.26f, .08f), new(0, .16f)], it.Color ?? me.main, 12, it.Other ?? Palette.Paper);
        },
        ["flute"] = (me, it) => me.Rod(new(0, 0, -.14f), new(0, 0, .4f), .032f, .026f,
            it.Color ?? Palette.Maple, 7),
        ["mug"] = (me, it) =>
        {
            me.Rod(new(0, .04f, .09f), new(0, .04f, .23f), .085f, .09f, it.Color ?? Palette.Oak, 10,
                isRound: false);
            me.Oval(new(0, .04f, .24f), new(.09f, .09f, .04f), Palette.Paper, 9, 5);
        },
    };

    /// <summary>
    /// Grades above 5 share the colour of entry 5. Up to form 1 the grade doesn't show and the
    /// blade is steel.
    /// </summary>
    private uint Blade => design.Form > 1 ? Palette.Light(Palette.Rarity[Math.Min(5, design.Grade)], .25f) : Palette.Light(Palette.Steel, .3f);

    private float Shine => design.Form > 1 ? Glowing : Glossy;

    private void DrawHands()
    {
        // Held applies the grip first, then the scale, then the move to the hand's pivot, so
        // turning and growing happen around the hand. The scale is 1.08 + .1 * Form, 1.28 for form
        // 2. A thing that hangs close isn't set upright.
        using (Held(Bone.Main, HangsClose(design.Main) ? Matrix4x4.Identity : Armoury.Upright))
        {
            // Recipes such as club, flute and mug call Rod without choosing a bone or finish, and
            // rely on this.
            On(Bone.Main);
            MakeFinely(Tokens, Weapons, design.Main);
        }

        bool hangs = HangsClose(design.Off);
        using (Held(Bone.Off, hangs ? Matrix4x4.Identity : Armoury.GripOf(design.Off)))
        {
            On(Bone.Off);
            int first = Vertices.Length;
            Make(hangs ? Tokens : LeftHandThings, design.Off);
            // Helpers such as Shaft choose Bone.Main themselves, so things shared between the
            // hands would move with the wrong one. What was added since first is therefore given
            // to the left hand afterwards.
            foreach (ref MeshVertex vertex in Vertices[first..]) vertex.Coordinate.X = (int)Bone.Off;
        }
    }

    /// <summary>
    /// True only for a kind that is in Tokens, so DrawHands can take the recipe from there. An
    /// empty hand, with no kind, gives false.
    /// </summary>
    private bool HangsClose(Piece thing) => IsClose && thing.Kind is { } kind && Tokens.ContainsKey(kind) && Token.CarryOf(kind) == Carry.Hanging;

    /// <summary>Weapons grow with their owner.</summary>
    private Scope Held(Bone hand, Matrix4x4 grip) =>
        Within(grip * Matrix4x4.CreateScale(1.08f + .1f * design.Form) * Matrix4x4.CreateTranslation(Pivots[(int)hand]));

    private void Shaft(float below, float above, uint color)
    {
        On(Bone.Main);
        Rod(new(0, 0, -below), new(0, 0, above), .027f, .027f, color, 7);
    }

    private void Jewel(float at, float size, uint? color)
    {
        On(Bone.Main, Satin);
        // The socket overlaps both neighbours. For the staff it runs from .59 to .68, while the
        // shaft ends at .62 and the ball begins at .64.
        Rod(new(0, 0, at - .15f), new(0, 0, at - .06f), .045f, .08f, trim, 8);
        On(Bone.Main, Glowing);
        Ball(new(0, 0, at), size, color ?? 0x8FE3FF, 10, 7);
    }

    private void Star(float at, float size, float reach, int points, uint color)
    {
        On(Bone.Main, Glowing);
        Vector3 middle = new(0, 0, at);
        Oval(middle, new(size * .7f, size, size), color, 9, 6);
        for (int i = 0; i < points; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / points);
            // The first point goes up along z and the others follow around x, so the star is flat
            // towards y and z. Points begin at .7 of the size, inside the middle, to leave no gap.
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
        Box(new(0, 0, .095f), new(.055f, .12f + wide, .045f), trim, .014f);
        On(Bone.Main, Shine);
        Blades(.1f, length, wide, color);
    }

    private void AxeHead(float at, int side, uint color)
    {
        using Scope flat = Within(Matrix4x4.CreateScale(.3f, 1.25f, 1));
        // In the squeezed space x shrinks to .3 and y grows by 1.25, while z stays, so at needs no
        // correction. The edge at .22 ends up .275 from the shaft, and its radius of .17 is only
        // .051 thick to each side.
        Vector3 eye = new(0, side * .02f, at);
        Rod(eye, eye + new Vector3(0, side * .1f, 0), .06f, .1f, Palette.Dark(color, .14f), 8, isRound: false);
        Rod(eye + new Vector3(0, side * .1f, 0), eye + new Vector3(0, side * .2f, 0), .1f, .17f, color, 10, Palette.Light(color, .3f), false);
    }

    /// <summary>A flat blade with a ridge, ending in a point.</summary>
    private void Blades(float from, float length, float wide, uint color)
    {
        // The length must be greater than the width, or the neck would lie below the start. Blades
        // narrower than .1 get the least thickness: .088 would give .021 and becomes .024, while
        // .14 gives .034.
        float half = wide / 2, thick = MathF.Max(.024f, wide * .24f), end = from + length, neck = end - wide;
        ReadOnlySpan<(float Y, float Z)> rim = [(half * .8f, from), (half, neck), (0, end), (-half, neck), (-half * .8f, from)];
        foreach (int side in Sides)
        {
            Vector3 normal = new(side, 0, 0);
            int ridge = Corner(new(side * thick, 0, from), normal, Palette.Light(color, .2f));
            // The facets count on Corner giving out consecutive numbers, so that the five corners
            // of the rim follow right after the shoulder.
            int shoulder = Corner(new(side * thick, 0, neck), normal, Palette.Light(color, .45f)), first = shoulder + 1;
            // Both sides make their own rim, as the normals differ. They lean outwards by the sign
            // of y; at the point y is 0 and they look straight to the side.
            foreach ((float y, float z) in rim) Corner(new(0, y, z), Vector3.Normalize(normal + new Vector3(0, MathF.Sign(y) * .7f, 0)), color);
            // Six facets run around the ridge and shoulder from one foot of the rim to the other.
            // The blade stays open at its start, so the caller covers that: Sword with its guard,
            // the spear with its shaft.
            Facet(side, ridge, first, first + 1);
            Facet(side, ridge, first + 1, shoulder);
            Facet(side, shoulder, first + 1, first + 2);
            Facet(side, shoulder, first + 2, first + 3);
            Facet(side, shoulder, first + 3, ridge);
            Facet(side, ridge, first + 3, first + 4);
        }
    }

    /// <summary>
    /// Mirroring a triangle turns its winding around, so the corners b and c swap on the negative
    /// side and both faces look outwards.
    /// </summary>
    private void Facet(int side, int a, int b, int c)
    {
        if (side > 0) Triangle(a, b, c);
        else Triangle(a, c, b);
    }
}
