namespace Quillmoor;

public sealed partial class UiWinErrorNotification
{
    [Layout(UiWindowStack.WinPrefabPath_ErrorNotification)]
    [Layout(UiWindowStack.WinPrefabPath_ErrorNotificationForTitle)]
    private static SceneObject Layout()
    {
        UiWinErrorNotification win = new();
        return Form(win,
            Kit.Answers(Kit.Answer("OK", Tone.Coral, win.OnConfirmButtonClicked).Into(out win.ConfirmButtonLabel).Taken(out win.ConfirmButton)));
    }
}
