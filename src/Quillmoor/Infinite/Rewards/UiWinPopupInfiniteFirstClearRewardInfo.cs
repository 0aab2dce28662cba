/*
 * Shows the first-clear rewards together with the player's highest wave. Layout creates the
 * window, gives it to the rows it builds and binds the labels through Form. Create then goes
 * through Open to Init, which writes the texts and hands the list its specs.
 */
namespace Quillmoor;

/// <summary>What the endless dungeon pays for waves that are reached for the first time.</summary>
public sealed class UiWinPopupInfiniteFirstClearRewardInfo : InfiniteRewardWindow
{
    public Label WaveRewardLabel, MyWaveTitleLabel, MyWaveLabel;
    public AdvenceListContent WaveRewardContent;

    public static UiWinPopupInfiniteFirstClearRewardInfo Create(InfiniteStatusInfo? statusInfo) =>
        Open<UiWinPopupInfiniteFirstClearRewardInfo>(statusInfo);

    protected override void Init()
    {
        MainTitleLabel.Text = ConstString.UI_Infinite_FirstClearRewardPopupTitle;
        WaveRewardLabel.Text = ConstString.UI_Infinite_WaveReward;
        MyWaveTitleLabel.Text = ConstString.UI_InfiniteResult_TodayWaveTitle;
        // A missing status and a MaxWave of 0 both read as no record; from 1 on the wave is shown.
        MyWaveLabel.Text = currentStatus is { MaxWave: >= 1 } status ? InfiniteTexts.Wave(status.MaxWave) : ConstString.UI_Infinite_NoRecord;
        WaveRewardContent.SetData([.. Game.InfiniteRankRewardSpecManager.GetAllScoreReward()], resetScroll: true);
    }

    [Layout("UI2/Window/Infinite/WinPopupInfiniteFirstClearRewardInfo")]
    private static SceneObject Layout()
    {
        UiWinPopupInfiniteFirstClearRewardInfo win = new();
        return Form(win, out win.WaveRewardLabel, out win.WaveRewardContent, InfiniteRewardsInfoListItem.Pitch,
            width => InfiniteRewardsInfoListItem.Build(width, win),
            InfiniteTexts.Fact("Wave", FactWidth, out win.MyWaveTitleLabel, out win.MyWaveLabel));
    }

    [Sample]
    private static void Sample() => Create(InfiniteSamples.Status());
}
