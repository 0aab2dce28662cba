namespace Quillmoor;

public sealed partial class UiWinSimpleNotification
{
    [Layout(UiWindowStack.WinPrefabPath_PopUpA1)]
    [Layout(UiWindowStack.WinPrefabPath_PopUpA1ForTitle)]
    private static SceneObject Layout()
    {
        UiWinSimpleNotification win = new();
        return Form(win, PopUpHeight, Kit.Button("OK", 0, ButtonY, 280, Tone.Leaf, win.OnClicked_OK).Into(out win.ButtonLabel));
    }
}
