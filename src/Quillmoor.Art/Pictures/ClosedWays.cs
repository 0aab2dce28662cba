/*
 * Paints one tall picture from back to front: sky and sun, hills with a castle between them,
 * heather, a road, and then what stands along it. Moor sets the order and the places, and the
 * private helpers paint their parts on the same brush, so a later call covers an earlier one.
 * Bushes, stones and grass are scattered by dice made from a text. The gate, its lamps and the
 * fences have matching numbers and must be moved together.
 */
using Quillmoor.Art.Icons;
using Quillmoor.Art.Interface;
using Quillmoor.Art.Title;
using SkiaSharp;

namespace Quillmoor.Art.Pictures;

/// <summary>What lies beside the inn while the player can't go there. The upper third is sky, for a sign.</summary>
internal static class ClosedWays
{
    public const int Width = 800, Height = 1280;

    /// <summary>A road over the moor, with a gate across it.</summary>
    public static void Moor(Brush brush)
    {
        Mood mood = Mood.Evening;
        Landscape.Sky(brush, Width, 800, mood, "moor");
        brush.Glow(470, 740, 330, Palette.Butter, .6f);
        brush.Disc(470, 720, 62, 0xFFF1C4);
        Landscape.Cloud(brush, 150, 620, 260, mood.Cloud, .6f, "west");
        Landscape.Cloud(brush, 660, 580, 220, mood.Cloud, .5f, "east");
        Landscape.Hills(brush, Width, 760, Height, 40, mood.Hills[0], "far");
        // Has to come after the far hills and before the middle ones, which share its colour: the
        // walls reach down to 830, and the hills set at 812 then hide their foot.
        Castle(brush, mood.Hills[1]);
        Landscape.Hills(brush, Width, 812, Height, 22, mood.Hills[1], "middle", 16);
        Landscape.Hills(brush, Width, 872, Height, 18, 0x40487C, "near", 22);
        Ground(brush, 930, 0x3C5F70, "heather");
        Road(brush, "M452 822Q380 850 440 886Q500 930 380 980Q250 1060 130 1290L690 1290Q520 1090 500 1000Q560 930 474 884Q410 850 460 822Z");
        brush.Glow(660, 950, 110, Palette.Lamp, .4f);
        IconPictures.Draw(brush, "tent", SKRect.Create(600, 880, 120, 120));
        // The fences stop at 270 and go on at 540, just where the rails of the gate begin and end.
        Props.Fence(brush, -20, 1090, 270, 1100);
        Props.Fence(brush, 540, 1090, 820, 1100);
        Gate(brush);
        Props.Signpost(brush, 130, 1210);
        Grass(brush);
    }

    private static void Castle(Brush brush, uint color)
    {
        using SKPath walls = Shapes.Svg(
            "M110 830V750H104L126 706L148 750H142V772H166V722H158L186 664L214 722H206V772H228V756H222L242 718L262 756H256V830Z");
        brush.Shape(walls, color);
        foreach (SKPoint window in (SKPoint[])[new(122, 758), new(182, 734), new(238, 764)]) brush.Block(window.X, window.Y, 8, 14, 4, Palette.Lamp);
    }

    private static void Gate(Brush brush)
    {
        using (Relief gate = new(1.8f))
        {
            foreach (float y in (float[])[1016, 1050, 1084]) gate.Add(Palette.Maple, Shapes.Block(270, y, 270, 20, 6));
            gate.Add(0xC47E4C, "M280 1092L520 1012L528 1030L288 1108Z");
            // Added after the rails so that the posts lie over them: 254 to 282 and 528 to 556
            // overlap the rails by 12 at both ends.
            foreach (float x in (float[])[254, 528]) gate.Add(Palette.Oak, Shapes.Block(x, 984, 28, 134, 9));
            gate.Draw(brush.Canvas, 1.8f);
        }

        // Half a post is 14 wide, so 254 + 14 and 528 + 14 put the lamps over the middles of the
        // posts.
        foreach (float x in (float[])[268, 542]) Props.Lamp(brush, x, 958);
        IconPictures.Draw(brush, "lock_gold", SKRect.Create(360, 1008, 90, 90));
    }

    private static void Ground(Brush brush, float top, uint color, string seed)
    {
        Landscape.Hills(brush, Width, top, Height, 10, color, seed);
        Dice dice = new(seed);
        for (int i = 0; i < 140; i++)
        {
            // Bushes grow towards the viewer: with top at 930, the size is 3.5 at y 950 and 11.75
            // at 1280.
            float y = dice.Roll(top + 20, Height), size = 3 + (y - top) * .025f;
            using SKPath bush = Shapes.Oval(dice.Roll(0, Width), y, size * 1.6f, size);
            brush.Shape(bush, dice.Pick<uint>([0x5B7F78, 0x6F6AA0, 0x9A6CA8, 0x4D7370]), .45f);
        }
    }

    private static void Road(Brush brush, string outline)
    {
        using SKPath road = Shapes.Svg(outline);
        brush.Shape(road, 0xE8B27C, 0x9A6A66, 0);
        Dice dice = new(outline);
        using Brush.Scope _ = brush.Inside(road);
        // Stones are rolled over a plain box and clipped to the road, so those that miss it don't
        // show. The clip lasts until the method ends.
        for (int i = 0; i < 90; i++)
        {
            float y = dice.Roll(920, Height), size = 2 + (y - 900) * .03f;
            using SKPath stone = Shapes.Oval(dice.Roll(120, 690), y, size * 1.6f, size * .7f);
            brush.Shape(stone, dice.OneIn(2) ? 0xF6CE96u : 0xC08E7A, .55f);
        }
    }

    private static void Grass(Brush brush)
    {
        Dice dice = new("grass");
        // Even tufts go to the left edge and odd ones to the right, which keeps the middle of the
        // road free.
        for (int i = 0; i < 22; i++)
            Props.Tuft(brush, i % 2 == 0 ? dice.Roll(0, 190) : dice.Roll(620, Width), dice.Roll(1250, 1300), dice.Roll(45, 85), dice);
    }
}
