using System.Numerics;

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

    /// <summary>Where a character begins, at the middle of its line.</summary>
    internal Vector2 PlaceOf(int index)
    {
        if (Lines == 0) return Bounds.Middle + new Vector2(Pivot.SideX() * Bounds.Width / 2, 0);
        int row = Lines - 1;
        while (row > 0 && Block.Lines[row].From > index) row--;
        TextBlock.Line line = Block.Lines[row];
        float x = 0;
        for (int i = line.First; i < line.First + line.Count; i++)
            if (Block.Glyphs[i].Index < index) x = Block.Glyphs[i].Pen + Block.Glyphs[i].Advance;
        Vector2 start = StartOf(row);
        return new(start.X + x, start.Y + (Host.Current.Text.Ascent(Face) - .5f) * Block.Size);
    }

    /// <summary>The character that begins nearest to a point.</summary>
    internal int IndexAt(Vector2 point)
    {
        int nearest = 0;
        float best = float.MaxValue;
        for (int i = 0; i <= Text.Length; i++)
        {
            if (i < Text.Length && char.IsLowSurrogate(Text[i])) continue;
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
}
