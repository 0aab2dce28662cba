using System.Numerics;

namespace Quillmoor.Art.Rooms;

/// <summary>Small things on tables and shelves.</summary>
internal enum Dish
{
    Mug,
    Roast,
    Bottle,
    Candle,
}

internal sealed partial class RoomKit
{
    /// <summary>A round table, laid.</summary>
    public void Table(float x, float z, float width = 1.5f, uint? cloth = null)
    {
        Turned(V(x, 0, z), [new(0, 0), new(.36f, 0), new(.34f, .08f), new(.1f, .16f), new(.1f, .64f), new(.3f, .7f)], Palette.Walnut, 10);
        Turned(V(x, .7f, z), [new(0, 0), new(width / 2, 0), new(width / 2 + .03f, .05f), new(width / 2, .1f), new(0, .1f)], cloth ?? Palette.Maple, 16,
            cloth is { } color ? Palette.Light(color, .2f) : Palette.Sand);
        float turn = dice.Roll(0, 6);
        for (int i = 0; i < 3; i++)
        {
            (float sin, float cos) = MathF.SinCos(turn + i * 2.1f);
            Food(V(x + cos * width * .28f, .8f, z + sin * width * .22f), (Dish)dice.Below(4));
        }
    }

    /// <summary>A table with a guest's stool at each side.</summary>
    public void TableForTwo(float x, float z, uint? cloth = null)
    {
        Table(x, z, 1.4f, cloth);
        Stool(x - 1.12f, z + .1f, 38);
        Stool(x + 1.12f, z + .1f, -38);
    }

    public void Stool(float x, float z, float yaw = 0, float before = .8f)
    {
        Turned(V(x, 0, z), [new(0, 0), new(.24f, 0), new(.16f, .14f), new(.16f, .3f), new(.27f, .36f), new(.28f, .42f), new(0, .43f)], Palette.Oak, 9, Palette.Maple);
        Seat(x, z, yaw, before);
    }

    /// <summary>A soft chair with a high back, turned to the viewer.</summary>
    public void Armchair(float x, float z, uint color, float yaw = 0)
    {
        using (At(x, 0, z, yaw * MathF.PI / 180))
        {
            Box(V(0, .24f, 0), V(1, .4f, .9f), Palette.Dark(color, .15f), .1f, color);
            Box(V(0, .85f, -.38f), V(.98f, 1.3f, .24f), color, .11f, Palette.Light(color, .2f));
            foreach (int side in Sides) Box(V(side * .46f, .5f, 0), V(.2f, .34f, .85f), color, .09f, Palette.Light(color, .25f));
        }

        Seat(x, z, yaw);
    }

    public void Food(Vector3 at, Dish dish)
    {
        switch (dish)
        {
            case Dish.Mug:
                Turned(at, [new(0, 0), new(.085f, 0), new(.09f, .19f), new(.07f, .19f)], Palette.Maple, 7);
                Ball(at + V(0, .2f, 0), V(.085f, .05f, .085f), Palette.White, 6, 4);
                break;
            case Dish.Roast:
                Turned(at, [new(0, 0), new(.12f, 0), new(.19f, .04f), new(0, .03f)], Palette.Paper, 9);
                Ball(at + V(0, .1f, 0), V(.13f, .09f, .1f), 0xC8733A, 7, 5);
                Rod(at + V(.1f, .1f, 0), at + V(.22f, .14f, 0), .025f, .035f, Palette.White, 5);
                break;
            case Dish.Bottle:
                Turned(at, [new(0, 0), new(.07f, 0), new(.075f, .17f), new(.03f, .25f), new(.03f, .34f)], dice.OneIn(2) ? Palette.Leaf : Palette.Rose, 7);
                break;
            default:
                Rod(at, at + V(0, .15f, 0), .05f, .045f, Palette.Paper, 6);
                Flame(at + V(0, .24f, 0), V(.045f, .085f, .045f), Palette.Butter);
                break;
        }
    }

    /// <summary>A counter with panels; its top is at 1.01.</summary>
    public void Counter(float x, float z, float width, uint color)
    {
        Box(V(x, .45f, z), V(width, .9f, .7f), Palette.Dark(color, .15f), .05f, color);
        Box(V(x, .95f, z + .03f), V(width + .2f, .12f, .9f), Palette.Sand, .04f);
        int panels = Math.Max(1, (int)(width / .75f));
        for (int i = 0; i < panels; i++) Box(V(x + ((i + .5f) / panels - .5f) * (width - .1f), .45f, z + .37f), V(.52f, .55f, .05f), Palette.Light(color, .18f));
    }

    public void Barrel(float x, float y, float z, float scale = 1)
    {
        using (At(x, y, z, 0, scale)) BarrelBody();
    }

    /// <summary>A barrel on its side, with a tap.</summary>
    public void Cask(float x, float y, float z, float scale = 1)
    {
        using (At(V(x, y + .42f * scale, z - .5f * scale), V(MathF.PI / 2, 0, 0), scale)) BarrelBody();
        Rod(V(x, y + .25f * scale, z + .5f * scale), V(x, y + .25f * scale, z + .7f * scale), .05f * scale, .06f * scale, Palette.Brass, 6);
    }

    private void BarrelBody()
    {
        Turned([new(0, 0), new(.33f, 0), new(.42f, .28f), new(.44f, .5f), new(.42f, .72f), new(.33f, 1), new(0, 1)], Palette.Oak, 12, Palette.Maple);
        foreach (float y in (ReadOnlySpan<float>)[.14f, .74f])
            Turned([new(.37f, y), new(.43f, y + .01f), new(.45f, y + .1f), new(.4f, y + .11f)], Palette.Iron, 12);
    }

    public void Crate(float x, float y, float z, float size = .7f)
    {
        Box(V(x, y + size / 2, z), V(size, size, size), Palette.Maple);
        foreach (int side in Sides)
        {
            Box(V(x + side * size * .42f, y + size / 2, z + size * .5f), V(size * .16f, size, .05f), Palette.Oak, .015f);
            Box(V(x, y + size / 2 + side * size * .42f, z + size * .51f), V(size, size * .16f, .05f), Palette.Oak, .015f);
        }
    }

    public void Plant(float x, float y, float z, float scale = 1, uint leaf = 0x6FB45A)
    {
        Turned(V(x, y, z), [new(0, 0), new(.2f * scale, 0), new(.28f * scale, .36f * scale), new(.3f * scale, .42f * scale), new(0, .4f * scale)], 0xC8694A, 9,
            0xE8906A);
        for (int i = 0; i < 7; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * 2.4f);
            Ball(V(x + cos * .24f * scale, y + (.62f + i * .09f) * scale, z + sin * .17f * scale), V(.2f, .17f, .17f) * scale,
                i % 2 == 0 ? leaf : Palette.Light(leaf, .25f), 7, 5);
        }

        if (dice.OneIn(2)) return;
        for (int i = 0; i < 3; i++) Ball(V(x + (i - 1) * .2f * scale, y + (.95f + .1f * i) * scale, z + .2f * scale), .08f * scale, Palette.Rose, 6, 4);
    }

    /// <summary>
    /// A bed along the wall. Its guest stands before it, turns his back and lies down: the mattress is .5 high and .95 behind that spot.
    /// </summary>
    public void Bed(float x, float z, uint color, bool headLeft = true)
    {
        int head = headLeft ? -1 : 1;
        Box(V(x, .27f, z), V(2.3f, .22f, 1.05f), Palette.Oak, .05f, Palette.Maple);
        Box(V(x + head * 1.15f, .55f, z), V(.16f, 1.1f, 1.15f), Palette.Oak, .06f, Palette.Maple);
        Ball(V(x + head * 1.15f, 1.14f, z), V(.12f, .12f, .12f), Palette.Brass, 7, 5);
        Box(V(x - head * 1.15f, .38f, z), V(.14f, .74f, 1.12f), Palette.Oak, .06f, Palette.Maple);
        Box(V(x, .43f, z), V(2.15f, .2f, .95f), Palette.Paper, .07f);
        Ball(V(x + head * .82f, .57f, z), V(.25f, .13f, .38f), Palette.White, 9, 6);
        Box(V(x - head * .32f, .5f, z), V(1.5f, .16f, 1.06f), color, .07f, Palette.Light(color, .25f));
        Box(V(x + head * .4f, .56f, z), V(.2f, .08f, 1.07f), Palette.White);
        string side = headLeft ? "L" : "R";
        Next($"EventSleep{side}Init_", x, z + .95f);
        Next($"EventSleep{side}Main_", x, z, 0, .5f);
    }

    public void Rug(float x, float z, float width, float depth, uint color) =>
        Sheet(V(x - width / 2, .025f, z + depth / 2), V(width, 0, 0), V(0, 0, -depth), Pattern.Rug, color, width, 6);
}
