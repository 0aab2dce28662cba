namespace Quillmoor.Art.Rooms.Dungeons;

/// <summary>What the painted grounds and backcloths of several lands need. Sizes are in units of the stage.</summary>
internal static class Scenery
{
    /// <summary>A soft line through points, or the shape inside it.</summary>
    public static SKPath Soft(bool isClosed, params ReadOnlySpan<SKPoint> points)
    {
        using SKPathBuilder path = new();
        int last = points.Length - 1;
        path.MoveTo(isClosed ? Between(points[last], points[0]) : points[0]);
        for (int i = 0; i <= last; i++)
        {
            if (isClosed || i < last) path.QuadTo(points[i], i == last - 1 && !isClosed ? points[last] : Between(points[i],
                points[(i + 1) % points.Length]));
        }

        if (isClosed) path.Close();
        return path.Detach();
    }

    /// <summary>A round shape that is never twice the same.</summary>
    public static SKPath Lump(ref Dice dice, float x, float y, float halfWidth, float halfHeight, float rough = .16f, int corners = 9)
    {
        Span<SKPoint> points = stackalloc SKPoint[corners];
        for (int i = 0; i < corners; i++)
        {
            (float sin, float cos) = MathF.SinCos((i + dice.Roll(-.25f, .25f)) * MathF.Tau / corners);
            float size = 1.08f * dice.Roll(1 - rough, 1 + rough);
            points[i] = new(x + cos * halfWidth * size, y + sin * halfHeight * size);
        }

        return Soft(true, points);
    }

    /// <summary>All of the ground from one colour in the distance to another in front, with soft patches of light and shade.</summary>
    public static void Earth(this Brush brush, ref Dice dice, uint far, uint near, uint light, uint dark, float strength = .34f) =>
        brush.Mottle(ref dice, new(-8, Stage.Far, 8, 8), 60, 2.4f, light, dark, strength, (far, near));

    /// <summary>Large soft patches of light and shade, so that no part of the ground looks like another.</summary>
    public static void Mottle(this Brush brush, ref Dice dice, SKRect area, int count, float largest, uint light, uint dark, float strength,
        (uint Far, uint Near)? ground = null)
    {
        const int Fineness = 8;   // so soft that a small picture does, and takes a tenth of the time
        using SKSurface surface = SKSurface.Create(new SKImageInfo((int)(area.Width * Fineness), (int)(area.Height * Fineness)));
        using Brush small = new(surface.Canvas);
        surface.Canvas.Scale(Fineness);
        surface.Canvas.Translate(-area.Left, -area.Top);
        if (ground is { } colors) small.Block(area.Left, area.Top, area.Width, area.Height, 0, colors.Far, colors.Near);
        for (int i = 0; i < count; i++)
            small.Glow(dice.Roll(area.Left, area.Right), dice.Roll(area.Top, area.Bottom), dice.Roll(.4f, 1) * largest, i % 2 == 0 ? light : dark,
                strength * dice.Roll(.5f, 1));
        using SKImage patches = surface.Snapshot();
        brush.Canvas.DrawImage(patches, area, new SKSamplingOptions(SKFilterMode.Linear));
    }

    /// <summary>A flat stone: dark foot, light brow, worn face.</summary>
    public static void Slab(this Brush brush, ref Dice dice, float x, float y, float halfWidth, float halfHeight, uint color, int corners = 8)
    {
        Dice same = dice;
        using SKPath foot = Lump(ref same, x + .03f, y + .09f, halfWidth * 1.04f, halfHeight * 1.04f, .12f, corners);
        using SKPath stone = Lump(ref dice, x, y, halfWidth, halfHeight, .12f, corners);
        brush.Shape(foot, Palette.Dark(color, .55f), .75f);
        brush.Shape(stone, Palette.Light(color, .3f), Palette.Dark(color, .06f), 0);
        using (brush.Inside(stone))
        {
            using SKPath face = Lump(ref dice, x + halfWidth * .05f, y + halfHeight * .14f, halfWidth * .86f, halfHeight * .84f, .1f, corners);
            brush.Shape(face, color, .75f);
        }
    }

    /// <summary>Still water that has the light of the place in it, and a rim.</summary>
    public static void Puddle(this Brush brush, SKPath shape, uint water, uint light, uint bank)
    {
        brush.Outline(shape, Palette.Dark(bank, .35f), .1f, .55f);
        brush.Shape(shape, Palette.Light(water, .35f), Palette.Dark(water, .15f), 0);
        SKRect box = shape.Bounds;
        using (brush.Inside(shape))
        {
            brush.Glow(box.MidX, box.Top, box.Width * .45f, light, .75f);
            brush.Trace(shape, Palette.Light(water, .75f), .07f, .7f);
        }
    }

    /// <summary>Blades of grass or fern on one foot.</summary>
    public static void Blades(this Brush brush, ref Dice dice, float x, float y, float height, uint color, int count = 5)
    {
        for (int i = 0; i < count; i++)
        {
            float lean = (i - (count - 1) / 2f) / count * 1.6f + dice.Roll(-.1f, .1f), tall = height * (1.05f - MathF.Abs(lean) * .4f);
            float half = height * .09f;
            using SKPathBuilder path = new();
            path.MoveTo(x - half, y);
            path.QuadTo(x + lean * tall * .2f - half, y - tall * .6f, x + lean * tall * .8f, y - tall);
            path.QuadTo(x + lean * tall * .3f + half, y - tall * .5f, x + half, y);
            path.Close();
            using SKPath blade = path.Detach();
            brush.Shape(blade, Palette.Light(color, .3f), Palette.Dark(color, .12f), 0);
        }
    }

    /// <summary>A root or a branch on the ground, from its thick end on.</summary>
    public static void Limb(this Brush brush, uint color, float width, params ReadOnlySpan<SKPoint> through)
    {
        const int Steps = 18;
        Span<Vector4> places = stackalloc Vector4[through.Length];
        for (int i = 0; i < places.Length; i++) places[i] = new(through[i].X, through[i].Y, 0, 0);
        Span<SKPoint> outline = stackalloc SKPoint[Steps * 2 + 2];
        for (int i = 0; i <= Steps; i++)
        {
            float u = i / (float)Steps, half = width * (1 - .85f * u) / 2;
            Vector4 at = Curves.Through(places, u), slope = Curves.Through(places, u + .01f) - Curves.Through(places, u - .01f);
            Vector2 aside = Vector2.Normalize(new(-slope.Y, slope.X)) * half;
            outline[i] = new(at.X + aside.X, at.Y + aside.Y);
            outline[^(i + 1)] = new(at.X - aside.X, at.Y - aside.Y);
        }

        using SKPath limb = Soft(true, outline);
        using (brush.At(.04f, width * .4f)) brush.Shape(limb, Palette.Dark(color, .7f), .45f);
        brush.Outline(limb, Palette.Dark(color, .5f), .03f, .7f);
        brush.Shape(limb, color);
        using (brush.Inside(limb))
        using (brush.At(0, -width * .34f))
            brush.Shape(limb, Palette.Light(color, .3f), .8f);
    }

    /// <summary>A crack with a lit lower lip. It wanders from one end to the other.</summary>
    public static void Crack(this Brush brush, ref Dice dice, SKPoint from, SKPoint to, float width, uint depth, uint lip)
    {
        Span<SKPoint> points = stackalloc SKPoint[7];
        float away = SKPoint.Distance(from, to) * .09f;
        for (int i = 0; i < points.Length; i++)
        {
            float u = i / 6f, aside = i is 0 or 6 ? 0 : away;
            points[i] = new(from.X + (to.X - from.X) * u + dice.Roll(-aside, aside), from.Y + (to.Y - from.Y) * u + dice.Roll(-aside, aside));
        }

        using SKPathBuilder path = new();
        path.MoveTo(points[0]);
        foreach (SKPoint point in points[1..]) path.LineTo(point);
        using SKPath crack = path.Detach();
        using (brush.At(0, width * .7f)) brush.Trace(crack, lip, width * .7f, .6f);
        brush.Trace(crack, depth, width);
    }

    private static SKPoint Between(SKPoint a, SKPoint b) => new((a.X + b.X) / 2, (a.Y + b.Y) / 2);
}
