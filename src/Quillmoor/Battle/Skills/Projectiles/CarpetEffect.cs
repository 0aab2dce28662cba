namespace Quillmoor;

/// <summary>A skill that lies on the floor for a while and hits in ticks. Each tick aims anew from the caster, wherever the effect lies.</summary>
public sealed class CarpetEffect(HeroActor ownerActor, SkillSpec skillSpec)
{
    private readonly CarpetEffectSpec carpetSpec = skillSpec.CarpetEffectSpec;
    private readonly HeroActor? targetActor = ownerActor.ActionTargetActor;

    private bool IsCasterInLevel => ownerActor.Exists() && ownerActor.ContainingLevel is not null;

    /// <summary>On the game's root: the carpet outlasts a body that is switched off or taken away.</summary>
    public void Start()
    {
        Vector3 effectPos = SkillRangeProcedure.GetCenterPos(ownerActor, skillSpec) + Vector3.UnitY * carpetSpec.OffSetY;
        Game.Run(Lie(effectPos, ownerActor.Owner.Rotation));
    }

    private IEnumerator<Wait> Lie(Vector3 effectPos, Quaternion facing)
    {
        ownerActor.AddCarpet();
        yield return Wait.Seconds(carpetSpec.EffectCreationDelay);
        SceneObject? effect = IsCasterInLevel ? Appear(effectPos) : null;
        effect?.Rotation = facing;
        if (skillSpec.SkillRangeTarget == SkillRangeTarget.TargetEnemy) effect?.Add<CarpetAim>().Init(ownerActor, carpetSpec.OffSetY);
        yield return Wait.Seconds(carpetSpec.FirstHitTime);

        float period = (carpetSpec.Duration - carpetSpec.FirstHitTime) / carpetSpec.HitCount;
        for (int tick = 0; tick < carpetSpec.HitCount && IsCasterInLevel; tick++)
        {
            ownerActor.skillHandler.SkillLogicalHit.LogicalHitOnTarget(ownerActor, targetActor, skillSpec, showMiss: false, useCarpet: true);
            yield return Wait.Seconds(period);
        }

        effect?.Destroy();
        ownerActor.RemoveCarpet();
    }

    private SceneObject? Appear(Vector3 effectPos)
    {
        HeroActorSkillHandler.ShakeCamera(carpetSpec.CameraShakeDuration, carpetSpec.CameraShakeStrength);
        if (CommonCalculator.IsEmptyOrNoneString(carpetSpec.EffectName)) return null;
        return EffectProcedure.CreateCarpetEffect(ownerActor, effectPos, carpetSpec);
    }
}
