namespace Quillmoor.Art.Rooms;

// Painted shapes that look at the viewer. They cost a few triangles, cast no shade and are never too small to be kept.
internal sealed partial class RoomKit
{
    /// <summary>
    /// Until it is disposed, flat shapes lie on the floor, their top away from the viewer. They are pressed thin to stay below shadows.
    /// </summary>
    /// <param name="layer">Those of layer 2 cover those of layer 1.</param>
    public Scope Lying(float x, float z, int layer, float turn = 0) => Within(Matrix4x4.CreateScale(1, 1, .15f)
        * Matrix4x4.CreateFromYawPitchRoll(turn, -MathF.PI / 2, 0) * Matrix4x4.CreateTranslation(x, layer * .005f, z));

    /// <summary>Until it is disposed, parts are turned about the line of sight, against the clock.</summary>
    public Scope Tilted(Vector3 at, float roll, float scale = 1) => At(at, V(0, 0, roll), scale);

    /// <summary>Outline from the middle, against the clock.</summary>
    public void Patch(Vector3 middle, ReadOnlySpan<Vector2> outline, uint color, uint? edge = null)
    {
        int first = Corner(middle, Vector3.UnitZ, color);
        foreach (Vector2 point in outline) Corner(middle + new Vector3(point, 0), Vector3.UnitZ, edge ?? color);
        for (int i = 0; i < outline.Length; i++) Triangle(first, first + 1 + i, first + 1 + (i + 1) % outline.Length);
    }

    public void Oval(Vector3 middle, float width, float height, uint color, int corners = 12, uint? edge = null)
    {
        corners = (int)(corners * Detail);
        Span<Vector2> outline = stackalloc Vector2[corners];
        for (int i = 0; i < corners; i++) outline[i] = Around(i * MathF.Tau / corners) * new Vector2(width / 2, height / 2);
        Patch(middle, outline, color, edge);
    }

    /// <summary>An oval that is never twice the same.</summary>
    public void Blot(Vector3 middle, float width, float height, uint color, int corners = 9, uint? edge = null)
    {
        Span<Vector2> outline = stackalloc Vector2[corners];
        for (int i = 0; i < corners; i++) outline[i] = Around(i * MathF.Tau / corners) * new Vector2(width, height) * dice.Roll(.42f, .54f);
        Patch(middle, outline, color, edge);
    }

    public void Star(Vector3 middle, float radius, uint color, int points = 5, float waist = .45f, uint? edge = null)
    {
        Span<Vector2> outline = stackalloc Vector2[points * 2];
        for (int i = 0; i < outline.Length; i++) outline[i] = Around(MathF.PI / 2 + i * MathF.PI / points) * radius * (i % 2 == 0 ? 1 : waist);
        Patch(middle, outline, color, edge);
    }

    public void Plate(Vector3 middle, float width, float height, uint color, uint? top = null)
    {
        int first = Corner(middle + V(-width / 2, -height / 2, 0), Vector3.UnitZ, color);
        Corner(middle + V(width / 2, -height / 2, 0), Vector3.UnitZ, color);
        Corner(middle + V(width / 2, height / 2, 0), Vector3.UnitZ, top ?? color);
        Corner(middle + V(-width / 2, height / 2, 0), Vector3.UnitZ, top ?? color);
        Quad(first, first + 1, first + 2, first + 3);
    }

    /// <summary>A triangle on its base; with a negative height it hangs.</summary>
    public void Peak(Vector3 foot, float width, float height, uint color, uint? tip = null, float lean = 0)
    {
        float half = MathF.CopySign(width / 2, height);
        int first = Corner(foot - V(half, 0, 0), Vector3.UnitZ, color);
        Triangle(first, Corner(foot + V(half, 0, 0), Vector3.UnitZ, color), Corner(foot + V(lean, height, 0), Vector3.UnitZ, tip ?? color));
    }

    /// <summary>The shape of a doorway with a round head.</summary>
    public void Doorway(Vector3 foot, float width, float height, uint color, uint? top = null)
    {
        const int Steps = 8;
        float half = width / 2, spring = height - half;
        int first = Corner(foot - V(half, 0, 0), Vector3.UnitZ, color);
        Corner(foot + V(half, 0, 0), Vector3.UnitZ, color);
        for (int i = 0; i <= Steps; i++)
        {
            Vector2 at = Around(i * MathF.PI / Steps) * half + new Vector2(0, spring);
            int made = Corner(foot + new Vector3(at, 0), Vector3.UnitZ, Palette.Mix(color, top ?? color, at.Y / height));
            Triangle(first, made - 1, made);
        }
    }

    /// <summary>A band along a curve that is asked for from 0 to 1.</summary>
    public void Ribbon(Vector3 origin, Func<float, Vector2> curve, int steps, float width, uint color, float? endWidth = null, uint? end = null)
    {
        for (int i = 0; i <= steps; i++)
        {
            float u = (float)i / steps;
            Vector2 along = Vector2.Normalize(curve(u + .01f) - curve(u - .01f)), at = curve(u);
            Vector2 left = new Vector2(-along.Y, along.X) * float.Lerp(width, endWidth ?? width, u) / 2;
            uint shade = Palette.Mix(color, end ?? color, u);
            int made = Corner(origin + new Vector3(at + left, 0), Vector3.UnitZ, shade);
            Corner(origin + new Vector3(at - left, 0), Vector3.UnitZ, shade);
            if (i > 0) Quad(made - 2, made - 1, made + 1, made);
        }
    }

    public void Stroke(Vector3 from, float right, float up, float width, uint color) =>
        Ribbon(from, u => new Vector2(right, up) * u, 1, width, color);

    /// <summary>A ring, or its part between two shares of a turn that begins at the right.</summary>
    public void Hoop(Vector3 middle, float radius, float width, uint color, int steps = 16, float from = 0, float to = 1) =>
        Ribbon(middle, u => Around(float.Lerp(from, to, u) * MathF.Tau) * radius, steps, width, color);

    /// <summary>A leaf that points away from its stalk, at an angle from the right.</summary>
    public void Leaf(Vector3 stalk, float angle, float length, uint color, float slim = .3f)
    {
        using Scope scope = Tilted(stalk, angle, length);
        Patch(V(.45f, 0, 0), [new(.55f, 0), new(.1f, slim), new(-.25f, slim * .9f), new(-.45f, 0), new(-.25f, -slim * .9f), new(.1f, -slim)],
            Palette.Light(color, .2f), color);
    }

    /// <summary>Two eyes with a light in each.</summary>
    public void Eyes(Vector3 middle, float apart, float size, uint color = Palette.Ink)
    {
        foreach (int side in Sides)
        {
            Oval(middle + V(side * apart / 2, 0, 0), size * .78f, size, color, 8);
            Oval(middle + V(side * apart / 2 + size * .12f, size * .2f, .005f), size * .3f, size * .3f, Palette.White, 5);
        }
    }

    /// <summary>A stone with a dark foot and a light face, never twice the same.</summary>
    public void Pebble(Vector3 middle, float radius, uint color)
    {
        Span<Vector2> outline = stackalloc Vector2[7];
        for (int i = 0; i < outline.Length; i++)
            outline[i] = Around((i + dice.Roll(-.3f, .3f)) * MathF.Tau / outline.Length) * new Vector2(1.2f, .85f) * radius * dice.Roll(.8f, 1.1f);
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

    public static Vector2 Around(float angle) => new(MathF.Cos(angle), MathF.Sin(angle));
}
