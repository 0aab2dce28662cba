namespace Quillmoor;

/// <summary>Places the hit effects of one body's skills. The skill is the one that lands: a slow arrow may arrive during the next.</summary>
public sealed class HitEffectHandler(HeroActor owner)
{
    /// <summary>Where the body is shown.</summary>
    public Vector3 GetHitPosition(HeroActor target, SkillSpec skill)
    {
        Vector3 place = skill.EffectHitType == SkillHitEffectType.FixedOnCollider
            ? target.Position + Maths.Unit(owner.Position - target.Position) * target.HeroActorSpec.BodyRadius
            : target.HitPosition;
        return place + target.Owner.Aside;
    }

    public void AddSkillHitEffect(HeroActor target, Vector3 hitPosition, SkillSpec skill)
    {
        if (!owner.IsContainingLevelVisible || skill.EffectHitStartType == EffectHitStartType.OnBeginning) return;
        if (EffectProcedure.CreateSkillHitEffectObject(owner, skill) is not { } effect) return;
        if (skill.EffectHitType == SkillHitEffectType.Trailing) effect.Add<TrailingEffect>().Init(target);
        EffectProcedure.AdjustEffectHeight(owner, effect, hitPosition);
    }
}
