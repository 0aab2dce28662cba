/*
 * Sets a burst lid and the arms that come out beside it into a room, and paints the cracked stone
 * rings below. Landmark and Hoard build their arms with Tentacle, which takes points along a path
 * with the thickness as the fourth number; Landmark then leans the Cover among them. PaintMiddle
 * works from the ground up: rings, runes, cracks, glow, and last the arms reaching in from the
 * edges. Rings, runes and cracks share the centre (0, -7), so they have to be moved together.
 */
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>Below the last cellar somebody once put a lid on something. It has been opened from the inside.</summary>
internal sealed class Pit() : Den(new(0x7C8CB0, 0x5C5C94, 0x5460A4, 0xA8F0E8, 0x4FE0D0))
{
    private const uint Arm = 0x2FA8A0, Lid = 0x7C6CA0;

    protected override uint Depth => 0x6FE8E0;

    public override void Landmark(RoomKit room)
    {
        foreach (int side in Sides)
        {
            // Drawn before the feeler scope opens, so this arm stays out of its sway; the scope
            // closes with the turn of the loop, giving either side a movement of its own.
            Tentacle(room, new(side * 1.5f, 0, .2f, .42f), new(side * 2.5f, 1.4f, .3f, .34f), new(side * 2, 2.8f, .3f, .24f),
                new(side * 1.1f, 3.1f, .4f, .1f));
            using PieceScope feeler = room.Alive(V(side * .7f, 0, .8f), Movement.Sway(5, 3, side * .15f));
            Tentacle(room, new(side * .7f, 0, .8f, .3f), new(side * 1.5f, .7f, 1.2f, .24f), new(side * 2.2f, .5f, 1.3f, .17f),
                new(side * 2.4f, 1.1f, 1.3f, .07f));
        }

        using (room.At(V(0, 1.75f, -.35f), V(-.12f, 0, .08f))) Cover(room, 1.75f);
        room.Fill(0, 1, 2.2f, Colors.Accent, 1.2f, 1.5f);
    }

    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint stone = Palette.Mix(Lid, Colors.Floor, .5f);
        for (int ring = 0; ring < 3; ring++)
        {
            float wide = 4.1f - ring * .9f, high = 5.6f - ring * 1.25f;
            using SKPath circle = Ring(wide, high);
            using (brush.At(.03f, .14f)) brush.Outline(circle, Palette.Dark(stone, .55f), .2f, .6f);
            brush.Shape(circle, Palette.Mix(stone, Colors.Floor, ring * .4f));
            brush.Trace(circle, Palette.Light(stone, .4f), .1f, .8f);
        }

        for (int i = 0; i < 16; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 16);
            // The runes run along the band between the first two rings. SinCos takes radians and
            // At degrees, so 22.5 is the same sixteenth of a turn; the extra 90 lays a rune's
            // upright along the line from the centre.
            using (brush.At(cos * 3.65f, -7 + sin * 5, 1, i * 22.5f + 90)) PaintRune(brush, i, Palette.Mix(Colors.Accent, Palette.White, .3f));
        }

        for (int i = 0; i < 9; i++)
        {
            // where it has pushed
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 9 + dice.Roll(0, .4f));
            // One roll stretches both axes: at .75 a crack stops inside the rim, at 1.15 it runs
            // past it.
            float far = dice.Roll(.75f, 1.15f);
            (SKPoint from, SKPoint to) = (new(cos * .7f, -7 + sin), new(cos * 4 * far, -7 + sin * 5.5f * far));
            // Both passes share their ends, but the narrow bright crack follows the wide dark one
            // only if it starts from the dice as they stood before the first pass.
            Dice same = dice;
            brush.Crack(ref same, from, to, .17f, 0x2A2A5C, Colors.Accent);
            brush.Crack(ref dice, from, to, .06f, Colors.Accent, Palette.White);
        }

        brush.Glow(0, -7, 2.6f, Colors.Accent, .4f);
        for (int i = 0; i < 8; i++)
        {
            float side = i % 2 * 2 - 1, y = -12 + i * 1.9f;
            brush.Limb(Palette.Mix(Arm, Colors.Floor, .2f), .5f, new(side * 6, y - .8f), new(side * 4.8f, y - .4f), new(side * 4.1f, y + .3f),
                new(side * 4.4f, y + 1), new(side * 4.9f, y + .8f));
        }

        static SKPath Ring(float wide, float high) => Soft(true,
            [.. Enumerable.Range(0, 24).Select(i => new SKPoint(MathF.Cos(i * MathF.Tau / 24) * wide, -7 + MathF.Sin(i * MathF.Tau / 24) * high))]);
    }

    protected override void Hoard(RoomKit room, int side, int place)
    {
        room.Boulder(V(side * .6f, -.1f, 0), V(2, 1.1f, 2), Rock);
        float high = room.Chance.Roll(2, 3);
        // The heights hang on one roll, so the arm keeps its bend: at 2 it climbs to 2, then curls
        // down to 1.24 on the other side.
        Tentacle(room, new(side * .3f, 0, .7f, .46f), new(side * .5f, high * .55f, .6f, .36f), new(-side * .2f, high, .7f, .25f),
            new(-side * .75f, high * .8f, .8f, .15f), new(-side * .6f, high * .62f, .8f, .07f));
    }

    private static void Tentacle(RoomKit room, params ReadOnlySpan<Vector4> through)
    {
        const int Suckers = 6;
        room.Bent(Palette.Dark(Arm, .2f), Palette.Light(Arm, .25f), through);
        using LightScope light = room.Shining();
        for (int i = 0; i < Suckers; i++)
        {
            // Runs from .15 to about .82 of the path, clear of both ends. W serves as the radius:
            // .98 of it forward puts the sucker on the front, and suckers shrink as the arm thins.
            Vector4 at = Curves.Through(through, .15f + i * .8f / Suckers);
            room.Oval(V(at.X, at.Y + at.W * .25f, at.Z + at.W * .98f), at.W * .75f, at.W * .75f, 0xF0C8E0, 8, 0xD890C0);
        }
    }

    /// <summary>Its bolts are torn, and its chain hangs loose.</summary>
    private static void Cover(RoomKit room, float radius)
    {
        const int Bolts = 12;
        using LightScope light = room.Shining(.95f);
        room.Oval(V(.05f, -.1f, -.02f), radius * 2.08f, radius * 2.08f, Palette.Dark(Lid, .5f), 28);
        room.Oval(default, radius * 2, radius * 2, Palette.Light(Lid, .1f), 28, Lid);
        room.Hoop(V(0, 0, .02f), radius * .93f, radius * .14f, Palette.Brass, 28);
        room.Hoop(V(0, 0, .02f), radius * .45f, radius * .08f, Palette.Brass, 18);
        for (int i = 0; i < Bolts; i++)
        {
            Vector2 at = Around(i * MathF.Tau / Bolts) * radius * .93f;
            room.Oval(V(at.X, at.Y, .04f), .17f, .17f, i % 4 == 1 ? Palette.Ink : Palette.Butter, 7);
            // Four struts, one at every third bolt, run from .52 to .9 of the way out and so
            // bridge the two hoops.
            if (i % 3 == 0) room.Stroke(V(at.X * .52f, at.Y * .52f, .03f), at.X * .38f, at.Y * .38f, .12f, Palette.Brass);
        }

        // a closed eye was put there to warn people
        room.Ribbon(V(-.42f, .08f, .05f), u => new(.84f * u, -.26f * MathF.Sin(u * MathF.PI)), 8, .1f, Palette.Ink);
        for (int i = -1; i <= 1; i++) room.Stroke(V(i * .25f, -.14f + i * i * .06f, .05f), i * .08f, -.18f, .07f, Palette.Ink);
        for (int i = 0; i < 7; i++) room.Hoop(V(radius * .86f + i % 2 * .05f, -radius * .1f - i * .25f, .08f), .13f, .06f, Palette.Steel, 8);
    }

    private static void PaintRune(Brush brush, int number, uint color)
    {
        brush.Segment(0, -.24f, 0, .24f, color, .07f, .8f);
        // Three heights for the arm, and a tail on even numbers, give six different runes, so 6
        // looks like 0. Number 4 has its arm at -.12 and a tail.
        brush.Segment(0, -.24f + number % 3 * .12f, .2f, -.1f + number % 3 * .12f, color, .07f, .8f);
        if (number % 2 == 0) brush.Segment(0, .05f, -.18f, .2f, color, .07f, .8f);
    }
}
