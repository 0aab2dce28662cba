/*
 * Paints the materials of the interface by stacking the primitives of the other half of Brush,
 * from back to front: a dark edge, a coloured face, then shade and shine. Every one of them goes
 * through the one shared paint, which each primitive sets up anew, so order decides what is seen.
 * Wood, Sheet and Enamel first fill the whole rectangle with the edge colour and then shrink it
 * with StepInside, which leaves the edge showing as a rim. Clips and gradients last only for their
 * using block.
 */
namespace Quillmoor.Art.Interface;

/// <summary>Wood, paper, brass and enamel. Each thing fills the rectangle that it is given, ink included.</summary>
public sealed partial class Brush
{
    /// <summary>
    /// Width of the dark rim; StepInside takes it off each side, and Medal off its radius.
    /// </summary>
    private const float Ink = 3;
    internal const uint WoodEdge = 0x5E3136;

    public void Wood(float x, float y, float width, float height, float corner)
    {
        Block(x, y, width, height, corner, Palette.Ink);
        StepInside(ref x, ref y, ref width, ref height, ref corner);
        // A corner below 3 comes out of StepInside negative, so it is raised to 0 for a square
        // face.
        corner = MathF.Max(0, corner);
        Block(x, y, width, height, corner, Palette.Maple, Palette.Oak);
        // Grain does not clip itself: its streaks may begin left of the plank and run out on the
        // right.
        using (Inside(x, y, width, height, corner)) Grain(x, y, width, height);
        Line(x + 1, y + 1, width - 2, height - 2, corner - 1, 0xFFE2B0, 2.5f, .55f);
    }

    /// <summary>Fine lines along a plank; the same for each size and place.</summary>
    public void Grain(float x, float y, float width, float height, float strength = 1)
    {
        Dice dice = new("grain");
        // Rows lie 8 apart and stop short of the foot: a height of 40 gives 5, 13, 21, 29 and 37.
        for (float line = 5; line < height - 2; line += 8)
        {
            for (float at = dice.Roll(-60, 40); at < width;)
            {
                float length = dice.Roll(40, 190), bend = dice.Roll(-1.5f, 1.5f);
                Segment(x + at, y + line, x + at + length, y + line + bend, Palette.Walnut, 2, dice.Roll(.08f, .24f) * strength);
                at += length + dice.Roll(10, 60);
            }
        }
    }

    /// <summary>Paper sunk into a board.</summary>
    public void Sheet(float x, float y, float width, float height, float corner)
    {
        Block(x, y, width, height, corner, WoodEdge);
        StepInside(ref x, ref y, ref width, ref height, ref corner);
        Block(x, y, width, height, corner, Palette.Paper, 0xFBE7C2);
        // The short veil at the top reads as the board's shadow and makes the paper look sunk. It
        // is a plain rectangle, so the clip has to round its corners.
        using (Inside(x, y, width, height, corner)) Veil(x, y, width, 14, 0x8A4A38, .32f, 0);
    }

    public void Card(float x, float y, float width, float height, bool chosen)
    {
        // Shadow and face are both 4 shorter than the card, and the shadow starts 4 lower, so it
        // shows only below and the whole keeps the given height.
        Block(x, y + 4, width, height - 4, 14, 0xC98F5E, .55f);
        Block(x, y, width, height - 4, 14, 0xFFFDF4, 0xFCEBCB);
        // Line draws inwards, so the thicker rim of a chosen card does not make it larger.
        Line(x, y, width, height - 4, 14, chosen ? Palette.Brass : 0xD8A877, chosen ? 4 : 2);
    }

    /// <summary>A brass nail.</summary>
    public void Stud(float x, float y, float radius)
    {
        // The ink lies outside the radius here, so a stud takes up radius + 2 on each side; Medal
        // counts its ink within.
        Disc(x, y, radius + 2, Palette.Ink);
        // A square block with its corner equal to the radius is a disc, drawn this way because
        // Disc has no gradient.
        Block(x - radius, y - radius, radius * 2, radius * 2, radius, Palette.BrassShine, Palette.BrassShade);
        Block(x - radius * .5f, y - radius * .62f, radius * .7f, radius * .45f, radius * .3f, Palette.White, .75f);
    }

    /// <summary>A disc of paper in a ring of brass, for an icon to lie on.</summary>
    public void Medal(float x, float y, float radius)
    {
        float brass = radius - Ink, paper = radius * .79f;
        Disc(x, y, radius, Palette.Ink);
        Block(x - brass, y - brass, brass * 2, brass * 2, brass, Palette.BrassShine, Palette.BrassShade);
        Line(x - brass + 1, y - brass + 1, brass * 2 - 2, brass * 2 - 2, brass - 1, Palette.White, 1.5f, .5f);
        Disc(x, y, paper + 1.5f, 0x9A5A24);
        Block(x - paper, y - paper, paper * 2, paper * 2, paper, Palette.Paper, Palette.Parch);
    }

    public void Disc(float x, float y, float radius, uint color, float alpha = 1)
    {
        Fill(color, alpha);
        Canvas.DrawCircle(x, y, radius, paint);
    }

    public void Rope(float x, float top, float bottom)
    {
        Segment(x, top, x, bottom, Palette.Ink, 12);
        Segment(x, top, x, bottom, Palette.Sand, 7);
        for (float y = top + 4; y < bottom; y += 8) Segment(x - 2.8f, y + 2.5f, x + 2.8f, y - 2.5f, 0x9A6240, 2.2f);
    }

    public void Star(float x, float y, float radius, uint color = 0xF5A623)
    {
        using SKPath star = Shapes.Star(x, y, radius);
        Outline(star, Palette.Ink, radius * .21f);
        // Ink 0, as the rim has just been drawn in proportion to the radius.
        Shape(star, Palette.Light(color, .55f), color, 0);
    }

    /// <summary>The ring of a square slot; its middle is clear.</summary>
    public void Frame(float size, uint color, bool studs)
    {
        float width = size * .085f, corner = size * .18f;
        using (SKPath hole = Shapes.Block(width, width * .95f, size - width * 2, size - width * 2 - 3, corner * .68f))
        {
            Canvas.Save();
            // Cutting the hole out of the clip keeps the middle transparent while whole blocks are
            // painted.
            Canvas.ClipPath(hole, SKClipOperation.Difference, true);
            Block(0, 0, size, size, corner, Palette.Ink);
            Block(2.5f, 2.5f, size - 5, size - 8, corner - 2, Palette.Light(color, .5f), Palette.Dark(color, .18f));
            Canvas.Restore();
            // Traced after Restore, since the clip would swallow the half of the line that lies
            // within the hole.
            Trace(hole, Palette.Dark(color, .5f), 2, .85f);
        }

        if (!studs) return;
        float near = size * .07f;
        foreach (float x in (float[])[near, size - near])
            foreach (float y in (float[])[near, size - near - 3]) Stud(x, y, size * .042f);
    }

    /// <summary>The pale ground of a square slot, with rays for the rare.</summary>
    public void Field(float size, uint color, bool rays)
    {
        float edge = size * .05f;
        // At size 100 this covers 5 to 95 across, while the hole in Frame runs from 8.5 to 91.5,
        // so a frame laid on top hides the edge.
        using (Inside(edge, edge, size - edge * 2, size - edge * 2 - 3, size * .14f))
        {
            Field(0, 0, size, size, 0, new(size / 2, size * .42f), size * .68f, Palette.Mix(color, 0xFFFAEE, .76f),
                Palette.Mix(color, 0xFFF0D8, .3f), Palette.Dark(color, .25f));
            if (rays) Rays(size / 2, size * .46f, size * .7f, Palette.White, .75f, 10, .2f);
        }
    }

    /// <summary>An enamel button: a lip below, a glossy face above; pressed, the face goes down by the lip.</summary>
    public void Enamel(float x, float y, float width, float height, float corner, uint color, bool pressed = false)
    {
        // At height 60 the lip is 5.4 and a pressed face sinks by 3.4, keeping 2 of the lip in
        // sight.
        float lip = Math.Clamp(height * .09f, 4, 7), sunk = pressed ? lip - 2 : 0;
        Block(x, y + sunk, width, height - sunk, corner, Palette.Ink);
        StepInside(ref x, ref y, ref width, ref height, ref corner);
        y += sunk;
        height -= sunk;
        Block(x, y, width, height, corner, Palette.Dark(color, .36f));
        // Sinking took lip - 2 from the height and this takes the other 2, so the face is equally
        // tall in both states: 48.6 at height 60.
        height -= pressed ? 2 : lip;
        Block(x, y, width, height, corner, Palette.Light(color, .2f), Palette.Dark(color, .09f));
        using (Inside(x, y, width, height, corner))
            Block(x + 5, y + 4, width - 10, height * .42f, corner * .8f, Palette.White, pressed ? .12f : .3f);
        Line(x + .5f, y + .5f, width - 1, height - 1, corner - .5f, Palette.White, 2, .35f);
    }

    /// <summary>From a thing's edge to what its ink surrounds.</summary>
    private static void StepInside(ref float x, ref float y, ref float width, ref float height, ref float corner)
    {
        x += Ink;
        y += Ink;
        width -= Ink * 2;
        height -= Ink * 2;
        corner -= Ink;
    }
}
