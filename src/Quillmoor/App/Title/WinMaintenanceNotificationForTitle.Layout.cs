/*
 * Lays out the maintenance notice and hands its labels to the fields that Create fills, with the
 * button wired to close the window.
 */
namespace Quillmoor;

public sealed partial class WinMaintenanceNotificationForTitle
{
    [Layout("UI2/Window/PopUp/TitleScene/WinMaintenanceNotificationForTitle")]
    private static SceneObject Layout()
    {
        WinMaintenanceNotificationForTitle win = new();
        return Form(win,
            Kit.Title("Time", 38, color: Hue.Heading).Into(out win.MaintenanceTimeLabel),
            Kit.Answers(Kit.Answer("OK", Tone.Leaf, win.OnButtonClicked_Base_Close).Into(out win.ConfirmButtonLabel)));
    }

    /// <summary>
    /// Create(14, 30) shows "~ 14:30".
    /// </summary>
    [Sample]
    private static void Sample() => Create(14, 30);
}
