/*
 * Lists the title's layers from back to front, each a name with the method that paints it. Find
 * gives one of them by name, while PaintStage paints them onto a single brush, without the logo.
 * All use the same coordinates, so layers painted apart still fit when they are laid over each
 * other. Seeds are fixed texts, which makes the picture the same each time. Sky and Land can also
 * go on beyond both sides by a reach; as layers they are painted with 0.
 */
using Orvane.Base.Common.Pictures;

namespace Quillmoor.Art.Title;

/// <summary>The title in layers that can move a little against each other. All are painted in the places of their stage.</summary>
public static class TitleArt
{
    public const int Width = StageLayers.Width, Height = StageLayers.Height;

    internal const int Horizon = 900;

    /// <summary>Clouds drift, and in a wide window one sees where their layer ends.</summary>
    private const int CloudMargin = 70;

    internal sealed record Layer(string Name, Action<Brush> Paint);

    internal static readonly Layer[] Layers =
    [
        new("title_sky", Sky),
        new("title_clouds", Clouds),
        new("title_moor", Moor),
        new("title_inn", Inn),
        new("title_front", Front),
        new("title_glow", Glow),
        new("title_logo", Logo.Paint),
    ];

    /// <summary>
    /// Gives null for a name that is not in the list; case counts.
    /// </summary>
    internal static Layer? Find(string name) => Array.Find(Layers, layer => layer.Name == name);

    /// <summary>All layers but the name of the game.</summary>
    internal static void PaintStage(Brush brush)
    {
        foreach (Layer layer in Layers)
            if (layer.Name != "title_logo") layer.Paint(brush);
    }

    private static void Sky(Brush brush) => Sky(brush, 0);

    private static void Clouds(Brush brush)
    {
        Dice dice = new("title clouds");
        for (int i = 0; i < 6; i++)
        {
            // Half the cloud's width and the margin are kept free at both sides: a cloud of 200
            // has its middle at least 170 from either.
            float x = 60 + i * 140 + dice.Roll(-40, 40), y = dice.Roll(360, 640), width = dice.Roll(120, 220), room = CloudMargin + width / 2;
            Landscape.Cloud(brush, Math.Clamp(x, room, Width - room), y, width, CloudAt(y), .5f, "cloud " + i);
        }
    }

    private static void Moor(Brush brush)
    {
        Land(brush, 0);
        Road(brush);
        brush.Glow(400, 1100, 190, Palette.Lamp, .5f);
    }

    /// <param name="reach">How far it goes on to both sides.</param>
    internal static void Sky(Brush brush, float reach)
    {
        // Only the hills follow the reach; the sky itself ends at Width.
        Landscape.Sky(brush, Width, Horizon, LandscapeColors.Evening);
        Landscape.Moon(brush, 160, 440, 56);
        // The box lies wholly within the moon's disc, so the dark figure shows against the light.
        IconPictures.DrawShadow(brush, "broomwitch", SKRect.Create(134, 414, 56, 50), 0x3B2A5C, 1);
        Landscape.Hills(brush, Width, 850, Height, 40, LandscapeColors.Evening.Hills[0], "far hills", reach: reach);
        Landscape.Hills(brush, Width, 884, Height, 34, LandscapeColors.Evening.Hills[1], "middle hills", 26, reach);
    }

    /// <summary>
    /// The lower a cloud, the more it takes of the second colour: nothing at 360, .56 at 640.
    /// </summary>
    internal static uint CloudAt(float y) => Palette.Mix(LandscapeColors.Evening.Cloud, 0xF0997C, (y - 360) / 500);

    /// <param name="reach">How far it goes on to both sides.</param>
    internal static void Land(Brush brush, float reach)
    {
        Landscape.Hills(brush, Width, 930, Height, 22, 0x40487C, "near hills", 14, reach);
        Landscape.Hills(brush, Width, 990, Height, 14, 0x3C5F70, "moor", reach: reach);
        Dice dice = new("heather");
        // More patches for more breadth: a reach of half the Width doubles the 170. The first 170
        // stay within the Width and each pass makes the same number of rolls, so they look the
        // same with any reach.
        for (int i = 0; i < 170 * (1 + reach * 2 / Width); i++)
        {
            float y = dice.Roll(1000, 1270), x = i < 170 ? dice.Roll(0, Width) : dice.Roll(-reach, Width + reach), size = 4 + (y - 990) * .03f;
            brush.Disc(x, y, size, dice.Pick<uint>([0x5B7F78, 0x6F6AA0, 0x9A6CA8, 0x4D7370]), .55f);
        }
    }

    internal static void Road(Brush brush)
    {
        using SKPath road = Shapes.Svg(
            "M350 1080Q400 1068 452 1080Q480 1130 590 1180Q720 1230 800 1290L120 1290Q250 1200 310 1150Q344 1120 350 1080Z");
        brush.Shape(road, 0xE8B27C, 0x9A6A66, 0);
        Dice dice = new("road stones");
        // Stones are rolled over a whole box; the clip cuts away what falls beside the road.
        using (brush.Inside(road))
            for (int i = 0; i < 70; i++)
            {
                float y = dice.Roll(1080, 1280), x = dice.Roll(100, 790), size = 5 + (y - 1070) * .05f;
                using SKPath stone = Shapes.Oval(x, y, size * 1.5f, size * .7f);
                brush.Shape(stone, dice.OneIn(2) ? 0xF6CE96u : 0xC08E7A, .55f);
            }
    }

    private static void Inn(Brush brush)
    {
        // Everything in this scope is measured from the middle of the inn's foot and grows with
        // it: the lamps at 82 end up about 89 from 400. The guests come after it, in the places of
        // the stage.
        using (brush.At(400, 1086, scale: 1.08f))
        {
            new InnFront(brush).Draw();
            Props.Dragon(brush, 6, -588);
            Props.Lamp(brush, -82, -118);
            Props.Lamp(brush, 82, -118);
            Props.HangingSign(brush, 176, -214);
        }

        Guests(brush);
    }

    private static void Guests(Brush brush)
    {
        Doll.Innkeeper("lantern", arm: 150, size: 40).Draw(brush, 398, 1092, 84);
        // Comes before the two with mugs, who then stand in front of it where they overlap.
        IconPictures.Draw(brush, "barrel", SKRect.Create(516, 1048, 52, 52));
        new Doll { Hat = Headwear.Helm, HatColor = Palette.Coral, Cloth = 0x6C86B8, FrontArm = 96, Holds = "mug" }.Draw(brush, 506, 1096, 76);
        new Doll { Folk = Folk.Skeleton, Cloth = 0x7A6A9A, FrontArm = 96, Holds = "mug" }.Draw(brush, 580, 1096, 74, looksLeft: true);
        new Doll { Hat = Headwear.Pointed, Cloth = 0x6E52B8, Hair = 0xE77FA0, FrontArm = 30, Holds = "broom", HoldSize = 50 }
            .Draw(brush, 268, 1102, 78);
        IconPictures.Draw(brush, "slime", SKRect.Create(622, 1062, 52, 52));
    }

    private static void Front(Brush brush)
    {
        // The invitation to tap stands below the one and beside the other.
        Props.Signpost(brush, 126, 1150);
        // It ends before the screen does, because beside that may lie another land.
        Props.Fence(brush, 616, 1180, 744, 1196);
        Heather(brush);
        IconPictures.Draw(brush, "mushroom", SKRect.Create(236, 1200, 50, 50));
        IconPictures.Draw(brush, "chest", SKRect.Create(548, 1184, 70, 70));
    }

    internal static void Heather(Brush brush)
    {
        Dice dice = new("front");
        for (int i = 0; i < 46; i++)
        {
            // Leaves the middle between 250 and 590 without roots; the first roll chooses the
            // side.
            float x = dice.OneIn(2) ? dice.Roll(-10, 250) : dice.Roll(590, 810);
            // Tuft works on a copy of the dice, so each pass here takes four rolls, whatever the
            // tuft uses.
            Props.Tuft(brush, x, dice.Roll(1236, 1290), dice.Roll(30, 62), dice);
        }
    }

    private static void Glow(Brush brush)
    {
        // The first two lie over the lamps of Inn, about 89 to each side of 400, and have to
        // follow if the inn is moved or scaled.
        foreach ((float x, float y, float r) in ((float, float, float)[])[(311, 960, 90), (489, 960, 90), (400, 1030, 150), (400, 870, 70)])
            brush.Glow(x, y, r, Palette.Lamp, .4f);
    }
}
