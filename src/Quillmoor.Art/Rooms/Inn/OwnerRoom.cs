using System.Numerics;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>The keeper's own parlour below the roof: fire, books, and gold on the desk.</summary>
internal static class OwnerRoom
{
    private static readonly RoomStyle Style = new((Pattern.Planks, 0xC07A58), (Pattern.Stars, 0x6E7CC8), (Pattern.Panels, 0x9A5A50), 0x7A4438, 0x8A7AB4);

    public static void Build(RoomKit room)
    {
        room.Shell(Style);
        room.Fireplace(.1f);
        room.Effect("Fire", .1f, .4f, RoomKit.Back + .9f);
        BookCase(room, -2.4f);
        room.Painting(-2.4f, 4.7f, 1.5f, 1.1f);
        Desk(room, 2.45f, -4.05f);
        room.Window(2.4f, 3.6f, 1.8f, 1.6f);
        room.Next("SpawnNpc_", 2.45f, -4.9f);
        room.Armchair(-1.5f, -2.9f, Palette.Coral, 35);
        room.Armchair(1.3f, -2.5f, Palette.Teal, -35);
        room.Rug(-.1f, -2, 4.4f, 2.4f, Palette.Violet);
        using (room.Toy(1, Movement.Wobble, new(3.65f, 0, -4.8f), new(3.65f, .8f, -4.8f), new(.9f, 1.6f, .9f))) room.Plant(3.65f, 0, -4.85f, 1.1f);
        using (room.Toy(2, Movement.Hop, new(-3.3f, 0, -3), new(-3.3f, .5f, -3), new(1.1f, 1, .9f))) Safe(room, -3.35f, -3.2f);
        room.Lantern(-2.4f, 5.6f, -1.5f, power: 1);
        room.Lantern(3.7f, 4.7f, -1.6f);
        room.Spot("GatePoint", 2.6f, 0, -2.6f);
        for (int i = 0; i < 3; i++) room.Next("Line_", 1.7f + i * .8f, -3.2f, 180);
        room.LayGrid();
        Roof.Build(room);
    }

    private static void BookCase(RoomKit room, float x)
    {
        const float Front = RoomKit.Back + .5f;
        room.Sheet(new(x - 1.2f, .1f, Front), new(2.4f, 0, 0), new(0, 3.3f, 0), Pattern.Books, Palette.White, 2.4f);
        room.Box(new(x, 3.47f, RoomKit.Back + .3f), new(2.66f, .16f, .62f), Palette.Maple, .04f);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1]) room.Box(new(x + side * 1.25f, 1.7f, RoomKit.Back + .3f), new(.14f, 3.4f, .6f), Palette.Maple);
    }

    private static void Desk(RoomKit room, float x, float z)
    {
        room.Box(new(x, .42f, z), new(2.2f, .84f, .8f), Palette.Walnut, .06f, Palette.Oak);
        room.Box(new(x, .9f, z), new(2.4f, .12f, .95f), Palette.Maple, .04f);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1]) room.Box(new(x + side * .7f, .45f, z + .41f), new(.6f, .5f, .05f), Palette.Oak, .03f, Palette.Maple);
        for (int i = 0; i < 5; i++)
        {
            float high = .08f + .06f * i;
            room.Turned(new(x - .85f + i * .2f, .96f, z + .2f), [new(0, 0), new(.09f, 0), new(.09f, high), new(0, high)], Palette.Brass, 8, Palette.Lamp);
        }

        room.Box(new(x + .5f, .99f, z + .1f), new(.6f, .06f, .42f), Palette.Paper, .02f);
        room.Food(new(x + .98f, .96f, z), Dish.Candle);
    }

    private static void Safe(RoomKit room, float x, float z)
    {
        room.Box(new(x, .5f, z), new(1, 1, .8f), Palette.Iron, .08f, 0x8C92AC);
        room.Box(new(x, .5f, z + .41f), new(.78f, .78f, .06f), 0x7E86A4, .05f, 0xA0A8C4);
        room.Ball(new(x, .5f, z + .46f), new Vector3(.17f, .17f, .06f), Palette.Brass, 10, 6);
        room.Ball(new(x, 1.12f, z), new Vector3(.3f, .2f, .26f), Palette.Sand, 9, 6);
        room.Ball(new(x, 1.32f, z), .09f, Palette.Brass, 7, 5);
    }
}
