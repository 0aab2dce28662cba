using System.Numerics;

namespace Quillmoor.Art.Rooms;

internal sealed partial class RoomKit
{
    /// <summary>A tall clock with a face that smiles at nobody in particular.</summary>
    public void Clock(float x, float z)
    {
        Box(V(x, .25f, z), V(.95f, .5f, .6f), Palette.Walnut, .06f, Palette.Oak);
        Box(V(x, 1.15f, z), V(.7f, 1.4f, .46f), Palette.Oak, .05f, Palette.Maple);
        Box(V(x, 1.15f, z + .22f), V(.42f, 1.05f, .05f), 0x4A2E52, .05f, Palette.Plum);
        Rod(V(x, 1.6f, z + .26f), V(x, .95f, z + .26f), .025f, .025f, Palette.Brass, 5);
        Ball(V(x, .88f, z + .28f), V(.12f, .12f, .05f), Palette.Lamp, 9, 6);
        Box(V(x, 2.2f, z), V(.95f, .8f, .55f), Palette.Oak, .12f, Palette.Maple);
        Ball(V(x, 2.2f, z + .27f), V(.31f, .31f, .05f), Palette.Paper, 14, 7);
        Rod(V(x, 2.2f, z + .33f), V(x, 2.4f, z + .33f), .025f, .02f, Palette.Ink, 4);
        Rod(V(x, 2.2f, z + .33f), V(x + .13f, 2.12f, z + .33f), .025f, .02f, Palette.Ink, 4);
        Ball(V(x, 2.68f, z), V(.14f, .14f, .14f), Palette.Brass, 8, 6);
    }

    /// <summary>A brass key for each room, below two rows of pigeonholes.</summary>
    public void KeyBoard(float x, float y)
    {
        Box(V(x, y, Back + .12f), V(2.9f, 1.7f, .2f), Palette.Walnut, .05f, Palette.Oak);
        Box(V(x, y + .92f, Back + .2f), V(3.1f, .14f, .4f), Palette.Maple);
        for (int i = 0; i < 12; i++)
        {
            (float column, float row) = (x - 1.15f + i % 6 * .46f, y - .35f - i / 6 * .45f);
            Turned(V(column, row, Back + .25f), [new(.03f, -.16f), new(.035f, .02f), new(.09f, .05f), new(.09f, .17f), new(.03f, .2f)], Palette.Brass, 6, Palette.Butter);
            if (i >= 6) continue;
            Box(V(column, y + .5f, Back + .22f), V(.38f, .5f, .05f), 0x4A2434, 0);
            if (i % 3 != 1) Box(V(column, y + .42f, Back + .27f), V(.28f, .3f, .04f), i % 2 == 0 ? Palette.Paper : Palette.Rose, 0);
        }
    }

    /// <summary>An upright piano with a candle and two sheets of music.</summary>
    public void Piano(float x, float z)
    {
        Box(V(x, .75f, z), V(1.8f, 1.5f, .55f), 0x5A3157, .06f, 0x8A4A6A);
        Box(V(x, 1.54f, z + .02f), V(1.92f, .1f, .66f), 0x8A4A6A, .04f, 0xB06A80);
        Box(V(x, .78f, z + .45f), V(1.75f, .12f, .42f), 0x6E3C5E, .03f);
        Box(V(x, .87f, z + .47f), V(1.6f, .06f, .3f), Palette.Paper, .01f);
        for (int i = 0; i < 9; i++) Box(V(x - .72f + i * .18f, .92f, z + .4f), V(.08f, .05f, .17f), Palette.Ink, 0);
        foreach (int side in Sides)
        {
            Rod(V(x + side * .8f, 0, z + .58f), V(x + side * .8f, .74f, z + .58f), .05f, .06f, Palette.Walnut, 6);
            using (At(V(x + side * .2f, 1.2f, z + .31f), V(-.2f, 0, side * .06f))) Box(default, V(.36f, .44f, .03f), Palette.Paper, 0);
        }

        Food(V(x + .7f, 1.59f, z), Dish.Candle);
    }

    public void Chest(float x, float z, uint color)
    {
        Box(V(x, .3f, z), V(.95f, .6f, .65f), Palette.Oak, .05f, Palette.Maple);
        using (At(V(x - .46f, .6f, z), V(0, 0, -MathF.PI / 2))) Turned([new(0, 0), new(.32f, 0), new(.32f, .92f), new(0, .92f)], Palette.Maple, 12);
        foreach (int side in Sides) Box(V(x + side * .3f, .46f, z), V(.12f, .94f, .7f), color, .05f, Palette.Light(color, .2f));
        Box(V(x, .62f, z + .34f), V(.18f, .2f, .06f), Palette.Brass);
    }

    /// <summary>Water for what comes out of the fire.</summary>
    public void Trough(float x, float z)
    {
        Box(V(x, .35f, z), V(1.3f, .7f, .7f), Palette.Oak, .05f, Palette.Maple);
        Box(V(x, .68f, z), V(1.12f, .08f, .52f), 0x5FB4D8, .02f, 0x9CDCF0);
        foreach (int side in Sides) Box(V(x + side * .5f, .36f, z), V(.1f, .74f, .74f), Palette.Iron, .02f);
    }
}
