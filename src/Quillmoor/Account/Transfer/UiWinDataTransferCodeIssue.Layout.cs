namespace Quillmoor;

public sealed partial class UiWinDataTransferCodeIssue
{
    private const int Width = 600, CardWidth = 536;

    [Layout(UiWindowStack.WinPrefabPath_DataTransferCodeIssue)]
    private static SceneObject Layout()
    {
        UiWinDataTransferCodeIssue win = new();
        SceneObject made = Kit.Window(win, Width, 660, win.OnButtonClicked_Base_Close,
            Kit.Text("Warning", 0, 168, 23, width: CardWidth - 16, height: 170).Into(out win.WarningMessageLabel),
            Line("Name", 28, out win.UserIDText, out win.IDCopyButtonLabel, win.OnCopyUserIDButtonClicked),
            Line("Code", -62, out win.TransferCodeText, out win.CodeCopyButtonLabel, win.OnCopyCodeButtonClicked),
            Kit.Text("Time left", 0, -136, 24, width: CardWidth - 16, color: Hue.Second).Into(out win.ValidityPeriodText),
            Kit.Button("Issue", 0, -226, 380, Tone.Leaf, win.OnIssueButtonClicked, icon: "key", height: 88).Into(out win.ConfirmLabel));
        win.TitleLabel = made.FindObject("Title")!.Find<Label>(inactive: true)!;
        return made;
    }

    private static SceneObject Line(string name, float y, out Label text, out Label copy, Action clicked) => Kit.Card(name, 0, y, CardWidth, 78,
        Kit.Title("Text", 24 - CardWidth / 2f, 0, 31, width: 350, pivot: Pivot.Left).Into(out text),
        Kit.Button("Copy", CardWidth / 2f - 78, 0, 128, Tone.Wood, clicked, height: 54).Into(out copy));
}
