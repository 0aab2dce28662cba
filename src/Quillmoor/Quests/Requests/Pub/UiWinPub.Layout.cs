/*
 * Builds the pub window from top to bottom: the board of the main quest, a heading line with the
 * remaining time and the refresh button, and the scrolling commissions. The buttons are tied to
 * the handlers of the same instance.
 */
namespace Quillmoor;

public sealed partial class UiWinPub
{
    /// <summary>
    /// With cells of 146 the list shows four whole rows, 584, and 60 of a fifth.
    /// </summary>
    private const int Height = Kit.TallHeight, ListHeight = 644, Gap = 10, ContentDrop = 22, ScrollBarRoom = 10;
    /// <summary>
    /// With two gaps of 10 the heading line takes 160 + 180 + 240 + 20 = 600.
    /// </summary>
    private const int HeadingWidth = 160, TimeWidth = 180, RefreshWidth = 240, RefreshHeight = 54;

    [Layout("UI2/Window/Pub/WinPub")]
    private static SceneObject Layout()
    {
        UiWinPub win = new();
        SceneObject refresh =
            Kit.Button("Refresh", RefreshWidth, Tone.Honey, win.OnRefreshButtonClicked, icon: Kit.IconOf(CostType.Gem), height: RefreshHeight);
        // The gem icon is found by the name of the button's child; without a "Face" this would
        // fail.
        refresh.Into(out win.RefreshButtonLabel).Child("Face")!.Into(out win.RefreshGemIcon);
        SceneObject rows = Kit.Rows("Rows", PubListItem.Width, ListHeight, PubListItem.Cell, PubListItem.Build()).Into(out win.PubRequestList);
        SceneObject contents = Kit.Vertical("Pub", Gap,
            UiWinPubMainQuestController.Build("Board", win, out win.MainQuestController),
            Kit.Horizontal("Heading", Gap,
                Kit.Title("Requests", 27, width: HeadingWidth, pivot: Pivot.Left, color: Hue.Heading).Into(out win.PubSubTitleLabel),
                Kit.Text("Time", 21, width: TimeWidth, pivot: Pivot.Right, color: Hue.Second).Into(out win.RemainTimeLabel),
                refresh),
            Kit.Box("Commissions", UiWinPubMainQuestController.Width, ListHeight, rows.WithRoomForBar(ScrollBarRoom)));
        return Kit.Window(win, Kit.WindowWidth, Height, win.OnClickedCloseButton,
            contents.At(0, -ContentDrop),
            Kit.HelpButton("More", Height, win.OnMoreInfoButtonClicked)).Into(out win.MainTitleLabel);
    }
}
