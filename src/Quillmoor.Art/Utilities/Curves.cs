namespace Quillmoor.Art;

/// <summary>What movements and fades are made of; each takes a share of the time from 0 to 1.</summary>
internal static class Curves
{
    /// <summary>How far the turn that is under way has come.</summary>
    public static float Share(float turns) => turns - MathF.Floor(turns);

    public static float Smooth(float part) => part * part * (3 - 2 * part);

    /// <summary>Rises from 0 to 1 while the value goes from one to the other.</summary>
    public static float Step(float from, float to, float value) => Smooth(Math.Clamp((value - from) / (to - from), 0, 1));

    /// <summary>Up to 1 and down again, as a thing that is thrown.</summary>
    public static float Arc(float part) => 4 * part * (1 - part);

    /// <summary>From next to nothing to 1, a little too far on the way.</summary>
    public static float Pop(float part) => MathF.Max(.001f, Easing.At(Ease.OutBack, part));

    /// <summary>Runs too far, swings back and comes to rest at 1.</summary>
    public static float Settle(float part) => part >= 1 ? 1 : 1 - MathF.Exp(-5 * part) * MathF.Cos(part * 9) * (1 - part);

    /// <summary>A smooth curve through all points, each of which gets the same time.</summary>
    public static Vector4 Through(ReadOnlySpan<Vector4> points, float part)
    {
        float place = part * (points.Length - 1);
        int at = Math.Clamp((int)place, 0, points.Length - 2);
        float t = place - at, square = t * t, cube = square * t;
        Vector4 a = points[Math.Max(0, at - 1)], b = points[at], c = points[at + 1], d = points[Math.Min(points.Length - 1, at + 2)];
        return .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * square + (3 * b - a - 3 * c + d) * cube);
    }
}
