/*
 * Builds the arrival hall in two variants, a plain one and one for a feast. Both Build and
 * BuildForFeast start with Furnish, which raises the shell, places desk, keys, seats and guests'
 * places, and lays the grid; they differ in the decoration added afterwards. A change to the
 * furniture in Furnish therefore reaches both variants. Toys are numbered 1 to 4 across Furnish
 * and Desk.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>Where guests arrive: the front desk under a wheel of candles, kept by a cat.</summary>
internal static class Lobby
{
    private const float DeskZ = -4.2f;
    private static readonly RoomStyle Style =
        new((Pattern.Planks, 0xD99A62), (Pattern.Damask, 0xE8897A), (Pattern.Panels, 0xF0D4B0), 0x8A5040, 0x8A7AA8);

    public static void Build(RoomKit room)
    {
        // Furnish has laid the grid by the time it returns. What follows here hangs above height 5
        // and stands in nobody's way.
        Furnish(room);
        room.Portrait(-5.35f, 5.15f, Palette.Violet, isLady: true);
        room.Portrait(5.35f, 5.15f, 0x4B62B8, isLady: false);
    }

    /// <summary>Decked for a feast.</summary>
    public static void BuildForFeast(RoomKit room)
    {
        Furnish(room);
        room.Bunting();
        foreach (int side in Sides) room.Ivy(side * 5.35f, 5.3f);
    }

    private static void Furnish(RoomKit room)
    {
        room.Shell(Style);
        room.Rug(0, -2.1f, 5, 2.6f, Palette.Coral);
        Desk(room);
        // The scope shifts the whole board .12 forward, so the depths inside KeyBoard can still be
        // written from Back.
        using (room.At(0, 0, .12f)) KeyBoard(room, 2);
        room.Chandelier(0, 3.95f, -2.9f);
        room.Window(-3, 3.25f, 1.2f, 1.4f, Palette.Teal);
        room.Birdcage(2.75f, 4.3f, -2.4f);

        using (room.Toy(1, Movement.Wobble, V(-3.55f, 0, -4.7f), V(1.2f, 2, 1))) room.Plant(-3.55f, 0, -4.7f, 1.3f, Palette.Sky);
        using (room.Toy(4, Movement.Hop, V(3.5f, 0, -5), V(1.2f, 3.3f, .8f))) room.Clock(3.5f, -5, 1.12f);
        foreach (int side in Sides) room.Armchair(side * 2.55f, -3, Palette.Teal, -side * 20);
        Luggage(room, -3.9f, -2.7f);
        room.Next("SpawnEventNpc_", 3.9f, -2.2f, -25);
        room.Queue((-1.1f, -3.25f), (1.1f, -3.25f), (-1.6f, -2.1f), (1.6f, -2.1f));
        room.LayGrid();
    }

    private static void Desk(RoomKit room)
    {
        room.Counter(0, DeskZ, 3.4f, 0xB8505A);
        room.KeeperOnStep(0);
        // The light scope below opens after the cat, which is therefore drawn without it; bell and
        // flowers are drawn under it.
        using (room.Toy(2, Movement.Hop, V(1.2f, CounterTop, DeskZ + .2f), V(1, 1.2f, .6f))) room.Cat(V(1.2f, CounterTop, DeskZ + .2f), 0xF5A040);
        using LightScope light = room.Shining();
        // The points of a turned shape are radius and height from the foot up. This bell narrows
        // to .03, widens to a knob of .06 and ends at radius 0, which closes its top.
        using (room.Toy(3, Movement.Wobble, V(-.7f, CounterTop, DeskZ + .2f), V(.6f, .6f, .6f)))
            room.Turned(V(-.7f, CounterTop, DeskZ + .2f), [new(.2f, 0), new(.15f, .15f), new(.03f, .23f), new(.06f, .31f), new(0, .33f)],
                Palette.Brass, 8, Palette.Butter);
        room.Flowers(V(-1.35f, CounterTop, DeskZ));
    }

    /// <summary>A brass key for each room, below a row of pigeonholes with letters.</summary>
    private static void KeyBoard(RoomKit room, float y)
    {
        using LightScope light = room.Shining(.92f);
        room.Box(V(0, y, Back + .08f), V(2.7f, 1.3f, .14f), Palette.Oak, .05f, Palette.Maple);
        room.Plate(V(0, y - .28f, Back + .16f), 2.5f, .58f, 0x2A7A7C, Palette.Teal);
        for (int i = 0; i < 6; i++)
        {
            // Six holes run from -1.05 to 1.05 in steps of .42. The key's bow hangs .47 below its
            // hole and .01 before it.
            Vector3 hole = V(-1.05f + i * .42f, y + .32f, Back + .16f), bow = hole + V(0, -.47f, .01f);
            room.Plate(hole, .35f, .44f, Palette.Plum, Palette.Ink);
            // Leaves holes 1 and 4 empty; letters lie in 0, 2, 3 and 5, on white paper in the even
            // ones and pink in the odd.
            if (i % 3 != 1)
            {
                room.Plate(hole + V(0, -.09f, .01f), .3f, .22f, i % 2 == 0 ? Palette.Paper : 0xFFD0DC);
                // The negative height turns the peak point down, which makes it the flap of an
                // envelope.
                room.Peak(hole + V(0, .02f, .02f), .3f, -.13f, Palette.Sand);
            }

            // Key 3 is out, so five keys hang below six holes. The skip must follow the letter, as
            // hole 3 still gets one.
            if (i == 3) continue;
            room.Hoop(bow, .065f, .05f, Palette.Lamp, 6);
            room.Stroke(bow - V(0, .06f, 0), 0, -.28f, .05f, Palette.Lamp);
            room.Plate(bow + V(.05f, -.28f, 0), .09f, .09f, Palette.Lamp);
        }
    }

    private static void Luggage(RoomKit room, float x, float z)
    {
        room.Chest(V(x, 0, z), 0x4B72C8, .85f);
        room.Turned(V(x, .7f, z), [new(.24f, 0), new(.24f, .26f), new(0, .27f)], Palette.Rose, 8, Palette.Paper);
    }
}
