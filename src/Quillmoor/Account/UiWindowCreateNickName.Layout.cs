namespace Quillmoor;

public sealed partial class UiWindowCreateNickName
{
    [Layout("UI2/Window/Account/WinCreateNickName")]
    private static SceneObject Layout()
    {
        UiWindowCreateNickName win = new();
        SceneObject made = Kit.Window(win, 580, 330, null,
            Kit.Field("Name", 0, 34, 480).Into(out win.UserIDText).Into(out win.UserNameInputLabel),
            Kit.Button("Check", -123, -82, 220, Tone.Wood, win.OnClickIsExistButton).Into(out win.IsExistButtonLabel),
            Kit.Button("OK", 123, -82, 240, Tone.Leaf, win.OnClicked_Confirm).Into(out win.ConfirmLabel));
        win.MessageLabel = made.FindObject("Title")!.Find<Label>(inactive: true)!;
        return made;
    }
}
