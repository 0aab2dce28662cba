/*
 * Paints the features of a face on a square canvas whose middle is the origin and whose width is
 * 200 units. Make sets up that space and runs Draw, which paints cheek, eye and brow for each side
 * in the eye's own coordinates, then the mouth in its own. Expression bends the eyes and brows to
 * the mood, while Mouth picks a drawing for it. All drawing goes through one shared paint, which
 * Fill and Stroke set again before each use.
 */
using Quillmoor.Art.Figures;

namespace Quillmoor.Art.Portraits;

/// <summary>Eyes, brows, cheeks and mouth as a picture of the whole head, seen straight from the front.</summary>
internal sealed class PaintedFace : IDisposable
{
    /// <summary>Seen from the eye.</summary>
    private const float BrowY = -36, CheekX = 23, CheekY = 25;

    /// <summary>
    /// The mouths are drawn around this height. Draw moves it to the origin before scaling, so with
    /// MouthY 50 and MouthSize .8 a point at 51 lands at 50 + .8 * 10 = 58.
    /// </summary>
    private const float UsualMouthY = 41;
    private const uint Line = 0x3A1E33, Throat = 0x7A2440, Tongue = 0xF0788C, Tooth = 0xFFFAF0;

    private readonly Features features;
    private readonly Mood mood;
    private readonly SKCanvas canvas;
    /// <summary>
    /// Fill and Stroke return this same object, so use their result at once: the next call changes
    /// its colour and style.
    /// </summary>
    private readonly SKPaint paint = new() { IsAntialias = true, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };

    private PaintedFace(Features features, Mood mood, SKCanvas canvas) => (this.features, this.mood, this.canvas) = (features, mood, canvas);

    /// <param name="size">Pixels across the whole head.</param>
    public static Picture Make(Features features, Mood mood, int size) => Painting.Make(size, size, canvas =>
    {
        canvas.Translate(size / 2f, size / 2f);
        canvas.Scale(size / 200f);
        using PaintedFace face = new(features, mood, canvas);
        face.Draw();
    });

    public void Dispose() => paint.Dispose();

    private bool IsDark => Luma(features.Skin) < 150;

    private uint Lips => IsDark ? 0x5A1830u : 0x8E2C42;

    private void Draw()
    {
        // Side is -1 on the left of the picture and 1 on the right. Multiplying x by it mirrors a
        // shape, so positive x points away from the nose on both sides.
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            Expression expression = Expression.Of(mood, side);
            canvas.Save();
            canvas.Translate(features.Eye.X * side, features.Eye.Y);
            // Cheek and brow are measured from the eye and grow with it, so a new EyeSize moves
            // them too.
            canvas.Scale(features.EyeSize);
            Cheek(side, expression);
            Eye(side, expression);
            Brow(side, expression);
            canvas.Restore();
        }

        // Without a height for the mouth none is painted; the eyes are done by then.
        if (features.MouthY is not { } mouthY) return;
        canvas.Translate(0, mouthY);
        canvas.Scale(features.MouthSize);
        canvas.Translate(0, -UsualMouthY);
        Mouth();
    }

    private void Cheek(int side, in Expression expression)
    {
        (float x, float y) = (CheekX * side, CheekY - expression.Cheeks);
        uint blush = Palette.Mix(features.Skin, 0xF2604E, features.IsOld ? .5f : .62f);
        SKColor[] colors = [Palette.Skia(blush, .95f), Palette.Skia(blush, .8f), Palette.Skia(blush, 0)];
        // The gradient fills a circle of radius 1, which the canvas stretches to an oval of 16 by
        // 11. The white passed to Fill doesn't show, since the shader gives the colours.
        using (paint.Shader = SKShader.CreateRadialGradient(default, 1, colors, [0, .62f, 1], SKShaderTileMode.Clamp))
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.Scale(16, 11);
            canvas.DrawCircle(0, 0, 1, Fill(0xFFFFFF));
            canvas.Restore();
        }

        // The paint is shared: a shader left in it would colour the fills and strokes that follow.
        paint.Shader = null;
        uint mark = Palette.Dark(features.Skin, .3f), freckle = Palette.Mix(mark, 0xB04A2A, .4f);
        // Five spots, 6.2 apart and alternately 9 and 3 above the cheek's middle; they rise with
        // it. Without freckles the loop ends before its first round.
        for (int i = 0; i < 5 && features.HasFreckles; i++) canvas.DrawCircle(x + (i * 6.2f - 14) * side, y - 9 + i % 2 * 6, 1.5f, Fill(freckle));
        if (!features.IsOld) return;
        // Two wrinkles beside the outer corner that spread outwards: one runs from y 0 to -6, the
        // other from 4 to 10.
        for (int i = -1; i <= 1; i += 2) Curve(side, new(21, 2 + i * 2), new(25, 2 + i * 4), new(29, 2 + i * 8), 1.5f, mark);
        Curve(side, new(-18, 19), new(-10, 26), new(-13, 35), 1.5f, mark);
    }

    private void Eye(int side, in Expression expression)
    {
        (float wide, float high) = features.EyeShape switch { 1 => (16.4f, 26f), 2 => (18.6f, 23f), 3 => (16.6f, 22.5f), _ => (17.4f, 24.5f) };
        if (features.IsYoung) (wide, high) = (wide * 1.08f, high * 1.06f);
        if (expression.IsLaughing)
        {
            // a dark line needs a light lid
            if (Luma(features.Skin) < 96) canvas.DrawOval(0, -2, wide, high * .72f, Fill(Palette.Light(features.Skin, .38f)));
            // A closed eye is an arc. Its bend at -19 only pulls the line, whose top is at .25 * 7
            // - .5 * 19 + .25 * 7 = -6.
            Curve(1, new(-wide, 7), new(0, -19), new(wide, 7), 5.6f, Line);
            if (features.HasLashes) Lashes(side, wide, 3);
            return;
        }

        // A negative lid opens the eye beyond its usual height: -.5 makes it 1.3 times as high.
        float open = expression.Lid < 0 ? 1 - expression.Lid * .6f : 1;
        using SKPath eye = Shapes.Oval(0, 0, wide, high * open);
        canvas.Save();
        // Iris and lids are larger than the opening or may slide past it, so the clip gives them
        // their edge. Lids come after the iris to cover it.
        canvas.ClipPath(eye, antialias: true);
        canvas.DrawPaint(Fill(features.EyeWhite));
        canvas.DrawOval(0, -high * .9f, wide * 1.2f, high * .55f, Fill(Palette.Mix(features.EyeWhite, 0x8C6AA8, .4f)));
        Iris(wide * .84f, high * .86f, expression);
        Lid(side, wide, high, expression.Lid, expression.Slant);
        // A negative height turns the same shape upside down, so this lid closes from below.
        Lid(side, wide, -high, expression.LowerLid, 0);
        canvas.Restore();

        // Drawn after the clip is lifted, or the outer half of the line would be cut off.
        canvas.DrawPath(eye, Stroke(Palette.Mix(Line, features.Skin, .25f), 2));
        // the upper lid's edge is the strongest line of a face
        float cover = Math.Clamp(expression.Lid, 0, 1), edge = high * (2 * cover - 1), slant = expression.Slant / 2;
        // The arch flattens as the lid falls and is gone from a cover of .62 on, while the line
        // grows from .62 to 1.12 of the eye's half width.
        float arch = MathF.Max(0, .62f - cover) * 11.5f, reach = wide * (.62f + .5f * cover);
        Curve(side, new(-reach, edge + slant + arch), new(0, edge - arch), new(reach + 2, edge - slant + arch), 5.4f, Line);
        if (features.HasLashes) Lashes(side, reach, edge - slant + arch);
    }

    private void Lid(int side, float wide, float high, float cover, float slant)
    {
        if (cover <= .03f) return;
        float edge = -high + 2 * high * cover, inner = edge + slant / 2, outer = edge - slant / 2, middle = edge - MathF.Sign(high) * 4;
        using SKPathBuilder lid = new();
        // The far side lies well outside the eye, where the clip hides it; just the edge across
        // the eye shows.
        lid.MoveTo(-wide * 1.3f * side, -high * 1.5f);
        lid.LineTo(-wide * 1.3f * side, inner);
        lid.QuadTo(0, middle, wide * 1.3f * side, outer);
        lid.LineTo(wide * 1.3f * side, -high * 1.5f);
        lid.Close();
        using SKPath shape = lid.Detach();
        canvas.DrawPath(shape, Fill(Palette.Mix(Palette.Dark(features.Skin, .12f), Palette.Coral, .14f)));
        // The upper lid gets its heavy line in Eye, after the clip.
        if (high < 0) canvas.DrawPath(shape, Stroke(Palette.Mix(Line, features.Skin, .3f), 2));
    }

    private void Iris(float wide, float high, in Expression expression)
    {
        (wide, high) = (wide * MathF.Sqrt(expression.Pupil), high * MathF.Sqrt(expression.Pupil));
        canvas.Save();
        // Not multiplied by side: one value of Gaze turns both eyes the same way.
        canvas.Translate(expression.Gaze, 1);
        uint glow = Palette.Mix(features.Iris, Vivid(features.Iris), .85f);
        using (paint.Shader = SKShader.CreateLinearGradient(new(0, -high), new(0, high),
                   [Palette.Skia(Palette.Mix(features.Iris, 0x1E1030, .45f)), Palette.Skia(features.Iris), Palette.Skia(glow)], [0, .5f, 1],
                   SKShaderTileMode.Clamp))
            canvas.DrawOval(0, 0, wide, high, Fill(0xFFFFFF));
        paint.Shader = null;
        canvas.DrawOval(0, 0, wide, high, Stroke(Palette.Mix(features.Iris, 0x1E1030, .7f), 2));
        canvas.DrawOval(0, -1, wide * .5f * expression.Pupil, high * .52f * expression.Pupil, Fill(0x1E1030));
        // The glints aren't mirrored either; the larger is at the upper left in both eyes, where
        // Portrait's light comes from.
        canvas.DrawOval(-wide * .36f, -high * .42f, wide * .38f, high * .29f, Fill(0xFFFFFF));
        canvas.DrawOval(wide * .38f, high * .46f, wide * .19f, high * .14f, Fill(0xFFFFFF));
        canvas.Restore();
    }

    private void Lashes(int side, float x, float y)
    {
        for (int i = 0; i < 3; i++)
            Curve(side, new(x - 1 - i * 4, y - 1 - i * 3.4f), new(x + 4 - i * 4, y - 3 - i * 3.6f), new(x + 7 - i * 4, y - 7 - i * 4), 2.8f, Line);
    }

    private void Brow(int side, in Expression expression)
    {
        float slant = expression.BrowSlant - 5 * features.Temper, thick = features.HasThickBrows ? 9.5f : features.HasLashes ? 4.6f : 6.2f;
        float middle = BrowY + expression.Brow;
        // With y down, a positive slant lowers the inner end and lifts the outer one: 10 moves
        // them by 6.2 and -3.8. A Temper below zero adds to the slant.
        Vector2 inner = new(-18, middle + slant * .62f), outer = new(19, middle + 5 - slant * .38f), bend = new(2, middle - 7 - slant * .05f);
        using SKPathBuilder brow = new();
        brow.MoveTo(inner.X * side, inner.Y - thick * .42f);
        // Both long edges meet in one point at the outer end, so the brow tapers; thickness counts
        // at the bend and the inner end.
        brow.QuadTo(bend.X * side, bend.Y - thick * .55f, outer.X * side, outer.Y);
        brow.QuadTo(bend.X * side, bend.Y + thick * .6f, inner.X * side, inner.Y + thick * .5f);
        brow.QuadTo((inner.X - thick * .4f) * side, inner.Y, inner.X * side, inner.Y - thick * .42f);
        brow.Close();
        using SKPath shape = brow.Detach();
        canvas.DrawPath(shape, Fill(features.Brow));
        canvas.DrawPath(shape, Stroke(Palette.Dark(features.Brow, .45f), 1.6f));
    }

    private void Mouth()
    {
        uint skinLine = Palette.Mix(Lips, features.Skin, .45f);
        switch (mood)
        {
            case Mood.Glad:
                Open("M -18 34 Q 0 39 18 34 Q 19 60 0 61 Q -19 60 -18 34 Z", teeth: 7, tongueY: 60);
                Curve(1, new(-21, 31), new(-20, 34), new(-17, 35), 2.4f, Lips);
                Curve(1, new(21, 31), new(20, 34), new(17, 35), 2.4f, Lips);
                break;
            case Mood.Startled:
                Open("M 0 36 C 10 36 10 56 0 56 C -10 56 -10 36 0 36 Z", teeth: 0, tongueY: 57);
                break;
            case Mood.Cross:
                Curve(1, new(-13, 48), new(-1, 33), new(13, 47), 4, Lips);
                Curve(1, new(-7, 52), new(0, 50), new(7, 52), 2, skinLine);
                break;
            case Mood.Sad:
                Curve(1, new(-9, 47), new(0, 38), new(9, 47), 3.6f, Lips);
                Curve(1, new(-4, 52), new(0, 51), new(4, 52), 2, skinLine);
                break;
            case Mood.Wry:
                Curve(1, new(-9, 43), new(6, 48), new(17, 35), 3.8f, Lips);
                Curve(1, new(16, 31), new(20, 34), new(19, 38), 2.2f, Lips);
                break;
            default:
                AtRest(skinLine);
                break;
        }
    }

    /// <summary>The mouth that everybody knows a person by.</summary>
    private void AtRest(uint skinLine)
    {
        // Temper goes before Smile, which matters only at a Temper of 0.
        if (features.Temper < 0) Curve(1, new(-13, 42), new(2, 45), new(13, 40), 3.8f, Lips);
        else if (features.Temper > 0) Curve(1, new(-9, 43), new(1, 46), new(10, 41), 3.6f, Lips);
        else
            switch (features.Smile)
            {
                case 1:
                    Curve(1, new(-16, 38), new(0, 52), new(16, 38), 3.8f, Lips);
                    foreach (int side in (ReadOnlySpan<int>)[-1, 1]) Curve(side, new(15, 35), new(19, 37), new(18, 41), 2.2f, Lips);
                    break;
                case 2:
                    Open("M -13 38 Q 0 42 13 38 Q 11 53 0 53 Q -11 53 -13 38 Z", teeth: 6, tongueY: 55);
                    // Leaves out the line under the lip, which would run across the open mouth.
                    return;
                case 3:
                    Curve(1, new(-10, 42), new(3, 48), new(14, 37), 3.8f, Lips);
                    break;
                default:
                    Curve(1, new(-13, 39), new(0, 49), new(13, 39), 3.8f, Lips);
                    break;
            }

        Curve(1, new(-4, 51), new(0, 52), new(4, 51), 2, skinLine);
    }

    private void Open(string svg, float teeth, float tongueY)
    {
        using SKPath mouth = Shapes.Svg(svg);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        canvas.DrawPaint(Fill(Throat));
        canvas.DrawOval(0, tongueY, 12, 9, Fill(Tongue));
        // The teeth hang from y 30, behind the upper lip, down to 36 + teeth: 7 ends them at 43.
        // With 0 there are none.
        if (teeth > 0) canvas.DrawRoundRect(SKRect.Create(-15, 30, 30, 6 + teeth), 4, 4, Fill(Tooth));
        canvas.Restore();
        canvas.DrawPath(mouth, Stroke(Palette.Dark(Lips, .35f), 3));
    }

    private void Curve(int side, Vector2 from, Vector2 bend, Vector2 to, float width, uint color)
    {
        using SKPathBuilder path = new();
        path.MoveTo(from.X * side, from.Y);
        // The bend is a control point: the line is drawn towards it but doesn't reach it unless
        // all three points lie in a row.
        path.QuadTo(bend.X * side, bend.Y, to.X * side, to.Y);
        using SKPath line = path.Detach();
        canvas.DrawPath(line, Stroke(color, width));
    }

    private SKPaint Fill(uint color)
    {
        (paint.Style, paint.Color) = (SKPaintStyle.Fill, Palette.Skia(color));
        return paint;
    }

    private SKPaint Stroke(uint color, float width)
    {
        (paint.Style, paint.Color, paint.StrokeWidth) = (SKPaintStyle.Stroke, Palette.Skia(color), width);
        return paint;
    }

    /// <summary>
    /// Brightness from 0 to 255, with green counting most. A skin of 0xC08060 gives 57.6 + 75.5 +
    /// 10.6, about 144, and so is dark for IsDark but not for the lid's limit of 96.
    /// </summary>
    private static float Luma(uint color) => .3f * (color >> 16 & 255) + .59f * (color >> 8 & 255) + .11f * (color & 255);

    /// <summary>A light and colourful relative of a dark iris.</summary>
    private static uint Vivid(uint iris)
    {
        SKColor color = Palette.Skia(iris);
        color.ToHsl(out float hue, out _, out _);
        // Only the hue is kept; fixed saturation and lightness make even a nearly black iris glow.
        color = SKColor.FromHsl(hue, 62, 56);
        return (uint)(color.Red << 16 | color.Green << 8 | color.Blue);
    }
}
