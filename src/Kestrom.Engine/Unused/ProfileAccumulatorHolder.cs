namespace Kestrom.Engine.Profiling;

/// <summary>Accumulators by name. Safe on any thread.</summary>
public class ProfileAccumulatorHolder
{
    private readonly Dictionary<string, ProfileAccumulator> accumulators = [];

    /// <summary>The accumulator of that name, made when first asked for.</summary>
    public ProfileAccumulator GetProfileAccumulator(string accumulatorName)
    {
        lock (accumulators)
        {
            if (!accumulators.TryGetValue(accumulatorName, out ProfileAccumulator? accumulator))
            {
                accumulators[accumulatorName] = accumulator = new ProfileAccumulator(accumulatorName);
            }
            return accumulator;
        }
    }
}
