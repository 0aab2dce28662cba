using System.Text;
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

    /// <summary>All letters of a sign, but for those that nobody sees.</summary>
    public bool Has(ReadOnlySpan<char> sign)
    {
        foreach (Rune letter in sign.EnumerateRunes())
            if (!Has(letter.Value) && !Graphemes.IsInvisible(letter)) return false;
        return true;
    }

    /// <summary>In the order in which they are read. What the font doesn't have is left out.</summary>
    public abstract void Shape(ReadOnlySpan<char> text, int first, int length, bool isBackward, List<ShapedGlyph> into);

    /// <summary>The letter's form with the pen at 0 and y down; null for what has no ink, or a picture.</summary>
    public abstract SKPath? PathOf(uint glyph, float size);

    /// <summary>For what has no form but colours of its own, as emoji in many fonts; the pen is at 0, too.</summary>
    public virtual SKPicture? PictureOf(uint glyph, float size) => null;
}
