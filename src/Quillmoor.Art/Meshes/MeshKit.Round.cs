/*
 * Makes round parts by turning a profile about the y axis. Ball and Rod work out a profile, set up
 * a space with Within and leave the rest to Turned, which lays one ring per point and joins it to
 * the ring below; only finely detailed round rods go to Bent instead. Profiles must run from
 * bottom to top, since normals and winding follow from that direction.
 */
namespace Quillmoor.Art.Meshes;

public partial class MeshKit
{
    /// <summary>
    /// A turned part about the y axis, from bottom to top: (radius, height). With <paramref name="top"/> the colour changes upwards.
    /// </summary>
    public void Turned(Vector3 at, ReadOnlySpan<Vector2> profile, uint color, int segments = 12, uint? top = null)
    {
        using Scope scope = At(at);
        Turned(profile, color, segments, top);
    }

    public void Turned(ReadOnlySpan<Vector2> profile, uint color, int segments = 12, uint? top = null)
    {
        const float Pole = 1e-4f;
        ShapeCount++;
        float widest = 0;
        foreach (Vector2 point in profile) widest = MathF.Max(widest, point.X);
        segments = Segments(segments, widest);
        (float low, float high) = (profile[0].Y, profile[^1].Y);
        // The noted box is narrower than the part, .8 of its widest radius, because a full square
        // would stick out far at its corners.
        Note(new(0, (low + high) / 2, 0), new(widest * .8f, MathF.Abs(high - low) / 2, widest * .8f));

        Matrix4x4 normalPlace = NormalPlace();
        int below = 0;
        for (int row = 0; row < profile.Length; row++)
        {
            bool isPole = profile[row].X < Pole;
            Vector2 along = profile[Math.Min(row + 1, profile.Length - 1)] - profile[Math.Max(row - 1, 0)];
            // The profile's direction turned outwards by a right angle: a wall going straight up,
            // (0, 2), gives (1, 0). On the axis no side is outward, so the first point looks down
            // and a later one up.
            Vector2 slope = isPole ? new(0, row == 0 ? -1 : 1) : Vector2.Normalize(new(along.Y, -along.X));
            uint shade = top is { } end ? Palette.Mix(color, end, (float)row / (profile.Length - 1)) : color;
            int here = vertices.Count;
            for (int i = 0; i < (isPole ? 1 : segments); i++)
            {
                (float sin, float cos) = MathF.SinCos(i * MathF.Tau / segments);
                Vector3 at = new(sin * profile[row].X, profile[row].Y, cos * profile[row].X);
                Corner(at, new(sin * slope.X, slope.Y, cos * slope.X), shade, normalPlace);
            }

            if (row > 0) Join(below, profile[row - 1].X < Pole, here, isPole, segments);
            below = here;
        }
    }

    /// <summary>A ball, an egg or a disc. With <paramref name="from"/> and <paramref name="to"/> only a slice of it, 0 below to 1 above.</summary>
    public void Ball(Vector3 middle, Vector3 radii, uint color, int segments = 12, int rings = 8, float from = 0, float to = 1, uint? top = null)
    {
        if (MathF.Max(radii.X, MathF.Max(radii.Y, radii.Z)) * 2 < Smallest) return;
        // The space isn't scaled yet, so the radii are passed here; Turned later sees the unit
        // ball through the scaled Place.
        rings = Segments(rings, MathF.Max(radii.X, radii.Y) * .7f, 3);
        Span<Vector2> profile = stackalloc Vector2[rings + 1];
        for (int i = 0; i <= rings; i++)
        {
            (float sin, float cos) = MathF.SinCos(MathF.PI * (from + (to - from) * i / rings));
            // The sine of pi comes out slightly below 0 in floats. A slice such as .5 to 1 ends in
            // an open rim.
            profile[i] = new(MathF.Max(0, sin), -cos);
        }

        using Scope scope = Within(Matrix4x4.CreateScale(radii) * Matrix4x4.CreateTranslation(middle));
        // Place now holds the radii, and normals need its inverse, so none of them may be 0.
        Turned(profile, color, segments, top);
    }

    public void Ball(Vector3 middle, float radius, uint color, int segments = 12, int rings = 8) =>
        Ball(middle, new Vector3(radius), color, segments, rings);

    /// <summary>A rod with round ends, or blunt ones; it can be thinner at its end.</summary>
    public void Rod(Vector3 start, Vector3 end, float radius, float endRadius, uint color, int segments = 8, uint? top = null, bool isRound = true)
    {
        Vector3 along = end - start;
        float length = along.Length();
        if (length < 1e-5f || length + radius + endRadius < Smallest) return;
        if (isRound && Detail > 1)
        {
            Bent(color, top ?? color, new(start, radius), new(end, endRadius));
            return;
        }

        along /= length;
        // The helper axis changes for nearly upright rods, where the cross product with y would
        // almost vanish.
        Vector3 side = Vector3.Normalize(Vector3.Cross(MathF.Abs(along.Y) > .9f ? Vector3.UnitX : Vector3.UnitY, along));
        Vector3 front = Vector3.Cross(side, along);
        using Scope scope =
            Within(new(side.X, side.Y, side.Z, 0, along.X, along.Y, along.Z, 0, front.X, front.Y, front.Z, 0, start.X, start.Y, start.Z, 1));
        (float a, float b, float l) = (radius, endRadius, length);
        // Normals are averaged over neighbouring points, so blunt ends have two rings .001 apart:
        // one takes the light of the flat end, the other that of the side.
        if (!isRound) Turned([new(0, 0), new(a, 0), new(a, .001f), new(b, l - .001f), new(b, l), new(0, l)], color, segments, top);
        else if (Segments(segments, MathF.Max(a, b)) < 6) Turned([new(0, -a * .9f), new(a, 0), new(b, l), new(0, l + b * .9f)], color, segments, top);
        else Turned([new(0, -a), new(a * .72f, -a * .7f), new(a, 0), new(b, l), new(b * .72f, l + b * .7f), new(0, l + b)], color, segments, top);
    }

    private void Join(int below, bool isPoleBelow, int above, bool isPoleAbove, int segments)
    {
        for (int i = 0; i < segments; i++)
        {
            int next = (i + 1) % segments;
            // Between two full rings each segment gets two triangles; next to a pole one of them
            // would have no area and is left out.
            if (!isPoleBelow) Triangle(below + i, below + next, isPoleAbove ? above : above + next);
            if (!isPoleAbove) Triangle(isPoleBelow ? below : below + i, above + next, above + i);
        }
    }
}
