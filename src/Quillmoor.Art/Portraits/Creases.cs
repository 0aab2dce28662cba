/*
 * Estimates how much each place of a portrait is shaded by what rises around it. The constructor
 * does the work on a coarse grid: it takes one depth per cell, looks from there in several
 * directions for higher ground (Shade), then averages the results (Smooth). At blends the finished
 * cells for a single sample. Smooth reads rows of other bands, so rough has to be complete before
 * it starts.
 */
using System.Runtime.CompilerServices;

namespace Quillmoor.Art.Portraits;

/// <summary>How much of the open sky each place misses: little in the open, more under brims, hair and chins.</summary>
internal sealed class Creases
{
    /// <summary>Samples along each side of a cell: this light is soft anyway.</summary>
    private const int Cell = 4;

    private const int Ways = 8, Steps = 3, Turns = 4;

    private readonly Sitter sitter;
    private readonly NearestFaces seen;
    private readonly int width, height;
    /// <summary>
    /// In cells, like depths, so that all three axes of a rise share one unit.
    /// </summary>
    private readonly float reach;
    private readonly float[] depths, rough, shades;

    /// <summary>Where to look from a cell, in cells. Neighbours look into other ways, which the smoothing evens out.</summary>
    private readonly (int Right, int Down)[] glances = new (int, int)[Turns * Ways * Steps];

    /// <param name="reach">In samples.</param>
    public Creases(Sitter sitter, NearestFaces seen, float reach)
    {
        (this.sitter, this.seen, this.reach) = (sitter, seen, reach / Cell);
        (width, height) = (seen.Width / Cell, seen.Height / Cell);
        (depths, rough, shades) = (new float[width * height], new float[width * height], new float[width * height]);
        for (int i = 0; i < glances.Length; i++)
        {
            int step = i % Steps + 1, way = i / Steps % Ways, turn = i / Steps / Ways;
            (float sin, float cos) = MathF.SinCos((way + (float)turn / Turns) * MathF.Tau / Ways);
            // Distances grow with the square of the step: a reach of 18 cells gives 3, 9 and 19.
            // The added 1 keeps a glance from rounding to the cell itself, where the length would
            // be 0.
            float far = this.reach * step * step / (Steps * Steps) + 1;
            glances[i] = ((int)MathF.Round(cos * far), (int)MathF.Round(sin * far));
        }

        for (int i = 0; i < depths.Length; i++) depths[i] = seen.Depths[SampleOf(i)] / Cell;
        ForEachCell(rough, Shade);
        ForEachCell(shades, Smooth);
    }

    /// <summary>0 in the open, 1 where no light gets in.</summary>
    public float At(int x, int y)
    {
        (float across, float down) = ((x + .5f) / Cell - .5f, (y + .5f) / Cell - .5f);
        // Values belong to the middles of cells: x = 5 gives .875, so cell 1 weighs most. There
        // must be two cells each way, as Clamp throws when its upper limit is below 0.
        int left = Math.Clamp((int)across, 0, width - 2), top = Math.Clamp((int)down, 0, height - 2), at = top * width + left;
        (float u, float v) = (Math.Clamp(across - left, 0, 1), Math.Clamp(down - top, 0, 1));
        return float.Lerp(float.Lerp(shades[at], shades[at + 1], u), float.Lerp(shades[at + width], shades[at + width + 1], u), v);
    }

    /// <summary>
    /// The sample in the middle of a cell: with 100 cells and 400 samples in a row, cell 205 is row
    /// 2, column 5, so 10 * 400 + 22 = 4022.
    /// </summary>
    private int SampleOf(int cell) => (cell / width * Cell + Cell / 2) * seen.Width + cell % width * Cell + Cell / 2;

    /// <summary>
    /// Bands write to rows of their own and need no lock. Cells of infinite depth are skipped and
    /// keep their 0.
    /// </summary>
    private void ForEachCell(float[] values, Func<int, int, float> make) => Bands.Run(height, (top, bottom) =>
    {
        for (int y = top; y < bottom; y++)
            for (int x = 0; x < width; x++)
                if (!float.IsInfinity(depths[y * width + x])) values[y * width + x] = make(x, y);
    });

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private float Shade(int x, int y)
    {
        // Four cells in a square start at the four different turns, so a full four by four mean in
        // Smooth holds each turn four times.
        int cell = y * width + x, sample = SampleOf(cell), glance = ((x & 1) * 2 + (y & 1)) * Ways * Steps;
        Vector3 normal = sitter.SkinAt(seen.Faces[sample], sample % seen.Width + .5f, sample / seen.Width + .5f).Normal;
        float here = depths[cell], sum = 0;
        for (int way = 0; way < Ways; way++)
        {
            float highest = 0;
            for (int step = 0; step < Steps; step++)
            {
                (int right, int down) = glances[glance++];
                if ((uint)(x + right) >= width || (uint)(y + down) >= height) continue;
                Vector3 rise = new(right, down, depths[cell + down * width + right] - here);
                if (rise.Z <= -reach) continue;
                // Full weight up to the reach, none from twice the reach on: with a reach of 10, a
                // length of 15 counts half.
                float length = rise.Length(), near = Math.Clamp(2 - length / reach, 0, 1);
                // The quotient is the sine of the angle above the surface; taking off .08 ignores
                // slopes below about 4.6 degrees.
                highest = MathF.Max(highest, near * (Vector3.Dot(rise, normal) / length - .08f));
            }

            sum += highest;
        }

        return MathF.Min(1, sum / Ways * 1.7f);
    }

    /// <summary>The mean of four by four cells.</summary>
    private float Smooth(int x, int y)
    {
        float sum = 0;
        int count = 0;
        for (int row = Math.Max(0, y - 1); row <= Math.Min(height - 1, y + 2); row++)
            for (int column = Math.Max(0, x - 1); column <= Math.Min(width - 1, x + 2); column++, count++) sum += rough[row * width + column];
        return sum / count;
    }
}
