/*
 * Makes and fills the rows for the day's rounds. Build creates them with their labels and ties the
 * reset button to the window, which gets the row itself and reads its Round. SetInfo then gives a
 * row its number and score, and has to run before Round means anything.
 */
namespace Quillmoor;

/// <summary>One of the day's rounds, with its score and the button that frees it again.</summary>
public sealed class UiWinInfiniteRoundInfo : SceneComponent
{
    private const int ResetWidth = 104, ResetHeight = 42, Gap = 8;

    public Label TitleLabel, ScoreLabel, ResetRoundButtonLabel;
    public SceneObject ResetRoundGo;

    /// <summary>From 1.</summary>
    public int Round { get; private set; }

    public static IEnumerable<SceneObject> Build(UiWinInfinite window, int count, int width, out UiWinInfiniteRoundInfo[] rows)
    {
        // The rows exist at once, but their labels are made when the returned sequence is run
        // through. Run through it once: a second pass would build new labels and put them in place
        // of the first.
        UiWinInfiniteRoundInfo[] made = rows = [.. Enumerable.Range(0, count).Select(_ => new UiWinInfiniteRoundInfo())];
        // Two texts, the button and two gaps fill the width: 400 gives (400 - 104 - 16) / 2 = 140
        // for a text.
        int titleWidth = (width - ResetWidth - Gap * 2) / 2;
        return made.Select((row, index) => Kit.Horizontal($"Round{index + 1}", Gap,
            Kit.Text("Title", InfiniteTexts.FactFont, width: titleWidth, pivot: Pivot.Left, color: Hue.Second).Into(out row.TitleLabel),
            Kit.Text("Score", InfiniteTexts.FactFont, width: titleWidth, pivot: Pivot.Right, color: Hue.Plum).Into(out row.ScoreLabel),
            Kit.Box("Place", ResetWidth, InfiniteTexts.FactHeight,
                Kit.Button("Reset", ResetWidth, Tone.Wood, () => window.OnResetButtonClicked(row), height: ResetHeight)
                    .Into(out row.ResetRoundButtonLabel).Taken(out row.ResetRoundGo))).With(row));
    }

    /// <summary>
    /// A round without a record gets -1, which SetScore takes as not played; 0 remains a score.
    /// </summary>
    public void SetInfo(int round, InfiniteStatusInfo status) => SetInfo(round, status.Records?.GetValueOrDefault(round)?.Score ?? -1);

    public void SetInfo(int round, int score)
    {
        SetRound(round);
        SetScore(score);
    }

    public void SetRound(int round)
    {
        Round = round;
        TitleLabel.Text = string.Format(ConstString.UI_Infinite_RoundSubTitle, round);
        ResetRoundButtonLabel.Text = ConstString.UI_Infinite_Reset;
    }

    /// <param name="score">Below 0 for a round that can still be played.</param>
    public void SetScore(int score)
    {
        ScoreLabel.Text = score < 0 ? ConstString.UI_Infinite_NoRecord : InfiniteTexts.Points(score);
        // The button stands in a box of fixed width, so the row keeps its shape without it.
        ResetRoundGo.Active = score >= 0;
    }
}
