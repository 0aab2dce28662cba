/*
 * Builds a glacier lake from leaning slabs, a great block of ice with a beast inside and smaller
 * frozen finds, and paints the ice wall and the lake floor. What seems to be inside the ice is
 * really flat shapes laid before the front of a solid box, each a hair nearer than the last. Wing
 * chooses between shards and FrozenIn, and PaintMiddle calls Sunken for each thing in the lake. On
 * the floor the order is lake, sunken things, cracks, skate marks, so whatever lies deeper must be
 * painted sooner.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>A lake below the glacier, with all that has fallen in.</summary>
internal sealed class GlacierLake() : Frost(new(0xA8CCE8, 0x8C8CD8, 0x7C84C4, 0xE8E8FF, 0xA8C8FF, (0xE0C8F0, 0x7880D0)))
{
    /// <summary>Two slabs that have fallen against each other.</summary>
    public override void Gate(RoomKit room, int number)
    {
        using (room.Shining()) room.Patch(V(0, 1, .05f), [new(-1.5f, -1), new(1.5f, -1), new(0, 2.2f)], 0x24286A, 0x3C58A8);
        // Gate 0 has its longer slab on the right, any other number on the left, so neighbouring
        // gates need not look alike.
        int longer = number == 0 ? 1 : -1;
        foreach (int side in Sides)
        {
            float length = side == longer ? 4.3f : 3.6f;
            // Both slabs turn about their feet by half a radian. The long one reaches 4.3 * .48 =
            // 2.06 inwards from 1.72 and crosses the middle by .34; the short one reaches 1.73 and
            // ends there. The long one also stands .3 further forward, so that they pass instead
            // of cutting through each other.
            using (room.Tilted(V(side * 1.72f, -.2f, side == longer ? .5f : .2f), side * .5f))
            {
                room.Box(V(0, length / 2, 0), V(.8f, length, .7f), Ice, .14f, Palette.Light(Ice, .6f));
                using LightScope light = room.Shining(1.05f);
                // The slab's front is at .35, so .36 puts the gleams just before it.
                room.Plate(V(-side * .1f, length * .45f, .36f), .1f, length * .6f, Snow);
                room.Plate(V(side * .12f, length * .6f, .36f), .06f, length * .3f, Snow);
            }

            // The outer crystal of each pair is shorter, stands further back and leans more: 1.2
            // high with a lean of .2, then .9 with .5.
            for (int i = 0; i < 2; i++)
                room.Crystal(V(side * (1.9f + i * .4f), 0, .7f - i * .3f), 1.2f - i * .3f, .26f, Colors.Accent, -side * (.2f + i * .3f));
            room.Dripstone(V(side * .42f, 2.3f, .45f), .65f, .13f, Snow);
            room.Ball(V(side * 1.7f, 0, .8f), V(.7f, .32f, .5f), 0xC4D4F8, 9, 5, top: Snow);
        }

        Eyes(room, 1, .12f);
    }

    /// <summary>He has waited for the thaw for a long time.</summary>
    public override void Landmark(RoomKit room)
    {
        // The front of the block lies at .55 and the face scope at .56. Within it the depths climb
        // from 0 to .06, so legs, body, head, ear, tusk, eyes and gleams cover one another in that
        // order. A new part needs a depth between its neighbours; at an equal depth two flat parts
        // would fight for the same pixels.
        const uint Fur = 0x8878B8, Shade = 0x6C64AC;
        room.Box(V(0, 1.65f, -.1f), V(3.5f, 3.3f, 1.3f), 0x88C0F0, .22f, 0xD8F0FF);
        room.Ball(V(0, 3.3f, -.1f), V(1.75f, .3f, .75f), 0xC4D4F8, 12, 5, top: Snow);
        foreach (int side in Sides) room.Ball(V(side * 1.5f, 0, .5f), V(.9f, .4f, .6f), 0xC4D4F8, 9, 5, top: Snow);
        using LightScope light = room.Shining();
        using Scope face = room.At(0, 0, .56f);
        room.Plate(V(0, 1.6f, 0), 3.05f, 2.75f, 0x88B8EC, 0xB8E0FC);
        foreach (float x in (ReadOnlySpan<float>)[-1.05f, -.55f, .15f, .6f]) room.Plate(V(x, .8f, .01f), .38f, 1.2f, Shade, Fur);
        room.Oval(V(-.3f, 1.5f, .02f), 2, 1.5f, Fur, 14, Shade);
        room.Oval(V(.62f, 1.95f, .03f), 1.15f, 1.2f, 0x9C8CC8, 12, Fur);
        room.Oval(V(.6f, 2.5f, .035f), .6f, .4f, Shade, 8, Fur);
        room.Oval(V(.2f, 1.85f, .04f), .46f, .66f, Shade, 9, Fur);
        // The function gives the offset from the starting point. The sine swings the trunk
        // sideways while it falls evenly, to -1.15 at u = 1.
        room.Ribbon(V(.98f, 1.75f, .04f), u => new(.3f * MathF.Sin(u * 4), -1.15f * u), 8, .34f, 0x9C8CC8, .16f);
        // The tusk dips to -.62 near u = .6, where the second sine peaks, and is back up at about
        // -.32 at u = 1; that rise makes the hook.
        room.Ribbon(V(.72f, 1.5f, .05f), u => new(.72f * MathF.Sin(u * 1.9f), -.62f * MathF.Sin(u * 2.6f)), 8, .17f, Palette.Paper, .05f);
        room.Eyes(V(.86f, 2.05f, .05f), .34f, .17f);
        for (int i = 0; i < 3; i++) room.Stroke(V(-1.35f + i * .22f, 2.2f - i * .1f, .06f), .5f, .6f, .06f, Palette.White);
        // The pivot is the star's own middle, so it pulses on the spot and does not wander.
        using (room.Alive(V(-1.3f, 2.9f, .1f), Movement.Pulse(.5f, 5))) room.Star(V(-1.3f, 2.9f, .1f), .24f, Palette.White, 4, .3f);
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        base.Wing(room, side, place);
        if (IsEven(side, place)) Shards(room, side);
        else FrozenIn(room, side, place);
    }

    /// <summary>A wall of old ice that has come down to the lake.</summary>
    protected override void PaintFar(Brush brush, ref Dice dice)
    {
        // The back row is 3.1 to 4 high and the front row 1.6 to 2.5, so the old ice stays visible
        // above the new. The inner loop moves on only by x += wide at its end; wide is at least
        // .7, which guarantees that it finishes, and the last block may stick out past 8.4.
        for (int row = 0; row < 2; row++)
            for (float x = -8.4f; x < 8.4f;)
            {
                float wide = dice.Roll(.7f, 1.5f), tall = 3.5f - row * 1.5f + dice.Roll(-.4f, .5f), lean = dice.Roll(-.15f, .15f);
                uint ice = Palette.Mix(Ice, row == 0 ? Colors.Wall : Deep, dice.Roll(.1f, .5f));
                // The corners go from the left foot over three points at the top to the right
                // foot. The snow below relies on this order: i = 1 and 2 draw just the two upper
                // edges.
                SKPoint[] corners = [new(x, .3f), new(x + lean, -tall), new(x + wide * .6f + lean, -tall - .25f), new(x + wide, -tall + .2f),
                    new(x + wide, .3f)];
                using SKPath block = Shapes.Around(corners.Length, i => corners[i]);
                brush.Outline(block, Palette.Mix(Deep, Colors.Wall, .3f), .05f);
                brush.Shape(block, Palette.Mix(ice, Snow, .4f), ice, 0);
                brush.Segment(x + wide * .3f + lean, -tall + .2f, x + wide * .3f, -tall * .3f, Snow, .07f, .7f);
                brush.Segment(x + wide * .7f, -tall * .7f, x + wide * .7f, -.3f, Deep, .05f, .5f);
                for (int i = 1; i < 3; i++) brush.Segment(corners[i].X, corners[i].Y, corners[i + 1].X, corners[i + 1].Y, Snow, .22f);
                x += wide;
            }
    }

    /// <summary>Clear ice, and below it all that the lake has been given.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        using SKPath lake = Lump(ref dice, 0, -5, 5, 11.6f, .05f, 18);
        using (brush.At(0, .14f)) brush.Outline(lake, Snow, .3f);
        brush.Shape(lake, 0x98C8E8, 0x80B4DC, 0);
        using Brush.Scope inside = brush.Inside(lake);
        brush.Mottle(ref dice, new(-5, -16, 5, 8), 30, 2.4f, Snow, 0x5C90D0, .3f);
        for (int i = 0; i < 13; i++)
        {
            // Even numbers go left and odd ones right, from y = -13.6 down to 4.4. As Sunken picks
            // its shape by number % 4, the left side gets the one for 0 and 2, and the right side
            // takes turns between the other two.
            float x = dice.Roll(.8f, 4) * (i % 2 * 2 - 1), y = -13.6f + i * 1.5f;
            using (brush.At(x, y, dice.Roll(.42f, .62f), dice.Roll(-40, 40))) Sunken(brush, i);
            // The bubbles are outside the scope above, so they are neither shrunk nor turned with
            // the thing they surround.
            for (int k = 0; k < 4; k++) brush.Disc(x + dice.Roll(-1, 1), y + dice.Roll(-.8f, .8f), dice.Roll(.04f, .1f), Snow, .5f);
        }

        for (int i = 0; i < 9; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 9 + .3f);
            // Nine cracks spread from near (.4, -7) at steps of 40 degrees. Only the vertical
            // reach is rolled, between 4 and 8; sideways it is 5 for all.
            brush.Crack(ref dice, new(.4f + cos * .5f, -7 + sin * .6f), new(cos * 5, -7 + sin * dice.Roll(4, 8)), .05f, 0xD8ECFC, 0x6C9CD4);
        }

        Skates(brush, ref dice, 6, x => 1 + x * .2f, 2);
    }

    /// <summary>
    /// Outline and shape are both thin enough for the ice to show through, which makes the thing
    /// look deep down and not painted on top.
    /// </summary>
    private static void Sunken(Brush brush, int number)
    {
        const uint Depth = 0x3C64A8;
        using SKPath thing = (number % 4) switch
        {
            0 or 2 => Shapes.Of($"M-1 0Q-.2 -.75 .6 -.05L1.1 -.45L1.1 .45L.6 .05Q-.2 .75 -1 0Z"),
            1 => Shapes.Of($"M-.4 -.9L.2 -.9L.2 .1L.9 .3Q1 .7 .8 .7L-.4 .7Z"),
            _ => Shapes.Of($"M-.1 -1.3L.1 -1.3L.14 .4L.5 .4L.5 .6L.12 .6L.12 1L-.12 1L-.12 .6L-.5 .6L-.5 .4L-.14 .4Z"),
        };
        brush.Outline(thing, Depth, .12f, .3f);
        brush.Shape(thing, Depth, .42f);
    }

    /// <summary>A block of the lake, with what has been in the way.</summary>
    private static void FrozenIn(RoomKit room, int side, int place)
    {
        using Scope scope = room.At(V(side * .1f, 0, .3f), V(0, -side * .25f, side * .06f));
        // The front of the block is at .5 and the face scope at .51, raised to the block's middle,
        // so the finds below are measured from there.
        room.Box(V(0, .85f, 0), V(1.5f, 1.7f, 1), 0x88C0F0, .14f, 0xE0F4FF);
        using LightScope light = room.Shining();
        using Scope face = room.At(0, .85f, .51f);
        room.Plate(default, 1.22f, 1.4f, 0x88B8EC, 0xB8E0FC);
        if (place % 3 == 0)
        {
            room.Oval(V(-.08f, 0, .01f), .72f, .46f, 0xF09880, 10, 0xD87898);
            using (room.Tilted(V(.5f, 0, .012f), MathF.PI / 2)) room.Peak(default, .44f, .3f, 0xD87898);
            room.Oval(V(-.24f, .06f, .02f), .1f, .12f, Palette.Ink, 7);
        }
        else if (place % 3 == 1) room.Sword(V(0, -.1f, .02f), .7f);
        else
        {
            room.Plate(V(-.1f, .12f, .01f), .34f, .7f, 0xA86878);
            room.Oval(V(.08f, -.24f, .012f), .72f, .3f, 0xA86878, 9);
            room.Plate(V(-.1f, .42f, .015f), .42f, .14f, Palette.Paper);
        }

        // Drawn for every find and at .03, before all of them, so the gleam sits on the ice and
        // not on what is in it.
        room.Stroke(V(-.5f, .3f, .03f), .28f, .3f, .05f, Palette.White);
    }
}
