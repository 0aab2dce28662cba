/*
 * OnPress notes when a press began, and each way for it to end leads to Release: a lifted finger,
 * a skill that is disabled, deactivation or DisableControl. isPressed makes sure that one press is
 * released only once.
 */
namespace Quillmoor;

/// <summary>A short tap fires the skill. A longer press only shows its range, and a swipe that begins here belongs to the view.</summary>
public sealed class ModuleDungeonHeroSkillButtonUserInputControl : SceneComponent, IHearsPress
{
    public ModuleDungeonHeroSkillButton SkillButton;

    private double lastPressTime;
    private bool isPressed, disableControlFlag;

    public void EnableControl() => disableControlFlag = false;

    public void DisableControl()
    {
        disableControlFlag = true;
        // Goes straight to Release, because OnButtonTouchReleased could still take a short press
        // for a tap and fire.
        Release(fires: false);
    }

    public void OnPress(bool isDown)
    {
        if (disableControlFlag) return;
        if (!isDown || !SkillButton.HasUsableSkill)
        {
            OnButtonTouchReleased();
            return;
        }

        SkillButton.OnSkillButtonPressed();
        lastPressTime = GameTime.RealNow;
        isPressed = true;
    }

    public void OnButtonTouchReleased()
    {
        bool isShort = GameTime.RealNow - lastPressTime < ClientConstants.SkillInputTime;
        bool isAble = SkillButton.HasUsableSkill && !SkillButton.IsManaFullButSkillIsBlockedOrWaiting;
        Release(fires: isShort && isAble && Touch.MayBeTap(Owner));
    }

    protected override void Created()
    {
        // Both callbacks end a press while the finger is still down, once the skill can no longer
        // be used.
        SkillButton.StatusController.Set_OnSkillDisabled(OnButtonTouchReleased);
        SkillButton.onManaFullButSkillBlockedOrWaiting = OnButtonTouchReleased;
    }

    protected override void Deactivated() => OnButtonTouchReleased();

    private void Release(bool fires)
    {
        if (!isPressed) return;
        // Cleared before the button is called, so that a callback leading back here finds nothing
        // left to release.
        isPressed = false;
        if (fires) SkillButton.OnSkillButtonClickedShortly();
        SkillButton.OnSkillButtonReleased();
    }
}
