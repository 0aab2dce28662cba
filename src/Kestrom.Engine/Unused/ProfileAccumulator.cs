/*
 * Collects samples into one AccumulateTable per key, created at the first sample.
 */
namespace Kestrom.Engine.Profiling;

/// <summary>A set of measurements by key. Samples may come from any thread.</summary>
public class ProfileAccumulator(string name)
{
    private readonly Dictionary<string, AccumulateTable> tables = [];

    public static ProfileAccumulatorHolder Accumulators { get; } = new();

    /// <summary>
    /// Must stay below Accumulators: static initializers run in the order of the text, and this one
    /// uses it.
    /// </summary>
    public static ProfileAccumulator Default { get; } = Accumulators.GetProfileAccumulator("Default");

    public string Name { get; } = name;

    public ProfileSection CreateProfileSection(string key) => new(key, this);

    public void Accumulate(string key, float totalMillisecond)
    {
        AccumulateTable? table;
        // Guards the dictionary alone; the table adds the sample under its own lock, so different
        // keys hold each other up only briefly.
        lock (tables)
        {
            if (!tables.TryGetValue(key, out table)) tables[key] = table = new AccumulateTable(key);
        }
        table.Accumulate(totalMillisecond);
    }

    public void Clear()
    {
        lock (tables) tables.Clear();
    }

    public List<AccumulateTable> GetResult()
    {
        // The list is a copy, but its tables are the live ones and go on changing with new
        // samples.
        lock (tables) return [.. tables.Values];
    }
}
