namespace Orvane.Base.Common.Rules;

/// <summary>The lines, stakes and prizes of the slot machine. Its nine marks are listed reel by reel, each from the top down.</summary>
public static class SlotMachineRules
{
    public const int ReelCount = 3, RowCount = 3, MarkCount = ReelCount * RowCount, LineCount = 5, JackpotMedals = 100_000;

    /// <summary>Middle, top, bottom, falling, rising.</summary>
    private static readonly int[][] RowsOfLines = [[1, 1, 1], [0, 0, 0], [2, 2, 2], [0, 1, 2], [2, 1, 0]];

    /// <summary>Medals a line.</summary>
    public static IReadOnlyList<int> Stakes { get; } = [5, 10, 15, 20, 25];

    public static int RowOf(int line, int reel) => RowsOfLines[line][reel];

    public static int PlaceOf(int reel, int row) => reel * RowCount + row;

    /// <summary>The mark that a line shows on each of the first so many reels; null if they differ.</summary>
    public static ArcadeSlotSpec? Match(IReadOnlyList<ArcadeSlotSpec> marks, int line, int reels = ReelCount)
    {
        ArcadeSlotSpec first = marks[PlaceOf(0, RowOf(line, 0))];
        for (int reel = 1; reel < reels; reel++)
            if (marks[PlaceOf(reel, RowOf(line, reel))].UniqueIndex != first.UniqueIndex) return null;
        return first;
    }

    /// <summary>What a winning line pays; nothing for a free spin.</summary>
    public static (CostType Currency, int Amount) PrizeOf(ArcadeSlotSpec mark, int stake) => mark.BonusType switch
    {
        BonusType.Jackpot => (CostType.Medal, JackpotMedals),
        BonusType.Medal => (CostType.Medal, stake * mark.RewardRatio),
        BonusType.Gold => (CostType.Gold, mark.BonusAmount),
        BonusType.Stamina => (CostType.Stamina, mark.BonusAmount),
        _ => (CostType.None, 0),
    };
}
