/*
 * Builds the transfer login window with its warning, the fields for name and code, and the two
 * answers.
 */
namespace Quillmoor;

public sealed partial class UiWinDataTransferLogin
{
    [Layout("UI2/Window/DataTransferLogin/WinDataTransferLogin")]
    private static SceneObject Layout()
    {
        const int fieldWidth = 500, answersY = -196;
        UiWinDataTransferLogin win = new();
        // No close handler is given: the player leaves by Cancel, the back key or a finished
        // transfer, and these run the caller's handler through Leave.
        SceneObject made = Kit.Window(win, width: 600, height: 560, close: null,
            Kit.Text("Warning", 23, width: fieldWidth, height: 150).At(0, 130).Into(out win.WarningMessageLabel),
            Kit.Field("Name", fieldWidth, TextRule.UserName).At(0, 10).Into(out win.UserIDText),
            Kit.Field("Code", fieldWidth, TextRule.Code).At(0, -64).Into(out win.TransferCodeText),
            AnswerPair.Left("Cancel", win.OnClicked_Cancle, answersY).Into(out win.CancelLabel),
            AnswerPair.Right("OK", win.OnClicked_Confirm, answersY).Into(out win.ConfirmLabel)).Into(out win.TitleLabel);
        // Enter in the name field moves on to the code, and Enter there does the same as OK.
        win.UserIDText.Submitted = () => win.TransferCodeText.HasFocus = true;
        win.TransferCodeText.Submitted = win.OnClicked_Confirm;
        return made;
    }

    [Sample]
    private static void Sample() => Create(PlatformTypes.GOOGLE, null, null);
}
