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

    /// <summary>A small inn from top to bottom, as its camera sees it, and from farther away.</summary>
    public static Picture Inn() => SheetPage.Paint(1800, 1340, Palette.Ink, page =>
    {
        Shoot(400, 640, 24, 26.25f, "top");
        Shoot(400, 640, 0, 26.25f, "ground");
        Shoot(400, 640, -18, 26.25f, "deep");
        Shoot(470, 640, 18, 52, "");
        page.Line();
        Shoot(700, 640, 34, 20, "roof");
        Shoot(700, 640, -4, 20, "cellar");

        void Shoot(int width, int height, float middle, float high, string caption)
        {
            using SKImage picture = Studio.Open.Shoot(width, height, new(0, middle, 0), high, Stack, 1.3f);
            page.Canvas.DrawImage(picture, page.Next(width, height, caption), new SKSamplingOptions());
        }
    });

    private static void Stack()
    {
        Templates.Create("LevelDeco/Surroundings");
        string[] floors = ["InnBottom_01", "Lobby_01", "Pub_01", "Bedroom_01", "InnOwnerRoom_01"];
        for (int i = 0; i < floors.Length; i++) Place(floors[i]).Position = new(0, (i - 1) * 7.5f, 0);
    }

    /// <summary>Levels are turned half round when they are placed.</summary>
    private static SceneObject Place(string name)
    {
        SceneObject level = Scene.Build(LevelArt.Layout(name + "_Set")!);
        level.LocalAngles = new(0, 180, 0);
        return level;
    }
}
