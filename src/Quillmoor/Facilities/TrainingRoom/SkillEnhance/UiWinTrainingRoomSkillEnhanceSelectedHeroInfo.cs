/*
 * Shows the chosen hero's skills at the present level and the next. It adds no material row, so
 * Materials stays null and GrowthTab goes on to Confirm without a material check.
 */
namespace Quillmoor;

public sealed class UiWinTrainingRoomSkillEnhanceSelectedHeroInfo : GrowthHeroInfo
{
    public const int Height = NameHeight + Gap + SkillLevelChange.Height + Margin * 2;

    private const int NameHeight = 36;

    public SkillLevelChange SkillLevels;

    public static SceneObject Build()
    {
        UiWinTrainingRoomSkillEnhanceSelectedHeroInfo info = new();
        return info.Card(Height, "book", SkillLevelChange.Build().Into(out info.SkillLevels));
    }

    public override void SetHero(HeroData hero)
    {
        base.SetHero(hero);
        SkillLevels.Show(hero, hero.HeroSkill.SkillLevel);
    }
}
