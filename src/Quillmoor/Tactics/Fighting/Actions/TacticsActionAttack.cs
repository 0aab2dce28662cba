/*
 * Supplies SkillAction with the hero's main attack as its skill.
 */
namespace Quillmoor;

public sealed class TacticsActionAttack : SkillAction
{
    protected override SkillSpec? ChooseSkill(HeroData hero) => hero.FindMainAttackSkill();
}
