/*
 * Builds the roof by night above the ceiling, in the RoomKit of the room below. Build opens a
 * night scope that lasts to its end, then lays the tiles, the beams and what stands on them, and
 * the sky last. The tiles rise from Foot by Height and run back by Lean, starting Overhang before
 * the walls; ridge, dormers, chimney, lantern and vane take their places from these four numbers.
 * Dormers are built in local coordinates, the others in those of the room.
 */
using static Quillmoor.Art.Rooms.RoomKit;

namespace Quillmoor.Art.Rooms.Inn;

/// <summary>Red shingles, two lit dormers, a chimney, and the moon behind them. They stand on the keeper's room, the highest of the inn.</summary>
internal static class Roof
{
    private const float Foot = Ceiling + .1f;
    private const float Height = 4.4f;
    private const float Lean = -2.6f;
    private const float Overhang = .55f;

    public static void Build(RoomKit room)
    {
        using LightScope night = room.Night();
        Shingles(room);
        room.Box(new(0, Foot + .08f, Overhang), new(16.2f, .36f, .4f), Palette.Walnut, .08f, Palette.Maple);
        room.Box(new(0, Foot + Height - .1f, Overhang + Lean), new(10.7f, .34f, .5f), 0x8A3F4A, .1f, 0xF08A72);
        // Eleven knobs from -5.1 to 5.1, which keeps them on the ridge beam that ends at 5.35.
        for (int i = -5; i <= 5; i++)
            room.Ball(new(i * 1.02f, Foot + Height + .1f, Overhang + Lean), new Vector3(.2f, .17f, .2f), Palette.Coral, 8, 5);
        foreach (int side in Sides) Dormer(room, side * 3.3f);
        Chimney(room, 4.55f);
        Lantern(room);
        Vane(room, -4.4f);
        room.Cat(V(2.4f, Foot + Height + .05f, Overhang + Lean + .4f), 0x6A5490, 1.3f);
        Sky(room);
    }

    private static void Shingles(RoomKit room)
    {
        // Remembers where the new vertices will begin, so that the loop bends the tiles and leaves
        // the room's earlier shapes alone. It has to be read before Sheet adds to them.
        int first = room.Vertices.Length;
        room.Sheet(new(-8, Foot, Overhang), new(16, 0, 0), new(0, Height, Lean), Pattern.Shingles, 0xE8706A, 2.6f, 4);
        // Vertices is read again after Sheet has added to it; a slice taken earlier would not hold
        // the new corners. The loop changes the corners in place through the reference.
        foreach (ref Meshes.MeshVertex corner in room.Vertices[first..])
        {
            // Runs from 0 at the eaves to 1 at the ridge. It must be taken before the height is
            // changed below.
            float up = (corner.Position.Y - Foot) / Height;
            // Draws the sides in towards x = 0, from a width of 16 at the eaves to 10.56 at the
            // ridge, which the beam of 10.7 covers.
            corner.Position *= new Vector3(1 - .34f * up, 1, 1);
            // Lets the roof sag by half a unit at mid-height and by nothing at eaves and ridge, so
            // both still meet their beams.
            corner.Position.Y -= .5f * MathF.Sin(up * MathF.PI);
        }
    }

    /// <summary>How far in front of the walls the tiles lie at a height above the eaves.</summary>
    private static float Slope(float height) => Overhang + Lean * height / Height;

    /// <summary>A gable that grows out of the tiles: they lie over its foot, and its own roof runs back into them.</summary>
    private static void Dormer(RoomKit room, float x)
    {
        const float Sill = .95f, Half = .88f, Wall = 1.25f, Gable = .98f;
        // At the sill's height the straight slope lies at about -.01, so the front stands near
        // .29. Slope leaves out the sag.
        float front = Slope(Sill) + .3f;
        using Meshes.MeshKit.Scope place = room.At(x, Foot + Sill, front);
        // Reaches .6 below the sill and 2 back, so that the tiles swallow its foot and its rear;
        // its front is local z = 0.
        room.Box(V(0, Wall / 2 - .3f, -1), V(Half * 2, Wall + .6f, 2), 0xE8C79A, .03f, 0xF7DFB4);
        room.Peak(V(0, Wall, .01f), Half * 2, Gable, 0xF7DFB4);
        room.Doorway(V(0, .04f, .02f), 1.26f, 1.64f, Palette.Walnut, Palette.Maple);
        // An unlit room gets dim blue panes, otherwise they glow orange. The colours and the
        // strength of the light follow the same flag.
        using (room.Shining(room.IsUnlit ? .85f : 1.3f))
            room.Doorway(V(0, .12f, .03f), 1, 1.42f, room.IsUnlit ? 0x4A5490u : 0xFF9A4A, room.IsUnlit ? 0x8088C0 : Palette.Lamp);
        using (room.Shining(.95f))
        {
            room.Stroke(V(0, .12f, .06f), 0, 1.4f, .08f, Palette.Walnut);
            room.Plate(V(0, .78f, .06f), 1, .08f, Palette.Walnut);
        }

        foreach (int side in Sides)
        {
            room.Box(V(side * (Half - .07f), Wall / 2, .03f), V(.16f, Wall, .08f), Palette.Oak, .02f, Palette.Maple);
            // The tilt of .84 is the angle of the gable, whose slope rises .98 over .88. Change it
            // together with Gable or Half, or the roof will not follow the wall.
            using (room.At(V(side * .62f, Wall + .42f, -.75f), V(0, 0, -side * .84f)))
            {
                room.Box(default, V(1.72f, .2f, 2.1f), 0xC8525A, .05f, 0xF08A72);
                room.Box(V(0, -.06f, 1.08f), V(1.72f, .26f, .1f), 0xFFE2C0, .03f, Palette.Paper);
            }
        }

        room.Ball(V(0, Wall + Gable + .14f, .36f), new Vector3(.14f, .15f, .12f), Palette.Lamp, 8, 5);
        room.Box(V(0, .04f, .16f), V(1.5f, .16f, .34f), Palette.Maple, .04f);
        foreach (int side in Sides) room.Flowers(V(side * .42f, .1f, .22f), .62f);
        Apron(room);
        room.Halo(0, .8f, .35f);
    }

    /// <summary>A row of tiles that lies over the foot of a dormer.</summary>
    private static void Apron(RoomKit room)
    {
        const float High = .62f;
        // Starts at -.66, just below the foot of the dormer's wall, and ends at -.04, where the
        // plate covers the seam. The numbers are local, so the dormer's scope must still be open.
        room.Sheet(V(-1.3f, -.66f, .3f), V(2.6f, 0, 0), V(0, High, -.12f), Pattern.Shingles, 0xE8706A, 2.6f, 4);
        using LightScope light = room.Shining(.8f);
        room.Plate(V(0, -.04f, .2f), 2.2f, .1f, 0x9A4450);
    }

    /// <summary>It stands behind the ridge, where nobody sees its foot and everybody its smoke.</summary>
    private static void Chimney(RoomKit room, float x)
    {
        // Top is 1.75 above the ridge, and the shaft of 2.6 therefore ends .85 below it, out of
        // sight behind the tiles.
        const float Top = Foot + Height + 1.75f, Z = Overhang + Lean - .8f;
        room.Box(new(x, Top - 1.3f, Z), new(1.15f, 2.6f, 1), 0x9A6A6E, .08f, 0xD89A86);
        room.Sheet(V(x - .54f, Top - 2.6f, Z + .51f), V(1.08f, 0, 0), V(0, 2.6f, 0), Pattern.Bricks, 0xF0B098, 2.08f, 4);
        room.Box(new(x, Top - .5f, Z), new(1.34f, .16f, 1.2f), 0x8A5A62, .05f, 0xC88A7C);
        room.Box(new(x, Top, Z), new(1.5f, .3f, 1.3f), 0x8A5A62, .06f, 0xD89A86);
        foreach (int side in Sides)
            room.Turned(V(x + side * .33f, Top + .12f, Z), [new(.24f, 0), new(.19f, .4f), new(.25f, .42f), new(.25f, .52f), new(0, .5f)],
                0xC8605A, 8, 0xF09A7A);
        // Smoke rises from the left pot: x is that of the pot, and the spot lies a little above
        // its rim at Top + .64.
        room.Spot("effect_Smokestack_01", x - .33f, Top + .7f, Z);
    }

    /// <summary>A brass cock that cannot make up its mind.</summary>
    private static void Vane(RoomKit room, float x)
    {
        Vector3 foot = V(x, Foot + Height, Overhang + Lean + .3f);
        using LightScope light = room.Shining(.95f);
        // The post is drawn before the moving scope opens and stands still, while arrow and bird
        // turn around its foot.
        room.Stroke(foot, 0, 1, .08f, Palette.BrassDark);
        using PieceScope part = room.Alive(foot, Movement.Pace(0));
        room.Stroke(foot + V(-.6f, .6f, .01f), 1.2f, 0, .07f, Palette.Brass);
        room.Star(foot + V(.62f, .6f, .02f), .18f, Palette.Lamp, 4, .5f);
        room.Bird(foot + V(0, .85f, .02f), Palette.Brass, 1.9f);
    }

    private static void Lantern(RoomKit room)
    {
        // The local Foot hides the field, which is why the field is named through Roof; here it
        // means the ridge.
        const float Foot = Roof.Foot + Height, Z = Overhang + Lean;
        using (room.Shining(.95f)) room.Rod(new(0, Foot, Z), new(0, Foot + .5f, Z), .12f, .08f, Palette.BrassDark, 6);
        using (room.At(0, Foot + 1.05f, Z, 0, 1.9f)) room.LanternBody(default);
    }

    private static void Sky(RoomKit room)
    {
        const float Far = -7.5f;
        Vector3 moon = new(2.9f, Foot + 6.1f, Far);
        room.Glow = 1.01f;
        room.Effect("Moonlight", moon.X, moon.Y, moon.Z - .3f);
        room.Oval(moon, 4.2f, 4.2f, 0xFFF4D6, 32);
        // Patches are placed from the moon's centre and .04 before it. The furthest reaches about
        // 1.5 from there, inside the disc's radius of 2.1.
        foreach ((float x, float y, float size) in (ReadOnlySpan<(float, float, float)>)[(-.75f, .5f, .8f), (.8f, -.6f, 1.05f), (.5f, .95f, .5f)])
            room.Oval(moon + new Vector3(x, y, .04f), size, size, 0xF3DDB4, 16);
        using (room.Part("Clouds", new(0, Foot, Far)))
        {
            room.Moves("Basic_Cloud_01", Movement.Drift);
            room.Cloud(new(-6.2f, Foot + 5.2f, Far + .4f), 1, 0x5A5292);
            room.Cloud(new(6.4f, Foot + 7.6f, Far + .5f), 1.15f, 0x857BAE);
            room.Cloud(new(-3.6f, Foot + 8.8f, Far + .4f), .7f, 0x484584);
        }
    }
}
