/*
 * Blends the hit clip in over whatever the body was playing, keeps the body attackable meanwhile,
 * and hands it back to moveControl to stand once the clip stops.
 */
namespace Quillmoor;

public sealed class HeroActorStateHit(HeroActor actor, bool byActiveSkill) : HeroActorState(HeroActorStateType.Hit, actor, HeroAnimationType.HIT_01)
{
    public bool ByActiveSkill { get; } = byActiveSkill;

    public override bool IsAttackable => true;

    public override void StartState() => CrossFadeAnimation(CurrentAnimation);

    protected override void OnAnimationStop() => Actor.moveControl.StartStand();
}
