using System.Numerics;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>A stove with a long pipe, a counter full of roasts, and laid tables on a checkered floor.</summary>
internal static class Restaurant
{
    private static readonly RoomStyle Style = new((Pattern.Checker, 0xF4D3B4), (Pattern.Stripes, 0xF6D08A), (Pattern.Panels, 0x5FA08C), 0x7A4A3A, 0x9080A4);

    public static void Build(RoomKit room)
    {
        room.Shell(Style);
        room.Counter(-.9f, -4, 3.8f, 0x5FA08C);
        for (int i = 0; i < 4; i++) room.Food(new(-2.3f + i * .85f, 1.01f, -3.9f), i == 2 ? Dish.Bottle : Dish.Roast);
        room.Next("SpawnNpc_", -.3f, -4.9f);
        Stove(room);
        room.Shelf(-2.7f, 2.7f, 2.4f, Goods.Jars);
        room.Shelf(-2.7f, 3.6f, 2.4f, Goods.Jars);
        for (int i = 0; i < 4; i++) Pan(room, -3.5f + i * .52f, 5.1f, .16f + i * .03f);
        room.Window(.1f, 3.8f, 1.5f, 1.4f);
        using (room.Toy(2, Movement.Wobble, new(3.75f, 0, -4.9f), new(3.75f, .6f, -4.9f), new(.7f, 1.2f, .8f))) room.Barrel(3.72f, 0, -4.95f, .85f);

        room.TableForTwo(-3, -2.4f, Palette.Rose);
        room.TableForTwo(.1f, -2.3f, Palette.Teal);
        room.TableForTwo(3.1f, -2.4f, Palette.Rose);
        room.Lantern(-1.9f, 4.6f, -1.9f);
        room.Lantern(2.2f, 4.6f, -1.7f);
        room.Bunting();
        for (int i = 0; i < 4; i++) room.Next("Line_", -1.6f + i * .7f, -3.35f, 180);
        room.LayGrid();
    }

    private static void Stove(RoomKit room)
    {
        const float X = 2.4f, Z = -4.7f;
        room.Box(new(X, .6f, Z), new(1.6f, 1.2f, 1), Palette.Iron, .08f, 0x8C92AC);
        room.Glow = 1.9f;
        room.Box(new(X, .5f, Z + .52f), new(.85f, .4f, .05f), 0xFF9A4A, .1f);
        room.Glow = 1;
        for (int i = -1; i <= 1; i++) room.Box(new(X + i * .28f, .5f, Z + .55f), new(.07f, .44f, .05f), 0x4E4468, 0);
        room.Rod(new(X + .35f, 1.2f, Z - .3f), new(X + .35f, RoomKit.Ceiling - .3f, Z - .3f), .26f, .2f, 0x7A7298, 9, 0x9A90B0);
        using (room.Toy(1, Movement.Hop, new(X - .25f, 1.2f, Z + .1f), new(X - .25f, 1.5f, Z + .2f), new(1, .8f, .9f)))
        {
            room.Turned(new(X - .25f, 1.2f, Z + .1f), [new(0, 0), new(.36f, 0), new(.4f, .42f), new(.43f, .45f), new(0, .43f)], Palette.BrassDark, 12, Palette.Brass);
            room.Ball(new(X - .25f, 1.66f, Z + .1f), new Vector3(.36f, .1f, .36f), Palette.Brass, 11, 5);
            room.Ball(new(X - .25f, 1.78f, Z + .1f), .08f, Palette.Coral, 7, 5);
        }

        room.Effect("Steam", X - .25f, 1.8f, Z + .3f);
        room.Lamp(X, .8f, Z + 1, 0xFF9A4A, .7f);
    }

    private static void Pan(RoomKit room, float x, float y, float radius)
    {
        room.Rod(new(x, y, RoomKit.Back + .2f), new(x, y - .4f, RoomKit.Back + .2f), .03f, .03f, Palette.Walnut, 5);
        room.Ball(new(x, y - .42f - radius, RoomKit.Back + .2f), new Vector3(radius, radius, .07f), Palette.Brass, 11, 6);
    }
}
