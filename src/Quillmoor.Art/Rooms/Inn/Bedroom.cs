/*
 * Furnishes the bedroom: Build puts up the shell, sets the beds in two rows, decorates the back
 * wall, adds the moving pieces, and then marks the standing places before laying the grid.
 * NightLight is called once for each side of the painting, and Mobile hangs its figures from the
 * ceiling, each in a movement scope of its own.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>Five soft beds below two windows with the moon in them.</summary>
internal static class Bedroom
{
    private static readonly RoomStyle Style =
        new((Pattern.Planks, 0xD9A878), (Pattern.Stripes, 0x8FC4C9), (Pattern.Panels, 0x6A7CC0), 0x8A5240, 0x8088B8);

    public static void Build(RoomKit room)
    {
        room.Shell(Style);
        room.Bed(-2.75f, -4.85f, Palette.Coral);
        room.Bed(0, -4.85f, Palette.Honey);
        room.Bed(2.75f, -4.85f, Palette.Leaf, headLeft: false);
        // The front row stands at x -1.6 and 1.6, between the beds of the back row at -2.75, 0 and
        // 2.75, so those remain visible.
        room.Bed(-1.6f, -2.35f, Palette.Teal);
        room.Bed(1.6f, -2.35f, Palette.Rose, headLeft: false);

        foreach (int side in Sides)
        {
            room.Window(side * 2.55f, 3.6f, 1.4f, 1.6f, Palette.Rose, hasMoon: side > 0);
            room.Ivy(side * 5.35f, 5.4f);
            NightLight(room, side * 1.05f);
        }

        room.Painting(0, 2.75f, 1.15f, Motif.Sheep);
        Mobile(room);
        room.Bunting();
        using (room.Toy(1, Movement.Wobble, V(-3.8f, 0, -2.7f), V(.9f, 1.6f, .8f))) room.Plant(-3.8f, 0, -2.7f);
        // Chest and cat share one scope, so the sleeper hops along with the lid it lies on.
        using (room.Toy(2, Movement.Hop, V(3.75f, 0, -2.6f), V(1, 1.4f, .9f)))
        {
            room.Chest(V(3.75f, 0, -2.6f), Palette.Violet);
            room.SleepingCat(V(3.75f, .8f, -2.4f), 0xB8A8D8, .9f);
        }

        room.Stool(-4.5f, -2.3f, Palette.Honey, 15);

        // Nobody queues here, but builders need somewhere to put their boxes.
        room.Next("Line_", 0, -3.6f, 0);
        // The outer places mirror each other: x 3.3 gets an angle of -60 and x -3.3 gets 60. Their
        // z of -3.6 falls between the two rows of beds.
        foreach (int side in Sides) room.Next("Line_", side * 3.3f, -3.6f, side * -60);
        room.LayGrid();
    }

    private static void NightLight(RoomKit room, float x)
    {
        using LightScope light = room.Airy();
        room.Turned(V(x, 2.2f, Back + .35f), [new(0, 0), new(.08f, .12f), new(.2f, .24f)], Palette.BrassDark, 8, Palette.Brass);
        // The cup's rim is at 2.2 + .24 = 2.44, so the wick at 2.42 starts just inside it. The
        // glow and the light then step further out from the wall.
        room.Wick(V(x, 2.42f, Back + .4f), .36f);
        room.Halo(x, 2.55f, Back + .6f);
        room.Spot("BedroomFire", x, 2.45f, Back + .4f, scale: .45f);
        room.Lamplight(x, 2.7f, Back + 1.1f, 0xFFB070, .55f);
    }

    /// <summary>Moon and stars on threads.</summary>
    private static void Mobile(RoomKit room)
    {
        const float Z = -3.4f;
        using LightScope light = room.Shining(1.1f);
        for (int i = -1; i <= 1; i++)
        {
            (float x, float y) = (i * .8f, i == 0 ? 4.35f : 4.55f + i * .2f);
            using PieceScope part = room.Alive(V(x, Ceiling, Z), Movement.Sway(2.4f, 3, i * .3f));
            // The thread starts .2 above the figure, and its length of Ceiling - y - .2 ends it
            // exactly at the ceiling, which is also the point the piece sways about.
            room.Stroke(V(x, y + .2f, Z), 0, Ceiling - y - .2f, .03f, Palette.Paper);
            // The outer two are stars. The middle one is a crescent: two ribbons leave angle 3.5
            // in opposite directions and reach 1.4 and 5.6 when u is 1, leaving the rest of the
            // circle open.
            if (i != 0) room.Star(V(x, y, Z + .01f), .3f, Palette.Butter, edge: Palette.Honey);
            else
                foreach (int half in Sides)
                    room.Ribbon(V(x, y, Z + .01f), u => Around(3.5f + half * u * 2.1f) * .32f, 6, .26f, Palette.Butter, .02f, Palette.Lamp);
        }
    }
}
