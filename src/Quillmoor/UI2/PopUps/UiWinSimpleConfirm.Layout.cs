/*
 * Builds one form for both template paths and connects each button to its click method, and its
 * label and sprite to the window's fields.
 */
namespace Quillmoor;

public sealed partial class UiWinSimpleConfirm
{
    [Layout(Template)]
    [Layout(TitleTemplate)]
    private static SceneObject Layout()
    {
        UiWinSimpleConfirm win = new();
        return Form(win, Kit.Answers(
            Kit.Answer("Cancel", Tone.Wood, win.OnClicked_Cancel).Into(out win.CancelButtonLabel).Into(out win.CancelButtonSprite),
            Kit.Answer("OK", Tone.Leaf, win.OnClicked_OK).Into(out win.ConfirmButtonLabel).Into(out win.ConfirmButtonSprite)));
    }
}
