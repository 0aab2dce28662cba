using System.Numerics;
using Hearth;
using Quillmoor.Art;
using Quillmoor.Art.Figures;
using SkiaSharp;

namespace Quillmoor.Workbench.Sheets;

/// <summary>People, monsters and their movements.</summary>
public static class FigureSheets
{
    private const int Wide = 112, High = 158;

    /// <summary>Everybody in the first form.</summary>
    public static Picture People() => Lineup(1500, 1800, [.. FigureArt.Families.Select(name => name + "_01")]);

    /// <summary>What growing does to heroes.</summary>
    public static Picture Forms() => Lineup(1920, 2500, [.. FigureArt.Families.Take(75).SelectMany(name => Enumerable.Range(1, 3), (name, form) => $"{name}_{form:00}")]);

    /// <summary>As small and coarse as in the rooms.</summary>
    public static Picture Far() => Lineup(1500, 1800, [.. FigureArt.Families.Select(name => name + "_01")], isFar: true);

    /// <summary>Face icons.</summary>
    public static Picture Faces() => SheetPage.Paint(1500, 1500, 0xF3CF9C, page =>
    {
        foreach (string name in FigureArt.Families) Show(page, FigureArt.Face(name + "_01", 128), name);
    });

    private static Picture Lineup(int width, int height, string[] names, bool isFar = false) => SheetPage.Paint(width, height, 0xF3CF9C, page =>
    {
        Picture[] pictures = new Picture[names.Length];
        Parallel.For(0, names.Length, i => pictures[i] = FigureArt.Photo(names[i], "Stand_01", .3f, Wide, High, 56, .24f, isFar));
        for (int i = 0; i < names.Length; i++) Show(page, pictures[i], isFar ? $"{FigureArt.Triangles(names[i], true)}" : names[i].Replace("_01", ""));
    });

    private static void Show(SheetPage page, Picture picture, string caption)
    {
        using SKImage image = Painting.Image(picture);
        page.Canvas.DrawImage(image, page.Next(picture.Width, picture.Height, caption), new SKSamplingOptions(SKFilterMode.Linear));
    }
}
