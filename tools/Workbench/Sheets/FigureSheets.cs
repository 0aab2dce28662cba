using System.Numerics;
using Hearth;
using Quillmoor.Art;
using Quillmoor.Art.Figures;
using SkiaSharp;

namespace Quillmoor.Workbench.Sheets;

/// <summary>People, monsters and their movements.</summary>
public static class FigureSheets
{
    public const uint Ground = 0xF3CF9C;
    private const int Wide = 112, High = 158;

    /// <summary>Everybody in the first form.</summary>
    public static Picture People() => Lineup(1500, 1800, [.. FigureArt.People]);

    /// <summary>What growing does to heroes.</summary>
    public static Picture Forms() => Lineup(1920, 2500, [.. FigureArt.Heroes.SelectMany(_ => "123", (name, form) => name[..^1] + form)]);

    /// <summary>As small and coarse as in the rooms.</summary>
    public static Picture Far() => Lineup(1500, 1800, [.. FigureArt.People], isFar: true);

    /// <summary>Face icons.</summary>
    public static Picture Faces() => SheetPage.Paint(1500, 1500, Ground, page =>
    {
        foreach (string name in FigureArt.People) Show(page, FigureArt.Face(name), name);
    });

    private static Picture Lineup(int width, int height, string[] names, bool isFar = false) => SheetPage.Paint(width, height, Ground, page =>
    {
        Picture[] pictures = new Picture[names.Length];
        Parallel.For(0, names.Length, i => pictures[i] = FigureArt.Photo(names[i], "Stand_01", .3f, Wide, High, 56, .24f, isFar));
        for (int i = 0; i < names.Length; i++) Show(page, pictures[i],
            isFar ? $"{FigureArt.Triangles(names[i], true)}" : names[i].Replace("_01", ""));
    });

    internal static void Draw(SheetPage page, Picture picture, float left, float top)
    {
        using SKImage image = Painting.Image(picture);
        page.Canvas.DrawImage(image, MathF.Round(left), top, new SKSamplingOptions());
    }

    private static void Show(SheetPage page, Picture picture, string caption)
    {
        SKRect place = page.Next(picture.Width, picture.Height, caption);
        Draw(page, picture, place.Left, place.Top);
    }
}
