using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>Which form a letter has got, and its place, for a font size of 1.</summary>
internal readonly record struct ShapedGlyph(int Index, uint Glyph, float Advance, float X, float Y);

/// <summary>A font without a size.</summary>
internal abstract class Typeface
{
    /// <summary>Height of capitals for a font size of 1.</summary>
    public abstract float CapHeight { get; }

    public abstract bool Has(int codepoint);

    public abstract void Shape(ReadOnlySpan<char> text, int first, int length, List<ShapedGlyph> into);

    /// <summary>The letter's form with the pen at 0 and y down; null for what has no ink.</summary>
    public abstract SKPath? PathOf(uint glyph, float size);
}
