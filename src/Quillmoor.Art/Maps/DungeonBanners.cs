/*
 * Paints wide banners for campaign, invasion and event dungeons from shared layers, back to front.
 * Land lays sky, clouds and hills, Water may cover the lower part, Trees frame the sides, and a
 * landmark or three icons fill the middle. Later layers cover earlier ones, so the order of calls
 * matters. The scattered things come from dice with fixed names, so a banner looks the same each
 * time it is painted.
 */
using Quillmoor.Art.Title;

namespace Quillmoor.Art.Maps;

/// <summary>The pictures at the head of the stage lists. A caption covers their lowest quarter.</summary>
internal static class DungeonBanners
{
    public const int Width = 608, Height = 190;

    /// <summary>
    /// Hills, trees, landmarks and most water are placed relative to this line, so changing it
    /// moves the scene as a whole.
    /// </summary>
    private const float Ground = 150;

    /// <summary>
    /// What isn't replaced here, such as the water, keeps the colours of the sunset.
    /// </summary>
    private static readonly MapColors Winter = MapColors.Sunset with
    {
        Landscape = new([0x2C4890, 0x5C90D0, 0xB8DCF4, 0xF0F4FF], [0xB0C8EC, 0xC8DCF4, 0xDCE8F8], Palette.White, .3f),
        Grass = 0xE4F0FC,
        Firs = 0x5C9CB4,
    };

    private static readonly MapColors Noon = MapColors.Sunset with { Landscape = LandscapeColors.Day };

    /// <summary>
    /// The number picks the landmark and also changes the land: 3 gets water, 4 gets firs only.
    /// </summary>
    public static void Campaign(Brush brush, int dungeon, bool isHonor)
    {
        MapColors colors = isHonor ? MapColors.Honor : MapColors.Sunset;
        Land(brush, colors);
        // The water starts at 128 and runs to the lower edge, so it hides the meadow that Land
        // laid from about 136. It must come before the trees and the landmark.
        if (dungeon == 3) Water(brush, colors.Water, Ground - 22);
        Trees(brush, colors, onlyFirs: dungeon == 4);
        using (brush.At(Width / 2f, Ground + 6, .6f)) new Landmarks(brush, colors).Paint(dungeon);
    }

    /// <summary>
    /// Works like Campaign with colours and landmarks of its own, but here it is dungeon 2 that
    /// gets the water.
    /// </summary>
    public static void Invasion(Brush brush, int dungeon)
    {
        MapColors colors = MapColors.Invasion;
        Land(brush, colors);
        if (dungeon == 2) Water(brush, colors.Water, Ground - 22);
        Trees(brush, colors, onlyFirs: dungeon == 4);
        using (brush.At(Width / 2f, Ground - 6, .7f)) new InvasionLandmarks(brush).Paint(dungeon);
    }

    /// <summary>
    /// Names must match exactly; any other name gets the sunset scene with the golden chest.
    /// </summary>
    public static void Event(Brush brush, string name)
    {
        switch (name)
        {
            case "gorvath":
                Land(brush, Winter);
                Trees(brush, Winter, onlyFirs: true);
                Things(brush, "crystal_sky", "snowman", "ice");
                Sprinkle(brush, Palette.White);
                break;
            case "lindelle":
                Land(brush, Noon);
                Trees(brush, Noon with { Crowns = [Palette.Rose, 0xF8B8D0, Palette.Leaf] }, onlyFirs: false);
                Things(brush, "mushroom", "flower", "mail");
                Sprinkle(brush, Palette.Rose);
                break;
            case "summer":
                // Summer does without Land and Trees. The sky goes down to 100, the water covers
                // it from 84, and the beach covers the water from about 136, so the boat at 104
                // floats between them.
                Landscape.Sky(brush, Width, 100, LandscapeColors.Day);
                Water(brush, Noon.Water, 84);
                Landscape.Hills(brush, Width, Ground - 14, Height, 10, 0xF8DCA0, "beach");
                using (brush.At(520, 104)) new MapProps(brush, Noon).Boat();
                Things(brush, "shell", "umbrella", "icecream");
                break;
            default:
                Land(brush, MapColors.Sunset);
                Trees(brush, MapColors.Sunset, onlyFirs: false);
                Things(brush, "chest_gold", "goblin", "bag");
                Sprinkle(brush, Palette.Lamp);
                break;
        }
    }

    /// <summary>
    /// Each layer of hills runs down to the lower edge and is partly covered by the next, nearer
    /// one, at about 106, 122 and 136. The sky ends at 130, behind the far hills, so no gap shows.
    /// </summary>
    private static void Land(Brush brush, MapColors colors)
    {
        Landscape.Sky(brush, Width, Ground - 20, colors.Landscape, "banner");
        Landscape.Cloud(brush, 110, 56, 120, colors.Landscape.Cloud, .6f, "west");
        Landscape.Cloud(brush, 490, 70, 100, colors.Landscape.Cloud, .5f, "east");
        Landscape.Hills(brush, Width, Ground - 44, Height, 22, colors.Landscape.Hills[0], "far");
        Landscape.Hills(brush, Width, Ground - 28, Height, 12, colors.Landscape.Hills[1], "near", 18);
        Landscape.Hills(brush, Width, Ground - 14, Height, 7, colors.Grass, "meadow");
    }

    private static void Water(Brush brush, uint color, float top)
    {
        brush.Block(0, top, Width, Height - top, 0, Palette.Light(color, .25f), color);
        Dice dice = new("ripples");
        // Ripples start at least 6 below the water's edge, so none sticks out into the land
        // behind.
        for (int i = 0; i < 30; i++)
        {
            using SKPath ripple = Shapes.Of($"M{dice.Roll(0, Width)} {dice.Roll(top + 6, Height)}q5 4 10 0q5 4 10 0");
            brush.Trace(ripple, Palette.Paper, 2, .65f);
        }
    }

    private static void Trees(Brush brush, MapColors colors, bool onlyFirs)
    {
        MapProps props = new(brush, colors);
        Dice dice = new("banner trees");
        for (int step = 0; step < 4; step++)
        {
            foreach (int side in (int[])[-1, 1])
            {
                // Four trees a side, 168 to 288 from the middle give or take 8, which leaves the
                // centre free. Each step outwards is also 7 lower and larger, from .8 to 1.55, so
                // nearer trees are painted over farther ones.
                float x = Width / 2f + side * (168 + step * 40 + dice.Roll(-8, 8));
                using Brush.Scope place = brush.At(x, Ground - 8 + step * 7, .8f + step * .25f);
                // With onlyFirs the dice are not rolled here, so the trees after this one stand a
                // little differently than in a mixed wood. Another roll in this loop would shift
                // them too.
                if (onlyFirs || dice.OneIn(3)) props.Fir();
                else props.Tree(dice.Pick(colors.Crowns));
            }
        }
    }

    /// <summary>
    /// The three icons end at the same height, 152. The middle one, from 240 to 368, overlaps its
    /// neighbours by 2 on each side and is painted last to lie in front.
    /// </summary>
    private static void Things(Brush brush, string left, string middle, string right)
    {
        brush.Rays(Width / 2f, 90, 170, Palette.Butter, .6f);
        IconPictures.Draw(brush, left, SKRect.Create(170, 80, 72, 72));
        IconPictures.Draw(brush, right, SKRect.Create(366, 80, 72, 72));
        IconPictures.Draw(brush, middle, SKRect.Create(240, 24, 128, 128));
    }

    private static void Sprinkle(Brush brush, uint color)
    {
        // The dice have the same name for each event, so the specks differ only in colour. They
        // stay above the ground line, but lie over trees and icons that were painted before.
        Dice dice = new("sprinkle");
        for (int i = 0; i < 50; i++) brush.Disc(dice.Roll(0, Width), dice.Roll(0, Ground), dice.Roll(1.2f, 3), color, .85f);
    }
}
