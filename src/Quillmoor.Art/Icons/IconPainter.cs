using SkiaSharp;

namespace Quillmoor.Art.Icons;

/// <summary>Draws recipes in the house style: one ink silhouette behind all, each layer lit from the upper left.</summary>
internal static class IconPainter
{
    private const float Field = 64;

    /// <summary>Thickness of the outline on the field.</summary>
    private const float Ink = 4;

    public static void Draw(SKCanvas canvas, Recipe recipe, SKRect place, uint tint, uint metal, bool faded)
    {
        canvas.Save();
        canvas.Translate(place.Left, place.Top);
        canvas.Scale(place.Width / Field, place.Height / Field);
        using SKPaint paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
        paint.Style = SKPaintStyle.StrokeAndFill;
        paint.StrokeWidth = Ink * 2;
        paint.Color = Palette.Skia(Palette.Ink);
        foreach (Recipe.Layer layer in recipe.Layers) canvas.DrawPath(layer.Shape, paint);
        foreach (Recipe.Layer layer in recipe.Layers)
        {
            uint color = Resolve(layer.Color, tint, metal);
            DrawLayer(canvas, paint, layer, faded ? Palette.Mix(color, 0xA898B2, .76f) : color);
        }

        canvas.Restore();
    }

    private static uint Resolve(string color, uint tint, uint metal) => color switch
    {
        "tint" => tint,
        "light" => Palette.Light(tint, .42f),
        "metal" => metal,
        _ => Colors.Named[color],
    };

    private static void DrawLayer(SKCanvas canvas, SKPaint paint, Recipe.Layer layer, uint color)
    {
        SKRect box = layer.Box;
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 2.2f;
        paint.Color = Palette.Skia(Palette.Dark(color, .72f));
        canvas.DrawPath(layer.Shape, paint);

        paint.Style = SKPaintStyle.Fill;
        paint.Color = SKColors.White;
        SKColor[] colors = [Palette.Skia(Palette.Light(color, .22f)), Palette.Skia(color), Palette.Skia(Palette.Dark(color, .2f))];
        using (SKShader light = SKShader.CreateLinearGradient(new(box.Left, box.Top), new(box.Left + box.Width * .45f, box.Bottom), colors,
                   [0, .5f, 1], SKShaderTileMode.Clamp))
        {
            paint.Shader = light;
            canvas.DrawPath(layer.Shape, paint);
            paint.Shader = null;
        }

        canvas.Save();
        canvas.ClipPath(layer.Shape, SKClipOperation.Intersect, true);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 3.4f;
        canvas.Translate(-1.1f, -1.5f);
        paint.Color = Palette.Skia(Palette.Dark(color, .6f), .38f);
        canvas.DrawPath(layer.Shape, paint);
        canvas.Translate(2.4f, 3.2f);
        paint.Color = Palette.Skia(0xFFFBEC, .55f);
        canvas.DrawPath(layer.Shape, paint);
        canvas.Restore();
    }
}
