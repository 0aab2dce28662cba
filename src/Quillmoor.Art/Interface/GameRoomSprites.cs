/*
 * Paints the slot machine, its loose parts and two posters, each listed in Parts under a name with
 * its size and the method that draws it. The cabinet is built from Head, Body and Deck in that
 * order, with dark sockets and empty reels. Bulbs, glass, lever and pay lines are sprites of their
 * own. The slots poster calls Head and Body again and adds the loose parts itself through
 * WinningMachine. Places come from SlotCabinet, whose heights are turned here into distances from
 * the top of the sprite.
 */
using Quillmoor.Art.Title;
using static Orvane.Base.Common.Pictures.SlotCabinet;

namespace Quillmoor.Art.Interface;

/// <summary>The slot machine with its loose parts, and the posters of the game room.</summary>
internal static class GameRoomSprites
{
    /// <summary>
    /// Offsets of SlotCabinet count from the cabinet's centre; adding half the width turns them
    /// into distances from the left edge.
    /// </summary>
    private const int Middle = Width / 2, ReelsLeft = Middle - ReelsWidth / 2;
    /// <summary>
    /// Heights there count upwards and the canvas counts downwards, hence the subtraction.
    /// </summary>
    private const int ReelsMiddle = Height / 2 - ReelsY, ReelsTop = ReelsMiddle - ReelsHeight / 2;
    private const int PosterWidth = 596, SlotsPosterHeight = 560, RoulettePosterHeight = 320;
    private const uint Velvet = 0x7E3F68, Lacquer = 0xD8485C, StarYellow = 0xFFC928;

    /// <summary>
    /// Entries hold only sizes and painting methods, so filling the table paints nothing.
    /// </summary>
    public static readonly Dictionary<string, SpritePart> Parts = new()
    {
        ["slots-cabinet"] = new(Width, Height, 0, Cabinet),
        ["slots-glass"] = new(ReelsWidth, ReelsHeight, 0, Glass),
        ["slots-bulb"] = new(56, 56, 0, brush => LitBulb(brush, 28, 28)),
        ["slots-lever"] = new(72, 200, 0, Lever),
        ["slots-line"] = new(ReelsWidth, 16, 0, brush => PayLine(brush, 8, 8)),
        ["slots-line-falling"] = new(ReelsWidth, ReelsHeight, 0, brush => PayLine(brush, 6, ReelsHeight - 6)),
        ["slots-line-rising"] = new(ReelsWidth, ReelsHeight, 0, brush => PayLine(brush, ReelsHeight - 6, 6)),
        ["slots-coin"] = Mark("coin"),
        ["slots-bolt"] = Mark("bolt"),
        ["slots-clover"] = Mark("clover"),
        ["poster-slots"] = new(PosterWidth, SlotsPosterHeight, 0, SlotsPoster),
        ["poster-roulette"] = new(PosterWidth, RoulettePosterHeight, 0, RoulettePoster),
    };

    /// <summary>Icons of the interface are too small for the reels.</summary>
    private static SpritePart Mark(string icon) => new(128, 128, 0, brush => IconPictures.Draw(brush, icon, SKRect.Create(128, 128)));

    /// <summary>
    /// Each piece covers the end of the one before: the arch ends at 310 and the body starts at
    /// 298, the body ends at 858 and the deck starts at 836. Another order would show the seams.
    /// </summary>
    private static void Cabinet(Brush brush)
    {
        Head(brush);
        Body(brush);
        Deck(brush);
    }

    /// <summary>An arch of bulbs around the title and the jackpot, under the smiling star of the room.</summary>
    private static void Head(Brush brush)
    {
        using SKPath arch = Shapes.Svg("M20 310V290A320 254 0 0 1 660 290V310Z"), field = Shapes.Svg("M76 310V290A264 198 0 0 1 604 290V310Z");
        brush.Shape(arch, Palette.Light(Palette.Teal, .15f), Palette.Dark(Palette.Teal, .25f), 5);
        // Three rims, widest first, each hiding the inside of the last: what remains is 3 of ink,
        // 3 of brass and the 2 of ink that Shape adds.
        brush.Outline(field, Palette.Ink, 8);
        brush.Outline(field, Palette.Brass, 5);
        brush.Shape(field, 0xB04C8C, Palette.Dark(Velvet, .3f), 2);
        using (brush.Inside(field)) brush.Rays(Middle, 260, 330, Palette.Rose, .7f, 16);
        // Unlit sockets only; LitBulb goes over them.
        for (int i = 0; i < BulbCount; i++)
        {
            SKPoint at = BulbPlace(i);
            brush.Disc(at.X, at.Y, 17, Palette.Ink);
            brush.Disc(at.X, at.Y, 14.5f, Palette.Brass);
            brush.Disc(at.X, at.Y, 10.5f, 0xF3D6A4);
        }

        const int jackpot = Height / 2 - JackpotY;
        // These x values are centred on 340, as are the paths of the arch, and do not follow Width
        // if it changes.
        BrassFrame(brush, 126, jackpot - 42, 428, 84, 40);
        brush.Block(136, jackpot - 32, 408, 64, 32, Palette.Ink, Palette.Plum);
        // Comes last to lie over the crown of the arch. With a rim of about 12 it reaches up to
        // about y = 4, close to the top of the sprite.
        SmilingStar(brush, Middle, 72, 56);
    }

    /// <summary>
    /// Turns a bulb's offset from the arch, which counts upwards, into a place on the cabinet.
    /// </summary>
    private static SKPoint BulbPlace(int index) => new(Middle + BulbAt(index).X, Height / 2 - ArchY - BulbAt(index).Y);

    /// <summary>
    /// Only the star follows the radius; eyes, cheeks and smile have fixed measures that suit 56.
    /// </summary>
    private static void SmilingStar(Brush brush, float x, float y, float radius)
    {
        brush.Star(x, y, radius, StarYellow);
        foreach (int side in (int[])[-1, 1])
        {
            brush.Disc(x + side * 21, y + 10, 7, Palette.Coral, .55f);
            brush.Block(x + side * 12 - 4, y - 9, 8, 14, 4, Palette.Ink);
            brush.Disc(x + side * 12 - 1, y - 5, 2, Palette.White);
        }

        using SKPath smile = Shapes.Of($"M{x - 9} {y + 11}Q{x} {y + 22} {x + 9} {y + 11}");
        brush.Trace(smile, Palette.Ink, 3.5f);
    }

    private static void Body(Brush brush)
    {
        brush.Block(14, 298, Width - 28, 560, 26, Palette.Ink);
        brush.Block(19, 303, Width - 38, 550, 22, Palette.Light(Lacquer, .15f), Palette.Dark(Lacquer, .25f));
        brush.Line(25, 309, Width - 50, 538, 18, Palette.Butter, 2.5f, .5f);

        // The rail of the lamps, and the slit in which the lever swings.
        const int lever = Middle + LeverX;
        brush.Block(Middle + LampX - 14, ReelsTop, 28, ReelsHeight, 14, Palette.Dark(Lacquer, .6f));
        BrassFrame(brush, lever - 24, ReelsMiddle - 80, 48, 160, 22);
        brush.Block(lever - 8, ReelsMiddle - 64, 16, 128, 8, Palette.Ink);

        BrassFrame(brush, ReelsLeft - 18, ReelsTop - 18, ReelsWidth + 36, ReelsHeight + 36, 26);
        // Covers the middle of the brass plate, and then shows through as the dark gaps between
        // the reels.
        brush.Block(ReelsLeft - 4, ReelsTop - 4, ReelsWidth + 8, ReelsHeight + 8, 10, Palette.Ink);
        for (int reel = 0; reel < 3; reel++)
        {
            // 3 is left free on either side of a strip, so neighbours stand 6 apart.
            float left = ReelsLeft + reel * ReelPitch + 3;
            brush.Block(left, ReelsTop, ReelPitch - 6, ReelsHeight, 6, 0xFFFBEE);
            // The strip is ReelPitch - 6 wide and a shade 7, so ReelPitch - 13 sets the second one
            // flush with the right edge.
            foreach (float edge in (float[])[0, ReelPitch - 13]) brush.Block(left + edge, ReelsTop, 7, ReelsHeight, 2, Palette.Sand, .7f);
        }

        foreach (float x in (float[])[ReelsLeft - 8, ReelsLeft + ReelsWidth + 8])
            foreach (float y in (float[])[ReelsTop - 8, ReelsTop + ReelsHeight + 8]) brush.Stud(x, y, 7);
    }

    private static void Deck(Brush brush)
    {
        const int top = 836, height = Height - top - 16;
        // The feet come first: the wood ends 16 above the bottom and hides their upper 24.
        foreach (float x in (float[])[50, Width - 150]) BrassFrame(brush, x, Height - 40, 100, 40, 14);
        brush.Wood(0, top, Width, height, 34);
        brush.Block(26, top + 4, Width - 52, height - 22, 24, Palette.Ink);
        brush.Block(29, top + 7, Width - 58, height - 28, 21, Palette.Dark(Palette.Teal, .2f), Palette.Dark(Palette.Teal, .55f));
        using SKPath seam = Shapes.Svg("M250 863H52Q37 863 37 878V1160Q37 1175 52 1175H628Q643 1175 643 1160V878Q643 863 628 863H430");
        // The seam is open at the top between x = 250 and 430.
        brush.Stitches(seam, Palette.Butter, 2, .45f);
        brush.Segment(60, 1068, Width - 60, 1068, Palette.Brass, 2.5f, .7f);
        brush.Star(Middle, 1068, 8, StarYellow);
    }

    /// <summary>
    /// A filled plate, not a ring: whatever belongs in its middle must be painted afterwards.
    /// </summary>
    private static void BrassFrame(Brush brush, float x, float y, float width, float height, float corner)
    {
        brush.Block(x, y, width, height, corner, Palette.Ink);
        brush.Block(x + 3, y + 3, width - 6, height - 6, corner - 3, Palette.BrassShine, Palette.BrassShade);
        brush.Line(x + 4, y + 4, width - 8, height - 8, corner - 4, Palette.White, 2, .5f);
    }

    /// <summary>The reels curve away at the top and at the foot.</summary>
    private static void Glass(Brush brush)
    {
        // Only the two veils are painted, so symbols beneath stay visible between them.
        brush.Veil(0, 0, ReelsWidth, 70, Palette.Plum, .55f, 0);
        brush.Veil(0, ReelsHeight - 70, ReelsWidth, 70, Palette.Plum, 0, .55f);
    }

    private static void LitBulb(Brush brush, float x, float y)
    {
        // The glow's radius is half the 56 of the bulb sprite, so it fades out right at the edge.
        brush.Glow(x, y, 28, Palette.Lamp, 1);
        brush.Disc(x, y, 12, Palette.Butter);
        brush.Disc(x, y, 8, Palette.White);
    }

    private static void Lever(Brush brush)
    {
        // The shaft starts at 50, behind the knob that reaches down to 68, so it has to be drawn
        // first.
        brush.Block(26, 50, 20, 150, 8, Palette.Ink);
        brush.Block(29, 50, 14, 147, 6, Palette.Steel, Palette.Iron);
        brush.Block(31, 60, 4, 125, 2, Palette.White, .6f);
        brush.Disc(36, 35, 33, Palette.Ink);
        brush.Block(7, 6, 58, 58, 29, Palette.BrassShine, Palette.Dark(Palette.Honey, .15f));
        brush.Disc(26, 23, 8, Palette.White, .75f);
    }

    /// <summary>White; the widget colours it.</summary>
    private static void PayLine(Brush brush, float leftY, float rightY)
    {
        // Both ends are set in by 6, the radius of their dots, which keeps the dots whole. The
        // sloping sprites leave the same 6 above and below.
        brush.Segment(6, leftY, ReelsWidth - 6, rightY, Palette.White, 5, .6f);
        brush.Disc(6, leftY, 6, Palette.White);
        brush.Disc(ReelsWidth - 6, rightY, 6, Palette.White);
    }

    private static void SlotsPoster(Brush brush)
    {
        const float scale = .52f, middle = PosterWidth / 2f;
        using (Poster(brush, SlotsPosterHeight, 0xB04C8C, Palette.Dark(Velvet, .3f)))
        {
            brush.Rays(middle, 270, 420, Palette.Lamp, .8f, 16);
            brush.Glow(middle, 270, 280, Palette.Butter, .6f);
            // Puts the machine's centre line on the poster's: a Middle of 340 scaled by .52 is
            // 176.8, so painting starts at 298 - 176.8 = 121.2.
            using (brush.At(middle - Middle * scale, 22, scale)) WinningMachine(brush);
            (float X, float Y, float Size)[] medals = [(24, 60, 62), (52, 170, 50), (16, 256, 44), (500, 44, 56), (526, 150, 48), (496, 236, 62)];
            foreach ((float x, float y, float size) in medals) IconPictures.Draw(brush, "medal", SKRect.Create(x, y, size, size));
            // The counter hides the foot of the body, which ends near 468, so the machine needs no
            // Deck here. What runs past the frame is cut off by the clip of Poster.
            brush.Block(0, 452, PosterWidth, 110, 0, Palette.Dark(Palette.Teal, .2f), Palette.Dark(Palette.Teal, .55f));
            brush.Segment(0, 452, PosterWidth, 452, Palette.Ink, 4);
            new Doll { Hat = Headwear.Cap, HatColor = Palette.Leaf, Cloth = Palette.Sky, FrontArm = 140, Holds = "clover" }.Draw(brush, 66, 490, 150);
            new Doll { Hat = Headwear.Pointed, Cloth = Palette.Violet, FrontArm = 120, Holds = "medal" }.Draw(brush, 532, 490, 150, looksLeft: true);
        }
    }

    private static void WinningMachine(Brush brush)
    {
        Head(brush);
        Body(brush);
        // Bulbs within 60 of the middle stay dark, because Head has already drawn the star there
        // and a lit bulb would cover it.
        for (int i = 0; i < BulbCount; i++)
            if (MathF.Abs(BulbPlace(i).X - Middle) > 60) LitBulb(brush, BulbPlace(i).X, BulbPlace(i).Y);
        for (int i = -2; i <= 2; i++) brush.Star(Middle + i * 72, 253, 22, StarYellow);
        // One array for each reel, read from top to bottom; the sevens at index 1 make the winning
        // middle row.
        string[][] reels = [["cherry", "seven", "bell"], ["crown", "seven", "clover"], ["bell", "seven", "cherry"]];
        for (int reel = 0; reel < reels.Length; reel++)
            for (int row = 0; row < reels[reel].Length; row++)
                IconPictures.Draw(brush, reels[reel][row], SKRect.Create(ReelsLeft + reel * ReelPitch + 19, ReelsTop + row * RowPitch + 6, 118, 118));
        // After the symbols, so that the veils darken them too.
        using (brush.At(ReelsLeft, ReelsTop)) Glass(brush);
        // The lever sprite is 72 by 200, so 36 and 200 bring the foot of its shaft to the middle
        // of the slit.
        using (brush.At(Middle + LeverX - 36, ReelsMiddle - 200)) Lever(brush);
    }

    /// <summary>A wheel that sleeps under a dust sheet.</summary>
    private static void RoulettePoster(Brush brush)
    {
        const float x = PosterWidth / 2f, y = 136, radius = 98;
        const int pockets = 16;
        using Brush.Scope _ = Poster(brush, RoulettePosterHeight, Palette.Dusk, Palette.Night);
        brush.Glow(x, y, 220, Palette.Mauve, .6f);
        brush.Block(0, 232, PosterWidth, 90, 0, Palette.Plum, Palette.Ink);
        brush.Disc(x, y, radius + 14, Palette.Ink);
        brush.Disc(x, y, radius + 10, Palette.Dark(Palette.Oak, .2f));
        // Each pocket is a triangle from the centre whose second edge is the next one's first. The
        // count must stay even, or the first and last would meet in the same colour.
        for (int i = 0; i < pockets; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / pockets);
            (float nextSin, float nextCos) = MathF.SinCos((i + 1) * MathF.Tau / pockets);
            using SKPath pocket = Shapes.Of($"M{x} {y}l{cos * radius} {sin * radius}L{x + nextCos * radius} {y + nextSin * radius}Z");
            brush.Shape(pocket, i % 2 == 0 ? Palette.Dark(Lacquer, .25f) : Palette.Ink);
        }

        // Covers the points of the pockets where they meet.
        brush.Disc(x, y, 52, Palette.BrassDark);
        brush.Stud(x, y, 20);
        using SKPath sheet = Shapes.Svg("M228 44Q298 -4 376 44Q428 100 440 246Q410 232 392 250Q366 228 340 240Q330 130 206 92Q210 62 228 44Z");
        // Laid over the finished wheel, and so after all its parts.
        brush.Shape(sheet, 0xD9CFE0, Palette.Mauve, 4);
        using SKPath folds = Shapes.Svg("M300 50Q370 110 376 214M350 56Q404 120 412 212");
        brush.Trace(folds, Palette.Plum, 3, .35f);
        IconPictures.Draw(brush, "web", SKRect.Create(6, 6, 96, 96));
        IconPictures.Draw(brush, "sleep", SKRect.Create(420, 34, 64, 64));
        IconPictures.Draw(brush, "broom", SKRect.Create(84, 148, 104, 104));
    }

    /// <summary>A brass frame; what is painted next stays inside it.</summary>
    private static Brush.Scope Poster(Brush brush, int height, uint top, uint bottom)
    {
        // From the outside in: 3 of ink, 6 of brass, 3 of ink, and the picture from 12 on.
        BrassFrame(brush, 0, 0, PosterWidth, height, 26);
        brush.Block(9, 9, PosterWidth - 18, height - 18, 18, Palette.Ink);
        brush.Block(12, 12, PosterWidth - 24, height - 24, 15, top, bottom);
        // The caller has to dispose this, or the clip stays on the canvas for whatever is painted
        // next.
        return brush.Inside(12, 12, PosterWidth - 24, height - 24, 15);
    }
}
