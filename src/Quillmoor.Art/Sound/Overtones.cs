namespace Quillmoor.Art.Sound;

/// <summary>
/// The colour of a breath or a bow: overtones that last, and more of them with which a note begins. Both go as far as the note leaves room for
/// below the highest tone, so that nothing folds back.
/// </summary>
/// <param name="fall">Those above the given ones fall with this power of their number.</param>
/// <param name="bite">How much slower the strengths fall at the beginning, as a power of the overtone's number.</param>
/// <param name="last">Strengths of the lasting ones, from the ground tone up.</param>
internal sealed class Overtones(float fall, float bite, params float[] last)
{
    public const int Size = 2048;
    private const float HighestTone = 9600;
    private const int Most = 40;
    private static readonly float[] Sine = [.. Enumerable.Range(0, Size).Select(i => MathF.Sin(i * MathF.Tau / Size))];

    private readonly Lazy<(float[] First, float[] Then)>[] turns =
        [.. Enumerable.Range(0, Most + 1).Select(count => new Lazy<(float[], float[])>(() => Draw(count, fall, bite, last)))];

    /// <summary>One turn of the wave as a note begins, and as it goes on.</summary>
    public (float[] First, float[] Then) For(float pitch) => turns[Math.Clamp((int)(HighestTone / pitch), 1, Most)].Value;

    private static (float[] First, float[] Then) Draw(int count, float fall, float bite, float[] last)
    {
        float[] first = new float[Size + 1], then = new float[Size + 1];
        for (int n = 1; n <= count; n++)
        {
            float strength = n <= last.Length ? last[n - 1] : last[^1] * MathF.Pow((float)n / last.Length, -fall);
            float sharp = strength * MathF.Pow(n, bite);

            // Each starts elsewhere, or all crests would meet.
            int start = n * n * 228;
            for (int i = 0; i <= Size; i++)
            {
                float wave = Sine[(i * n + start) % Size];
                first[i] += wave * sharp;
                then[i] += wave * strength;
            }
        }

        float peak = then.Max(MathF.Abs);
        for (int i = 0; i <= Size; i++) (first[i], then[i]) = (first[i] / peak, then[i] / peak);
        return (first, then);
    }
}
