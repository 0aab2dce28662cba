/*
 * Paints distant scenery without outlines: a banded sky with stars, a moon, clouds, and rows of
 * hills with firs. Nothing is kept between calls; chance comes from a Dice made from the seed, so
 * the same seed and arguments give the same result. Hills makes a crest curve, plants firs along
 * it and hands that curve to Land, which fills the ground over their feet. Callers paint from back
 * to front, since later calls cover earlier ones.
 */
namespace Quillmoor.Art.Title;

/// <summary>Colours of a landscape: the sky from top to horizon, then hills from far to near.</summary>
internal sealed record LandscapeColors(uint[] Sky, uint[] Hills, uint Cloud, float Stars)
{
    public static readonly LandscapeColors Evening =
        new([0x171A40, 0x2E2E6C, 0x5C4694, 0xB0628F, 0xF0997C, 0xFFD396], [0x7B5C9E, 0x584A8C, 0x3E4476, 0x33405F], 0x9C6FA6, 1);

    public static readonly LandscapeColors Night =
        new([0x12153A, 0x1F2354, 0x2F3472, 0x4C4A8E, 0x6E5C9E], [0x3F4080, 0x30356C, 0x262C58, 0x20274A], 0x4A4A88, 1);

    public static readonly LandscapeColors Day =
        new([0x3D86D8, 0x6DB4EC, 0xA9DCF5, 0xF3F1D8, 0xFFE6B8], [0x9DB4DE, 0x86BFAE, 0x78B56C, 0x5E9C5A], 0xFFFFFF, 0);
}

/// <summary>Skies and hills without ink lines: what lies far away.</summary>
internal static class Landscape
{
    public static void Sky(Brush brush, float width, float horizon, LandscapeColors colors, string seed = "sky")
    {
        // Each pair of neighbouring colours fills one band, so six colours over a horizon of 900
        // give five bands of 180.
        for (int i = 0; i + 1 < colors.Sky.Length; i++)
        {
            float from = horizon * i / (colors.Sky.Length - 1), to = horizon * (i + 1) / (colors.Sky.Length - 1);
            brush.Block(0, from, width, to - from + 1, 0, colors.Sky[i], colors.Sky[i + 1]);
        }

        Dice dice = new(seed);
        for (int i = 0; i < 130 * colors.Stars; i++)
        {
            float x = dice.Roll(0, width), y = dice.Roll(0, horizon * .68f), size = dice.Roll(.8f, 2.2f);
            // Stars fade towards the horizon: at the lowest y, .68 of the way down, the factor is
            // .32, which leaves an alpha of at most about .3.
            float alpha = dice.Roll(.35f, .95f) * (1 - y / horizon);
            if (dice.OneIn(11)) Twinkle(brush, x, y, size * 4, alpha);
            else brush.Disc(x, y, size, Palette.Butter, alpha);
        }
    }

    public static void Moon(Brush brush, float x, float y, float radius)
    {
        brush.Glow(x, y, radius * 3.2f, Palette.Butter, .42f);
        brush.Disc(x, y, radius, 0xFFF1C4);
        using (brush.Inside(x - radius, y - radius, radius * 2, radius * 2, radius))
        {
            brush.Disc(x + radius * .3f, y + radius * .35f, radius * 1.05f, 0xF6D9A0, .5f);
            brush.Disc(x - radius * .1f, y - radius * .05f, radius * .96f, 0xFFF4D2);
        }

        (float, float, float)[] craters = [(.35f, -.3f, .16f), (-.3f, .35f, .2f), (.3f, .42f, .1f), (-.45f, -.2f, .09f)];
        foreach ((float dx, float dy, float r) in craters) brush.Disc(x + dx * radius, y + dy * radius, r * radius, 0xF2D79C, .7f);
    }

    /// <summary>A flat-footed cloud; <paramref name="x"/> is its middle, <paramref name="y"/> its foot.</summary>
    public static void Cloud(Brush brush, float x, float y, float width, uint color, float alpha, string seed)
    {
        Dice dice = new(seed);
        using SKPathBuilder parts = new();
        // The foot and the puffs go into one path that is painted once, so that no overlap shows
        // through where alpha is below 1.
        parts.AddRoundRect(SKRect.Create(x - width / 2, y - width * .12f, width, width * .12f), width * .06f, width * .06f);
        for (int i = 0; i < 4; i++)
        {
            float radius = width * dice.Roll(.1f, .17f), at = x + width * (-.28f + i * .19f) + dice.Roll(-6, 6);
            parts.AddCircle(at, y - width * .08f - radius * .35f, radius);
        }

        using SKPath path = parts.Detach();
        brush.Shape(path, Palette.Mix(color, Palette.White, .1f), alpha);
        using (brush.Inside(path)) brush.Veil(x - width / 2, y - width * .2f, width, width * .2f, Palette.Plum, 0, alpha * .25f);
    }

    /// <summary>A row of hills down to <paramref name="bottom"/>, with <paramref name="trees"/> small firs on it.</summary>
    /// <param name="reach">How far it goes on to both sides.</param>
    public static void Hills(
        Brush brush, float width, float top, float bottom, float height, uint color, string seed, int trees = 0, float reach = 0)
    {
        Dice dice = new(seed);
        float first = dice.Roll(0, 6), second = dice.Roll(0, 6), length = dice.Roll(150, 210);
        // The two sines add up to .8 at most, so the line stays within .8 of height above or below
        // top; 850 and 40 give 818 to 882.
        float Crest(float x) => top - height * (.5f * MathF.Sin(x / length + first) + .3f * MathF.Sin(x / length * 2.3f + second));
        for (int i = 0; i < trees; i++)
        {
            float x = dice.Roll(-10, width + 10), size = dice.Roll(16, 38);
            // The foot sinks 5 below the crest, to be hidden when Land is painted afterwards.
            Fir(brush, x, Crest(x) + 5, size, Palette.Mix(color, Palette.Night, .12f));
        }

        // Keeps the firs as dense outside as inside: 26 trees, a width of 800 and a reach of 400
        // add 26 more. They are rolled after the others, so the reach does not change the firs
        // within the width; a reach of 0 adds none.
        for (int i = 0; i < trees * reach * 2 / width; i++)
        {
            float beyond = dice.Roll(20, reach), x = i % 2 == 0 ? -beyond : width + beyond, size = dice.Roll(16, 38);
            Fir(brush, x, Crest(x) + 5, size, Palette.Mix(color, Palette.Night, .12f));
        }

        Land(brush, width, Crest, bottom, Palette.Light(color, .1f), Palette.Dark(color, .12f), reach);
    }

    /// <summary>All from a line down to <paramref name="bottom"/>; the line's height is asked for from left to right.</summary>
    public static void Land(Brush brush, float width, Func<float, float> crest, float bottom, uint upper, uint lower, float reach = 0)
    {
        const float Step = 10;
        using SKPathBuilder line = new();
        line.MoveTo(-Step - reach, bottom);
        // Starts and ends about a step outside, so crest is also asked for places below 0 and
        // beyond width.
        for (float x = -Step - reach; x <= width + Step + reach; x += Step) line.LineTo(x, crest(x));
        line.LineTo(width + Step + reach, bottom);
        line.Close();
        using SKPath path = line.Detach();
        brush.Shape(path, upper, lower, 0);
    }

    /// <summary>
    /// The shape stands on 0 with its tip at -50, so height / 50 scales it to the height wanted.
    /// </summary>
    public static void Fir(Brush brush, float x, float foot, float height, uint color)
    {
        using SKPath tree = Shapes.Svg("M0 -50L10 -31L6 -31L14 -14L8 -15L17 0L-17 0L-8 -15L-14 -14L-6 -31L-10 -31Z");
        using (brush.At(x, foot, scale: height / 50)) brush.Shape(tree, color);
    }

    private static void Twinkle(Brush brush, float x, float y, float radius, float alpha)
    {
        using SKPath star = Shapes.Star(x, y, radius, .16f, 4);
        brush.Shape(star, Palette.Butter, alpha);
    }
}
