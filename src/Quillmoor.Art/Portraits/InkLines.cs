/*
 * Compares neighbouring samples of NearestFaces and stamps round dots of ink wherever two
 * different triangles meet. All of this happens in the constructor: Border chooses the width for a
 * pair of samples, Strength weighs borders inside the figure, and Dot keeps the highest cover in
 * one shared buffer. Covers reads that buffer, so the object must live until the last sample is
 * coloured.
 */
using System.Runtime.CompilerServices;

namespace Quillmoor.Art.Portraits;

/// <summary>The pen's work: one even line around a sitter, and thinner ones where his parts meet, which run out where they part gently.</summary>
internal sealed class InkLines : IDisposable
{
    /// <summary>Half of the lines' widths, in units of the interface.</summary>
    private const float Outside = 4.2f, Inside = 1f, Between = 1.25f;

    private readonly Sitter sitter;
    private readonly NearestFaces seen;
    private readonly float unit;
    private readonly Scratch<float> covers;

    /// <param name="unit">Samples for a unit of the interface.</param>
    public InkLines(Sitter sitter, NearestFaces seen, float unit)
    {
        (this.sitter, this.seen, this.unit) = (sitter, seen, unit);
        covers = new(seen.Width * seen.Height);
        // Strength reads one sample before a pair and one after it, so the loops leave a margin.
        for (int y = 1; y < seen.Height - 2; y++)
            for (int x = 1; x < seen.Width - 2; x++)
            {
                int at = y * seen.Width + x;
                Border(at, 1, x + 1, y + .5f);
                Border(at, seen.Width, x + .5f, y + 1);
            }
    }

    /// <summary>How much of each sample is under ink.</summary>
    public ReadOnlySpan<float> Covers => covers.All;

    public void Dispose() => covers.Dispose();

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Border(int here, int next, float x, float y)
    {
        (int face, int other) = (seen.Faces[here], seen.Faces[here + next]);
        if (face == other) return;
        // The faces differ here, so just one of them is empty: this is the figure's outline, 4.2
        // units wide outside and 1 inside.
        if (face < 0 || other < 0)
        {
            Dot(x, y, Inside * unit, Outside * unit);
            return;
        }

        float strength = Strength(here, next, face, other, x, y);
        if (strength > .05f) Dot(x, y, Between * unit * strength, 0);
    }

    private float Strength(int here, int next, int face, int other, float x, float y)
    {
        ReadOnlySpan<float> depths = seen.Depths;
        // what the surfaces' own slopes don't explain is a step
        float apart = MathF.Abs(depths[here + next] - depths[here]),
            slope = MathF.Max(MathF.Abs(depths[here] - depths[here - next]), MathF.Abs(depths[here + 2 * next] - depths[here + next]));
        // With a unit of 1 and depths 10, 11, 31, 32, the pair is 20 apart, the slope explains 1,
        // and 19 goes into the curve.
        float step = Curves.Step(2, 14, (apart - slope) / unit);
        // An empty sample beyond the pair has infinite depth, which can end in NaN; that counts as
        // no step.
        if (float.IsNaN(step)) step = 0;
        (int shape, int otherShape) = (sitter.ShapeOf(face), sitter.ShapeOf(other));
        if (shape == otherShape || shape < 0 || otherShape < 0) return step;
        (Sitter.Skin one, Sitter.Skin two) = (sitter.SkinAt(face, x, y), sitter.SkinAt(other, x, y));
        if (one.Finish >= 1.5f || two.Finish >= 1.5f) return step;
        // One minus the cosine of the angle between the normals: .12 is about 28 degrees, .6 about
        // 66.
        float crease = Curves.Step(.12f, .6f, 1 - Vector3.Dot(one.Normal, two.Normal)),
            color = Curves.Step(.1f, .45f, Vector3.Distance(one.Color, two.Color));
        return MathF.Max(step, MathF.Max(crease * .9f, color * .7f));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Dot(float x, float y, float onFigure, float outside)
    {
        Span<float> covers = this.covers.All;
        float most = MathF.Max(onFigure, outside) + .5f;
        int left = Math.Max(0, (int)(x - most)), right = Math.Min(seen.Width - 1, (int)(x + most)),
            top = Math.Max(0, (int)(y - most)), bottom = Math.Min(seen.Height - 1, (int)(y + most));
        for (int row = top; row <= bottom; row++)
            for (int column = left; column <= right; column++)
            {
                int at = row * seen.Width + column;
                float radius = seen.Faces[at] < 0 ? outside : onFigure;
                float cover = radius + .5f - MathF.Sqrt((column + .5f - x) * (column + .5f - x) + (row + .5f - y) * (row + .5f - y));
                // The highest cover wins instead of a sum, so overlapping dots make an even line.
                if (cover > covers[at]) covers[at] = MathF.Min(1, cover);
            }
    }
}
