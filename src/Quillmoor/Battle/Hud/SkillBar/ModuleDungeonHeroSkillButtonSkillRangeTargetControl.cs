namespace Quillmoor;

/// <summary>Tints the bodies that a skill would reach: green for a heal, else red.</summary>
public sealed class ModuleDungeonHeroSkillButtonSkillRangeTargetControl
{
    private const float TintAlpha = .6f;

    private static readonly Color HealTint = new(0, 1, 0, TintAlpha), AttackTint = new(1, 0, 0, TintAlpha);

    private readonly List<HeroActor> oldTargets = [], candidates = [];

    public void Update(HeroActor hero, SkillSpec skill)
    {
        TargetProcedure.GetCandidateTargets(hero, hero.ActionTargetActor, skill, into: candidates);
        if (candidates.SequenceEqual(oldTargets)) return;
        Clear();
        oldTargets.AddRange(candidates);
        Color tint = skill.SkillHandler == SkillHandler.Heal ? HealTint : AttackTint;
        foreach (HeroActor target in oldTargets)
            if (target.Exists()) target.MaterialControl.MainColorControl.ShowMainColor(tint);
    }

    public void Clear()
    {
        foreach (HeroActor target in oldTargets)
            if (target.Exists()) target.MaterialControl.MainColorControl.HideMainColor();
        oldTargets.Clear();
    }
}
