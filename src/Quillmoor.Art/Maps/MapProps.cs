/*
 * Draws the small props of the maps, and the basic strokes, patches, shadows and windows from
 * which the larger landmarks are built too. Every prop is drawn about the origin with its foot
 * near y = 0 and Y negative upward, so callers place and scale it with brush.At before the call.
 * Within a prop the shadow or glow usually comes first and the inked shapes follow from back to
 * front. The colour set supplies the light, through Lit for built parts and directly for the rest.
 */
namespace Quillmoor.Art.Maps;

/// <summary>The small things of a map. Each stands on the origin.</summary>
internal sealed class MapProps(Brush brush, MapColors colors)
{
    /// <summary>
    /// Measured before the brush's scale: a prop drawn at .5 has a line of 1.1.
    /// </summary>
    private const float InkWidth = 2.2f;

    /// <summary>Shapes as one inked thing.</summary>
    public void Thing(params ReadOnlySpan<(uint Color, string Path)> parts) => Relief.Draw(brush.Canvas, 1, InkWidth, parts);

    /// <summary>
    /// Fills the outline without an ink line, for shades and lights laid over a Thing.
    /// </summary>
    public void Patch(string outline, uint color, float alpha = 1)
    {
        using SKPath path = Shapes.Svg(outline);
        brush.Shape(path, color, alpha);
    }

    /// <summary>
    /// Follows the track as a line, so an open path is not closed or filled.
    /// </summary>
    public void Stroke(string track, uint color, float thickness, float alpha = 1)
    {
        using SKPath path = Shapes.Svg(track);
        brush.Trace(path, color, thickness, alpha);
    }

    /// <summary>The light comes from the left.</summary>
    public void Shadow(float radius)
    {
        using SKPath shadow = Shapes.Oval(radius * .25f, 0, radius, radius * .3f);
        // The oval is shifted right by a quarter of the radius, away from the light, and is .3 as
        // high as it is wide. Call this before the shapes, or it will darken them.
        brush.Shape(shadow, Palette.Ink, .24f);
    }

    /// <summary>
    /// x and y are the upper left corner of the pane. The ink block is 2 larger on each side, and
    /// its corner radius grows by the same 2, so the frame keeps an even width around the curve.
    /// The glow lies beneath both.
    /// </summary>
    public void Window(float x, float y, float width, float height)
    {
        brush.Glow(x + width / 2, y + height / 2, width * 2.4f, colors.Light, .55f);
        brush.Block(x - 2, y - 2, width + 4, height + 4, width / 2 + 2, Palette.Ink);
        brush.Block(x, y, width, height, width / 2, Palette.Light(colors.Light, .6f), colors.Light);
    }

    /// <summary>
    /// The crown is used as given, without Lit, so the caller has to pass a colour that suits the
    /// light, such as one of Crowns.
    /// </summary>
    public void Tree(uint crown)
    {
        Shadow(21);
        Thing((colors.Lit(Palette.Oak), "M-5 0L-3 -22H3L5 0Z"),
            (crown, "M-13 -13Q-26 -16 -21 -30Q-23 -43 -11 -45Q-3 -58 9 -48Q23 -47 21 -33Q27 -18 13 -14Q0 -8 -13 -13Z"));
        Stroke("M-13 -33Q-12 -40 -5 -40M-1 -45Q3 -47 6 -44", Palette.Light(crown, .55f), 3);
        Stroke("M2 -21Q10 -20 13 -27", Palette.Dark(crown, .35f), 2.5f);
    }

    public void Fir()
    {
        Shadow(17);
        // The tiers are listed from the bottom up, each overlapping the one below and .08 lighter.
        Thing((colors.Lit(Palette.Walnut), "M-3 0V-12H3V0Z"), (colors.Firs, "M-19 -9L0 -38L19 -9Q0 -2 -19 -9Z"),
            (Palette.Light(colors.Firs, .08f), "M-15 -24L0 -50L15 -24Q0 -18 -15 -24Z"),
            (Palette.Light(colors.Firs, .16f), "M-10 -39L0 -61L10 -39Q0 -34 -10 -39Z"));
    }

    public void Boulder()
    {
        Shadow(17);
        Thing((colors.Rock, "M-16 0Q-17 -15 -5 -19Q9 -21 12 -7L11 1Z"), (Palette.Light(colors.Rock, .15f), "M5 3Q5 -9 14 -9Q22 -7 21 3Z"));
    }

    public void Crystal(uint color)
    {
        brush.Glow(0, -14, 42, color, .55f);
        // The two side splinters come first, so that the middle one covers their roots.
        Thing((Palette.Dark(color, .15f), "M-5 0L-18 -14L-16 -24L-7 -19L0 -2Z"), (Palette.Dark(color, .1f), "M3 0L9 -18L18 -21L18 -11L9 1Z"),
            (color, "M-6 1L-7 -25L1 -36L8 -25L6 1Z"));
    }

    public void Mushroom(uint cap)
    {
        Shadow(12);
        Thing((colors.Lit(Palette.Bone), "M-5 0L-4 -14H4L5 0Z"), (cap, "M-15 -11Q-13 -27 0 -27Q13 -27 15 -11Q0 -7 -15 -11Z"));
        brush.Disc(-6, -18, 2.8f, Palette.Paper);
        brush.Disc(5, -21, 2.2f, Palette.Paper);
    }

    public void Sheep()
    {
        Shadow(14);
        Thing((Palette.Plum, "M-8 0V-8H-5V0ZM5 0V-8H8V0Z"),
            (colors.Lit(Palette.Paper), "M-9 -5Q-17 -9 -12 -16Q-9 -23 -2 -20Q6 -24 10 -17Q17 -12 10 -5Q0 -2 -9 -5Z"),
            (Palette.Plum, "M-20 -13Q-19 -21 -12 -20Q-8 -15 -11 -10Q-17 -7 -20 -13Z"));
        brush.Disc(-16, -15, 1.4f, Palette.Paper);
    }

    /// <summary>
    /// Pass the roof's daytime colour, since Lit is applied here. The chimney is listed first so
    /// that the roof hides its foot.
    /// </summary>
    public void Cottage(uint roof)
    {
        Shadow(32);
        Thing((colors.Lit(0xB0705E), "M11 -38V-56H19V-32Z"), (colors.Lit(Palette.Parch), "M-22 0V-28H22V0Z"),
            (colors.Lit(roof), "M-29 -23L-16 -48H16L29 -23Z"), (colors.Lit(Palette.Walnut), "M-14 0V-12Q-9 -19 -4 -12V0Z"));
        Window(6, -17, 8, 10);
    }

    public void Tent()
    {
        Shadow(28);
        // These colours do not go through Lit, so a tent looks the same in every colour set.
        Thing((Palette.Lamp, "M0 -72L16 -66L0 -60Z"), (Palette.Walnut, "M-1 -72H1V-50H-1Z"),
            (0xD8484Fu, "M-33 0Q-14 -24 0 -54Q14 -24 33 0Z"), (Palette.Plum, "M-10 0L0 -28L10 0Z"));
    }

    public void Windmill()
    {
        Shadow(32);
        Thing((colors.Lit(Palette.Parch), "M-20 0L-13 -62H13L20 0Z"), (colors.Lit(Palette.Coral), "M-18 -59Q-14 -84 0 -86Q14 -84 18 -59Z"));
        Window(-5, -20, 10, 15);
        // The sails stand at 30, 120, 210 and 300 degrees about the hub at (0, -62). Each scope
        // ends with its pass, so the turns do not add up; the stud then covers the point where the
        // sails meet.
        for (int sail = 0; sail < 4; sail++)
        {
            using Brush.Scope _ = brush.At(0, -62, degrees: 30 + sail * 90);
            Thing((colors.Lit(Palette.Paper), "M0 -48H13V-12H0Z"), (colors.Lit(Palette.Oak), "M-1.5 -50H1.5V0H-1.5Z"));
        }

        brush.Stud(0, -62, 3.5f);
    }

    public void Lantern()
    {
        Thing((colors.Lit(Palette.Walnut), "M-2 0V-26H2V0Z"));
        brush.Glow(0, -30, 46, colors.Light, .4f);
        Window(-4, -36, 8, 11);
    }

    public void Bridge()
    {
        Thing((colors.Lit(Palette.Maple), "M-40 -10Q0 -26 40 -10V16Q0 0 -40 16Z"));
        // x * x / 200 is the curve of the deck, whose edges lie at -18 and 8 in the middle. Each
        // plank line stops 1 short of both: from -17 to 7 at x = 0, and from -12.5 to 11.5 at x =
        // 30. Steps of 10 are exact in a float, so the last line at 30 is reached.
        for (float x = -30; x <= 30; x += 10) brush.Segment(x, x * x / 200 - 17, x, x * x / 200 + 7, Palette.Walnut, 1.5f, .6f);
        // The far rail comes first and the near one second, both over the planks.
        foreach (float side in (float[])[-12, 15])
        {
            using Brush.Scope _ = brush.At(0, side);
            Thing((colors.Lit(Palette.Oak), "M-42 -8Q0 -24 42 -8V-3Q0 -19 -42 -3ZM-44 3V-12H-38V3ZM38 3V-12H44V3ZM-3 -6V-20H3V-6Z"));
        }
    }

    public void Boat()
    {
        // A boat floats, so it has a line of foam under its hull in place of a shadow.
        Stroke("M-30 3Q0 10 30 3", Palette.Paper, 2.5f, .7f);
        Thing((colors.Lit(Palette.Oak), "M-24 -10H24Q20 3 11 3H-12Q-21 3 -24 -10Z"), (colors.Lit(Palette.Paper), "M2 -50Q22 -32 22 -15H2Z"),
            (colors.Lit(Palette.Coral), "M-3 -42V-15H-19Z"));
    }

    public void Flowers(Dice dice)
    {
        // By night nothing is picked from the dice, so the rolls that follow fall differently than
        // by day, even for the same dice.
        uint bloom = colors.IsNight ? colors.Light : dice.Pick([Palette.Paper, Palette.Rose, Palette.Butter, 0xC898E8u]);
        if (colors.IsNight) brush.Glow(0, -2, 16, bloom, .3f);
        for (int i = 0; i < 4; i++) brush.Disc(dice.Roll(-11, 11), dice.Roll(-6, 4), dice.Roll(1.6f, 2.8f), bloom);
    }

    public void Grass() => Stroke("M-5 0L-8 -6M0 0V-9M5 0L8 -6", Palette.Dark(colors.Grass, .3f), 2, .6f);
}
