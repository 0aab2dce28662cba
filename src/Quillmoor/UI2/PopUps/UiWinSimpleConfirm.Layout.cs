namespace Quillmoor;

public sealed partial class UiWinSimpleConfirm
{
    [Layout(UiWindowStack.WinPrefabPath_PopUpB1)]
    [Layout(UiWindowStack.WinPrefabPath_PopUpB1ForTitle)]
    private static SceneObject Layout()
    {
        UiWinSimpleConfirm win = new();
        return Form(win, PopUpHeight,
            Kit.Button("Cancel", -133, ButtonY, 240, Tone.Wood, win.OnClicked_Cancel).Into(out win.CancelButtonLabel).Into(out win.CancelButtonSprite),
            Kit.Button("OK", 133, ButtonY, 240, Tone.Leaf, win.OnClicked_OK).Into(out win.ConfirmButtonLabel).Into(out win.ConfirmButtonSprite));
    }
}
