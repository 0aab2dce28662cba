/*
 * Puts a round window, an altar and two pillars into a Churchyard room and leaves all else to that
 * base class.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>What the floor below the inn has of the abbey: a round window over an altar.</summary>
internal sealed class Chapel : Churchyard
{
    public override void Landmark(RoomKit room)
    {
        Vector3 middle = V(0, 2.8f, Behind + .05f);
        foreach (int side in Sides) Pillar(room, side * 1.75f, 5.6f);
        room.Box(V(0, 5.8f, -.4f), V(4.4f, .45f, .9f), Stone, .08f);
        room.Box(V(0, .5f, -.2f), V(1.9f, 1, .9f), Stone, .08f);
        room.Plate(V(0, .68f, .26f), .8f, .66f, 0x6A4AA8, Palette.Violet);
        // The altar's top is at y = 1, where the candles stand. i * i * .07f shortens them
        // outwards: .5, .43, .22.
        for (int i = -2; i <= 2; i++) room.Candle(V(i * .35f, 1, -.1f), .5f - i * i * .07f);
        using (room.Shining(1.1f))
        {
            room.Blob(middle, 2.6f, 2.6f, Palette.Dark(Colors.Wall, .25f), 20);
            for (int i = 0; i < 12; i++)
            {
                float angle = i * MathF.Tau / 12;
                // Twelve panes, 30 degrees apart: even ones take the accent, odd ones Sky and Rose
                // by turns. They lie .02 before the backing and .01 behind the centre.
                room.Leaf(middle + new Vector3(Around(angle) * .3f, .02f), angle, .95f,
                    i % 2 == 0 ? Colors.Accent : i % 4 == 1 ? Palette.Sky : Palette.Rose, .19f);
            }

            room.Oval(middle + V(0, 0, .03f), .55f, .55f, Palette.White, 10, Palette.Lamp);
        }

        room.Fill(0, 2.6f, .9f, Colors.Accent, .9f, 1.2f);
    }
}
