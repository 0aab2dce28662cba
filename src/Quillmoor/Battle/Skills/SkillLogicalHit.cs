namespace Quillmoor;

/// <summary>Turns a blow, the touch of a projectile or the tick of a carpet into damage, buffs, mana and anger.</summary>
public sealed class SkillLogicalHit
{
    private const float ShakeOfMiss = .2f, AggroOfBystanders = .3f;

    private static readonly Color HeroHitFlash = Hue.Coral;

    /// <summary>True if anybody was hit.</summary>
    /// <param name="showMiss">A blow that shakes the camera shakes it a little even when it hits nobody.</param>
    public bool LogicalHitOnTarget(HeroActor attacker, HeroActor? target, SkillSpec skill, bool showMiss, bool useCarpet)
    {
        try
        {
            List<HeroActor> targets = TargetProcedure.GetActualTargets(attacker, target, skill);
            List<HeroActor> hit = LogicalHit(attacker, targets, skill, useCarpet);
            if (hit.Count == 0 && showMiss) HeroActorSkillHandler.ShakeCamera(skill.CameraShakeDuration, skill.CameraShakeStrength * ShakeOfMiss);
            attacker.skillHandler.BuffControl.AddBuff(skill, targets);
            AddAggroPoints(attacker, hit, skill);
            return hit.Count > 0;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
    }

    /// <summary>Gives those who were hit.</summary>
    public List<HeroActor> LogicalHit(HeroActor attacker, List<HeroActor> candidates, SkillSpec skill, bool useCarpet)
    {
        TutorialManager tutorial = Game.TutorialManager;
        if (tutorial is { IsPlayingTutorial: true, IsIntroBattleBossSpecialSkillProcessed: false }
            && tutorial.IsIntroBattleBossSpecialSkill(attacker, skill))
        {
            tutorial.CheckIntroBossSkillActivated = false;
            tutorial.IsIntroBattleBossSpecialSkillProcessed = true;
            tutorial.IsIntroBossSkillLogicalHit = true;
        }

        List<HeroActor> hit = [];
        foreach (HeroActor candidate in candidates)
            if (candidate.IsLiving() && LogicalTargetHit(attacker, candidate, skill, useCarpet) is not null) hit.Add(candidate);

        if (tutorial.IsPlayingIntroBattleTutorial) tutorial.IsIntroBossSkillLogicalHit = false;
        return hit;
    }

    /// <summary>Gives the target if it was hit.</summary>
    public HeroActor? LogicalTargetHit(HeroActor attacker, HeroActor target, SkillSpec skill, bool useCarpet)
    {
        if ((useCarpet ? skill.CarpetEffectSpec.DamageValue : skill.SkillDamageValue) <= 0) return null;
        bool isFriend = attacker.HeroData.FoeType == target.HeroData.FoeType;

        // Whoever comes to their senses in the middle of a blow spares the friend that it was meant for.
        if (isFriend && !attacker.Is(UnusualCondition.Confusion) && TargetProcedure.AimsAtOpponents(skill)) return null;

        BattleProcedure.DamageContext result = BattleProcedure.CalculateDamageTo(attacker, target, skill, useCarpet);
        bool isCritical = result.Is(BattleProcedure.DamageContextType.Critical);
        AccumManaProcedure.AccumManaOnHitEachEnemy(attacker, target, skill, isCritical);
        if (result.Or(BattleProcedure.DamageContextType.Ignored | BattleProcedure.DamageContextType.Evaded))
        {
            if (!attacker.Status.IsUsingFakeSkill) return null;
            attacker.skillHandler.CreateFakeHitEffectAndSound(target, skill);
            return target;
        }

        attacker.skillHandler.CreateHitEffectAndSound(target, skill, isCritical);
        if (target.HeroData.FoeType != ActorFoeType.Friend || HeroActorActionControl.PlayingDungeonUI is not { } screen) return target;
        screen.ShowHeroHitEffect(HeroHitFlash);
        if (skill.UsePickingCancel) screen.LearnFrom(skill, attacker);
        return target;
    }

    public void AddAggroPoints(HeroActor attacker, List<HeroActor> hit, SkillSpec skill) => Anger(attacker, skill, hit, AggroOfBystanders);

    /// <summary>Angers every opponent in battle; those who were not hit, by a share. Heroes pay monsters no such attention.</summary>
    internal static void Anger(HeroActor attacker, SkillSpec skill, List<HeroActor> hit, float shareOfOthers)
    {
        if ((attacker.IsEnemy && !attacker.Status.IsPvP) || attacker.OtherSide is not { } opponents) return;
        ActorParameter stats = attacker.HeroData.Parameters;
        float points = skill.AggroPoint * (1 - stats.AggroReduction() + stats.AggroBonus());
        foreach (HeroActor opponent in opponents)
            if (opponent.IsFighting()) opponent.AggroPointControl.AddPoint(hit.Contains(opponent) ? points : points * shareOfOthers, attacker);
    }
}
