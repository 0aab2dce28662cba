/*
 * Passes hits on to the actionControl of the body's actor, so the actor field must be set before
 * either method is called.
 */
namespace Quillmoor;

/// <summary>Where a body can be hit.</summary>
[Awaits("Combat")]
public sealed class ActorHitBox : SceneComponent
{
    public HeroActor actor;

    public void Hit(bool byActiveSkill) => actor.actionControl.StartHit(byActiveSkill);

    public void PowerfulHit(Vector3 enemyPosition, bool byActiveSkill, bool byKilled) =>
        actor.actionControl.StartPowerfullyHit(enemyPosition, byActiveSkill, byKilled);
}
