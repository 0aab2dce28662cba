/*
 * Photographs stages with a fight on each and writes them as PNG sheets of up to four, each sheet
 * named after its first stage. Run picks the names and makes the sheets; Shoot fills the upper row
 * with large pictures, and Squint repeats them below, small, grey and blurred. The pictures pass
 * from Shoot to Squint, which disposes of them. The studio's window opens before the first sheet
 * and closes after the last.
 */
using System.Diagnostics;
using Quillmoor.Art;
using Quillmoor.Art.Rooms;
using SkiaSharp;

namespace Quillmoor.Workbench.Sheets;

/// <summary>Stages with a fight on each, as large as its bars leave them; and small and grey, for a land should be known by its shapes.</summary>
public static class StageSheets
{
    private const int Top = 176, High = 890, InRow = 4;
    private const float Small = .32f;

    public static int Run(string[] arguments)
    {
        if (arguments.Length == 0)
        {
            Console.WriteLine("workbench stages OUT_FOLDER [parts of names]");
            return 2;
        }

        Directory.CreateDirectory(arguments[0]);
        Artwork.Register();
        _ = Studio.Open;   // without a window, paintings stay white
        string[] parts = arguments[1..];
        foreach (string[] land in LevelArt.Stages.Where(name => parts.Length == 0 || parts.Any(name.Contains)).Chunk(InRow))
        {
            // These sums repeat the spacing of SheetPage and must change with it. The 60 is three
            // gaps of 14 and 18 for the caption; four stages are 4 * 734 + 14 = 2950 wide.
            int tall = High + (int)(High * Small) + 60, wide = land.Length * (Studio.Width + 14) + 14;
            using SKImage image = Painting.Image(SheetPage.Paint(wide, tall, Palette.Ink, page =>
            {
                // The list is filled at once, so all large pictures are placed before the first
                // small one.
                SKImage[] pictures = [.. land.Select(name => Shoot(page, name))];
                page.Line();
                foreach (SKImage picture in pictures) Squint(page, picture);
            }));
            string file = Path.Combine(arguments[0], land[0] + ".png");
            using (FileStream stream = File.Create(file)) image.Encode(SKEncodedImageFormat.Png, 90).SaveTo(stream);
            Console.WriteLine(file);
        }

        Studio.Close();
        return 0;
    }

    private static SKImage Shoot(SheetPage page, string name)
    {
        Stopwatch watch = Stopwatch.StartNew();
        // Asked for ahead of the photograph, so that the time in the caption covers the layout and
        // the count of triangles, but not the fight or the shot.
        _ = LevelArt.Layout(name + "_Set");
        string caption = $"{name}   {LevelArt.Triangles(name)} triangles, made in {watch.ElapsedMilliseconds} ms";
        using SKImage whole = RoomSheets.ShootStage(Studio.Width, Studio.Height, name, level => CrowdSheets.Fight(level, "Goblin"));
        // Keeps rows 176 to 1066 of the 1280, the part between the bars.
        SKImage picture = whole.Subset(SKRectI.Create(0, Top, Studio.Width, High));
        page.Canvas.DrawImage(picture, page.Next(Studio.Width, High, caption), new SKSamplingOptions());
        return picture;
    }

    private static void Squint(SheetPage page, SKImage picture)
    {
        using SKColorFilter grey = SKColorFilter.CreateColorMatrix(
            [.3f, .59f, .11f, 0, 0, .3f, .59f, .11f, 0, 0, .3f, .59f, .11f, 0, 0, 0, 0, 0, 1, 0]);
        using SKImageFilter blur = SKImageFilter.CreateBlur(2, 2);
        using SKPaint paint = new() { ColorFilter = grey, ImageFilter = blur };
        // At about a third of the size, linear filtering alone would skip pixels; the mipmaps
        // average them first.
        SKSamplingOptions smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);
        page.Canvas.DrawImage(picture, page.Next(Studio.Width * Small, High * Small), smooth, paint);
        picture.Dispose();
    }
}
