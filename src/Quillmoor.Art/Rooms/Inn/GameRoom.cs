/*
 * Builds a room of four slot machines with stools, a blinking star sign and balloons, all written
 * into the RoomKit that Build receives. Build works out the x of a seat and passes it to Machine,
 * while Star and Balloons hang on the back wall by themselves. Toys are numbered within the room:
 * the star is 1 and two of the machines are 2 and 3, so a new toy needs a number of its own.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>Four machines that blink, below a star of lamps.</summary>
internal static class GameRoom
{
    private const float MachineZ = -4.85f;
    private static readonly RoomStyle Style =
        new((Pattern.Checker, 0xC8809C), (Pattern.Stars, 0x4F9CA8), (Pattern.Panels, 0x7E3F68), 0x5A3157, 0x8070A8);

    public static void Build(RoomKit room)
    {
        room.Shell(Style);
        uint[] colors = [Palette.Coral, Palette.Violet, Palette.Teal, Palette.Brass];
        for (int i = 0; i < colors.Length; i++)
        {
            // Seats stand at -3, -1, 1 and 3. Machine, lamp and stool take the same x, and the
            // places in the Line_ loop fall between them at -2, 0 and 2.
            float x = -3 + i * 2;
            // The third and the fourth seat play with the toys 3 and 2.
            if (i < 2) Machine(room, x, colors[i]);
            else
                using (room.Toy(5 - i, Movement.Hop, V(x, 0, MachineZ), V(1.2f, 2.2f, .9f))) Machine(room, x, colors[i]);
            room.Lamp(x, 2.3f, -3.5f, Palette.Light(colors[i], .3f), .35f);
            room.Stool(x, -3.1f, Palette.Light(colors[i], .2f), i % 2 == 0 ? 165 : 195, .8f);
        }

        Star(room);
        foreach (int side in Sides) Balloons(room, side * 5.35f);
        room.Next("SpawnNpc_", 0, -3.9f);
        room.Lantern(-3.9f, 4.9f, -1.6f);
        room.Lantern(3.9f, 4.9f, -1.6f);
        room.Rug(0, -1.9f, 7, 2, Palette.Rose);
        for (int i = 0; i < 3; i++) room.Next("Line_", -2 + i * 2, -2.7f, 180);
        room.LayGrid();
    }

    private static void Machine(RoomKit room, float x, uint color)
    {
        const float Z = MachineZ;
        room.Box(new(x, .5f, Z + .1f), new(1.15f, 1, .95f), Palette.Dark(color, .2f), .1f, color);
        room.Box(new(x, 1.52f, Z), new(1.25f, 1.12f, .7f), color, .14f, Palette.Light(color, .3f));
        // Glow holds for whatever is drawn next until it is set again. It is raised for the
        // windows and the lamp on top, then put back to 1 so that fruits, lever and later
        // furniture are not lit up too.
        room.Glow = 1.6f;
        for (int i = -1; i <= 1; i++) room.Box(new(x + i * .32f, 1.52f, Z + .36f), new(.28f, .48f, .06f), Palette.Paper, .04f);
        room.Ball(new(x, 2.22f, Z), new Vector3(.46f, .26f, .22f), Palette.Lamp, 12, 6);
        room.Glow = 1;
        uint[] fruits = [Palette.Coral, Palette.Leaf, Palette.Violet];
        // Index i + 1 turns -1, 0, 1 into 0, 1, 2. The fruits are centred at Z + .41, just before
        // the window's face at Z + .39, and would sink into it if moved back.
        for (int i = -1; i <= 1; i++) room.Ball(new(x + i * .32f, 1.52f, Z + .41f), new Vector3(.1f, .11f, .04f), fruits[i + 1], 8, 5);
        room.Rod(new(x + .66f, 1.1f, Z + .1f), new(x + .74f, 1.7f, Z + .25f), .045f, .045f, Palette.Steel, 6);
        room.Ball(new(x + .74f, 1.76f, Z + .25f), .11f, Palette.Coral, 8, 6);
    }

    private static void Star(RoomKit room)
    {
        const int Bulbs = 19;
        Vector3 middle = V(0, 3.75f, Back + .1f);
        using (room.Shining())
        {
            // The arc from 0 to .5 of a turn shares radius 2.3 and the lowered centre with the
            // bulbs, so it serves as their backing. Change these together.
            room.Hoop(middle - V(0, 1, .02f), 2.3f, .5f, 0x7E3F68, 16, 0, .5f);
            room.Star(middle - V(0, 0, .01f), 1.25f, 0xF8B0C8, 12, .72f, 0xD8609A);
        }

        // A toy's box is given by its foot, here .9 below the middle of a box 1.8 high. The pivot
        // is passed apart, or the star would spin around that foot.
        using (room.Toy(1, Movement.Spin, middle - V(0, .9f, 0), V(1.8f, 1.8f, .6f), pivot: middle))
        using (room.Alive(middle, Movement.Pulse(.05f, 8)))
        using (room.Shining(1.2f))
        {
            room.Star(middle, .95f, Palette.Butter, 5, .55f, Palette.Honey);
            room.Eyes(middle + V(0, .06f, .01f), .36f, .19f);
            room.Hoop(middle + V(0, -.04f, .01f), .15f, .05f, Palette.Ink, 5, .58f, .92f);
        }

        for (int i = 0; i < Bulbs; i++)
        {
            // Sets 19 bulbs on a half circle, half a step in from either end. Bulb 9 falls on half
            // of pi, the top, at height 3.75 - 1 + 2.3 = 5.05.
            Vector3 at = middle + new Vector3(Around((i + .5f) * MathF.PI / Bulbs) * 2.3f, 0) - Vector3.UnitY;
            using (room.Shining()) room.Oval(at, .24f, .24f, Palette.Brass, 7, Palette.BrassDark);
        }

        // Lights the same places again in two groups, even bulbs and then odd, half a cycle apart,
        // so neighbours take turns. The position must stay equal to that of the unlit bulbs, but
        // .02 nearer.
        for (int turn = 0; turn < 2; turn++)
            using (room.Alive(middle, Movement.Wink(10, turn * .5f)))
            using (room.Shining(2))
                for (int i = turn; i < Bulbs; i += 2)
                    room.Oval(middle + new Vector3(Around((i + .5f) * MathF.PI / Bulbs) * 2.3f, .02f) - Vector3.UnitY, .3f, .3f, Palette.White, 7,
                        Palette.Lamp);
        room.Lamp(0, 4, Back + 1.8f, 0xFFB0C0, .9f);
    }

    private static void Balloons(RoomKit room, float x)
    {
        // Strings start at the knot and the whole bunch sways around it, so their lower ends stay
        // put.
        Vector3 knot = V(x + MathF.Sign(x) * .7f, 3.6f, Back + .5f);
        using PieceScope part = room.Alive(knot, Movement.Sway(4, 3, x));
        using LightScope light = room.Shining();
        for (int i = 0; i < 3; i++)
        {
            Vector3 at = V(x + (i - 1) * .45f, 5.2f + i % 2 * .5f, knot.Z + .02f * (i + 1));
            room.Stroke(knot, at.X - knot.X, at.Y - knot.Y, .025f, Palette.Paper);
            // Takes colours 0, 3 and 6 on the left and 4, 5 and 6 on the right, so Cloth needs at
            // least seven entries.
            room.Blob(at, .6f, .72f, x < 0 ? Palette.Cloth[i * 3] : Palette.Cloth[i + 4]);
            room.Oval(at + V(-.13f, .17f, .005f), .11f, .17f, Palette.Paper, 6);
        }
    }
}
