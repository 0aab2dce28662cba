using Kestrom.Engine.UserNameVerification;

namespace Quillmoor;

public sealed partial class UiWindowCreateNickName
{
    [Layout(UiWindowStack.WinPrefabPath_CreateNickName)]
    private static SceneObject Layout()
    {
        UiWindowCreateNickName win = new();
        SceneObject made = Kit.Window(win, 580, 330, null,
            Kit.Picture("Quill", -226, 38, "quill", 64),
            Kit.Field("Name", 34, 36, 438).Into(out win.UserIDText).Into(out win.UserNameInputLabel)
                .CountingTo(SharedConstants.UserNameMaxUTF8Bytes, UserNameVerifier.LengthOf),
            Kit.Button("Check", -133, -82, 240, Tone.Wood, win.OnClickIsExistButton).Into(out win.IsExistButtonLabel),
            Kit.Button("OK", 133, -82, 240, Tone.Leaf, win.OnClicked_Confirm).Into(out win.ConfirmLabel));
        win.MessageLabel = made.FindObject("Title")!.Find<Label>(inactive: true)!;
        win.UserIDText.Submitted = win.OnClicked_Confirm;
        return made;
    }

    [Sample]
    private static void Sample() => Create("", (_, _) => MainUiConnector.Instance.WindowStack.CloseTopWindow());
}
