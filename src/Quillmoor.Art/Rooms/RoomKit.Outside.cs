using System.Numerics;
using Quillmoor.Art.Meshes;

namespace Quillmoor.Art.Rooms;

internal sealed partial class RoomKit
{
    /// <summary>Repeatable chance for plans.</summary>
    public ref Dice Chance => ref dice;

    /// <summary>Until it is disposed, parts stand in the moonlight and keep no lamp from shining.</summary>
    public NightScope Night()
    {
        NightScope scope = new(this, Glow, Solids);
        (Glow, Solids) = (LightBake.Moonlit, null);
        return scope;
    }

    /// <summary>A flat shape that looks at the viewer: outline from the middle, against the clock.</summary>
    public void Patch(Vector3 middle, ReadOnlySpan<Vector2> outline, uint color, uint? edge = null)
    {
        int first = Corner(middle, Vector3.UnitZ, color);
        foreach (Vector2 point in outline) Corner(middle + new Vector3(point, 0), Vector3.UnitZ, edge ?? color);
        for (int i = 0; i < outline.Length; i++) Triangle(first, first + 1 + i, first + 1 + (i + 1) % outline.Length);
    }

    public void Oval(Vector3 middle, float width, float height, uint color, int corners = 12, uint? edge = null)
    {
        Span<Vector2> outline = stackalloc Vector2[corners];
        for (int i = 0; i < corners; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / corners);
            outline[i] = new(cos * width / 2, sin * height / 2);
        }

        Patch(middle, outline, color, edge);
    }

    /// <summary>A stone with a dark foot and a light face, never twice the same.</summary>
    public void Pebble(Vector3 middle, float radius, uint color)
    {
        Span<Vector2> outline = stackalloc Vector2[7];
        for (int i = 0; i < outline.Length; i++)
        {
            (float sin, float cos) = MathF.SinCos((i + dice.Roll(-.3f, .3f)) * MathF.Tau / outline.Length);
            outline[i] = new Vector2(cos * 1.2f, sin * .85f) * radius * dice.Roll(.8f, 1.1f);
        }

        Patch(middle + V(.03f, -.08f * radius - .03f, 0), outline, Palette.Dark(color, .45f));
        Patch(middle + V(0, 0, .01f), outline, color, Palette.Dark(color, .12f));
        foreach (ref Vector2 point in outline) point = point * .62f + new Vector2(-.1f, .14f) * radius;
        Patch(middle + V(0, 0, .02f), outline, Palette.Light(color, .2f), Palette.Light(color, .1f));
    }

    /// <summary>Gives all corners from one on a colour by their place.</summary>
    public void Repaint(int from, Func<Vector3, uint> color)
    {
        foreach (ref MeshVertex vertex in Vertices[from..]) vertex.Color = Rgb(color(vertex.Position));
    }

    public readonly struct NightScope(RoomKit room, float glow, List<Solid>? solids) : IDisposable
    {
        public void Dispose() => (room.Glow, room.Solids) = (glow, solids);
    }
}
