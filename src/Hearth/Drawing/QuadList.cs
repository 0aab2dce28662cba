namespace Hearth;

/// <summary>Quads in the own coordinates of what they show, kept until it changes.</summary>
public sealed class QuadList
{
    private QuadCorner[] corners = new QuadCorner[4];
    private readonly List<QuadBatch> runs = new(1);

    public int Count { get; private set; }

    /// <summary>What lies outside is left out of every rectangle that is added.</summary>
    public Area? Frame { get; set; }

    internal ReadOnlySpan<QuadCorner> Corners => corners.AsSpan(0, Count * 4);

    internal List<QuadBatch> Runs => runs;

    internal Vector2 Low { get; private set; }

    internal Vector2 High { get; private set; }

    public void Clear()
    {
        Count = 0;
        runs.Clear();
        Frame = null;
        Low = new(float.MaxValue);
        High = new(float.MinValue);
    }

    /// <summary>Makes room for what is about to be added.</summary>
    public void Reserve(int quads)
    {
        if ((Count + quads) * 4 > corners.Length) Array.Resize(ref corners, (Count + quads) * 4);
    }

    /// <summary>A rectangle; sides in the wrong order mirror the picture.</summary>
    /// <param name="color">Premultiplied.</param>
    public void Add(Texture? texture, float left, float top, float right, float bottom, Vector2 from, Vector2 to, uint color) =>
        Add(texture, left, top, right, bottom, from, to, color, color);

    /// <summary>A rectangle whose colour changes from its upper edge to its lower one.</summary>
    public void Add(Texture? texture, float left, float top, float right, float bottom, Vector2 from, Vector2 to, uint color, uint lowerColor)
    {
        if (left > right) (left, right, from.X, to.X) = (right, left, to.X, from.X);
        if (bottom > top) (bottom, top, from.Y, to.Y) = (top, bottom, to.Y, from.Y);
        if (Frame is { } frame)
        {
            Vector2 size = new(right - left, top - bottom), rate = (to - from) / size;
            if (left < frame.Left)
            {
                from.X += (frame.Left - left) * rate.X;
                left = frame.Left;
            }

            if (right > frame.Right)
            {
                to.X -= (right - frame.Right) * rate.X;
                right = frame.Right;
            }

            if (top > frame.Top)
            {
                from.Y += (top - frame.Top) * rate.Y;
                top = frame.Top;
            }

            if (bottom < frame.Bottom)
            {
                to.Y -= (frame.Bottom - bottom) * rate.Y;
                bottom = frame.Bottom;
            }
        }

        if (left >= right || bottom >= top) return;
        Add(texture, new(new(left, top), from, color), new(new(right, top), new(to.X, from.Y), color),
            new(new(right, bottom), to, lowerColor), new(new(left, bottom), new(from.X, to.Y), lowerColor));
    }

    /// <summary>Any shape with four corners, in the order of the clock.</summary>
    public void Add(Texture? texture, in QuadCorner a, in QuadCorner b, in QuadCorner c, in QuadCorner d)
    {
        if ((Count + 1) * 4 > corners.Length) Array.Resize(ref corners, corners.Length * 2);
        Span<QuadCorner> next = corners.AsSpan(Count * 4, 4);
        next[0] = a;
        next[1] = b;
        next[2] = c;
        next[3] = d;
        Low = Vector2.Min(Vector2.Min(Low, Vector2.Min(a.At, b.At)), Vector2.Min(c.At, d.At));
        High = Vector2.Max(Vector2.Max(High, Vector2.Max(a.At, b.At)), Vector2.Max(c.At, d.At));
        if (runs.Count > 0 && runs[^1].Texture == texture) runs[^1] = runs[^1] with { Count = runs[^1].Count + 1 };
        else runs.Add(new(texture, Count, 1));
        Count++;
    }

    /// <summary>Keeps the part of everything that lies on the right of all lines.</summary>
    internal void CutInto(QuadList kept, ReadOnlySpan<Vector3> lines)
    {
        Span<QuadCorner> shape = stackalloc QuadCorner[4 + lines.Length];
        foreach (QuadBatch run in runs)
        {
            for (int i = run.First; i < run.First + run.Count; i++)
            {
                corners.AsSpan(i * 4, 4).CopyTo(shape);
                int left = Clipping.Cut(shape, 4, lines);
                for (int at = 1; at + 1 < left; at += 2)
                    kept.Add(run.Texture, shape[0], shape[at], shape[at + 1], shape[Math.Min(at + 2, left - 1)]);
            }
        }
    }
}
