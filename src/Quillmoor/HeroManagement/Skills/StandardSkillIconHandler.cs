/*
 * Shows one active skill with its level, or an empty slot when there is none. UpdateFrom stores
 * the skill and level before it draws anything, and OpenDetails reads them back when it runs, so
 * the pop-up matches the last update.
 */
namespace Quillmoor;

public sealed class StandardSkillIconHandler : SkillIconHandler
{
    private const string Template = "UI2/StandardSkillIcon";

    public SceneObject IconFrame;

    public SkillSpec? TargetSkillSpec { get; private set; }

    public static StandardSkillIconHandler CreateIconObjectUnder(SceneObject parent) => CreateUnder<StandardSkillIconHandler>(parent, Template);

    /// <param name="setClickHandler">False keeps whatever a tap did before.</param>
    public void UpdateFrom(SkillSpec? skillSpec, int skillLevel, bool setClickHandler)
    {
        // Stored for a null skill too, so that OpenDetails then passes null and the pop-up
        // declines to open.
        SkillLevel = skillLevel;
        TargetSkillSpec = skillSpec;
        Show();
        IconFrame.Active = skillSpec is not null;
        // An empty slot returns before the click events, so setClickHandler has no effect on it.
        if (skillSpec is null)
        {
            IconTexture.Texture = null;
            SkillLevelLabel.Text = "";
            return;
        }

        SetIconTexutre(skillSpec.UiIconName);
        SkillLevelLabel.Text = LevelText;
        if (setClickHandler) SetDefaultClickEvents();
    }

    public override void SetIconTexutre(string textureName)
    {
        // For these two spellings the base is not called, and the icon keeps the texture it had.
        if (textureName is "None" or "none") DebugPellix.LogWarning("SkillIcon Texture Name is None!");
        else base.SetIconTexutre(textureName);
    }

    protected override void OpenDetails() => UiWinPopUpSkillDetail.Create(TargetSkillSpec, null, SkillLevel, passiveEnabled: false);

    [Layout(Template)]
    private static SceneObject Layout()
    {
        StandardSkillIconHandler icon = new();
        SceneObject frame = Kit.Picture("Frame", HeroIconImageNameProcedure.NormalHeroIconFrameName(), Size).Taken(out icon.IconFrame);
        return icon.Build("Active skill", Kit.Picture("Ground", "slot-empty", Size), frame);
    }
}
