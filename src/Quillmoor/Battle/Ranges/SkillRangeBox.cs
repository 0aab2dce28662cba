/*
 * Init freezes centre, direction and half sizes, and IsTargetInRange then measures against these,
 * so it must run first.
 */
namespace Quillmoor;

/// <summary>A box around a point ahead of the caster, or around its living target and turned like that.</summary>
public struct SkillRangeBox : SkillRangeInterface
{
    private Vector3 centerPos, forward;
    private float halfRangeX, halfRangeY;

    public void Init(HeroActor caster, SkillSpec skill)
    {
        HeroActor? target = skill.SkillRangeTarget != SkillRangeTarget.Self && caster.ActionTargetActor.IsLiving() ? caster.ActionTargetActor : null;
        centerPos = target?.Position ?? SkillRangeProcedure.AheadOf(caster, skill);
        forward = (target ?? caster).Forward;
        halfRangeX = skill.SkillRangeX / 2;
        halfRangeY = skill.SkillRangeY / 2;
    }

    public readonly bool IsTargetInRange(Vector3 targetPosition, float collisionRadius)
    {
        Vector3 way = targetPosition - centerPos;
        // Dot and cross give the distances along and across only if forward has length 1. With
        // halves X 2 and Y 5, a body of radius 1 that lies 5.5 along and 2.5 across is inside, by
        // 5.5 <= 6 and 2.5 <= 3.
        float along = MathF.Abs(Vector3.Dot(way, forward)), across = Vector3.Cross(way, forward).Length();
        return along <= halfRangeY + collisionRadius && across <= halfRangeX + collisionRadius;
    }
}
