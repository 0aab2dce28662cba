/*
 * Paints the single pieces of the kit, each in layers from back to front, so the order of the
 * brush calls decides what covers what. The Parts table names most of these methods as painters
 * and gives the size and the cuts; the coordinates here are laid out for exactly those numbers, so
 * a change to one side needs the other. Several shapes run beyond the sprite on purpose, which
 * cuts off corners or edges that must not show. Ground is also used by GameSprites, to give glows
 * the colours of the slots.
 */
namespace Quillmoor.Art.Interface;

public static partial class KitSprites
{
    /// <summary>The grain lies in the edges that keep their size, so that it stays fine on tall windows.</summary>
    private static void Board(Brush brush)
    {
        brush.Block(0, 0, 240, 240, 32, Palette.Ink);
        brush.Block(3, 3, 234, 234, 29, Palette.Maple, Palette.Oak);
        // The grain and the lines are straight-edged, so they are clipped to the rounded board and
        // the ink line around it stays whole.
        using (brush.Inside(3, 3, 234, 234, 29))
        {
            brush.Grain(3, 2, 234, 44);
            brush.Grain(3, 196, 234, 42);
            // These lie within the 44 units at the sides and run along the stretch between the two
            // bands of grain. When the board grows taller they only get longer.
            foreach (float x in (float[])[9, 15, 225, 232]) brush.Segment(x, 50, x, 190, Palette.Walnut, 2, .14f);
        }

        brush.Line(4, 4, 232, 232, 28, 0xFFE2B0, 2.5f, .55f);
    }

    private static void Weave(Brush brush)
    {
        // The second diamond is half a tile further in both directions, 18 of 36 and 36 of 72, so
        // the repeated tile shows staggered rows. Both keep clear of the tile's edges, so no seam
        // cuts them.
        foreach (SKPoint at in (SKPoint[])[new(10, 10), new(28, 46)])
        {
            using SKPath diamond = Shapes.Polygon(at.X, at.Y, 6, 4);
            brush.Shape(diamond, 0xD9A868, .12f);
        }
    }

    private static void Ribbon(Brush brush, float width, uint color)
    {
        // One tail is drawn twice, the second time mirrored at the ribbon's width. The tails come
        // first because the cloth covers their inner ends, from 31 to 70.
        foreach (bool right in (bool[])[false, true])
        {
            using Brush.Scope _ = brush.Mirrored(right ? width : 0);
            using SKPath tail = Shapes.Svg("M3 24L70 24L70 86L3 86L20 56Z");
            brush.Shape(tail, Palette.Dark(color, .2f), Palette.Dark(color, .38f), 3);
        }

        // For a width of 360 the cloth runs from 31 to 329 and bends at 44 and 316. The bends meet
        // the cuts of 44 in Parts, so the ends keep their shape when the ribbon is stretched.
        float start = 31, end = width - 31, middle = width / 2;
        float bend = width - 44;
        using SKPath cloth = Shapes.Of($"M{start} 13L44 12Q{middle} 0 {bend} 12L{end} 13L{end} 75L{bend} 74Q{middle} 62 44 74L{start} 75Z");
        brush.Shape(cloth, Palette.Light(color, .18f), Palette.Dark(color, .08f), 3);
        // The seams follow the cloth's curve, 7 units inside its upper edge at 12 and its lower
        // one at 74.
        foreach (int y in (int[])[19, 67])
        {
            using SKPath seam = Shapes.Of($"M{start + 6} {y + 1}L44 {y}Q{middle} {y - 12} {bend} {y}L{end - 6} {y + 1}");
            brush.Stitches(seam, 0xFFE3B0, 2, .75f);
        }
    }

    /// <summary>The foot is open, so that the tab grows out of the sheet below it.</summary>
    private static void Tab(Brush brush, float height, uint top, uint bottom, float shine)
    {
        // The 30 extra units put the lower round corners below the sprite, where they are cut off.
        // That leaves straight sides down to the foot.
        brush.Block(0, 0, 80, height + 30, 19, Brush.WoodEdge);
        brush.Block(3, 3, 74, height + 30, 16, top, bottom);
        brush.Line(4, 4, 72, height + 30, 15, Palette.White, 2, shine);
    }

    /// <summary>Stays pressed, and lit as by a lamp.</summary>
    private static void Choice(Brush brush)
    {
        // Has the size of the plain "choice", so switching between them moves nothing. There is no
        // "choice-on-pressed" in the kit, and PaintIfAny returns null for it.
        brush.Enamel(0, 0, 96, 70, 22, Palette.Mix(Palette.Butter, Palette.Lamp, .5f), pressed: true);
        brush.Line(4.5f, 9.5f, 87, 55, 18, Palette.Brass, 4);
    }

    private static void ButtonBar(Brush brush)
    {
        // Starts 20 units above the sprite, so the upper corners are cut off and only the lower
        // ones, which end at 98, look round.
        brush.Block(0, -20, 48, 118, 15, 0xF3D6A4, 0xE9C48C);
        brush.Block(0, 0, 48, 3, 0, 0xC98F5E);
    }

    private static void Trough(Brush brush)
    {
        brush.Block(0, 0, 40, 20, 10, Palette.Ink);
        brush.Block(3, 3, 34, 14, 7, 0x4A2E52, 0x6A4A6E);
    }

    private static void Fill(Brush brush)
    {
        // As tall as the trough's hollow: 20 less an ink line of 3 above and below is 14.
        brush.Block(0, 0, 40, 14, 7, 0xF4F0F2, 0xD8C8D6);
        brush.Block(4, 2, 32, 4, 2, Palette.White);
    }

    private static void Track(Brush brush)
    {
        brush.Block(0, 0, 16, 48, 8, Brush.WoodEdge, .8f);
        brush.Block(2, 2, 12, 44, 6, 0xB98358, 0xC9946A);
    }

    private static void Thumb(Brush brush)
    {
        brush.Block(0, 0, 20, 56, 10, Palette.Ink);
        brush.Block(3, 3, 14, 50, 7, 0xFFDF8C, 0xDE972F);
        brush.Block(5, 6, 4, 44, 2, Palette.White, .45f);
        // The grips lie within the 20 units that keep their size at each end, the upper pair
        // ending at 17.4 and the lower one starting at 39. A longer thumb doesn't stretch them.
        foreach (float y in (float[])[10, 15, 39, 44]) brush.Block(6, y, 8, 2.4f, 1.2f, 0x9A5A24);
    }

    private static void Badge(Brush brush)
    {
        // The radius is half the height, which makes a circle. With 16 units kept on each side
        // only the 2 in the middle stretch, and a wide badge becomes a pill.
        brush.Block(0, 0, 34, 34, 17, Palette.Ink);
        brush.Block(3, 3, 28, 28, 14, 0xFF8A78, 0xF0433F);
        brush.Block(8, 5, 18, 8, 4, Palette.White, .4f);
    }

    private static void Notice(Brush brush)
    {
        brush.Wood(0, 0, 160, 80, 22);
        brush.Sheet(8, 8, 144, 64, 16);
    }

    private static void Field(Brush brush)
    {
        brush.Block(0, 0, 64, 54, 15, 0x9A6240);
        brush.Block(2, 2, 60, 50, 13, 0xF0D3A0, 0xFFF6E2);
        // Sits 3 units below the darker layer's top but only 2 above its foot, so the field looks
        // sunken.
        brush.Block(4, 5, 56, 45, 11, 0xFFF9EC);
    }

    /// <summary>Common things lie on warm straw instead of their plain frame's colour.</summary>
    internal static uint Ground(int rarity) => rarity <= 0 ? 0xDDB88A : Palette.Rarity[rarity];

    private static void Slot(Brush brush, int rarity)
    {
        // The field lies under the frame, which is drawn over its edge. Here rarity must be a
        // valid index; the grey -1 that Ground accepts would fail on the next line.
        brush.Field(128, Ground(rarity), rarity >= 3);
        brush.Frame(128, Palette.Rarity[rarity], rarity >= 4);
    }

    private static void EmptySlot(Brush brush)
    {
        brush.Block(0, 0, 104, 104, 19, 0xC08A5C);
        brush.Block(3, 3, 98, 98, 16, 0xE3BE8C, 0xF3D9AC);
        // The shadow strip has square corners, so it is clipped to the slot's round ones.
        using (brush.Inside(3, 3, 98, 98, 16)) brush.Block(3, 0, 98, 12, 0, 0xB9804E, .25f);
        using SKPath seam = Shapes.Block(14, 14, 76, 76, 10);
        brush.Stitches(seam, 0xB9804E, 2.5f, .55f);
    }

    private static void ClosedSlot(Brush brush)
    {
        brush.Block(0, 0, 104, 104, 19, 0x7A5A74);
        brush.Block(3, 3, 98, 98, 16, 0xA78CA2, 0xC2A9BA);
        using (brush.Inside(3, 3, 98, 98, 16)) brush.Block(3, 0, 98, 12, 0, 0x5A3157, .25f);
        const uint iron = 0x8A6C86;
        using SKPath shackle = Shapes.Svg("M41 50V40A11 11 0 0 1 63 40V50");
        // The shackle's ends reach down to 50, and the lock's body, drawn next from 47, hides
        // them.
        brush.Trace(shackle, iron, 6.5f);
        brush.Block(33, 47, 38, 28, 7, iron);
        brush.Disc(52, 59, 4, 0xB8A0B2);
        brush.Block(50, 59, 4, 9, 2, 0xB8A0B2);
    }

    /// <summary>Softly from a clear middle to the edges of the screen.</summary>
    private static void Rim(Brush brush)
    {
        // Clear up to half the radius, faint at .72 and full at 1. The scale narrows 184 to about
        // 121 across: the side edges lie at about .74, the top and foot at .87, and the corners
        // beyond 1, where Clamp keeps them white.
        SKColor[] colors = [SKColors.Transparent, SKColors.White.WithAlpha(70), SKColors.White];
        using SKShader shader = SKShader.CreateRadialGradient(
            new(90, 160), 184, colors, [.5f, .72f, 1], SKShaderTileMode.Clamp, SKMatrix.CreateScale(.66f, 1, 90, 160));
        using SKPaint paint = new() { Shader = shader };
        brush.Canvas.DrawRect(0, 0, 180, 320, paint);
    }

    /// <summary>A band of light that sweeps over what shines. The middle half is clear, where the gleam rests between two runs.</summary>
    private static void Glint(Brush brush)
    {
        for (int i = 0; i < 2; i++)
        {
            using SKPath band = Shapes.Svg("M0 34L128 -62L128 -34L0 62Z");
            brush.Shape(band, Palette.White, .55f);
            using SKPath line = Shapes.Svg("M0 22L128 -74L128 -68L0 28Z");
            brush.Shape(line, Palette.White, .45f);
            // 256 is the sprite's height, so the second copy shows at the foot the part of the
            // band that the first loses above the top. The sweep therefore closes without a jump.
            brush.Canvas.Translate(0, 256);
        }
    }

    private static void Chosen(Brush brush)
    {
        // Wide ink first and narrower gold over it, so ink is left along both sides. Nothing fills
        // the middle, and the slot below stays visible.
        brush.Line(0, 0, 64, 64, 26, Palette.Ink, 10);
        brush.Line(2, 2, 60, 60, 24, 0xFFE068, 6);
        brush.Line(3, 3, 58, 58, 23, Palette.White, 1.5f, .7f);
    }

    private static void Band(Brush brush, uint color)
    {
        brush.Block(0, 0, 32, 24, 0, Palette.Light(color, .12f), Palette.Dark(color, .1f));
        brush.Block(0, 0, 32, 2, 0, Palette.Dark(color, .5f), .55f);
        brush.Block(0, 3, 32, 1.5f, 0, Palette.White, .3f);
    }

    private static void Purse(Brush brush)
    {
        brush.Block(0, 0, 80, 40, 20, Palette.Ink);
        brush.Block(3, 3, 74, 34, 17, 0x3E2448, 0x5C3C62);
        brush.Line(4, 4, 72, 32, 16, 0xFFE2B0, 1.5f, .35f);
    }

    /// <summary>Pointed at both ends.</summary>
    private static void NamePlate(Brush brush)
    {
        using SKPath plate = Shapes.Svg("M18 3L62 3L77 18L62 33L18 33L3 18Z"), inlay = Shapes.Svg("M19.5 7L60.5 7L71.5 18L60.5 29L19.5 29L8.5 18Z");
        brush.Shape(plate, Palette.Honey, Palette.Brass, 3);
        brush.Shape(inlay, 0x5C3C62, 0x3E2448, 0);
    }

    private static void Bubble(Brush brush)
    {
        using SKPath all = Shapes.Svg("M18 3L46 3Q61 3 61 18L61 30Q61 45 46 45L18 45Q3 45 3 30L3 18Q3 3 18 3Z");
        brush.Shape(all, Palette.White, Palette.Paper, 3);
    }

    /// <summary>Hangs from the middle of a bubble's last line, and opens the bubble's edge where it crosses that.</summary>
    private static void BubbleTail(Brush brush)
    {
        using SKPath tip = Shapes.Svg("M5 22L19 22L12 33Z");
        brush.Shape(tip, Palette.Paper, Palette.Paper, 3);
        // Both patches must come after the tip: this one covers the bubble's ink line, the next
        // the tip's own upper line at 22.
        brush.Block(1, 16, 22, 5, 0, Palette.Paper);
        brush.Block(6, 20, 12, 3, 0, Palette.Paper);
    }

    /// <summary>
    /// The shadow's thing is the 48 units in the middle, which leaves 24 on each side for the soft
    /// edge.
    /// </summary>
    private static void Shade(Brush brush) => brush.Shadow(24, 24, 48, 48, 18, 9);
}
