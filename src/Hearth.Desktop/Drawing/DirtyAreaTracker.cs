namespace Hearth.Desktop;

/// <summary>Finds the area in which the interface differs from its last picture.</summary>
internal sealed class DirtyAreaTracker
{
    private List<Quad> before = [], now = [];
    private Vector2 low, high;

    /// <param name="Stamp">Of its texture.</param>
    private readonly record struct Quad(QuadCorner A, QuadCorner B, QuadCorner C, QuadCorner D, long Stamp);

    /// <summary>Adds the next quads of the coming picture.</summary>
    public void Add(ReadOnlySpan<QuadCorner> corners, long stamp)
    {
        for (int i = 0; i < corners.Length; i += 4) now.Add(new(corners[i], corners[i + 1], corners[i + 2], corners[i + 3], stamp));
    }

    /// <summary>The rectangle around all that has come, gone or changed, in reference units; null if the picture is the same.</summary>
    /// <param name="sameOnTop">How many quads, from the last one back, are as they were.</param>
    public Area? TakeArea(out int sameOnTop)
    {
        low = new(float.MaxValue);
        high = new(float.MinValue);
        int oldEnd = before.Count, newEnd = now.Count;
        while (oldEnd > 0 && newEnd > 0 && before[oldEnd - 1] == now[newEnd - 1])
        {
            oldEnd--;
            newEnd--;
        }

        sameOnTop = now.Count - newEnd;
        for (int i = 0; i < Math.Max(oldEnd, newEnd); i++)
        {
            if (i < oldEnd && i < newEnd && before[i] == now[i]) continue;
            if (i < oldEnd) Cover(before[i]);
            if (i < newEnd) Cover(now[i]);
        }

        (before, now) = (now, before);
        now.Clear();
        return low.X > high.X ? null : Area.Between(low, high);
    }

    private void Cover(in Quad quad)
    {
        low = Vector2.Min(low, Vector2.Min(Vector2.Min(quad.A.At, quad.B.At), Vector2.Min(quad.C.At, quad.D.At)));
        high = Vector2.Max(high, Vector2.Max(Vector2.Max(quad.A.At, quad.B.At), Vector2.Max(quad.C.At, quad.D.At)));
    }
}
