/*
 * Builds the table of named sprites for the map and the stage lists. Each entry joins a size, the
 * sizes of its edges and an action that paints it on a brush. Flag, Plate, Cloud, Row and Veil are
 * factories whose actions keep the colours or shapes they were given, so one drawing yields
 * several variants, while Camp, Fog, Dusk and Frame are themselves the painting actions. All of
 * them paint in the sprite's own coordinates, from the upper left corner.
 */
namespace Quillmoor.Art.Maps;

/// <summary>What stands on the world map, and the parts of the stage lists.</summary>
internal static class MapSprites
{
    private const uint Sealed = 0x7A6A88;
    /// <summary>
    /// The height of each fade in Dusk and of the sprite's upper and lower edges. The whole sprite
    /// is 16 + 2 * 150 = 316 high.
    /// </summary>
    private const int DuskEdge = 150;

    /// <summary>
    /// A key written twice would not throw: with this form of initialiser the later entry silently
    /// replaces the earlier one.
    /// </summary>
    public static readonly Dictionary<string, SpritePart> Parts = new()
    {
        ["map-flag"] = Flag(Palette.Coral, "swords"),
        ["map-flag-honor"] = Flag(Palette.Teal, "crown"),
        ["map-plate"] = Plate(Palette.Oak),
        ["map-plate-honor"] = Plate(Palette.Violet),
        ["map-plate-invasion"] = Plate(0xD8484F),
        ["map-plate-off"] = Plate(Sealed),
        ["map-camp"] = new(190, 110, 0, Camp),
        ["map-cloud-1"] = Cloud((28, 55, 13), (55, 47, 20), (90, 37, 27), (125, 49, 19), (150, 57, 11)),
        ["map-cloud-2"] = Cloud((26, 57, 11), (52, 44, 22), (82, 54, 15), (113, 41, 24), (146, 54, 14)),
        ["map-fog"] = new(400, 170, 0, Fog),
        ["map-dusk"] = new(16, 16 + 2 * DuskEdge, new(0, DuskEdge, 0, DuskEdge), Dusk),
        ["stage-frame"] = new(64, 64, 24, Frame),
        ["stage-caption"] = new(16, 62, new(4, 0, 4, 0), brush => brush.Veil(0, 0, 16, 62, Palette.Ink, 0, .8f)),
        ["stage-row-chosen"] = Row(Palette.Butter, Palette.Honey, edge: 4),
        ["stage-row-locked"] = Veil(0xC8B4B4),
        ["stage-row-honor"] = Row(0xF0E4FC, 0xB498DC, edge: 2),
        ["stage-row-honor-chosen"] = Row(0xDCC0FC, Palette.Violet, edge: 4),
        ["stage-row-honor-locked"] = Veil(0xB4A4CC),
    };

    private static SpritePart Flag(uint cloth, string emblem) => new(84, 104, 0, brush =>
    {
        using Relief flag = new();
        // Pole, cloth and knob are added from back to front, so the cloth overlaps the pole. The
        // emblem is drawn last, on the finished cloth.
        flag.Add(Palette.Maple, Shapes.Block(7, 8, 7, 92, 3))
            .Add(cloth, "M14 15Q30 8 46 14T80 13L70 36L80 59Q62 66 46 60T14 61Z")
            .Add(Palette.Brass, Shapes.Disc(10.5f, 9, 6));
        flag.Draw(brush.Canvas, 2.5f);
        IconPictures.Draw(brush, emblem, SKRect.Create(22, 17, 40, 40));
    });

    private static SpritePart Plate(uint color) => new(96, 54, new(32, 0, 32, 0), brush =>
    {
        // The shadow reaches down to 54 and the plate only to 50, so a strip of 4 shows below it.
        // The coloured face is set in by 3, which leaves the ink as a frame.
        brush.Block(2, 6, 92, 48, 16, Palette.Ink, .35f);
        brush.Block(0, 0, 96, 50, 16, Palette.Ink);
        brush.Block(3, 3, 90, 44, 13, Palette.Light(color, .2f), Palette.Dark(color, .2f));
        brush.Line(4, 4, 88, 42, 12, Palette.Butter, 2, .6f);
        brush.Stud(16, 25, 4);
        brush.Stud(80, 25, 4);
    });

    private static void Camp(Brush brush)
    {
        MapProps props = new(brush, MapColors.Sunset);
        // The glow sits at 95, midway between the tents at 38 and 152, and is painted first so
        // that it shines from behind them.
        brush.Glow(95, 60, 52, Palette.Coral, .7f);
        foreach (float x in (float[])[38, 152])
        {
            using Brush.Scope place = brush.At(x, 96);
            props.Tent();
        }
    }

    /// <summary>Thins out at its top and at its foot.</summary>
    private static void Dusk(Brush brush)
    {
        // Opacity rises from 0 to 1 down to 150, stays full to 166 and falls back to 0 at 316. The
        // three pieces must meet exactly, or a seam would show.
        brush.Veil(0, 0, 16, DuskEdge, Palette.White, 0, 1);
        brush.Block(0, DuskEdge, 16, 16, 0, Palette.White);
        brush.Veil(0, DuskEdge + 16, 16, DuskEdge, Palette.White, 1, 0);
    }

    private static SpritePart Cloud(params (float X, float Y, float Radius)[] puffs) => new(176, 80, 0, brush =>
    {
        using Brush.Softness softness = brush.Softly(3);
        // All the shaded discs come before the first white one, so no puff's shade falls on its
        // neighbour's light. The white disc is smaller and moved up and left: for a radius of 20,
        // to 16.4, by 3.2 and 1.
        foreach ((float x, float y, float radius) in puffs) brush.Disc(x, y, radius, 0xDCD4EA);
        foreach ((float x, float y, float radius) in puffs) brush.Disc(x - radius * .05f, y - radius * .16f, radius * .82f, Palette.White);
    });

    /// <summary>Lies over a land that is still shut: a thing of the map with its ink line, unlike the clouds of the sky.</summary>
    private static void Fog(Brush brush)
    {
        (float X, float Y, float Radius)[] puffs =
            [(58, 116, 42), (342, 120, 38), (122, 82, 56), (206, 66, 60), (284, 84, 52), (110, 126, 38), (186, 128, 38), (262, 128, 36)];
        // One full pass per layer is what makes a single cloud. The ink discs are 3.5 larger, and
        // the next pass covers them wherever puffs overlap, so the line remains only around the
        // whole outline. The later passes shrink and move up and left: a radius of 60 becomes 51.6
        // and then 37.2.
        foreach ((float x, float y, float radius) in puffs) brush.Disc(x, y, radius + 3.5f, 0x5A4A80);
        foreach ((float x, float y, float radius) in puffs) brush.Disc(x, y, radius, 0xC9BCE2);
        foreach ((float x, float y, float radius) in puffs) brush.Disc(x - radius * .03f, y - radius * .13f, radius * .86f, 0xEEE6F6);
        foreach ((float x, float y, float radius) in puffs) brush.Disc(x - radius * .12f, y - radius * .26f, radius * .62f, 0xFFFBF4);
    }

    private static void Frame(Brush brush)
    {
        // The brass is half as thick and set in by 2, so it must follow the ink, which stays
        // visible beside it.
        brush.Line(0, 0, 64, 64, 14, Palette.Ink, 8);
        brush.Line(2, 2, 60, 60, 12, Palette.Brass, 4);
    }

    private static SpritePart Row(uint face, uint rim, float edge) => new(64, 64, 20, brush =>
    {
        // This block reaches 4 below the face and shows there as a lower lip. The rim is drawn
        // last to stay unbroken; the chosen rows pass an edge of 4 and the plain honor row 2.
        brush.Block(0, 4, 64, 60, 14, Palette.Dark(rim, .2f), .55f);
        brush.Block(0, 0, 64, 60, 14, Palette.Light(face, .5f), face);
        brush.Line(0, 0, 64, 60, 14, rim, edge);
    });

    /// <summary>Lies over a row and dims it.</summary>
    private static SpritePart Veil(uint color) => new(64, 64, 20, brush => brush.Block(0, 0, 64, 64, 14, color, .62f));
}
