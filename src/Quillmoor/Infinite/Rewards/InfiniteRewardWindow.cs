/*
 * Shares the opening and the layout of reward pop-ups between its subclasses. A subclass's layout
 * method calls Form, which builds the parts and binds the title, confirm label and list. Its
 * Create calls Open, which pushes the window, stores the status, lets Init fill in the texts and
 * rows, and then shows it.
 */
namespace Quillmoor;

/// <summary>A list of rewards above the player's own standing.</summary>
public abstract class InfiniteRewardWindow : UiWindow
{
    protected const int FactWidth = Kit.PopUpInside - Margin * 2;

    private const int ListHeight = 560, HeadingRoom = 34, Margin = 16, Gap = 8;

    public Label MainTitleLabel, ConfirmLabel;

    public InfiniteStatusInfo? currentStatus { get; private set; }

    protected static T Open<T>(InfiniteStatusInfo? status) where T : InfiniteRewardWindow
    {
        T window = Push<T>();
        // Must be set before Init, as subclasses read it there and their rows may read it while
        // being filled. Null is allowed.
        window.currentStatus = status;
        window.ConfirmLabel.Text = ConstString.Confirm;
        window.Init();
        window.Show();
        return window;
    }

    /// <param name="makeRow">Gets the width.</param>
    protected static SceneObject Form(InfiniteRewardWindow win, out Label heading, out AdvenceListContent list, int pitch,
        Func<int, SceneObject> makeRow, params ReadOnlySpan<SceneObject> facts)
    {
        const int width = Kit.PopUpInside, rowWidth = width - Kit.ScrollBarWidth;
        // The facts card grows with its content: three facts take three times FactHeight plus 16.
        return Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Box("Rewards", width, ListHeight + HeadingRoom, Kit.Vertical("Parts", Gap,
                HeroKit.Heading(width, out heading),
                Kit.Box("Table", width, ListHeight,
                    Kit.Rows("Rows", rowWidth, ListHeight, pitch, makeRow(rowWidth)).WithRoomForBar().Into(out list)))),
            Kit.Card("Own", width, facts.Length * InfiniteTexts.FactHeight + Margin, Kit.Vertical("Facts", 0, facts)),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmLabel))).Into(out win.MainTitleLabel);
    }

    protected abstract void Init();
}
