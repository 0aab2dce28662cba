/*
 * Plays the teleport clip through the base's StartState, then calls moveControl.Stop when it ends.
 */
namespace Quillmoor;

public sealed class HeroActorStateTeleport(HeroActor actor) : HeroActorState(HeroActorStateType.Teleport, actor, HeroAnimationType.TELEPORT_01)
{
    public override bool IsTeleporting => true;

    protected override void OnAnimationStop() => Actor.moveControl.Stop();
}
