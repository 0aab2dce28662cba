namespace Quillmoor;

/// <summary>Hands the buff of a body's skill to its targets.</summary>
public sealed class SkillHandlerBuffControl(HeroActor owner)
{
    /// <summary>A skill that does nothing but strengthen its own side earns mana as a heal does.</summary>
    public void AddBuff(SkillSpec skill, List<HeroActor> targets)
    {
        if (skill.TargetBuffSpec is null) return;
        List<HeroActor> living = targets.FindAll(target => target.IsLiving());
        foreach (HeroActor target in living) owner.buffControl.TargetBuff(target, skill);
        if (skill.SkillDamageValue > 0 || TargetProcedure.AimsAtOpponents(skill)) return;
        foreach (HeroActor target in living) AccumManaProcedure.AccumManaOnHealOrBuffOnEachParyMember(owner, target, skill, living.Count);
    }
}
