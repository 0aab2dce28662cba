/*
 * Builds a moonlit shore room around a crowned crab, out of solid pieces placed through RoomKit
 * and a floor drawn with Brush. Gate, Landmark and Wing override members of Coast; Wing hands its
 * spot to Oyster or Reef, and Scallop supplies the fan shell for both the gate and the oyster.
 * Scopes from Shining, At and Alive hold until they are disposed, so which pieces stand inside a
 * using block decides how they are lit, placed and moved.
 */
using static Quillmoor.Art.Rooms.Dungeons.Scenery;
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Dungeons.Lairs;

/// <summary>At midnight it shows who owns the beach: his claws stand against the moon.</summary>
internal sealed class CrabBeach() : Coast(new(0xA09CC4, 0x7C70A8, 0x6868B0, 0xC8D8FF, 0x6FE0D8, (0x6C84D0, 0x20245A)))
{
    public override uint Water => 0x3058A8;

    protected override bool IsNight => true;

    public override void Gate(RoomKit room, int number)
    {
        uint shell = number == 0 ? 0xE890B0u : 0xB498F0u;
        Scallop(room, shell, 7);
        using (room.Shining())
        {
            // The paler doorway lies at z .53 and is 1.9 wide; the dark one comes .02 nearer and
            // is only 1.55 wide, so a pale edge is left showing around it as a frame.
            room.Doorway(V(0, 0, .53f), 1.9f, 2.25f, Palette.Paper, Palette.Light(shell, .5f));
            room.Doorway(V(0, 0, .55f), 1.55f, 2.02f, 0x4A2E6A, 0x1E1238);
        }

        foreach (int side in Sides) room.Ball(V(side * 1.1f, .2f, .6f), V(.4f, .34f, .4f), shell, 8, 5, top: Palette.Light(shell));
        Eyes(room, 1.15f, .6f);
    }

    public override void Landmark(RoomKit room)
    {
        const uint Red = 0xE05A58;
        uint light = Palette.Light(Red, .3f);
        room.Ball(V(0, 1.05f, 0), V(1.5f, .8f, .95f), Palette.Dark(Red, .15f), 14, 8, top: light);
        foreach (int side in Sides)
        {
            // Three legs to a side, front to back. Their hips stand .3 apart in z but their feet
            // .45 apart (.95, .5, .05), so the legs fan out.
            for (int i = 0; i < 3; i++)
                room.Bent(Red, Palette.Dark(Red), new(side * 1.1f, .8f, .5f - i * .3f, .17f),
                    new(side * (1.75f - i * .05f), 1.05f, .7f - i * .35f, .14f),
                    new(side * (2.1f - i * .1f), 0, .95f - i * .45f, .07f));
            room.Bent(Red, light, new(side * 1.15f, 1.2f, .35f, .24f), new(side * 1.85f, 1.45f, .5f, .22f), new(side * 1.7f, 2.2f, .4f, .26f));
            // The pivot is the very point where the arm just placed ends, so the claw swings from
            // the wrist without parting from it. Coordinates inside this scope are still those of
            // the room.
            using (room.Alive(V(side * 1.7f, 2.2f, .4f), Movement.Sway(7, 3, side * .25f)))
            {
                room.Ball(V(side * 1.7f, 2.5f, .4f), V(.55f, .5f, .36f), Red, 10, 6, top: light);
                room.Bent(Red, light, new(side * 2.02f, 2.6f, .4f, .28f), new(side * 2.2f, 3.2f, .4f, .24f), new(side * 1.72f, 3.72f, .4f, .05f));
                room.Bent(Red, light, new(side * 1.4f, 2.7f, .4f, .22f), new(side * 1.2f, 3.1f, .4f, .17f), new(side * 1.42f, 3.5f, .4f, .04f));
            }

            room.Rod(V(side * .42f, 1.6f, .3f), V(side * .5f, 2.25f, .4f), .1f, .1f, Red, 6, light);
            room.Ball(V(side * .5f, 2.4f, .4f), new Vector3(.3f), Palette.Paper, 10, 7, top: Palette.White);
            using (room.Shining()) room.Oval(V(side * .27f, 1.4f, .99f), .2f, .16f, light, 8);
        }

        using (room.Shining())
        {
            // The eyeballs reach z .7 (.4 plus a radius of .3), so the eyes go at .72 to stay in
            // front of them.
            using (room.Alive(V(0, 2.42f, .72f), Movement.Blink)) room.Eyes(V(0, 2.42f, .72f), .94f, .32f);
            room.Hoop(V(0, 1.3f, 1.02f), .42f, .09f, Palette.Ink, 8, .58f, .92f);
        }

        using (room.At(0, 0, .35f)) Crown(room, .75f, 1.72f);
        room.Fill(0, 2.4f, 2.4f, Palette.Light(Colors.Light), 1, 1.3f);
    }

    public override void Wing(RoomKit room, int side, int place)
    {
        if (IsEven(side, place)) Oyster(room, side);
        else Reef(room, side);
    }

    /// <summary>He has drawn it with his feet, walking sideways all night.</summary>
    protected override void PaintMiddle(Brush brush, ref Dice dice)
    {
        uint groove = Palette.Mix(Colors.Floor, Palette.Dusk, .55f);
        SKPoint[] line = new SKPoint[64];
        // The points wind outward: .29 radians a step makes about 2.9 turns, while the radius
        // grows from .3 to 3.95. Heights are then stretched by 1.2 about y -7, the middle of the
        // spiral.
        for (int i = 0; i < line.Length; i++)
        {
            float turn = i * .29f, far = .3f + i * .058f;
            line[i] = Shapes.At(0, -7, far, turn);
            line[i].Y = -7 + (line[i].Y + 7) * 1.2f;
        }

        using SKPath spiral = Soft(false, line);
        // The pale line goes down first and .13 lower, so that the groove drawn over it leaves a
        // lit lip along its lower edge.
        using (brush.At(0, .13f)) brush.Trace(spiral, Palette.Light(Colors.Floor, .5f), .3f, .6f);
        brush.Trace(spiral, groove, .26f, .8f);
        // A full turn takes about 22 points, so starting at 42 puts shells along the outermost
        // turn only. Scaling by 1.12 about the middle moves them off the groove: a radius of 2.74
        // becomes 3.06.
        for (int i = 42; i < line.Length; i += 2)
            Shell(brush, line[i].X * 1.12f, -7 + (line[i].Y + 7) * 1.12f, .2f, i % 4 == 0 ? Palette.Rose : Palette.Paper);
    }

    /// <summary>It stands on its hinge, about 3.4 high.</summary>
    private static void Scallop(RoomKit room, uint shell, int ribs)
    {
        for (int i = 0; i < ribs; i++)
        {
            int turn = ByTurns(i);
            // This is taken from both center and radius, so a rib's foot stays where it is while
            // its top drops by twice as much: 3.4 at turn 0, 2.74 at turn 3.
            float shorter = Math.Abs(turn) * .11f;
            using (room.Tilted(V(0, .1f, .05f - i * .02f), -turn * .3f))
                room.Ball(V(0, 1.75f - shorter, 0), V(.58f, 1.65f - shorter, .42f), turn % 2 == 0 ? shell : Palette.Light(shell, .3f), 9, 7,
                    top: Palette.Light(shell, .65f));
        }
    }

    /// <summary>An oyster that has dozed off with its pearl in the open.</summary>
    private static void Oyster(RoomKit room, int side)
    {
        uint shell = room.Chance.OneIn(2) ? 0xF0A8A0u : 0xC8A0E8u;
        using (room.At(V(side * .3f, 0, 0), V(-.2f, -side * .4f, -side * .1f), .55f)) Scallop(room, shell, 5);
        room.Ball(V(side * .15f, .08f, .6f), V(.85f, .24f, .6f), shell, 12, 5, top: Palette.Light(shell, .6f));
        using LightScope light = room.Shining(1.15f);
        // Only the pearl falls in the lit scope, which was opened after both halves of the shell
        // were placed.
        room.Ball(V(side * .1f, .52f, .62f), new Vector3(.27f), 0xC8D8F8, 10, 7, top: Palette.White);
    }

    /// <summary>Coral that shines at night.</summary>
    private void Reef(RoomKit room, int side)
    {
        uint coral = room.Chance.OneIn(2) ? Palette.Rose : Colors.Accent;
        room.Boulder(V(side * .1f, -.1f, 0), V(1.6f, .7f, 1.4f), Colors.Wall);
        using LightScope light = room.Shining(.95f);
        // The outer stems end lower than the middle one: i * i is 1 for both, so their tips stand
        // at 1.55 against 1.9.
        for (int i = -1; i <= 1; i++)
            room.Bent(Palette.Dark(coral, .25f), Palette.Light(coral), new(side * .1f, .2f, .2f, .2f),
                new(side * .1f + i * .5f, .95f, .2f + i * .1f, .16f),
                new(side * .1f + i * .55f, 1.9f - i * i * .35f, .2f, .13f));
        room.Bent(Palette.Dark(coral, .2f), Palette.Light(coral), new(side * .1f, 1, .25f, .12f), new(side * .42f, 1.4f, .3f, .1f),
            new(side * .4f, 1.8f, .3f, .09f));
        room.Fill(-side * .2f, 1, 1, coral, .35f, .7f);
    }
}
