/*
 * Builds the window's template: a slot picture with the icon, the message and one OK button,
 * storing the widgets in fields that Create fills for each quest.
 */
namespace Quillmoor;

public sealed partial class UIWinOpenContentConfirm
{
    [Layout("UI2/Window/PopUp/WinOpenContentConfirm")]
    private static SceneObject Layout()
    {
        UIWinOpenContentConfirm win = new();
        return Kit.PopUp(win, null,
            Kit.Showcase("Opened", 176,
                Kit.Picture("Slot", "slot-4", 168),
                Kit.Picture("Icon", width: 120).At(0, 2).Into(out win.IconSprite)),
            MessageRow(win),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnClicked_OK).Into(out win.ButtonLabel))).Into(out win.TitleLabel);
    }
}
