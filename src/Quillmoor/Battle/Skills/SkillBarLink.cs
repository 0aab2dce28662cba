/*
 * Takes notice of mana earned by hits, heals and buffs, and of a hero's skill firing, starting and
 * finishing; the bodies are empty, so a call changes nothing.
 */
namespace Quillmoor;

/// <summary>What skills tell the HUD of their dungeon.</summary>
[Awaits("Combat")]
internal sealed class SkillBarLink
{
    public static void AccumManaOnHitEachEnemy(HeroActor attacker, HeroActor defender, SkillSpec skill, bool isCritical) { }

    public static void AccumManaOnHealOrBuffOnEachParyMember(HeroActor attacker, HeroActor defender, SkillSpec skill, int count) { }

    public void OnHeroSkillFire(HeroData hero) { }

    public void OnHeroSkillStartUsing(HeroData hero) { }

    public void OnHeroSkillFinishUsing(HeroData hero) { }
}
