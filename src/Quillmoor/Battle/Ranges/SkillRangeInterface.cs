namespace Quillmoor;

/// <summary>The area that a skill covers, as it lies at one moment.</summary>
public interface SkillRangeInterface
{
    /// <summary>Whether the area touches a body of that radius.</summary>
    bool IsTargetInRange(Vector3 targetPosition, float collisionRadius);

    void Init(HeroActor caster, SkillSpec skill);
}
