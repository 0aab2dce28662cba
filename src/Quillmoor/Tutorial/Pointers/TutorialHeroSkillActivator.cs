/*
 * Takes presses in place of a skill button and passes them on. ShowSkillActivator lays it over the
 * button; OnPress starts a press, and Release ends it. Release is reached when the finger lifts,
 * when the skill becomes disabled, or when this object is deactivated, and isPressed lets only the
 * first of these count. Only a short press that may be a tap runs the callback and fires the
 * skill.
 */
namespace Quillmoor;

/// <summary>Lies over a skill button in a fight that stands still, and fires the skill after a short press.</summary>
public sealed class TutorialHeroSkillActivator : SceneComponent, IHearsPress
{
    private const int ArrowSize = 96, ArrowAbove = 118;

    public TutorialArrow TutorialArrow;
    public TutorialSpotlight Spotlight;
    public TouchBox Collider;

    private double lastPressTime;
    private bool isPressed;
    private Action? callbackAfterSkillActivated;

    public ModuleDungeonHeroSkillButton? SkillButton { get; private set; }

    public static SceneObject Build(out TutorialHeroSkillActivator activator)
    {
        activator = new() { Collider = new() { AlwaysBlocks = true } };
        return new SceneObject("Skill")
        {
            activator,
            activator.Collider,
            TutorialSpotlight.Build(out activator.Spotlight),
            TutorialArrow.Build("Arrow", ArrowSize).At(0, ArrowAbove).Into(out activator.TutorialArrow),
        }.Hidden();
    }

    public void ShowSkillActivator(ModuleDungeonHeroSkillButton skillButton, Action callback)
    {
        SkillButton = skillButton;
        callbackAfterSkillActivated = callback;
        ColliderTransform measure = TutorialManager.GetColliderTransform(skillButton.Owner, includeInactive: false);
        Owner.Position = measure.Place;
        Collider.Width = measure.Size.X;
        Collider.Height = measure.Size.Y;
        Spotlight.Open(measure);
        // Replaces the button's own handler until Deactivated sets it again.
        skillButton.StatusController.Set_OnSkillDisabled(Release);
        TutorialArrow.Show();
    }

    public void OnPress(bool isDown)
    {
        if (SkillButton is not { HasUsableSkill: true } button) return;
        if (!isDown)
        {
            Release();
            return;
        }

        button.OnSkillButtonPressed();
        // Real time, since the length of a press must also be measured while the fight stands
        // still.
        lastPressTime = GameTime.RealNow;
        isPressed = true;
    }

    protected override void Deactivated()
    {
        Release();
        // Before the first ShowSkillActivator there is no button whose handler could be restored.
        if (SkillButton.Exists()) SkillButton.StatusController.Set_OnSkillDisabled(SkillButton.UserInputControl.OnButtonTouchReleased);
    }

    private void Release()
    {
        if (!isPressed) return;
        // Cleared before the callback, which may deactivate this object and so lead back into
        // Release.
        isPressed = false;
        // A press of exactly SkillInputTime is already too long. The button is then released, and
        // the callback and the arrow stay as they are.
        if (GameTime.RealNow - lastPressTime >= ClientConstants.SkillInputTime || !Touch.MayBeTap(Owner))
        {
            SkillButton!.OnSkillButtonReleased();
            return;
        }

        callbackAfterSkillActivated?.Invoke();
        TutorialArrow.Hide();
        SkillButton!.OnSkillButtonClickedShortly();
    }
}
