namespace Quillmoor;

/// <summary>Asks a new innkeeper for a name. It stays open until the caller moves on.</summary>
public sealed partial class UiWindowCreateNickName : UiWindow
{
    public Label MessageLabel;
    public Label ConfirmLabel;
    public Label UserNameInputLabel;
    public Label IsExistButtonLabel;
    public InputField UserIDText;
    private readonly NickNameCheck check = new();
    private string accessToken = "";
    private Action<string, string>? callback;

    /// <param name="callback">Gets the access token and the chosen name.</param>
    public static UiWindowCreateNickName Create(string accessToken, Action<string, string>? callback)
    {
        UiWindowCreateNickName window = Push<UiWindowCreateNickName>();
        window.accessToken = accessToken;
        window.callback = callback;
        window.MustBeAnswered = true;
        window.MessageLabel.Text = ConstString.CreateAccount;
        window.ConfirmLabel.Text = ConstString.Confirm;
        window.IsExistButtonLabel.Text = ConstString.UI_UserNameExistCheck;
        window.UserIDText.Placeholder = ConstString.UI_PleaseInputName;
        window.Show();
        return window;
    }

    protected override void OnOpenEvent(bool isByRefresh)
    {
        if (WindowStack.Peek() != this) return;
        UserIDText.HasFocus = true;

        // Nobody goes on without a name, so the back key offers to leave the game instead of closing the window.
        ExternalInputController.Instance?.SetEscapeKeyEvent(
            () => UiWinSimpleConfirm.CreateB1(ConstString.UI_ApplicationExitMsg, GameInstance.TerminateApplication, cancelHandler: () => { }), this);
    }

    private void OnClickIsExistButton() =>
        check.IfFree(NameRules.Clean(UserIDText.Value), () => UiWinSimpleNotification.CreateA1(ConstString.UI_YouCanUseThatUserName));

    private void OnClicked_Confirm()
    {
        if (WindowStack.Peek() != this) return;
        string name = NameRules.Clean(UserIDText.Value);
        check.IfFree(name, () => check.Change(name, () =>
        {
            Game.PlayerData.AccountData.UserName = name;
            MustBeAnswered = false;
            callback?.Invoke(accessToken, name);
        }));
    }
}
