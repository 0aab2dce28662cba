/*
 * Writes a hero's name, level, evolution and stars into one window, together with the headings of
 * its groups. The headings for equipment, relics and runes are optional and skipped when the
 * window has no such label, but the one for skills must be there, as must the other labels.
 */
namespace Quillmoor;

/// <summary>A hero's name, level, evolution and stars, and the headings of the window around them.</summary>
public sealed class UiWinHeroDetailUpdatorName : SceneComponent
{
    public Label NameLabel, CurrentLevelLabel, EvolutionLevelLabel;
    public UIGradeStarDrawer GradeStarDrawer;
    public Label SkillGroupName;
    public Label? EquipmentGroupName, RelicGroupName, RuneGroupName;

    /// <summary>Like "Tansy +3".</summary>
    public static string NameOf(HeroData hero)
    {
        string name = Game.HeroNameLangSpec.FindByName(hero.HeroSpec.UiNameId);
        // Below reinforce level 1 the name stands alone, without "+0".
        return hero.ReinforceLevel.Level < 1 ? name : string.Create(CultureInfo.InvariantCulture, $"{name} +{hero.ReinforceLevel.Level}");
    }

    public void UpdateFrom(HeroData? heroData)
    {
        if (heroData is null) throw new ArgumentNullException(nameof(heroData), "No HeroData !! UiWinHeroDetailUpdatorName");

        HeroSpec kind = heroData.HeroSpec;
        NameLabel.Text = NameOf(heroData);
        CurrentLevelLabel.Text = $"{ShortLevel.Of(heroData.CurrentLevel)}/{kind.MaxLevel}";
        // The evolution level is counted from 0 but shown from 1; the grade below is raised by one
        // in the same way.
        EvolutionLevelLabel.Text = (kind.EvolutionLevel + 1).ToString(CultureInfo.InvariantCulture);
        EquipmentGroupName?.Text = ConstString.UIWinHeroDetail_Equipments;
        RelicGroupName?.Text = ConstString.UIWinHeroDetail_Relics;
        RuneGroupName?.Text = ConstString.UIWinHeroDetail_Runes;
        SkillGroupName.Text = ConstString.UIWinHeroDetail_Skills;
        GradeStarDrawer.UpdateFrom((int)kind.Grade + 1, kind);
    }
}
