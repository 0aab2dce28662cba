/*
 * Shows a skill in a selection list, with a tint for whether it can be clicked and an overlay for
 * whether it is chosen. UpdateFrom fills the icon and asks the click handler if the skill may be
 * clicked; the check mark is then switched through SetChecked or ToggleCheckState.
 */
namespace Quillmoor;

public interface InventorySkillIconClickHandlerInterface
{
    /// <summary>
    /// Called from within UpdateFrom, when TargetSkillSpec is already the new skill and the check
    /// mark is cleared.
    /// </summary>
    bool CanClickSkillButton(InventorySkillIconHandler iconHandler);

    void OnSkillClicked(InventorySkillIconHandler iconHandler);
}

/// <summary>A skill in a list from which some are chosen.</summary>
public sealed class InventorySkillIconHandler : SceneComponent
{
    public Label DebugIdLabel, StateLabel;
    public Sprite FaceSprite, OverlaySprite;

    public bool IsChecked { get; private set; }

    public SkillSpec? TargetSkillSpec { get; private set; }

    public InventorySkillIconClickHandlerInterface? ClickHandler { get; private set; }

    public bool IsButtonEnabled
    {
        get;
        set
        {
            field = value;
            FaceSprite?.Color = value ? Color.White : Hue.Off;
        }
    }

    public void UpdateFrom(InventorySkillIconClickHandlerInterface? clickHandler, SkillSpec? skillSpec)
    {
        // Without a skill the icon goes blank, and a null clickHandler is accepted; with one, a
        // null handler throws.
        if (skillSpec is null)
        {
            TargetSkillSpec = null;
            FaceSprite.SpriteName = "Icon_Blank";
            DebugIdLabel.Text = StateLabel.Text = "";
            OverlaySprite.Owner.Active = false;
            return;
        }

        ClickHandler = clickHandler ?? throw new ArgumentNullException(nameof(clickHandler), "[Inventory] ClickHandler is null");
        SetChecked(false);
        TargetSkillSpec = skillSpec;
        FaceSprite.SpriteName = skillSpec.UiIconName;
        DebugIdLabel.Text = skillSpec.SkillName;
        IsButtonEnabled = clickHandler.CanClickSkillButton(this);
        StateLabel.Text = "skill";
    }

    /// <summary>
    /// Sets the flag and the overlay together, so that they cannot drift apart.
    /// </summary>
    public void SetChecked(bool isChecked) => OverlaySprite.Owner.Active = IsChecked = isChecked;

    public void ToggleCheckState() => SetChecked(!IsChecked);
}
