/*
 * Shows what an evolution has brought: the old and new level cap, and either a new passive skill
 * or a new look. Create expects a hero that has already taken its new form, fills the labels, lets
 * SetNewSkinOrSkill choose the reward, and presents the window last. The layout puts both reward
 * icons in one box, so the code that fills them must leave just one active.
 */
namespace Quillmoor;

public sealed class WinPopUpHeroEvolutionResult : HeroResultPopUp
{
    public Label OldLevelLabel, NewLevelLabel, SkinOrSkillLabel;
    public StandardIconDefaultHolder HeroIcon;
    public StandardPassiveSkillIconDefaultHolder PassiveSkillIcon;

    /// <param name="oldLevel">The highest level of the form before.</param>
    public static WinPopUpHeroEvolutionResult Create(HeroData target, int oldLevel)
    {
        var window = Push<WinPopUpHeroEvolutionResult>();
        // Read from the form the hero has now, which is why the caller has to hand over the former
        // cap. With 40 before and 50 now, the second label is highlighted; with equal caps it is
        // not.
        int level = target.HeroSpec.MaxLevel;
        window.OldLevelLabel.Text = $"{ConstString.UI_FormationReinforcementMaxLevel} {oldLevel}";
        window.NewLevelLabel.Text = GrowthKit.Highlighted($"{ConstString.UI_FormationReinforcementMaxLevel} {level}", level > oldLevel);
        window.SetNewSkinOrSkill(target);
        window.Present(target);
        return window;
    }

    private void SetNewSkinOrSkill(HeroData hero)
    {
        // Null means that the new form brings no new passive skill, and the window then announces
        // the skin.
        PassiveSkillSpec? skill = EvolutionReward.NewPassiveOf(hero);
        SkinOrSkillLabel.Text = skill is null ? ConstString.UI_TrainingRoom_EvolutionNewSkinGet : ConstString.UI_TrainingRoom_EvolutionNewSkillGet;
        HeroIcon.Owner.Active = skill is null;
        PassiveSkillIcon.Owner.Active = skill is not null;
        if (skill is null) HeroIcon.Icon.UpdateFrom(hero, forDisplay: false);
        else PassiveSkillIcon.Icon.UpdateFrom(skill, hero.HeroSkill.SkillLevel, setClickHandler: true, enabled: true);
    }

    [Sample]
    private static void Sample()
    {
        HeroData hero = HeroSamples.Veteran();
        Create(hero, Game.HeroSpec.FindBeforeEvolution(hero.HeroSpec)!.MaxLevel);
    }

    [Layout("UI2/Window/TrainingRoom/Evolution/WinPopUpEvolutionResult")]
    private static SceneObject Layout()
    {
        // The row is one margin taller than the icon above and below; the label gives up three
        // margins of width, for both ends and the gap between.
        const int size = StandardIconHandler.Size, margin = 12;
        WinPopUpHeroEvolutionResult win = new() { HeroIcon = new() { IconType = HandlerType.Hero }, PassiveSkillIcon = new() };
        return win.FormWithHero(
            GrowthKit.Change("Top level", Inside, out win.OldLevelLabel, out win.NewLevelLabel),
            Kit.Picture("Reward", "row-even", Inside, size + margin * 2).With(Kit.Horizontal("Parts", margin,
                Kit.Box("Icon", size, size, Kit.Box("Look", size, size).With(win.HeroIcon), win.PassiveSkillIcon.Place("Skill")),
                Kit.Title("Label", 27, width: Inside - size - margin * 3, color: Hue.Gain).Into(out win.SkinOrSkillLabel))));
    }
}
