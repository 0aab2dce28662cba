/*
 * Each Update collects the skill's candidate targets and repaints only when they differ from
 * oldTargets, which remembers who wears a tint so that Clear can take it off.
 */
namespace Quillmoor;

/// <summary>Tints the bodies that a skill would reach: red for those it strikes, green for those it helps.</summary>
public sealed class ModuleDungeonHeroSkillButtonSkillRangeTargetControl
{
    private static readonly Color HelpTint = new(.45f, 1, .45f), AttackTint = new(1, .3f, .3f);

    private readonly List<HeroActor> oldTargets = [], candidates = [];

    public void Update(HeroActor hero, SkillSpec skill)
    {
        TargetProcedure.GetCandidateTargets(hero, hero.ActionTargetActor, skill, into: candidates);
        // The order counts too: the same bodies in another order are cleared and painted anew.
        if (candidates.SequenceEqual(oldTargets)) return;
        Clear();
        oldTargets.AddRange(candidates);
        Color tint = TargetProcedure.AimsAtOpponents(skill) ? AttackTint : HelpTint;
        foreach (HeroActor target in oldTargets)
            if (target.Exists()) target.MaterialControl.MainColorControl.ShowMainColor(tint);
    }

    public void Clear()
    {
        // A body may have left the scene since it was tinted, so each is checked before it is
        // touched.
        foreach (HeroActor target in oldTargets)
            if (target.Exists()) target.RemoveUnusualCondition();
        oldTargets.Clear();
    }
}
