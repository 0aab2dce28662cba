/*
 * Opens a pop-up about either an active or a passive skill. Create puts the level and both skills
 * into the window before it calls Init, because the two Init methods take them from there and not
 * from parameters. Each of those writes the texts, fills the icon of its own kind and hides the
 * other, since the layout places both in one showcase.
 */
namespace Quillmoor;

/// <summary>Name, icon and description of one skill.</summary>
public sealed class UiWinPopUpSkillDetail : UiWindow
{
    public StandardSkillIconDefaultHolder ActiveSkillIcon;
    public StandardPassiveSkillIconDefaultHolder PassiveSkillIcon;
    public Label SkillNameLabel, SkillDescLabel;

    private int skillLevel;

    public SkillSpec? TargetActiveSkill { get; private set; }

    public PassiveSkillSpec? TargetPassiveSkill { get; private set; }

    /// <summary>Without a skill nothing opens.</summary>
    public static UiWinPopUpSkillDetail? Create(SkillSpec? activeSkillSpec, PassiveSkillSpec? passiveSkillSpec, int skillLevel, bool passiveEnabled)
    {
        if (activeSkillSpec is null && passiveSkillSpec is null) return null;

        var window = Push<UiWinPopUpSkillDetail>();
        window.skillLevel = skillLevel;
        window.TargetActiveSkill = activeSkillSpec;
        window.TargetPassiveSkill = passiveSkillSpec;
        window.Init(passiveEnabled);
        window.Show();
        return window;
    }

    public void Init(bool passiveEnabled)
    {
        // The active skill wins if both are set, and passiveEnabled is then ignored. The other
        // branch needs a passive skill, which Create ensures by refusing two nulls.
        if (TargetActiveSkill is not null) InitActiveSkill();
        else InitPassiveSkill(passiveEnabled);
    }

    public void InitActiveSkill()
    {
        SkillNameLabel.Text = Game.SkillNameLangSpec.FindByName(TargetActiveSkill!.UiNameId);
        SkillDescLabel.Text = SkillDescriptions.Of(TargetActiveSkill);
        // Without the click handler the icon in the pop-up does not get the default tap that the
        // hero's skill row asks for.
        ActiveSkillIcon.Icon.UpdateFrom(TargetActiveSkill, skillLevel, setClickHandler: false);
        PassiveSkillIcon.Icon.Hide();
    }

    public void InitPassiveSkill(bool enabled)
    {
        SkillNameLabel.Text = Game.SkillNameLangSpec.FindByName(TargetPassiveSkill!.UiNameId);
        // A passive that is not enabled gets a blank line and the note about evolving below its
        // description.
        SkillDescLabel.Text = SkillDescriptions.Of(TargetPassiveSkill) + (enabled ? "" : "\n\n" + ConstString.UI_SkillLearnedByEvolving);
        PassiveSkillIcon.Icon.UpdateFrom(TargetPassiveSkill, skillLevel, setClickHandler: false, enabled);
        ActiveSkillIcon.Icon.Hide();
    }

    [Layout("UI2/Window/SkillDetail/WinPopUpSkillDetail")]
    private static SceneObject Layout()
    {
        const int showcaseHeight = 150;
        const float iconScale = 1.35f;
        // The holders must exist before the tree is built, because Place is called on them; the
        // labels are filled in by the tree itself.
        UiWinPopUpSkillDetail win = new() { ActiveSkillIcon = new(), PassiveSkillIcon = new() };
        return Kit.PopUp(win, win.OnButtonClicked_Base_Close,
            Kit.Showcase("Skill", showcaseHeight,
                win.ActiveSkillIcon.Place("Active").Scaled(iconScale),
                win.PassiveSkillIcon.Place("Passive").Scaled(iconScale)),
            Kit.Message("Description").Into(out win.SkillDescLabel)).Into(out win.SkillNameLabel);
    }

    [Sample]
    private static void Sample() => Create(HeroSamples.Veteran().HeroSkill.ActiveSkills[1], null, 1, passiveEnabled: false);

    [Sample(Variant = "Locked")]
    private static void LockedSample() => Create(null, HeroSamples.Veteran().HeroSkill.PassiveSkillRows[0], 1, passiveEnabled: false);
}
