namespace Quillmoor.Art;

/// <summary>Outlines that more than one picture needs.</summary>
public static class Shapes
{
    public static SKPath Star(float x, float y, float radius, float inner = .52f, int points = 5) =>
        Around(points * 2, i => At(x, y, i % 2 == 0 ? radius : radius * inner, i * MathF.PI / points));

    public static SKPath Polygon(float x, float y, float radius, int corners, float turn = 0) =>
        Around(corners, i => At(x, y, radius, i * MathF.Tau / corners + turn));

    public static SKPath Block(float x, float y, float width, float height, float corner)
    {
        using SKPathBuilder path = new();
        path.AddRoundRect(SKRect.Create(x, y, width, height), corner, corner);
        return path.Detach();
    }

    /// <summary>A disc, with a round hole if <paramref name="hole"/> is more than 0.</summary>
    public static SKPath Disc(float x, float y, float radius, float hole = 0)
    {
        using SKPathBuilder path = new();
        path.AddCircle(x, y, radius);
        if (hole > 0)
        {
            path.AddCircle(x, y, hole);
            path.FillType = SKPathFillType.EvenOdd;
        }

        return path.Detach();
    }

    /// <summary>An SVG path with numbers put in.</summary>
    public static SKPath Of(FormattableString data) => Svg(FormattableString.Invariant(data));

    public static SKPath Oval(float x, float y, float radiusX, float radiusY)
    {
        using SKPathBuilder path = new();
        path.AddOval(new(x - radiusX, y - radiusY, x + radiusX, y + radiusY));
        return path.Detach();
    }

    public static SKPath Svg(string data) => SKPath.ParseSvgPathData(data) ?? throw new FormatException($"'{data}' is no path.");

    /// <summary>The area of a line drawn with a round brush.</summary>
    public static SKPath Line(SKPath track, float width)
    {
        using SKPaint pen = new() { Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        pen.StrokeWidth = width;
        return pen.GetFillPath(track) ?? throw new ArgumentException("The line has no length.");
    }

    /// <summary>A closed line through points; the first one is straight up at angle 0.</summary>
    public static SKPath Around(int count, Func<int, SKPoint> point)
    {
        using SKPathBuilder path = new();
        for (int i = 0; i < count; i++)
        {
            if (i == 0) path.MoveTo(point(i));
            else path.LineTo(point(i));
        }

        path.Close();
        return path.Detach();
    }

    public static SKPoint At(float x, float y, float distance, float angle) =>
        new(x + distance * MathF.Sin(angle), y - distance * MathF.Cos(angle));
}
