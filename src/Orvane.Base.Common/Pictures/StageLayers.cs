namespace Orvane.Base.Common.Pictures;

/// <summary>
/// The pictures that make up the title and the loading screen. Their stage is as high as the screen and reaches a little beyond its sides;
/// a layer's place on it is its upper left corner.
/// </summary>
public static class StageLayers
{
    public const int Width = 800, Height = 1280;

    public static readonly IReadOnlyDictionary<string, (int X, int Y, int Width, int Height)> Places =
        new Dictionary<string, (int X, int Y, int Width, int Height)>
        {
            ["title_sky"] = (0, 0, Width, Height),
            ["title_clouds"] = (0, 300, Width, 360),
            ["title_moor"] = (0, 760, Width, 520),
            ["title_inn"] = (130, 260, 560, 860),
            ["title_front"] = (0, 960, Width, 320),
            ["title_glow"] = (130, 600, 540, 560),
            ["title_logo"] = (80, 0, 640, 340),
            ["road_sky"] = (0, 0, Width, 900),
            ["road_hills"] = (0, 760, Width, 180),
            ["road_way"] = (0, 860, Width, 420),
        };
}
