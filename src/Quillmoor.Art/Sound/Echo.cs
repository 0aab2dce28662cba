using System.Runtime.CompilerServices;

namespace Quillmoor.Art.Sound;

/// <summary>A room: four ways between its walls, each of which feeds the others and loses its brightness.</summary>
internal sealed class Echo
{
    /// <summary>Seconds; no two share a measure, so that the room favours no tone.</summary>
    private static readonly float[] Ways = [.0297f, .0371f, .0411f, .0437f];
    private readonly float[][] lines;
    private readonly int[] at = new int[4];
    private readonly float[] keep = new float[4], dark = new float[4];

    private Echo(int rate, float seconds, float size = 1)
    {
        lines = [.. Ways.Select(way => new float[(int)(way * size * rate)])];
        for (int i = 0; i < 4; i++) keep[i] = MathF.Pow(10, -3 * Ways[i] * size / seconds);
        Shade = MathF.Exp(-MathF.Tau * 3200 / rate);
    }

    private float Shade { get; }

    /// <summary>What comes back from the left and from the right.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public (float Left, float Right) Step(float left, float right)
    {
        float a = lines[0][at[0]], b = lines[1][at[1]], c = lines[2][at[2]], d = lines[3][at[3]];
        float ab = a + b, cd = c + d, ba = a - b, dc = c - d;
        Feed(0, left + (ab + cd) * .5f);
        Feed(1, right + (ba + dc) * .5f);
        Feed(2, left + (ab - cd) * .5f);
        Feed(3, right + (ba - dc) * .5f);
        return (a + c, b + d);
    }

    /// <summary>Adds the room to a sound; one that loops is heard once before, so that its end already rings at its beginning.</summary>
    public static void Wet(Span<float> samples, int rate, float amount, float seconds, bool loops)
    {
        Echo room = new(rate, seconds);
        if (loops)
            foreach (float sample in samples[^Math.Min(samples.Length, (int)(seconds * 1.5f * rate))..]) room.Step(sample, sample);
        foreach (ref float sample in samples)
        {
            (float left, float right) = room.Step(sample, sample);
            sample += (left + right) * amount * .5f;
        }
    }

    /// <summary>Puts a piece of music, which loops, into a hall. The bass stays out of it, where it would only boom.</summary>
    public static void Wet(Span<float> left, Span<float> right, int rate, float amount, float seconds)
    {
        Echo hall = new(rate, seconds, size: 1.9f);
        Filter floor = new(rate, 220, .7f);
        Scatter near = new(rate, .0051f), far = new(rate, .0127f);
        for (int i = -(int)(seconds * 1.5f * rate); i < left.Length; i++)
        {
            int at = i < 0 ? i + left.Length : i;
            float first = near.Step(floor.High((left[at] + right[at]) / 2));
            (float fromLeft, float fromRight) = hall.Step(first, far.Step(first));
            if (i >= 0)
            {
                left[i] += fromLeft * amount;
                right[i] += fromRight * amount;
            }
        }
    }

    private void Feed(int line, float sample)
    {
        dark[line] = sample * keep[line] * (1 - Shade) + dark[line] * Shade;
        lines[line][at[line]] = dark[line];
        if (++at[line] == lines[line].Length) at[line] = 0;
    }

    /// <summary>Smears a sound in time and leaves its colour, so that far walls don't answer one by one.</summary>
    private sealed class Scatter(int rate, float seconds)
    {
        private const float Share = .62f;
        private readonly float[] line = new float[(int)(seconds * rate)];
        private int at;

        public float Step(float sample)
        {
            float scattered = line[at] - Share * sample;
            line[at] = sample + Share * scattered;
            if (++at == line.Length) at = 0;
            return scattered;
        }
    }
}
