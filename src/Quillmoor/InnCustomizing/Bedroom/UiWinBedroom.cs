/*
 * Opens the bedroom window with a row for each bed of the BedManager. Create pushes the window,
 * fills its list and shows it; ReadAgain redraws the rows later without fetching the beds anew.
 */
namespace Quillmoor;

public sealed class UiWinBedroom() : FloorWindow(LevelType.Bedroom), IOwnedThingsView
{
    /// <summary>
    /// Four beds would give a list of 150 * 4 + 8 = 608 and a sign of 718.
    /// </summary>
    private const int ListHeight = UiBedItem.Cell * SharedConstants.BedCount + 8, SignHeight = ListHeight + 110, ListDrop = 24;

    public Label TitleLabel;
    public AdvenceListContent BedList;

    public static UiWinBedroom Create()
    {
        UiWinBedroom window = Push<UiWinBedroom>();
        window.TitleLabel.Text = FloorTexts.GetWindowTitle(LevelType.Bedroom);
        // The position is the bed number sent to the server, so the beds must not be sorted or
        // filtered before it is taken.
        IEnumerable<UiBedItem.Data> rows = Game.BedManager.GetBedStates().Select((bed, index) => new UiBedItem.Data(index, bed));
        window.BedList.SetData([.. rows], resetScroll: true);
        window.Show();
        return window;
    }

    public void ReadAgain() => BedList.RefreshRows();

    [Sample]
    private static void Sample() => Create();

    [Layout("UI2/Window/Bedroom/WinBedroom")]
    private static SceneObject Layout()
    {
        UiWinBedroom win = new();
        return Kit.Window(win, Kit.WindowWidth, SignHeight, win.OnButtonClicked_Base_Close,
            Kit.Rows("Beds", JobListItem.Width, ListHeight, UiBedItem.Cell, UiBedItem.Build()).At(0, -ListDrop).Into(out win.BedList),
            win.InfoButton(SignHeight)).Into(out win.TitleLabel);
    }
}
