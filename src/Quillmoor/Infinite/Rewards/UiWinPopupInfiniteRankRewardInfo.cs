/*
 * Shows the ranking rewards with the player's rank, score and wave. Layout makes the window and
 * binds three pairs of title and value labels through Form. Create leads through Open to Init,
 * which sets the titles, leaves the values to InfiniteTexts.ShowDay and fills the list with the
 * ranking specs.
 */
namespace Quillmoor;

/// <summary>What the endless dungeon pays at midnight, by the place in the day's ranking.</summary>
public sealed class UiWinPopupInfiniteRankRewardInfo : InfiniteRewardWindow
{
    public Label RankRewardLabel, MyRankingTitleLabel, MyScoreTitleLabel, MyWaveTitleLabel, MyRankingLabel, MyScoreLabel, MyWaveLabel;
    public AdvenceListContent RankRewardContent;

    public static UiWinPopupInfiniteRankRewardInfo Create(InfiniteStatusInfo? statusInfo) => Open<UiWinPopupInfiniteRankRewardInfo>(statusInfo);

    protected override void Init()
    {
        MainTitleLabel.Text = ConstString.UI_Infinite_RankRewardPopupTitle;
        RankRewardLabel.Text = ConstString.UI_Infinite_RankReward;
        MyRankingTitleLabel.Text = ConstString.UI_Infinite_MyRankingTitle;
        MyScoreTitleLabel.Text = ConstString.UI_Infinite_MyScoreTitle;
        MyWaveTitleLabel.Text = ConstString.UI_Infinite_MyWaveTitle;
        // Passes the status on even when it is null, so the choice of text for a missing one lies
        // with ShowDay.
        InfiniteTexts.ShowDay(currentStatus, MyRankingLabel, MyScoreLabel, MyWaveLabel);
        RankRewardContent.SetData([.. Game.InfiniteRankRewardSpecManager.GetAllRankingReward()], resetScroll: true);
    }

    [Layout("UI2/Window/Infinite/WinPopupInfiniteRankRewardInfo")]
    private static SceneObject Layout()
    {
        UiWinPopupInfiniteRankRewardInfo win = new();
        // Build fits makeRow directly, since these rows need nothing from the window.
        return Form(win, out win.RankRewardLabel, out win.RankRewardContent, InfiniteRewardInfoListItem.Pitch, InfiniteRewardInfoListItem.Build,
            InfiniteTexts.Fact("Rank", FactWidth, out win.MyRankingTitleLabel, out win.MyRankingLabel),
            InfiniteTexts.Fact("Score", FactWidth, out win.MyScoreTitleLabel, out win.MyScoreLabel),
            InfiniteTexts.Fact("Wave", FactWidth, out win.MyWaveTitleLabel, out win.MyWaveLabel));
    }

    [Sample]
    private static void Sample() => Create(InfiniteSamples.Status());
}
