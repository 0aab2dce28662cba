using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>A letter as a font has shaped it, for a font size of 1.</summary>
internal readonly record struct ShapedLetter(int Index, uint Glyph, float Advance, float X, float Y);

/// <summary>Where letters come from.</summary>
internal abstract class Letters
{
    /// <summary>Height of capitals for a font size of 1.</summary>
    public abstract float CapHeight { get; }

    public abstract bool Has(int codepoint);

    public abstract void Shape(ReadOnlySpan<char> text, int first, int length, List<ShapedLetter> into);

    /// <summary>The letter's form with the pen at 0 and y down; null for what has no ink.</summary>
    public abstract SKPath? PathOf(uint glyph, float size);
}
