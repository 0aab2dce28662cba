/*
 * Builds the last hall of the mine on top of the Mine base, which also supplies the carts and
 * tracks. The gate gets crystals, lanterns and carts, Works raises a crystal boulder, and
 * PaintMiddle lays three tracks. Side, -1 or 1, mirrors positions and also picks the colours.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>The deep shaft, where all rails end.</summary>
internal sealed class DeepShaft() : Mine(new(0xB48098, 0x84589C, 0x7860A4, 0xFFD0B0, 0xFF8AB8))
{
    protected override bool LeadsDeep => true;

    protected override void FlankGate(RoomKit room)
    {
        foreach (int side in Sides)
        {
            using (room.At(side * 3.6f, 0, Stage.Far + 1.3f))
            {
                // The cluster peaks in the middle: lengths 1.6, 2.55, 3.5, 2.55, 1.6, with leans
                // from .4 to -.4.
                for (int i = 0; i < 5; i++)
                    room.Crystal(V((i - 2) * .42f, 0, i % 2 * .4f), 3.5f - MathF.Abs(i - 2) * .95f, .42f, side < 0 ? Colors.Accent : Palette.Lamp,
                        (2 - i) * .2f);
                room.Fill(0, 1.6f, 1.6f, side < 0 ? Colors.Accent : Palette.Lamp, .9f, 1.1f);
            }

            // The pivot is at 4.4, above the lantern at 3.1, so it swings from overhead.
            using (room.Alive(V(side * 4.6f, 4.4f, Stage.Far + 2.2f), Movement.Sway(6, 3, side * .2f)))
                room.HungLantern(V(side * 4.6f, 3.1f, Stage.Far + 2.2f), 4.4f);
            using (room.At(side * 2.9f, 0, Stage.Far + 2.9f, side * .2f, .8f)) Cart(room, side < 0 ? Palette.Coral : Palette.Teal);
        }
    }

    /// <summary>Left standing, since it's larger than every cart.</summary>
    protected override void Works(RoomKit room, int side)
    {
        room.Boulder(V(side * .7f, -.1f, -.2f), V(2.6f, 1.3f, 2.2f), Colors.Wall, Palette.Light(Colors.Wall, .3f));
        using LightScope light = room.Shining(1.05f);
        uint stone = side < 0 ? Colors.Accent : Palette.Honey;
        // From i = 0 to 4 the crystals shrink from 2.9 to 1.1 and move inward across the boulder.
        for (int i = 0; i < 5; i++)
            room.Crystal(V(side * (.95f - i * .38f), .3f, .35f + i % 2 * .35f), 2.9f - i * .45f, .42f - i * .04f,
                i % 2 == 0 ? stone : Palette.Light(stone, .3f),
                side * (i - 1.4f) * .17f);
    }

    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        foreach (int side in Sides)
            Track(brush, new(0, -16.5f), new(0, -12.4f), new(side * .5f, -8.8f), new(side * 2.5f, -4.6f),
                new(side * 3.3f, 0), new(side * 3.2f, 9));
        // The side tracks share their first two points with this one and then part; painted last,
        // it covers the shared stretch.
        Track(brush, new(0, -16.5f), new(0, -8), new(0, 0), new(0, 9));
    }
}
