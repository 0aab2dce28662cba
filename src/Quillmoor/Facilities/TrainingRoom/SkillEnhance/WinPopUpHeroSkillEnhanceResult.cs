/*
 * Shows the outcome of a skill enhancement: the hero, and its three skills with the old and new
 * level. Create fills in the levels before presenting the window.
 */
namespace Quillmoor;

public sealed class WinPopUpHeroSkillEnhanceResult : HeroResultPopUp
{
    public SkillLevelChange SkillLevels;

    public static WinPopUpHeroSkillEnhanceResult Create(HeroData target)
    {
        var window = Push<WinPopUpHeroSkillEnhanceResult>();
        // The target is already raised, so a hero now at 3 shows 2 and 3.
        window.SkillLevels.Show(target, target.HeroSkill.SkillLevel - 1);
        window.Present(target);
        return window;
    }

    [Sample]
    private static void Sample()
    {
        HeroData hero = HeroSamples.Veteran();
        // Level 2 leaves a level below it to show as the old one.
        hero.HeroSkill.InitFromSpec(hero.HeroSpec, skillLevel: 2);
        Create(hero);
    }

    [Layout("UI2/Window/TrainingRoom/SkillEnhance/WinPopUpSkillEnhanceResult")]
    private static SceneObject Layout()
    {
        WinPopUpHeroSkillEnhanceResult win = new();
        return win.FormWithHero(Kit.Box("Levels", Inside, SkillLevelChange.Height, SkillLevelChange.Build().Into(out win.SkillLevels)));
    }
}
