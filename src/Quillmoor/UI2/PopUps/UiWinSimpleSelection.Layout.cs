namespace Quillmoor;

public sealed partial class UiWinSimpleSelection
{
    [Layout(UiWindowStack.WinPrefabPath_PopUpB2)]
    private static SceneObject Layout()
    {
        UiWinSimpleSelection win = new();
        return Form(win, PopUpHeight,
            Kit.Button("Left", -133, ButtonY, 240, Tone.Sky, win.OnClicked_Left).Into(out win.LeftText),
            Kit.Button("Right", 133, ButtonY, 240, Tone.Leaf, win.OnClicked_Right).Into(out win.RightText),
            Kit.CloseButton(PopUpWidth / 2f - 23, PopUpHeight / 2f - 15, win.OnClicked_Cancle));
    }
}
