using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Hearth.Desktop;

/// <summary>One of the fonts in a file.</summary>
internal sealed class FileTypeface : Typeface
{
    private static readonly Buffer Shaped = new();

    /// <summary>Joined letters would leave the cursor and colours without a place between them.</summary>
    private static readonly Feature[] Features = [new(Tag.Parse("liga"), 0), new(Tag.Parse("clig"), 0)];

    /// <summary>The glyph for letters that a font doesn't have.</summary>
    private const uint Missing = 0;

    /// <summary>The height of capitals is measured in whole pixels where a font doesn't name it.</summary>
    private const int MeasuredSize = 1024;

    private readonly SKTypeface typeface;
    private readonly Font shaper;
    private readonly float part, unit;

    /// <summary>A zero with a dot looks crossed out where it is small. Such fonts draw a capital O alike, and without.</summary>
    private readonly uint dottedZero, plainZero;

    /// <param name="part">Size beside other fonts: some draw larger letters than others.</param>
    private FileTypeface(SKTypeface typeface, SKData file, int index, float part)
    {
        (this.typeface, this.part) = (typeface, part);
        using Blob blob = new(file.Data, (int)file.Size, MemoryMode.ReadOnly, file.Dispose);
        using Face face = new(blob, index);
        shaper = new(face);
        shaper.SetFunctionsOpenType();
        shaper.GetScale(out int scale, out _);
        unit = part / scale;
        using SKFont font = new(typeface, MeasuredSize);
        float height = font.Metrics.CapHeight / MeasuredSize;
        CapHeight = (height > 0 ? height : .7f) * part;
        if (!shaper.TryGetNominalGlyph('0', out uint zero) || !shaper.TryGetNominalGlyph('O', out uint letter)) return;
        bool isAlike = Math.Abs(shaper.GetHorizontalGlyphAdvance(zero) - shaper.GetHorizontalGlyphAdvance(letter)) < scale * .03f;
        if (isAlike && HasDot(font.GetGlyphPath((ushort)zero))) (dottedZero, plainZero) = (zero, letter);
    }

    public override float CapHeight { get; }

    public string Family => typeface.FamilyName;

    /// <summary>Null for a damaged file or an index that it doesn't have.</summary>
    public static FileTypeface? Open(string file, int index, float part)
    {
        try
        {
            // Both libraries look into the same mapped file: East Asian fonts are too large for copies.
            return SKData.Create(file) is { } data && SKTypeface.FromData(data, index) is { GlyphCount: > 0 } typeface
                ? new(typeface, data, index, part) : null;
        }
        catch (Exception error)
        {
            Log.Once($"The font '{file}' can't be read: {error.Message}");
            return null;
        }
    }

    public override bool Has(int codepoint) => shaper.TryGetNominalGlyph(codepoint, out _);

    public override void Shape(ReadOnlySpan<char> text, int first, int length, bool isBackward, List<ShapedGlyph> into)
    {
        Shaped.ClearContents();
        Shaped.AddUtf16(text, first, length);
        Shaped.Direction = isBackward ? Direction.RightToLeft : Direction.LeftToRight;
        Shaped.GuessSegmentProperties();
        shaper.Shape(Shaped, Features);
        ReadOnlySpan<GlyphInfo> letters = Shaped.GetGlyphInfoSpan();
        ReadOnlySpan<GlyphPosition> places = Shaped.GetGlyphPositionSpan();
        for (int i = 0; i < letters.Length; i++)
        {
            int next = isBackward ? letters.Length - 1 - i : i;
            GlyphPosition place = places[next];
            uint glyph = letters[next].Codepoint;
            if (glyph == Missing) continue;
            if (glyph == dottedZero) glyph = plainZero;
            into.Add(new((int)letters[next].Cluster, glyph, place.XAdvance * unit, place.XOffset * unit, place.YOffset * unit));
        }
    }

    public override SKPath? PathOf(uint glyph, float size)
    {
        using SKFont font = FontOf(size);
        return font.GetGlyphPath((ushort)glyph);
    }

    public override SKPicture? PictureOf(uint glyph, float size)
    {
        using SKFont font = FontOf(size);
        ushort[] letter = [(ushort)glyph];
        font.GetGlyphWidths(letter, out SKRect[] bounds);
        if (bounds[0].IsEmpty) return null;
        using SKPictureRecorder recorder = new();
        using SKPaint paint = new() { IsAntialias = true };
        using SKTextBlob? text = SKTextBlob.Create(MemoryMarshal.AsBytes<ushort>(letter), SKTextEncoding.GlyphId, font);
        recorder.BeginRecording(bounds[0]).DrawText(text, 0, 0, paint);
        return recorder.EndRecording();
    }

    private SKFont FontOf(float size) => new(typeface, size * part) { Subpixel = true, Hinting = SKFontHinting.None };

    /// <summary>Within its ring.</summary>
    private static bool HasDot(SKPath? zero)
    {
        using SKPath? outline = zero;
        if (outline is null) return false;
        using SKPathMeasure contours = new(outline);
        return contours.NextContour() && contours.NextContour();
    }
}
