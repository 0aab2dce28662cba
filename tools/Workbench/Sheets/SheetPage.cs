/*
 * Lays things out on a Skia canvas from left to right and starts a new row when the next one would
 * not fit. Callers ask Next for a rectangle, which moves the flow on, and then draw into it with
 * Sprite or through Canvas. Next and Line share the position and the height of the current row, so
 * the order of calls decides the layout. The page's height is not checked, so whoever makes the
 * page must leave room for its rows.
 */
using Quillmoor.Art;
using Quillmoor.Art.Interface;
using SkiaSharp;

namespace Quillmoor.Workbench.Sheets;

/// <summary>A sheet under work: puts sprites and captions on a page, row after row.</summary>
public sealed class SheetPage(SKCanvas canvas, float width, uint ink = Palette.Paper)
{
    private static readonly SKTypeface Letters = FindLetters();

    private const float Gap = 14;
    private float x = Gap, y = Gap, tall;

    public Brush Brush { get; } = new(canvas);

    public SKCanvas Canvas => canvas;

    public static Picture Paint(int width, int height, uint ground, Action<SheetPage> paint) => Painting.Make(width, height, canvas =>
    {
        canvas.Clear(Palette.Skia(ground));
        // Only the green byte decides the captions' color: above 0x80 the ground counts as light
        // and takes Ink. 0xFBE7C2 has E7 there and gets Ink.
        paint(new(canvas, width, (ground & 0xFF00) > 0x8000 ? Palette.Ink : Palette.Paper));
    });

    /// <summary>The place of the next thing in the flow; a caption stands below it.</summary>
    public SKRect Next(float wide, float high, string caption = "")
    {
        // The cell takes the wider of thing and caption, so that captions of neighbours don't
        // overlap. A thing 40 wide under a caption 100 wide gets a cell of 100 and stands 30 in
        // from its left.
        float cell = Math.Max(wide, Measure(caption, 12));
        if (x + cell + Gap > width) Line();
        SKRect place = SKRect.Create(x + (cell - wide) / 2, y, wide, high);
        if (caption.Length > 0) Text(caption, place.MidX, place.Bottom + 13, 12, ink);
        x = x + cell + Gap;
        // A caption's baseline lies 13 below the thing; 18 leaves room for the letters that hang
        // under it.
        tall = Math.Max(tall, high + (caption.Length > 0 ? 18 : 0));
        return place;
    }

    public void Line()
    {
        x = Gap;
        // An empty row adds neither height nor gap, so a second call in a row changes nothing.
        y = y + tall + (tall > 0 ? Gap : 0);
        tall = 0;
    }

    private static float Measure(string text, float size)
    {
        using SKFont font = new(Letters, size);
        return font.MeasureText(text);
    }

    /// <summary>
    /// The default color does not follow the page's ink; Next passes the ink itself.
    /// </summary>
    public void Text(string text, float middle, float baseline, float size, uint color = Palette.Paper)
    {
        using SKFont font = new(Letters, size);
        using SKPaint paint = new() { IsAntialias = true, Color = Palette.Skia(color) };
        canvas.DrawText(text, middle, baseline, SKTextAlign.Center, font, paint);
    }

    public void Sprite(SpritePicture sprite, SKRect place, uint tint = Palette.White, float alpha = 1)
    {
        // The tint multiplies the sprite's colors, so white leaves them as they are. Alpha must
        // lie from 0 to 1, as it is scaled to a byte.
        Region region = sprite.Region;
        using SKImage image = Painting.Image(region.Cut());
        using SKColorFilter filter = SKColorFilter.CreateBlendMode(Palette.Skia(tint), SKBlendMode.Modulate);
        using SKPaint paint = new() { ColorFilter = filter, Color = SKColors.White.WithAlpha((byte)(alpha * 255)) };
        // Cuts are widths measured from each edge, while Skia wants the middle rectangle by its
        // corners, hence the subtraction from the region's size. The corners then keep their size
        // when the rest is stretched.
        Cuts cuts = sprite.Cuts;
        if (cuts == default) canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear), paint);
        else
            canvas.DrawImageNinePatch(image, new(cuts.Left, cuts.Top, region.Width - cuts.Right, region.Height - cuts.Bottom), place,
                SKFilterMode.Linear, paint);
    }

    /// <summary>The picture library brings no fonts of its own.</summary>
    private static SKTypeface FindLetters()
    {
        EnumerationOptions everywhere = new() { RecurseSubdirectories = true, IgnoreInaccessible = true };
        string[] folders = ["/usr/share/fonts", "/System/Library/Fonts", Environment.GetFolderPath(Environment.SpecialFolder.Fonts)];
        // The pattern takes .ttf and .otf files. True sorts before false here, so a path with
        // Dosis-Bold wins, and otherwise the first file found.
        string? file = folders.Where(Directory.Exists).SelectMany(folder => Directory.EnumerateFiles(folder, "*.?tf", everywhere))
            .OrderByDescending(path => path.Contains("Dosis-Bold")).FirstOrDefault();
        return file is null ? SKTypeface.Default : SKTypeface.FromFile(file) ?? SKTypeface.Default;
    }
}
