/*
 * Paints the front of the inn in fixed units, with heights negative; the caller places and scales
 * it through the brush. Draw is the way in, and its order matters, since later parts cover the
 * edges of earlier ones: the roof hides the foot of the chimney and the top of the walls, and the
 * dormers sit on the roof. The isLit flag reaches Window, Guest and Door: without it the guests,
 * the glows and the open door leaf are left out and the colours turn cold.
 */
namespace Quillmoor.Art.Title;

/// <summary>The inn from outside: crooked, friendly, lit. Its door stands at (0, 0), its roof ends some 600 higher.</summary>
internal sealed class InnFront(Brush brush, bool isLit = true)
{
    private const uint Plaster = 0xF6B878;
    private const uint Timber = 0x7C4638;
    private const uint Shingle = 0xD8584F;

    private readonly uint glass = isLit ? Palette.Lamp : 0x5A6A9A;

    public void Draw()
    {
        Chimney();
        Walls();
        Roof();
        Dormer(-62, -470);
        Dormer(66, -462);
        UpperWindows();
        Balcony();
        GroundFloor();
        Door();
    }

    /// <summary>
    /// Layers are painted in the order given, the first at the bottom.
    /// </summary>
    private void Part(float ink, params ReadOnlySpan<(uint Color, string Svg)> layers) => Relief.Draw(brush.Canvas, 1.5f, ink, layers);

    private void Chimney()
    {
        Part(2.4f, (0xB0705Eu, "M-140 -440L-150 -585L-106 -588L-100 -440Z"), (0x8E4E48u, "M-158 -582L-156 -604L-98 -608L-98 -586Z"));
        brush.Smoke(0xE9D3E0, top: .28f, bottom: .6f, (-130, -626, 11), (-134, -646, 14), (-148, -668, 18), (-138, -662, 12),
            (-176, -698, 23), (-160, -692, 16), (-208, -726, 27), (-188, -720, 18));
        Dice dice = new("chimney");
        // Odd rows move 7 to the right. Leaving out about one brick in three lets the plain
        // chimney show.
        for (int row = 0; row < 8; row++)
            for (int i = 0; i < 2; i++)
                if (!dice.OneIn(3)) brush.Block(-144 + i * 19 + row % 2 * 7, -574 + row * 15, 14, 8, 3, 0xD08E74, .7f);
    }

    private void Walls()
    {
        Part(2.6f, (0xB27C84u, "M-172 0L-176 -152L176 -152L172 0Z"));
        // The storeys overlap by 2 to 4 units, and the two level beams below cover the joints.
        Part(2.6f, (Plaster, "M-188 -150L-184 -290L192 -284L186 -150Z"));
        Part(2.6f, (Plaster, "M-168 -286L-176 -400L184 -400L176 -282Z"));
        Dice dice = new("stones");
        // Odd rows start at -178, where the first stone is rolled but not painted: a width of 30
        // puts the next one at -144. That staggers the joints.
        for (int row = 0; row < 6; row++)
            for (float x = -166 + row % 2 * -12; x < 160;)
            {
                float width = dice.Roll(24, 44);
                // Cuts the last stone off at 168: at x 150 a roll of 40 is painted 18 wide. As x
                // is below 160, more than 8 remain.
                if (x > -170) brush.Block(x, -146 + row * 24, Math.Min(width, 168 - x), 20, 8, dice.OneIn(2) ? 0xE0A890u : 0xC88E90, .8f);
                x += width + 4;
            }

        foreach ((float x0, float y0, float x1, float y1) in ((float, float, float, float)[])
                 [
                     (-182, -156, -178, -284), (182, -156, 186, -280), (-60, -154, -58, -284), (62, -154, 62, -284), (-170, -292, -172, -396),
                     (174, -288, 176, -396), (-64, -290, -64, -398), (66, -288, 66, -398), (-180, -220, -122, -284), (184, -220, 128, -282),
                 ])
            Beam(x0, y0, x1, y1, 11);
        Beam(-192, -152, 190, -152, 15);
        Beam(-190, -288, 196, -284, 14);
        // Shade that fades downwards, here under the eaves, then under each level beam: the one at
        // -288 is 14 wide, so its shade starts at -281.
        brush.Veil(-172, -398, 352, 56, 0x5A2A50, .62f, 0);
        brush.Veil(-182, -281, 368, 34, 0x5A2A50, .45f, 0);
        brush.Veil(-172, -144, 346, 34, Palette.Ink, .45f, 0);
    }

    private void Beam(float x0, float y0, float x1, float y1, float width)
    {
        // The ink is 4 wider than the timber and so shows 2 on either side.
        brush.Segment(x0, y0, x1, y1, Palette.Ink, width + 4);
        brush.Segment(x0, y0, x1, y1, Timber, width);
        brush.Segment(x0 - 1, y0 - width * .24f, x1 - 1, y1 - width * .24f, 0xB97A58, 2.5f, .7f);
    }

    private void Roof()
    {
        // Serves both as the painted roof and as the clip for the shingles, so the two can't drift
        // apart.
        const string outline =
            "M-222 -380Q-136 -420 -108 -560Q-60 -592 0 -584Q74 -596 108 -552Q140 -420 232 -378Q120 -404 4 -396Q-120 -402 -222 -380Z";
        Part(3, (Shingle, outline));
        using SKPath roof = Shapes.Svg(outline);
        using (brush.Inside(roof))
        {
            Dice dice = new("shingles");
            // The grid is larger than the roof and is cut by the clip. Rows are 17 apart and tiles
            // 25 high, so each row laps 8 over the one above and leaves no gap between them.
            for (int row = 0; row < 13; row++)
                for (int i = -1; i < 19; i++)
                {
                    float x = -230 + i * 26 + row % 2 * 13, y = -596 + row * 17;
                    uint color = Palette.Mix(0xE2655A, 0xA83E52, dice.Roll(0, .8f));
                    brush.Block(x, y, 25, 25, 9, 0x7C2C46, .55f);
                    brush.Block(x + 1, y, 23, 22, 9, Palette.Light(color, .12f), color);
                }

            brush.Block(-240, -470, 490, 110, 0, Palette.Ink, .16f);
            brush.Glow(-70, -590, 170, Palette.Butter, .24f);
        }

        using SKPath ridge = Shapes.Svg("M-112 -560Q-60 -596 0 -588Q74 -600 112 -554");
        // Three strokes on one path, each narrower than the last: 11 on 17 leaves an ink edge of
        // 3.
        brush.Trace(ridge, Palette.Ink, 17);
        brush.Trace(ridge, 0xA23E50, 11);
        brush.Trace(ridge, 0xE98074, 3, .8f);
    }

    private void Dormer(float x, float y)
    {
        using (brush.At(x, y))
        {
            Part(2.4f, (Plaster, "M-34 44L-34 -4L0 -34L34 -4L34 44Z"));
            Window(-17, -2, 34, 38, false);
            // After the window, so that the gable roof lies over its glow.
            Part(2.4f, (0xE2655Au, "M-48 4L0 -46L48 4L40 12L0 -26L-40 12Z"));
        }
    }

    private void Window(float x, float y, float width, float height, bool arched, Action? inside = null)
    {
        // An arch is a corner of half the width. The frames add the same 6 or 4 to the corner as
        // to the sides, which keeps their rims parallel to the pane.
        float corner = arched ? width / 2 : 5;
        brush.Block(x - 6, y - 6, width + 12, height + 12, corner + 6, Palette.Ink);
        brush.Block(x - 4, y - 4, width + 8, height + 8, corner + 4, 0xA4654A);
        using (brush.Inside(x, y, width, height, corner))
        {
            brush.Block(x, y, width, height, 0, Palette.Light(glass, isLit ? .5f : .1f), isLit ? 0xF2963Eu : 0x3A4474);
            // Runs inside the clip and before the bars, so a guest is cut off at the frame and
            // stands behind the cross.
            inside?.Invoke();
            brush.Segment(x + width / 2, y, x + width / 2, y + height, 0x7C4638, 3.5f);
            brush.Segment(x, y + height * .5f, x + width, y + height * .5f, 0x7C4638, 3.5f);
            brush.Segment(x + 3, y + height, x + width * .6f, y, Palette.White, 5, .16f);
        }

        if (!isLit) return;
        // The clip has ended, so this light spills onto the wall.
        brush.Glow(x + width / 2, y + height / 2, width * 1.5f, Palette.Lamp, .34f);
    }

    private void FlowerBox(float x, float y, float width)
    {
        Part(1.4f, (Palette.Oak, FormattableString.Invariant($"M{x} {y}L{x + width} {y}L{x + width - 5} {y + 13}L{x + 5} {y + 13}Z")));
        // With x in the seed, boxes at different x get their own flowers. Invariant keeps a
        // decimal comma out of the seed, and out of the path above, which it would break.
        Dice dice = new(FormattableString.Invariant($"flowers {x}"));
        for (float at = x + 4; at < x + width - 2; at += 7)
        {
            brush.Disc(at, y - dice.Roll(0, 4), 5.4f, 0x5E9C5A);
            if (dice.OneIn(2)) brush.Disc(at + 2, y - dice.Roll(3, 8), 3.6f, dice.Pick([Palette.Rose, Palette.Coral, Palette.Butter, Palette.Mauve]));
        }
    }

    /// <summary>A guest at a window: head and hat as a dark shape before the light.</summary>
    private void Guest(string thing, float x, float y, float size)
    {
        if (isLit) IconPictures.DrawShadow(brush, thing, SKRect.Create(x, y, size, size), 0x7A2F3A, .9f);
    }

    private void UpperWindows()
    {
        Window(-142, -376, 50, 62, true, () => Guest("hat", -136, -352, 40));
        FlowerBox(-148, -310, 62);
        Window(-25, -376, 50, 62, true, () => Guest("mug", -16, -346, 32));
        FlowerBox(-31, -310, 62);
        Window(94, -376, 50, 62, true, () => Guest("helm", 100, -350, 38));
        FlowerBox(88, -310, 62);
        Window(-152, -250, 66, 72, true, () => Guest("hero", -148, -222, 58));
        FlowerBox(-158, -174, 78);
        Window(90, -250, 66, 72, true, () => Guest("goblin", 96, -226, 54));
        FlowerBox(84, -174, 78);
    }

    private void Balcony()
    {
        Window(-26, -262, 52, 92, true);
        Part(2, (0x8A5240u, "M-58 -176L58 -176L54 -164L-54 -164Z"));
        // Eight bars, from -50 to 49.4; the rail comes after them and hides their tops.
        for (float x = -50; x <= 50; x += 14.2f) brush.Segment(x, -196, x, -178, 0x8A5240, 5);
        brush.Segment(-56, -198, 56, -198, Palette.Ink, 11);
        brush.Segment(-56, -198, 56, -198, Palette.Oak, 7);
    }

    private void GroundFloor()
    {
        Window(-146, -112, 72, 62, false, () => Guest("people", -138, -94, 54));
        FlowerBox(-154, -44, 88);
        Window(76, -112, 72, 62, false, () => Guest("barrel", 90, -92, 44));
        FlowerBox(68, -44, 88);
    }

    private void Door()
    {
        Part(3, (0xC9A29Cu, "M-58 0L-58 -74Q-56 -134 0 -134Q56 -134 58 -74L58 0Z"));
        using SKPath opening = Shapes.Svg("M-43 0L-43 -72Q-42 -118 0 -118Q42 -118 43 -72L43 0Z");
        brush.Outline(opening, Palette.Ink, 2.5f);
        brush.Shape(opening, isLit ? 0xFFF0B4u : 0x3A3360, isLit ? 0xF7A04Au : 0x241F44, 0);
        // Unlit, the doorway stays a plain dark opening; the leaf that stands open on the left
        // belongs to the lit inn.
        if (!isLit) return;
        Part(2, (0x4F9A5Eu, "M-43 0L-43 -72Q-42 -96 -36 -104L-66 -92L-68 8Z"), (Palette.Iron, "M-66 -70L-44 -74L-44 -66L-67 -62Z"));
        Part(2, (Palette.Iron, "M-67 -26L-44 -30L-44 -22L-67 -18Z"));
        brush.Glow(0, -50, 120, Palette.Lamp, .45f);
    }
}
