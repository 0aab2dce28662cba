/*
 * Builds the dining room: a counter with food, a stove with a steaming pot, shelves, pans and
 * three tables. Build places these in the given RoomKit and leaves the stove and the single pans
 * to helpers. The stove keeps its own coordinates, from which fire, pipe, pot, steam and lamp are
 * measured, so it can be moved in one place.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>A stove with a long pipe, a counter full of roasts, and laid tables on a checkered floor.</summary>
internal static class Restaurant
{
    private static readonly RoomStyle Style =
        new((Pattern.Checker, 0xF4D3B4), (Pattern.Stripes, 0xF6D08A), (Pattern.Checker, 0x8CC4E0), 0x7A4A3A, 0x9080A4);

    public static void Build(RoomKit room)
    {
        room.Shell(Style);
        room.Counter(-1.3f, -4.2f, 3.8f, 0x4F8FC8);
        // Dishes stand at -2.8, -2.2, -1.6 and -1, which leaves the counter free in front of the
        // keeper at -.2.
        for (int i = 0; i < 4; i++) room.Food(V(-2.8f + i * .6f, CounterTop, -4.1f), i == 2 ? Dish.Bottle : Dish.Roast);
        room.KeeperOnStep(-.2f);
        Stove(room);
        room.Shelf(-2.7f, 2.7f, 2.4f, Goods.Jars);
        room.Shelf(-2.7f, 3.6f, 2.4f, Goods.Jars);
        // Pans grow from radius .16 to .25 as they go right, and hang from one height.
        for (int i = 0; i < 4; i++) Pan(room, -3.55f + i * .56f, 5.4f, .16f + i * .03f);
        room.Window(.1f, 3.2f, 1.4f, 1.3f);
        // Cat and barrel share the scope, so the cat wobbles along with what it sits on.
        using (room.Toy(2, Movement.Wobble, V(3.75f, 0, -4.95f), V(.8f, 1.9f, .8f)))
        {
            room.Barrel(3.75f, 0, -4.95f, .9f);
            room.Cat(V(3.7f, .9f, -4.8f), 0xB8A8D8, .9f);
        }

        foreach (int side in Sides) room.Larder(side * 5.35f, 5.7f, 3);
        room.Painting(1.9f, 4.2f, .85f, Motif.Moor);

        room.TableForTwo(-3, -2.4f, Palette.Rose);
        room.TableForTwo(.05f, -2.2f, Palette.Leaf);
        room.TableForTwo(3.15f, -2.55f, Palette.Rose);
        room.Lantern(-4.1f, 4.9f, -2);
        room.Lantern(4.1f, 4.9f, -2);
        room.Bunting();
        room.Queue((.9f, -3.4f), (-1.3f, -3.3f), (1.9f, -3.4f), (-2.3f, -3.3f));
        room.LayGrid();
    }

    private static void Stove(RoomKit room)
    {
        const float X = 2.4f, Z = -4.7f;
        room.Box(new(X, .6f, Z), new(1.6f, 1.2f, 1), 0xC8504A, .08f, Palette.Coral);
        // Glow is raised for the fire's opening alone and set back before the bars, which stand
        // out before it and must look dark.
        room.Glow = 1.9f;
        room.Box(new(X, .5f, Z + .52f), new(.85f, .4f, .05f), 0xFF9A4A, .1f);
        room.Glow = 1;
        for (int i = -1; i <= 1; i++) room.Box(new(X + i * .28f, .5f, Z + .55f), new(.07f, .44f, .05f), 0x4E4468, 0);
        room.Rod(new(X + .5f, 1.2f, Z - .3f), new(X + .5f, Ceiling - .3f, Z - .3f), .26f, .2f, 0xC8743C, 8, Palette.Maple);
        // The pot stands at 1.2, the top of the stove. The lid has a scope of its own inside this
        // one: it sways by itself and still hops with the pot.
        using (room.Toy(1, Movement.Hop, V(X - .25f, 1.2f, Z + .1f), V(1, .8f, .9f)))
        {
            room.Turned(new(X - .25f, 1.2f, Z + .1f), [new(0, 0), new(.36f, 0), new(.4f, .42f), new(.43f, .45f), new(0, .43f)], Palette.BrassDark,
                12, Palette.Brass);
            using PieceScope lid = room.Alive(V(X - .25f, 1.66f, Z), Movement.Sway(7, 30));
            room.Ball(new(X - .25f, 1.66f, Z + .1f), new Vector3(.36f, .1f, .36f), Palette.Brass, 11, 5);
            room.Ball(new(X - .25f, 1.78f, Z + .1f), .08f, Palette.Coral, 7, 5);
        }

        // Outside the toy's scope, so the steam stays in place when the pot hops; its x has to
        // match the pot's.
        room.Effect("Steam", X - .25f, 1.8f, Z + .3f);
        room.Lamp(X, .8f, Z + 1, 0xFF9A4A, .7f);
    }

    private static void Pan(RoomKit room, float x, float y, float radius)
    {
        room.Rod(new(x, y, Back + .2f), new(x, y - .4f, Back + .2f), .03f, .03f, Palette.Walnut, 5);
        // The centre hangs a radius below the end of the handle, so the rim touches it at whatever
        // size: with .16 the centre is at y - .56.
        using (room.Shining(.95f)) room.Blob(V(x, y - .4f - radius, Back + .25f), radius * 2, radius * 2, 0xE08A4A, 10);
    }
}
