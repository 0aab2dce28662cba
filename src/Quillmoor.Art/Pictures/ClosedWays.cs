using Quillmoor.Art.Icons;
using Quillmoor.Art.Interface;
using Quillmoor.Art.Title;
using SkiaSharp;

namespace Quillmoor.Art.Pictures;

/// <summary>What lies left and right of the inn while the player can't go there. The upper third is sky, for a sign.</summary>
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
        Castle(brush, mood.Hills[1]);
        Landscape.Hills(brush, Width, 812, Height, 22, mood.Hills[1], "middle", 16);
        Landscape.Hills(brush, Width, 872, Height, 18, 0x40487C, "near", 22);
        Ground(brush, 930, 0x3C5F70, "heather");
        Road(brush, "M452 822Q380 850 440 886Q500 930 380 980Q250 1060 130 1290L690 1290Q520 1090 500 1000Q560 930 474 884Q410 850 460 822Z");
        brush.Glow(660, 950, 110, Palette.Lamp, .4f);
        IconPictures.Draw(brush, "tent", SKRect.Create(600, 880, 120, 120));
        Props.Fence(brush, -20, 1090, 270, 1100);
        Props.Fence(brush, 540, 1090, 820, 1100);
        Gate(brush);
        Props.Signpost(brush, 130, 1210);
        Grass(brush);
    }

    /// <summary>A portal in a mountain, in chains, with a dragon asleep on it.</summary>
    public static void Dungeon(Brush brush)
    {
        Mood mood = Mood.Night;
        Landscape.Sky(brush, Width, 900, mood, "mountain");
        Landscape.Moon(brush, 650, 590, 52);
        Landscape.Cloud(brush, 130, 620, 250, mood.Cloud, .7f, "west");
        Landscape.Hills(brush, Width, 800, Height, 70, mood.Hills[0], "peaks");
        Landscape.Hills(brush, Width, 900, Height, 30, mood.Hills[1], "forest", 30);
        using (Relief rock = new(2.2f))
        {
            rock.Add(0x4E4A86, "M20 1120L70 930L150 860L200 740L300 690L500 690L590 750L640 870L730 940L790 1120Z");
            rock.Add(0x5D5896, "M70 1120L110 960L190 900L240 770L330 700L470 700L560 790L600 910L690 980L730 1120Z");
            rock.Draw(brush.Canvas, 1.8f);
        }

        Ground(brush, 1085, 0x33466A, "moss");
        Road(brush, "M290 1080L510 1080Q560 1180 680 1290L120 1290Q240 1180 290 1080Z");
        Portal(brush, 400, 930);
        Props.Dragon(brush, 410, 700);
        foreach (float x in (float[])[150, 650]) Brazier(brush, x, 1130);
        IconPictures.Draw(brush, "crystal_violet", SKRect.Create(52, 1130, 76, 76));
        IconPictures.Draw(brush, "mushroom", SKRect.Create(680, 1150, 60, 60));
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
            foreach (float x in (float[])[254, 528]) gate.Add(Palette.Oak, Shapes.Block(x, 984, 28, 134, 9));
            gate.Draw(brush.Canvas, 1.8f);
        }

        foreach (float x in (float[])[268, 542]) Props.Lamp(brush, x, 958);
        IconPictures.Draw(brush, "lock_gold", SKRect.Create(360, 1008, 90, 90));
    }

    private static void Portal(Brush brush, float x, float y)
    {
        const float Radius = 128;
        brush.Glow(x, y + 30, 330, Palette.Sky, .55f);
        brush.Field(x - Radius, y - Radius, Radius * 2, Radius * 2, Radius, new(x, y), Radius, Palette.White, 0x6FD8FF, 0x5A6CE0);
        for (int arm = 0; arm < 4; arm++)
        {
            using SKPathBuilder line = new();
            line.MoveTo(x, y);
            for (float way = 0; way <= 1; way += .025f) line.LineTo(Shapes.At(x, y, way * Radius, arm * MathF.PI / 2 + way * 4));
            using SKPath swirl = line.Detach();
            brush.Trace(swirl, Palette.White, thickness: 11, alpha: .55f);
        }

        using (Relief arch = new(1.8f))
        {
            const int Stones = 14;
            for (int i = 0; i < Stones; i++)
                arch.Add(i % 2 == 0 ? 0xA9A4CEu : 0x918CBC, Shapes.Around(4, corner =>
                    Shapes.At(x, y, corner < 2 ? Radius - 4 : Radius + 42, (i + (corner is 1 or 2 ? 1 : 0)) * MathF.Tau / Stones)));
            arch.Add(0xA9A4CE, Shapes.Block(x - 130, y + 134, 260, 26, 8)).Add(0x918CBC, Shapes.Block(x - 160, y + 158, 320, 28, 8));
            arch.Draw(brush.Canvas, 1.8f);
        }

        foreach (int side in (int[])[-1, 1])
            for (int link = -6; link <= 6; link++)
            {
                (float at, float height) = (x + link * 21, y + side * link * 13);
                brush.Line(at - 16, height - 14, 32, 28, 14, Palette.Ink, 11);
                brush.Line(at - 13, height - 11, 26, 22, 11, Palette.Steel, 5);
            }

        IconPictures.Draw(brush, "lock_gold", SKRect.Create(x - 58, y - 66, 116, 116));
    }

    private static void Brazier(Brush brush, float x, float foot)
    {
        brush.Glow(x, foot - 130, 150, 0xFF9A4A, .6f);
        IconPictures.Draw(brush, "flame", SKRect.Create(x - 40, foot - 176, 80, 80));
        using Relief stand = new(1.6f);
        stand.Add(0x918CBC, Shapes.Block(x - 13, foot - 84, 26, 78, 5)).Add(0xA9A4CE, Shapes.Block(x - 28, foot - 16, 56, 20, 6));
        (float rim, float bowl) = (foot - 110, foot - 78);
        stand.Add(Palette.Brass, Shapes.Of($"M{x - 40} {rim}L{x + 40} {rim}Q{x + 34} {bowl} {x} {bowl}Q{x - 34} {bowl} {x - 40} {rim}Z"));
        stand.Draw(brush.Canvas, 1.8f);
    }

    private static void Ground(Brush brush, float top, uint color, string seed)
    {
        Landscape.Hills(brush, Width, top, Height, 10, color, seed);
        Dice dice = new(seed);
        for (int i = 0; i < 140; i++)
        {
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
        for (int i = 0; i < 22; i++)
            Props.Tuft(brush, i % 2 == 0 ? dice.Roll(0, 190) : dice.Roll(620, Width), dice.Roll(1250, 1300), dice.Roll(45, 85), dice);
    }
}
