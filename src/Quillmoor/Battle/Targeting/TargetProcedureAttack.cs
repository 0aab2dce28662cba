/*
 * Picks those whom a blow or buff reaches, by the skill's target type: the plain side types go by
 * range, the All types take the whole side in battle, Self gives the actor, and other types give
 * an empty list.
 */
namespace Quillmoor;

/// <summary>The targets of blows and of skills that only give a buff.</summary>
public static class TargetProcedureAttack
{
    public static List<HeroActor> GetTargets(HeroActor actor, HeroActor? target, SkillSpec skill, List<HeroActor>? into = null) =>
        skill.SkillTarget switch
        {
            SkillTargetType.Enemy or SkillTargetType.Party => GetEnemiesOnRange(actor, skill, into),
            SkillTargetType.EnemyAll or SkillTargetType.PartyAll => GetAllTargets(actor, target, skill, into),
            SkillTargetType.Self => TargetProcedure.Only(actor, into),
            _ => TargetProcedure.Emptied(into),
        };

    public static List<HeroActor> GetEnemiesOnRange(HeroActor actor, SkillSpec skill, List<HeroActor>? into = null)
    {
        if (skill.SkillRangeType != SkillRangeType.None) return SkillRangeProcedure.FindTargetsInRange(actor, skill, into);
        HeroActor? target = actor.ActionTargetActor;
        // Without a range type only the actor's own current target counts, and it must be in
        // battle unless this is the training room. No target gives an empty list.
        return TargetProcedure.Only(target is { Status.IsInBattle: true } || actor.IsInTrainingRoom ? target : null, into);
    }

    public static List<HeroActor> GetAllTargets(HeroActor actor, HeroActor? target, SkillSpec skill, List<HeroActor>? into = null) =>
        TargetProcedure.FindPossibleTargetsOfSkill(actor, target, skill, into);
}
