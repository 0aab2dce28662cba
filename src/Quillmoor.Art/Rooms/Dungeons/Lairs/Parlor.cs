/*
 * Furnishes a spider's parlour: a curtained entrance, an armchair with webs and a line of socks,
 * heaps along the sides, and a painted rug with a doormat. Hoard chooses between Basket and Cocoon
 * by place, while Landmark draws on Web and Sock. Socks, threads and wool take their colours from
 * Yarns. Scopes opened with using decide which pieces share a light, a place or a movement, so
 * where they open and close matters as much as the order of drawing.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>Granny Eightlegs has eight socks on the line, curtains of her own spinning, and a mat for every foot.</summary>
internal sealed class Parlor() : Den(new(0xB08CA0, 0x84648C, 0x705C9C, 0xFFD0D8, 0xF48FB0))
{
    private const uint Lace = 0xFBEFF0, Wool = 0xE8638A;

    /// <summary>
    /// The index sums below are fitted to four entries: i / 2 over eight socks, % 4 elsewhere, and
    /// i + 1 for the outer balls of a basket. A shorter list would throw.
    /// </summary>
    private static readonly uint[] Yarns = [Wool, Palette.Teal, Palette.Honey, Palette.Violet];

    protected override uint Depth => 0xFFC0A0;

    public override void Gate(RoomKit room, int number)
    {
        base.Gate(room, number);
        using LightScope light = room.Shining();
        foreach (int side in Sides)
        {
            // The ease u * (2 - u) throws a fold outwards early and lets it hang almost straight
            // at the end. Folds start at .25, .65 and 1.05 but end at 1.2, 1.35 and 1.5, so they
            // bunch up at the side; steps of .01 in depth keep them out of one plane.
            for (int fold = 0; fold < 3; fold++)
                room.Ribbon(V(side * (.25f + fold * .4f), 2.75f, .93f + fold * .01f), u => new(side * (.95f - fold * .25f) * u * (2 - u), -1.6f * u),
                    6,
                    .44f, fold == 1 ? Palette.White : Lace, .2f, 0xE0C8DC);
            room.Ribbon(V(side * 1.22f, 1.15f, .93f), u => new(side * .12f * u, -1.1f * u), 3, .3f, Lace, .75f, 0xE0C8DC);
            room.Oval(V(side * 1.22f, 1.15f, .97f), .5f, .2f, Wool, 8);
        }

        room.Plate(V(0, 2.8f, .98f), 3, .13f, Palette.Oak, Palette.Maple);
    }

    public override void Landmark(RoomKit room)
    {
        using (room.Shining()) Web(room, V(0, 2.1f, Behind + .05f), 2.3f);
        using (room.At(0, 0, .2f, 0, 1.5f))
        {
            room.Box(V(0, .34f, 0), V(1.2f, .5f, .9f), Palette.Dark(Wool, .15f), .14f, Wool);
            room.Box(V(0, 1.05f, -.36f), V(1.35f, 1.4f, .3f), Wool, .14f, Palette.Light(Wool, .25f));
            foreach (int side in Sides) room.Ball(V(side * .74f, .62f, .08f), V(.22f, .24f, .52f), Palette.Dark(Wool, .1f), 10, 7,
                top: Palette.Light(Wool, .3f));
            using (room.Shining()) Web(room, V(0, 1.16f, -.19f), .55f);
            room.Ball(V(-.15f, .78f, .12f), .22f, Palette.Teal, 10, 7);
            foreach (int side in Sides) room.Rod(V(-.15f + side * .12f, .7f, .2f), V(-.15f - side * .3f, 1.3f, .25f), .025f, .02f, Palette.Lamp, 4);
        }

        room.Fill(0, 2.4f, 2, 0xFFC8A0, .9f, 1.3f);

        // hung where everybody sees that they are darned
        using LightScope light = room.Shining();
        room.Ribbon(V(-2.2f, 3.4f, .9f), u => new(4.4f * u, -.4f * MathF.Sin(u * MathF.PI)), 8, .05f, Palette.Oak);
        using PieceScope dry = room.Alive(V(0, 3.4f, .9f), Movement.Sway(1.5f, 4));
        for (int i = 0; i < 8; i++)
        {
            // Uses the same sag as the line above, so change both together. The half step centres
            // the socks: the first has u = .0625 and hangs at x = -1.925, y = 3.32.
            float u = (i + .5f) / 8, x = -2.2f + 4.4f * u, y = 3.4f - .4f * MathF.Sin(u * MathF.PI);
            Sock(room, V(x, y, .92f), Yarns[i / 2]);
        }
    }

    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        const int Points = 8;
        uint cream = Palette.Mix(Palette.Paper, Colors.Floor, .35f), rose = Palette.Mix(Wool, Colors.Floor, .45f);
        // Largest ring first, since the smaller ones are painted over its middle.
        for (int ring = 5; ring >= 1; ring--)
        {
            float wide = .66f * ring, high = .84f * ring;
            SKPoint[] scallops = new SKPoint[Points * 4];
            for (int i = 0; i < scallops.Length; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / scallops.Length);
                // 32 points, alternately pushed out and drawn in, make sixteen scallops.
                float reach = i % 2 == 0 ? 1.04f : .95f;
                scallops[i] = new(cos * wide * reach, -8.8f + sin * high * reach);
            }

            using SKPath hem = Soft(true, scallops);
            if (ring == 5)
                using (brush.At(.05f, .16f)) brush.Shape(hem, Palette.Dark(Colors.Floor, .5f), .6f);
            brush.Shape(hem, ring % 2 == 1 ? cream : rose);
            brush.Trace(hem, Palette.Light(cream, .5f), .09f, .8f);
        }

        for (int i = 0; i < Points * 2; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / Points / 2);
            brush.Segment(cos * .3f, -8.8f + sin * .4f, cos * 3.25f, -8.8f + sin * 4.1f, Palette.Light(cream, .5f), .05f, .7f);
        }

        brush.Block(-1.68f, -4.08f, 3.4f, 1.5f, .1f, Palette.Dark(Colors.Floor, .5f), .6f);
        brush.Block(-1.7f, -4.2f, 3.4f, 1.5f, .1f, 0xB8865A, 0xA0704E);
        brush.Line(-1.52f, -4.04f, 3.04f, 1.18f, .06f, 0x7A4A4A, .08f, .8f);
        for (int i = 0; i < Points; i++)
        {
            // one for each foot
            brush.Disc(-1.2f + i % 4 * .8f, -3.65f + i / 4 * .55f, .15f, 0x6A3F48, .75f);
            brush.Disc(-1.2f + i % 4 * .8f, -3.87f + i / 4 * .55f, .07f, 0x6A3F48, .75f);
        }

        for (int i = 0; i < 5; i++)
        {
            float side = i % 2 * 2 - 1, y = -13 + i * 3.2f;
            using SKPath thread = Soft(false, [new(side * 4.8f, y), new(side * 4, y + .7f), new(side * 4.4f, y + 1.5f), new(side * 3.8f, y + 2.3f)]);
            brush.Trace(thread, Yarns[i % 4], .09f, .9f);
        }
    }

    protected override void Hoard(RoomKit room, int side, int place)
    {
        // With side at -1 this is the colour at place % 4, with 1 the one two further on, so the
        // two sides differ at the same place.
        uint yarn = Yarns[(place + side + 1) % 4];
        if (place % 2 == 0) Basket(room, side, yarn);
        else Cocoon(room, side);
    }

    /// <summary>
    /// Spins a flat web round middle: eight spokes, turned half a step, with four threads between
    /// neighbours. Dividing by 4.4 puts the outermost thread at about .91 of the radius, so the
    /// spoke ends stick out past it.
    /// </summary>
    public static void Web(RoomKit room, Vector3 middle, float radius)
    {
        const int Spokes = 8;
        for (int i = 0; i < Spokes; i++)
        {
            Vector2 way = Around((i + .5f) * MathF.Tau / Spokes) * radius;
            room.Stroke(middle, way.X, way.Y, radius * .02f, Lace);
            for (int ring = 1; ring <= 4; ring++)
            {
                // each thread sags between its spokes
                Vector2 from = way * ring / 4.4f, to = Around((i + 1.5f) * MathF.Tau / Spokes) * radius * ring / 4.4f;
                room.Ribbon(middle, u => Vector2.Lerp(from, to, u) * (1 - .2f * MathF.Sin(u * MathF.PI)), 4, radius * .02f, Lace);
            }
        }
    }

    private static void Sock(RoomKit room, Vector3 top, uint color)
    {
        room.Plate(top - V(0, .3f, 0), .27f, .64f, color, Palette.Light(color, .15f));
        room.Oval(top + V(.1f, -.6f, 0), .48f, .27f, color, 10);
        room.Oval(top + V(.25f, -.6f, .005f), .18f, .24f, Palette.Paper, 8);
        // Subtracting -.01 brings the bands forward, in front of the leg.
        for (int i = 0; i < 2; i++) room.Plate(top - V(0, .06f + i * .2f, -.01f), .27f, .09f, Palette.Paper);
    }

    private static void Basket(RoomKit room, int side, uint yarn)
    {
        room.Turned(V(side * .1f, 0, .2f), [new(1, 0), new(1.18f, .5f), new(1.2f, .7f), new(1, .7f), new(1, .5f)], Palette.Oak, 14, Palette.Sand);
        for (int i = 0; i < 3; i++)
        {
            // The middle ball sits .2 higher and .5 further back than its two neighbours, so the
            // three look heaped.
            Vector3 at = V(side * .1f + (i - 1) * .55f, .8f + i % 2 * .2f, .5f - i % 2 * .5f);
            uint color = i == 1 ? yarn : Yarns[i + 1];
            room.Ball(at, .5f, color, 12, 8);
            using LightScope light = room.Shining();
            for (int k = -1; k <= 1; k++) room.Hoop(at + V(k * .1f, k * .06f, .5f), .3f, .04f, Palette.Light(color, .5f), 8, .1f, .45f);
        }

        foreach (int way in Sides) room.Rod(V(side * .1f, .8f, .3f), V(side * .1f + way * .6f, 2, .2f), .05f, .04f, Palette.Lamp, 5);
    }

    /// <summary>Whoever has not wiped his feet.</summary>
    private static void Cocoon(RoomKit room, int side)
    {
        using Scope scope = room.Tilted(V(side * .1f, 0, .3f), side * .1f);
        room.Ball(V(0, 1.25f, 0), V(.72f, 1.3f, .66f), 0xD0BCD0, 14, 10, top: Palette.White);
        using LightScope light = room.Shining();
        for (int i = 0; i < 6; i++)
        {
            // Half the width at height y, from an ellipse with the ball's centre 1.25 and half
            // height 1.3: y = .45 gives .68 * .79 = .54. The lower bound of .1 keeps the root from
            // a negative number if a band is moved past the ends.
            float y = .45f + i * .3f, half = .68f * MathF.Sqrt(MathF.Max(.1f, 1 - MathF.Pow((y - 1.25f) / 1.3f, 2)));
            room.Ribbon(V(-half, y, .68f), u => new(half * 2 * u, (i % 2 == 0 ? .2f : -.2f) * u - .12f * MathF.Sin(u * MathF.PI)), 4, .05f, 0xB8A0C0);
        }

        foreach (int eye in Sides) room.Oval(V(eye * .17f, 1.75f, .7f), .2f, .24f, Palette.Ink, 8);
        foreach (int eye in Sides) room.Oval(V(eye * .17f + .03f, 1.79f, .71f), .07f, .08f, Palette.White, 5);
    }
}
