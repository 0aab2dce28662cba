/*
 * Sets the centrepiece of a room and paints its middle: Landmark stands eleven brass pipes on a
 * dais behind a keyboard case with candles and cold fires, and PaintMiddle lays a glow and then a
 * rose over it, both centred on (0, -7).
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>Nobody plays the organ, and it is heard all the same.</summary>
internal sealed class OrganLoft() : Abbey(new(0x8C80AC, 0x70649C, 0x6458A0, 0xD8C8FF, 0xB48CFF))
{
    public override void Landmark(RoomKit room)
    {
        Dais(room, Stone);
        for (int i = -5; i <= 5; i++)
        {
            // Pipes lose .25 for each step from the middle, and the outermost pair gets .8 back:
            // 2.3 at i = 0, 1.3 at 4, 1.85 at 5.
            float tall = 2.3f - MathF.Abs(i) * .25f + (Math.Abs(i) == 5 ? .8f : 0);
            room.Turned(V(i * .37f, 1.3f, -.55f), [new(.07f, 0), new(.17f, .5f), new(.17f, tall), new(0, tall)], Palette.Brass, 6, Palette.Butter);
            room.Peak(V(i * .37f, 1.95f, -.36f), .18f, .26f, Palette.Ink);
        }

        room.Box(V(0, 1.05f, -.2f), V(3, 1, .9f), 0x6A3B64, .08f, 0x9A5A8A);
        room.Plate(V(0, 1.3f, .27f), 2.4f, .26f, Palette.Parch, Palette.White);
        for (int i = 0; i < 11; i++) room.Plate(V((i - 5) * .21f, 1.35f, .28f), .09f, .16f, Palette.Ink);
        foreach (int side in Sides)
        {
            room.Candle(V(side * 1.3f, 1.55f, .1f), .4f);
            room.Fire(V(side * 1.85f, 2.9f, -.5f), .6f, isCold: true);
        }

        room.Fill(0, 3, 1.8f, Palette.Butter, 1, 1.3f);
    }

    /// <summary>The sun of another day falls through the rose window.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        brush.Glow(0, -7, 6.4f, Colors.Light, .42f);
        PaintRose(brush, 0, -7, 4.3f, .55f);
    }
}
