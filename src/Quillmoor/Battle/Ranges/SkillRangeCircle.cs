/*
 * Init freezes the place, the direction and the size, and IsTargetInRange tests the distance first
 * and then the angle.
 */
namespace Quillmoor;

/// <summary>A circle, or the sector of it that opens the way the caster looks.</summary>
public struct SkillRangeCircle : SkillRangeInterface
{
    private const float FullCircle = 360;

    private Vector3 centerPos, forward;
    private float radius, degree;

    public void Init(HeroActor caster, SkillSpec skill)
    {
        // Only Self uses the distance ahead. TargetEnemy without a target falls back to the
        // caster's own position.
        centerPos = skill.SkillRangeTarget switch
        {
            SkillRangeTarget.Self => SkillRangeProcedure.AheadOf(caster, skill),
            SkillRangeTarget.TargetEnemy when caster.ActionTargetActor.Exists() => caster.ActionTargetActor.Position,
            _ => caster.Position,
        };
        forward = caster.Forward;
        radius = skill.SkillRangeRadius;
        degree = skill.SkillRangeDegree;
    }

    public readonly bool IsTargetInRange(Vector3 targetPosition, float collisionRadius)
    {
        Vector3 way = targetPosition - centerPos;
        float toBodyEdge = way.Length() - collisionRadius;
        // A body that covers the centre is hit whichever way the caster looks.
        if (toBodyEdge <= 0) return true;
        // Half the opening lies on each side: 90 degrees reach 45 left and right, measured to the
        // body's middle.
        return toBodyEdge <= radius && (degree >= FullCircle || Maths.AngleBetween(way, forward) <= degree / 2);
    }
}
