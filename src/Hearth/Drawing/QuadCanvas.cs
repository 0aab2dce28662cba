/*
 * Collects quads as screen corners, grouped into batches of one texture, for the host to draw in
 * sequence. Begin sets the place, strength and clip lines that hold for what is added until the
 * next Begin; before the first one, strength is 0 and nothing is taken. Added quads are moved to
 * the screen, weakened and cut, then stored through the private Add. Clear only resets the counts,
 * so the arrays keep their size for the next picture.
 */
namespace Hearth;

/// <summary>Takes the quads of one thing after the other, from back to front, and puts them on the screen.</summary>
public sealed class QuadCanvas
{
    private QuadCorner[] corners = new QuadCorner[4096];
    private QuadBatch[] batches = new QuadBatch[64];
    private int quads, runs;
    private Vector3[] clip = [];
    private uint strength;

    /// <summary>From the own coordinates of what is drawn now to the reference screen.</summary>
    public Matrix3x2 Place { get; private set; }

    /// <summary>
    /// A view of the live array: read it before anything more is added or the canvas is cleared and
    /// refilled.
    /// </summary>
    internal ReadOnlySpan<QuadCorner> Corners => corners.AsSpan(0, quads * 4);

    internal ReadOnlySpan<QuadBatch> Batches => batches.AsSpan(0, runs);

    /// <summary>One quad in own coordinates, corners in the order of the clock. Colours are premultiplied; those without alpha give light.</summary>
    public void Add(Texture? texture, in QuadCorner a, in QuadCorner b, in QuadCorner c, in QuadCorner d)
    {
        if (strength > 0 && texture is not { IsReleased: true }) Cut(texture, [Shown(a), Shown(b), Shown(c), Shown(d)]);
    }

    /// <param name="list">In own coordinates.</param>
    /// <param name="glow">Light added to the picture, 0 to 1.</param>
    public void Add(QuadList list, float glow = 0)
    {
        if (list.Count == 0 || strength == 0) return;
        bool isWhole = true;
        if (clip.Length > 0)
        {
            // The list's bounds, moved to the screen, enclose all its quads. One test can
            // therefore drop the whole list, or spare each quad its own cutting.
            Span<QuadCorner> all = [At(list.Low), At(new(list.Low.X, list.High.Y)), At(list.High), At(new(list.High.X, list.Low.Y))];
            if (IsOutside(all, out isWhole)) return;
        }

        Draw(list, isWhole);
        uint own = strength;
        // The second pass draws the same quads with their alpha byte masked to 0, at a share of
        // the strength: 256 with a glow of 0.5 gives 128. The old strength must return afterwards,
        // as the same part may add more.
        strength = (uint)(own * Math.Clamp(glow, 0, 1));
        if (strength > 0) Draw(list, isWhole, 0x00FFFFFF);
        strength = own;
    }

    internal void Clear() => quads = runs = 0;

    /// <param name="alpha">What its parents and its own alpha come to, 0 to 1.</param>
    /// <param name="clip">Lines that cut off what lies on their left.</param>
    internal void Begin(in Matrix3x2 place, float alpha, Vector3[] clip)
    {
        Place = place;
        this.clip = clip;
        // Counts in 256ths, where 256 leaves colours unchanged. Rounding up keeps any alpha above
        // 0 visible to the tests for zero: 0.001 gives 1.
        strength = (uint)MathF.Ceiling(Math.Clamp(alpha, 0, 1) * 256);
    }

    private void Draw(QuadList list, bool isWhole, uint mask = uint.MaxValue)
    {
        foreach (QuadBatch run in list.Runs)
        {
            if (run.Texture is { IsReleased: true }) continue;
            ReadOnlySpan<QuadCorner> from = list.Corners.Slice(run.First * 4, run.Count * 4);
            if (isWhole)
            {
                Span<QuadCorner> to = Add(run.Texture, run.Count);
                for (int i = 0; i < to.Length; i++) to[i] = Shown(from[i], mask);
                continue;
            }

            for (int i = 0; i < from.Length; i += 4)
                Cut(run.Texture, [Shown(from[i], mask), Shown(from[i + 1], mask), Shown(from[i + 2], mask), Shown(from[i + 3], mask)]);
        }
    }

    private void Cut(Texture? texture, ReadOnlySpan<QuadCorner> quad)
    {
        if (IsOutside(quad, out bool isWhole)) return;
        if (isWhole)
        {
            quad.CopyTo(Add(texture, 1));
            return;
        }

        // Each line can add at most one corner to a convex shape, hence the room.
        Span<QuadCorner> shape = stackalloc QuadCorner[4 + clip.Length];
        quad.CopyTo(shape);
        int count = Clipping.Cut(shape, 4, clip);
        // Splits the shape into quads around its first corner. Five corners give 0, 1, 2, 3 and 0,
        // 3, 4, 4, the last one a triangle with a doubled corner; fewer than three give nothing.
        for (int i = 1; i + 1 < count; i += 2)
        {
            Span<QuadCorner> piece = Add(texture, 1);
            piece[0] = shape[0];
            piece[1] = shape[i];
            piece[2] = shape[i + 1];
            piece[3] = shape[Math.Min(i + 2, count - 1)];
        }
    }

    private bool IsOutside(ReadOnlySpan<QuadCorner> quad, out bool isWhole)
    {
        isWhole = true;
        foreach (Vector3 line in clip)
        {
            int inside = 0;
            foreach (ref readonly QuadCorner corner in quad)
                if (Clipping.Distance(line, corner.At) >= 0) inside++;
            // True only if a single line has all corners on its left. A quad that misses the clip
            // area otherwise goes on to be cut, and isWhole counts only when the result is false.
            if (inside == 0) return true;
            isWhole &= inside == quad.Length;
        }

        return false;
    }

    private QuadCorner At(Vector2 place) => new(Vector2.Transform(place, Place), default, 0);

    private QuadCorner Shown(in QuadCorner corner, uint mask = uint.MaxValue) =>
        new(Vector2.Transform(corner.At, Place), corner.Texture, (strength == 256 ? corner.Color : Weaker(corner.Color)) & mask);

    /// <summary>
    /// Scales two bytes at once, 16 bits apart; as strength is at most 256, no product spills into
    /// its neighbour. At 128, 0x80FF4020 becomes 0x407F2010. Alpha shrinks along with the rest, as
    /// premultiplied colours need.
    /// </summary>
    private uint Weaker(uint color) =>
        ((color & 0x00FF00FF) * strength >> 8 & 0x00FF00FF) | ((color >> 8 & 0x00FF00FF) * strength & 0xFF00FF00);

    /// <summary>
    /// Reserves room that the caller must fill completely, since old corners may still lie there.
    /// Fill it before the next call, which may move the array.
    /// </summary>
    private Span<QuadCorner> Add(Texture? texture, int count)
    {
        while ((quads + count) * 4 > corners.Length) Array.Resize(ref corners, corners.Length * 2);
        // Only the latest batch may grow, or the order from back to front would break: textures A,
        // B, A make three batches.
        if (runs > 0 && batches[runs - 1].Texture == texture)
        {
            batches[runs - 1] = batches[runs - 1] with { Count = batches[runs - 1].Count + count };
        }
        else
        {
            if (runs == batches.Length) Array.Resize(ref batches, runs * 2);
            batches[runs++] = new(texture, quads, count);
        }

        Span<QuadCorner> added = corners.AsSpan(quads * 4, count * 4);
        quads += count;
        return added;
    }
}
