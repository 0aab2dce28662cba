/*
 * Passes one visible state to the notification buttons below its owner, inactive ones included.
 * Open and Close set both flags.
 */
namespace Quillmoor;

/// <summary>Shows and hides all notification buttons below it at once.</summary>
public sealed class NotiButtonGrid : SceneComponent
{
    public bool IsShow { get; private set; }

    public bool IsOpen { get; private set; } = true;

    public void Open()
    {
        IsOpen = true;
        ShowGrid(isShown: true);
    }

    public void Close()
    {
        IsOpen = false;
        ShowGrid(isShown: false);
    }

    public void ShowGrid(bool isShown)
    {
        IsShow = isShown;
        // Both flags are needed: ShowGrid(true) on a closed grid leaves the buttons hidden.
        foreach (NotiButtonBase button in Owner.FindAll<NotiButtonBase>(inactive: true)) button.Show(IsShow && IsOpen);
    }
}
