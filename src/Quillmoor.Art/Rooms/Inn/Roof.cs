using System.Numerics;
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
        for (int i = -5; i <= 5; i++)
            room.Ball(new(i * 1.02f, Foot + Height + .1f, Overhang + Lean), new Vector3(.2f, .17f, .2f), Palette.Coral, 8, 5);
        foreach (int side in Sides) Dormer(room, side * 3.3f);
        Chimney(room, 5.4f);
        Lantern(room);
        Vane(room, -4.4f);
        room.Cat(V(2.4f, Foot + Height + .05f, Overhang + Lean + .4f), 0x6A5490, 1.3f);
        Sky(room);
    }

    private static void Shingles(RoomKit room)
    {
        int first = room.Vertices.Length;
        room.Sheet(new(-8, Foot, Overhang), new(16, 0, 0), new(0, Height, Lean), Pattern.Shingles, 0xE8706A, 2.6f, 4);
        foreach (ref Meshes.MeshVertex corner in room.Vertices[first..])
        {
            float up = (corner.Position.Y - Foot) / Height;
            corner.Position *= new Vector3(1 - .34f * up, 1, 1);
            corner.Position.Y -= .5f * MathF.Sin(up * MathF.PI);
        }
    }

    private static void Dormer(RoomKit room, float x)
    {
        const float Middle = Foot + 1.35f, Front = .75f;
        room.Box(new(x, Middle, Front - .75f), new(1.9f, 1.8f, 1.5f), 0xE8C79A, .05f, 0xF7DFB4);
        room.Peak(V(x, Middle + .9f, Front), 1.9f, .8f, 0xF7DFB4);
        using (room.Shining(1.3f)) room.Plate(V(x, Middle, Front + .02f), 1, 1.15f, 0xFF9A4A, Palette.Lamp);
        room.Box(new(x, Middle, Front + .05f), new(.1f, 1.15f, .06f), Palette.Walnut, .02f);
        room.Box(new(x, Middle, Front + .05f), new(1, .1f, .06f), Palette.Walnut, .02f);
        room.Box(new(x, Middle - .65f, Front + .13f), new(1.4f, .14f, .3f), Palette.Maple, .04f);
        foreach (int side in Sides) room.Flowers(V(x + side * .4f, Middle - .6f, Front + .2f), .6f);
        foreach (int side in Sides)
            using (room.At(new(x + side * .62f, Middle + 1.25f, Front - .75f), new(0, 0, -side * .72f)))
                room.Box(default, new(1.75f, .18f, 1.9f), 0xC8525A, .05f, 0xF08A72);
        room.Effect("Glow", x, Middle, Front + .3f);
    }

    /// <summary>High enough that its smoke is seen beside the ridge.</summary>
    private static void Chimney(RoomKit room, float x)
    {
        const float Top = Foot + 3.6f, Z = -.9f;
        room.Box(new(x, Top - 1.5f, Z), new(1.1f, 3, 1), 0x9A6A6E, .08f, 0xD89A86);
        room.Sheet(V(x - .52f, Top - 3, Z + .51f), V(1.04f, 0, 0), V(0, 3, 0), Pattern.Bricks, 0xF0B098, 2.08f, 4);
        room.Box(new(x, Top, Z), new(1.4f, .3f, 1.3f), 0x8A5A62, .06f, 0xC88A7C);
        room.Spot("effect_Smokestack_01", x, Top + .2f, Z);
    }

    /// <summary>A brass cock that cannot make up its mind.</summary>
    private static void Vane(RoomKit room, float x)
    {
        Vector3 foot = V(x, Foot + Height, Overhang + Lean + .3f);
        using LightScope light = room.Shining(.95f);
        room.Stroke(foot, 0, 1, .08f, Palette.BrassDark);
        using PieceScope part = room.Alive(foot, Movement.Pace(0));
        room.Stroke(foot + V(-.6f, .6f, .01f), 1.2f, 0, .07f, Palette.Brass);
        room.Star(foot + V(.62f, .6f, .02f), .18f, Palette.Lamp, 4, .5f);
        room.Bird(foot + V(0, .85f, .02f), Palette.Brass, 1.9f);
    }

    private static void Lantern(RoomKit room)
    {
        const float Foot = Roof.Foot + Height, Z = Overhang + Lean;
        room.Rod(new(0, Foot, Z), new(0, Foot + .5f, Z), .08f, .05f, Palette.Iron, 6);
        using (room.At(0, Foot + 1.05f, Z, 0, 1.9f)) room.LanternBody(default);
    }

    private static void Sky(RoomKit room)
    {
        const float Far = -7.5f;
        Vector3 moon = new(2.9f, Foot + 6.1f, Far);
        room.Glow = 1.01f;
        room.Effect("Moonlight", moon.X, moon.Y, moon.Z - .3f);
        room.Oval(moon, 4.2f, 4.2f, 0xFFF4D6, 32);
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
