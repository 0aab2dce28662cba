using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>The goblins' war tower: a fire to be seen from the inn, and the inn in chalk, with all of its chimneys counted.</summary>
internal sealed class Beacon() : Abbey(new(0xA88C90, 0x8C6C78, 0x70609C, 0xFFC890, 0xFF8A5A))
{
    private const uint Red = 0xC23E4A;

    public override void Landmark(RoomKit room)
    {
        room.Turned([new(1.75f, 0), new(1.5f, .35f), new(1.4f, 1.2f), new(1.65f, 1.45f), new(1.65f, 1.7f), new(0, 1.7f)], Colors.Wall, 14, Stone);
        using (room.Shining(.9f))
            for (int i = -3; i <= 3; i++)
                using (room.At(0, 0, 0, i * .38f)) room.Plate(V(0, 1.86f, 1.62f), .36f, .36f, Stone, Palette.Light(Stone));
        for (int i = -2; i <= 2; i++)
            room.Bent(Palette.Oak, Palette.Maple, new(i * .5f, 1.6f, .3f, .15f), new(i * .35f, 2.1f, .35f, .14f), new(-i * .25f, 2.7f, .3f, .1f));
        room.Fire(V(0, 1.75f, .5f), 1.9f);
        foreach (int side in Sides)
        {
            room.Rod(V(side * 1.85f, 0, .2f), V(side * 1.85f, 3.7f, .2f), .09f, .08f, Palette.Oak, 6, Palette.Maple);
            using (room.Shining())
            {
                room.Plate(V(side * 1.85f, 2.55f, .34f), .9f, 1.6f, Palette.Dark(Red, .15f), Red);
                foreach (int half in Sides) room.Peak(V(side * 1.85f + half * .225f, 1.76f, .34f), .45f, -.36f, Palette.Dark(Red, .15f));
            }

            HatAndNose.Hang(room, V(side * 1.85f, 2.75f, .4f), .28f);
        }

        room.Fill(0, 3.2f, 2.2f, 0xFFB060, 1.5f, 1.8f);
    }

    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint chalk = Palette.Mix(Palette.Paper, Colors.Floor, .25f);
        ReadOnlySpan<(float X, float Y, float ToX, float ToY)> lines =
        [
            (-2.1f, -4.6f, -2.1f, -7.8f), (2.1f, -4.6f, 2.1f, -7.8f), (-2.1f, -4.6f, 2.1f, -4.6f), (-2.6f, -7.7f, -1.1f, -10),
                (2.6f, -7.7f, 1.1f, -10),
            (-1.1f, -10, 1.1f, -10), (-2.6f, -7.7f, 2.6f, -7.7f), (-.4f, -4.6f, -.4f, -6), (.4f, -4.6f, .4f, -6), (-.4f, -6, .4f, -6),
        ];
        foreach ((float x, float y, float toX, float toY) in lines) Chalk(x, y, toX, toY);
        for (int i = 0; i < 4; i++)
        {
            float x = -1.5f + i, foot = i is 0 or 3 ? -9.1f : -10;
            Chalk(x - .2f, foot, x - .2f, foot - .9f);
            Chalk(x + .2f, foot, x + .2f, foot - .9f);
            Chalk(x - .2f, foot - .9f, x + .2f, foot - .9f);
            Chalk(-3.6f + i * .28f, -2.4f, -3.5f + i * .28f, -3.4f);
            Chalk(2.6f + i * .28f, -2.4f, 2.7f + i * .28f, -3.4f);
        }

        Chalk(2.3f, -2.5f, 3.9f, -3.3f);
        foreach (int side in Sides)
        {
            // this way in
            using SKPath way = Soft(false, [new(side * 4.2f, -12.4f), new(side * 3.9f, -9.4f), new(side * 3.2f, -7), new(side * 2.5f, -6)]);
            brush.Trace(way, Red, .16f, .75f);
            brush.Segment(side * 2.5f, -6, side * 3.15f, -6.2f, Red, .16f, .75f);
            brush.Segment(side * 2.5f, -6, side * 2.7f, -6.8f, Red, .16f, .75f);
        }

        brush.Glow(0, -13.4f, 4.4f, 0xFFA050, .5f);

        void Chalk(float x, float y, float toX, float toY)
        {
            brush.Segment(x, y, toX, toY, chalk, .13f, .8f);
            brush.Segment(x + .03f, y + .04f, toX, toY + .05f, chalk, .06f, .6f);
        }
    }
}
