/*
 * Lists the marks of the slot machine with their prizes. Layout builds empty rows, each with one
 * icon per reel and a label; Create pushes the window, fills the rows from the mark table and only
 * then shows it.
 */
namespace Quillmoor;

/// <summary>What three of each mark pay.</summary>
public sealed class UiWinPopUpSlotMachineInfo : UiWindow
{
    private const int RowWidth = 596, RowHeight = 92, IconSize = 76, Gap = 6, TextWidth = 300;

    public Label TitleLabel, DescLabel;
    public SceneObject Table;

    public static void Create()
    {
        var window = Push<UiWinPopUpSlotMachineInfo>();
        window.TitleLabel.Text = ConstString.UI_GameRoom_SlotMachine;
        window.DescLabel.Text = ConstString.UI_GameRoom_RewardNotice_Desc;
        // Rows and marks are paired by position, and Zip ends with the shorter side: a tenth mark
        // would get no row, and with eight marks the ninth row would stay empty.
        foreach ((SceneObject row, ArcadeSlotSpec mark) in window.Table.Children.Zip(Game.ArcadeSlotSpec.SpecList))
        {
            foreach (SlotMarkIcon icon in row.FindAll<SlotMarkIcon>()) icon.IconImageSet(mark);
            row.Find<Label>()!.Text = Explain(mark);
        }

        window.Show();
    }

    /// <summary>
    /// Only the medal text names a figure, the mark's RewardRatio, which is a factor and not a
    /// number of medals. It is also the text for any type not listed.
    /// </summary>
    private static string Explain(ArcadeSlotSpec mark) => mark.BonusType switch
    {
        BonusType.Jackpot => ConstString.UI_GameRoom_RewardNotice_Jackpot,
        BonusType.Gold => ConstString.UI_GameRoom_RewardNotice_Gold,
        BonusType.Stamina => ConstString.UI_GameRoom_RewardNotice_Stamina,
        BonusType.FreeSpin => ConstString.UI_GameRoom_RewardNotice_FreeSpin,
        _ => $"{ConstString.UI_GameRoom_RewardNotice_Medal} {ConstString.UI_GameRoom_RewardMessage_x} {mark.RewardRatio} "
            + ConstString.UI_GameRoom_RewardMessage,
    };

    [Sample]
    private static void Sample() => Create();

    [Layout("UI2/Window/GameRoom/GameRoomGame/SlotMachine/WinPopUpSlotMachineInfo")]
    private static SceneObject Layout()
    {
        // Has to keep up with the number of marks in the table, as Create adds no rows. Nine rows
        // of 92 with eight gaps of 6 are 876 high.
        const int markKinds = 9;
        UiWinPopUpSlotMachineInfo win = new();
        return Kit.WidePopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Message("Rule", color: Hue.Heading).Into(out win.DescLabel),
            Kit.Vertical("Table", Gap, [.. Enumerable.Range(0, markKinds).Select(Row)]).Taken(out win.Table)).Into(out win.TitleLabel);

        // With three reels the icons take 3 * 76 + 2 * 6 = 240; a gap of 18 and the text's 300
        // make 558 of the row's 596.
        static SceneObject Row(int index) => Kit.Picture("Row", "row-even", RowWidth, RowHeight).With(Kit.Horizontal("Parts", Gap * 3,
            Kit.Horizontal("Marks", Gap, [.. Enumerable.Range(0, SlotMachineRules.ReelCount).Select(_ => SlotMarkIcon.Build(IconSize))]),
            Kit.Title("Prize", 27, width: TextWidth, pivot: Pivot.Left)));
    }
}
