/*
 * Furnishes the alchemist's room in one pass: Build puts up the shell, adds furniture, toys and
 * lights, then sets the queue and lays the grid once the furniture stands. Cauldron and Globe take
 * a floor position and work in room coordinates, while Still is built around the origin and relies
 * on the scope its caller opens. Shapes added inside a Toy or Alive scope belong to that moving
 * piece; the rest stay put.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>A bubbling cauldron among shelves of bottles, with a round window to the stars.</summary>
internal static class AlchemyRoom
{
    private const uint Bubbles = 0x8CF07A;
    private static readonly RoomStyle Style =
        new((Pattern.Flags, 0xA596B8), (Pattern.Stars, 0x8A68B8), (Pattern.Blocks, 0x8A7CA6), 0x54406C, 0x8070B0);

    public static void Build(RoomKit room)
    {
        room.Shell(Style);
        Cauldron(room, -.3f, -2.95f);
        // Books go where the remainder is 2: on the third shelf at the left, and on the first and
        // fourth at the right. The added 1 keeps the sum from going negative when side is -1.
        for (int i = 0; i < 4; i++)
            foreach (int side in Sides) room.Shelf(side * 2.65f, 2.2f + i * .92f, 2.4f, (i + side + 1) % 3 == 2 ? Goods.Books : Goods.Potions);

        room.Counter(2.4f, -4.2f, 2.6f, Palette.Teal);
        for (int i = 0; i < 3; i++) room.Food(new(1.5f + i * .45f, CounterTop, -4.1f), Dish.Bottle);
        using (room.At(3.3f, CounterTop, -4.1f)) Still(room);
        room.KeeperOnStep(2.4f);
        room.Porthole(0, 4, 1.7f);
        room.Owl(V(0, 2.32f, Back + .4f));
        // The perch is centred at 2.26 and .12 thick, so its top is at 2.32, exactly where the owl
        // sits.
        room.Box(V(0, 2.26f, Back + .3f), V(1, .12f, .56f), Palette.Maple);
        room.Larder(-5.35f, 5.8f, 3);
        room.Spider(V(5.4f, 5.2f, -4.5f), 1.7f);
        // The toy and Globe are each told the position, so move both together or the globe will
        // wobble about the wrong point.
        using (room.Toy(2, Movement.Wobble, V(-3.5f, 0, -4.5f), V(.9f, 1.8f, .9f))) Globe(room, -3.5f, -4.5f);
        room.Stool(-2.4f, -3.1f, Palette.Leaf, 40);
        room.Stool(3.8f, -2.4f, Palette.Leaf, -35);
        room.Lantern(-4.1f, 5, -2, 0xE0B0FF);
        room.Lantern(4.1f, 5, -2, 0xFFC08A);
        room.Rug(0, -1.2f, 3, 1.4f, Palette.Violet);
        room.Queue((1.3f, -3.25f), (3.4f, -3.25f), (-1.7f, -4.1f), (1.2f, -2.1f));
        room.LayGrid();
    }

    private static void Cauldron(RoomKit room, float x, float z)
    {
        room.Fire(V(x, .02f, z + .72f), .55f);
        // Five logs at steps of 1.3 radians, slightly more than an even fifth of a circle, rise
        // from the rim of the fire to meet at y .16, below the pot's foot at .24.
        for (int i = 0; i < 5; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * 1.3f);
            room.Rod(new(x + cos * .75f, .06f, z + sin * .6f), new(x, .16f, z), .08f, .07f, Palette.Walnut, 5);
        }

        // Pot, brew and stirring stick share this scope and wobble as one, while the fire and logs
        // stay still.
        using (room.Toy(1, Movement.Wobble, V(x, .2f, z), V(1.7f, 1.3f, 1.3f)))
        {
            room.Turned(V(x, .24f, z), [new(0, 0), new(.5f, .05f), new(.8f, .47f), new(.72f, .9f), new(.82f, 1), new(.7f, 1)], 0xB85A3C, 13,
                Palette.Lamp);
            // The brew lies at 1.2, just below the rim at .24 + 1 = 1.24, and its .68 fits the
            // opening of .7.
            room.Flame(new(x, 1.2f, z), new(.68f, .16f, .68f), Bubbles);
            // The stick turns about y .6, inside the pot and below its visible end, so it seems to
            // stir.
            using (room.Alive(V(x, .6f, z), Movement.Sway(16, 4))) room.Rod(V(x, 1.05f, z), V(x, 2, z), .05f, .06f, Palette.Maple, 6);
        }

        room.Lamp(x, 1.9f, z + .3f, 0x9CF08A, 1.5f);
        room.Effect("Bubbles", x, 1.25f, z + .2f);
        room.Spot("smoke_01", x, 1.3f, z);
    }

    private static void Still(RoomKit room)
    {
        room.Flame(V(0, .24f, 0), V(.22f, .24f, .22f), 0xF08AC0, 1.25f);
        room.Rod(V(0, .42f, 0), V(0, .68f, 0), .07f, .05f, 0xE8F4FF, 7);
        // Starts where the upright tube ends, at .68, and slopes down to the smaller vessel at x
        // -.5.
        room.Rod(V(0, .68f, 0), V(-.45f, .42f, 0), .04f, .04f, 0xE8F4FF, 6);
        room.Flame(V(-.5f, .17f, 0), V(.12f, .17f, .12f), 0x8CD8F0, 1.25f);
        room.Spot("smoke_02", 0, .72f, 0, scale: .5f);
    }

    private static void Globe(RoomKit room, float x, float z)
    {
        room.Turned(new(x, 0, z), [new(0, 0), new(.4f, 0), new(.3f, .12f), new(.08f, .25f), new(.08f, .85f)], Palette.Walnut, 9, Palette.Oak);
        room.Ball(new(x, 1.3f, z), .46f, 0x4F8FC8, 14, 9);
        // The land is a flattened ball pushed through the sea: .14 + .34 = .48 passes the globe's
        // radius of .46, so a patch stands out.
        room.Ball(new(x - .12f, 1.4f, z + .14f), new Vector3(.26f, .22f, .34f), Palette.Leaf, 9, 6);
        room.Ball(new(x + .2f, 1.12f, z + .16f), new Vector3(.2f, .18f, .26f), 0x8CC86A, 8, 6);
        // The profile stays between radius .5 and .57 and never meets the axis, which makes a
        // tilted ring with room for the globe inside.
        using (room.At(new(x, 1.3f, z), new(0, 0, .4f)))
            room.Turned([new(.5f, -.03f), new(.57f, -.03f), new(.57f, .03f), new(.5f, .03f)], Palette.Brass, 14);
    }
}
