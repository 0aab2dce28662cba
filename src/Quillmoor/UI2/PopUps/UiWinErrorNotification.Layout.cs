namespace Quillmoor;

public sealed partial class UiWinErrorNotification
{
    [Layout(UiWindowStack.WinPrefabPath_ErrorNotification)]
    [Layout(UiWindowStack.WinPrefabPath_ErrorNotificationForTitle)]
    private static SceneObject Layout()
    {
        UiWinErrorNotification win = new();
        win.ConfirmButton = Kit.Button("OK", 0, ButtonY, 280, Tone.Coral, win.OnConfirmButtonClicked).Into(out win.ConfirmButtonLabel);
        return Form(win, PopUpHeight, win.ConfirmButton);
    }
}
