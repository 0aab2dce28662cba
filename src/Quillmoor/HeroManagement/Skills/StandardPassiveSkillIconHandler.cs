/*
 * Shows a passive skill with its level, under a veil with a lock while it is not enabled.
 * UpdateFrom stores the skill, level and enabled state as well as drawing them, because
 * OpenDetails hands these stored values to the details window when the icon is tapped.
 */
namespace Quillmoor;

public sealed class StandardPassiveSkillIconHandler : SkillIconHandler
{
    private const string Template = "UI2/StandardPassiveSkillIcon";

    /// <summary>Covers a skill that the hero has not unlocked yet.</summary>
    public SceneObject Fader;

    public Sprite BackgroundImage;

    /// <summary>
    /// Kept so that the details window can be told whether the skill is unlocked.
    /// </summary>
    private bool passiveEnabled;

    public PassiveSkillSpec? TargetPassiveSkillSpec { get; private set; }

    public static StandardPassiveSkillIconHandler CreateIconObjectUnder(SceneObject parent) =>
        CreateUnder<StandardPassiveSkillIconHandler>(parent, Template);

    /// <param name="setClickHandler">False keeps whatever a tap did before.</param>
    public void UpdateFrom(PassiveSkillSpec skillSpec, int skillLevel, bool setClickHandler, bool enabled)
    {
        // Must be set before LevelText is read below, as that text is made from SkillLevel.
        SkillLevel = skillLevel;
        Show();
        passiveEnabled = enabled;
        TargetPassiveSkillSpec = skillSpec;
        SetIconTexutre(skillSpec.SkillIcon);
        // The empty slot's picture is switched off once there is a skill to show; UpdateFrom does
        // not switch it on again.
        BackgroundImage.Owner.Active = false;
        SkillLevelLabel.Text = LevelText;
        if (setClickHandler) SetDefaultClickEvents();
        Fader.Active = !enabled;
    }

    protected override void OpenDetails() => UiWinPopUpSkillDetail.Create(null, TargetPassiveSkillSpec, SkillLevel, passiveEnabled);

    [Layout(Template)]
    private static SceneObject Layout()
    {
        const int veilSize = Size - 8, lockSize = 34;
        StandardPassiveSkillIconHandler icon = new();
        return icon.Build("Passive skill",
            Kit.Picture("Ground", "slot-empty", Size).Into(out icon.BackgroundImage),
            Kit.Picture("Veil", "round-wood", veilSize, color: Hue.Night.WithAlpha(.6f))
                .With(Kit.Picture("Lock", "ui_img_lock1", lockSize)).Taken(out icon.Fader).Hidden());
    }
}
