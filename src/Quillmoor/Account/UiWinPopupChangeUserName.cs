/*
 * Sells a name change for gems. The check button and OK share CheckNickNameExistAndDoWork, which
 * cleans the input, turns away the player's present name and goes on only with a free one. OK
 * tests the gems first and then sends the change; its success leads to OnChanged, which updates
 * the local account, pays and informs the caller.
 */
namespace Quillmoor;

/// <summary>Sells another name. Gems are paid only when the server has taken it.</summary>
public sealed partial class UiWinPopupChangeUserName : UiWindow
{
    public Label TitleLabel;
    public Label UserNameInputLabel;
    public InputField UserNameInput;
    public Label IsExistButtonLabel;
    public Label NickNameBlockDescriptionLabel;
    public Label ChangeNameGemCostLabel;
    public Label CancelButtonLabel;
    public Label ConfirmButtonLabel;
    public CheckCost GemCost;
    private readonly NickNameCheck check = new();
    private Action? callback;

    private static AccountData Account => Game.PlayerData.AccountData;

    /// <param name="callback">Called when the name has changed.</param>
    public static UiWinPopupChangeUserName Create(Action? callback)
    {
        UiWinPopupChangeUserName window = Push<UiWinPopupChangeUserName>();
        window.TitleLabel.Text = ConstString.UI_ChangeUserName;
        window.CancelButtonLabel.Text = ConstString.Cancel;
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        window.IsExistButtonLabel.Text = ConstString.UI_UserNameExistCheck;
        window.NickNameBlockDescriptionLabel.Text = NickNameCheck.HowOften;
        window.UserNameInput.Placeholder = ConstString.UI_PleaseInputName;
        window.GemCost.SetAmount(Game.QuillmoorConstantSpecManager.Constants.ChangeNameGemCost);
        window.callback = callback;
        window.Show();
        return window;
    }

    public void OnClickIsExistButton() => CheckNickNameExistAndDoWork(_ => UiWinSimpleNotification.CreateA1(ConstString.UI_YouCanUseThatUserName));

    public void OnClickConfirmButton()
    {
        // Tested before the server is asked, so that a player short of gems doesn't start a
        // change.
        if (GemCost.CanPass()) CheckNickNameExistAndDoWork(name => check.Change(name, () => OnChanged(name)));
        else GemCost.AfterFailure();
    }

    public void OnClickCancelButton() => Hide();

    private void CheckNickNameExistAndDoWork(Action<string> work)
    {
        // Cleaned once and handed on to the work, so that the name checked is also the name sent.
        string name = NameRules.Clean(UserNameInput.Value);
        // Caught before the availability check, so the player's own name gets its own message and
        // can't be bought again.
        if (name == Account.UserName) UiWinSimpleNotification.CreateA1(ConstString.UI_UserNameIsYours);
        else check.IfFree(name, () => work(name));
    }

    private void OnChanged(string name)
    {
        Account.UserName = name;
        Account.UserName_Timestamp = Game.NetworkEnvironment.DoneAt;
        AccountProcedure.Pay(CostType.Gem, GemCost.Amount);
        // Loaded guild info may still carry the old name, so it is requested again; without any
        // there is nothing to renew.
        if (GuildProcedure.State.Info is not null) GuildProcedure.State.RequestInfo();
        // Hide goes to the notice as its handler, while the callback below runs without waiting
        // for the notice.
        UiWinSimpleNotification.CreateA1(ConstString.UI_UserNameChangedMsg, Hide);
        callback?.Invoke();
    }
}
