using System.Diagnostics;
using Hearth;
using Quillmoor.Art;
using Quillmoor.Art.Rooms;
using SkiaSharp;

namespace Quillmoor.Workbench.Sheets;

/// <summary>Every level as the game shows it.</summary>
public static class RoomSheets
{
    private const int Wide = 690, High = 410;

    public static Picture Paint()
    {
        string[] names = [.. LevelArt.Names];
        return SheetPage.Paint(Wide * 2 + 50, (names.Length + 1) / 2 * (High + 36) + 20, Palette.Dusk, page =>
        {
            foreach (string name in names)
            {
                Stopwatch watch = Stopwatch.StartNew();
                LevelArt.Prepare(name);
                string time = $"{name}   {watch.ElapsedMilliseconds} ms";
                using SKImage picture = Studio.Open.Shoot(Wide, High, new(0, 3.5f, 0), 8.4f, () => Place(name), 1.3f);
                page.Canvas.DrawImage(picture, page.Next(Wide, High, time), new SKSamplingOptions());
            }
        });
    }

    /// <summary>Levels are turned half round when they are placed.</summary>
    private static void Place(string name)
    {
        SceneObject level = Scene.Build(LevelArt.Layout(name + "_Set")!);
        level.LocalAngles = new(0, 180, 0);
    }
}
