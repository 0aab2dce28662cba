namespace Hearth;

/// <summary>Cuts quads along straight lines, so that clips work on turned widgets too.</summary>
internal static class Clipping
{
    /// <summary>The line through two points as (a, b, c); a point is kept where ax + by + c is not below 0, on the right of the way.</summary>
    public static Vector3 Line(Vector2 from, Vector2 to)
    {
        Vector2 way = Vector2.Normalize(to - from), normal = new(way.Y, -way.X);
        return new(normal, -Vector2.Dot(normal, from));
    }

    public static float Distance(Vector3 line, Vector2 point) => line.X * point.X + line.Y * point.Y + line.Z;

    /// <summary>
    /// Cuts a convex shape in place and returns its new number of corners, 0 if nothing is left. There must be room for a corner more a line.
    /// </summary>
    public static int Cut(Span<QuadCorner> shape, int count, ReadOnlySpan<Vector3> lines)
    {
        Span<QuadCorner> kept = stackalloc QuadCorner[shape.Length];
        foreach (Vector3 line in lines)
        {
            int left = 0;
            for (int i = 0; i < count; i++)
            {
                QuadCorner one = shape[i], next = shape[(i + 1) % count];
                float here = Distance(line, one.At), there = Distance(line, next.At);
                if (here >= 0) kept[left++] = one;
                if (here >= 0 != there >= 0) kept[left++] = Between(one, next, here / (here - there));
            }

            if (left < 3) return 0;
            kept[..left].CopyTo(shape);
            count = left;
        }

        return count;
    }

    private static QuadCorner Between(in QuadCorner a, in QuadCorner b, float t) =>
        new(Vector2.Lerp(a.At, b.At, t), Vector2.Lerp(a.Texture, b.Texture, t), a.Color == b.Color ? a.Color : Mix(a.Color, b.Color, t));

    private static uint Mix(uint a, uint b, float t)
    {
        uint mixed = 0;
        for (int shift = 0; shift < 32; shift += 8)
        {
            float from = a >> shift & 255, to = b >> shift & 255;
            mixed |= (uint)(from + (to - from) * t + .5f) << shift;
        }

        return mixed;
    }
}
