namespace Quillmoor;

/// <summary>What the endless dungeon pays at midnight, by the place in the day's ranking.</summary>
public sealed class UiWinPopupInfiniteRankRewardInfo : UiWindow
{
    private const string Template = UiWindowStack.WinPrefabPath_WinPopupInfiniteRankRewardInfo;

    public Label MainTitleLabel, RankRewardLabel, ConfirmLabel;
    public Label MyRankingTitleLabel, MyScoreTitleLabel, MyWaveTitleLabel, MyRankingLabel, MyScoreLabel, MyWaveLabel;
    public AdvenceListContent RankRewardContent;

    private InfiniteStatusInfo? currentStatus;

    public static UiWinPopupInfiniteRankRewardInfo Create(InfiniteStatusInfo? statusInfo)
    {
        var window = MainUiConnector.Instance.WindowStack.PushWindow<UiWinPopupInfiniteRankRewardInfo>(Template);
        window.currentStatus = statusInfo;
        window.Init();
        window.Show();
        return window;
    }

    private void Init()
    {
        MainTitleLabel.Text = ConstString.UI_Infinite_RankRewardPopupTitle;
        RankRewardLabel.Text = ConstString.UI_Infinite_RankReward;
        ConfirmLabel.Text = ConstString.Confirm;
        MyRankingTitleLabel.Text = ConstString.UI_Infinite_MyRankingTitle;
        MyScoreTitleLabel.Text = ConstString.UI_Infinite_MyScoreTitle;
        MyWaveTitleLabel.Text = ConstString.UI_Infinite_MyWaveTitle;
        InfiniteTexts.ShowDay(currentStatus, MyRankingLabel, MyScoreLabel, MyWaveLabel);
        RankRewardContent.SetData([.. GameInstance.Instance.InfiniteRankRewardSpecManager.GetAllRankingReward()], resetScroll: true);
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        const int width = InfiniteRewardKit.FactWidth;
        UiWinPopupInfiniteRankRewardInfo win = new();
        return InfiniteRewardKit.Form(win, out win.RankRewardLabel, out win.RankRewardContent, InfiniteRewardInfoListItem.Pitch,
            InfiniteRewardInfoListItem.Build, out win.ConfirmLabel,
            InfiniteTexts.Fact("Rank", width, out win.MyRankingTitleLabel, out win.MyRankingLabel),
            InfiniteTexts.Fact("Score", width, out win.MyScoreTitleLabel, out win.MyScoreLabel),
            InfiniteTexts.Fact("Wave", width, out win.MyWaveTitleLabel, out win.MyWaveLabel)).Into(out win.MainTitleLabel);
    }

    [Sample]
    private static void Sample() => Create(InfiniteSamples.Status());
}
