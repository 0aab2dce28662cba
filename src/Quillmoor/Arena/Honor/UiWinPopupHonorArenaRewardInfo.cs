/*
 * Lists the honor arena's rewards by rank, with the player's own record below. Create pushes the
 * window, lets Init write the texts and rows, and only then shows it. Init needs the labels and
 * the list that Layout binds to the fields. The status is read once for the record and not kept,
 * so an open popup does not follow later changes.
 */
namespace Quillmoor;

/// <summary>What the honor arena pays for ranks.</summary>
public sealed class UiWinPopupHonorArenaRewardInfo : UiWindow
{
    /// <summary>
    /// The record's text loses the margin on both sides in width, 28 in all, but only once in
    /// height, which leaves 84 - 14 = 70.
    /// </summary>
    private const int Inside = Kit.PopUpInside, ListHeight = 600, RecordHeight = 84, RecordMargin = 14;

    public Label MainTitleLabel, MyInfoLabel, RankRewardLabel, ConfirmLabel;
    public AdvenceListContent RankRewardContent;

    public static UiWinPopupHonorArenaRewardInfo Create(ArenaStatusInfo status)
    {
        UiWinPopupHonorArenaRewardInfo window = Push<UiWinPopupHonorArenaRewardInfo>();
        window.Init(status);
        window.Show();
        return window;
    }

    private void Init(ArenaStatusInfo status)
    {
        MainTitleLabel.Text = ConstString.UI_Pvp_RewardPopUpTitle;
        RankRewardLabel.Text = ConstString.UI_RankReward;
        ConfirmLabel.Text = ConstString.Confirm;
        MyInfoLabel.Text = ArenaTexts.Record(status, ConstString.UI_PvP_MyInfoFormatWithColor, isHonorArena: true);
        RankRewardContent.SetData([.. Game.HonorArenaRankRewardSpecManager.GetAllRankingReward()], resetScroll: true);
    }

    [Sample]
    private static void Sample() => Create(ArenaSamples.Status());

    [Layout("UI2/Window/HonorArena/WinPopUpHonorArenaRewardInfo")]
    private static SceneObject Layout()
    {
        // Rows give up the width of the scroll bar, so that the bar has its own strip beside them.
        const int rowWidth = Inside - Kit.ScrollBarWidth;
        UiWinPopupHonorArenaRewardInfo win = new();
        SceneObject row = HonorArenaRewardInfoListItem.Build(rowWidth);
        return Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            HeroKit.Heading(Inside, out win.RankRewardLabel),
            Kit.Box("Table", Inside, ListHeight,
                Kit.Rows("Rows", rowWidth, ListHeight, HonorArenaRewardInfoListItem.Pitch, row).WithRoomForBar()
                    .Into(out win.RankRewardContent)),
            Kit.Card("Record", Inside, RecordHeight,
                Kit.Text("Own", 23, width: Inside - RecordMargin * 2, height: RecordHeight - RecordMargin).Into(out win.MyInfoLabel)),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmLabel))).Into(out win.MainTitleLabel);
    }
}
