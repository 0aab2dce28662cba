namespace Quillmoor;

/// <summary>A soft random landscape: neighbours are alike, and every whole number lies at half height.</summary>
public static class Noise
{
    /// <summary>About 0 to 1.</summary>
    public static float At(float x, float y)
    {
        (int column, int row) = ((int)MathF.Floor(x), (int)MathF.Floor(y));
        x -= column;
        y -= row;
        float low = Mix(Slope(column, row, x, y), Slope(column + 1, row, x - 1, y), Smooth(x));
        float high = Mix(Slope(column, row + 1, x, y - 1), Slope(column + 1, row + 1, x - 1, y - 1), Smooth(x));
        return Math.Clamp(.5f + Mix(low, high, Smooth(y)) * .7f, 0, 1);
    }

    /// <summary>Each corner of the grid has a direction of its own, in which the ground rises.</summary>
    private static float Slope(int column, int row, float x, float y)
    {
        uint hash = (uint)column * 0x9E3779B1u ^ (uint)row * 0x85EBCA77u;
        hash = (hash ^ hash >> 15) * 0x2C1B3C6Du;
        (float sin, float cos) = MathF.SinCos((hash ^ hash >> 12) * (MathF.Tau / uint.MaxValue));
        return cos * x + sin * y;
    }

    private static float Smooth(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    private static float Mix(float a, float b, float t) => a + (b - a) * t;
}
