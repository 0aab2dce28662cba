namespace Quillmoor.Art.Portraits;

/// <summary>Shares the rows of a picture among the cores that are free.</summary>
internal static class Bands
{
    private const int Fewest = 48;

    /// <summary>Often two portraits are made at once, and the game goes on beside them.</summary>
    private static readonly ParallelOptions Share = new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };

    /// <param name="work">Gets the first row and the one after the last.</param>
    public static void Run(int height, Action<int, int> work)
    {
        if (Share.MaxDegreeOfParallelism == 1)
        {
            work(0, height);
            return;
        }

        // the middle of a picture takes longer than its ends; even numbers keep blocks of samples whole
        int rows = Math.Max(Fewest, height / (Share.MaxDegreeOfParallelism * 3) & ~1);
        Parallel.For(0, (height + rows - 1) / rows, Share, band => work(band * rows, Math.Min(height, (band + 1) * rows)));
    }
}
