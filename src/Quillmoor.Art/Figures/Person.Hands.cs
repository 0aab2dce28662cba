using System.Numerics;

namespace Quillmoor.Art.Figures;

/// <summary>What people hold. Things are made along z from the hand, so that a bent fore-arm points them to the sky.</summary>
internal sealed partial class Person
{
    private Vector3 RightHand => Pivots[(int)Bone.Main];

    private Vector3 LeftHand => Pivots[(int)Bone.Off];

    private uint Blade => design.Form > 1 ? Palette.Light(Palette.Rarity[Math.Min(5, design.Grade)], .25f) : Palette.Light(metal, .3f);

    private void DrawHands()
    {
        Make(Weapons, design.Main);
        Make(Weapons, design.Off with { Kind = string.IsNullOrEmpty(design.Off.Kind) ? "" : "and " + design.Off.Kind });
    }

    private static readonly Dictionary<string, Action<Person, Piece>> Weapons = new(StringComparer.Ordinal)
    {
        ["sword"] = (me, it) => me.Sword(.5f, .085f, it.Color ?? me.Blade),
        ["bigsword"] = (me, it) => me.Sword(.7f, .13f, it.Color ?? me.Blade),
        ["and round"] = (me, it) => me.RoundShield(.25f, it.Color ?? me.main, it.Other ?? me.trim),
    };

    private void Sword(float length, float wide, uint color)
    {
        using Scope scope = At(RightHand);
        On(Bone.Main);
        Rod(new(0, 0, -.09f), new(0, 0, .08f), .026f, .026f, Palette.Leather, 7);
        On(Bone.Main, Glossy);
        Ball(new(0, 0, -.115f), .038f, trim, 8, 5);
        Box(new(0, 0, .095f), new(.055f, .12f + wide, .045f), trim, .014f);
        On(Bone.Main, design.Form > 1 ? Glowing : Glossy);
        Blades(.1f, length, wide, color);
    }

    /// <summary>A flat blade with a ridge, ending in a point.</summary>
    private void Blades(float from, float length, float wide, uint color)
    {
        float half = wide / 2, thick = MathF.Max(.018f, wide * .16f), end = from + length, neck = end - wide;
        ReadOnlySpan<(float Y, float Z)> rim = [(half * .8f, from), (half, neck), (0, end), (-half, neck), (-half * .8f, from)];
        foreach (int side in (int[])[1, -1])
        {
            Vector3 normal = new(side, 0, 0);
            int ridge = Corner(new(side * thick, 0, from), normal, Palette.Light(color, .2f));
            int shoulder = Corner(new(side * thick, 0, neck), normal, Palette.Light(color, .45f)), first = shoulder + 1;
            foreach ((float y, float z) in rim) Corner(new(0, y, z), Vector3.Normalize(normal + new Vector3(0, MathF.Sign(y) * .7f, 0)), color);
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
        if (side > 0) Triangle(a, b, c);
        else Triangle(a, c, b);
    }

    private void RoundShield(float size, uint color, uint rim)
    {
        On(Bone.Off, Satin);
        using Scope scope = At(LeftHand + new Vector3(.075f, .03f, .02f), new(0, 0, -MathF.PI / 2));
        Turned([new(0, 0), new(size, 0), new(size, .035f), new(size * .8f, .055f)], rim, 16);
        Turned([new(size * .8f, .05f), new(size * .4f, .078f), new(0, .088f)], color, 16, Palette.Light(color, .2f));
        On(Bone.Off, Glossy);
        Oval(new(0, .088f, 0), new(size * .26f, .04f, size * .26f), rim, 9, 5);
    }
}
