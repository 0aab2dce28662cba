/*
 * Shows one skill with a tick and reports clicks to a handler. UpdateFrom binds both and asks once
 * whether the button is enabled; OnClicked relies on that answer.
 */
namespace Quillmoor;

public interface InventorySkillIconClickHandlerInterface
{
    bool CanClickSkillButton(InventorySkillIconHandler iconHandler);

    void OnSkillClicked(InventorySkillIconHandler iconHandler);
}

/// <summary>A skill in a list from which some are chosen.</summary>
public sealed class InventorySkillIconHandler : CompactIcon
{
    public SkillSpec? TargetSkillSpec { get; private set; }

    public InventorySkillIconClickHandlerInterface? ClickHandler { get; private set; }

    public void UpdateFrom(InventorySkillIconClickHandlerInterface? clickHandler, SkillSpec? skillSpec)
    {
        if (skillSpec is null)
        {
            TargetSkillSpec = null;
            SetEmpty();
            return;
        }

        // The throw comes before the icon is changed. An empty place needs no handler.
        ClickHandler = clickHandler ?? throw new ArgumentNullException(nameof(clickHandler), "[Inventory] ClickHandler is null");
        SetChecked(false);
        TargetSkillSpec = skillSpec;
        Game.SkillIconTextureResourceManager.SetTexture(FaceSprite, skillSpec.UiIconName);
        DebugIdLabel.Text = skillSpec.SkillName;
        IsButtonEnabled = clickHandler.CanClickSkillButton(this);
        StateLabel.Text = "skill";
    }

    protected override void OnClicked(bool isLongPress)
    {
        // A skill is set only after the handler has been checked, so the handler is not null here.
        // Long presses are treated like clicks.
        if (TargetSkillSpec is not null && IsButtonEnabled) ClickHandler!.OnSkillClicked(this);
    }
}
