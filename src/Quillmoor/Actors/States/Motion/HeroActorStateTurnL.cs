/*
 * Plays the left turn; the clip's end doesn't change the state here.
 */
namespace Quillmoor;

public sealed class HeroActorStateTurnL(HeroActor actor) : HeroActorState(HeroActorStateType.TurnL, actor, HeroAnimationType.TURNL_01)
{
    public override bool IsTurnning => true;
}
