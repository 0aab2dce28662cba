/*
 * Turns the pixels of Raylib's default font into outlines. Shape numbers glyphs from the space and
 * gives their advances as parts of the size; PathOf takes the same numbers and draws a square for
 * each solid pixel, or a box where the font has no such glyph.
 */
using Raylib_cs;
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>
/// The last resort for a system without fonts: Raylib's own, made of squares. Without a window even that is missing, and boxes stand for
/// its letters.
/// </summary>
internal sealed unsafe class BuiltInTypeface : Typeface
{
    private const int First = ' ', Last = 'ÿ', Height = 10;
    private const float Gap = 1f / Height;

    public override float CapHeight => .8f;

    public override bool Has(int codepoint) => codepoint is >= First and <= Last;

    public override void Shape(ReadOnlySpan<char> text, int first, int length, bool isBackward, List<ShapedGlyph> into)
    {
        Font font = Raylib.GetFontDefault();
        for (int i = first; i < first + length; i++)
        {
            if (!Has(text[i])) continue;
            int number = text[i] - First;
            // A glyph 5 pixels wide advances by 5 / 10 + .1 = .6, which is also what a missing one
            // gets.
            into.Add(new(i, (uint)number, number < font.GlyphCount ? font.Recs[number].Width / Height + Gap : .6f, 0, 0));
        }
    }

    public override SKPath? PathOf(uint glyph, float size)
    {
        // Glyph 0 is the space, which leaves no mark.
        if (glyph == 0) return null;
        Font font = Raylib.GetFontDefault();
        using SKPathBuilder path = new();
        float pixel = size / Height;
        if (glyph >= font.GlyphCount)
        {
            path.AddRect(new(pixel, -pixel * 7, pixel * 5, 0));
            return path.Detach();
        }

        Image image = font.Glyphs[glyph].Image;
        // Row 8 begins on the baseline, so row 0 starts 8 pixels above it, in line with CapHeight.
        for (int y = 0; y < image.Height; y++)
            for (int x = 0; x < image.Width; x++)
                if (Raylib.GetImageColor(image, x, y).A > 127) path.AddRect(SKRect.Create(x * pixel, (y - Height + 2) * pixel, pixel, pixel));
        return path.Detach();
    }
}
