/*
 * Breaks text into lines of glyphs within a width and a height, making it smaller, wrapping it or
 * cutting it as needed. SetLines tries sizes through Set, which shapes one paragraph at a time
 * into a shared buffer, lets Break divide it, and measures the result for Fits. Only the last try
 * is kept, as each Set starts afresh. What still doesn't fit is cut by Shorten, and Arrange comes
 * last, because all steps before it rely on glyphs in reading order with rising pens.
 */
using System.Runtime.InteropServices;

namespace Hearth;

/// <summary>Letters set in lines.</summary>
internal sealed class TextBlock
{
    private const float Smallest = .7f, Slack = .5f;

    /// <summary>
    /// Shared by all blocks, so two must not be set at the same time. Shaped holds just the
    /// paragraph in work, with indexes that count from its start, not from that of Plain.
    /// </summary>
    private static readonly List<Glyph> Shaped = [], Dots = [];

    /// <summary>
    /// In rising order of From, on which ColorAt relies. An entry without a colour ends the one
    /// before it.
    /// </summary>
    private readonly List<(int From, Color? Color)> colors = [];
    private bool breaksWords, keepsOpenings, hasBackward, isBackward;

    /// <param name="First">Of its letters in <see cref="Glyphs"/>.</param>
    /// <param name="From">Of its characters in <see cref="Plain"/>.</param>
    /// <param name="IsBackward">Read from right to left as a whole.</param>
    public readonly record struct Line(int First, int Count, float Width, int From, int To, bool IsBackward);

    /// <summary>What the block has to keep to; null sets no limit.</summary>
    /// <param name="IsEven">The lines of a paragraph become about equally long, so that none ends in a single word.</param>
    public readonly record struct Limits(float? Width, float? Height, bool Wraps, float Gap, bool IsEven = false);

    public string Plain { get; private set; } = "";

    /// <summary>In the order in which they are read, with pens from the left end of their line.</summary>
    public List<Glyph> Glyphs { get; } = [];

    public List<Line> Lines { get; } = [];

    /// <summary>The font size that is really used.</summary>
    public float Size { get; private set; }

    public Vector2 Extent { get; private set; }

    public bool IsCut { get; private set; }

    public void SetLines(string text, bool readsMarkup, FontFace face, float size, float outline, Limits limits)
    {
        Plain = readsMarkup ? Markup.Read(text, colors) : text;
        if (!readsMarkup) colors.Clear();
        hasBackward = ReadingOrder.HasBackward(Plain);
        // The smallest size to try: 24 * .7 = 16.8 gives 17.
        float least = MathF.Ceiling(size * Smallest);
        for (float next = size; ;)
        {
            Set(face, next, outline, limits, limits.Wraps ? limits.Width : null);
            if (Fits(limits) || next <= least) break;
            // A single line that is too wide jumps close to the size that fits: at 24, a width of
            // 300 where 240 is allowed gives 19. Otherwise the size goes down by one, since
            // wrapped lines don't shrink in proportion.
            float narrower = limits.Width is { } width && !limits.Wraps && Extent.X > width ? MathF.Floor(next * width / Extent.X) : next - 1;
            next = Math.Clamp(narrower, least, next - 1);
        }

        // Text that shouldn't wrap does so after all if even the smallest size is too big and the
        // height has room for two lines. Without a limit of height this is never tried. The search
        // starts again from the full size, as wrapped text may fit at a larger one.
        if (!Fits(limits) && !limits.Wraps && limits.Height >= least * 2 + limits.Gap)
        {
            for (float next = size; next >= least; next--)
            {
                Set(face, next, outline, limits, limits.Width);
                if (Fits(limits) && !breaksWords) break;
            }

            // Rather than break a word, it goes back to unwrapped lines, which are then cut.
            if (breaksWords) Set(face, least, outline, limits, null);
        }

        IsCut = !Fits(limits);
        if (IsCut) Shorten(face, outline, limits);
        if (hasBackward) Arrange();
    }

    /// <summary>
    /// Size and colours stay as they were until the next SetLines.
    /// </summary>
    public void Clear()
    {
        Plain = "";
        Glyphs.Clear();
        Lines.Clear();
        Extent = default;
        IsCut = false;
    }

    /// <summary>Null where the text has no colour of its own.</summary>
    public Color? ColorAt(int index)
    {
        Color? color = null;
        foreach ((int from, Color? next) in colors)
        {
            if (from > index) break;
            color = next;
        }

        return color;
    }

    /// <summary>
    /// Comparing with null gives false, so the negated form lets a missing limit always fit.
    /// </summary>
    private bool Fits(Limits limits) =>
        !(Extent.X > limits.Width + Slack) && !(Extent.Y > limits.Height + Slack);

    private void Set(FontFace face, float size, float outline, Limits limits, float? breakAt)
    {
        Size = size;
        Glyphs.Clear();
        Glyphs.EnsureCapacity(Plain.Length);
        Lines.Clear();
        breaksWords = false;
        // Runs up to and including Plain.Length, so a break at the very end gives an empty last
        // line: "a\n" has two. Empty text has none.
        for (int from = 0; from <= Plain.Length && Plain.Length > 0;)
        {
            int to = Plain.IndexOf('\n', from);
            if (to < 0) to = Plain.Length;
            Shaped.Clear();
            ReadOnlySpan<char> paragraph = Plain.AsSpan(from, to - from);
            if (hasBackward) TextRuns.Shape(paragraph, face, size, outline, Shaped);
            else Host.Current.Text.Shape(paragraph, face, size, outline, Shaped);
            isBackward = hasBackward && ReadingOrder.IsBackward(paragraph);
            float width = breakAt ?? float.MaxValue;
            // Has to be settled before NarrowestFor and Break, as both find their line ends by it.
            keepsOpenings = limits.IsEven && CanKeepOpenings(from, width);
            Break(from, to, limits.IsEven ? NarrowestFor(from, width) : width);
            from = to + 1;
        }

        Measure(limits);
    }

    private void Break(int from, int to, float width)
    {
        int first = 0;
        // Runs at least once, so that an empty paragraph still takes up a line.
        do
        {
            (int end, bool breaksWord) = EndOfLine(first, from, width);
            breaksWords |= breaksWord;
            int begins = first < Shaped.Count ? from + Shaped[first].Index : from, ends = end < Shaped.Count ? from + Shaped[end].Index : to;
            Add(first, end, from, begins, ends);
            first = end;
        }
        while (first < Shaped.Count);
    }

    /// <summary>
    /// Returns the glyph that begins the next line. It prefers the last good place to break, then
    /// one inside a word or between things that belong together, and only then breaks before the
    /// sign that is too much. The last case is reported as a broken word.
    /// </summary>
    private (int End, bool BreaksWord) EndOfLine(int first, int from, float width)
    {
        int end = first, sign = first, good = -1, hyphen = -1;
        float start = first < Shaped.Count ? Shaped[first].Pen : 0;
        for (; end < Shaped.Count; end++)
        {
            Glyph next = Shaped[end];
            if (end > first && BeginsSign(Shaped, end))
            {
                char letter = Plain[from + next.Index], before = Plain[from + next.Index - 1];
                bool mayEnd = LineBreaks.Allowed(before, letter), parts = mayEnd && PartsWhatBelongsTogether(from + next.Index);
                if (mayEnd && !parts) good = end;
                else if (parts || LineBreaks.AllowedInWord(before)) hyphen = end;
                sign = end;
            }

            // A line takes at least one sign, however narrow it is, or Break would never end.
            // Spaces may stand out beyond the width, as Add doesn't count them at the end of a
            // line either.
            if (sign > first && Plain[from + next.Index] != ' ' && next.Pen + next.Advance - start > width + Slack) break;
        }

        if (end == Shaped.Count) return (end, false);
        if (good < 0) good = hyphen;
        return good > first ? (good, false) : (sign, true);
    }

    /// <summary>
    /// Glyphs with the same index form one sign and must stay on one line.
    /// </summary>
    private static bool BeginsSign(List<Glyph> glyphs, int at) => glyphs[at].Index != glyphs[at - 1].Index;

    private bool PartsWhatBelongsTogether(int at) =>
        LineBreaks.SplitsRange(Plain, at) || (keepsOpenings && LineBreaks.LeavesOpening(Plain, at));

    /// <summary>Not where it would cost a line.</summary>
    private bool CanKeepOpenings(int from, float width)
    {
        // EndOfLine reads this field, so it is switched for each count. It is left true; the
        // caller has to store the result.
        keepsOpenings = false;
        int lines = CountLines(from, width);
        keepsOpenings = true;
        return CountLines(from, width) == lines;
    }

    /// <summary>The least width in which the paragraph needs no more lines than in this one.</summary>
    private float NarrowestFor(int from, float width)
    {
        int lines = CountLines(from, width);
        // Also covers an unlimited width, which gives one line, so the search below starts from a
        // real width.
        if (lines is 1 or int.MaxValue) return width;
        float tooNarrow = 0;
        // Halves the range until it is at most one unit. Width is always one that was found to be
        // enough, and so it is the end to return.
        while (width - tooNarrow > 1)
        {
            float middle = (tooNarrow + width) / 2;
            if (CountLines(from, middle) > lines) tooNarrow = middle;
            else width = middle;
        }

        return width;
    }

    /// <summary>Endless where a word would have to be broken.</summary>
    private int CountLines(int from, float width)
    {
        int lines = 0;
        for (int first = 0; first < Shaped.Count; lines++)
        {
            (first, bool breaksWord) = EndOfLine(first, from, width);
            if (breaksWord) return int.MaxValue;
        }

        return Math.Max(1, lines);
    }

    private void Add(int first, int end, int offset, int from, int to)
    {
        int at = Glyphs.Count;
        // Pens and indexes are moved from the paragraph to the line and to Plain. The width ends
        // with the last letter that isn't a space.
        float start = first < end ? Shaped[first].Pen : 0, width = 0;
        for (int i = first; i < end; i++)
        {
            Glyph glyph = Shaped[i];
            Glyphs.Add(glyph with { Index = glyph.Index + offset, Pen = glyph.Pen - start });
            if (Plain[glyph.Index + offset] != ' ') width = glyph.Pen - start + glyph.Advance;
        }

        Lines.Add(new(at, end - first, width, from, to, isBackward));
    }

    private void Measure(Limits limits)
    {
        float width = 0;
        foreach (Line line in Lines) width = MathF.Max(width, line.Width);
        Extent = new(width, Lines.Count == 0 ? 0 : Lines.Count * Size + (Lines.Count - 1) * limits.Gap);
    }

    /// <summary>Leaves out the lines that have no room and ends what is too long in an ellipsis.</summary>
    private void Shorten(FontFace face, float outline, Limits limits)
    {
        // Each line but the last brings a gap, hence the one added to the height: 50 with size 20
        // and gap 4 gives 54.5 / 24, so 2 lines. One line stays even if there is no room for it.
        int room = limits.Height is { } height ? Math.Max(1, (int)((height + Slack + limits.Gap) / (Size + limits.Gap))) : int.MaxValue;
        bool losesLines = Lines.Count > room;
        if (losesLines) Lines.RemoveRange(room, Lines.Count - room);
        float width = limits.Width ?? float.MaxValue;
        Dots.Clear();
        float dots = Host.Current.Text.Shape("…", face, Size, outline, Dots);
        for (int i = 0; i < Lines.Count; i++)
        {
            Line line = Lines[i];
            // The last line gets an ellipsis even if it is short, to show that others are missing
            // below.
            if (line.Width <= width + Slack && !(losesLines && i == Lines.Count - 1)) continue;
            int count = line.Count, first = Glyphs.Count;
            while (count > 0 && (EndOf(line, count) + dots > width || Plain[Glyphs[line.First + count - 1].Index] == ' ' || SplitsSign(line, count)))
                count--;
            float end = count > 0 ? EndOf(line, count) : 0;
            Glyph last = count > 0 ? Glyphs[line.First + count - 1] : new() { Index = line.From };
            // The shortened line is copied to the end of the list, so that the dots can follow it
            // without moving other lines. The old glyphs stay behind unused; read Glyphs only
            // through First and Count of a line.
            for (int letter = 0; letter < count; letter++) Glyphs.Add(Glyphs[line.First + letter]);
            // The dots take index and level of the last letter kept, and so its colour and its
            // place in the reading direction.
            foreach (Glyph dot in Dots) Glyphs.Add(dot with { Index = last.Index, Pen = end + dot.Pen, Level = last.Level });
            Lines[i] = line with { First = first, Count = count + Dots.Count, Width = end + dots };
        }

        Measure(limits);
    }

    private bool SplitsSign(Line line, int count) => count < line.Count && !BeginsSign(Glyphs, line.First + count);

    /// <summary>Puts the letters of each line where they stand.</summary>
    private void Arrange()
    {
        foreach (Line line in Lines)
        {
            // Spaces at the end are passed on but not counted as shown, in keeping with the line's
            // width.
            int shown = line.Count;
            while (shown > 0 && Plain[Glyphs[line.First + shown - 1].Index] == ' ') shown--;
            // Works directly on the list's storage, so nothing may be added to Glyphs meanwhile.
            TextRuns.Arrange(CollectionsMarshal.AsSpan(Glyphs).Slice(line.First, line.Count), shown, line.IsBackward);
        }
    }

    private float EndOf(Line line, int count) => Glyphs[line.First + count - 1].Pen + Glyphs[line.First + count - 1].Advance;
}
