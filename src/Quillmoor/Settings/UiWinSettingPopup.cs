/*
 * Runs the settings window: its texts, its option controls and the account actions of signing out,
 * deleting, copying the ID and issuing a moving code. Open pushes the chosen template, then calls
 * Init and only then Show. Init expects the layout to have filled the label and controller fields,
 * and passes on to each controller's own Init. The two account actions that can't be taken lightly
 * go through a confirmation first.
 */
namespace Quillmoor;

/// <summary>Sound, picture and language, and the care of the player's account.</summary>
public sealed partial class UiWinSettingPopup : UiWindow
{
    private const string Template = "UI2/Window/Setting/NA/WinSettingPopupNA";
    private const string TemplateWithPurchases = "UI2/Window/WinSettingPopupJPN";
    /// <summary>
    /// Veiled shows a quarter of the ID at most, and never more than 4 characters. An ID of 12
    /// shows its last 3, one of 16 or more its last 4, and one under 4 none. The 12 dots don't
    /// depend on the ID, so they don't tell its length.
    /// </summary>
    private const int ShownOfID = 4, VeilLength = 12;

    public Label TitleLabel;
    public Label SubTitleLabel;
    public Label DataTransferCodeButtonLabel;
    public Label ForumButtonLabel;
    public Label LogoutButtonLabel;
    public Label DeleteButtonLabel;
    public Label AccountIDTitleLabel;
    public Label AccountIDLabel;
    public Label AccountIDWarningLabel;
    public Label AccountCopyButtonLabel;
    public UiEffectSoundSetting EffectSoundController;
    public UiBGMSetting BGMController;
    public UiPushNotifySetting PushController;
    public UiResolutionSetting ResolutonController;
    public Label LanguageButtonTitle;
    public Label LanguageSettingButtonTitle;
    public Label AccountConnectSubTitleLabel;
    public Label NotAvailableLabel;
    public UiAccountConnectController AccountConnectController;

    /// <summary>Only in the edition that has it.</summary>
    public UiWinSettingPopupJPNControl? JPNButtonControl;

    /// <summary>
    /// Worked out anew on each read. This is the unveiled value, so text for the screen has to pass
    /// through Veiled.
    /// </summary>
    private static string PrivateID => PlatformIdentity.OwnPart(Game.PlayerData.AccountData.PrivateID);

    public static UiWinSettingPopup Create() => Open(Template);

    public void OnLogoutButtonClicked() => UiWinSimpleConfirm.CreateB1(ConstString.UI_LogoutWarningMsg, () =>
    {
        // The remembered login type is overwritten before the log-out and restart begin, so that
        // the old choice is not what remains stored.
        LoginProcedure.Remember(SettingDataLocalStorage.LoginType.Invalid);
        PlatformAccountProcedure.ShowPopupAndLogOutWithRestart();
    });

    public void OnDeleteButtonClicked()
    {
        // A guild master gets only a notice and never reaches the deletion question.
        if (GuildReinforceProcedure.IsMaster) UiWinSimpleNotification.CreateA1(ConstString.UI_GuildMasterCannotDeleteAccount);
        else UiWinSimpleConfirm.CreateB1(ConstString.UI_QuestionForResetAccount, PlatformAccountProcedure.DeleteAccount);
    }

    public void OnForumButtonClicked() => Game.GlobalObjects.FacebookOpenUrlModule.OpenUrl(
        ClientConstants.NAFacebookForumLink, ClientConstants.NAFacebookForumLinkByApp);

    public void OnDataTransferCodeIssueButtonClicked() => UiWinDataTransferCodeIssue.Create();

    public void OnClose() => OnButtonClicked_Base_Close();

    public void OnButtonClicked_LanguageChange() => UiWinLanguageSettingPopup.Create();

    /// <summary>
    /// Copies the ID itself and not the label's text, which holds dots.
    /// </summary>
    public void OnCopyAccountIDButton() => ClipboardProcedure.Copy(PrivateID);

    private static UiWinSettingPopup Open(string template)
    {
        UiWinSettingPopup window = Push<UiWinSettingPopup>(template);
        // Init comes before Show, so the window doesn't appear with unfilled labels.
        window.Init();
        window.Show();
        return window;
    }

    private void Init()
    {
        TitleLabel.Text = ConstString.EnvironmentSetting;
        SubTitleLabel.Text = ConstString.UI_Info;
        ForumButtonLabel.Text = ConstString.OfficialForum;
        DataTransferCodeButtonLabel.Text = ConstString.UI_DataTransferIssueCode;
        LogoutButtonLabel.Text = ConstString.Logout;
        DeleteButtonLabel.Text = ConstString.AccountDelete;
        AccountIDTitleLabel.Text = ConstString.UI_PrivateIDTitle;
        AccountIDLabel.Text = Veiled(PrivateID);
        AccountIDWarningLabel.Text = BBCodeProcedure.SetBBCode(BBCodeType.Orange, ConstString.UI_PrivateIDNoticeMsg);
        AccountConnectSubTitleLabel.Text = ConstString.UI_AccountConnectSubTitle;
        AccountCopyButtonLabel.Text = ConstString.UI_DataTransferCopy;
        LanguageSettingButtonTitle.Text = ConstString.Language;
        LanguageButtonTitle.Text = ConstString.LanguageName;
        // For the switches this does more than draw. By default UiSwitchSetting.Init also stores
        // the value again and calls Apply, so opening the window sets the options anew.
        EffectSoundController.Init();
        BGMController.Init();
        PushController.Init();
        ResolutonController.Init();
        AccountConnectController.Init();
        // Read after the controller's Init. The note is emptied when at least one platform is on,
        // which also clears the layout's own text.
        NotAvailableLabel.Text = AccountConnectController.IsAllOff ? TitleTexts.NotAvailableHere : "";
        JPNButtonControl?.Init();
    }

    /// <summary>The id is all that somebody needs to sign in, and screens get photographed. The button still copies all of it.</summary>
    private static string Veiled(string id) => new string('•', VeilLength) + id[^Math.Min(ShownOfID, id.Length / 4)..];
}
