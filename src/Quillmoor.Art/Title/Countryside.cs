/*
 * Paints the land beyond the left and right edges of the title screen, as two strips that are each
 * as wide as side. The public Paint runs the whole scene once per strip, clipped to it and shifted
 * so that the screen's edge falls where the strips meet. Within a pass the order of the steps is
 * the depth, from the sky to the verge. At night a dark veil follows, with the lights after it so
 * that it doesn't dim them.
 */
namespace Quillmoor.Art.Title;

/// <summary>
/// What lies beside the title's stage, for windows that are wider than the screen: the land on the left of it, and next to that the land on the
/// right.
/// </summary>
internal sealed class Countryside(Brush brush, int side, bool isNight)
{
    /// <summary>Where the screen begins and ends on the stage.</summary>
    private const float Left = 40, Right = TitleArt.Width - Left;

    private const uint Far = 0x6A5296, Near = 0x343C6C;

    /// <summary>
    /// At is the left edge, counted from the village's x. Lights reads the same table, so a changed
    /// house keeps its glow.
    /// </summary>
    private static readonly (float At, float Width, float Height)[] Houses =
        [(-84, 30, 22), (-46, 26, 30), (-12, 22, 54), (18, 34, 24), (60, 26, 18)];

    private static readonly (float At, float Height, float Lean)[] Stones = [(-70, 34, -3), (-34, 44, 2), (6, 40, -2), (44, 46, 3), (82, 30, 5)];

    public void Paint()
    {
        // With side 300 this pass shifts by 260, so stage x 40 lands at 300; the next pass brings
        // Right to the same 300 and shows what follows it.
        using (brush.Inside(0, 0, side, TitleArt.Height, 0)) Paint(side - Left);
        using (brush.Inside(side, 0, side, TitleArt.Height, 0)) Paint(side - Right);
    }

    private void Paint(float shift)
    {
        using Brush.Scope place = brush.At(shift, 0);
        using (brush.At(-side, 0)) Landscape.Sky(brush, TitleArt.Width + side * 2, TitleArt.Horizon, LandscapeColors.Evening, "wide sky");
        TitleArt.Sky(brush, side);
        Clouds();
        Village(-250, 878);
        StoneCircle(1180, 872);
        TitleArt.Land(brush, side);
        Windmill(1010, 960);
        if (!isNight) TitleArt.Road(brush);
        Props.Fence(brush, 852, 1180, 1088, 1196);
        TitleArt.Heather(brush);
        Verge();
        if (!isNight) return;
        brush.Veil(-side, 0, TitleArt.Width + side * 2, TitleArt.Height, Palette.Night, .5f, .62f);
        Lights();
        foreach (int end in (int[])[-1, 1]) ScreenShadow(end);
    }

    private void Clouds()
    {
        Dice dice = new("wide clouds");
        for (int i = 0; i * 230 < side; i++)
            foreach (int end in (int[])[-1, 1])
            {
                // Mirrored about x = 400: the pair for i = 1 lies 770 to 860 units out, each cloud
                // with its own roll.
                float x = 400 + end * (540 + i * 230 + dice.Roll(0, 90)), y = dice.Roll(330, 700);
                Landscape.Cloud(brush, x, y, dice.Roll(130, 250), TitleArt.CloudAt(y), .42f, FormattableString.Invariant($"wide cloud {i} {end}"));
            }
    }

    /// <summary>Gables on the far hills; their windows shine through the night.</summary>
    private void Village(float x, float foot)
    {
        foreach ((float at, float width, float height) in Houses)
        {
            // The walls go 20 below the foot, and TitleArt.Land is painted over them later.
            float left = x + at, top = foot - height;
            using SKPath house = Shapes.Of(
                $"M{left} {foot + 20}L{left} {top}L{left + width / 2} {top - width * .55f}L{left + width} {top}L{left + width} {foot + 20}Z");
            brush.Shape(house, Far, Palette.Dark(Far, .1f), 0);
            brush.Block(left + width * .4f, top + 5, width * .2f, 8, 2, Palette.Lamp, .85f);
        }
    }

    private void StoneCircle(float x, float foot)
    {
        foreach ((float at, float height, float lean) in Stones)
        {
            float left = x + at - 8, right = x + at + 9, top = foot - height;
            using SKPath stone = Shapes.Of($"M{left} {foot + 16}L{left + lean} {top}L{right + lean} {top + 4}L{right} {foot + 16}Z");
            brush.Shape(stone, Far);
        }

        // Lies across the second and third stones, whose tops are 44 and 40 above the foot, so it
        // depends on their rows in Stones.
        brush.Block(x - 44, foot - 50, 60, 9, 3, Far);
    }

    private void Windmill(float x, float foot)
    {
        using (SKPath tower = Shapes.Of($"M{x - 26} {foot + 14}L{x - 16} {foot - 84}Q{x} {foot - 108} {x + 16} {foot - 84}L{x + 26} {foot + 14}Z"))
            brush.Shape(tower, Near, Palette.Dark(Near, .15f), 0);
        for (int i = 0; i < 4; i++)
            using (brush.At(x, foot - 84, degrees: 24 + i * 90))
            {
                brush.Segment(0, 0, 0, -78, Near, 4);
                brush.Block(2, -78, 17, 56, 2, Near, .8f);
            }

        brush.Block(x - 6, foot - 46, 12, 15, 5, Palette.Lamp, .9f);
    }

    /// <summary>Heather and grass along the lower edge, higher the farther they are from the road.</summary>
    private void Verge()
    {
        Dice dice = new("verge");
        for (int i = 0; i < side / 7; i++)
        {
            // Even tufts go left, odd ones right. A tuft at the full distance of side has its
            // height multiplied by 1.5.
            float beyond = dice.Roll(30, side), x = i % 2 == 0 ? Left - beyond : Right + beyond;
            Props.Tuft(brush, x, dice.Roll(1240, 1296), dice.Roll(34, 66) * (1 + beyond / side * .5f), dice);
        }
    }

    private void Lights()
    {
        // Repeats the place given to Village: the first house yields (-319, 865), the middle of
        // its window. Move both together, and likewise the windmill's.
        foreach ((float at, float width, float height) in Houses) brush.Glow(-250 + at + width / 2, 878 - height + 9, 26, Palette.Lamp, .6f);
        brush.Glow(1010, 922, 44, Palette.Lamp, .6f);
    }

    /// <summary>The lit rooms stand before the night.</summary>
    private void ScreenShadow(int end)
    {
        // The strips all begin at the screen's edge and grow from 5 to 60 units, so twelve layers
        // lie at the edge and one at the far end, which makes the shadow fade.
        for (int i = 0; i < 12; i++)
        {
            float width = 5 + i * 5;
            brush.Block(end < 0 ? Left - width : Right, 0, width, TitleArt.Height, 0, Palette.Ink, .035f);
        }
    }
}
