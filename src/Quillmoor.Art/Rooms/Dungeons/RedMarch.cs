/*
 * Builds two sets of props from a RoomKit's basic shapes: a camp of tents and a row of banners on
 * each side. Tents and Banners choose the places and open a room.At scope for each, and Tent and
 * Banner build around their own origin, so a change to either shows in all its copies. Stake
 * serves both the palisade and the foot of each banner.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>What the invaders set up wherever they halt, so that one knows them in any land.</summary>
internal static class RedMarch
{
    private const uint Cloth = 0xE04844, Hem = 0xA02C48, Timber = 0xA87058;

    /// <summary>The captain's tent between two small ones, with a palisade behind them.</summary>
    public static void Tents(RoomKit room)
    {
        // i * i % 3 is 0 for i = 0 and ±3 and 1 for the others, so those three stakes are 2.5 high
        // and the rest 2.32: uneven, yet the same on both sides.
        for (int i = -4; i <= 4; i++) Stake(room, i * .58f, -.55f, 2.5f - i * i % 3 * .18f, i * .03f);
        foreach (int side in Sides)
            using (room.At(side * 1.75f, 0, .75f, 0, .56f)) Tent(room);
        using (room.At(0, 0, .2f, 0, 1.05f)) Tent(room);
        room.Fire(V(.95f, 0, 2.3f), .8f);
        room.Fill(.6f, 2.6f, 3, 0xFFA050, 1.2f, 1.3f);
    }

    /// <summary>A row of banners along either side, each with a goblin's head.</summary>
    public static void Banners(RoomKit room)
    {
        for (int i = 0; i < 3; i++)
            foreach (int side in Sides)
            {
                float z = Stage.Far + 3.1f + i * 4.6f + side * .5f;
                using (room.At(side * (Stage.WingAt(z, side) - .25f), 0, z)) Banner(room, side);
            }
    }

    private static void Tent(RoomKit room)
    {
        room.Turned(V(0, 0, 0), [new(1.5f, 0), new(1.28f, .4f)], Hem, 8, Hem);
        // Starts where the hem ends, at radius 1.28 and height .4. Change both together, or a step
        // shows between them.
        room.Turned(V(0, .4f, 0), [new(1.28f, 0), new(.6f, 1.4f), new(.06f, 2.9f)], Cloth, 8, Palette.Coral);
        using (room.Shining(.95f))
        using (room.At(V(0, 0, 1.5f), V(-.42f, 0, 0))) room.Peak(default, 1.1f, 1.9f, 0xFFB860, Palette.Ink);
        room.Rod(V(0, 3.1f, 0), V(0, 4.1f, 0), .05f, .05f, Timber, 5);
        using (room.Shining())
        using (room.Tilted(V(.03f, 3.85f, .02f), -MathF.PI / 2)) room.Peak(default, .5f, .9f, Palette.Butter);
    }

    private static void Banner(RoomKit room, int side)
    {
        Stake(room, side * .42f, -.3f, 1.25f, side * .18f);
        room.Rod(default, V(0, 3.5f, 0), .075f, .06f, Timber, 6);
        room.Rod(V(-.6f, 3.3f, .05f), V(.6f, 3.3f, .05f), .05f, .05f, Timber, 5);
        using LightScope light = room.Shining(.95f);
        using PieceScope part = room.Alive(V(0, 3.3f, .1f), Movement.Sway(3, 4, side * .2f));
        // The scope opened above lasts to the end of the method, so cloth and face sway together
        // while the stake and rods stand still.
        room.Plate(V(0, 2.45f, .1f), 1.05f, 1.65f, Hem, Cloth);
        room.Oval(V(0, 2.5f, .12f), .5f, .46f, Palette.Butter, 10);
        foreach (int i in Sides)
        {
            // Two tails of .525 fill the cloth's width of 1.05. The negative height makes them
            // hang from its lower edge, at 2.45 - 1.65 / 2 = 1.625.
            room.Peak(V(i * .2625f, 1.63f, .1f), .525f, -.42f, Hem);
            using (room.Tilted(V(i * .18f, 2.52f, .12f), -i * 1.3f)) room.Peak(default, .22f, .34f, Palette.Butter);
            room.Oval(V(i * .1f, 2.52f, .14f), .11f, .14f, Hem, 6);
        }
    }

    private static void Stake(RoomKit room, float x, float z, float height, float lean)
    {
        room.Rod(V(x, 0, z), V(x + lean, height, z), .2f, .17f, Timber, 6, Palette.Sand, isRound: false);
        // The point begins with the rod's upper radius of .17 and adds .36 to the height that the
        // caller asked for.
        room.Turned(V(x + lean, height, z), [new(.17f, 0), new(0, .36f)], Palette.Sand, 6);
    }
}
