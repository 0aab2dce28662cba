namespace Quillmoor;

// Whom a skill concerns. Each answer is a new list, unless the caller gives one to be filled, as those do who ask in every frame.
public static partial class TargetProcedure
{
    /// <summary>All in battle on the side at which the skill aims. The blows of a confused actor fall on its companions too.</summary>
    public static List<HeroActor> FindPossibleTargetsOfSkill(HeroActor actor, HeroActor? target, SkillSpec skill, List<HeroActor>? into = null)
    {
        List<HeroActor> found = Emptied(into);
        if (actor.ContainingLevel is null) return found;
        foreach (HeroActor candidate in SideAimedAt(actor, skill)!)
            if (candidate.Status.IsInBattle) found.Add(candidate);

        if (!AimsAtOpponents(skill) || !actor.Is(UnusualCondition.Confusion)) return found;
        foreach (HeroActor companion in actor.OwnSide!)
            if (companion != actor && companion.Status.IsInBattle) found.Add(companion);
        return found;
    }

    public static bool IsTargetInRange(HeroData hero, SkillSpec? skill)
    {
        if (skill is null || hero.Actor is not { ActionTargetActor: var target } actor || !target.IsLiving()) return false;
        List<HeroActor> possible = FindPossibleTargetsOfSkill(actor, target, skill, into: actor.skillHandler.Candidates);
        bool isPossible = possible.Contains(target);
        possible.Clear();
        return isPossible && SkillRangeProcedure.IsTargetInSkillRange(actor, target, skill);
    }

    /// <summary>Those whom the skill would strike or heal if it were used now.</summary>
    public static List<HeroActor> GetCandidateTargets(HeroActor actor, HeroActor? target, SkillSpec skill, List<HeroActor>? into = null) =>
        skill.SkillHandler switch
        {
            SkillHandler.StraightProjectile or SkillHandler.StraightPiercingProjectile => TargetProcedureProjectile.GetTargets(actor, skill, into),
            SkillHandler.Heal => TargetProcedureHeal.GetTargets(actor, target, skill, into),
            _ => TargetProcedureAttack.GetTargets(actor, target, skill, into),
        };

    /// <summary>The same at the moment of the hit, when a projectile knows whom it has touched.</summary>
    public static List<HeroActor> GetActualTargets(HeroActor actor, HeroActor? target, SkillSpec skill) =>
        skill.SkillHandler is SkillHandler.StraightProjectile or SkillHandler.StraightPiercingProjectile
            ? Only(target, into: null)
            : GetCandidateTargets(actor, target, skill);

    public static bool AimsAtOpponents(SkillSpec skill) => skill.SkillTarget is SkillTargetType.Enemy or SkillTargetType.EnemyAll;

    internal static List<HeroActor>? SideAimedAt(HeroActor actor, SkillSpec skill) => AimsAtOpponents(skill) ? actor.OtherSide : actor.OwnSide;

    internal static List<HeroActor> Only(HeroActor? actor, List<HeroActor>? into)
    {
        List<HeroActor> found = Emptied(into);
        if (actor.Exists()) found.Add(actor);
        return found;
    }
}
