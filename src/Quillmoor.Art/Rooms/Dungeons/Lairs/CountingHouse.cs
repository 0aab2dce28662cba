using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>Lord Rattle keeps the books, with a frame of bones to count on, and a bill that has no end.</summary>
internal sealed class CountingHouse() : Abbey(new(0xA88CA0, 0x8C6C94, 0x6C5CA0, 0xFFD4B0, 0xF0A8C8))
{
    private static readonly uint[] Bindings = [0xB84A6A, Palette.Teal, Palette.Honey, Palette.Violet];

    public override void Landmark(RoomKit room)
    {
        const float High = 3.45f, Half = 1.95f;
        foreach (int side in Sides)
        {
            Bone(room, V(side * Half, .2f, -.3f), V(side * Half, High, -.3f), .17f);
            Ledgers(room, V(side * 1.45f, .95f, .35f), 4);
        }

        Bone(room, V(-Half - .3f, High, -.3f), V(Half + .3f, High, -.3f), .17f);
        for (int row = 0; row < 3; row++)
        {
            float y = 1.65f + row * .68f;
            room.Rod(V(-Half, y, -.3f), V(Half, y, -.3f), .05f, .05f, Palette.Brass, 5);
            for (int i = 0; i < 7; i++)
            {
                // three have been moved over on each row, and some remain
                float x = (i < 2 + row ? -Half + .42f + i * .5f : Half - .42f - (6 - i) * .5f) * .94f;
                using PieceScope? counts = i == 2 + row ? room.Alive(V(x, y, -.05f), Movement.Pace(-.28f, 0, row + 1)) : null;
                Skull(room, V(x, y, -.05f), .46f);
            }
        }

        room.Box(V(0, .45f, .3f), V(4.1f, .9f, 1), Palette.Walnut, .07f, Palette.Oak);
        using (room.Shining(.95f))
            for (int i = -1; i <= 1; i++)
            {
                room.Plate(V(i * 1.25f, .42f, .82f), 1.1f, .6f, Palette.Oak, Palette.Maple);
                Skull(room, V(i * 1.25f, .44f, .84f), .26f);
            }

        foreach (int side in Sides) room.Candle(V(side * .75f, .9f, .45f), .45f);
        room.Fill(0, 2.8f, 2, Palette.Lamp, 1.1f, 1.4f);
    }

    protected override void PaintWall(Brush brush, ref Dice dice, uint dark) => PaintNiches(brush, ref dice, dark);

    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint paper = Palette.Mix(Palette.Parch, Colors.Floor, .3f), ink = Palette.Mix(Palette.Plum, paper, .35f);
        const int Steps = 40;
        SKPoint[] left = new SKPoint[Steps], right = new SKPoint[Steps];
        for (int i = 0; i < Steps; i++)
        {
            float y = Stage.Far + 1.2f + i * .6f;
            (left[i], right[Steps - 1 - i]) = (new(Middle(y) - 1.45f, y), default);
            right[Steps - 1 - i] = new(Middle(y) + 1.45f, y);
        }

        using SKPath strip = Shapes.Around(Steps * 2, i => i < Steps ? left[i] : right[i - Steps]);
        using (brush.At(.1f, .18f)) brush.Shape(strip, Palette.Dark(Colors.Floor, .6f), .6f);
        brush.Shape(strip, paper);
        brush.Trace(strip, Palette.Light(paper, .6f), .08f);
        for (float y = -14; y < 7; y += .62f)
        {
            float middle = Middle(y);
            brush.Segment(middle - 1.1f, y, middle - 1.1f + dice.Roll(.7f, 1.3f), y, ink, .1f, .6f);
            for (int i = 0; i < 4; i++) brush.Segment(middle + .55f + i * .15f, y - .14f, middle + .55f + i * .15f, y + .14f, ink, .06f, .75f);
            if (dice.OneIn(2)) brush.Segment(middle + .45f, y + .12f, middle + 1.12f, y - .12f, 0xC23E5A, .06f, .75f);
        }

        for (int i = 0; i < 14; i++)
        {
            float x = dice.Roll(2.5f, 3.9f) * (i % 2 * 2 - 1), y = -13.5f + i * 1.15f;
            using Brush.Scope scope = brush.At(x, y, 1, dice.Roll(-50, 50));
            if (i % 3 == 0)
            {
                PaintSkull(brush, 0, 0);
                continue;
            }

            brush.Block(-.27f, -.3f, .6f, .74f, .03f, Palette.Dark(Colors.Floor, .6f), .5f);
            brush.Block(-.3f, -.36f, .6f, .74f, .03f, Palette.Paper);
            for (int line = 0; line < 4; line++) brush.Segment(-.2f, -.22f + line * .14f, .16f, -.22f + line * .14f, ink, .05f, .7f);
        }

        static float Middle(float y) => MathF.Sin(y * .55f) * .7f;
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        if (place % 2 == 0)
        {
            Cabinet(room, side);
            return;
        }

        room.Box(V(side * .2f, .35f, 0), V(1.9f, .7f, 1.6f), Colors.Wall, .07f, Stone);
        Ledgers(room, V(side * .5f, .7f, .1f), 7);
        Ledgers(room, V(-side * .4f, .7f, .3f), 4);
        room.Candle(V(-side * .45f, 1.55f, .35f), .45f);
    }

    /// <summary>Everybody whom he has ever billed is in it, and a few are in it altogether.</summary>
    private static void Cabinet(RoomKit room, int side)
    {
        const int Drawers = 4;
        using Scope scope = room.At(side * .25f, 0, .2f, -side * .3f);
        room.Box(V(0, 1.75f, 0), V(1.7f, 3.5f, 1.2f), Palette.Walnut, .07f, Palette.Oak);
        for (int i = 0; i < Drawers; i++)
        {
            float y = .5f + i * .82f, far = i == 2 ? .5f : 0;
            if (far > 0) room.Box(V(0, y, .6f), V(1.4f, .62f, 1), Palette.Walnut, .04f, Palette.Parch);
            using LightScope light = room.Shining(.95f);
            room.Plate(V(0, y, .63f + far), 1.45f, .68f, Palette.Oak, Palette.Maple);
            Skull(room, V(0, y + .02f, .65f + far), .34f);
            if (far > 0)
                for (int k = -2; k <= 2; k++) room.Plate(V(k * .24f, y + .42f, .5f), .22f, .4f, k % 2 == 0 ? Palette.Paper : Palette.Parch);
        }
    }

    private static void Ledgers(RoomKit room, Vector3 foot, int count)
    {
        for (int i = 0; i < count; i++)
            using (room.At(foot + V(0, .11f + i * .21f, 0), V(0, room.Chance.Roll(-.25f, .25f), 0)))
            {
                room.Box(default, V(.95f, .2f, .7f), Bindings[(i + count) % 4], .03f, Palette.Light(Bindings[(i + count) % 4], .2f));
                using (room.Shining()) room.Plate(V(0, 0, .36f), .8f, .11f, Palette.Paper);
            }
    }

    private static void Bone(RoomKit room, Vector3 from, Vector3 to, float thick)
    {
        room.Rod(from, to, thick, thick, 0xE0CCC0, 8, Palette.Bone);
        Vector3 aside = from.X == to.X ? V(thick, 0, 0) : V(0, thick, 0);
        foreach (int side in Sides)
            foreach (Vector3 end in (ReadOnlySpan<Vector3>)[from, to]) room.Ball(end + aside * side, thick * 1.35f, Palette.Bone, 8, 6);
    }

    private static void Skull(RoomKit room, Vector3 at, float size)
    {
        using LightScope light = room.Shining();
        room.Plate(at - V(0, size * .42f, 0), size * .5f, size * .34f, 0xD8C4C0);
        room.Oval(at, size, size * .92f, Palette.Bone, 10, 0xE0CCC0);
        foreach (int side in Sides) room.Oval(at + V(side * size * .21f, -size * .06f, .01f), size * .26f, size * .3f, Palette.Ink, 6);
    }
}
