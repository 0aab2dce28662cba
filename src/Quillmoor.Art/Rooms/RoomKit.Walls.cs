using System.Numerics;

namespace Quillmoor.Art.Rooms;

/// <summary>What stands on a shelf.</summary>
internal enum Goods
{
    Books,
    Potions,
    Jars,
    Gifts,
}

internal sealed partial class RoomKit
{
    public void Shelf(float x, float y, float width, Goods goods)
    {
        Box(V(x, y, Back + .32f), V(width, .1f, .6f), Palette.Maple);
        foreach (int side in Sides) Rod(V(x + side * width * .4f, y - .4f, Back + .1f), V(x + side * width * .4f, y - .06f, Back + .5f), .05f, .05f, Palette.Walnut, 5);
        Solids = null;
        for (float place = .22f - width / 2; place < width / 2 - .12f; place += dice.Roll(.3f, .44f))
            Ware(V(x + place, y + .05f, Back + .32f), goods, dice.Pick(Palette.Cloth), dice.Roll(.3f, .48f));
        Solids = furniture;
    }

    private void Ware(Vector3 at, Goods goods, uint color, float height)
    {
        switch (goods)
        {
            case Goods.Potions:
                Turned(at, [new(0, 0), new(.13f, .01f), new(.15f, .12f), new(.05f, height * .7f), new(.05f, height), new(.07f, height + .02f)], color, 8);
                Flame(at + V(0, .12f, .02f), V(.13f, .09f, .14f), Palette.Light(color, .3f), 1.3f);
                break;
            case Goods.Books: Box(at + V(0, height * .6f, 0), V(.2f, height * 1.2f, .34f), color, .02f); break;
            case Goods.Jars:
                Turned(at, [new(0, 0), new(.12f, .01f), new(.16f, .15f), new(.1f, height * .8f), new(.12f, height)], Palette.Light(color, .15f), 8, Palette.Paper);
                break;
            default:
                Box(at + V(0, height / 2, 0), V(.28f, height, .3f), color, .04f);
                Box(at + V(0, height / 2, .01f), V(.07f, height + .02f, .32f), Palette.Butter, .01f);
                break;
        }
    }

    /// <summary>An arched window with curtains and a flower pot, and the moon behind it.</summary>
    public void Window(float x, float y, float width = 1.3f, float height = 1.9f, uint curtain = Palette.Coral)
    {
        const uint Night = 0x5A74C8;
        float half = width / 2, arch = y + height / 2;
        Glow = 1.1f;
        Box(V(x, y, Back + .03f), V(width, height, .04f), 0x8FA6E8, 0, Night);
        Ball(V(x, arch, Back + .03f), V(half, half, .03f), Night, 14, 8);
        Glow = 1.7f;
        Ball(V(x + width * .18f, y + height * .3f, Back + .07f), V(.15f, .15f, .02f), 0xFFF6D8, 10, 6);
        Glow = 1;
        Box(V(x, y - height / 2 - .08f, Back + .18f), V(width + .4f, .16f, .4f), Palette.Maple, .04f);
        Box(V(x, y + width / 4, Back + .1f), V(.08f, height + half, .08f), Palette.Paper, .02f);
        Box(V(x, y + .1f, Back + .1f), V(width, .08f, .08f), Palette.Paper, .02f);
        foreach (int side in Sides)
        {
            Box(V(x + side * half, y, Back + .1f), V(.14f, height, .16f), Palette.Maple);
            Turned(V(x + side * (half + .14f), y - height / 2 + .2f, Back + .2f), [new(.2f, 0), new(.22f, .1f), new(.1f, .8f), new(.16f, height + .2f)], curtain, 8,
                Palette.Light(curtain, .2f));
        }

        for (int i = 0; i < 6; i++)
        {
            float angle = (i + .5f) * MathF.PI / 6;
            (float sin, float cos) = MathF.SinCos(angle);
            using (At(V(x + cos * half, arch + sin * half, Back + .1f), V(0, 0, angle))) Box(default, V(.16f, width * .28f, .17f), Palette.Maple);
        }

        Box(V(x, arch + half + .16f, Back + .24f), V(width + .9f, .1f, .1f), Palette.Brass, .04f);
        Plant(x + .2f, y - height / 2, Back + .3f, .5f);
    }

    /// <summary>Cloth with a pointed end and a badge, hung from a brass rod at <paramref name="y"/>.</summary>
    public void Banner(float x, float y, uint color, float height = 1.9f)
    {
        uint dark = Palette.Dark(color, .15f);
        Box(V(x, y, Back + .2f), V(.95f, .08f, .08f), Palette.Brass);
        Box(V(x, y - height / 2, Back + .17f), V(.8f, height, .05f), dark, .02f, color);
        foreach (int side in Sides)
            using (At(V(x + side * .2f, y - height, Back + .17f), V(0, 0, MathF.PI / 4))) Box(default, V(.28f, .28f, .045f), dark, .01f);
        using (At(V(x, y - height * .45f, Back + .21f), V(0, 0, MathF.PI / 4))) Box(default, V(.32f, .32f, .05f), Palette.Butter, .02f);
    }

    /// <summary>Little flags on a line that sags three times.</summary>
    public void Bunting(float y = 6.05f, float z = -1.2f)
    {
        const int Flags = 26;
        Solids = null;
        for (int i = 0; i < Flags; i++)
        {
            float t = (i + .5f) / Flags, sag = t * 3 % 1;
            uint color = Palette.Cloth[(i * 5 + Name.Length) % 7];
            Vector3 at = V((t - .5f) * 12.4f, y - 2 * sag * (1 - sag), z);
            Box(at, V(.5f, .03f, .03f), Palette.Paper, 0);
            int left = Corner(at + V(-.17f, 0, 0), Vector3.UnitZ, Palette.Light(color, .3f)), tip = Corner(at + V(0, -.36f, 0), Vector3.UnitZ, color);
            Triangle(left, tip, Corner(at + V(.17f, 0, 0), Vector3.UnitZ, Palette.Light(color, .3f)));
        }

        Solids = furniture;
    }

    public void Painting(float x, float y, float width = 1.1f, float height = .9f)
    {
        uint color = dice.Pick(Palette.Cloth);
        Box(V(x, y, Back + .08f), V(width + .2f, height + .2f, .1f), Palette.Brass, .04f);
        Box(V(x, y, Back + .13f), V(width, height, .06f), Palette.Light(color, .5f), .01f, 0xBFE0F2);
        Ball(V(x - width * .15f, y - height * .3f, Back + .15f), V(width * .3f, height * .3f, .03f), color, 8, 5);
        Ball(V(x + width * .2f, y - height * .32f, Back + .15f), V(width * .24f, height * .2f, .035f), Palette.Dark(color, .2f), 8, 5);
        Ball(V(x + width * .25f, y + height * .24f, Back + .15f), V(.1f, .1f, .03f), Palette.Butter, 8, 5);
    }

    /// <summary>Swords in a row.</summary>
    public void Rack(float x, float y)
    {
        foreach (float rail in (ReadOnlySpan<float>)[0, -.9f]) Box(V(x, y + rail, Back + .12f), V(2, .12f, .14f), Palette.Walnut);
        for (int i = 0; i < 5; i++)
        {
            float at = x - .8f + i * .4f;
            Box(V(at, y - .25f, Back + .24f), V(.12f, 1.1f, .04f), i % 2 == 0 ? Palette.Steel : Palette.Light(Palette.Steel, .4f), .02f);
            Box(V(at, y - .85f, Back + .24f), V(.3f, .08f, .07f), Palette.Brass, .02f);
            Rod(V(at, y - .9f, Back + .24f), V(at, y - 1.15f, Back + .24f), .04f, .04f, Palette.Leather, 5);
        }
    }
}
