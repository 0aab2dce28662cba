/*
 * Works out what a draw from a drop set is worth, as a weighted average over its five prizes and
 * the chance of nothing.
 */
using Orvane.Network.API.Definitions.Spec;

namespace Quillmoor.Tests.Road;

internal static class Drops
{
    /// <summary>How many of an item one draw brings on average.</summary>
    public static double ExpectedCount(int dropSet, int item)
    {
        if (GameInstance.Instance.ItemDropSetManager.FindById(dropSet) is not { } set) return 0;
        (int Item, int Count, int Weight)[] prizes =
        [
            (set.Item1, set.Item1Count, set.Frequency1), (set.Item2, set.Item2Count, set.Frequency2), (set.Item3, set.Item3Count, set.Frequency3),
            (set.Item4, set.Item4Count, set.Frequency4), (set.Item5, set.Item5Count, set.Frequency5), (0, 0, set.NoDropFrequency),
        ];
        // A prize of 2 pieces with weight 30 among weights of 100 gives 2 * 30 / 100 = 0.6.
        return prizes.Where(prize => prize.Item == item).Sum(prize => (double)prize.Count * prize.Weight) / prizes.Sum(prize => prize.Weight);
    }
}
