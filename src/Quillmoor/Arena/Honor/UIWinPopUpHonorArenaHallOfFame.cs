/*
 * Opens a window that lists the past winners of one hero grade. Create pushes the window, whose
 * layout has already built the list and its labels, then fills the texts and the rows and shows
 * it. The layout makes a single row and gives it to the list, and each winner reaches a row
 * wrapped in a HallOfFameListItem.Data, the only type that row accepts.
 */
namespace Quillmoor;

/// <summary>All who have won with heroes of one grade, the latest first.</summary>
public sealed class UIWinPopUpHonorArenaHallOfFame : UiWindow
{
    public Label TitleLabel, EmptyLabel, ConfirmLabel;
    public AdvenceListContent RecordList;

    public static UIWinPopUpHonorArenaHallOfFame Create(HeroGrade grade, HonorArenaRankerListInfo info)
    {
        UIWinPopUpHonorArenaHallOfFame window = Push<UIWinPopUpHonorArenaHallOfFame>();
        // Grade values start at 0, so value 2 is written as 3 in the title.
        window.TitleLabel.Text = string.Format(ConstString.UI_HonorArena_HallOfFameTitleFormat, (int)grade + 1);
        window.ConfirmLabel.Text = ConstString.Confirm;
        window.EmptyLabel.Text = info.RankerList.Length == 0 ? ConstString.UI_HonorArena_Preview_WinnerEmpty : "";
        // The list is turned round, so its last entry comes out on top, and the scroll position
        // starts there.
        window.RecordList.SetData([.. info.RankerList.Reverse().Select(winner => new HallOfFameListItem.Data(winner))], resetScroll: true);
        window.Show();
        return window;
    }

    [Layout("UI2/Window/HonorArena/HallOfFame/WinPopUpHonorArenaHallOfFame")]
    private static SceneObject Layout()
    {
        // Seven rows fit without scrolling: 7 * 92 = 644. The rows are narrower than the window by
        // the scroll bar.
        const int inside = PartyKit.Inside, rowWidth = inside - Kit.ScrollBarWidth, height = HallOfFameListItem.Pitch * 7;
        UIWinPopUpHonorArenaHallOfFame win = new();
        SceneObject row = HallOfFameListItem.Build(rowWidth);
        return PartyKit.Sheet(win, win.OnButtonClicked_Base_Close,
            Kit.Box("Winners", inside, height,
                Kit.Rows("Rows", rowWidth, height, HallOfFameListItem.Pitch, row).WithRoomForBar().Into(out win.RecordList),
                Kit.Text("Empty", 24, width: inside, color: Hue.Second).Into(out win.EmptyLabel)),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmLabel))).Into(out win.TitleLabel);
    }

    [Sample]
    private static void Sample() => Create(HeroGrade.Grade3, new() { RankerList = ArenaSamples.Winners() });
}
