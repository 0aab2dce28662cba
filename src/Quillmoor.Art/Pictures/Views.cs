/*
 * Paints the landscape for one spot of the exploration map. Paint picks a land from the spot's
 * number, and the land builds its scene from back to front: sky with hills or sea, then the
 * ground, the landmark and a walker. Later calls cover earlier ones, so their order is the depth
 * of the picture.
 */
using Quillmoor.Art.Maps;
using Quillmoor.Art.Title;

namespace Quillmoor.Art.Pictures;

/// <summary>Where heroes go exploring: each spot of the map as somebody sees it who gets there.</summary>
internal static class Views
{
    /// <summary>
    /// Paintings uses this size for its stage_ pictures too, which Halls paints.
    /// </summary>
    public const int Width = 640, Height = 360;

    /// <summary>
    /// Spots 1 and 2 lie on the moor and 4 on the coast, each with a detail of its own there;
    /// whoever renumbers the spots has to change these as well.
    /// </summary>
    private const int SpotsInLand = 3, Crossroads = 1, BogBridge = 2, FishMarket = 4;

    private static readonly LandscapeColors Mist =
        new([0x1B2450, 0x25467A, 0x3C7C8C, 0x8CC0A0], [0x4A8484, 0x35686E, 0x2A5460, 0x24464E], 0x7FB4B0, .6f);

    /// <param name="spot">From 1, as on the map.</param>
    public static void Paint(Brush brush, int spot)
    {
        // The order is the order of the spots: 1 to 3 are moor, 4 to 6 coast, 7 to 9 hills, 10 to
        // 12 marsh. Spot 8 gives 7 / 3 = 2, the hills. From 13 on the index is out of range and
        // throws.
        Action<Brush, int>[] lands = [Moor, Coast, Hills, Marsh];
        lands[(spot - 1) / SpotsInLand](brush, spot);
    }

    /// <summary>
    /// The landmark is painted around the origin, which the scope moves to 438, foot and enlarges
    /// until the method ends.
    /// </summary>
    private static void Landmark(Brush brush, int spot, float foot)
    {
        using Brush.Scope place = brush.At(438, foot, 1.35f);
        new ExplorationLandmarks(brush, new(brush, MapColors.Sunset)).Paint(spot);
    }

    /// <summary>On the map the roads lie flat, here they lead away.</summary>
    private static void Crossing(Brush brush)
    {
        MapProps props = new(brush, MapColors.Sunset);
        using (brush.At(556, 272, 1.1f)) props.Cottage(Palette.Coral);
        using (brush.At(424, 290, 1.3f)) new ExplorationLandmarks(brush, props).Signpost();
    }

    private static void Moor(Brush brush, int spot)
    {
        Distance(brush, LandscapeColors.Evening, "moor");
        Landscape.Moon(brush, 560, 60, 28);
        if (spot == BogBridge) Pool(brush, 0x7FA8D8, 0x4A6CA8);
        Road(brush, 0xC890A0, spot == Crossroads ? "M320 296L250 334Q440 312 660 352V312Q480 284 320 296Z" : "");
        if (spot == Crossroads) Crossing(brush);
        else Landmark(brush, spot, 274);
        Walker(brush, Headwear.Helm, Palette.Sky, "lantern");
        Dice dice = new("heather");
        // The tufts begin at 290, to the right of the walker at 170, because they are drawn after
        // him.
        for (int i = 0; i < 22; i++) Props.Tuft(brush, dice.Roll(290, 650), dice.Roll(340, 374), dice.Roll(24, 44), dice);
    }

    private static void Coast(Brush brush, int spot)
    {
        Sky(brush, LandscapeColors.Day, "coast");
        // The sky reaches down to 230 and the sea starts at 200, so no gap can show between them.
        brush.Block(0, 200, Width, 160, 0, 0x5CC0E8, 0x2FA8B8);
        Dice dice = new("waves");
        for (int i = 0; i < 26; i++)
        {
            using SKPath wave = Shapes.Of($"M{dice.Roll(0, Width)} {dice.Roll(212, 300)}q8 7 16 0q8 7 16 0");
            brush.Trace(wave, Palette.Paper, 2.5f, .7f);
        }

        using SKPath sand = Shapes.Svg("M-10 306Q120 286 250 306T470 280T650 262V370H-10Z");
        // The line comes before the fill, which covers its inner part and leaves a rim of foam
        // outside.
        brush.Outline(sand, Palette.Paper, 9, .8f);
        brush.Shape(sand, 0xFBE0A8, Palette.Sand, 0);
        // At x 438 the sand begins at about 292: a foot of 334 puts the market on the beach, 268
        // leaves the others out in the water.
        Landmark(brush, spot, spot == FishMarket ? 334 : 268);
        IconPictures.Draw(brush, "shell", SKRect.Create(262, 318, 34, 34));
        Walker(brush, Headwear.Kerchief, Palette.Coral, "fish");
    }

    private static void Hills(Brush brush, int spot)
    {
        Distance(brush, LandscapeColors.Day, "hills");
        Road(brush, 0xF0CC8C);
        Landmark(brush, spot, 282);
        Walker(brush, Headwear.Cap, Palette.Leaf, "bow");
    }

    private static void Marsh(Brush brush, int spot)
    {
        Distance(brush, Mist, "marsh");
        Landscape.Moon(brush, 150, 72, 30);
        Pool(brush, 0x6CB4B0, 0x357488);
        Landmark(brush, spot, 288);
        Dice dice = new("reeds");
        for (int i = 0; i < 18; i++)
        {
            float x = dice.Roll(280, 640), top = dice.Roll(306, 334), lean = dice.Roll(-8, 8);
            brush.Segment(x, Height, x + lean, top, 0x6CA860, 3);
            // The head goes on in the lean of its stem: with lean 8 and top 310 it runs from x +
            // 8, 310 to x + 10.4, 296.
            brush.Segment(x + lean, top, x + lean * 1.3f, top - 14, Palette.Oak, 8);
        }

        for (int i = 0; i < 16; i++) Firefly(brush, dice.Roll(10, 630), dice.Roll(150, 320));
        IconPictures.Draw(brush, "mushroom", SKRect.Create(24, 290, 60, 60));
        Walker(brush, Headwear.Pointed, Palette.Violet, "lantern");
    }

    private static void Pool(Brush brush, uint far, uint near)
    {
        using SKPath pool = Shapes.Oval(450, 292, 240, 58);
        brush.Shape(pool, far, near, 0);
    }

    private static void Sky(Brush brush, LandscapeColors colors, string seed)
    {
        Dice dice = new(seed);
        Landscape.Sky(brush, Width, 230, colors, seed);
        for (int i = 0; i < 4; i++) Landscape.Cloud(brush, 70 + i * 165, dice.Roll(60, 150), dice.Roll(80, 150), colors.Cloud, .6f, seed + i);
    }

    private static void Distance(Brush brush, LandscapeColors colors, string seed)
    {
        Sky(brush, colors, seed);
        // At 195, 225 and 255, from far to near, so each range covers the foot of the one before.
        // The colours need at least three entries in Hills.
        for (int i = 0; i < 3; i++) Landscape.Hills(brush, Width, 195 + i * 30, Height, 24 - i * 8, colors.Hills[i], seed + i, i < 2 ? 12 : 0);
    }

    private static void Road(Brush brush, uint color, string other = "")
    {
        // 20 wide at the top and 230 at the bottom, which makes it lead away. It ends at 362, just
        // past the edge of the picture at 360.
        const string way = "M366 254C372 276 330 286 230 298C120 312 70 340 40 362H270C280 330 330 318 362 304C392 290 396 272 386 254Z";
        using SKPath road = Shapes.Svg(way + other);
        brush.Shape(road, color, .85f);
    }

    private static void Firefly(Brush brush, float x, float y)
    {
        brush.Glow(x, y, 13, 0xE8FF8A, .6f);
        brush.Disc(x, y, 2.2f, 0xF8FFC8);
    }

    private static void Walker(Brush brush, Headwear hat, uint cloth, string holds) =>
        new Doll { Hat = hat, HatColor = cloth, Cloth = cloth, Stride = .6f, FrontArm = 55, Holds = holds, HoldSize = 34 }.Draw(brush, 170, 342, 112);
}
