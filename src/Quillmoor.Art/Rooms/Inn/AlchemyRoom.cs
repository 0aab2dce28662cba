using System.Numerics;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>A bubbling cauldron among shelves of bottles, with a round window to the stars.</summary>
internal static class AlchemyRoom
{
    private const uint Bubbles = 0x8CF07A;
    private static readonly RoomStyle Style = new((Pattern.Flags, 0xA596B8), (Pattern.Stars, 0x8A68B8), (Pattern.Blocks, 0x8A7CA6), 0x54406C, 0x8070B0);

    public static void Build(RoomKit room)
    {
        room.Shell(Style);
        Cauldron(room, -.3f, -2.95f);
        for (int i = 0; i < 4; i++)
        {
            room.Shelf(-2.6f, 2.2f + i * .92f, 2.4f, i == 2 ? Goods.Books : Goods.Potions);
            room.Shelf(2.5f, 2.2f + i * .92f, 2.6f, i % 2 == 0 ? Goods.Books : Goods.Potions);
        }

        room.Counter(2.4f, -4, 2.6f, 0x6E4A92);
        for (int i = 0; i < 3; i++) room.Food(new(1.5f + i * .45f, 1.01f, -3.9f), Dish.Bottle);
        Still(room, 3.1f, -4);
        room.Next("SpawnNpc_", 2.2f, -4.9f);
        RoundWindow(room, 0, 4.3f);
        using (room.Toy(2, Movement.Wobble, new(-3.5f, 0, -4.4f), new(-3.5f, .9f, -4.4f), new(.9f, 1.8f, .9f))) Globe(room, -3.5f, -4.5f);
        room.Stool(-2.6f, -3.1f, 40);
        room.Stool(3.4f, -2.7f, -35);
        room.Lantern(-3, 5.4f, -1.6f, 0xC8A0FF);
        room.Lantern(3, 5.3f, -1.6f, 0xFFC08A);
        room.Rug(0, -1.2f, 3, 1.4f, Palette.Violet);
        for (int i = 0; i < 4; i++) room.Next("Line_", .9f + i * .75f, -3.3f, 180);
        room.LayGrid();
    }

    private static void Cauldron(RoomKit room, float x, float z)
    {
        room.Flame(new(x, .12f, z), new(.55f, .16f, .45f), 0xFF9A4A);
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * 1.3f);
            room.Rod(new(x + cos * .75f, .06f, z + sin * .6f), new(x, .16f, z), .08f, .07f, Palette.Walnut, 5);
        }

        using (room.Toy(1, Movement.Wobble, new(x, .2f, z), new(x, .8f, z), new(1.7f, 1.3f, 1.3f)))
        {
            room.Turned(new(x, .24f, z), [new(0, 0), new(.5f, .05f), new(.8f, .47f), new(.72f, .9f), new(.82f, 1), new(.7f, 1), new(.62f, .85f)], 0x4A4468, 15, 0x7A74A8);
            room.Flame(new(x, 1.12f, z), new(.66f, .08f, .66f), Bubbles);
            room.Rod(new(x + .2f, 1.05f, z), new(x + .75f, 1.9f, z + .1f), .05f, .06f, Palette.Maple, 6);
        }

        room.Lamp(x, 1.9f, z + .3f, 0x9CF08A, 1.5f);
        room.Effect("Bubbles", x, 1.25f, z + .2f);
        room.Spot("smoke_01", x, 1.3f, z);
    }

    private static void Still(RoomKit room, float x, float z)
    {
        room.Flame(new(x, 1.32f, z), new(.22f, .24f, .22f), 0xF08AC0, 1.25f);
        room.Rod(new(x, 1.5f, z), new(x, 1.75f, z), .07f, .05f, 0xE8F4FF, 7);
        room.Rod(new(x, 1.75f, z), new(x - .45f, 1.5f, z), .04f, .04f, 0xE8F4FF, 6);
        room.Flame(new(x - .5f, 1.2f, z), new(.12f, .17f, .12f), 0x8CD8F0, 1.25f);
        room.Spot("smoke_02", x, 1.8f, z, scale: .5f);
    }

    private static void RoundWindow(RoomKit room, float x, float y)
    {
        const float Wall = RoomKit.Back;
        room.Ball(new(x, y, Wall + .16f), new Vector3(.95f, .95f, .12f), Palette.Brass, 20, 9);
        room.Flame(new(x, y, Wall + .26f), new(.76f, .76f, .05f), 0x6F86E8, 1.3f);
        room.Flame(new(x + .22f, y + .2f, Wall + .31f), new(.24f, .24f, .03f), 0xFFF6D8);
        for (int i = 0; i < 4; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.PI / 4);
            room.Rod(new(x - cos * .8f, y - sin * .8f, Wall + .32f), new(x + cos * .8f, y + sin * .8f, Wall + .32f), .03f, .03f, Palette.BrassDark, 4);
        }
    }

    private static void Globe(RoomKit room, float x, float z)
    {
        room.Turned(new(x, 0, z), [new(0, 0), new(.4f, 0), new(.3f, .12f), new(.08f, .25f), new(.08f, .85f)], Palette.Walnut, 9, Palette.Oak);
        room.Ball(new(x, 1.3f, z), .46f, 0x4F8FC8, 14, 9);
        room.Ball(new(x - .12f, 1.4f, z + .14f), new Vector3(.26f, .22f, .34f), Palette.Leaf, 9, 6);
        room.Ball(new(x + .2f, 1.12f, z + .16f), new Vector3(.2f, .18f, .26f), 0x8CC86A, 8, 6);
        using (room.At(new(x, 1.3f, z), new(0, 0, .4f)))
            room.Turned([new(.5f, -.03f), new(.57f, -.03f), new(.57f, .03f), new(.5f, .03f)], Palette.Brass, 14);
    }
}
