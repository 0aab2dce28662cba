/*
 * Shapes text into glyphs of one fixed width, one for each grapheme, and draws the same hollow box
 * for all of them, whatever glyph number is asked for.
 */
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>An empty box for each sign that no font of the system has.</summary>
internal sealed class BoxTypeface : Typeface
{
    private const float Width = .6f, Margin = .08f, Line = .07f;

    public override float CapHeight => .7f;

    public override bool Has(int codepoint) => true;

    public override void Shape(ReadOnlySpan<char> text, int first, int length, bool isBackward, List<ShapedGlyph> into)
    {
        for (int at = first; at < first + length; at += Graphemes.LengthAt(text, at)) into.Add(new(at, 0, Width, 0, 0));
    }

    public override SKPath? PathOf(uint glyph, float size)
    {
        SKRect box = new(Margin * size, -CapHeight * size, (Width - Margin) * size, 0);
        using SKPathBuilder path = new() { FillType = SKPathFillType.EvenOdd };
        path.AddRect(box);
        // Under the even-odd rule the inner rectangle becomes a hole: at size 100 the box spans 8
        // to 52 and the hole 15 to 45.
        box.Inflate(-Line * size, -Line * size);
        path.AddRect(box);
        return path.Detach();
    }
}
