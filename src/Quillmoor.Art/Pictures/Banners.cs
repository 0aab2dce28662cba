using Quillmoor.Art.Title;

namespace Quillmoor.Art.Pictures;

/// <summary>Pictures that advertise: prizes on cards, seasons of the arena, shops and events.</summary>
internal static class Banners
{
    private static readonly Headwear[] Hats =
    [
        Headwear.Kerchief, Headwear.Hood, Headwear.Cap, Headwear.Mitre, Headwear.Helm, Headwear.Pointed, Headwear.Chef, Headwear.Helm,
        Headwear.Crown,
    ];

    private static readonly string[] Gear =
        ["boots", "bow", "armor_3", "shield_4", "sword_gold", "crown", "doubleaxe", "sunbow", "clockarmor"];

    /// <summary>Some hero or thing of a rarity, as a card of 128 by 128. Without stars it may be of any.</summary>
    public static void Prize(Brush brush, int stars, bool isHero, bool isHonor)
    {
        int rarity = Math.Clamp(stars, 1, Palette.Rarity.Length) - 1;
        brush.Field(128, KitSprites.Ground(rarity), rarity >= 3);
        if (stars == 0) Stripes(brush);
        if (isHero)
        {
            using (brush.Inside(10, 0, 108, 112, 14))
                new Doll
                {
                    Hat = isHonor ? Headwear.Crown : Hats[Math.Clamp(stars, 1, Hats.Length) - 1],
                    HatColor = Palette.Cloth[(stars * 3 + 1) % Palette.Cloth.Length],
                    Cloth = Palette.Cloth[(stars * 5 + 2) % Palette.Cloth.Length],
                    Hair = Palette.Hair[stars % Palette.Hair.Length],
                }.Draw(brush, 62, 160, 124);
        }
        else IconPictures.Draw(brush, Gear[Math.Clamp(stars, 1, Gear.Length) - 1], SKRect.Create(24, 18, 80, 80));

        brush.Frame(128, Palette.Rarity[rarity], rarity >= 4);
        float step = MathF.Min(20, 100f / stars);
        for (int i = 0; i < stars; i++) brush.Star(64 + (i - (stars - 1) / 2f) * step, 112, 10, isHonor ? Palette.Rose : Palette.Honey);
        IconPictures.Draw(brush, "question", SKRect.Create(80, 6, 42, 42));
    }

    /// <summary>One in the colour of each rarity that heroes have.</summary>
    private static void Stripes(Brush brush)
    {
        const int inside = 112, count = 5;
        using (brush.Inside(8, 8, inside, inside, 14))
            for (int i = 0; i < count; i++) brush.Block(8 + i * inside / (float)count, 8, inside / (float)count + 1, inside, 0, KitSprites.Ground(i));
    }

    /// <summary>A season of the arena: 240 by 320, more splendid with each star. Below the emblem there is room for the winner's name.</summary>
    public static void Season(Brush brush, int stars, bool isOver)
    {
        uint color = isOver ? 0x9C8AA8 : Palette.Rarity[Math.Clamp(stars, 1, 5)];
        using SKPath cloth = Shapes.Svg("M14 10L226 10L226 270L120 314L14 270Z");
        brush.Shape(cloth, Palette.Light(color, .2f), Palette.Dark(color, .35f), 4);
        using (brush.Inside(cloth)) brush.Rays(120, 130, 200, Palette.White, isOver ? .15f : .45f, 12);
        using SKPath seam = Shapes.Svg("M26 20L214 20L214 262L120 300L26 262Z");
        brush.Stitches(seam, Palette.Butter, 3, .7f);
        string emblem = stars >= 4 ? "crown" : stars >= 2 ? "trophy" : "shield";
        IconPictures.Draw(brush, emblem + (isOver ? "_gray" : ""), SKRect.Create(60, 26, 120, 120));
        for (int i = 0; i < stars; i++) brush.Star(120 + (i - (stars - 1) / 2f) * 30, 264, 14, isOver ? 0x9A88A0u : Palette.Honey);
    }

    /// <summary>A shop window of 640 by 200 with two dolls and what they offer.</summary>
    /// <param name="words">A colour and three icons.</param>
    public static void Shop(Brush brush, string[] words)
    {
        Dice dice = new(words[2]);
        uint color = Colors.Named[words[0]];
        brush.Wood(0, 0, 640, 200, 28);
        brush.Block(11, 11, 618, 178, 20, Palette.Ink);
        using (brush.Inside(14, 14, 612, 172, 18))
        {
            brush.Block(14, 14, 612, 172, 0, Palette.Light(color, .25f), Palette.Dark(color, .3f));
            brush.Rays(320, 110, 420, Palette.Butter, .55f, 18, .1f);
            new Doll { Hat = Headwear.Pointed, Cloth = 0x6E52B8, Hair = 0xE77FA0, FrontArm = 120, Holds = "wand", HoldSize = 36 }
                .Draw(brush, 72, 206, 150);
            new Doll { Hat = Headwear.Helm, HatColor = Palette.Sky, Cloth = 0xC94B63, FrontArm = 110, Holds = "gem", HoldSize = 36 }
                .Draw(brush, 568, 206, 150, looksLeft: true);
            for (int i = 0; i < 40; i++) brush.Disc(dice.Roll(20, 620), dice.Roll(16, 186), dice.Roll(1.5f, 4), Palette.Butter, dice.Roll(.3f, .9f));
            IconPictures.Draw(brush, words[1], SKRect.Create(182, 88, 80, 80));
            IconPictures.Draw(brush, words[3], SKRect.Create(378, 88, 80, 80));
            IconPictures.Draw(brush, words[2], SKRect.Create(252, 32, 136, 136));
        }
    }

    /// <summary>Slowly turning light behind a prize, 512 by 512.</summary>
    public static void Light(Brush brush)
    {
        brush.Glow(256, 256, 250, Palette.Butter, .7f);
        brush.Rays(256, 256, 254, 0xFFF3C4, .9f, 14);
    }

    /// <summary>Light that creeps in from the left edge of the screen, further in the corners, 200 by 1280.</summary>
    public static void Hurt(Brush brush)
    {
        const float softness = 26;
        using SKPath edge = Shapes.Of($"M-90 -90H104Q8 240 4 640Q8 1040 104 1370H-90Z");
        using (brush.Softly(softness)) brush.Shape(edge, Palette.White, .62f);
    }
}
