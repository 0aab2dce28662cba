namespace Quillmoor.Art.Portraits;

/// <summary>Shares the rows of a picture among the cores that are free.</summary>
internal static class Bands
{
    private const int Rows = 48;

    /// <summary>Often two portraits are made at once, and the game goes on beside them.</summary>
    private static readonly ParallelOptions Share = new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };

    /// <param name="work">Gets the first row and the one after the last.</param>
    public static void Run(int height, Action<int, int> work) =>
        Parallel.For(0, (height + Rows - 1) / Rows, Share, band => work(band * Rows, Math.Min(height, (band + 1) * Rows)));
}
