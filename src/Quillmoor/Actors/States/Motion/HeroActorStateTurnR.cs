/*
 * Plays the right turn; the clip's end doesn't change the state here.
 */
namespace Quillmoor;

public sealed class HeroActorStateTurnR(HeroActor actor) : HeroActorState(HeroActorStateType.TurnR, actor, HeroAnimationType.TURNR_01)
{
    public override bool IsTurnning => true;
}
