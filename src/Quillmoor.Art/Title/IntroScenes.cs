/*
 * Holds the painters of six full pictures, which callers reach through the list All. Each one
 * takes a brush and fills the whole area from back to front, so a line moved up or down changes
 * what covers what. The scenes share no state and can be painted in any order. Inn, Heather and
 * Stones serve them as helpers, while Doll, InnFront and Props supply figures, house and plants.
 * Scattered things come from Dice with a fixed seed, so an added or removed roll changes those
 * after it.
 */
namespace Quillmoor.Art.Title;

/// <summary>The story that is told while the game is patched: six pictures of 720 by 1280, calm at the foot, where the text stands.</summary>
internal static class IntroScenes
{
    private const float Width = 720, Height = 1280;

    /// <summary>
    /// A scene's place in this list is the number by which a caller picks it.
    /// </summary>
    public static readonly Action<Brush>[] All = [ThreeRoads, LampForMiles, GateOpens, DustyMugs, KeyTurns, WelcomeHome];

    private static void ThreeRoads(Brush brush)
    {
        Landscape.Sky(brush, Width, 700, LandscapeColors.Day);
        brush.Glow(560, 150, 190, Palette.White, .9f);
        brush.Disc(560, 150, 52, 0xFFF6CC);
        for (int i = 0; i < 5; i++) Landscape.Cloud(brush, 60 + i * 150, 190 + i % 3 * 110, 170 + i % 2 * 60, Palette.White, .8f, "day " + i);
        // Three ridges, at 610, 670 and 730, the farthest first. Each reaches down to Height, so
        // no gap can open below it.
        for (int i = 0; i < 3; i++)
            Landscape.Hills(brush, Width, 610 + i * 60, Height, 44 - i * 8, LandscapeColors.Day.Hills[i], "day hills " + i, 22 - i * 6);
        Landscape.Hills(brush, Width, 830, Height, 16, LandscapeColors.Day.Hills[3], "day moor");
        // The three roads all begin near (360, 850), and the inn, painted later with its foot at
        // 862, stands over that start.
        foreach (string way in (string[])
                 [
                     "M330 850L392 850Q420 960 560 1060Q700 1150 790 1300L420 1300Q470 1150 390 1040Q340 960 330 850Z",
                     "M334 850L390 850Q300 960 200 1010Q60 1070 -10 1110L-10 1030Q120 990 220 940Q310 900 334 850Z",
                     "M340 850L392 850Q520 880 620 880L730 868L730 896Q560 910 440 890Q360 870 340 850Z",
                 ])
        {
            using SKPath road = Shapes.Svg(way);
            brush.Shape(road, 0xF3D9A4, 0xD9AE78, 0);
        }

        Heather(brush, 900, 1280, "day heather", 90);
        Inn(brush, 360, 862, .62f, false);
        Props.Signpost(brush, 190, 1090);
    }

    private static void LampForMiles(Brush brush)
    {
        Landscape.Sky(brush, Width, 820, LandscapeColors.Night);
        Landscape.Hills(brush, Width, 700, Height, 60, LandscapeColors.Night.Hills[0], "night far", 20);
        // Rays and glow come before the hill, which hides their lower part. Their centre (470,
        // 330) lies within the lantern painted further down, so move them together.
        brush.Rays(470, 330, 760, Palette.Butter, .34f, 14, .1f);
        brush.Glow(470, 330, 330, Palette.Lamp, .75f);
        using (SKPath hill = Shapes.Svg("M-10 1040Q200 980 330 800Q400 690 470 680Q560 690 610 790Q660 880 740 900L740 1290L-10 1290Z"))
            brush.Shape(hill, 0x3C3F7C, 0x23274F, 0);
        Inn(brush, 470, 702, .5f, true);
        IconPictures.Draw(brush, "lantern", SKRect.Create(430, 290, 80, 96));
        // Starts at x 452 to 492, just below the door of the inn at (470, 702), and widens towards
        // the viewer.
        const string way =
            "M452 704L492 704Q500 800 380 900Q260 980 260 1060Q280 1160 420 1290L150 1290Q120 1140 150 1040Q190 940 330 850Q440 790 452 704Z";
        using (SKPath road = Shapes.Svg(way)) brush.Shape(road, 0xE8B27C, 0x6E5478, 0);
        Heather(brush, 1100, 1280, "night heather", 60);
        Doll[] travellers =
        [
            new() { Hat = Headwear.Pointed, Cloth = 0x6E52B8, Hair = 0xE8A33D, Holds = "staff", FrontArm = 70, Stride = .6f },
            new() { Hat = Headwear.Helm, HatColor = Palette.Sky, Cloth = 0xC94B63, Holds = "lantern", FrontArm = 100, Stride = -.7f },
            new() { Hat = Headwear.Cap, HatColor = Palette.Leaf, Cloth = 0x3E8E5A, Hair = 0x5B3327, Holds = "bow", FrontArm = 60, Stride = .5f },
            new() { Hat = Headwear.Mitre, Cloth = Palette.Paper, Hair = 0xB9C0DA, Holds = "lantern", FrontArm = 100, Stride = -.6f },
        ];
        (float X, float Y, float Size)[] places = [(300, 922, 54), (206, 1000, 70), (232, 1104, 90), (330, 1210, 114)];
        // Pairs each traveller with the place of the same index, so places needs at least as many
        // entries. The list runs from far to near: sizes grow from 54 to 114, and nearer dolls
        // cover farther ones.
        for (int i = 0; i < travellers.Length; i++)
        {
            (float x, float y, float size) = places[i];
            // Roughly where a front arm at 100 degrees holds the lantern of a doll that looks to
            // the right: for size 70 at (206, 1000) the glow is at (234, 958). Painted first, it
            // lies behind the doll.
            if (travellers[i].Holds == "lantern") brush.Glow(x + size * .4f, y - size * .6f, size * 1.1f, Palette.Lamp, .6f);
            travellers[i].Draw(brush, x, y, size);
        }
    }

    private static void GateOpens(Brush brush)
    {
        Stones(brush, 0x4A3A66, 0x6A5488, "cellar");
        brush.Glow(360, 560, 460, Palette.Violet, .8f);
        using (SKPath arch = Shapes.Svg("M120 880L120 520Q130 270 360 262Q590 270 600 520L600 880Z"))
        {
            // Two strokes around the arch, 34 and 28 wide, leave an ink edge of 3. The light is
            // then painted within the arch and covers their inner halves.
            brush.Outline(arch, Palette.Ink, 34);
            brush.Outline(arch, 0x9A86B4, 28);
            using (brush.Inside(arch))
            {
                brush.Field(100, 250, 520, 640, 0, new(360, 560), 340, 0xF4D9FF, 0xB57CF0, 0x5A3AA8, 0x2A1E5C);
                brush.Rays(360, 560, 330, Palette.White, .35f, 12, .2f);
                Dice dice = new("gate eyes");
                for (int i = 0; i < 9; i++)
                {
                    // A grid of three by three, loosened by the rolls: i = 5 is column 2, row 1,
                    // so its eyes lie around (490, 490), up to 20 off each way.
                    float x = 170 + i % 3 * 160 + dice.Roll(-20, 20), y = 360 + i / 3 * 130 + dice.Roll(-20, 20), size = dice.Roll(7, 12);
                    foreach (float side in (float[])[-1.2f, 1.2f])
                    {
                        using SKPath eye = Shapes.Oval(x + side * size, y, size * .8f, size * 1.2f);
                        brush.Shape(eye, Palette.Butter);
                        brush.Disc(x + side * size + size * .2f, y + 2, size * .36f, Palette.Ink);
                    }
                }
            }
        }

        // Each step is 34 wider on either side, which keeps the middle at 360. It lies 46 lower
        // but is 54 high, so it laps 8 over the one before and leaves no gap.
        for (int step = 0; step < 5; step++)
        {
            uint top = Palette.Mix(0x8E7AAA, 0x4A3A66, step * .2f), bottom = Palette.Mix(0x5E4C7E, 0x2E2446, step * .2f);
            brush.Block(70 - step * 34, 880 + step * 46, 580 + step * 68, 54, 10, top, bottom);
        }

        new Doll { Folk = Folk.Goblin, Cloth = 0xB06A3C, Holds = "club", FrontArm = 120, Stride = .5f }.Draw(brush, 232, 962, 150);
        new Doll { Folk = Folk.Skeleton, Cloth = 0x5E6AA0, Holds = "sword", FrontArm = 130 }.Draw(brush, 486, 952, 156, looksLeft: true);
        IconPictures.Draw(brush, "ghost", SKRect.Create(318, 690, 96, 96));
        IconPictures.Draw(brush, "spider", SKRect.Create(566, 150, 84, 84));
        // The thread hangs at 608, the middle of the spider's 84 units from 566, and ends 10 below
        // the top of its picture.
        brush.Segment(608, -10, 608, 160, Palette.Paper, 2.5f, .6f);
        IconPictures.Draw(brush, "slime", SKRect.Create(320, 900, 90, 90));
    }

    private static void DustyMugs(Brush brush)
    {
        brush.Block(0, 0, Width, Height, 0, 0x3E3A66, 0x2A2448);
        // Planks of 78 every 82 units leave gaps of 4, through which the darker wall shows.
        for (int i = 0; i < 9; i++) brush.Block(i * 82, 0, 78, 900, 0, i % 2 == 0 ? 0x4A4474u : 0x443E6C, .8f);
        brush.Block(404, 150, 240, 300, 120, Palette.Ink);
        brush.Block(416, 162, 216, 276, 108, 0x6E86C8, 0xB6C4EC);
        Landscape.Moon(brush, 560, 260, 34);
        brush.Segment(524, 162, 524, 438, 0x4E3A4C, 9);
        brush.Segment(416, 320, 632, 320, 0x4E3A4C, 9);
        // The moonlight starts as wide as the pane, from 416 to 632, and slants to the left.
        using (SKPath beam = Shapes.Svg("M416 440L632 440L520 1000L120 1000Z")) brush.Shape(beam, 0xB6C4EC, .16f);
        for (int shelf = 0; shelf < 2; shelf++)
        {
            // The vessels reach 2 units below this edge and are painted after the board, so they
            // stand on it without a gap. The upper shelf has its wine at i = 2, the lower at i =
            // 1.
            float y = 380 + shelf * 170;
            brush.Wood(40, y, 330, 24, 8);
            for (int i = 0; i < 4; i++)
                IconPictures.Draw(brush, (i + shelf) % 3 == 2 ? "wine_gray" : "mug_gray", SKRect.Create(54 + i * 78, y - 66, 68, 68));
        }

        using (SKPath web = Shapes.Svg("M0 0L210 60M0 0L160 150M0 0L60 210M120 34Q104 66 92 86Q66 92 34 118M180 52Q160 100 136 128Q96 140 52 178"))
            brush.Trace(web, Palette.Paper, 2.5f, .55f);
        brush.Wood(-20, 850, 760, 70, 16);
        brush.Wood(10, 910, 700, 400, 10);
        // Darkens the table before the candle and mug are set on it, so they keep their full
        // colour.
        brush.Veil(0, 850, Width, 430, Palette.Night, .25f, .75f);
        IconPictures.Draw(brush, "candle_gray", SKRect.Create(150, 744, 110, 114));
        IconPictures.Draw(brush, "mug_gray", SKRect.Create(420, 748, 110, 110));
        IconPictures.Draw(brush, "spider", SKRect.Create(300, 560, 62, 62));
        // Hangs from the underside of the upper shelf, 380 + 24 = 404, down to the spider's
        // middle.
        brush.Segment(331, 404, 331, 566, Palette.Paper, 2, .6f);
        Dice dice = new("dust");
        // The ranges keep the dust near the moonbeam and above the table's edge at 850.
        for (int i = 0; i < 60; i++) brush.Disc(dice.Roll(120, 620), dice.Roll(440, 850), dice.Roll(1, 3), Palette.Butter, dice.Roll(.2f, .6f));
    }

    private static void KeyTurns(Brush brush)
    {
        Landscape.Sky(brush, Width, 900, LandscapeColors.Night);
        Landscape.Hills(brush, Width, 880, Height, 30, LandscapeColors.Night.Hills[1], "key hills", 14);
        // At 2.1 the walls are wider than the picture and the ridge lies above its top, so only
        // the lower part of the house is seen.
        using (brush.At(360, 1060, scale: 2.1f)) new InnFront(brush, isLit: false).Draw();
        // Dims the house before the lantern's light is added, so that the glow isn't darkened too.
        brush.Veil(0, 0, Width, 1060, Palette.Night, .62f, .3f);
        using (SKPath ground = Shapes.Svg("M-10 1056L730 1056L730 1290L-10 1290Z")) brush.Shape(ground, 0x6A5676, 0x2C2850, 0);
        brush.Glow(500, 880, 420, Palette.Lamp, .95f);
        brush.Glow(500, 880, 170, Palette.Butter, .8f);
        // The size counts in the doll's units: 60 on a doll 250 high makes a key of 150.
        Doll.Innkeeper("key", arm: 56, size: 60).Draw(brush, 330, 1110, 250);
        IconPictures.Draw(brush, "lantern", SKRect.Create(444, 800, 116, 140));
        brush.Segment(502, 740, 502, 806, Palette.Ink, 8);
    }

    private static void WelcomeHome(Brush brush)
    {
        Landscape.Sky(brush, Width, 860, LandscapeColors.Evening);
        Landscape.Hills(brush, Width, 840, Height, 40, LandscapeColors.Evening.Hills[1], "home hills", 20);
        Landscape.Hills(brush, Width, 940, Height, 12, 0x3C5F70, "home moor");
        Inn(brush, 360, 980, 1.12f, true);
        brush.Glow(360, 960, 330, Palette.Lamp, .5f);
        Heather(brush, 1010, 1280, "home heather", 70);
        Doll.Innkeeper("lantern", arm: 150, size: 44).Draw(brush, 360, 1082, 170);
        // Both arms are up, one in front and one behind, since BackArm turns the other way.
        new Doll { Hat = Headwear.Helm, HatColor = Palette.Coral, Cloth = 0x6C86B8, FrontArm = 160, BackArm = 150 }.Draw(brush, 220, 1070, 132);
        new Doll { Hat = Headwear.Pointed, Cloth = 0x6E52B8, Hair = 0xE77FA0, FrontArm = 150, Holds = "wand" }
            .Draw(brush, 500, 1070, 132, looksLeft: true);
        new Doll { Hat = Headwear.Chef, Cloth = Palette.Paper, HasApron = true, FrontArm = 110, Holds = "cake", HoldSize = 48 }
            .Draw(brush, 104, 1096, 136);
        new Doll { Folk = Folk.Goblin, Cloth = 0x3E8E5A, FrontArm = 140, BackArm = 140, Holds = "mug" }
            .Draw(brush, 616, 1094, 124, looksLeft: true);
        Dice dice = new("confetti");
        // Last, so that the confetti falls before the house and the guests.
        for (int i = 0; i < 90; i++)
        {
            using (brush.At(dice.Roll(0, Width), dice.Roll(40, 1150), degrees: dice.Roll(0, 360)))
            {
                // Centred on (0, 0), so each piece turns about its own middle.
                brush.Block(-7, -4, 14, 8, 2, dice.Pick(Palette.Cloth));
            }
        }
    }

    private static void Inn(Brush brush, float x, float foot, float scale, bool isLit)
    {
        // InnFront has its origin at the foot of the door, so a new scale leaves the door standing
        // at (x, foot).
        using (brush.At(x, foot, scale: scale)) new InnFront(brush, isLit).Draw();
    }

    private static void Heather(Brush brush, float top, float bottom, string seed, int count)
    {
        Dice dice = new(seed);
        for (int i = 0; i < count; i++)
        {
            // Goes down evenly from top, so nearer tufts cover farther ones: from 900 to 1280 with
            // 90 tufts, i = 45 gives 1090.
            float y = top + (bottom - top) * i / count;
            // The rolls leave the middle, from 190 to 540, free for roads and figures. The height
            // is whole-number arithmetic that multiplies first: i = 30 of 60 gives 14 + 20 = 34,
            // while dividing first would leave it at 14.
            Props.Tuft(brush, dice.OneIn(2) ? dice.Roll(-10, 190) : dice.Roll(540, 730), y + 20, 14 + 40 * i / count, dice);
        }
    }

    private static void Stones(Brush brush, uint dark, uint light, string seed)
    {
        // This dark ground shows as the joints: stones are 60 high in rows of 66 and stand 6
        // apart.
        brush.Block(0, 0, Width, Height, 0, Palette.Dark(dark, .4f));
        Dice dice = new(seed);
        for (int row = 0; row < 20; row++)
            for (float x = -40 + row % 2 * 30; x < Width;)
            {
                float wide = dice.Roll(70, 130);
                uint color = Palette.Mix(dark, light, dice.Roll());
                brush.Block(x, row * 66, wide, 60, 14, Palette.Light(color, .1f), Palette.Dark(color, .25f));
                x += wide + 6;
            }
    }
}
