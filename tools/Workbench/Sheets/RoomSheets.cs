using Quillmoor.Art;
using Quillmoor.Art.Rooms;
using SkiaSharp;
using static Quillmoor.Workbench.Sheets.FigureScenes;

namespace Quillmoor.Workbench.Sheets;

/// <summary>Every level as the game shows it.</summary>
public static class RoomSheets
{
    private const int Wide = 690, High = 410, StageWide = 360, StageHigh = 640;

    /// <summary>The floors of the inn and those below it.</summary>
    public static Picture Paint()
    {
        string[] names = [.. LevelArt.Floors];
        return SheetPage.Paint(Wide * 3 + 60, (names.Length + 2) / 3 * (High + 32) + 20, Palette.Dusk, page =>
        {
            foreach (string name in names) Show(page, Caption(name), Studio.Open.Shoot(Wide, High, new(0, 3.6f, 0), 8.6f, () => Place(name), 1.3f));
        });
    }

    /// <summary>Two themes in a row, each in its four variants, and the arena at the end.</summary>
    public static Picture Dungeons() =>
        SheetPage.Paint(8 * (StageWide + 14) + 20, (LevelArt.Stages.Count + 7) / 8 * (StageHigh + 32) + 20, Palette.Ink, page =>
    {
        foreach (string name in LevelArt.Stages) Show(page, Caption(name), ShootStage(StageWide, StageHigh, name, _ => { }));
    });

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

        void Shoot(int width, int height, float middle, float high, string caption) =>
            Show(page, caption, Studio.Open.Shoot(width, height, new(0, middle, 0), high, Stack, 1.3f));
    });

    private static void Stack()
    {
        Templates.Create("LevelDeco/Surroundings");
        string[] floors = ["InnBottom_01", "Lobby_01", "Pub_01", "Bedroom_01", "InnOwnerRoom_01"];
        for (int i = 0; i < floors.Length; i++) Place(floors[i]).Position = new(0, (i - 1) * 7.5f, 0);
    }

    /// <summary>From the place that the stage names for its camera.</summary>
    internal static SKImage ShootStage(int width, int height, string name, Action<SceneObject> people) =>
        Studio.Open.Shoot(width, height, default, 26.25f, () =>
    {
        SceneObject eye = Scene.Roots.Single(root => root.Name == "Camera"), level = Place(name), place = level.Child("Camera")!;
        eye.Position = place.Position;
        eye.Rotation = place.Rotation;
        people(level);
    }, 1.3f);

    private static string Caption(string name) => $"{name}   {LevelArt.Triangles(name)} triangles";

    /// <summary>Levels are turned half round when they are placed.</summary>
    internal static SceneObject Place(string name)
    {
        SceneObject level = Scene.Build(LevelArt.Layout(name + "_Set")!);
        level.LocalAngles = new(0, 180, 0);
        ClipPlayer clips = level.Get<ClipPlayer>()!;
        if (clips.Has(name + "_Basic_Stand_01")) clips.Play(name + "_Basic_Stand_01");
        return level;
    }
}
