/*
 * Paints the effect pictures into square cells of one bitmap and returns it as a texture with
 * mipmaps. Paint goes through the cell numbers, moves the origin to each cell's corner and hands
 * PaintCell a new white paint, so the painters all work in coordinates from 0 to 128. PaintCell
 * chooses by number: some cells are put together from glows, stars, circles and paths, and those
 * without a case of their own take an entry of Things. The helpers change the paint they are
 * given, so the order of calls within a cell matters.
 */
using SkiaSharp;

namespace Hearth.Desktop;

/// <summary>Paints the white pictures that all effects are made of.</summary>
public static class EffectSheet
{
    /// <summary>
    /// The path texts and most radii are written for a cell of 128, so this number can't change
    /// alone.
    /// </summary>
    private const int Cell = 128, Middle = Cell / 2;

    /// <summary>From <see cref="EffectCells.Note"/> on: the outline of each thing, and the lines drawn on it.</summary>
    private static readonly (string Outline, string Lines)[] Things =
    [
        ("M56 14Q64 30 88 34Q110 42 100 70Q94 54 70 54L70 92Q68 116 42 114Q18 110 22 92Q28 74 56 78Z", ""),
        ("M64 12C76 40 100 58 98 82C96 124 32 124 30 82C28 58 52 40 64 12Z", "M48 82Q48 96 60 99"),
        ("M64 14A50 50 0 0 1 64 114A50 50 0 0 1 64 14Z", "M64 34A30 30 0 0 1 64 94A30 30 0 0 1 64 34M64 52V76"),
        ("M64 10L92 44L84 116L44 116L36 44Z", "M38 45L62 56L90 45M62 56V112"),
        ("M64 12L112 64L84 64L84 114L44 114L44 64L16 64Z", ""),
        ("M44 18L90 22L114 62L96 106L44 112L14 70Z", "M48 54L82 60L94 100M48 54L20 70"),
        ("M64 12Q86 26 108 26Q112 92 64 116Q16 92 20 26Q42 26 64 12Z", "M64 38V92M42 56H86"),
        ("M64 12L81 44L117 50L91 76L97 112L64 96L31 112L37 76L11 50L47 44Z", ""),
        ("M22 16H106V58H74V116H54V58H22Z", "M54 58H74M40 20V54"),
        ("M46 12H82V26H76V48Q106 62 102 90Q98 116 64 116Q30 116 26 90Q22 62 52 48V26H46Z", "M30 78Q48 68 64 78T98 78"),
        ("M54 24H74V36Q98 38 104 54H118V70H106Q106 110 64 110Q22 110 22 70H10V54H24Q30 38 54 36Z", "M24 56H104"),
        ("M64 14Q112 14 110 60Q108 82 92 88V112H36V88Q20 82 18 60Q16 14 64 14Z", "M44 52A7 7 0 1 0 45 52M84 52A7 7 0 1 0 85 52M55 96V110M73 96V110"),
        ("M28 46Q28 12 64 12Q102 12 100 44Q98 62 76 70V84H52V58Q76 54 76 44Q74 36 64 36Q52 36 52 46ZM52 96H76V118H52Z", ""),
        ("M40 12H56Q58 58 12 56V40Q42 42 40 12ZM88 12H72Q70 58 116 56V40Q86 42 88 12Z" +
         "M40 116H56Q58 70 12 72V88Q42 86 40 116ZM88 116H72Q70 70 116 72V88Q86 86 88 116Z", ""),
        ("M122 64Q104 58 92 48L96 60H46L30 49H5L15 64L5 79H30L46 68H96L92 80Q104 70 122 64Z", "M17 64H42M95 62V66"),
        ("M26 54H34V44Q34 10 64 10Q94 10 94 44V54H102V114H26ZM50 54H78V44Q78 27 64 27Q50 27 50 44Z", "M64 76V94"),
        ("M14 28H114V100H14Z", "M18 32L64 70L110 32"),
    ];

    public static Texture Paint()
    {
        using SKBitmap bitmap = new(new SKImageInfo(Cell * EffectCells.Columns, Cell * EffectCells.Rows, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (SKCanvas canvas = new(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            // Rays is taken as the highest cell number; a cell above it would stay transparent.
            for (int i = 0; i <= EffectCells.Rays; i++)
            {
                canvas.Save();
                // The remainder gives the column and the quotient the row: with 8 columns, cell 10
                // would start at (256, 128). Restore takes back both this shift and the clip
                // before the next cell.
                canvas.Translate(i % EffectCells.Columns * Cell, i / EffectCells.Columns * Cell);
                // Leaves two clear pixels inside each edge, four between neighbours, so that
                // filtering and the first smaller mipmaps don't mix one picture into the next.
                // Whatever a painter draws beyond that is cut off.
                canvas.ClipRect(new(2, 2, Cell - 2, Cell - 2));
                using SKPaint paint = new() { Color = SKColors.White, IsAntialias = true };
                PaintCell(i, canvas, paint);
                canvas.Restore();
            }
        }

        byte[] pixels = new byte[bitmap.ByteCount];
        // The bitmap's memory goes when the method ends, so the texture gets its own array.
        Marshal.Copy(bitmap.GetPixels(), pixels, 0, pixels.Length);
        return new(new Picture(bitmap.Width, bitmap.Height, pixels)) { Name = "Effects", HasMipmaps = true };
    }

    private static void PaintCell(int cell, SKCanvas canvas, SKPaint paint)
    {
        switch (cell)
        {
            // The pairs are distance and alpha, from the centre at 0 to the rim at 1: here alpha
            // has fallen to .42 at .35 * 60 = 21 pixels.
            case EffectCells.Soft: Glow(canvas, paint, 60, (0, 1), (.35f, .42f), (.7f, .1f), (1, 0)); break;
            case EffectCells.Dot: Glow(canvas, paint, 60, (0, 1), (.5f, .9f), (1, 0)); break;
            case EffectCells.Spark:
                // The arms are only 60 * .1 = 6 pixels from the centre at their notches, and the
                // glow laid over them gives the spark a round core.
                Star(canvas, paint, 4, 60, .1f);
                Glow(canvas, paint, 26, (0, 1), (1, 0));
                break;
            case EffectCells.Smoke: Smoke(canvas, paint); break;
            case EffectCells.Ring:
                // The solid ring covers 50.5 to 57.5 pixels from the centre and the faint one 40
                // to 56, so a pale band shows on the inner side.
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
            case EffectCells.Rays: Rays(canvas, paint); break;
            // Note itself takes entry 0, Note + 3 entry 3, so Things has to keep the order of the
            // cell numbers. A number below Note without a case would index before the array and
            // throw.
            default: Thing(canvas, paint, Things[cell - EffectCells.Note]); break;
        }
    }

    /// <summary>
    /// Works in three layers, each over the last: a dark outline, the shaded face, then the inner
    /// lines.
    /// </summary>
    private static void Thing(SKCanvas canvas, SKPaint paint, (string Outline, string Lines) thing)
    {
        // A stroke lies half on each side of its path. The face covers the inner half, so 6.5
        // pixels of dark edge remain.
        Stroke(paint, 13, new(0x4A, 0x2A, 0x58));
        paint.StrokeJoin = SKStrokeJoin.Round;
        paint.StrokeCap = SKStrokeCap.Round;
        Shape(canvas, paint, thing.Outline);
        // The shading starts at (50, 50) and runs to the lower right corner; clamping keeps
        // everything before that start white.
        SKColor[] shades = [SKColors.White, new(0xC4, 0xAC, 0xC8)];
        using SKShader lit = SKShader.CreateLinearGradient(new(50, 50), new(Cell, Cell), shades, SKShaderTileMode.Clamp);
        using SKPaint face = new() { Shader = lit, IsAntialias = true };
        // Needs a paint of its own, because the other one is set to stroke by now and would draw
        // only the edge.
        Shape(canvas, face, thing.Outline);
        Stroke(paint, 7, new(0x96, 0x70, 0x9C));
        if (thing.Lines != "") Shape(canvas, paint, thing.Lines);
    }

    /// <summary>
    /// The paint stays in stroke style afterwards, so a caller that wants to fill with it has to
    /// set the style back, as MagicCircle does.
    /// </summary>
    private static void Stroke(SKPaint paint, float width, SKColor color)
    {
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = width;
        paint.Color = color;
    }

    private static void Rays(SKCanvas canvas, SKPaint paint)
    {
        using SKShader fading = SKShader.CreateRadialGradient(new(Middle, Middle), 60, [White(1), White(0)], SKShaderTileMode.Clamp);
        paint.Shader = fading;
        // Twelve wedges of 15 degrees, one every 30, leave gaps as wide as themselves. They reach
        // 64 pixels out, but the gradient is clear from 60, so their ends don't show.
        for (int i = 0; i < 12; i++) canvas.DrawArc(new(0, 0, Cell, Cell), i * 30, 15, true, paint);
    }

    /// <summary>
    /// Fills or strokes according to the style that the paint has at the time.
    /// </summary>
    private static void Shape(SKCanvas canvas, SKPaint paint, string outline)
    {
        using SKPath path = SKPath.ParseSvgPathData(outline);
        canvas.DrawPath(path, paint);
    }

    /// <summary>
    /// The stops have to rise from 0 to 1, as fractions of the radius.
    /// </summary>
    private static void Glow(SKCanvas canvas, SKPaint paint, float radius, params ReadOnlySpan<(float At, float Alpha)> stops)
    {
        SKColor[] colors = new SKColor[stops.Length];
        float[] places = new float[stops.Length];
        for (int i = 0; i < stops.Length; i++)
        {
            places[i] = stops[i].At;
            colors[i] = White(stops[i].Alpha);
        }

        using SKShader shader = SKShader.CreateRadialGradient(new(Middle, Middle), radius, colors, places, SKShaderTileMode.Clamp);
        paint.Shader = shader;
        canvas.DrawCircle(Middle, Middle, radius, paint);
        // The shader is disposed on return, so the paint must not keep it for what is drawn next.
        paint.Shader = null;
    }

    private static void Star(SKCanvas canvas, SKPaint paint, int points, float radius, float inner)
    {
        using SKPathBuilder path = new();
        // Corners alternate between the full and the inner length, so five points take ten
        // corners, 36 degrees apart. The angle starts at -90 degrees, which is straight up because
        // y grows downward.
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

    /// <summary>
    /// The width is centred on the radius. The paint is left stroking, and MagicCircle relies on
    /// that for its triangles.
    /// </summary>
    private static void Circle(SKCanvas canvas, SKPaint paint, float radius, float width, float alpha)
    {
        Stroke(paint, width, White(alpha));
        canvas.DrawCircle(Middle, Middle, radius, paint);
    }

    /// <summary>A round cloud with a drawn edge, lit from the upper left. Nothing of it is soft, so a few of them make a puff.</summary>
    private static void Smoke(SKCanvas canvas, SKPaint paint)
    {
        // Uneven radii keep the edge irregular. The longest reach is 27 + 28 + 6 for half the
        // stroke = 61 pixels, just inside the clip at 62, so larger lobes would be cut.
        ReadOnlySpan<float> lobes = [27, 24, 28, 25, 26];
        using SKPathBuilder outline = new();
        // Fills the middle among the lobes. The circles wind the same way, so where they overlap
        // no hole appears.
        outline.AddCircle(Middle, Middle, 34);
        for (int i = 0; i < lobes.Length; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / lobes.Length);
            outline.AddCircle(Middle + cos * 27, Middle + sin * 27, lobes[i]);
        }

        using SKPath cloud = outline.Detach();
        // Comes before the face because it also follows the arcs inside the cloud. The face then
        // hides those and leaves 6 pixels of edge outside.
        Stroke(paint, 12, new(0x86, 0x62, 0x94));
        canvas.DrawPath(cloud, paint);
        // White holds to .55 * 66, about 36 pixels from a centre left of and above the middle, and
        // shades off from there.
        SKColor[] shades = [SKColors.White, SKColors.White, new(0xE4, 0xD2, 0xEA)];
        using SKShader lit = SKShader.CreateRadialGradient(new(52, 50), 66, shades, [0, .55f, 1], SKShaderTileMode.Clamp);
        using SKPaint face = new() { Shader = lit, IsAntialias = true };
        canvas.DrawPath(cloud, face);
    }

    private static void MagicCircle(SKCanvas canvas, SKPaint paint)
    {
        Circle(canvas, paint, 58, 4, 1);
        Circle(canvas, paint, 44, 4, 1);
        // Only the width changes: both triangles are still stroked, in the white that Circle has
        // set.
        paint.StrokeWidth = 3;
        Shape(canvas, paint, "M64 20L102 86L26 86Z");
        Shape(canvas, paint, "M64 108L26 42L102 42Z");
        paint.Style = SKPaintStyle.Fill;
        // The dots sit at 51, midway between the rings at 44 and 58. Those at 0, 3, 6 and 9 are
        // twice as large.
        for (int i = 0; i < 12; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 12);
            canvas.DrawCircle(Middle + 51 * cos, Middle + 51 * sin, i % 3 == 0 ? 4 : 2, paint);
        }
    }

    private static void Beam(SKCanvas canvas, SKPaint paint)
    {
        using SKShader across = SKShader.CreateLinearGradient(new(4, 0), new(Cell - 4, 0), [White(0), White(.8f), White(0)], SKShaderTileMode.Clamp);
        using SKShader down = SKShader.CreateLinearGradient(
            new(0, 2), new(0, Cell - 2), [White(0), White(.6f), White(.85f), White(0)], [0, .08f, .2f, 1], SKShaderTileMode.Clamp);
        using SKShader both = SKShader.CreateCompose(across, down, SKBlendMode.DstIn);
        // DstIn multiplies the gradient across by the alpha of the one down. On the middle line a
        // fifth of the way down that is .8 * .85 = .68, and toward the edges it fades to nothing.
        paint.Shader = both;
        canvas.DrawRect(0, 0, Cell, Cell, paint);
    }

    private static void Swirl(SKCanvas canvas, SKPaint paint)
    {
        Stroke(paint, 9, White(.9f));
        paint.StrokeCap = SKStrokeCap.Round;
        // Three arms start 120 degrees apart. Each turns by 24 * .17 = 4.08 radians while its
        // length grows from 6 to 56.4; with half the stroke that is 60.9, still inside the clip.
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

    /// <summary>
    /// Takes 0 to 1 and cuts off the fraction: .42 becomes 107.
    /// </summary>
    private static SKColor White(float alpha) => SKColors.White.WithAlpha((byte)(alpha * 255));
}
