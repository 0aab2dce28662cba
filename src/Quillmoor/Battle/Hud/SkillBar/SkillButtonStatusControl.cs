/*
 * A skill is usable when it has been enabled and is neither blocked nor in use; the three states
 * are kept apart, so ending one leaves the others as they are.
 */
namespace Quillmoor;

/// <summary>Whether a skill button can be used. It pulses when it becomes so.</summary>
public sealed class SkillButtonStatusControl(SceneObject skillButton)
{
    private const float PulseScale = 1.1f, PulseSeconds = .1f;

    private readonly ScalePulse pulse = new(skillButton, new(PulseScale), PulseSeconds, PulseSeconds);
    private bool isSkillUsable;
    private Action? onSkillDisabled;

    public bool IsBlocked { get; private set; }

    public bool IsSkillUsing { get; set; }

    public bool SkillUsableFlag => isSkillUsable && !IsBlocked && !IsSkillUsing;

    /// <summary>
    /// Leaves onSkillDisabled in place and does not call it.
    /// </summary>
    public void Init() => isSkillUsable = IsBlocked = IsSkillUsing = false;

    public void Set_OnSkillDisabled(Action? action) => onSkillDisabled = action;

    public void EnableSkill()
    {
        // Tested before the flag is set, so that repeated calls do not pulse again.
        if (!isSkillUsable) pulse.Play();
        isSkillUsable = true;
    }

    public void DisableSkill()
    {
        // Cleared first, so that the callback already finds the skill unusable.
        isSkillUsable = false;
        onSkillDisabled?.Invoke();
    }

    public void BlockSkill() => IsBlocked = true;

    public void UnblockSkill() => IsBlocked = false;
}
