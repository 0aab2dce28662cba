/*
 * Stands one huge morel in a clearing, pinned with bills and surrounded by rings of toadstools.
 * Morel builds both the giant in Landmark and the smaller ones in Thicket, with its scale also
 * setting how much detail it gets. Bill hangs a sheet from the current origin, so callers first
 * move or tilt that origin to the nail. PaintMiddle draws the rings flat on the ground through
 * PaintCap, sharing the Rings colors with the standing toadstools.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>Old Morel has stood here for three hundred years, in a ring for each hundred, and now they send him bills.</summary>
internal sealed class OldCap() : Clearing(new(0x9CAA62, 0x806C50, 0x6C7498, 0xFFE0A0, 0xD0B050, (0xF4D890, 0x7C5A80)))
{
    private const uint Cap = 0xA86C3C;

    /// <summary>
    /// PaintMiddle uses the ring number, counted from the middle, as index and so needs three
    /// entries; Landmark and Thicket take only the first two.
    /// </summary>
    private static readonly uint[] Rings = [Palette.Coral, Palette.Honey, Palette.Paper];

    public override void Landmark(RoomKit room)
    {
        Morel(room, 1, 1.75f);
        // Of his own kind there are none where he comes in, or he would be one of many.
        foreach (int side in Sides)
        {
            room.Toadstool(V(side * 1.6f, 0, .6f), 1.15f, Rings[0], -side * .12f);
            room.Toadstool(V(side * 1.98f, 0, .95f), .7f, Rings[1], -side * .2f);
        }

        // Nails alternate between heights .85 and 1.47 and the lean cycles through -.22, 0 and
        // .22. At z 1.3 the sheets hang clear of the stalk, whose foot has a radius of 1.05.
        for (int i = 0; i < 6; i++)
        {
            Vector3 nail = V((i - 2.5f) * .5f, .85f + i % 2 * .62f, 1.3f);
            using (room.Alive(nail, Movement.Sway(4, 5, i * .3f)))
            using (room.Tilted(nail, (i % 3 - 1) * .22f)) Bill(room);
        }

        room.Fill(0, 2.4f, 2.4f, 0xFFD890, 1.1f, 1.4f);
    }

    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        // The outermost ring comes first, because its turf is a full patch that would otherwise
        // cover the smaller rings inside it.
        for (int ring = 2; ring >= 0; ring--)
        {
            int caps = 16 + ring * 8;
            float wide = 1.7f + ring * .95f, high = 2.2f + ring * 1.3f;
            using SKPath turf = Lump(ref dice, 0, -7, wide + .35f, high + .42f, .03f, 20);
            brush.Shape(turf, Palette.Mix(Colors.Floor, ring % 2 == 0 ? 0x6F8A48u : 0xC8C078u, .55f));
            // Each cap strays by up to a fifth of a step, so neighbors keep at least .6 of a step
            // between them and none swap places.
            for (int i = 0; i < caps; i++)
            {
                (float sin, float cos) = MathF.SinCos((i + dice.Roll(-.2f, .2f)) * MathF.Tau / caps);
                PaintCap(brush, cos * wide, -7 + sin * high, dice.Roll(.13f, .24f), Rings[ring]);
            }
        }

        for (int i = 0; i < 12; i++)
            using (brush.At(dice.Roll(2.4f, 4.6f) * (i % 2 * 2 - 1), -13.5f + i * 1.3f, 1, dice.Roll(-40, 40)))
            {
                brush.Block(-.2f, -.25f, .46f, .6f, .03f, Palette.Dark(Colors.Floor, .5f), .5f);
                brush.Block(-.23f, -.3f, .46f, .6f, .03f, Palette.Paper);
                for (int line = 0; line < 3; line++) brush.Segment(-.14f, -.18f + line * .12f, .12f, -.18f + line * .12f, Palette.Mauve, .04f, .7f);
                brush.Disc(.08f, .18f, .08f, Palette.Coral);
            }
    }

    protected override void Thicket(RoomKit room, int side, int place)
    {
        // Scales from .62 to .75 give the plainer morel, with four rows of pits and 12 sides to
        // the cap instead of five and 20.
        using (room.At(V(side * .3f, 0, .2f), V(0, 0, -side * .1f))) Morel(room, room.Chance.Roll(.62f, .75f), 1.6f);
        // The index relies on place not being negative, since -1 % 2 is -1 in C# and would fall
        // outside the array.
        room.Toadstool(V(-side * .45f, 0, 1.1f), 1, Rings[place % 2], side * .15f);
        if (place % 2 == 0)
            using (room.Tilted(V(side * .2f, .95f, 1.05f), side * .15f)) Bill(room);
    }

    private static void PaintCap(Brush brush, float x, float y, float size, uint color)
    {
        brush.Disc(x + .03f, y + size * .45f, size, 0x4A4A30, .45f);
        brush.Disc(x, y, size, Palette.Dark(color, .15f));
        brush.Disc(x - size * .1f, y - size * .12f, size * .8f, Palette.Light(color, .15f));
        brush.Disc(x - size * .3f, y - size * .35f, size * .2f, Palette.White);
        brush.Disc(x + size * .3f, y, size * .16f, Palette.White);
    }

    private static void Bill(RoomKit room)
    {
        using Scope below = room.At(0, -.3f, 0);
        using LightScope light = room.Shining();
        // The sheet is .66 tall and centered .3 below the nail, so it reaches .03 above it. The
        // ink dot at .3 therefore lands exactly on the nail, the point a caller's sway or tilt
        // turns about.
        room.Plate(V(.03f, -.03f, -.01f), .5f, .66f, 0x6A4A48);
        room.Plate(default, .5f, .66f, Palette.Parch, Palette.White);
        for (int i = 0; i < 3; i++) room.Plate(V(-.02f, .17f - i * .13f, .01f), .32f, .04f, Palette.Mauve);
        room.Oval(V(.1f, -.2f, .01f), .17f, .17f, Palette.Coral, 8);
        room.Oval(V(0, .3f, .02f), .09f, .09f, Palette.Ink, 6);
    }

    /// <summary>A stalk below a tall cap full of pits; a scale of one is as high as the picture.</summary>
    private static void Morel(RoomKit room, float scale, float foot)
    {
        int rows = scale > .9f ? 5 : 4, aside = scale > .5f ? 2 : 1;
        using Scope scope = room.At(default, default, scale);
        room.Turned([new(1.05f, 0), new(.82f, .5f), new(.78f, foot)], 0xD8BC98, 12, Palette.Paper);
        // Radius and height pairs from the rim up, closing at radius 0. Heights count from foot,
        // so a longer stalk lifts the cap without changing its form.
        ReadOnlySpan<Vector2> cap = [new(.9f, foot - .15f), new(1.45f, foot + .15f), new(1.5f, foot + .8f), new(1.15f, foot + 1.7f),
            new(.6f, foot + 2.4f),
            new(0, foot + 2.65f)];
        room.Turned(cap, Palette.Dark(Cap, .1f), scale > .9f ? 20 : 12, Palette.Light(Cap, .45f));
        using LightScope light = room.Shining(.95f);
        for (int row = 0; row < rows; row++)
        {
            // These radii and leans follow the cap's outline by hand: at row 4, 2.1 above foot,
            // the outline is about .84 wide and the table says .86. If the cap's points change,
            // these must too, or pits sink in or float.
            float y = foot + .38f + row * .43f, radius = row switch { 0 => 1.49f, 1 => 1.51f, 2 => 1.35f, 3 => 1.17f, _ => .86f };
            float lean = row switch { 0 => .02f, 1 => -.12f, 2 => -.36f, 3 => -.4f, _ => -.66f };
            for (int i = -aside; i <= aside; i++)
            {
                float turn = (i + row % 2 * .5f) * .52f;
                // Odd rows are shifted by half a step, which would put their last pit at 1.3
                // radians. Dropping it leaves four, at -.78, -.26, .26 and .78, evenly placed
                // about the front.
                if (MathF.Abs(turn) > 1.1f) continue;
                // Turning comes before stepping out to the radius, so the pit travels around the
                // cap; the other way round it would only spin on the spot.
                using (room.At(0, 0, 0, turn))
                using (room.At(V(0, y, radius + .03f), V(lean, 0, 0)))
                {
                    float wide = radius * .36f;
                    room.Oval(V(0, 0, .01f), wide, .36f, 0x5A3430, 6, 0x8C5640);
                }
            }
        }
    }
}
