/*
 * Lists every step of the advent's rewards in a scrolling window. Layout builds the sheet, its
 * headings and a list whose rows come from AdventRewardListItem. Create pushes the window, writes
 * the texts, hands the specs to the list and only then shows it.
 */
using static Quillmoor.AdventRewardListItem;

namespace Quillmoor;

/// <summary>All steps of the advent's points with what they pay.</summary>
public sealed class UIWinPopUpAdventDungeonRewards : UiWindow
{
    /// <summary>
    /// Height is that of a row, 96, so a row takes 100 with its gap and the list is 800 high for
    /// eight rows.
    /// </summary>
    private const int RowsInView = 8, Pitch = Height + 4, ListHeight = Pitch * RowsInView, HeadHeight = 34;

    public Label MainTitleLabel, RewardStageLabel, RewardAchievePointLabel, RewardItemLabel;
    public AdvenceListContent RewardList;

    public static UIWinPopUpAdventDungeonRewards Create()
    {
        UIWinPopUpAdventDungeonRewards window = Push<UIWinPopUpAdventDungeonRewards>();
        window.MainTitleLabel.Text = ConstString.UI_AdventRewardList;
        window.RewardStageLabel.Text = ConstString.UI_AdventRewardStage;
        window.RewardAchievePointLabel.Text = ConstString.UI_AdventRewardAchievePoint;
        window.RewardItemLabel.Text = ConstString.UI_AdventRewardItem;
        // The specs reach the rows as plain objects, and AdventRewardListItem casts each one back
        // in OnSetItemData.
        window.RewardList.SetData([.. Game.AdventRewardSpecManager.AllSpecs], resetScroll: true);
        window.Show();
        return window;
    }

    [Layout("UI2/Window/AdventDungeon/WinPopUpAdventDungeonRewards")]
    private static SceneObject Layout()
    {
        UIWinPopUpAdventDungeonRewards win = new();
        // The headings use the same StepX, PointsX and RewardsX as the rows, and both boxes are
        // centred, so a changed column moves in both places.
        return PartyKit.Sheet(win, win.OnButtonClicked_Base_Close,
            Kit.Box("Columns", Width, HeadHeight,
                Column("Step", out win.RewardStageLabel).At(StepX, 0),
                Column("Points", out win.RewardAchievePointLabel).At(PointsX, 0),
                Column("Rewards", out win.RewardItemLabel).At(RewardsX, 0)),
            Kit.Box("Steps", AdventKit.Inside, ListHeight, Kit.Rows("Rows", Width, ListHeight, Pitch, Build()).Into(out win.RewardList)))
            .Into(out win.MainTitleLabel);

        static SceneObject Column(string name, out Label label) => Kit.Text(name, 23, color: Hue.Heading).Into(out label);
    }

    [Sample]
    private static void Sample() => Create();
}
