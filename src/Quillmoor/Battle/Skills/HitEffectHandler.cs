namespace Quillmoor;

/// <summary>Places the hit effects of one body's skills. The skill is the one that lands: a slow arrow may arrive during the next.</summary>
public sealed class HitEffectHandler(HeroActor owner)
{
    public Vector3 GetHitPosition(HeroActor target, SkillSpec skill) => skill.EffectHitType == SkillHitEffectType.FixedOnCollider
        ? target.Position + Maths.Unit(owner.Position - target.Position) * target.HeroActorSpec.BodyRadius
        : target.HitPosition;

    public void AddSkillHitEffect(HeroActor target, Vector3 hitPosition, SkillSpec skill)
    {
        if (!owner.IsContainingLevelVisible || skill.EffectHitStartType == EffectHitStartType.OnBeginning) return;
        if (EffectProcedure.CreateSkillHitEffectObject(owner, skill) is not { } effect) return;
        if (skill.EffectHitType == SkillHitEffectType.Trailing && target.FirstHitBox is { } box) effect.Add<TrailingEffect>().Init(box.Owner);
        EffectProcedure.AdjustEffectHeight(owner, effect, hitPosition);
    }
}
