namespace Quillmoor;

/// <summary>How the endless dungeon writes a player's day.</summary>
public static class InfiniteTexts
{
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
        const int height = 44, font = 22;
        int valueWidth = width * 3 / 5;
        return Kit.Horizontal(name, 0,
            Kit.Text("Title", font, "", width - valueWidth, height, Pivot.Left, Hue.Second).Into(out title),
            Kit.Text("Value", font, "", valueWidth, height, Pivot.Right, Hue.Plum).Into(out value));
    }
}
