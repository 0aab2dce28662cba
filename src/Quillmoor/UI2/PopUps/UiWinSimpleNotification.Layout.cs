namespace Quillmoor;

public sealed partial class UiWinSimpleNotification
{
    [Layout(UiWindowStack.WinPrefabPath_PopUpA1)]
    [Layout(UiWindowStack.WinPrefabPath_PopUpA1ForTitle)]
    private static SceneObject Layout()
    {
        UiWinSimpleNotification win = new();
        return Form(win, Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnClicked_OK).Into(out win.ButtonLabel)));
    }
}
