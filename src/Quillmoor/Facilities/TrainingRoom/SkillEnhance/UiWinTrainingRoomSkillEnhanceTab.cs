/*
 * Runs the skill page, which lists heroes whose skills can still rise and who have another hero of
 * their line to consume. Confirm sends nothing itself: it opens WinPopUpHeroSkillEnhance, where
 * that other hero is chosen.
 */
namespace Quillmoor;

public sealed class UiWinTrainingRoomSkillEnhanceTab : GrowthTab
{
    protected override (string, string, string) Captions => (ConstString.UI_TrainingRoom_SkillUpHeroListTitle,
        ConstString.UI_TrainingRoom_SkillEnhanceNoHero, ConstString.UI_TrainingRoom_SelectSkillEnhanceMaterialHeroButtonLabel);

    /// <summary>
    /// True while the skills are below their top level, not at it.
    /// </summary>
    public static bool FilterHeroWithMaxSkills(HeroData hero) => !hero.HeroSkill.IsMaxLevel;

    /// <summary>
    /// A locked hero counts too, so a listed hero may have no one who can be consumed yet.
    /// </summary>
    public static bool FilterHeroWithSameHeroExists(HeroData hero) =>
        Game.PlayerData.HeroManager.AllHiredHeroes.Exists(other => IsKin(hero, other));

    /// <summary>Another hero of the same line, in whatever form.</summary>
    public static bool IsKin(HeroData hero, HeroData other) => other.InstanceID != hero.InstanceID && other.HeroSpec.SetID == hero.HeroSpec.SetID;

    public static bool CanEnhance(HeroData hero) => FilterHeroWithMaxSkills(hero) && FilterHeroWithSameHeroExists(hero);

    public static SceneObject Build()
    {
        UiWinTrainingRoomSkillEnhanceTab tab = new();
        return tab.Form("Enhance", UiWinTrainingRoomSkillEnhanceSelectedHeroInfo.Build(), UiWinTrainingRoomSkillEnhanceSelectedHeroInfo.Height,
            Kit.Button("OK", ButtonWidth, Tone.Leaf).Into(out tab.ConfirmButtonText).Guarded());
    }

    protected override bool IsCandidate(HeroData hero) => CanEnhance(hero);

    protected override void Confirm(HeroData hero) => WinPopUpHeroSkillEnhance.Create(hero);
}
