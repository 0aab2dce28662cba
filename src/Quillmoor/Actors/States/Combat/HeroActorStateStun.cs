/*
 * Runs the shared behaviour of HeroActorStateDazed under the Stun type and reports IsStunned.
 */
namespace Quillmoor;

public sealed class HeroActorStateStun(HeroActor actor) : HeroActorStateDazed(HeroActorStateType.Stun, actor)
{
    public override bool IsStunned => true;
}
