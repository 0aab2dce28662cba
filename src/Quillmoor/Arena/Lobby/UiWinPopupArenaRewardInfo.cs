/*
 * Shows two scrolling tables of rewards, by rank and by score, above a card with the player's own
 * record. Layout builds the window and ties its labels and lists to the fields; Create then pushes
 * it, stores the status, and lets Init fill those fields before Show. The rows come from
 * Game.ArenaRankRewardSpecManager, while the status serves only the record line.
 */
namespace Quillmoor;

/// <summary>What the arena pays for ranks and for scores.</summary>
public sealed class UiWinPopupArenaRewardInfo : UiWindow
{
    /// <summary>
    /// ListHeight is shared by the box around both tables and by the lists inside them, so they
    /// change together.
    /// </summary>
    private const int Inside = PartyKit.Inside, ListHeight = 740, TitleFont = 24, RecordHeight = 84;

    public Label MainTitleLabel, MyInfoLabel, RankRewardLabel, ScoreRewardLabel, ConfirmLabel;
    public AdvenceListContent RankRewardContent, ScoreRewardContent;

    public ArenaStatusInfo Status { get; private set; } = null!;

    public static UiWinPopupArenaRewardInfo Create(ArenaStatusInfo arenaStatusInfo)
    {
        UiWinPopupArenaRewardInfo window = Push<UiWinPopupArenaRewardInfo>();
        // Must come before Init, which reads Status for the record line; until then the property
        // holds null.
        window.Status = arenaStatusInfo;
        window.Init();
        window.Show();
        return window;
    }

    private void Init()
    {
        ArenaRankRewardSpecManager rewards = Game.ArenaRankRewardSpecManager;
        MainTitleLabel.Text = ConstString.UI_Pvp_RewardPopUpTitle;
        RankRewardLabel.Text = ConstString.UI_RankReward;
        ScoreRewardLabel.Text = ConstString.UI_ScoreReward;
        ConfirmLabel.Text = ConstString.Confirm;
        MyInfoLabel.Text = ArenaTexts.Record(Status, ConstString.UI_PvP_MyInfoFormatWithColor, isHonorArena: false);
        // Each list receives a new collection spread from the manager's rows, and starts at its
        // top.
        RankRewardContent.SetData([.. rewards.GetAllRankingReward()], resetScroll: true);
        ScoreRewardContent.SetData([.. rewards.GetAllScoreReward()], resetScroll: true);
    }

    [Sample]
    private static void Sample() => Create(ArenaSamples.Status());

    [Layout("UI2/Window/Arena/WinPopUpArenaRewardInfo")]
    private static SceneObject Layout()
    {
        // Made first, because the close handlers and the out arguments below need the instance.
        UiWinPopupArenaRewardInfo win = new();
        return PartyKit.Sheet(win, win.OnButtonClicked_Base_Close,
            Kit.Box("Tables", Inside, TitleFont + PartyKit.Margin + ListHeight, Kit.Horizontal("Parts", PartyKit.Gap,
                Table("By rank", win, out win.RankRewardLabel, out win.RankRewardContent),
                Table("By score", win, out win.ScoreRewardLabel, out win.ScoreRewardContent))),
            Kit.Card("Record", Inside, RecordHeight,
                Kit.Text("Own", 23, width: Inside - PartyKit.Margin * 2, height: RecordHeight - PartyKit.Margin).Into(out win.MyInfoLabel)),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmLabel))).Into(out win.MainTitleLabel);
    }

    private static SceneObject Table(string name, UiWinPopupArenaRewardInfo win, out Label title, out AdvenceListContent list)
    {
        // Two tables share the inside width with one gap between them. The rows are narrower than
        // their table by the scroll bar, which WithRoomForBar accounts for.
        int width = Kit.Share(Inside, 2, PartyKit.Gap), rowWidth = width - Kit.ScrollBarWidth;
        SceneObject row = ArenaRewardInfoListItem.Build(rowWidth, win);
        return Kit.Vertical(name, PartyKit.Margin,
            Kit.Title("Title", TitleFont, width: rowWidth, color: Hue.Heading).Into(out title),
            Kit.Box("Table", width, ListHeight,
                Kit.Rows("Rows", rowWidth, ListHeight, ArenaRewardInfoListItem.Pitch, row).WithRoomForBar().Into(out list)));
    }
}
