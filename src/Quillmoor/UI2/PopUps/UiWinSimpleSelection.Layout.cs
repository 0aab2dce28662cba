/*
 * Builds the popup with two choices. Closing it goes to OnClicked_Cancle, so leaving without a
 * choice has a handler of its own.
 */
namespace Quillmoor;

public sealed partial class UiWinSimpleSelection
{
    [Layout("UI2/Window/WinSimpleSelection")]
    private static SceneObject Layout()
    {
        UiWinSimpleSelection win = new();
        return Kit.PopUp(win, win.OnClicked_Cancle,
            MessageRow(win),
            Kit.Answers(
                Kit.Answer("Left", Tone.Sky, win.OnClicked_Left).Into(out win.LeftText),
                Kit.Answer("Right", Tone.Leaf, win.OnClicked_Right).Into(out win.RightText))).Into(out win.TitleLabel);
    }
}
