/*
 * Turns a glyph into an inked region and the area it covers relative to the pen. Find rounds size
 * and outline to whole steps, which form the key, so nearly equal requests share one picture. On a
 * miss, Paint draws the font's path, or its coloured picture if there is no path, into a bitmap
 * that goes to the shared texture pages. Find then scales the pixel edges back to the requested
 * size. Entries stay as long as the cache does, including those without ink.
 */
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>Letters as white pictures on the shared pages, painted when they are first needed.</summary>
internal sealed class GlyphCache
{
    private const float OutlineSteps = 2;
    private readonly Dictionary<Wanted, Painted> known = [];

    private readonly record struct Wanted(Typeface Font, uint Glyph, int Pixels, int Outline);

    /// <summary>Edges are in pixels from the pen, y down.</summary>
    private readonly record struct Painted(Region? Region, int Left, int Top);

    /// <param name="scale">Pixels a reference unit.</param>
    /// <param name="outline">0 paints the letter, more the line around it.</param>
    public Ink Find(Typeface font, uint glyph, float size, float scale, float outline)
    {
        int pixels = Math.Max(4, (int)MathF.Round(size * scale));
        float unit = size / pixels;
        // Counted in half pixels and at least 1, since 0 means the fill. Size 20 at scale 1.5
        // gives 30 pixels and a unit of 2/3, so an outline of 2 becomes 6 steps, or 3 pixels.
        int line = outline <= 0 ? 0 : Math.Max(1, (int)MathF.Round(outline / unit * OutlineSteps));
        Wanted wanted = new(font, glyph, pixels, line);
        if (!known.TryGetValue(wanted, out Painted painted)) known[wanted] = painted = Paint(wanted);
        if (painted.Region is not { } region) return default;
        float width = region.Width * unit, height = region.Height * unit;
        // The area is given by its centre with y up, hence the negated top: top -20, height 24 and
        // unit 0.5 give 10 - 6 = 4.
        return new(region, new(painted.Left * unit + width / 2, -painted.Top * unit - height / 2, width, height));
    }

    private static Painted Paint(Wanted wanted)
    {
        using SKPath? path = wanted.Font.PathOf(wanted.Glyph, wanted.Pixels);
        // Coloured pictures get no outline, only a fill.
        if (path is null || path.IsEmpty) return wanted.Outline == 0 ? PaintPicture(wanted) : default;
        float line = wanted.Outline / OutlineSteps;
        SKRect bounds = path.Bounds;
        // The stroke reaches this far beyond the path; the extra pixel leaves room for soft edges.
        bounds.Inflate(line + 1, line + 1);
        bounds.Bottom += line / 2;
        return Paint(bounds, isColored: false, canvas =>
        {
            using SKPaint paint = new() { Color = SKColors.White, IsAntialias = true };
            if (line > 0)
            {
                // The same line once more, half a width lower, gives letters a small foot.
                paint.Style = SKPaintStyle.StrokeAndFill;
                paint.StrokeWidth = line * 2;
                paint.StrokeJoin = SKStrokeJoin.Round;
                canvas.DrawPath(path, paint);
                canvas.Translate(0, line / 2);
            }

            canvas.DrawPath(path, paint);
        });
    }

    private static Painted PaintPicture(Wanted wanted)
    {
        using SKPicture? picture = wanted.Font.PictureOf(wanted.Glyph, wanted.Pixels);
        if (picture is null) return default;
        SKRect bounds = picture.CullRect;
        bounds.Inflate(1, 1);
        return Paint(bounds, isColored: true, canvas => canvas.DrawPicture(picture));
    }

    private static Painted Paint(SKRect bounds, bool isColored, Action<SKCanvas> draw)
    {
        // Whole pixel edges, rounded outwards, cut nothing off and keep the pen's offset exact.
        SKRectI edges = SKRectI.Ceiling(bounds, outwards: true);
        using SKBitmap bitmap = new(new SKImageInfo(edges.Width, edges.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (SKCanvas canvas = new(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.Translate(-edges.Left, -edges.Top);
            draw(canvas);
        }

        byte[] pixels = new byte[bitmap.ByteCount];
        Marshal.Copy(bitmap.GetPixels(), pixels, 0, pixels.Length);
        return new(TexturePages.Shared.Add(new(edges.Width, edges.Height, pixels)) with { IsColored = isColored }, edges.Left, edges.Top);
    }
}
