namespace Quillmoor;

/// <summary>How the endless dungeon writes a player's day.</summary>
public static class InfiniteTexts
{
    /// <summary>Of a <see cref="Fact"/>, and of what stands in line with one.</summary>
    public const int FactHeight = 44, FactFont = 22;

    /// <summary>The rounds that have been played today.</summary>
    public static List<InfiniteRecord> PlayedRounds(this InfiniteStatusInfo? status) =>
        [.. (status?.Records?.Values ?? Enumerable.Empty<InfiniteRecord>()).Where(round => round is { Score: >= 0, Wave: >= 0 })];

    public static string Points(int score) => $"{score:#,##0}";

    public static string Wave(int wave) => string.Format(ConstString.UI_Infinite_MyWave, wave);

    /// <param name="format">Takes place, number of places and the place's share of them.</param>
    public static string Place(InfiniteStatusInfo status, string format)
    {
        long place = status.Rank + 1, total = Math.Max(1, status.TotalRank);
        return string.Format(format, place, total, (float)place / total);
    }

    /// <summary>The player's place, the sum of their rounds and the best wave of the day.</summary>
    public static void ShowDay(InfiniteStatusInfo? status, Label ranking, Label score, Label wave)
    {
        List<InfiniteRecord> played = status.PlayedRounds();
        ranking.Text = played.Count == 0 ? ConstString.UI_Infinite_NoRecord : Place(status!, ConstString.UI_Infinite_MyRanking);
        score.Text = played.Count == 0 ? ConstString.UI_Infinite_NoRecord : Points(played.Sum(round => round.Score));
        wave.Text = played.Count == 0 ? ConstString.UI_Infinite_NoRecord : Wave(played.Max(round => round.Wave));
    }

    /// <summary>A line with a name on the left and a value on the right.</summary>
    public static SceneObject Fact(string name, int width, out Label title, out Label value)
    {
        int valueWidth = width * 3 / 5;
        return Kit.Horizontal(name, 0,
            Kit.Text("Title", FactFont, width: width - valueWidth, height: FactHeight, pivot: Pivot.Left, color: Hue.Second).Into(out title),
            Kit.Text("Value", FactFont, width: valueWidth, height: FactHeight, pivot: Pivot.Right, color: Hue.Plum).Into(out value));
    }
}
