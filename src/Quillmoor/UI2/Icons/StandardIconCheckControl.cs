/*
 * Keeps whether an icon is chosen and shows that as a tick with a ring or as a dot, depending on
 * CheckType.
 */
namespace Quillmoor;

/// <summary>Marks an icon as chosen.</summary>
public sealed class StandardIconCheckControl : SceneComponent
{
    public SceneObject OverlaySpriteCheck;

    /// <summary>Goes with it, behind the icon, so that it covers no mark.</summary>
    public SceneObject Ring;
    public SceneObject OverlaySpriteDot;
    public StandardIconHandler BaseIcon;

    public event Action<StandardIconHandler>? CheckStatusChanged;

    public StandardIconCheckType CheckType { get; private set; }

    public bool IsChecked { get; private set; }

    /// <summary>
    /// Draws nothing: the marks follow at the next SetChecked.
    /// </summary>
    public void SetCheckType(StandardIconCheckType kind) => CheckType = kind;

    public void SetChecked(bool value)
    {
        if (value != IsChecked)
        {
            // Stored first, since ShowVeil reads it to decide about the veil.
            IsChecked = value;
            BaseIcon.ShowVeil();
            CheckStatusChanged?.Invoke(BaseIcon);
        }

        // Runs also when the value is unchanged, so that a new CheckType takes effect.
        OverlaySpriteDot.Active = IsChecked && CheckType == StandardIconCheckType.Dot;
        OverlaySpriteCheck.Active = Ring.Active = IsChecked && CheckType == StandardIconCheckType.Checked;
    }
}
