using System.Runtime.InteropServices;

namespace Hearth;

/// <summary>Sets lines in which some words are read from right to left. Their letters stay in the order of reading; only the pens go back.</summary>
internal static class TextRuns
{
    private static readonly List<int> Order = [];
    private static byte[] levels = new byte[256];

    /// <summary>Shapes a paragraph, each run of one direction by itself.</summary>
    public static void Shape(ReadOnlySpan<char> text, FontFace face, float size, float outline, List<Glyph> glyphs)
    {
        if (levels.Length < text.Length) levels = new byte[text.Length * 2];
        ReadingOrder.Read(text, levels.AsSpan(0, text.Length));
        float pen = 0;
        for (int from = 0, to; from < text.Length; from = to)
        {
            byte level = levels[from];
            for (to = from + 1; to < text.Length && levels[to] == level;) to++;
            int first = glyphs.Count;
            float width = Host.Current.Text.Shape(text[from..to], face, size, outline, glyphs, level % 2 == 1);
            foreach (ref Glyph glyph in CollectionsMarshal.AsSpan(glyphs)[first..])
                glyph = glyph with { Index = glyph.Index + from, Pen = glyph.Pen + pen, Level = level };
            pen += width;
        }
    }

    /// <summary>Moves the pens of a line from the order of reading to the places where the letters stand.</summary>
    /// <param name="shown">Letters before the blanks at the line's end, which stick out of it.</param>
    public static void Arrange(Span<Glyph> line, int shown, bool isBackward)
    {
        float pen = 0;
        foreach (ref Glyph blank in line[shown..])
        {
            blank = blank with { Level = (byte)(isBackward ? 1 : 0) };
            if (isBackward) pen -= blank.Advance;
        }

        Order.Clear();
        int deepest = 0;
        for (int i = 0; i < line.Length; i++)
        {
            Order.Add(i);
            deepest = Math.Max(deepest, line[i].Level);
        }

        for (; deepest > 0; deepest--) TurnRuns(line, deepest);
        foreach (int i in Order)
        {
            line[i] = line[i] with { Pen = pen };
            pen += line[i].Advance;
        }
    }

    private static void TurnRuns(ReadOnlySpan<Glyph> line, int level)
    {
        for (int from = 0, to; from < Order.Count; from = to + 1)
        {
            for (to = from; to < Order.Count && line[Order[to]].Level >= level;) to++;
            Order.Reverse(from, to - from);
        }
    }
}
