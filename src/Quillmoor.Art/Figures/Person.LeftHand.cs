using System.Numerics;

namespace Quillmoor.Art.Figures;

/// <summary>Shields, bows and what else is carried on the left.</summary>
internal sealed partial class Person
{
    private static readonly Dictionary<string, Action<Person, Piece>> LeftHandThings = new(StringComparer.Ordinal)
    {
        ["round"] = (me, it) => me.RoundShield(.27f, it.Color ?? me.main, it.Other ?? me.trim),
        ["buckler"] = (me, it) => me.RoundShield(.19f, it.Color ?? me.main, it.Other ?? me.trim),
        ["lid"] = (me, it) =>
        {
            me.RoundShield(.25f, it.Color ?? Palette.Steel, it.Other ?? Palette.Iron);
            me.Rod(new(.17f, -.04f, .02f), new(.17f, .1f, .02f), .028f, .028f, Palette.Oak, 7);
        },
        ["kite"] = (me, it) => me.Board(it, [(0, .34f), (.2f, .3f), (.22f, .05f), (.13f, -.2f), (0, -.38f), (-.13f, -.2f), (-.22f, .05f),
            (-.2f, .3f)]),
        ["tower"] = (me, it) => me.Board(it, [(0, .42f), (.24f, .38f), (.25f, 0), (.24f, -.32f), (0, -.36f), (-.24f, -.32f), (-.25f, 0),
            (-.24f, .38f)]),
        ["heart"] = (me, it) => me.Board(it, [(0, .2f), (.12f, .29f), (.24f, .2f), (.2f, -.04f), (0, -.3f), (-.2f, -.04f), (-.24f, .2f),
            (-.12f, .29f)]),
        ["door"] = (me, it) =>
        {
            using Scope scope = me.At(new(.09f, .08f, .02f));
            me.Box(default, new(.06f, .84f, .46f), it.Color ?? Palette.Oak, .02f, Palette.Light(it.Color ?? Palette.Oak, .16f));
            me.On(Bone.Off, Satin);
            foreach (int side in Sides) me.Box(new(.035f, side * .28f, 0), new(.03f, .06f, .47f), Palette.Iron, .01f);
            me.Ball(new(.055f, 0, -.15f), .04f, me.trim, 8, 5);
        },
        ["barrel"] = (me, it) =>
        {
            using Scope scope = me.At(new(.14f, .06f, .02f));
            me.Turned([new(0, -.3f), new(.17f, -.3f), new(.23f, 0), new(.17f, .3f), new(0, .3f)], it.Color ?? Palette.Oak, 12, Palette.Maple);
            me.On(Bone.Off, Satin);
            foreach (float y in (float[])[-.19f, .15f])
                me.Turned([new(.19f, y), new(.222f, y), new(.222f, y + .045f), new(.19f, y + .045f)], Palette.Iron, 12);
        },
        ["bow"] = (me, it) => me.Bow(.42f, it.Color ?? Palette.Oak, it.Other ?? me.trim),
        ["longbow"] = (me, it) => me.Bow(.56f, it.Color ?? Palette.Oak, it.Other ?? me.trim),
        ["harpbow"] = (me, it) =>
        {
            me.Bow(.44f, it.Color ?? me.trim, it.Other ?? me.trim);
            for (int i = -1; i <= 1; i++) me.Rod(new(0, -.1f, i * .12f), new(0, -.04f, i * .12f), .008f, .008f, Palette.White, 4);
        },
        ["crossbow"] = (me, it) =>
        {
            me.Box(new(0, -.02f, .12f), new(.06f, .08f, .5f), it.Color ?? Palette.Walnut, .015f);
            foreach (int side in Sides) me.Rod(new(0, 0, .32f), new(side * .26f, 0, .2f), .034f, .022f, me.metal, 6);
            me.Rod(new(-.26f, 0, .2f), new(.26f, 0, .2f), .007f, .007f, Palette.White, 4);
        },
        ["sling"] = (me, it) =>
        {
            me.Rod(default, new(0, 0, .18f), .032f, .032f, it.Color ?? Palette.Oak, 7);
            foreach (int side in Sides) me.Rod(new(0, 0, .18f), new(0, side * .13f, .38f), .03f, .03f, it.Color ?? Palette.Oak, 7);
            me.Rod(new(0, -.13f, .37f), new(0, .13f, .37f), .014f, .014f, Palette.Coral, 5);
        },
        ["book"] = (me, it) =>
        {
            me.Box(new(.04f, 0, .1f), new(.09f, .22f, .28f), it.Color ?? Palette.Coral, .02f);
            me.Box(new(.04f, 0, .115f), new(.06f, .2f, .27f), Palette.Paper, .01f);
        },
        ["scroll"] = (me, it) => me.Rod(new(0, 0, -.12f), new(0, 0, .26f), .055f, .055f, it.Color ?? Palette.Parch, 9, isRound: false),
        ["jar"] = (me, it) =>
        {
            me.On(Bone.Off, Glowing);
            me.Oval(new(.03f, 0, .14f), new(.105f, .105f, .12f), it.Color ?? 0xFFD25A, 10, 7);
            me.On(Bone.Off, Satin);
            me.Rod(new(.03f, 0, .24f), new(.03f, 0, .3f), .065f, .065f, it.Other ?? Palette.Oak, 9, isRound: false);
        },
        ["flask"] = (me, it) =>
        {
            me.On(Bone.Off, Glossy);
            me.Ball(new(.02f, 0, .11f), .1f, it.Color ?? Palette.Leaf, 10, 7);
            me.Rod(new(.02f, 0, .19f), new(.02f, 0, .29f), .035f, .04f, Palette.Paper, 7, isRound: false);
        },
        ["basket"] = (me, it) =>
        {
            using Scope scope = me.At(new(.1f, -.17f, .02f));
            me.Turned([new(0, 0), new(.13f, 0), new(.18f, .13f), new(.15f, .13f), new(0, .1f)], it.Color ?? Palette.Maple, 11);
            for (int i = 0; i < 3; i++) me.Ball(new(-.07f + i * .07f, .14f, i % 2 * .07f - .03f), .068f, it.Other ?? Palette.Coral, 8, 6);
        },
        ["cake"] = (me, it) =>
        {
            using Scope scope = me.At(new(.03f, 0, .07f), new(MathF.PI / 2, 0, 0));
            me.Turned([new(0, 0), new(.16f, 0), new(.16f, .1f), new(0, .11f)], it.Color ?? Palette.Rose, 12, Palette.Paper);
            me.Ball(new(0, .14f, 0), .045f, Palette.Coral, 8, 5);
        },
        ["sack"] = (me, it) => me.Rod(new(.06f, -.14f, .02f), new(.03f, .03f, .02f), .14f, .05f, it.Color ?? Palette.Sand, 10),
        ["cheese"] = (me, _) =>
        {
            me.Rod(new(0, -.06f, .13f), new(0, .1f, .13f), .17f, .17f, Palette.Honey, 5, Palette.Lamp, isRound: false);
            foreach (int side in Sides) me.Oval(new(side * .05f, .1f, .13f + side * .04f), new(.035f, .008f, .035f), Palette.BrassDark, 8, 4);
        },
        ["bomb"] = (me, _) =>
        {
            me.On(Bone.Off, Glossy);
            me.Ball(new(-.06f, .04f, .15f), .18f, 0x4A3F6C, 12, 8);
            me.Rod(new(-.06f, .04f, .3f), new(-.1f, .04f, .42f), .045f, .02f, Palette.Sand, 6);
            me.On(Bone.Off, Glowing);
            me.Ball(new(-.11f, .04f, .46f), .05f, Palette.Lamp, 7, 5);
        },
        ["dagger"] = (me, it) =>
        {
            me.Rod(new(0, 0, -.07f), new(0, 0, .07f), .026f, .026f, Palette.Leather, 7);
            me.On(Bone.Off, me.Shine);
            me.Blades(.07f, .3f, .08f, it.Color ?? me.Blade);
        },
    };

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
            Back(outline, Palette.Oak, -.01f, .84f);
            Box(new(-.03f, .04f, 0), new(.03f, .06f, .3f), Palette.Leather, .01f);
        }

        On(Bone.Off, Glossy);
        Ball(new(.075f, .04f, 0), .05f, rim, 9, 6);
    }

    /// <summary>A plate that bulges towards x.</summary>
    private void Plate(ReadOnlySpan<(float Z, float Y)> outline, uint color, float bulge, float grow = 1)
    {
        int middle = Corner(new(bulge, 0, 0), Vector3.UnitX, Palette.Light(color, .22f));
        foreach ((float z, float y) in outline) Corner(new(0, y * grow, z * grow), Vector3.Normalize(new(1, y * 1.2f, z * 1.6f)), color);
        for (int i = 0; i < outline.Length; i++) Triangle(middle, middle + 1 + i, middle + 1 + (i + 1) % outline.Length);
    }

    /// <summary>What the bearer sees of his shield.</summary>
    private void Back(ReadOnlySpan<(float Z, float Y)> outline, uint color, float x, float grow = 1)
    {
        int middle = Corner(new(x - .02f, 0, 0), -Vector3.UnitX, Palette.Oak);
        foreach ((float z, float y) in outline) Corner(new(x, y * grow, z * grow), -Vector3.UnitX, color);
        for (int i = 0; i < outline.Length; i++) Triangle(middle, middle + 1 + (i + 1) % outline.Length, middle + 1 + i);
    }

    private void Bow(float half, uint wood, uint grip)
    {
        Vector3[] curve = [new(0, -.06f, -half), new(0, .09f, -half * .55f), new(0, .05f, 0), new(0, .09f, half * .55f), new(0, -.06f, half)];
        for (int i = 0; i < 4; i++) Rod(curve[i], curve[i + 1], i is 0 ? .018f : .03f, i is 3 ? .018f : .03f, i is 1 or 2 ? grip : wood, 7);
        Rod(curve[0], curve[4], .0075f, .0075f, Palette.White, 4);
    }
}
