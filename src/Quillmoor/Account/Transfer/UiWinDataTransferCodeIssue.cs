/*
 * Shows the player's name and, on request, a transfer code with its remaining time. Create fills
 * the texts and leaves the code blank; the issue button then asks the server, whose answer brings
 * the code, enables copying and starts the countdown. CodeExpiryDate ties the two together: the
 * answer sets it and ShowTimeLeft measures against it every second.
 */
namespace Quillmoor;

/// <summary>Gives the player a code that brings the inn to another device.</summary>
public sealed partial class UiWinDataTransferCodeIssue : UiWindow
{
    /// <summary>
    /// Stands in the code label until a code arrives, and in the time label also after the code has
    /// expired.
    /// </summary>
    private const string Nothing = "-";

    public Label TitleLabel;
    public Label IDCopyButtonLabel;
    public Label CodeCopyButtonLabel;
    public Button CodeCopyButton;
    public Label WarningMessageLabel;
    public Label ConfirmLabel;
    public Label UserIDCaption, CodeCaption;
    public Label UserIDText;
    public Label TransferCodeText;
    public Label ValidityPeriodText;
    /// <summary>
    /// Kept so that a newly issued code can stop the countdown of the one before.
    /// </summary>
    private FrameTask? countdown;

    public UTCDateTime CodeExpiryDate { get; private set; }

    public static UiWinDataTransferCodeIssue Create()
    {
        UiWinDataTransferCodeIssue window = Push<UiWinDataTransferCodeIssue>();
        window.TitleLabel.Text = window.ConfirmLabel.Text = ConstString.UI_DataTransferIssueCode;
        window.IDCopyButtonLabel.Text = window.CodeCopyButtonLabel.Text = ConstString.UI_DataTransferCopy;
        window.WarningMessageLabel.Text = ConstString.UI_DataTransferIssueCodeNoticeMessage + "\n\n" + ConstString.UI_IssueCodeExpiresIn48Hours;
        window.UserIDCaption.Text = ConstString.UI_DataTransferUserID;
        window.CodeCaption.Text = ConstString.UI_DataTransferCode;
        window.UserIDText.Text = Game.PlayerData.AccountData.UserName;
        window.TransferCodeText.Text = window.ValidityPeriodText.Text = Nothing;
        // The label still holds a dash, which a tap would otherwise copy.
        window.CodeCopyButton.Enabled = false;
        window.Show();
        return window;
    }

    public void OnIssueButtonClicked() => Game.Network.DataTransfer.IssueCode(issued =>
    {
        // Stored before the window is checked, so that the device notes the code even if the
        // player has closed the window during the request.
        Game.GlobalObjects.SettingHolder.SetSettingValue(SettingDataLocalStorage.SettingTypes.HasMovingCode, Launch.ServerNumber);
        if (!this.Exists()) return;
        TransferCodeText.Text = issued.Code;
        CodeCopyButton.Enabled = true;
        CodeExpiryDate = issued.ExpiryDate;
        // Without this, a second code would leave two countdowns writing to the same label.
        countdown?.Stop();
        countdown = Run(CountDown());
    });

    public void OnCopyUserIDButtonClicked() => ClipboardProcedure.Copy(UserIDText.Text);

    public void OnCopyCodeButtonClicked() => ClipboardProcedure.Copy(TransferCodeText.Text);

    /// <summary>
    /// Draws before it waits, so the time appears at once, and ends by itself when the code has
    /// expired.
    /// </summary>
    private IEnumerator<Wait> CountDown()
    {
        while (ShowTimeLeft()) yield return Wait.RealSeconds(1);
    }

    private bool ShowTimeLeft()
    {
        TimeSpan left = CodeExpiryDate - TimeManager.Now;
        // Exactly zero still counts as valid; the dash comes at the first check after that.
        bool isValid = left >= TimeSpan.Zero;
        ValidityPeriodText.Text = isValid
            ? string.Format(ConstString.UI_DataTransferCodeValidityPeriod, DurationUIProcedure.GetDurationLabel(left))
            : Nothing;
        return isValid;
    }
}
