/*
 * Lays out and opens a pop-up that lists the levels of a floor, one row for each Data record.
 * Derived windows build their scene with Form, which sets the labels and the list, and open
 * themselves through Open, which pushes the window, fills those fields and then shows it.
 */
namespace Quillmoor;

/// <summary>What a floor does at each of its levels.</summary>
public abstract class FloorInfoPopUp : UiWindow
{
    private const int ListHeight = 640, ListWidth = Kit.PopUpInside - 16;

    public Label Title, LevelNameLabel, ConfirmButtonLabel;
    public AdvenceListContent FloorLevelAndFunctionDescList;

    protected static T Open<T>(string floorName, IEnumerable<FloorLevelAndDescriptionListItem.Data> levels) where T : FloorInfoPopUp
    {
        T window = Push<T>();
        window.Title.Text = ConstString.UI_PopUp_NotificationTitle;
        window.LevelNameLabel.Text = floorName;
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        // The spread runs through the sequence once, here, so a lazily made one is worked out
        // before the window shows.
        window.FloorLevelAndFunctionDescList.SetData([.. levels], resetScroll: true);
        window.Show();
        return window;
    }

    protected static SceneObject Form(FloorInfoPopUp win)
    {
        SceneObject row = FloorLevelAndDescriptionListItem.Build(ListWidth);
        // The frame and the OK button get the same close handler, so both ways out end alike.
        return Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Box("Floor", ListWidth, 36, Kit.Title("Name", 27, width: ListWidth, color: Hue.Heading).Into(out win.LevelNameLabel)),
            Kit.Box("Levels", ListWidth, ListHeight,
                Kit.Rows("Rows", ListWidth, ListHeight, FloorLevelAndDescriptionListItem.Cell, row).Into(out win.FloorLevelAndFunctionDescList)),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonLabel))).Into(out win.Title);
    }
}
