using System.Numerics;
using System.Runtime.CompilerServices;

namespace Quillmoor.Art.Portraits;

/// <summary>How much of the open sky each place misses: little in the open, more under brims, hair and chins.</summary>
internal sealed class Creases
{
    /// <summary>Samples along each side of a cell: this light is soft anyway.</summary>
    private const int Cell = 4;

    private const int Ways = 8, Steps = 3;

    private readonly Sitter sitter;
    private readonly NearestFaces seen;
    private readonly int width, height;
    private readonly float[] shades;

    /// <param name="reach">In samples.</param>
    public Creases(Sitter sitter, NearestFaces seen, float reach)
    {
        (this.sitter, this.seen) = (sitter, seen);
        (width, height) = (seen.Width / Cell, seen.Height / Cell);
        float[] rough = new float[width * height];
        shades = new float[width * height];
        Bands.Run(height, (top, bottom) =>
        {
            for (int y = top; y < bottom; y++)
                for (int x = 0; x < width; x++) rough[y * width + x] = Shade(x, y, reach / Cell);
        });
        Bands.Run(height, (top, bottom) =>
        {
            for (int y = top; y < bottom; y++)
                for (int x = 0; x < width; x++) shades[y * width + x] = Smooth(rough, x, y);
        });
    }

    /// <summary>0 in the open, 1 where no light gets in.</summary>
    public float At(int x, int y)
    {
        (float across, float down) = ((x + .5f) / Cell - .5f, (y + .5f) / Cell - .5f);
        int left = Math.Clamp((int)across, 0, width - 2), top = Math.Clamp((int)down, 0, height - 2), at = top * width + left;
        (float u, float v) = (Math.Clamp(across - left, 0, 1), Math.Clamp(down - top, 0, 1));
        return float.Lerp(float.Lerp(shades[at], shades[at + 1], u), float.Lerp(shades[at + width], shades[at + width + 1], u), v);
    }

    /// <summary>In cells; negative infinity for clear ground.</summary>
    private float DepthAt(int x, int y) => x < 0 || y < 0 || x >= width || y >= height
        ? float.NegativeInfinity
        : seen.Depths[(y * Cell + Cell / 2) * seen.Width + x * Cell + Cell / 2] / Cell;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private float Shade(int x, int y, float reach)
    {
        float here = DepthAt(x, y);
        if (float.IsInfinity(here)) return 0;
        (int column, int row) = (x * Cell + Cell / 2, y * Cell + Cell / 2);
        Vector3 normal = sitter.SkinAt(seen.Faces[row * seen.Width + column], column + .5f, row + .5f).Normal;
        float sum = 0;
        for (int way = 0; way < Ways; way++)
        {
            // turned from cell to cell, which the smoothing evens out
            (float sin, float cos) = MathF.SinCos((way + (x & 1) * .5f + (y & 1) * .25f) * MathF.Tau / Ways);
            float highest = 0;
            for (int step = 1; step <= Steps; step++)
            {
                float far = reach * step * step / (Steps * Steps) + 1;
                (int right, int down) = ((int)MathF.Round(cos * far), (int)MathF.Round(sin * far));
                Vector3 rise = new(right, down, DepthAt(x + right, y + down) - here);
                if (rise.Z <= -reach) continue;
                float length = rise.Length(), near = Math.Clamp(2 - length / reach, 0, 1);
                highest = MathF.Max(highest, near * (Vector3.Dot(rise, normal) / length - .08f));
            }

            sum += highest;
        }

        return MathF.Min(1, sum / Ways * 1.7f);
    }

    /// <summary>The mean of four by four cells.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private float Smooth(float[] rough, int x, int y)
    {
        float sum = 0;
        int count = 0;
        for (int row = Math.Max(0, y - 1); row <= Math.Min(height - 1, y + 2); row++)
            for (int column = Math.Max(0, x - 1); column <= Math.Min(width - 1, x + 2); column++, count++) sum += rough[row * width + column];
        return sum / count;
    }
}
