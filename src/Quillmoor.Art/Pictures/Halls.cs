/*
 * Paints the gate of a hall, looked up by name. The Hall record gives the colour, the hat and
 * weapon of the figure in front, and the prize. Paint works from back to front: stone wall,
 * glowing arch with the prize, floor, torches, loot and figure. One hall colour tints the stones
 * and fills the arch, hat and cloth, so a new entry in the table needs no further drawing code.
 */
using Quillmoor.Art.Title;

namespace Quillmoor.Art.Pictures;

/// <summary>The gates of the dungeons that open by the day of the week: who goes in, and what is to be won there.</summary>
internal static class Halls
{
    /// <summary>
    /// Weapon and Prize are names of icons. The prize is drawn four times, once large in the arch
    /// and three times as loot.
    /// </summary>
    private sealed record Hall(uint Color, Headwear Hat, string Weapon, string Prize);

    private static readonly Dictionary<string, Hall> All = new()
    {
        ["monday"] = new(Palette.Coral, Headwear.Kerchief, "axe", "evolutionstone_coral"),
        ["tuesday"] = new(Palette.Sky, Headwear.Helm, "shield_sky", "evolutionstone_sky"),
        ["wednesday"] = new(Palette.Leaf, Headwear.Cap, "bow", "evolutionstone_leaf"),
        ["thursday"] = new(Palette.Violet, Headwear.Pointed, "staff", "evolutionstone_violet"),
        ["friday"] = new(Palette.Rose, Headwear.Mitre, "mace", "evolutionstone_rose"),
        ["saturday"] = new(Palette.Teal, Headwear.Hood, "vial", "crystal"),
        ["sunday"] = new(Palette.Honey, Headwear.Kerchief, "bag", "coin"),
        ["mimic"] = new(0xC0609C, Headwear.Helm, "key", "mimic"),
    };

    public static void Paint(Brush brush, string name)
    {
        // A name that isn't in the table throws here, before anything is painted.
        Hall hall = All[name];
        uint stone = Palette.Mix(0x6E5CB4, hall.Color, .14f);
        Stones(brush, stone, new(name));
        using SKPath arch = Shapes.Svg("M216 290V160A104 104 0 0 1 424 160V290Z");
        // The wider dark outline goes first, so that an edge of it remains around the lighter one.
        brush.Outline(arch, Palette.Ink, 26);
        brush.Outline(arch, Palette.Light(stone, .35f), 22);
        brush.Shape(arch, hall.Color, Palette.Dark(hall.Color, .45f), 4);
        using (brush.Inside(arch)) brush.Rays(320, 180, 190, Palette.Butter, .8f);
        brush.Glow(320, 180, 110, Palette.Butter, .8f);
        IconPictures.Draw(brush, hall.Prize, SKRect.Create(258, 118, 124, 124));

        // The floor starts at 286 and covers the foot of the arch, which goes down to 290.
        brush.Block(0, 286, Views.Width, 74, 0, Palette.Dark(stone, .15f), Palette.Dark(stone, .55f));
        brush.Segment(0, 287, Views.Width, 287, Palette.Ink, 3);
        foreach (float x in (float[])[110, 530]) Torch(brush, x, 96);
        (float X, float Y, float Size)[] loot = [(452, 262, 66), (524, 270, 58), (488, 286, 62)];
        // The first two pieces stand at 328, the third at 348; it is nearer and so is painted
        // last.
        foreach ((float x, float y, float size) in loot) IconPictures.Draw(brush, hall.Prize, SKRect.Create(x, y, size, size));
        new Doll { Hat = hall.Hat, HatColor = hall.Color, Cloth = hall.Color, FrontArm = 70, Holds = hall.Weapon, HoldSize = 50 }
            .Draw(brush, 130, 338, 140);
    }

    private static void Stones(Brush brush, uint color, Dice dice)
    {
        brush.Block(0, 0, Views.Width, Views.Height, 0, Palette.Dark(color, .55f));
        // Odd rows start half a stone to the left, at -44. Stones of 84 by 44 on a grid of 88 by
        // 48 leave joints of 4 in the dark ground.
        for (int row = 0; row < 6; row++)
            for (float x = row % 2 * -44; x < Views.Width; x += 88)
                brush.Block(x + 2, row * 48 + 2, 84, 44, 9, Palette.Dark(color, dice.Roll(0, .2f)), Palette.Dark(color, dice.Roll(.2f, .35f)));
    }

    private static void Torch(Brush brush, float x, float y)
    {
        brush.Glow(x, y, 110, Palette.Lamp, .55f);
        using SKPath holder = Shapes.Of($"M{x - 13} {y + 18}h26l-8 42h-10Z");
        brush.Shape(holder, Palette.Oak, Palette.Walnut, 3);
        // The flame comes last and hangs 6 below the top of the holder, so it seems to burn inside
        // it.
        IconPictures.Draw(brush, "flame", SKRect.Create(x - 26, y - 28, 52, 52));
    }
}
