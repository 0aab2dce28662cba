namespace Quillmoor;

public sealed partial class UiWinDataTransferCodeIssue
{
    private const int Width = 600, CardWidth = 536;

    [Layout(UiWindowStack.WinPrefabPath_DataTransferCodeIssue)]
    private static SceneObject Layout()
    {
        UiWinDataTransferCodeIssue win = new();
        SceneObject made = Kit.Window(win, Width, 660, win.OnButtonClicked_Base_Close,
            Kit.Text("Warning", 0, 178, 24, width: CardWidth - 16, height: 150).Into(out win.WarningMessageLabel),
            Line("Name", 38, out win.UserIDText, out win.IDCopyButtonLabel, win.OnCopyUserIDButtonClicked).Into(out win.UserIDCaption),
            Line("Code", -62, out win.TransferCodeText, out win.CodeCopyButtonLabel, win.OnCopyCodeButtonClicked).Into(out win.CodeCaption),
            Kit.Text("Time left", 0, -140, 24, width: CardWidth - 16, color: Hue.Second).Into(out win.ValidityPeriodText),
            Kit.Button("Issue", 0, -230, 380, Tone.Leaf, win.OnIssueButtonClicked, icon: "key", height: 88).Into(out win.ConfirmLabel));
        win.TitleLabel = made.FindObject("Title")!.Find<Label>(inactive: true)!;
        return made;
    }

    private static SceneObject Line(string name, float y, out Label text, out Label copy, Action clicked) => Kit.Card(name, 0, y, CardWidth, 90,
        Kit.Text("Caption", 24 - CardWidth / 2f, 24, 20, width: 350, pivot: Pivot.Left, color: Hue.Second),
        Kit.Text("Text", 24 - CardWidth / 2f, -10, 36, width: 350, pivot: Pivot.Left).Into(out text),
        Kit.Button("Copy", CardWidth / 2f - 78, 0, 128, Tone.Wood, clicked, height: 54).Into(out copy));

    [Sample]
    private static void Sample() => Create();
}
