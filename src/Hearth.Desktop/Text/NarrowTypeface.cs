using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>A wide font with its letters pressed together, as far as windows need it that are laid out for a narrower one.</summary>
internal sealed class NarrowTypeface : Typeface
{
    /// <summary>Digits stand where there is least room.</summary>
    private const string Sample = "0123456789";

    /// <summary>Of the sample, for a font size of 1.</summary>
    private const float WidestSample = 5.3f;

    private readonly Typeface wide;
    private readonly float part;

    private NarrowTypeface(Typeface wide, float part) => (this.wide, this.part) = (wide, part);

    public override float CapHeight => wide.CapHeight;

    /// <summary>The font itself, unless it is too wide.</summary>
    public static Typeface Fit(Typeface font)
    {
        List<ShapedGlyph> letters = [];
        font.Shape(Sample, 0, Sample.Length, isBackward: false, letters);
        float width = letters.Sum(letter => letter.Advance);
        return width > WidestSample ? new NarrowTypeface(font, WidestSample / width) : font;
    }

    public override bool Has(int codepoint) => wide.Has(codepoint);

    public override void Shape(ReadOnlySpan<char> text, int first, int length, bool isBackward, List<ShapedGlyph> into)
    {
        int start = into.Count;
        wide.Shape(text, first, length, isBackward, into);
        for (int i = start; i < into.Count; i++) into[i] = into[i] with { Advance = into[i].Advance * part, X = into[i].X * part };
    }

    public override SKPath? PathOf(uint glyph, float size)
    {
        SKPath? path = wide.PathOf(glyph, size);
        path?.Transform(SKMatrix.CreateScale(part, 1));
        return path;
    }
}
