/*
 * Draws two lit dens on a winding passage, in coordinates that Evening has already moved and
 * scaled. Build lays the passage at z 0 and then opens a scope for each den, a little nearer the
 * viewer. Parlour and Nursery both call Den for the hollow and its floor before they add furniture
 * and animals. The floor's top is at y .07, where the doorway and the toadstool start.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Outside;

/// <summary>The neighbours downstairs: a mole at tea, and rabbits asleep beside their carrots. Hunting floors are built before them.</summary>
internal static class Burrow
{
    private const uint Hollow = 0x4E2E4E;

    public static void Build(RoomKit room)
    {
        room.Ribbon(V(-9, -.3f, 0), u => new(18 * u, .42f * MathF.Sin(u * 15 + .6f)), 36, .62f, Hollow);
        using (room.At(-3.1f, -.9f, .02f)) Parlour(room);
        using (room.At(3.3f, -.7f, .02f)) Nursery(room);
    }

    private static void Den(RoomKit room, float width, uint light)
    {
        Dome(width + .3f, -.12f, Hollow, Hollow);
        Dome(width, 0, light, 0x9A5450);
        room.Plate(V(0, 0, .03f), width, .14f, Palette.Oak, Palette.Maple);

        // A foot below 0 also makes a dome taller and sets it back: -.12 gives a height of 2.05 +
        // .26 = 2.31 at z .004, so a dark rim shows around the light dome at z .01. Max guards the
        // ends, where rounding could give a negative base and its fractional power would be NaN.
        void Dome(float wide, float foot, uint low, uint high) => room.Skyline(V(0, foot, .01f + foot * .05f), wide, 20,
            x => (2.05f - foot * 2.2f) * MathF.Pow(MathF.Max(0, 1 - 4 * x * x / (wide * wide)), .38f), low, high);
    }

    private static void Parlour(RoomKit room)
    {
        const uint Fur = 0x8A74A8;
        Den(room, 3.8f, 0xF5B46A);
        room.Doorway(V(-.85f, .07f, .04f), 1.15f, 1.45f, 0xB8485A, Palette.Coral);
        room.Blob(V(-.8f, .55f, .06f), .85f, .95f, Fur);
        room.Blob(V(-.75f, 1.05f, .08f), .7f, .58f, Fur);
        foreach (int side in Sides)
        {
            room.Blob(V(-.72f + side * .16f, 1.1f, .1f), .24f, .24f, Palette.Paper, 9);
            room.Blob(V(-.8f + side * .24f, .14f, .1f), .26f, .17f, Palette.Rose, 8);
        }

        room.Eyes(V(-.72f, 1.1f, .11f), .32f, .11f);
        room.Blob(V(-.68f, .94f, .12f), .18f, .13f, Palette.Rose, 7);
        room.Blob(V(-.42f, .62f, .12f), .24f, .2f, Palette.Paper, 7);
        room.Toadstool(V(.55f, .07f, .1f), .8f, Palette.Teal);
        room.Candle(V(.55f, .85f, .2f));
        room.Effect("Glow", .55f, 1.15f, .6f);
        // Steam starts at the cup's upper edge, .62 + .1 = .72.
        room.Effect("Steam", -.42f, .72f, .5f, .35f);
        room.Flowers(V(1.4f, .07f, .1f), .8f);
    }

    private static void Nursery(RoomKit room)
    {
        Den(room, 3.6f, 0xD8906A);
        Rabbits(room);
        room.Plate(V(-.45f, .17f, .25f), 2.1f, .22f, 0x4B72C8, Palette.Sky);
        room.Effect("Dream", -.2f, 1.1f, .5f);
        for (int i = 0; i < 2; i++)
        {
            // A negative height points the carrot down. Both tips meet the floor: .75 - .68 = .07
            // and .6 - .53 = .07.
            room.Peak(V(.95f + i * .36f, .75f - i * .15f, .06f), .28f, i * .15f - .68f, 0xF5802E, Palette.Lamp);
            room.Tuft(V(.95f + i * .36f, .75f - i * .15f, .05f), .3f, Palette.Leaf);
        }
    }

    private static void Rabbits(RoomKit room)
    {
        // Sizes fall from 1.15 to .95 and .75 while z grows, so the smallest rabbit lies in front;
        // the blanket at z .25 covers all three.
        for (int i = 0; i < 3; i++)
        {
            using Meshes.MeshKit.Scope scope = room.At(-1.05f + i * .68f, .1f, .06f + i * .05f, 0, 1.15f - i * .2f);
            uint fur = i == 1 ? Palette.Sand : Palette.Paper;
            foreach (int side in Sides)
                using (room.Tilted(V(side * .15f, .55f, 0), -side * .25f))
                {
                    room.Blob(V(0, .28f, 0), .2f, .62f, fur, 8);
                    room.Oval(V(0, .3f, .005f), .09f, .4f, Palette.Rose, 6);
                }

            room.Blob(V(0, .32f, .02f), .72f, .62f, fur);
            foreach (int side in Sides) room.Hoop(V(side * .16f, .42f, .03f), .07f, .035f, Palette.Ink, 4, .55f, .95f);
            room.Peak(V(0, .3f, .03f), .1f, -.07f, Palette.Coral);
        }
    }
}
