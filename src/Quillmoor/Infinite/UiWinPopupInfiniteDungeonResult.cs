/*
 * Shows the score of a finished endless run and the player's standing for the day, then leads back
 * out. Create pushes the window, Init fills it and Show follows. The run's figures come from the
 * InfiniteDungeonController, the day's from the status in the permit info. The two click handlers
 * wait for IsCoroutineCompleted, which ShowResult sets; the escape key is routed to
 * OnEscapeKeyPressed and claimed again on every Refresh.
 */
namespace Quillmoor;

/// <summary>What a run of the endless dungeon has earned, and where it leaves the player today.</summary>
public sealed partial class UiWinPopupInfiniteDungeonResult : UiWinPopUpResultBase
{
    public Label ResultTitleLabel, RoundTitleLabel, TodayTitleLabel, ExitButtonLabel;
    public Label RoundWaveTitleLabel, RoundWaveLabel, RoundScoreTitleLabel, RoundScoreLabel;
    public Label RoundLowMimicScoreTitleLabel, RoundLowMimicScoreLabel, RoundNormalMimicScoreTitleLabel, RoundNormalMimicScoreLabel;
    public Label RoundGoldMimicScoreTitleLabel, RoundGoldMimicScoreLabel;
    public Label TodayRankTitleLabel, TodayRankLabel, TodayWaveTitleLabel, TodayWaveLabel, TodayTotalScoreTitleLabel, TodayTotalScoreLabel;

    /// <summary>For each round of the day.</summary>
    public List<Label> TodayRoundTitleLabels = [], TodayRoundScoreLabels = [];

    public static UiWinPopupInfiniteDungeonResult Create(InfiniteDungeonReturnPermitInfo info)
    {
        UiWinPopupInfiniteDungeonResult window = Push<UiWinPopupInfiniteDungeonResult>();
        window.Init(info);
        window.Show();
        return window;
    }

    public override void Refresh()
    {
        base.Refresh();
        TakeBackKey();
    }

    /// <summary>Back to the endless dungeon's own window.</summary>
    public void OnClickedReturn()
    {
        // Clicks do nothing until ShowResult has run.
        if (!IsCoroutineCompleted) return;
        OpenInfiniteWindow();
        // Lets go of the key that TakeBackKey claimed, as this window has been told to hide by
        // then.
        ExternalInputController.Instance?.ResetEscapeKeyEvent();
    }

    public void OnClickedWorldMap()
    {
        if (IsCoroutineCompleted) ReturnToWorldMap();
    }

    public void OpenInfiniteWindow()
    {
        ReturnToWorldMap();
        UiWinInfinite.Create();
    }

    public void ReturnToWorldMap()
    {
        Hide();
        ShowDungeonMenu();
    }

    public void OnEscapeKeyPressed()
    {
        // With another window on top, the key closes that one and leaves the result open.
        if (WindowStack.Peek() == this) OnClickedReturn();
        else WindowStack.CloseTopWindow();
    }

    protected override IEnumerator<Wait> ShowResult()
    {
        // There is nothing to play out, so the exits open as soon as the iterator is first
        // advanced, not when this method is called.
        IsCoroutineCompleted = true;
        yield break;
    }

    private void Init(InfiniteDungeonReturnPermitInfo info)
    {
        Game.GlobalEffectSoundManager.PlayResultPopUpSound();
        // Both lists are empty: this result passes no entries to the base and shows its own labels
        // instead.
        InitBase([], []);
        SetTitles();
        // Reads the controller directly, so it must still hold the finished run here.
        ShowRun(Game.InfiniteDungeonController);
        ShowDay(info.StatusInfo);
        TakeBackKey();
    }

    private void SetTitles()
    {
        ResultTitleLabel.Text = ConstString.UI_InfiniteResult_Title;
        RoundTitleLabel.Text = string.Format(ConstString.UI_InfiniteResult_RoundTitle, Game.InfiniteDungeonController.Round);
        TodayTitleLabel.Text = ConstString.UI_InfiniteResult_TodayTitle;
        RoundWaveTitleLabel.Text = ConstString.UI_InfiniteResult_RoundWaveTitle;
        RoundScoreTitleLabel.Text = ConstString.UI_InfiniteResult_RoundScoreTitle;
        RoundLowMimicScoreTitleLabel.Text = ConstString.UI_InfiniteResult_RoundLowMimicScoreTitle;
        RoundNormalMimicScoreTitleLabel.Text = ConstString.UI_InfiniteResult_RoundNormalMimicScoreTitle;
        RoundGoldMimicScoreTitleLabel.Text = ConstString.UI_InfiniteResult_RoundGoldMimicScoreTitle;
        TodayRankTitleLabel.Text = ConstString.UI_InfiniteResult_TodayRankTitle;
        TodayWaveTitleLabel.Text = ConstString.UI_InfiniteResult_TodayWaveTitle;
        TodayTotalScoreTitleLabel.Text = ConstString.UI_InfiniteResult_TodayTotalScoreTitle;
        ExitButtonLabel.Text = ConstString.UI_PopUpDungeonResultExit;
        // The list starts at 0 and the rounds at 1, so index 0 is titled with 1.
        foreach ((int index, Label title) in TodayRoundTitleLabels.Index())
            title.Text = string.Format(ConstString.UI_InfiniteResult_TodayRoundTitle, index + 1);
    }

    private void ShowRun(InfiniteDungeonController run)
    {
        RoundWaveLabel.Text = string.Format(ConstString.UI_InfiniteResult_WaveScore, run.CurrentWave);
        // The points filed under None fill the general score row, which shows no kill count.
        RoundScoreLabel.Text = InfiniteTexts.Points(run.ScoreByMimicSize(HeroSizeType.None));
        RoundLowMimicScoreLabel.Text = KillsAndPoints(HeroSizeType.Small);
        RoundNormalMimicScoreLabel.Text = KillsAndPoints(HeroSizeType.Medium);
        RoundGoldMimicScoreLabel.Text = KillsAndPoints(HeroSizeType.Large);

        string KillsAndPoints(HeroSizeType size) => $"{run.KillCountByMimicSize(size)}({InfiniteTexts.Points(run.ScoreByMimicSize(size))})";
    }

    private void ShowDay(InfiniteStatusInfo? status)
    {
        // Runs before the null test, so PlayedRounds has to accept a null status.
        List<InfiniteRecord> played = status.PlayedRounds();
        // Leaving here also keeps Max below from an empty list, on which it would throw.
        if (status is null || played.Count == 0)
        {
            foreach (Label value in (ReadOnlySpan<Label>)[TodayRankLabel, TodayWaveLabel, TodayTotalScoreLabel, .. TodayRoundScoreLabels])
                value.Text = ConstString.UI_Infinite_NoRecord;
            return;
        }

        TodayRankLabel.Text = InfiniteTexts.Place(status, ConstString.UI_InfiniteResult_MyRanking);
        // The best wave, not the latest: 12, 30 and 21 show 30.
        TodayWaveLabel.Text = string.Format(ConstString.UI_InfiniteResult_WaveScore, played.Max(record => record.Wave));
        TodayTotalScoreLabel.Text = InfiniteTexts.Points(played.Sum(record => record.Score));
        foreach ((int index, Label value) in TodayRoundScoreLabels.Index())
        {
            // Records are keyed by round number from 1. A score of 0 counts as played; a missing
            // round or a negative score reads as no record.
            value.Text = status.Records!.GetValueOrDefault(index + 1) is { Score: >= 0 } record
                ? InfiniteTexts.Points(record.Score)
                : ConstString.UI_Infinite_NoRecord;
        }
    }

    private void TakeBackKey() => ExternalInputController.Instance?.SetEscapeKeyEvent(OnEscapeKeyPressed, this);
}
