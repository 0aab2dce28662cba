namespace Quillmoor.Art.Interface;

/// <summary>Paints in the house style: flat shapes with soft gradients, drawn with plum ink and lit from above.</summary>
public sealed partial class Brush(SKCanvas canvas) : IDisposable
{
    private readonly SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };

    public SKCanvas Canvas { get; } = canvas;

    public void Dispose() => paint.Dispose();

    public void Block(float x, float y, float width, float height, float corner, uint color, float alpha = 1)
    {
        Fill(color, alpha);
        Canvas.DrawRoundRect(x, y, width, height, corner, corner, paint);
    }

    /// <summary>A block whose colour runs from top to bottom.</summary>
    public void Block(float x, float y, float width, float height, float corner, uint top, uint bottom, float alpha = 1)
    {
        using (Fade(y, y + height, top, bottom, alpha, alpha)) Canvas.DrawRoundRect(x, y, width, height, corner, corner, paint);
    }

    /// <summary>A veil of one colour that grows thicker or thinner from top to bottom.</summary>
    public void Veil(float x, float y, float width, float height, uint color, float top, float bottom)
    {
        using (Fade(y, y + height, color, color, top, bottom)) Canvas.DrawRect(x, y, width, height, paint);
    }

    /// <summary>A line along the inner edge of a block.</summary>
    public void Line(float x, float y, float width, float height, float corner, uint color, float thickness, float alpha = 1)
    {
        Stroke(color, thickness, alpha);
        float half = thickness / 2;
        Canvas.DrawRoundRect(x + half, y + half, width - thickness, height - thickness, corner - half, corner - half, paint);
    }

    public void Shape(SKPath path, uint color, float alpha = 1)
    {
        Fill(color, alpha);
        Canvas.DrawPath(path, paint);
    }

    /// <summary>A shape whose colour runs from top to bottom, with an ink line around it.</summary>
    public void Shape(SKPath path, uint top, uint bottom, float ink)
    {
        if (ink > 0) Outline(path, Palette.Ink, ink);
        SKRect box = path.Bounds;
        using (Fade(box.Top, box.Bottom, top, bottom)) Canvas.DrawPath(path, paint);
    }

    /// <summary>The shape itself and a rim of <paramref name="thickness"/> around it.</summary>
    public void Outline(SKPath path, uint color, float thickness, float alpha = 1)
    {
        Stroke(color, thickness * 2, alpha);
        paint.Style = SKPaintStyle.StrokeAndFill;
        Canvas.DrawPath(path, paint);
    }

    public void Trace(SKPath path, uint color, float thickness, float alpha = 1)
    {
        Stroke(color, thickness, alpha);
        Canvas.DrawPath(path, paint);
    }

    /// <summary>A line whose colour runs from top to bottom.</summary>
    public void Trace(SKPath path, uint top, uint bottom, float thickness)
    {
        SKRect box = path.Bounds;
        using (Fade(box.Top - thickness / 2, box.Bottom + thickness / 2, top, bottom))
        {
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = thickness;
            Canvas.DrawPath(path, paint);
        }
    }

    public void Segment(float x0, float y0, float x1, float y1, uint color, float thickness, float alpha = 1)
    {
        Stroke(color, thickness, alpha);
        Canvas.DrawLine(x0, y0, x1, y1, paint);
    }

    /// <summary>A line of stitches.</summary>
    public void Stitches(SKPath path, uint color, float thickness, float alpha)
    {
        using SKPathEffect gaps = SKPathEffect.CreateDash([9, 6], 0);
        paint.PathEffect = gaps;
        Trace(path, color, thickness, alpha);
        paint.PathEffect = null;
    }

    /// <summary>A white block with soft edges.</summary>
    public void Shadow(float x, float y, float width, float height, float corner, float blur)
    {
        using (Softly(blur)) Block(x, y, width, height, corner, Palette.White);
    }

    /// <summary>Gives soft edges to what is filled until the answer is disposed.</summary>
    public Softness Softly(float blur) => new(paint, SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur));

    /// <summary>Puffs that run into each other without an edge, thicker or thinner from the top down.</summary>
    public void Smoke(uint color, float top, float bottom, params ReadOnlySpan<(float X, float Y, float Radius)> puffs)
    {
        const float softness = .22f;
        using SKPathBuilder outline = new();
        float largest = 0;
        foreach ((float x, float y, float radius) in puffs)
        {
            outline.AddCircle(x, y, radius);
            largest = MathF.Max(largest, radius);
        }

        using SKPath cloud = outline.Detach();
        using (Fade(cloud.Bounds.Top, cloud.Bounds.Bottom, color, color, top, bottom))
        using (Softly(largest * softness))
            Canvas.DrawPath(cloud, paint);
    }

    /// <summary>A round light (or shade) that fades to nothing at its rim.</summary>
    public void Glow(float x, float y, float radius, uint color, float alpha)
    {
        using (Radiate(x, y, radius, [Palette.Skia(color, alpha), Palette.Skia(color, alpha * .36f), Palette.Skia(color, 0)], [0, .45f, 1]))
            Canvas.DrawCircle(x, y, radius, paint);
    }

    public void Rays(float x, float y, float radius, uint color, float alpha, int count = 12, float turn = 0)
    {
        using (Radiate(x, y, radius, [Palette.Skia(color, alpha), Palette.Skia(color, 0)], [0, 1]))
        {
            float half = MathF.PI / count * .55f;
            for (int i = 0; i < count; i++)
            {
                float angle = i * MathF.Tau / count + turn;
                using SKPath ray = Shapes.Around(3, corner => corner == 0 ? new(x, y)
                    : Shapes.At(x, y, radius, angle + (corner == 1 ? -half : half)));
                Canvas.DrawPath(ray, paint);
            }
        }
    }

    /// <summary>Fills a block with colours that spread from a centre.</summary>
    public void Field(float x, float y, float width, float height, float corner, SKPoint centre, float radius, params ReadOnlySpan<uint> colors)
    {
        SKColor[] stops = new SKColor[colors.Length];
        for (int i = 0; i < stops.Length; i++) stops[i] = Palette.Skia(colors[i]);
        using (Radiate(centre.X, centre.Y, radius, stops, null)) Canvas.DrawRoundRect(x, y, width, height, corner, corner, paint);
    }

    /// <summary>Keeps what follows inside a block until the answer is disposed.</summary>
    public Scope Inside(float x, float y, float width, float height, float corner)
    {
        Canvas.Save();
        using SKRoundRect block = new(SKRect.Create(x, y, width, height), corner);
        Canvas.ClipRoundRect(block, SKClipOperation.Intersect, true);
        return new(Canvas);
    }

    public Scope Inside(SKPath path)
    {
        Canvas.Save();
        Canvas.ClipPath(path, SKClipOperation.Intersect, true);
        return new(Canvas);
    }

    /// <summary>Turns left and right round about x = <paramref name="width"/> / 2 until the answer is disposed; 0 leaves them.</summary>
    public Scope Mirrored(float width)
    {
        Canvas.Save();
        if (width > 0) Canvas.Concat(SKMatrix.CreateScale(-1, 1, width / 2, 0));
        return new(Canvas);
    }

    /// <summary>Paints around that place, at another size and turned with the clock, until the answer is disposed.</summary>
    public Scope At(float x, float y, float scale = 1, float degrees = 0)
    {
        Canvas.Save();
        Canvas.Translate(x, y);
        Canvas.Scale(scale);
        Canvas.RotateDegrees(degrees);
        return new(Canvas);
    }

    /// <summary>Puts the canvas back as it was.</summary>
    public readonly struct Scope(SKCanvas canvas) : IDisposable
    {
        public void Dispose() => canvas.Restore();
    }

    /// <summary>Ends with the edges sharp again.</summary>
    public readonly struct Softness : IDisposable
    {
        private readonly SKPaint paint;

        internal Softness(SKPaint paint, SKMaskFilter filter) => (this.paint = paint).MaskFilter = filter;

        public void Dispose()
        {
            paint.MaskFilter?.Dispose();
            paint.MaskFilter = null;
        }
    }

    private void Fill(uint color, float alpha)
    {
        paint.Style = SKPaintStyle.Fill;
        paint.Color = Palette.Skia(color, alpha);
    }

    private void Stroke(uint color, float thickness, float alpha)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.Color = Palette.Skia(color, alpha);
        paint.StrokeWidth = thickness;
    }

    private Shading Fade(float top, float bottom, uint first, uint last, float firstAlpha = 1, float lastAlpha = 1) =>
        Use(SKShader.CreateLinearGradient(new(0, top), new(0, bottom), [Palette.Skia(first, firstAlpha), Palette.Skia(last, lastAlpha)],
            SKShaderTileMode.Clamp));

    private Shading Radiate(float x, float y, float radius, SKColor[] colors, float[]? places) =>
        Use(SKShader.CreateRadialGradient(new(x, y), radius, colors, places, SKShaderTileMode.Clamp));

    private Shading Use(SKShader shader)
    {
        Fill(Palette.White, 1);
        paint.Shader = shader;
        return new(paint, shader);
    }

    private readonly struct Shading(SKPaint paint, SKShader shader) : IDisposable
    {
        public void Dispose()
        {
            paint.Shader = null;
            shader.Dispose();
        }
    }
}
