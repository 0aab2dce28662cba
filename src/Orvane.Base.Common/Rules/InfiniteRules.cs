using Orvane.Network.API.Definitions.Spec.Battle.Stage;
using static Orvane.Base.Common.Spec.WaveSpecManager;

namespace Orvane.Base.Common.Rules;

/// <summary>What client and server agree on about the endless dungeon.</summary>
public static class InfiniteRules
{
    public const int PartySize = PartyRules.Size + PartyRules.Reserves, MostSkippers = 10;

    /// <summary>The last wave that a power skips, as a place in the list; -1 for none. The best wave itself must be fought again.</summary>
    public static int SkippableWaveIndex(IReadOnlyList<WaveData> waves, int power, int maxWave)
    {
        int most = Math.Max(0, Math.Min(maxWave, waves.Count) - 1), skipped = 0;
        while (skipped < most && waves[skipped].SkipPower <= power) skipped++;
        return skipped - 1;
    }
}
