namespace Quillmoor;

/// <summary>What the endless dungeon pays for waves that are reached for the first time.</summary>
public sealed class UiWinPopupInfiniteFirstClearRewardInfo : UiWindow
{
    private const string Template = UiWindowStack.WinPrefabPath_WinPopupInfiniteFirstClearRewardInfo;

    public Label MainTitleLabel, WaveRewardLabel, ConfirmLabel, MyWaveTitleLabel, MyWaveLabel;
    public AdvenceListContent WaveRewardContent;

    public InfiniteStatusInfo? currentStatus { get; private set; }

    public static UiWinPopupInfiniteFirstClearRewardInfo Create(InfiniteStatusInfo? statusInfo)
    {
        var window = MainUiConnector.Instance.WindowStack.PushWindow<UiWinPopupInfiniteFirstClearRewardInfo>(Template);
        window.currentStatus = statusInfo;
        window.Init();
        window.Show();
        return window;
    }

    private void Init()
    {
        MainTitleLabel.Text = ConstString.UI_Infinite_FirstClearRewardPopupTitle;
        WaveRewardLabel.Text = ConstString.UI_Infinite_WaveReward;
        ConfirmLabel.Text = ConstString.Confirm;
        MyWaveTitleLabel.Text = ConstString.UI_InfiniteResult_TodayWaveTitle;
        MyWaveLabel.Text = currentStatus is { MaxWave: >= 1 } status ? InfiniteTexts.Wave(status.MaxWave) : ConstString.UI_Infinite_NoRecord;
        WaveRewardContent.SetData([.. GameInstance.Instance.InfiniteRankRewardSpecManager.GetAllScoreReward()], resetScroll: true);
    }

    [Layout(Template)]
    private static SceneObject Layout()
    {
        UiWinPopupInfiniteFirstClearRewardInfo win = new();
        return InfiniteRewardKit.Form(win, out win.WaveRewardLabel, out win.WaveRewardContent, InfiniteRewardsInfoListItem.Pitch,
            width => InfiniteRewardsInfoListItem.Build(width, win), out win.ConfirmLabel,
            InfiniteTexts.Fact("Wave", InfiniteRewardKit.FactWidth, out win.MyWaveTitleLabel, out win.MyWaveLabel)).Into(out win.MainTitleLabel);
    }

    [Sample]
    private static void Sample() => Create(InfiniteSamples.Status());
}
