namespace Quillmoor;

public sealed partial class WinMaintenanceNotificationForTitle
{
    [Layout("UI2/Window/PopUp/TitleScene/WinMaintenanceNotificationForTitle")]
    private static SceneObject Layout()
    {
        WinMaintenanceNotificationForTitle win = new();
        return Form(win, PopUpHeight + 60,
            Kit.Title("Time", 0, -64, 38, color: Hue.Heading).Into(out win.MaintenanceTimeLabel),
            Kit.Button("OK", 0, ButtonY - 30, 260, Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonLabel));
    }
}
