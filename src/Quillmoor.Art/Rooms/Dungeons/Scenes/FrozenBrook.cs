/*
 * Builds a frozen brook with igloo gates, a large snowman and smaller pieces along the sides, and
 * paints the sky and the ice to go with them. Wing adds to what the base class places and picks
 * between a fir, a sledge and a small snowman, the last two from private helpers that open their
 * own scopes. The painted floor is layered: the sledge's tracks first, then the brook over them,
 * then the marks on its ice. IceFan inherits all of this and replaces the landmark alone.
 */
using static Quillmoor.Art.Meshes.MeshKit;
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Scenes;

/// <summary>Igloos on a frozen brook, and a snowman who has outgrown his hat.</summary>
internal class FrozenBrook() : Frost(new(0xCCDCF4, 0x7498D8, 0x8890CC, 0xFFE8D8, 0x7FC8F8, (0xFFDCD0, 0x7CA0E4)))
{
    protected override float LandmarkSize => .88f;

    public override void Gate(RoomKit room, int number)
    {
        // The dome is five rings of .55 each. Every ring has ten sides of about .628 radians and
        // is turned .31 further than the one below, half a side, so that the joints do not stand
        // above each other.
        const int Courses = 5;
        const float High = 2.75f, Step = High / Courses;
        for (int i = 0; i < Courses; i++)
        {
            uint block = i % 2 == 0 ? 0xACC4F0u : 0xDCE8FFu;
            float foot = Wide(i), head = Wide(i + .86f);
            using (room.At(0, i * Step, -.95f, i * .31f))
                room.Turned([new(foot, 0), new(head, Step * .86f), new(head - .09f, Step)], block, 10, Snow);
        }

        // Seven blocks at steps of 30 degrees make a half circle: i = 0 lies at (1.02, .85), i = 3
        // at the top at (0, 1.83), i = 6 at (-1.02, .85). Tilting each by its own angle keeps it
        // square to the curve.
        for (int i = 0; i < 7; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.PI / 6);
            using (room.Tilted(V(cos * 1.02f, .85f + sin * .98f, .75f), i * MathF.PI / 6))
                room.Box(default, V(.46f, .5f, .9f), i % 2 == 0 ? 0xC4D4F8u : 0xE0E8FFu, .07f, Snow);
        }

        // These posts end at .63 and the lowest arch blocks begin at .6, so the overlap hides the
        // joint.
        foreach (int side in Sides) room.Box(V(side * 1.02f, .32f, .75f), V(.46f, .62f, .9f), 0xC4D4F8, .07f, Snow);
        // The doorway at 1.05 and the eyes at 1.1 both stay behind the block fronts at 1.2, which
        // makes the entrance look sunk in.
        using (room.Shining()) room.Doorway(V(0, 0, 1.05f), 1.7f, 1.75f, 0x3A4088, 0x1C1E50);
        Eyes(room, 1, 1.1f);

        // A quarter ellipse: course 0 gives 1.8, course 3 gives 1.8 * .8 = 1.44. The largest
        // course asked for is 4.86, still about .42 wide; Max keeps the root from a negative
        // number should a course ever pass Courses.
        static float Wide(float course) => 1.8f * MathF.Sqrt(MathF.Max(0, 1 - course * course / Courses / Courses));
    }

    public override void Landmark(RoomKit room)
    {
        using Scope low = room.At(0, -.6f, 0, 0, .8f);
        room.Ball(V(0, 1.1f, .1f), V(1.45f, 1.25f, 1.1f), 0xC0CCF8, 14, 8, top: Snow);
        room.Ball(V(0, 2.8f, .1f), V(1.05f, .95f, .9f), 0xC0CCF8, 12, 8, top: Snow);
        room.Turned(V(0, 3.4f, .1f), [new(.75f, 0), new(.88f, .18f), new(.7f, .38f)], 0xD8484A, 12, Palette.Coral);
        for (int i = 0; i < 3; i++) room.Oval(V(0, 2.9f - i * .6f, 1.03f + i * .07f), .24f, .24f, Palette.Plum, 7);
        // Each arm turns about its own shoulder, where the rod starts. The left one sways by 16
        // against 5 and so does the waving, while the right hand is held higher, at 3.9 against
        // 3.3.
        foreach (int side in Sides)
            using (room.Alive(V(side * .9f, 3, .1f), Movement.Sway(side < 0 ? 16 : 5, 4)))
                room.Rod(V(side * .9f, 3, .1f), V(side * 1.9f, 3.6f + side * .3f, .1f), .07f, .05f, Palette.Oak, 5);
        room.Fill(-.6f, 4, 2.6f, Palette.Butter, .7f, 1.5f);
        using PieceScope head = room.Alive(V(0, 3.7f, 0), Movement.Wonder);
        room.Ball(V(0, 4.3f, .1f), new Vector3(.8f), 0xD0D8F8, 12, 8, top: Snow);
        room.Eyes(V(0, 4.58f, .88f), .56f, .24f);
        room.Rod(V(0, 4.35f, .8f), V(.25f, 4.35f, 1.45f), .13f, .02f, 0xF5802E, 6);
        room.Turned(V(0, 5.02f, .1f), [new(.55f, 0), new(.32f, .06f), new(.36f, .6f), new(0, .6f)], Palette.Plum, 9, Palette.Violet);
    }

    /// <summary>
    /// The base pieces come first. Places 4 and 5 get a sledge only where IsEven has not already
    /// chosen a fir.
    /// </summary>
    public override void Wing(RoomKit room, int side, int place)
    {
        base.Wing(room, side, place);
        if (IsEven(side, place)) room.Fir(V(side * .3f, .2f, 0), .84f, 0x4F98A8, Snow);
        else if (place is 4 or 5) Sledge(room, side);
        else SmallSnowman(room, side);
    }

    protected override void PaintFar(Brush brush, ref Dice dice)
    {
        brush.Disc(2, -3, .75f, 0xFFF8E0);
        PaintPeaks(brush, ref dice, 0xC8D0FF);
    }

    /// <summary>A frozen brook with the loops of skaters, and the sledge that has brought them.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        // Both tracks use the same points, moved by .34 to either side, so they stay .68 apart in
        // every bend. The snow goes down first and slightly shifted, which leaves it showing as a
        // lit edge of the groove.
        foreach (int side in Sides)
        {
            using SKPath track = Soft(false, [new(.9f + side * .34f, 8), new(1.3f + side * .34f, 2), new(.2f + side * .34f, -4),
                new(-1.6f + side * .34f, -9),
                new(-2.9f + side * .34f, -14.6f)]);
            using (brush.At(.05f, .07f)) brush.Trace(track, Snow, .16f, .9f);
            brush.Trace(track, Palette.Mix(Colors.Floor, Colors.Wall, .6f), .14f, .8f);
        }

        using SKPath brook = Soft(true, [new(-9, -11), new(-5, -10.6f), new(-2, -9), new(1, -8.4f), new(4, -6.4f), new(9, -6), new(9, -2.6f),
            new(4, -3.1f),
            new(1, -5.2f), new(-2.2f, -5.9f), new(-5, -7.8f), new(-9, -8)]);
        using (brush.At(.04f, .16f)) brush.Outline(brook, Snow, .26f);
        brush.Outline(brook, Palette.Mix(Colors.Floor, Colors.Wall, .6f), .12f);
        brush.Shape(brook, 0x88BCEC, 0xA8D8F8, 0);
        using Brush.Scope inside = brush.Inside(brook);
        brush.Glow(0, -8, 3, Snow, .5f);
        // The line follows the middle of the brook: at x = 0 it gives -7, between banks at about
        // -8.6 and -5.4. Move the banks and it has to move with them.
        Skates(brush, ref dice, 9, x => -7 + x * .48f, 1);
    }

    private static void SmallSnowman(RoomKit room, int side)
    {
        using Scope scope = room.At(V(-side * .12f, .2f, .4f), V(0, -side * .35f, 0));
        room.Ball(V(0, .4f, 0), V(.55f, .5f, .5f), 0xC0CCF8, 10, 6, top: Snow);
        room.Ball(V(0, 1.1f, 0), V(.4f, .38f, .38f), 0xC0CCF8, 10, 6, top: Snow);
        room.Turned(V(0, .76f, 0), [new(.34f, 0), new(.4f, .08f), new(.32f, .17f)], Palette.Teal, 9, Palette.Light(Palette.Teal));
        room.Rod(V(0, 1.12f, .34f), V(.06f, 1.08f, .68f), .07f, .02f, 0xF5802E, 5);
        room.Turned(V(0, 1.4f, 0), [new(.36f, 0), new(.2f, .04f), new(.21f, .3f), new(0, .3f)], Palette.Plum, 8, Palette.Violet);
        using LightScope light = room.Shining();
        room.Eyes(V(0, 1.22f, .38f), .27f, .11f);
    }

    /// <summary>
    /// Here side is the wall the sledge leans to, and runner its own left or right. The fourth
    /// number of each bent point is the thickness, a little less at the curled end.
    /// </summary>
    private static void Sledge(RoomKit room, int side)
    {
        using Scope scope = room.At(V(side * .22f, .32f, .2f), V(0, side * .35f, 0));
        foreach (int runner in Sides)
            room.Bent(Palette.Coral, Palette.Coral, new(runner * .42f, 0, 1.1f, .07f), new(runner * .42f, 0, -.7f, .07f),
                new(runner * .42f, .2f, -1.2f, .07f),
                new(runner * .42f, .6f, -1.15f, .06f));
        for (int i = 0; i < 3; i++) room.Box(V((i - 1) * .34f, .32f, .05f), V(.3f, .09f, 2), Palette.Maple, .03f, Palette.Sand);
        room.Sack(0, .36f, .35f, .8f, Palette.Coral);
    }
}
