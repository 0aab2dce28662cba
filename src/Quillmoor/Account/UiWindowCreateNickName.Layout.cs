/*
 * Builds the window where a new player enters a name, with a field, a check button and OK.
 */
namespace Quillmoor;

public sealed partial class UiWindowCreateNickName
{
    [Layout("UI2/Window/Account/WinCreateNickName")]
    private static SceneObject Layout()
    {
        const int answersY = -82;
        UiWindowCreateNickName win = new();
        SceneObject made = Kit.Window(win, Kit.PopUpWidth, height: 330, close: null,
            Kit.Picture("Quill", "quill", 64).At(-226, 38),
            Kit.Field("Name", 438, TextRule.UserName).At(34, 36).Into(out win.UserIDText).Into(out win.UserNameInputLabel),
            AnswerPair.Left("Check", win.OnClickIsExistButton, answersY).Into(out win.IsExistButtonLabel),
            AnswerPair.Right("OK", win.OnClicked_Confirm, answersY).Into(out win.ConfirmLabel)).Into(out win.MessageLabel);
        // Enter in the field does the same as OK.
        win.UserIDText.Submitted = win.OnClicked_Confirm;
        return made;
    }

    /// <summary>
    /// The callback closes the window itself, because an accepted name does not.
    /// </summary>
    [Sample]
    private static void Sample() => Create("", (_, _) => MainUiConnector.Instance.WindowStack.CloseTopWindow());
}
