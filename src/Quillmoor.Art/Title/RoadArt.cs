/*
 * Paints the road home as three layers that are found by name. In the two that roll by, the left
 * side must continue the right one: ground lines are made of Wave, which starts again after Width,
 * and scattered things go through Repeat, which paints them a second time one Width away. Both
 * copies must look the same, so sizes and colours are rolled before Repeat is called. What is
 * painted only once has to keep clear of the sides.
 */
namespace Quillmoor.Art.Title;

/// <summary>The way home over the moor, behind the loading bar. The sky stands still; hills and road roll by, so their sides fit together.</summary>
internal static class RoadArt
{
    private const int Width = TitleArt.Width, Height = TitleArt.Height;

    private static readonly TitleArt.Layer[] Layers =
    [
        new("road_sky", Sky),
        new("road_hills", Hills),
        new("road_way", Way),
    ];

    public static TitleArt.Layer? Find(string name) => Array.Find(Layers, layer => layer.Name == name);

    private static void Sky(Brush brush)
    {
        Landscape.Sky(brush, Width, 800, LandscapeColors.Evening, "road sky");
        Landscape.Moon(brush, 170, 480, 46);
        Landscape.Cloud(brush, 250, 530, 190, LandscapeColors.Evening.Cloud, .55f, "road cloud");
        Landscape.Cloud(brush, 650, 440, 170, LandscapeColors.Evening.Cloud, .5f, "high road cloud");
        Landscape.Cloud(brush, 164, 660, 200, 0xE08F8C, .55f, "low road cloud");
        // These hills do not start again after Width, so they fit only a layer that stands still.
        Landscape.Hills(brush, Width, 770, Height, 40, LandscapeColors.Evening.Hills[0], "road far");
        brush.Glow(590, 660, 230, Palette.Lamp, .6f);
        using (SKPath hill = Shapes.Svg("M250 900Q380 800 470 762Q590 722 700 760Q770 784 810 790L810 900Z"))
            brush.Shape(hill, 0x66549A, 0x4F4686, 0);
        using (SKPath lane = Shapes.Svg("M576 752L604 752Q610 790 540 812Q490 830 480 900L420 900Q440 820 520 798Q580 782 576 752Z"))
            brush.Shape(lane, 0xF3C48C, 0xA9788A, 0);
        foreach ((float x, float foot, float size) in ((float, float, float)[])[(452, 778, 58), (424, 794, 44), (722, 772, 64), (738, 786, 46)])
            Landscape.Fir(brush, x, foot, size, 0x433C78);
        using (brush.At(590, 756, scale: .44f))
        {
            new InnFront(brush).Draw();
            Props.Dragon(brush, 6, -588);
        }
    }

    private static void Hills(Brush brush)
    {
        // Stays between 825 and 867. Both counts are whole numbers, so a fir and its copy one
        // Width away get the same height.
        static float Crest(float x) => 846 - 14 * Wave(x, 2) - 7 * Wave(x + 90, 5);
        Dice dice = new("road firs");
        for (int i = 0; i < 22; i++)
        {
            float at = dice.Roll(0, Width), size = dice.Roll(26, 56);
            Repeat(at, x => Landscape.Fir(brush, x, Crest(x) + 6, size, 0x383F72));
        }

        Landscape.Land(brush, Width, Crest, 940, 0x444C82, 0x3A4472);
    }

    private static void Way(Brush brush)
    {
        Landscape.Land(brush, Width, x => 906 - 6 * Wave(x, 3), Height, 0x47707A, 0x35506A);
        Dice dice = new("road way");
        for (int i = 0; i < 150; i++)
        {
            float at = dice.Roll(0, Width), y = dice.Roll(924, 1276);
            uint heather = dice.Pick<uint>([0x5B8F80, 0x6F6AA0, 0x9A6CA8, 0x4D7F74]);
            Repeat(at, x => brush.Disc(x, y, 3 + (y - 920) * .022f, heather, .55f));
        }

        Props.Fence(brush, 90, 962, 330, 974);
        Props.Signpost(brush, 600, 1012);
        // Painted after the signpost, whose foot at 1012 lies below the road's upper edge and is
        // covered by it. The fence ends at 974 and stays in view.
        Landscape.Land(brush, Width, x => 984 - 4 * Wave(x, 4), 1090, 0xEDBA84, 0xC08C72);
        for (int i = 0; i < 46; i++)
        {
            // The range keeps the stones on the road: the highest reaches up to about 991, while
            // the edge comes down to 988 at most. What sticks out below is covered by the verge.
            float at = dice.Roll(0, Width), y = dice.Roll(998, 1070), size = dice.Roll(5, 11);
            uint stone = dice.OneIn(2) ? 0xF9D7A2u : 0xB5826Fu;
            Repeat(at, x =>
            {
                using SKPath oval = Shapes.Oval(x, y, size * 1.6f, size * .65f);
                brush.Shape(oval, stone, .6f);
            });
        }

        Landscape.Land(brush, Width, x => 1080 - 6 * Wave(x + 40, 3), 1104, 0x4C7C74, 0x3E6072);
        Tufts(brush, "verge", 16, 1096, 1116, 26, 44);
        Tufts(brush, "near", 20, 1250, 1296, 40, 70);
        IconPictures.Draw(brush, "mushroom", SKRect.Create(420, 936, 42, 42));
        IconPictures.Draw(brush, "slime", SKRect.Create(716, 932, 48, 48));
    }

    private static void Tufts(Brush brush, string seed, int count, float highest, float lowest, float smallest, float tallest)
    {
        Dice dice = new("road " + seed);
        for (int i = 0; i < count; i++)
        {
            // One tuft for each equal slice of the width, somewhere within it, so that chance
            // leaves no large gaps.
            float at = (i + dice.Roll(0, 1)) * Width / count, foot = dice.Roll(highest, lowest), height = dice.Roll(smallest, tallest);
            // Both copies get new dice from the same seed and so grow the same blades.
            Repeat(at, x => Props.Tuft(brush, x, foot, height, new(seed + i)));
        }
    }

    /// <summary>
    /// The count must be a whole number, or the line would not meet itself after Width.
    /// </summary>
    private static float Wave(float x, int count) => MathF.Sin(x * count * MathF.Tau / Width);

    /// <summary>What sticks out on one side comes in on the other.</summary>
    private static void Repeat(float x, Action<float> paint)
    {
        paint(x);
        // The copy goes beyond the side that is nearer to x: at 20 it stands at Width + 20, and
        // what the first loses on the left shows on the right.
        paint(x < Width / 2f ? x + Width : x - Width);
    }
}
