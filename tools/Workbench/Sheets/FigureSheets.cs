using System.Numerics;
using Hearth;
using Quillmoor.Art;
using Quillmoor.Art.Figures;
using SkiaSharp;

namespace Quillmoor.Workbench.Sheets;

/// <summary>People, monsters and their movements.</summary>
public static class FigureSheets
{
    public static Picture People() => SheetPage.Paint(1500, 1500, 0xF6D9A8, page =>
    {
        foreach (string name in FigureArt.Families)
        {
            for (int form = 1; form <= 3; form++) Show(page, $"{name}_{form:00}", "Stand_01", .3f, 130, 170);
            Show(page, name + "_01", "Stand_01", .3f, 130, 170, isFar: true);
        }

        page.Line();
        foreach (string clip in (string[])["Stand_01", "Walk_01", "Run_01", "Attack_01"])
        {
            for (int i = 0; i < 10; i++) Show(page, "Brann_01", clip, i / 10f, 130, 170, yaw: .8f);
            page.Line();
        }
    });

    private static void Show(SheetPage page, string name, string clip, float part, int wide, int high, bool isFar = false, float yaw = .24f)
    {
        Picture picture = FigureArt.Photo(name, clip, part, wide, high, high / 2.5f, yaw, isFar);
        using SKImage image = Painting.Image(picture);
        page.Canvas.DrawImage(image, page.Next(wide, high, $"{name} {FigureArt.Triangles(name, isFar)}"), new SKSamplingOptions(SKFilterMode.Linear));
    }
}
