namespace Quillmoor;

/// <summary>The inn is closed for now, and when it opens again.</summary>
public sealed partial class WinMaintenanceNotificationForTitle : UiPopUp
{
    public Label MaintenanceTimeLabel;
    public Label ConfirmButtonLabel;

    /// <param name="hour">On the player's own clock.</param>
    public static void Create(int hour, int minute)
    {
        WinMaintenanceNotificationForTitle window = Push<WinMaintenanceNotificationForTitle>();
        window.TitleLabel.Text = ConstString.UI_PopUp_NotificationTitle;
        window.SetMessage(ConstString.UI_ServerIsMaintenanceMsgFormat);
        window.MaintenanceTimeLabel.Text = string.Create(CultureInfo.InvariantCulture, $"~ {hour:00}:{minute:00}");
        window.ConfirmButtonLabel.Text = ConstString.Confirm;
        window.Show();
    }
}
