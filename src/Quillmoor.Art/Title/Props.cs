/*
 * Paints single things for the title and road pictures: a dragon, a lamp, signs, a fence and tufts
 * of grass. Outlined things are gathered as shapes in a Relief and then drawn, and pictures laid
 * on them come afterwards. Dragon moves the origin first and its two helpers work in those units,
 * so they have to run while that scope is open, the body before the head. The other methods add
 * the given point to their own measures.
 */
namespace Quillmoor.Art.Title;

/// <summary>Things around the inn; each stands on the point that it is given.</summary>
internal static class Props
{
    private const uint Scales = 0x62B87C;

    /// <summary>A small dragon that sleeps on the warm ridge.</summary>
    public static void Dragon(Brush brush, float x, float y)
    {
        using Brush.Scope place = brush.At(x, y);
        DragonBody(brush.Canvas);
        DragonHead(brush);
        foreach ((float at, float top, float size) in ((float, float, float)[])[(-46, -84, 13), (-32, -112, 18), (-10, -146, 24)])
            Lettering.Write(brush, "Z", at, top, size, 0xBFE0F6, 2);
    }

    /// <summary>
    /// Takes no position, because the canvas has already been moved by the scope in Dragon.
    /// </summary>
    private static void DragonBody(SKCanvas canvas)
    {
        using (Relief tail = new(1.5f))
        {
            using SKPath track = Shapes.Svg("M62 -6Q112 0 122 40Q126 66 108 74");
            tail.Add(Palette.Coral, "M112 62L92 88L118 92L124 74Z").Add(Scales, Shapes.Line(track, 14));
            tail.Draw(canvas, 2.2f);
        }

        // A second Relief, drawn after the first, so that the body covers the root of the tail.
        using (Relief body = new(1.6f))
        {
            // Each pair makes one spike, 21 wide with its peak 8 above top: (-36, -48) runs from
            // (-45, -34) over (-34, -56) to (-24, -32).
            foreach ((float at, float top) in ((float, float)[])[(-36, -48), (-14, -54), (36, -52), (56, -40)])
                body.Add(Palette.Coral, Shapes.Of($"M{at - 9} {top + 14}L{at + 2} {top - 8}L{at + 12} {top + 16}Z"));
            body.Add(Scales, "M-72 8Q-78 -34 -30 -44Q20 -56 60 -32Q84 -14 80 8Q40 -3 0 -3Q-40 -3 -72 8Z");
            body.Add(0xBFE3A8, "M-60 6Q-30 -14 10 -12Q50 -12 74 6Q40 -3 0 -3Q-40 -3 -60 6Z");
            body.Add(0x4A9A78, "M-12 -28Q8 -76 58 -66Q46 -54 58 -42Q40 -46 36 -28Q18 -38 -12 -28Z");
            body.Draw(canvas, 2.2f);
        }
    }

    /// <summary>Smiling under its nightcap.</summary>
    private static void DragonHead(Brush brush)
    {
        SKCanvas canvas = brush.Canvas;
        using (Relief head = new(1.5f))
        {
            head.Add(Palette.Bone, "M-50 -34L-36 -54L-38 -28Z");
            head.Add(Scales, Shapes.Oval(-70, -14, 33, 26)).Add(Scales, Shapes.Oval(-94, -4, 22, 16));
            head.Add(Scales, Shapes.Oval(-62, 12, 15, 8));
            head.Draw(canvas, 2.2f);
        }

        using (SKPath eye = Shapes.Svg("M-82 -14Q-75 -7 -67 -13"))
        using (SKPath smile = Shapes.Svg("M-108 2Q-96 12 -80 6"))
        {
            brush.Trace(eye, Palette.Ink, 3.2f);
            brush.Trace(smile, Palette.Ink, 2.6f);
        }

        brush.Disc(-108, -8, 2, Palette.Ink);
        brush.Disc(-100, -10, 2, Palette.Ink);
        brush.Disc(-64, -2, 6, Palette.Coral, .5f);
        // The cap has its own Relief because it must be drawn after the head that it covers.
        using (Relief cap = new(1.3f))
        {
            cap.Add(Palette.Sky, "M-96 -30Q-88 -52 -64 -52Q-30 -56 -22 -22L-30 -14Q-38 -28 -50 -28Q-72 -36 -96 -30Z");
            cap.Add(Palette.Paper, "M-98 -26Q-76 -40 -46 -26L-47 -19Q-76 -32 -96 -19Z").Add(Palette.Paper, Shapes.Disc(-25, -14, 7));
            cap.Draw(canvas, 2.2f);
        }
    }

    /// <summary>
    /// The given point lies 8 below the top of the lantern, which goes on for 30 beneath it. The
    /// glow comes first, to stay behind the picture.
    /// </summary>
    public static void Lamp(Brush brush, float x, float y)
    {
        brush.Glow(x, y + 12, 60, Palette.Lamp, .6f);
        IconPictures.Draw(brush, "lantern", SKRect.Create(x - 16, y - 8, 32, 38));
    }

    public static void HangingSign(Brush brush, float x, float y)
    {
        brush.Segment(x, y, x + 62, y, Palette.Ink, 9);
        // Thinner than the ink beneath it, which leaves an outline of 2 on both long sides.
        brush.Segment(x, y, x + 62, y, Palette.Iron, 5);
        foreach (float at in (float[])[x + 18, x + 50]) brush.Segment(at, y, at, y + 16, Palette.Ink, 3);
        brush.Wood(x + 4, y + 12, 60, 56, 14);
        IconPictures.Draw(brush, "mug", SKRect.Create(x + 13, y + 19, 42, 42));
    }

    public static void Signpost(Brush brush, float x, float foot)
    {
        using Relief post = new(1.8f);
        post.Add(Palette.Oak, Shapes.Of($"M{x - 8} {foot}L{x - 6} {foot - 150}L{x + 7} {foot - 150}L{x + 9} {foot}Z"));
        Arm(-146, 1, 66, Palette.Maple);
        Arm(-108, -1, 62, 0xC47E4C);
        Arm(-70, 1, 56, 0xE0A468);
        foreach ((float aside, float size, uint color) in ((float, float, uint)[])[(-12, 11, 0x8A86A8), (14, 9, 0x9C97B4), (2, 12, 0xA9A4BE)])
            post.Add(color, Shapes.Oval(x + aside, foot - size * .3f, size, size * .65f));
        // The arms, too, only add to the Relief, so they must all come before this; the pictures
        // come after it, to lie on the wood.
        post.Draw(brush.Canvas, 1.8f);
        IconPictures.Draw(brush, "mug", SKRect.Create(x + 14, foot - 147, 30, 30));
        IconPictures.Draw(brush, "portal", SKRect.Create(x - 48, foot - 109, 30, 30));
        IconPictures.Draw(brush, "tower", SKRect.Create(x + 12, foot - 71, 30, 30));

        // With side 1 the arm points right, with -1 left, and its blunt end sticks out 20 on the
        // other side of the post. Side -1 and length 62 give a back at x + 20, a neck at x - 62
        // and a tip at x - 80.
        void Arm(float y, float side, float length, uint color)
        {
            float back = x - side * 20, neck = x + side * length, tip = neck + side * 18, top = foot + y;
            post.Add(color, Shapes.Of($"M{back} {top}L{neck} {top - 2}L{tip} {top + 14}L{neck} {top + 31}L{back} {top + 30}Z"));
        }
    }

    /// <summary>
    /// The posts rise 56 above top and stand down to foot. They are 36 apart, starting 10 after
    /// from and ending before to: 90 to 330 gives seven, at 100 to 316.
    /// </summary>
    public static void Fence(Brush brush, float from, float top, float to, float foot)
    {
        using Relief fence = new(1.6f);
        foreach (float rail in (float[])[top - 34, top - 14])
            fence.Add(0xB5764E, Shapes.Block(from, rail, to - from, 9, 4));
        for (float x = from + 10; x < to; x += 36)
            fence.Add(0xCF9460, Shapes.Of($"M{x - 7} {foot}L{x - 7} {top - 46}L{x} {top - 56}L{x + 7} {top - 46}L{x + 7} {foot}Z"));
        fence.Draw(brush.Canvas, 1.8f);
    }

    /// <summary>Grass with heather.</summary>
    public static void Tuft(Brush brush, float x, float foot, float height, Dice dice)
    {
        uint green = dice.Pick<uint>([0x3E6E5E, 0x4C8264, 0x35605C]);
        for (int i = -3; i <= 3; i++)
        {
            float tip = x + i * height * .16f + dice.Roll(-4, 4), top = foot - height * dice.Roll(.6f, 1);
            float root = x + i * 4, bend = x + i * 5, middle = foot - height * .4f;
            using SKPath blade = Shapes.Of($"M{root - 3} {foot}Q{bend} {middle} {tip} {top}Q{bend + 4} {middle} {root + 4} {foot}Z");
            brush.Shape(blade, Palette.Light(green, .12f), Palette.Dark(green, .3f), 0);
            if (!dice.OneIn(3)) continue;
            uint bloom = dice.Pick<uint>([0xC07CC8, 0xE39AC0, 0x9A78D0]);
            // The bells sit by turns 2.6 left and right of the tip, each 5 lower and a little
            // lighter than the one before.
            for (int bell = 0; bell < 4; bell++) brush.Disc(tip + (bell % 2 * 2 - 1) * 2.6f, top + bell * 5, 3.4f, Palette.Light(bloom, bell * .08f));
        }
    }
}
