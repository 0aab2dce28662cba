namespace Quillmoor.Art;

/// <summary>Coloured shapes, back to front, that are drawn as one thing: a single ink line around all, each shape lit from the upper left.</summary>
/// <param name="unit">Size of the thing's finest lines; 1 suits a thing of 64.</param>
public sealed class Relief(float unit = 1) : IDisposable
{
    private readonly List<(SKPath Shape, SKRect Box, uint Color, bool IsOwn)> layers = [];

    /// <summary>Adds a shape that the relief disposes of.</summary>
    public Relief Add(uint color, SKPath shape)
    {
        layers.Add((shape, shape.Bounds, color, true));
        return this;
    }

    public Relief Add(uint color, string svg) => Add(color, Shapes.Svg(svg));

    /// <summary>Adds a shape that belongs to somebody else.</summary>
    public Relief Share(uint color, SKPath shape, SKRect box)
    {
        layers.Add((shape, box, color, false));
        return this;
    }

    /// <summary>Draws a thing that is given as colours and SVG paths.</summary>
    public static void Draw(SKCanvas canvas, float unit, float ink, params ReadOnlySpan<(uint Color, string Svg)> layers)
    {
        using Relief relief = new(unit);
        foreach ((uint color, string svg) in layers) relief.Add(color, svg);
        relief.Draw(canvas, ink);
    }

    public void Draw(SKCanvas canvas, float ink = 4)
    {
        using SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
        paint.Style = SKPaintStyle.StrokeAndFill;
        paint.StrokeWidth = ink * 2 * unit;
        paint.Color = Palette.Skia(Palette.Ink);
        if (ink > 0) foreach ((SKPath shape, _, _, _) in layers) canvas.DrawPath(shape, paint);
        foreach ((SKPath shape, SKRect box, uint color, _) in layers) DrawLayer(canvas, paint, shape, box, color);
    }

    public void Dispose()
    {
        foreach ((SKPath shape, _, _, bool isOwn) in layers)
            if (isOwn) shape.Dispose();
        layers.Clear();
    }

    private void DrawLayer(SKCanvas canvas, SKPaint paint, SKPath shape, SKRect box, uint color)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 2.2f * unit;
        paint.Color = Palette.Skia(Palette.Dark(color, .72f));
        canvas.DrawPath(shape, paint);

        paint.Style = SKPaintStyle.Fill;
        paint.Color = SKColors.White;
        SKColor[] colors = [Palette.Skia(Palette.Light(color, .22f)), Palette.Skia(color), Palette.Skia(Palette.Dark(color, .2f))];
        using (SKShader light = SKShader.CreateLinearGradient(new(box.Left, box.Top), new(box.Left + box.Width * .45f, box.Bottom), colors,
                   [0, .5f, 1], SKShaderTileMode.Clamp))
        {
            paint.Shader = light;
            canvas.DrawPath(shape, paint);
            paint.Shader = null;
        }

        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 3.4f * unit;
        canvas.Translate(-1.1f * unit, -1.5f * unit);
        paint.Color = Palette.Skia(Palette.Dark(color, .6f), .38f);
        canvas.DrawPath(shape, paint);
        canvas.Translate(2.4f * unit, 3.2f * unit);
        paint.Color = Palette.Skia(0xFFFBEC, .55f);
        canvas.DrawPath(shape, paint);
        canvas.Restore();
    }
}
