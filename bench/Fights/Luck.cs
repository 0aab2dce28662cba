namespace Quillmoor.Bench;

/// <summary>Tells what a number of fights proves from what may be luck.</summary>
internal static class Luck
{
    private const double LeastChance = .01;

    /// <summary>The same chance, in standard errors of an average.</summary>
    private const double MostErrors = 2.6;

    /// <summary>Whether a side that wins this share of its fights hardly ever wins so few.</summary>
    public static bool CannotExplain(int wins, int fights, double share)
    {
        double chance = 0, ways = 1;
        for (int won = 0; won <= wins; won++)
        {
            chance += ways * Math.Pow(share, won) * Math.Pow(1 - share, fights - won);
            ways = ways * (fights - won) / (won + 1);
        }

        return chance < LeastChance;
    }

    /// <summary>How far the average of other fights of the same kind may well lie from that of these.</summary>
    public static double Doubt(IReadOnlyCollection<double> values)
    {
        double average = values.Average();
        return MostErrors * Math.Sqrt(values.Average(value => (value - average) * (value - average)) / values.Count);
    }
}
