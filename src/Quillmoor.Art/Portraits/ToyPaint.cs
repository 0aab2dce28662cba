using System.Runtime.CompilerServices;

namespace Quillmoor.Art.Portraits;

/// <summary>Lights a sitter like a painted toy: two tones with a soft edge between them, and a rim on the far side.</summary>
internal sealed class ToyPaint(Sitter sitter, NearestFaces seen, LampView lamp, Creases creases, FaceMap? face, Vector3 toLight)
{
    private static readonly Vector3 Light = new(.97f, .95f, .925f), Dim = new(.955f, .895f, .88f), Deep = new(.74f, .58f, .78f);
    private static readonly Vector3 Shade = new(.80f, .70f, .88f), WarmShade = new(.89f, .71f, .76f);
    private static readonly Vector3 Blush = new(1.04f, .86f, .82f), Rim = new(.93f, .93f, 1f), Shine = new(1, .97f, .90f);

    private static readonly Vector3 Glow = new(.84f, .80f, .93f);

    private static readonly Vector3 Grey = new(.3f, .59f, .11f);

    /// <summary>More than 1, since a scene is dark around them.</summary>
    private const float Vivid = 1.14f;

    private readonly Vector3 half = Vector3.Normalize(toLight + Vector3.UnitZ);

    /// <summary>Whether one unpainted shape fills a block of samples.</summary>
    public bool IsEven(int left, int top, int right, int bottom)
    {
        int first = seen.Faces[top * seen.Width + left];
        if (first < 0) return false;
        int shape = sitter.ShapeOf(first);
        if (face is not null && (IsPainted(left, top) || IsPainted(right - 1, bottom - 1))) return false;
        for (int y = top; y < bottom; y++)
            for (int x = left; x < right; x++)
                if (seen.Faces[y * seen.Width + x] is var other && other != first && (other < 0 || sitter.ShapeOf(other) != shape)) return false;
        return true;

        bool IsPainted(int x, int y) => !face.IsBare(shape, new(x + .5f, y + .5f, seen.Depths[y * seen.Width + x]));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Vector3 At(int x, int y)
    {
        int at = y * seen.Width + x;
        (float px, float py) = (x + .5f, y + .5f);
        (Vector3 normal, Vector3 color, float finish, int shape) = sitter.SkinAt(seen.Faces[at], px, py);
        // what glows has form, too
        if (finish >= 1.5f) return color * Vector3.Lerp(Glow, Vector3.One, Curves.Step(-.1f, .45f, Vector3.Dot(normal, toLight)));
        Vector3 place = new(px, py, seen.Depths[at]);
        Vector4 painted = face?.At(shape, place) ?? default;
        color = color * (1 - painted.W) + painted.AsVector3();

        float facing = Vector3.Dot(normal, toLight), hidden = creases.At(x, y);
        float lit = Curves.Step(.04f, .20f, facing - hidden * .25f);
        // along its edge a shade would only be repeated by the shadow, and raggedly
        if (lit > 0) lit *= float.Lerp(1, Curves.Step(.25f, .75f, lamp.At(place, normal)), Curves.Step(.12f, .32f, facing));

        // the lights in the eyes never go out
        lit = MathF.Max(lit, Curves.Step(.94f, .99f, painted.Z));

        // shade is more colourful than light, and warm where blood runs
        float warm = Math.Clamp((color.X - color.Z) * 2.2f, 0, 1) * Math.Clamp(color.Y * 2 - .6f, 0, 1);
        Vector3 dark = color * Vector3.Lerp(Vector3.One, color, .35f) * Vector3.Lerp(Shade, WarmShade, warm);
        Vector3 bright = color * Light * Vector3.Lerp(Dim, Vector3.One, Curves.Step(.25f, .95f, facing));
        Vector3 result = Vector3.Lerp(dark, bright, lit);
        result *= Vector3.Lerp(Vector3.One, Blush, 4 * lit * (1 - lit) * warm * .6f);
        result *= Vector3.Lerp(Vector3.One, Deep, Curves.Step(.25f, 1, hidden) * .75f);

        float shine = MathF.Max(0, Vector3.Dot(normal, half));
        if (finish > .05f)
        {
            result = Vector3.Lerp(result, Shine, finish * .85f * lit * Curves.Step(.965f, .985f, shine));
            result = Vector3.Lerp(result, Vector3.Lerp(color, Shine, .4f), finish * .45f * lit * Curves.Step(.80f, .88f, shine));
        }

        float rim = Curves.Step(.62f, .80f, 1 - normal.Z) * Curves.Step(.25f, .55f, normal.X + .2f * normal.Y) * (1 - .6f * hidden);
        result = Vector3.Lerp(result, Vector3.Lerp(color, Rim, .55f), rim * .55f);
        return Vector3.Lerp(new(Vector3.Dot(result, Grey)), result, Vivid);
    }
}
