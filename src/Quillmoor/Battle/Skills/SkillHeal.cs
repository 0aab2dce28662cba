/*
 * Restores health with a healer's current skill, then deals out mana, buffs and anger, in that
 * order. The candidates are chosen once; the list overload skips the dead, and HealTarget does one
 * heal and answers null if none took place. Mana counts only those healed, while the buff is
 * offered to all candidates.
 */
namespace Quillmoor;

public sealed class SkillHeal
{
    /// <summary>With the healer's current skill. A heal never misses.</summary>
    public void Heal(HeroActor healer, bool showMiss)
    {
        if (healer.CurrentSkillSpec is not { } skill) return;
        List<HeroActor> candidates = TargetProcedure.GetCandidateTargets(healer, healer.ActionTargetActor, skill);
        List<HeroActor> healed = Heal(healer, candidates, skill);
        foreach (HeroActor member in healed) AccumManaProcedure.AccumManaOnHealOrBuffOnEachParyMember(healer, member, skill, healed.Count);
        // Buffs do not depend on healing, so a skill with no healing value still gives its buff.
        // AddBuff pays mana only for such skills, so nobody is paid for twice.
        healer.skillHandler.BuffControl.AddBuff(skill, candidates);
        AddAggroPoints(healer, healed, skill);
    }

    /// <summary>Gives those who were healed.</summary>
    public List<HeroActor> Heal(HeroActor healer, List<HeroActor> targets, SkillSpec skill)
    {
        List<HeroActor> healed = [];
        foreach (HeroActor target in targets)
            if (target.IsLiving() && HealTarget(healer.HeroData, target.HeroData, skill) is not null) healed.Add(target);
        return healed;
    }

    /// <summary>Gives the target's body if it was healed. The number shows all of the healing, also what was too much.</summary>
    public HeroActor? HealTarget(HeroData healer, HeroData target, SkillSpec skill)
    {
        if (skill.SkillDamageValue <= 0 || target.Actor is not { } body) return null;
        if (healer.FoeType != target.FoeType)
        {
            LoggerQM.Error("Cannot Heal Enemy!!");
            return null;
        }

        float healing = BattleProcedure.CalculateHealing(healer, target, skill);
        HeroProcedure.ModifylHp(target, healing);
        healer.Actor?.skillHandler.CreateHitEffectAndSound(body, skill, isCritical: false);
        // Adding a half before the cast rounds to the nearest whole number: 12.4 shows 12, 12.5
        // shows 13.
        DamageTextManager.Manager.CreateDamageText(target, (int)(healing + .5f), DamageTextManager.TextType.Heal);
        return body;
    }

    public void AddAggroPoints(HeroActor healer, List<HeroActor> healed, SkillSpec skill) =>
        SkillLogicalHit.Anger(healer, skill, healed, shareOfOthers: 1);
}
