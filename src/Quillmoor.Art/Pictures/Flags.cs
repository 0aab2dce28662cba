/*
 * Paints a small flag picture for a country code. Paint lays down a dark border, clips to the
 * rounded cloth, lets Cloth fill it, and then puts folds and a light rim over the result. Cloth
 * chooses the design by code and builds it from stripes and small shapes, with later shapes
 * covering earlier ones. The helpers may draw a little past the cloth, because the clip in Paint
 * cuts it off.
 */
namespace Quillmoor.Art.Pictures;

/// <summary>Flags of guilds: cloth of 96 by 72 with soft folds, small enough that only the main shapes count.</summary>
internal static class Flags
{
    public const int Width = 96, Height = 72;
    /// <summary>
    /// The cloth is centred in the picture: 5 + 86 + 5 is 96 and 7 + 58 + 7 is 72, so its middle is
    /// at 48, 36. Many designs below use these numbers directly and don't follow a change here.
    /// </summary>
    private const float Left = 5;
    private const float Top = 7;
    private const float Wide = 86;
    private const float High = 58;
    private const uint Red = 0xE4524E;
    private const uint Blue = 0x3F66BE;
    private const uint Pale = 0x74BCEB;
    private const uint Yellow = 0xFFD04E;
    private const uint Green = 0x4FA662;
    private const uint White = 0xFFF8EC;

    /// <summary>
    /// Paint expects the bare code, such as "br". A name with the prefix would match no case in
    /// Cloth and get the default design.
    /// </summary>
    public static IEnumerable<string> Names =>
        "int kr ar br ca cl co ec id jp ph py sg us uy".Split(' ').Select(country => "ui_countryflag_" + country);

    public static void Paint(Brush brush, string country)
    {
        // The border stands out by 3 on each side, and its corner radius of 12 is the cloth's 9
        // plus the same 3.
        brush.Block(Left - 3, Top - 3, Wide + 6, High + 6, 12, Palette.Ink);
        using (brush.Inside(Left, Top, Wide, High, 9))
        {
            Cloth(brush, country);
            // Three bands start at x 8, 40 and 72, light, dark, light. Each is 12 wide and bows 6
            // to the right at half height, since a quadratic curve goes half way to its control
            // point.
            for (int fold = 0; fold < 3; fold++)
            {
                int x = 8 + fold * 32;
                using SKPath wave = Shapes.Of($"M{x} 0Q{x + 12} 36 {x} 72L{x + 12} 72Q{x + 24} 36 {x + 12} 0Z");
                brush.Shape(wave, fold % 2 == 0 ? Palette.White : Palette.Plum, .14f);
            }
        }

        brush.Line(Left, Top, Wide, High, 9, Palette.White, 2, .35f);
    }

    private static void Cloth(Brush brush, string country)
    {
        SKRect middle = SKRect.Create(33, 21, 30, 30);
        switch (country)
        {
            case "ar":
                Rows(brush, Pale, White, Pale);
                Sun(brush, 48, 36, 10);
                break;
            case "br":
                Rows(brush, Green);
                Fill(brush, Yellow, "M48 12L84 36L48 60L12 36Z");
                brush.Disc(48, 36, 12, Blue);
                Fill(brush, White, "M36 34Q48 28 60 40L59 43Q48 33 36 38Z");
                break;
            case "ca":
                // White is given twice to make the middle column double: four columns of 21.5
                // leave white from 26.5 to 69.5.
                Columns(brush, Red, White, White, Red);
                IconPictures.DrawShadow(brush, "maple", middle, Red, 1);
                break;
            case "cl":
                Rows(brush, White, Red);
                // Two rows are 29 high each, so this square fills the height of the upper one, and
                // the star sits at its middle: 5 + 14.5 and 7 + 14.5.
                brush.Block(Left, Top, 29, 29, 0, Blue);
                Star(brush, 19.5f, 21.5f, 9, White);
                break;
            case "co":
                // Yellow is given twice, so it takes the upper half and the other two a quarter
                // each.
                Rows(brush, Yellow, Yellow, Blue, Red);
                break;
            case "ec":
                Rows(brush, Yellow, Yellow, Blue, Red);
                brush.Disc(48, 36, 11, 0xB87A4A);
                brush.Disc(48, 36, 8, Pale);
                break;
            case "id":
                Rows(brush, Red, White);
                break;
            case "jp":
                Rows(brush, White);
                brush.Disc(48, 36, 16, Red);
                break;
            case "kr":
                Rows(brush, White);
                brush.Disc(48, 36, 15, Blue);
                Fill(brush, Red, "M33 36Q33 21 48 21Q63 21 63 36Q61 44 55 43Q48 42 48 36Q48 29 41 29Q35 30 33 36Z");
                // The turn depends on whether both comparisons agree, so opposite corners match:
                // (20, 20) and (76, 52) get -34, the other two 34.
                foreach (int x in (int[])[20, 76])
                    foreach (int y in (int[])[20, 52]) Bars(brush, x, y, x == 20 == (y == 20) ? -34 : 34);
                break;
            case "ph":
                Rows(brush, Blue, Red);
                Fill(brush, White, "M5 7L50 36L5 65Z");
                Sun(brush, 20, 36, 8);
                break;
            case "py":
                Rows(brush, Red, White, Blue);
                brush.Disc(48, 36, 7.5f, Green);
                Star(brush, 48, 36, 5, Yellow);
                break;
            case "sg":
                Rows(brush, Red, White);
                brush.Disc(24, 21.5f, 10, White);
                // Covers the white disc from x 19.5 on and leaves a crescent from 14 to 19.5. The
                // stars must follow, because they lie partly on this red disc.
                brush.Disc(28.5f, 21.5f, 9, Red);
                for (int i = 0; i < 5; i++)
                {
                    SKPoint at = Shapes.At(35, 21.5f, 6, i * MathF.Tau / 5);
                    Star(brush, at.X, at.Y, 2.6f, White);
                }

                break;
            case "us":
                Rows(brush, Red, White, Red, White, Red, White, Red);
                // Four of the seven stripes are about 33.1 high together, so the corner field ends
                // at the edge of a stripe.
                brush.Block(Left, Top, 40, 33, 0, Blue);
                // Three columns by three rows: for i = 5 the column is 2 and the row 1, which
                // gives x 38 and y 23.5.
                for (int i = 0; i < 9; i++) Star(brush, 12 + i % 3 * 13, 13.5f + i / 3 * 10, 4, White);
                break;
            case "uy":
                Rows(brush, White, Pale, White, Pale, White, Pale, White);
                brush.Block(Left, Top, 34, 33, 0, White);
                Sun(brush, 22, 23, 9);
                break;
            case "int":
                Rows(brush, Palette.Violet);
                IconPictures.Draw(brush, "globe", SKRect.Create(24, 12, 48, 48));
                break;
            // A code without a design gets one from dice made from the code itself. The star's
            // radius of 9 fits into the white middle stripe, which is about 19.3 high.
            default:
                Dice dice = new(country);
                Rows(brush, dice.Pick(Palette.Cloth), White, dice.Pick(Palette.Cloth));
                Star(brush, 48, 36, 9, dice.Pick(Palette.Cloth));
                break;
        }
    }

    private static void Rows(Brush brush, params ReadOnlySpan<uint> colors)
    {
        float high = High / colors.Length;
        // Each stripe is half a unit too high, so that no seam shows between neighbours; the next
        // stripe covers the excess. Three colours start at y 7, 26.3 and 45.7. With no colours
        // nothing is painted.
        for (int i = 0; i < colors.Length; i++) brush.Block(Left, Top + i * high, Wide, high + .5f, 0, colors[i]);
    }

    private static void Columns(Brush brush, params ReadOnlySpan<uint> colors)
    {
        float wide = Wide / colors.Length;
        for (int i = 0; i < colors.Length; i++) brush.Block(Left + i * wide, Top, wide + .5f, High, 0, colors[i]);
    }

    private static void Fill(Brush brush, uint color, string svg)
    {
        using SKPath path = Shapes.Svg(svg);
        brush.Shape(path, color);
    }

    private static void Star(Brush brush, float x, float y, float radius, uint color)
    {
        using SKPath star = Shapes.Star(x, y, radius, .42f);
        brush.Shape(star, color);
    }

    private static void Sun(Brush brush, float x, float y, float radius)
    {
        using SKPath rays = Shapes.Star(x, y, radius, .6f, 10);
        brush.Shape(rays, 0xF2A93C);
        brush.Disc(x, y, radius * .55f, Yellow);
    }

    private static void Bars(Brush brush, float x, float y, float turn)
    {
        using (brush.At(x, y, degrees: 90 + turn))
        {
            // The bars are laid around the origin, at -5.9, -1.5 and 2.9 with a height of 3, so
            // the turn set above spins them about their own middle.
            for (int i = -1; i <= 1; i++) brush.Block(-6, i * 4.4f - 1.5f, 12, 3, 0, Palette.Ink);
        }
    }
}
