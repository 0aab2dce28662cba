/*
 * Shows on the evolution page what a hero's next form brings: form number, level cap, new skill or
 * skin, and the materials needed. Build lays the card out once with unfilled labels; SetHero then
 * fills them for the hero the page selects, after the base class has shown the hero itself.
 */
namespace Quillmoor;

/// <summary>What the next form brings, and its materials.</summary>
public sealed class UiWinTrainingRoomEvolutionSelectedHeroInfo : GrowthHeroInfo
{
    /// <summary>
    /// Head, gains and materials stack with two gaps between them, plus a margin at top and bottom.
    /// </summary>
    public const int Height = IconSize + GrowthKit.RowHeight + MaterialsHeight + Gap * 2 + Margin * 2;

    public Label EvolutionLevelDescLabel, EvolutionLevelLabel, NextEvolutionLevelLabel;
    public Label MaxLevelDescLabel, MaxLevelLabel, NextMaxLevelLabel, NewSkillOrSkinMsgLabel;

    public static SceneObject Build()
    {
        const int half = (Inside - Gap) / 2;
        UiWinTrainingRoomEvolutionSelectedHeroInfo info = new();
        return info.Card(Height, "star-large",
            Kit.Title("Reward", 25, width: BesideIcon, color: Hue.Gain).Into(out info.NewSkillOrSkinMsgLabel),
            Kit.Horizontal("Gains", Gap,
                GrowthKit.NamedChange("Form", half, out info.EvolutionLevelDescLabel, out info.EvolutionLevelLabel, out info.NextEvolutionLevelLabel),
                GrowthKit.NamedChange("Top level", half, out info.MaxLevelDescLabel, out info.MaxLevelLabel, out info.NextMaxLevelLabel)),
            info.MaterialRow());
    }

    public override void SetHero(HeroData hero)
    {
        base.SetHero(hero);
        // Needs a hero that can still evolve; the page lists only those, so the lookup result is
        // taken as non-null.
        HeroSpec form = hero.HeroSpec, nextForm = Game.HeroSpec.FindEvolvedByName(form)!;
        EvolutionLevelDescLabel.Text = ConstString.UI_Sorting_Evolution;
        // Stored forms are shown one higher: 0 growing to 1 reads as 1 and 2.
        EvolutionLevelLabel.Text = $"{form.EvolutionLevel + 1}";
        NextEvolutionLevelLabel.Text = $"{nextForm.EvolutionLevel + 1}";
        MaxLevelDescLabel.Text = ConstString.UI_HeroMaxLevel;
        MaxLevelLabel.Text = $"{form.MaxLevel}";
        NextMaxLevelLabel.Text = $"{nextForm.MaxLevel}";
        NewSkillOrSkinMsgLabel.Text =
            EvolutionReward.BringsSkill(nextForm) ? ConstString.UI_TrainingRoom_EvolutionNewSkill : ConstString.UI_TrainingRoom_EvolutionNewSkin;
        Materials!.UpdateFrom(Game.HeroEvolutionSpec.GetStepFrom(form)!);
    }
}
