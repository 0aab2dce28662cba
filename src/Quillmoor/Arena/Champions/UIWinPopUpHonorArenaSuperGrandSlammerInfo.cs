/*
 * Presents a grand slam winner with name, mascot and a list of the winning parties, one row for
 * each grade on record. Create turns the records into row data, sorted by grade, and hands them to
 * the list, which shows them through SuperGrandSlammerPartyListItem. The help button opens the
 * explanation on top. Layout sizes the list by the number of grades.
 */
namespace Quillmoor;

/// <summary>Who has won the honor arena in every grade, and with whom each time.</summary>
public sealed class UIWinPopUpHonorArenaSuperGrandSlammerInfo : UiWindow
{
    public Label TitleLabel, IDLabel, ConfirmLabel;
    public UITexture Mascot;
    public AdvenceListContent PartyList;

    public static UIWinPopUpHonorArenaSuperGrandSlammerInfo Create(
        string userName, AccountMascotInfo? mascotInfo, HonorArenaSuperGrandSlamRankerParyInfo partyInfo)
    {
        UIWinPopUpHonorArenaSuperGrandSlammerInfo window = Push<UIWinPopUpHonorArenaSuperGrandSlammerInfo>();
        window.TitleLabel.Text = ConstString.UI_HonorArena_SuperGrandSlammerInfo;
        window.ConfirmLabel.Text = ConstString.Confirm;
        window.IDLabel.Text = userName;
        window.Mascot.ShowMascot(mascotInfo);
        // A dictionary promises no order, so the records are sorted by grade, lowest first. A
        // grade without a record gets no row.
        IEnumerable<SuperGrandSlammerPartyListItem.Data> parties =
            partyInfo.PartyRecords.OrderBy(record => record.Key).Select(record => new SuperGrandSlammerPartyListItem.Data(record.Key, record.Value));
        window.PartyList.SetData([.. parties], resetScroll: true);
        window.Show();
        return window;
    }

    public void OnMoreInfoButtonClicked() => UIWinPopUpHonorArenaSuperGrandSlamHelp.Create();

    [Layout("UI2/Window/HonorArena/SuperGrandSlamInfo/WinPopUpHonorArenaSuperGrandSlammerInfo")]
    private static SceneObject Layout()
    {
        // The rows are narrower than the sheet by the width of the scroll bar, which would
        // otherwise cover their right edge.
        const int inside = PartyKit.Inside, gap = PartyKit.Margin, face = 92, help = 62, rowWidth = inside - Kit.ScrollBarWidth;
        // High enough for one row per grade: five grades would make 5 * 164 = 820. The row's Pitch
        // is used here and for the list below, so both follow when it changes.
        const int listHeight = SuperGrandSlammerPartyListItem.Pitch * HonorArenaRules.Grades;
        UIWinPopUpHonorArenaSuperGrandSlammerInfo win = new();
        SceneObject row = SuperGrandSlammerPartyListItem.Build(rowWidth);
        SceneObject made = PartyKit.Sheet(win, win.OnButtonClicked_Base_Close,
            Kit.Horizontal("Player", gap,
                Kit.Portrait("Face", face).Into(out win.Mascot),
                Kit.Title("Name", 30, width: inside - face - help - gap * 2, pivot: Pivot.Left).Into(out win.IDLabel),
                Kit.RoundButton("Help", Tone.Honey, "question", win.OnMoreInfoButtonClicked, size: help)),
            Kit.Box("Parties", inside, listHeight,
                Kit.Rows("Rows", rowWidth, listHeight, SuperGrandSlammerPartyListItem.Pitch, row).WithRoomForBar().Into(out win.PartyList)),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmLabel)));
        // A player's name is shown as it was typed, not read as markup.
        win.IDLabel.ReadsMarkup = false;
        return made.Into(out win.TitleLabel);
    }

    [Sample]
    private static void Sample()
    {
        // One sample party stands in for each grade, which fills the list to its full height.
        ArenaPlayerInfo legend = ArenaSamples.Player(0);
        Create(legend.UserName, legend.Mascot, new()
        {
            PartyRecords = Enumerable.Range(0, HonorArenaRules.Grades).ToDictionary(grade => (HeroGrade)grade, _ => legend.Party),
        });
    }
}
