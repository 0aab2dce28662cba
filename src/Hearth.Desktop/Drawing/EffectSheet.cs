using System.Runtime.InteropServices;
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>Paints the sixteen white pictures that all effects are made of.</summary>
public static class EffectSheet
{
    private const int Cell = 128, Side = 4, Middle = Cell / 2;

    public static Texture Paint()
    {
        using SKBitmap bitmap = new(new SKImageInfo(Cell * Side, Cell * Side, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (SKCanvas canvas = new(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            for (int i = 0; i < Side * Side; i++)
            {
                canvas.Save();
                canvas.Translate(i % Side * Cell, i / Side * Cell);
                canvas.ClipRect(new(2, 2, Cell - 2, Cell - 2));
                using SKPaint paint = new() { Color = SKColors.White, IsAntialias = true };
                PaintCell(i, canvas, paint);
                canvas.Restore();
            }
        }

        byte[] pixels = new byte[bitmap.ByteCount];
        Marshal.Copy(bitmap.GetPixels(), pixels, 0, pixels.Length);
        return new(new Picture(bitmap.Width, bitmap.Height, pixels)) { Name = "Effects", HasMipmaps = true };
    }

    private static void PaintCell(int cell, SKCanvas canvas, SKPaint paint)
    {
        switch (cell)
        {
            case EffectCells.Soft: Glow(canvas, paint, 60, (0, 1), (.35f, .42f), (.7f, .1f), (1, 0)); break;
            case EffectCells.Dot: Glow(canvas, paint, 60, (0, 1), (.5f, .9f), (1, 0)); break;
            case EffectCells.Spark:
                Star(canvas, paint, 4, 60, .1f);
                Glow(canvas, paint, 26, (0, 1), (1, 0));
                break;
            case EffectCells.Smoke: Smoke(canvas, paint); break;
            case EffectCells.Ring:
                Circle(canvas, paint, 54, 7, 1);
                Circle(canvas, paint, 48, 16, .3f);
                break;
            case EffectCells.Flame: Shape(canvas, paint, "M64 4C74 40 108 60 100 92C94 122 34 122 28 92C22 66 50 50 64 4Z"); break;
            case EffectCells.Star: Star(canvas, paint, 5, 58, .48f); break;
            case EffectCells.Slash: Shape(canvas, paint, "M6 92Q40 4 122 30Q52 34 6 92Z"); break;
            case EffectCells.Circle: MagicCircle(canvas, paint); break;
            case EffectCells.Heart: Shape(canvas, paint, "M64 114C8 76 6 40 20 26C36 10 56 18 64 38C72 18 92 10 108 26C122 40 120 76 64 114Z"); break;
            case EffectCells.Beam: Beam(canvas, paint); break;
            case EffectCells.Sleep: Shape(canvas, paint, "M24 20L106 20L106 44L62 84L106 84L106 108L20 108L20 84L64 44L24 44Z"); break;
            case EffectCells.Leaf: Shape(canvas, paint, "M14 110Q12 30 112 14Q104 110 14 110Z"); break;
            case EffectCells.Plus:
                canvas.DrawRoundRect(48, 12, 32, 104, 10, 10, paint);
                canvas.DrawRoundRect(12, 48, 104, 32, 10, 10, paint);
                break;
            case EffectCells.Swirl: Swirl(canvas, paint); break;
            case EffectCells.Burst: Star(canvas, paint, 9, 60, .5f); break;
        }
    }

    private static void Shape(SKCanvas canvas, SKPaint paint, string outline)
    {
        using SKPath path = SKPath.ParseSvgPathData(outline);
        canvas.DrawPath(path, paint);
    }

    private static void Glow(SKCanvas canvas, SKPaint paint, float radius, params ReadOnlySpan<(float At, float Alpha)> stops)
    {
        SKColor[] colors = new SKColor[stops.Length];
        float[] places = new float[stops.Length];
        for (int i = 0; i < stops.Length; i++) (places[i], colors[i]) = (stops[i].At, White(stops[i].Alpha));
        using SKShader shader = SKShader.CreateRadialGradient(new(Middle, Middle), radius, colors, places, SKShaderTileMode.Clamp);
        paint.Shader = shader;
        canvas.DrawCircle(Middle, Middle, radius, paint);
        paint.Shader = null;
    }

    private static void Star(SKCanvas canvas, SKPaint paint, int points, float radius, float inner)
    {
        using SKPathBuilder path = new();
        for (int i = 0; i < points * 2; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.PI / points - MathF.PI / 2);
            float length = i % 2 == 0 ? radius : radius * inner;
            if (i == 0) path.MoveTo(Middle + cos * length, Middle + sin * length);
            else path.LineTo(Middle + cos * length, Middle + sin * length);
        }

        path.Close();
        using SKPath star = path.Detach();
        canvas.DrawPath(star, paint);
    }

    private static void Circle(SKCanvas canvas, SKPaint paint, float radius, float width, float alpha)
    {
        (paint.Style, paint.StrokeWidth, paint.Color) = (SKPaintStyle.Stroke, width, White(alpha));
        canvas.DrawCircle(Middle, Middle, radius, paint);
    }

    private static void Smoke(SKCanvas canvas, SKPaint paint)
    {
        ReadOnlySpan<float> puffs = [24, 19, 28, 21, 26, 18, 29, 22, 25];
        paint.Color = White(.5f);
        for (int i = 0; i < puffs.Length; i++)
            canvas.DrawCircle(Middle + MathF.Cos(i * .7f) * 26, Middle + MathF.Sin(i * .7f) * 24, puffs[i], paint);
        paint.Color = SKColors.White;
        canvas.DrawCircle(60, 58, 30, paint);
    }

    private static void MagicCircle(SKCanvas canvas, SKPaint paint)
    {
        Circle(canvas, paint, 58, 4, 1);
        Circle(canvas, paint, 44, 4, 1);
        paint.StrokeWidth = 3;
        Shape(canvas, paint, "M64 20L102 86L26 86Z");
        Shape(canvas, paint, "M64 108L26 42L102 42Z");
        paint.Style = SKPaintStyle.Fill;
        for (int i = 0; i < 12; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 12);
            canvas.DrawCircle(Middle + 51 * cos, Middle + 51 * sin, i % 3 == 0 ? 4 : 2, paint);
        }
    }

    private static void Beam(SKCanvas canvas, SKPaint paint)
    {
        using SKShader across = SKShader.CreateLinearGradient(new(4, 0), new(Cell - 4, 0), [White(0), White(.8f), White(0)], SKShaderTileMode.Clamp);
        using SKShader down = SKShader.CreateLinearGradient(new(0, 2), new(0, Cell - 2), [White(1), White(0)], SKShaderTileMode.Clamp);
        using SKShader both = SKShader.CreateCompose(across, down, SKBlendMode.DstIn);
        paint.Shader = both;
        canvas.DrawRect(0, 0, Cell, Cell, paint);
    }

    private static void Swirl(SKCanvas canvas, SKPaint paint)
    {
        (paint.Style, paint.StrokeWidth, paint.StrokeCap, paint.Color) = (SKPaintStyle.Stroke, 9, SKStrokeCap.Round, White(.9f));
        for (int arm = 0; arm < 3; arm++)
        {
            using SKPathBuilder path = new();
            for (int i = 0; i <= 24; i++)
            {
                (float sin, float cos) = MathF.SinCos(i * .17f + arm * MathF.Tau / 3);
                float length = 6 + i * 2.1f;
                if (i == 0) path.MoveTo(Middle + length * cos, Middle + length * sin);
                else path.LineTo(Middle + length * cos, Middle + length * sin);
            }

            using SKPath curve = path.Detach();
            canvas.DrawPath(curve, paint);
        }
    }

    private static SKColor White(float alpha) => SKColors.White.WithAlpha((byte)(alpha * 255));
}
