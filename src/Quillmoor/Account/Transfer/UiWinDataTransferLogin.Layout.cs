namespace Quillmoor;

public sealed partial class UiWinDataTransferLogin
{
    private const int Width = 600, FieldWidth = 500;

    [Layout(UiWindowStack.WinPrefabPath_DataTransferLogin)]
    private static SceneObject Layout()
    {
        UiWinDataTransferLogin win = new();
        SceneObject made = Kit.Window(win, Width, 560, null,
            Kit.Text("Warning", 0, 130, 23, width: FieldWidth, height: 150).Into(out win.WarningMessageLabel),
            Kit.Field("Name", 0, 10, FieldWidth).Into(out win.UserIDText),
            Kit.Field("Code", 0, -64, FieldWidth).Into(out win.TransferCodeText),
            Kit.Button("Cancel", -133, -196, 240, Tone.Wood, win.OnClicked_Cancle).Into(out win.CancelLabel),
            Kit.Button("OK", 133, -196, 240, Tone.Leaf, win.OnClicked_Confirm).Into(out win.ConfirmLabel));
        win.TitleLabel = made.FindObject("Title")!.Find<Label>(inactive: true)!;
        win.UserIDText.Submitted = () => win.TransferCodeText.HasFocus = true;
        win.TransferCodeText.Submitted = win.OnClicked_Confirm;
        return made;
    }

    [Sample]
    private static void Sample() => Create(PlatformTypes.GOOGLE, null, null);
}
