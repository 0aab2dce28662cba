/*
 * Draws a mesh into two buffers, the depth and the triangle nearest to the viewer at the middle of
 * each sample. The constructor does it all: it splits the rows into bands, and in each band Fill
 * goes through the whole list of triangles but writes just the band's own rows. InkLines and
 * LampView then read the results by row * Width + column.
 */
using System.Runtime.CompilerServices;

namespace Quillmoor.Art.Portraits;

/// <summary>Which triangle of a mesh is the nearest at every sample, seen along the z axis.</summary>
internal sealed class NearestFaces : IDisposable
{
    public const int None = -1;

    /// <summary>Neighbours overlap a little, or one would see through their seam.</summary>
    private const float Overlap = .002f;

    /// <summary>
    /// Not copied, and read only while the constructor runs: places moved later don't change the
    /// buffers.
    /// </summary>
    private readonly Vector3[] places;
    private readonly int[] indices;
    private readonly Scratch<float> depths;
    private readonly Scratch<int> faces;

    /// <param name="places">Of the corners: x and y in samples from the upper left, z towards the viewer.</param>
    public NearestFaces(int width, int height, Vector3[] places, int[] indices)
    {
        (Width, Height, this.places, this.indices) = (width, height, places, indices);
        int size = width * height;
        (depths, faces) = (new(size), new(size));
        Bands.Run(height, (top, bottom) =>
        {
            depths.All.Slice(top * width, (bottom - top) * width).Fill(float.NegativeInfinity);
            faces.All.Slice(top * width, (bottom - top) * width).Fill(None);
            for (int i = 0; i < indices.Length; i += 3) Fill(i, top, bottom);
        });
    }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Negative infinity where there is nothing.</summary>
    public ReadOnlySpan<float> Depths => depths.All;

    /// <summary>The places of the triangles in the list of indices.</summary>
    public ReadOnlySpan<int> Faces => faces.All;

    public void Dispose()
    {
        depths.Dispose();
        faces.Dispose();
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Fill(int face, int top, int bottom)
    {
        (Vector3 a, Vector3 b, Vector3 c) = (places[indices[face]], places[indices[face + 1]], places[indices[face + 2]]);
        float area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
        // Triangles seen from behind or edge-on are left out, so the order of the corners decides
        // what is visible; Sitter arranges it for this test.
        if (area <= 0) return;
        Span<float> depths = this.depths.All;
        Span<int> faces = this.faces.All;
        // Rows count by their middles: corners from y 2.2 to 5.7 give rows 2 to 5, cut to the
        // band.
        int first = Math.Max(top, (int)MathF.Ceiling(MathF.Min(a.Y, MathF.Min(b.Y, c.Y)) - .5f)),
            last = Math.Min(bottom - 1, (int)MathF.Floor(MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) - .5f));
        float deeperX = ((b.Z - a.Z) * (c.Y - a.Y) - (c.Z - a.Z) * (b.Y - a.Y)) / area,
            deeperY = ((c.Z - a.Z) * (b.X - a.X) - (b.Z - a.Z) * (c.X - a.X)) / area;
        for (int y = first; y <= last; y++)
        {
            (float middle, float from, float to) = (y + .5f, 0, Width);
            Cut(a, b);
            Cut(b, c);
            Cut(c, a);
            int left = (int)MathF.Ceiling(from - .5f - Overlap), right = Math.Min(Width - 1, (int)MathF.Floor(to - .5f + Overlap));
            float depth = a.Z + (left + .5f - a.X) * deeperX + (middle - a.Y) * deeperY;
            for (int at = y * Width + left, end = y * Width + right; at <= end; at++, depth += deeperX)
            {
                // Greater z is nearer. At equal depth the earlier triangle stays, however the rows
                // are split.
                if (depth <= depths[at]) continue;
                depths[at] = depth;
                // The position of its first corner in the indices, so 6 means the third triangle.
                faces[at] = face;
            }

            void Cut(in Vector3 start, in Vector3 end)
            {
                (float high, float wide) = (end.Y - start.Y, end.X - start.X);
                if (high == 0) return;
                float crossing = start.X + (middle - start.Y) * wide / high;
                // With a positive area and y down, edges that rise bound the row on the left and
                // edges that fall on the right.
                if (high < 0) from = MathF.Max(from, crossing);
                else to = MathF.Min(to, crossing);
            }
        }
    }
}
