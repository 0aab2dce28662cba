/*
 * Builds the window that issues a transfer code: a warning, a card each for the name and the code,
 * the time left and the issue button. The window object is made first, so that the tree can bind
 * its handlers and fill its label fields while it is built. Create sets the visible texts
 * afterwards.
 */
namespace Quillmoor;

public sealed partial class UiWinDataTransferCodeIssue
{
    private const int LineWidth = 536, LineHeight = 90;

    [Layout("UI2/Window/DataTransferLogin/WinDataTransferCodeIssue")]
    private static SceneObject Layout()
    {
        // The code card sits one card height and a gap of 10 below the name card: 38 - 90 - 10 =
        // -62.
        const int noteFont = 24, noteWidth = LineWidth - 16, nameY = 38, codeY = nameY - LineHeight - 10;
        UiWinDataTransferCodeIssue win = new();
        return Kit.Window(win, width: 600, height: 660, win.OnButtonClicked_Base_Close,
            Kit.Text("Warning", noteFont, width: noteWidth, height: 150).At(0, 178).Into(out win.WarningMessageLabel),
            Line("Name", out win.UserIDText, out win.IDCopyButtonLabel, win.OnCopyUserIDButtonClicked).At(0, nameY).Into(out win.UserIDCaption),
            Line("Code", out win.TransferCodeText, out win.CodeCopyButtonLabel, win.OnCopyCodeButtonClicked).At(0, codeY)
                .Into(out win.CodeCaption).Into(out win.CodeCopyButton),
            Kit.Text("Time left", noteFont, width: noteWidth, color: Hue.Second).At(0, -140).Into(out win.ValidityPeriodText),
            Kit.Button("Issue", 380, Tone.Leaf, win.OnIssueButtonClicked, icon: "key", height: 88).At(0, -230).Into(out win.ConfirmLabel))
            .Into(out win.TitleLabel);
    }

    private static SceneObject Line(string name, out Label text, out Label copy, Action clicked)
    {
        const int textWidth = 350, copyWidth = 128;
        // Positions count from the middle of the card, so the texts start 24 inside its left edge:
        // 24 - 268 = -244. They end at 106, which leaves room for the copy button centred at 190.
        const float left = 24 - LineWidth / 2f;
        return Kit.Card(name, LineWidth, LineHeight,
            Kit.Text("Caption", 20, width: textWidth, pivot: Pivot.Left, color: Hue.Second).At(left, 24),
            Kit.Text("Text", 36, width: textWidth, pivot: Pivot.Left).At(left, -10).Into(out text),
            Kit.Button("Copy", copyWidth, Tone.Wood, clicked, height: 54).At((LineWidth - copyWidth) / 2f - 14, 0).Into(out copy));
    }

    [Sample]
    private static void Sample() => Create();
}
