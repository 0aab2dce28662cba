/*
 * Paints card backs and faces, the cloth beneath them and square shop pictures onto the caller's
 * brush. Back and Face start with Blank, which lays the nested frame, and then decorate the panel
 * within it. Fan draws Back again at a small scale, so a change to the back also alters that shop
 * picture. Later strokes cover earlier ones, so the order inside each method matters.
 */
using Quillmoor.Art.Title;

namespace Quillmoor.Art.Pictures;

/// <summary>The cards of a draw, and the pictures of what the shop sells.</summary>
internal static class Cards
{
    public const int Width = 264, Height = 348, WaresSize = 112;
    private const int Corner = 28, Rim = 6, Border = 18;

    public static void Back(Brush brush, bool isHonor)
    {
        const float x = Width / 2f, y = Height / 2f;
        uint color = isHonor ? 0xC94B63 : Palette.Violet;
        Blank(brush, Palette.Brass, Palette.Dark(color, .1f), Palette.Dark(color, .5f));
        using (brush.Inside(Border, Border, Width - Border * 2, Height - Border * 2, Corner / 2f)) brush.Rays(x, y, 220, Palette.Butter, .4f, 16);
        brush.Disc(x, y, 78, Palette.Ink);
        brush.Disc(x, y, 73, Palette.Lamp);
        brush.Disc(x, y, 63, Palette.Dusk);
        IconPictures.Draw(brush, isHonor ? "crown" : "star", SKRect.Create(x - 48, y - 52, 96, 96));
        foreach (float left in (float[])[52, Width - 52])
            foreach (float top in (float[])[54, Height - 54])
                brush.Star(left, top, 15, Palette.Lamp);
    }

    /// <summary>With room for an icon above and a name below.</summary>
    public static void Face(Brush brush, int rarity)
    {
        const int plateTop = 244;
        // Takes 0 to 5. Nothing clamps it, so another value throws here, before anything is
        // painted.
        uint color = Palette.Rarity[rarity];
        Blank(brush, color, Palette.Light(color, .75f), Palette.Light(color, .3f));
        using (brush.Inside(Border, Border, Width - Border * 2, Height - Border * 2, Corner / 2f))
        {
            if (rarity >= 3) brush.Rays(Width / 2f, 130, 240, Palette.White, .9f, 14);
            // Runs past the panel and leaves the trimming to the clip: of its 104 units the lowest
            // 18 are cut off, which leaves 86 for the name.
            brush.Block(0, plateTop, Width, Height - plateTop, 0, Palette.Paper, Palette.Parch);
            brush.Segment(0, plateTop, Width, plateTop, Palette.Dark(color), 4);
        }

        if (rarity < 4) return;
        // The studs are centred on the panel's corners, so they must wait until the clip has
        // ended.
        foreach (float left in (float[])[Border, Width - Border])
            foreach (float top in (float[])[Border, Height - Border])
                brush.Stud(left, top, 10);
    }

    /// <summary>The cloth on which cards are dealt.</summary>
    public static void Cloth(Brush brush, int size)
    {
        brush.Block(0, 0, size, size, 24, Palette.Ink);
        brush.Block(3, 3, size - 6, size - 6, 21, 0x43398A, 0x2E2866);
        brush.Line(10, 10, size - 20, size - 20, 15, Palette.Brass, 2, .8f);
    }

    /// <summary>A fan of cards behind what may be drawn.</summary>
    public static void Fan(Brush brush, int count, string prize)
    {
        const float middle = WaresSize / 2f;
        brush.Rays(middle, middle, middle, Palette.Lamp, .9f);
        // Neighbours stand 10 degrees apart, evenly about the upright: three cards get -10, 0 and
        // 10. A single one would come out at 0 and is tilted by -10 instead.
        for (int i = 0; i < count; i++)
        {
            using Brush.Scope turned = brush.At(middle, 96, scale: .18f, degrees: count == 1 ? -10 : (i - (count - 1) / 2f) * 10);
            // In the card's own units: its foot ends .3 of its height above the pivot, so the
            // cards spread from a point below them.
            brush.Canvas.Translate(-Width / 2f, -Height * 1.3f);
            Back(brush, isHonor: false);
        }

        if (prize == "hero")
            new Doll { Hat = Headwear.Helm, HatColor = Palette.Sky, FrontArm = 120, Holds = "sword", HoldSize = 30 }.Draw(brush, 66, 108, 66);
        else IconPictures.Draw(brush, prize, SKRect.Create(42, 46, 62, 62));
    }

    /// <param name="icons">The chief thing, and those at its left and right foot.</param>
    public static void Wares(Brush brush, string[] icons)
    {
        const float middle = WaresSize / 2f;
        brush.Rays(middle, middle, middle, Palette.Lamp, .9f);
        // Goes first because the lower two, from 62 down, overlap its foot at 86.
        IconPictures.Draw(brush, icons[0], SKRect.Create(18, 10, 76, 76));
        IconPictures.Draw(brush, icons[1], SKRect.Create(8, 62, 42, 42));
        IconPictures.Draw(brush, icons[2], SKRect.Create(62, 62, 42, 42));
    }

    private static void Blank(Brush brush, uint edge, uint top, uint bottom)
    {
        brush.Block(0, 0, Width, Height, Corner, Palette.Ink);
        // The radius shrinks with the inset, 28 - 6 = 22, which keeps the ink equally wide around
        // the corners.
        brush.Block(Rim, Rim, Width - Rim * 2, Height - Rim * 2, Corner - Rim, Palette.Light(edge), Palette.Dark(edge, .12f));
        brush.Block(Border - 3, Border - 3, Width - Border * 2 + 6, Height - Border * 2 + 6, Corner / 2f + 3, Palette.Dark(edge, .6f));
        brush.Block(Border, Border, Width - Border * 2, Height - Border * 2, Corner / 2f, top, bottom);
    }
}
