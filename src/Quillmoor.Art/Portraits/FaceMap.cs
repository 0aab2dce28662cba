using System.Numerics;
using Hearth;

namespace Quillmoor.Art.Portraits;

/// <summary>Lays the painted face on the front of the head.</summary>
internal sealed class FaceMap(int shape, Picture painted, Vector3 headSize, Matrix4x4 toHead)
{
    public int Shape => shape;

    /// <summary>The colour of the skin there, or of what is painted on it.</summary>
    /// <param name="normal">In the picture, which tells the place on a round head.</param>
    public Vector3 Over(Vector3 skin, Vector3 normal)
    {
        Vector3 way = Vector3.Normalize(Vector3.TransformNormal(normal, toHead) * headSize);
        if (way.Z <= 0) return skin;
        float half = painted.Width / 2f, x = half + way.X * half - .5f, y = half - way.Y * half - .5f;
        (int left, int top) = ((int)x, (int)y);
        if (left < 0 || top < 0 || left >= painted.Width - 1 || top >= painted.Height - 1) return skin;
        (float u, float v) = (x - left, y - top);
        Vector4 paint = Vector4.Lerp(
            Vector4.Lerp(Pixel(left, top), Pixel(left + 1, top), u), Vector4.Lerp(Pixel(left, top + 1), Pixel(left + 1, top + 1), u), v) / 255;
        return skin * (1 - paint.W) + paint.AsVector3();
    }

    private Vector4 Pixel(int x, int y)
    {
        ReadOnlySpan<byte> pixel = painted.Pixels.AsSpan((y * painted.Width + x) * 4, 4);
        return new(pixel[0], pixel[1], pixel[2], pixel[3]);
    }
}
