using System.Runtime.InteropServices;

namespace Hearth;

/// <summary>What fields and lists need to show a part of a longer text.</summary>
public sealed partial class Label
{
    /// <summary>How far the text is moved to the left and up; it keeps its size and is cut off at the label's edges.</summary>
    internal Vector2? Window { get; set => Set(ref field, value); }

    internal int Lines => Block.Lines.Count;

    internal float LineHeight => Block.Size + LineGap;

    /// <summary>Height of the whole lines that fit, if there are more.</summary>
    internal float Room => Block.Extent.Y <= Height ? Height : MathF.Max(1, MathF.Floor((Height + LineGap) / LineHeight)) * LineHeight - LineGap;

    /// <summary>Where the caret stands before this character: behind the sign that comes before it, at the middle of their line.</summary>
    internal Vector2 PlaceOf(int index)
    {
        if (Lines == 0) return Bounds.Middle + new Vector2(Pivot.SideX() * Bounds.Width / 2, 0);
        int row = Lines - 1;
        while (row > 0 && Block.Lines[row].From > index) row--;
        Vector2 start = StartOf(row);
        return new(start.X + CaretIn(Block.Lines[row], index), start.Y + (Host.Current.Text.Ascent(Face) - .5f) * Block.Size);
    }

    /// <summary>The sign that begins nearest to a point.</summary>
    internal int IndexAt(Vector2 point)
    {
        int nearest = 0;
        float best = float.MaxValue;
        for (int i = 0; i <= Text.Length; i += i < Text.Length ? Graphemes.LengthAt(Text, i) : 1)
        {
            Vector2 off = PlaceOf(i) - point;
            float distance = MathF.Abs(off.X) + MathF.Abs(off.Y) * 100;
            if (distance < best)
            {
                best = distance;
                nearest = i;
            }
        }

        return nearest;
    }

    /// <summary>From the left end of the line.</summary>
    private float CaretIn(TextBlock.Line line, int index)
    {
        ReadOnlySpan<Glyph> glyphs = CollectionsMarshal.AsSpan(Block.Glyphs).Slice(line.First, line.Count);
        if (glyphs.IsEmpty) return 0;
        int first = 0, end = 0;
        for (; end < glyphs.Length && glyphs[end].Index < index; end++)
            if (glyphs[end].Index != glyphs[first].Index) first = end;
        for (; end < glyphs.Length && glyphs[end].Index == glyphs[first].Index;) end++;

        float left = float.MaxValue, right = float.MinValue;
        foreach (Glyph glyph in glyphs[first..end])
        {
            left = MathF.Min(left, glyph.Pen);
            right = MathF.Max(right, glyph.Pen + glyph.Advance);
        }

        // Joined letters share one picture, and the caret can still stand between them.
        int from = glyphs[first].Index, to = end < glyphs.Length ? glyphs[end].Index : line.To;
        float passed = Math.Clamp((float)(index - from) / Math.Max(1, to - from), 0, 1);
        return glyphs[first].Level % 2 == 0 ? float.Lerp(left, right, passed) : float.Lerp(right, left, passed);
    }
}
